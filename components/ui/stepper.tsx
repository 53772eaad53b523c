import { StyleSheet } from "react-native";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";
import { IconButton } from "./icon-button";
import { Row } from "./row";
import { Text } from "./text";

type Props = {
  /** What is counted, for screen readers. */
  label: string;
  value: number;
  onChange: (value: number) => void;
  min?: number;
  max?: number;
  step?: number;
  /** How the value reads, such as with its unit; otherwise in the user's figures. */
  title?: string;
  disabled?: boolean;
};

/** A number that is set by steps. Stands well as the `trailing` of a `ListRow`. */
export function Stepper(props: Props) {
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
        disabled={disabled || value <= min}
        onPress={() => onChange(Math.max(min, value - step))}
        style={button}
      />
      <Text strong align="center" accessibilityLiveRegion="polite" style={styles.value}>
        {title ?? dig(value)}
      </Text>
      <IconButton
        label={`${label}: ${tx("meer", "more", "أكثر")}`}
        glyph="add"
        tone="primary"
        disabled={disabled || value >= max}
        onPress={() => onChange(Math.min(max, value + step))}
        style={button}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 24, borderWidth: 1 },
  value: { minWidth: 48, flexShrink: 1, fontVariant: ["tabular-nums"] },
});
