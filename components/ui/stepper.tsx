/*
 * Lets a number be raised or lowered by two buttons within limits. It keeps no number of its own:
 * each press hands the next value to the caller, who has to pass it back as `value` before the
 * display changes. The row form adds the name and hint and leaves the counting to the bare form.
 */
import { StyleSheet } from "react-native";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";
import { IconButton } from "./icon-button";
import { Row } from "./row";
import { saidAloud } from "./said-aloud";
import { Hint, Text, useRoomFor } from "./text";
import { Words } from "./words";

type Props = {
  /** What is counted. */
  label: string;
  value: number;
  onChange: (value: number) => void;
  /**
   * Zero when left out, so a count that may go negative has to name its own lower limit.
   */
  min?: number;
  /**
   * Without it the upper limit is infinity, which never disables the button or cuts a step short.
   */
  max?: number;
  step?: number;
  /** How the value reads, such as with its unit; otherwise in the user's figures. */
  title?: string;
  disabled?: boolean;
};

/** A number that is set by steps, behind its name, or below it where there is no room. */
export function StepperRow({ hint, ...stepper }: Props & { hint?: string }) {
  // Only the label's longest word is measured, in body size; the hint has no say in the width and
  // wraps within it.
  const room = Math.max(NARROWEST, useRoomFor(stepper.label, "body"));
  return (
    <Row wrap gap={8} style={styles.row}>
      <Words style={[styles.name, { flexBasis: room }]}>
        <Text strong>{stepper.label}</Text>
        {hint && <Hint>{hint}</Hint>}
      </Words>
      <Stepper {...stepper} />
    </Row>
  );
}

/** The number and its buttons alone. */
export function Stepper(props: Props) {
  // A last step is cut short at the limit: with value 9, step 5 and max 10, "more" gives 10, and
  // is then disabled because value has reached max.
  const { label, value, onChange, min = 0, max = Number.POSITIVE_INFINITY, step = 1, title, disabled = false } = props;
  const { tx, dig } = useTexts();
  const colors = useColors();
  const button = [styles.button, { backgroundColor: colors.surface, borderColor: colors.border }];

  return (
    <Row gap={4} role="group" aria-label={label}>
      <IconButton
        label={`${label}: ${tx("minder", "less", "أقل")}`}
        glyph="remove"
        tone="primary"
        countsEach
        disabled={disabled || value <= min}
        onPress={() => onChange(Math.max(min, value - step))}
        style={button}
      />
      <Text strong align="center" {...saidAloud} style={styles.value}>
        {title ?? dig(value)}
      </Text>
      <IconButton
        label={`${label}: ${tx("meer", "more", "أكثر")}`}
        glyph="add"
        tone="primary"
        countsEach
        disabled={disabled || value >= max}
        onPress={() => onChange(Math.min(max, value + step))}
        style={button}
      />
    </Row>
  );
}

const NARROWEST = 100;

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingVertical: 4 },
  name: { flexGrow: 1, flexShrink: 1, gap: 2 },
  button: { borderRadius: 24, borderWidth: 1 },
  value: { minWidth: 48, flexShrink: 1, fontVariant: ["tabular-nums"] },
});
