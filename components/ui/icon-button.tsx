import { ActivityIndicator } from "react-native";
import { Glyph, type GlyphName } from "./glyph";
import { Tappable, type TappableProps } from "./tappable";
import { type TextTone, useTone } from "./text";

type Props = Omit<TappableProps, "children" | "accessibilityLabel"> & {
  /** What it does, for screen readers. */
  label: string;
  glyph?: GlyphName;
  size?: number;
  tone?: TextTone;
  /** Shows a spinner and takes no taps. */
  busy?: boolean;
};

/** An action that needs no words, such as those in a header. */
export function IconButton({ label, glyph, size = 24, tone = "text", busy = false, ...control }: Props) {
  const { disabled, style, ...rest } = control;
  const color = useTone(tone);
  return (
    <Tappable
      accessibilityLabel={label}
      aria-busy={busy}
      disabled={disabled || busy}
      style={[{ alignItems: "center" }, style]}
      {...rest}
    >
      {busy && <ActivityIndicator color={color} />}
      {!busy && glyph && <Glyph name={glyph} size={size} tone={tone} />}
    </Tappable>
  );
}
