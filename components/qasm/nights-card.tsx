/*
 * Lists the newest nights with a delete button on each and a link that undoes the last one. Both
 * changes go through act and come back as a new rotation. The link depends on undoStack and the
 * rows on history, so nights can be listed without anything to undo.
 */
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { useTexts } from "@/lib/i18n/use-texts";
import { deleteNightRecord, undoLastNight } from "@/lib/qasm/rotation";
import { LogRow, latest } from "./log-row";
import type { RotationProps } from "./rotation-props";

/**
 * Limits what is shown, not what is kept.
 */
const SHOWN_NIGHTS = 6;

/** The latest nights; the very last one can be taken back. */
export function NightsCard({ rotation, nameOf, act }: RotationProps) {
  const { tx } = useTexts();
  const { history, undoStack } = rotation;
  if (history.length === 0) return null;
  // The index is a night's place in the whole history: of ten nights the rows carry 9 down to 4,
  // and deleteNightRecord gets that number.
  return (
    <Card>
      <Row>
        <Text size="heading" style={{ flex: 1 }}>
          {tx("Recente nachten", "Recent nights", "الليالي الأخيرة")}
        </Text>
        {undoStack.length > 0 && (
          <TextLink
            title={tx("Ongedaan maken", "Undo", "تراجع عن آخر ليلة")}
            onPress={() => act("undo-last-night", undoLastNight)}
          />
        )}
      </Row>
      <View>
        {latest(history, SHOWN_NIGHTS).map(({ entry: { wifeId, date, gifted }, index }) => (
          <LogRow
            key={index}
            name={nameOf(wifeId)}
            date={date}
            gifted={gifted}
            onDelete={() => act(`del-night-${index}`, (state) => deleteNightRecord(state, index))}
          />
        ))}
      </View>
    </Card>
  );
}
