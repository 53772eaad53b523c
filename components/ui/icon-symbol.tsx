import type { ColorValue, StyleProp, TextStyle } from "react-native";
import { type IconSymbolName, SYMBOLS } from "@/constants/glyphs";
import { Glyph } from "./glyph";

export type { IconSymbolName };

type Props = { name: IconSymbolName; size?: number; color: ColorValue; style?: StyleProp<TextStyle> };

/** An icon by its symbol name; a name without a glyph draws nothing. */
export function IconSymbol({ name, size = 24, color, style }: Props) {
  const glyph = SYMBOLS[name];
  return glyph ? <Glyph name={glyph} size={size} color={color} style={style} /> : null;
}
