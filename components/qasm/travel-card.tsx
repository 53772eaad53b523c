/*
 * Draws by lot which wife travels along, announces her and lists recent draws. The draw is made by
 * recordTravelDraw inside act, so it works on the latest rotation and is stored in the same step.
 * The drawn name is also kept locally to show it in large letters, while the list comes from
 * drawHistory.
 */
import { useState } from "react";
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { deleteDrawRecord, recordTravelDraw } from "@/lib/qasm/rotation";
import { showAlert } from "@/platform/alert";
import { LogRow, latest } from "./log-row";
import type { RotationProps } from "./rotation-props";

/**
 * Older draws stay in the history and just aren't listed.
 */
const SHOWN_DRAWS = 5;

/** Who goes along on a journey is decided by lot. */
export function TravelCard({ rotation, nameOf, act }: RotationProps) {
  const { tx } = useTexts();
  // Null until a draw is made here, so reopening the card shows the list but no large name.
  const [drawnId, setDrawnId] = useState<number | null>(null);
  const { drawHistory } = rotation;

  const draw = () =>
    act("draw", (state) => {
      const after = recordTravelDraw(state);
      // Getting the same object back means that no draw was recorded, so there is nothing to
      // announce. Otherwise the new record is the last one in the history.
      if (after !== state) tell(after.drawHistory.at(-1)!.wifeId);
      return after;
    });

  // Called from within the work, so a quick second tap that act passes over brings no second
  // alert.
  function tell(drawn: number) {
    setDrawnId(drawn);
    const name = nameOf(drawn);
    showAlert(
      tx("Resultaat van de loting", "Draw result", "نتيجة القرعة"),
      tx(`${name} reist met u mee.`, `${name} will travel with you.`, `ستُرافقك ${name} في السفر.`),
    );
  }

  // Rows carry their place in the whole history: of seven draws they are 6 down to 2, and deleting
  // uses that number.
  return (
    <Card>
      <Row gap={8}>
        <Glyph name="flight-takeoff" tone="primary" />
        <Text size="heading" style={{ flex: 1 }}>
          {tx("Loting voor een reis", "Draw for a trip", "قرعة للسفر")}
        </Text>
      </Row>
      <Button title={tx("Trek de loting", "Draw lots", "أجرِ القرعة")} onPress={draw} />
      <Hint>
        {tx(
          "Een echte قرعة laat het lot beslissen — houd u aan de uitkomst.",
          "A real قرعة submits to the outcome — honor the result it gives.",
          "القرعة تسليمٌ للقدر — التزم بما تُسفر عنه.",
        )}
      </Hint>
      {drawnId !== null && (
        <Text size="title" align="center">
          {nameOf(drawnId)}
        </Text>
      )}
      {drawHistory.length > 0 && (
        <View>
          {latest(drawHistory, SHOWN_DRAWS).map(({ entry: { wifeId, date }, index }) => (
            <LogRow
              key={index}
              name={nameOf(wifeId)}
              date={date}
              onDelete={() => act(`del-draw-${index}`, (state) => deleteDrawRecord(state, index))}
            />
          ))}
        </View>
      )}
    </Card>
  );
}
