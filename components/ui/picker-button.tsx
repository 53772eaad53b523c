import type { ReactNode } from "react";
import { useColors } from "@/lib/theme/theme-provider";
import { Glyph } from "./glyph";
import { useBoxStyle } from "./input-box";
import { Row } from "./row";
import { Tappable } from "./tappable";
import { Text } from "./text";

type Props = {
  /** What is chosen here, for screen readers. */
  label?: string;
  value: string;
  placeholder: string;
  /** The sign at the end; without one an arrow says that a list opens. */
  sign?: ReactNode;
  error?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** Looks like a field to type in, and opens something to choose from. */
export function PickerButton({ label, value, placeholder, sign, error = false, disabled, onPress }: Props) {
  const colors = useColors();
  const box = useBoxStyle(error);
  const shown = value || placeholder;
  return (
    <Tappable
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={label ? `${label}: ${shown}` : shown}
      style={[box, { minHeight: 54, paddingHorizontal: 16, paddingVertical: 8 }]}
    >
      <Row>
        <Text tone={value ? "text" : "muted"} style={{ flex: 1 }}>
          {shown}
        </Text>
        {sign ?? <Glyph name="expand-more" color={colors.muted} />}
      </Row>
    </Tappable>
  );
}
