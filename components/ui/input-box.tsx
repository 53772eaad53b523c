import { type ReactNode, useState } from "react";
import { StyleSheet, TextInput, type TextInputProps } from "react-native";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";
import { Row } from "./row";
import { useDirection } from "./use-direction";

export type InputProps = Omit<TextInputProps, "className">;

type Props = InputProps & { error?: boolean; lines?: number; trailing?: ReactNode };

/** The box that text is typed in, without a label. More than one line starts the text at the top. */
export function InputBox({ error = false, lines = 1, trailing, style, onFocus, onBlur, ...input }: Props) {
  const colors = useColors();
  const { accent } = useReadableColors();
  const { start } = useDirection();
  const [focused, setFocused] = useState(false);
  const borderColor = error ? colors.error : focused ? accent : colors.border;

  return (
    <Row gap={0} style={[styles.box, { backgroundColor: colors.surface, borderColor }]}>
      <TextInput
        multiline={lines > 1}
        numberOfLines={lines}
        placeholderTextColor={colors.muted}
        selectionColor={accent}
        textAlignVertical={lines > 1 ? "top" : "center"}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, { color: colors.text, textAlign: start, minHeight: 28 + 24 * lines }, style]}
        {...input}
      />
      {trailing}
    </Row>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1.5, borderRadius: 14, overflow: "hidden" },
  input: { flex: 1, minWidth: 0, paddingHorizontal: 16, paddingVertical: 12, fontSize: 16, outlineWidth: 0 },
});
