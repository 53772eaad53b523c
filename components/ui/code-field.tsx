import { useColors } from "@/lib/theme/theme-provider";
import { InputBox, type InputProps } from "./input-box";

/** One-time codes: large and spaced, written left to right in every language. The phone may fill it in by itself. */
export function CodeField({ style, ...input }: InputProps & { error?: boolean }) {
  const { muted } = useColors();
  return (
    <InputBox
      // Figures this large would pass for a typed code.
      placeholderTextColor={`${muted}66`}
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
      code
      maxFontSizeMultiplier={1.4}
      autoFocus
      {...input}
      style={[{ fontSize: 28, fontWeight: "700", letterSpacing: 8, textAlign: "center", minHeight: 64 }, style]}
    />
  );
}
