/*
 * Draws a single block of a plan according to its type: a thin line, a checkbox, a warning card,
 * or plain text that is bold for headings. It keeps no ticks itself. Whether a task is done comes
 * in as isDone, a press goes out through onTick with the block's key, and the box changes only
 * once the parent passes a new isDone.
 */
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { CheckMark } from "@/components/ui/check-mark";
import { DirectionOf } from "@/components/ui/direction-of";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import type { PlanBlock } from "@/lib/plans/plan-text";
import { useColors } from "@/lib/theme/theme-provider";

type Props = { block: PlanBlock; isDone: boolean; onTick: (task: string, isDone: boolean) => void };

/** A line of a plan, in the direction of its own letters. */
export function PlanBlockView({ block: { type, text = "", key }, isDone, onTick }: Props) {
  const colors = useColors();
  // Comes after the hook, which has to run for each type of block, and before DirectionOf, since a
  // line has no text to take a direction from.
  if (type === "separator") return <View style={{ height: 1, backgroundColor: colors.border }} />;
  // A task needs a key, as its tick is reported under it. One without a key falls through to the
  // last branch and appears as ordinary text, with no box.
  return (
    <DirectionOf text={text}>
      {type === "task" && key ? (
        <Task text={text} isDone={isDone} onChange={(done) => onTick(key, done)} />
      ) : type === "warning" ? (
        <Card tone="warning" style={styles.warning}>
          <Text strong tone="warning">{`⚠️ ${text}`}</Text>
        </Card>
      ) : (
        <Text size={type === "heading2" ? "heading" : "body"} strong={type.startsWith("heading")}>
          {text}
        </Text>
      )}
    </DirectionOf>
  );
}

/**
 * Reports the state that is wanted, not the present one: pressing a task that is done calls
 * onChange with false.
 */
function Task({ text, isDone, onChange }: { text: string; isDone: boolean; onChange: (isDone: boolean) => void }) {
  return (
    <Tappable role="checkbox" accessibilityLabel={text} aria-checked={isDone} onPress={() => onChange(!isDone)}>
      <Row align="flex-start">
        <Text tone={isDone ? "muted" : "text"} style={[styles.words, isDone && styles.struck]}>
          {text}
        </Text>
        <CheckMark checked={isDone} />
      </Row>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  warning: { padding: 12 },
  words: { flex: 1 },
  struck: { textDecorationLine: "line-through" },
});
