/*
 * Names the wife whose night it is and records how the night ended. The turn is derived from the
 * rotation on each render, so once act has changed the rotation the next name appears without any
 * state here. When there is no turn, a dash takes the place of the name and the buttons are left
 * out.
 */
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useTileStyle } from "@/components/ui/use-tile-style";
import { useTexts } from "@/lib/i18n/use-texts";
import { advance, currentTurn } from "@/lib/qasm/rotation";
import { readableColors } from "@/lib/theme/colors";
import type { RotationProps } from "./rotation-props";

/** Whose night it is, and what became of it. */
export function TonightCard({ rotation, nameOf, act }: RotationProps) {
  const { tx } = useTexts();
  const turn = currentTurn(rotation);
  // Called before anything depends on the turn, because a hook has to run on every render. Both
  // buttons share the result.
  const button = useTileStyle(BUTTON_WIDTH);
  // Both buttons advance the rotation; the second one also marks the night as gifted. Their
  // control names differ, so a gift pressed right after a completed night isn't taken for a
  // repeat.
  return (
    <Card tone="primary">
      <Text tone="muted" align="center">
        {tx("Vannacht is het de beurt van", "Tonight is the turn of", "الليلة ليلة")}
      </Text>
      <Text size="display" align="center">
        {turn ? nameOf(turn.wifeId) : "—"}
      </Text>
      {turn?.isInitialStay && <WelcomeLine nightsLeft={turn.nightsLeftInInitialStay} />}
      {turn && (
        <Row gap={8} align="stretch" wrap>
          <Button
            title={tx("Nacht voltooid", "Night completed", "تمّت الليلة")}
            style={[button, completed]}
            onPress={() => act("advance", (state) => advance(state))}
          />
          <Button
            kind="secondary"
            title={tx("Zij schenkt haar nacht (هبة)", "She gifts her night (هبة)", "هبة الليلة")}
            style={button}
            onPress={() => act("gift", (state) => advance(state, { gifted: true }))}
          />
        </Row>
      )}
    </Card>
  );
}

const BUTTON_WIDTH = 128;

// White letters need the darker green in both schemes.
const { success } = readableColors.light;
/**
 * The border takes the same colour as the fill, so no other edge shows around it.
 */
const completed = { backgroundColor: success, borderColor: success };

/**
 * Shown during a welcome stay only. The text may shrink, so that a long translation wraps beside
 * the icon.
 */
function WelcomeLine({ nightsLeft }: { nightsLeft: number }) {
  const { tx } = useTexts();
  return (
    <Row gap={6} style={{ justifyContent: "center" }}>
      <Glyph name="card-giftcard" size={20} tone="warning" />
      <Text strong tone="warning" style={{ flexShrink: 1 }}>
        {tx(
          `Ontvangstnachten — nog ${nightsLeft} over`,
          `Welcome nights — ${nightsLeft} left`,
          `من ليالي الاستقبال — بقي ${nightsLeft}`,
        )}
      </Text>
    </Row>
  );
}
