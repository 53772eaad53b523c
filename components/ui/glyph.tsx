import MaterialIcons from "@expo/vector-icons/MaterialIcons";
import type { ColorValue, StyleProp, TextStyle } from "react-native";
import type { GlyphName } from "@/constants/glyphs";
import { type TextTone, useTone } from "./text";

export type { GlyphName };

export type GlyphProps = {
  name: GlyphName;
  size?: number;
  /** As of the words beside it. */
  tone?: TextTone;
  /** One that no tone has, such as a category's. */
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
  label?: string;
};

/** Any glyph of the icon font. It is a letter to a screen reader, so it stays hidden from it unless a label says it. */
export function Glyph({ size = 24, tone = "text", color, label, ...icon }: GlyphProps) {
  const toneColor = useTone(tone);
  return <MaterialIcons size={size} color={color ?? toneColor} aria-hidden={!label} aria-label={label} {...icon} />;
}
