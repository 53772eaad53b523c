import MaterialIcons from "@expo/vector-icons/MaterialIcons";
import type { ColorValue, StyleProp, TextStyle } from "react-native";
import type { GlyphName } from "@/constants/glyphs";

export type { GlyphName };

type Props = { name: GlyphName; size?: number; color: ColorValue; style?: StyleProp<TextStyle>; label?: string };

/** Any glyph of the icon font. It is a letter to a screen reader, so it stays hidden from it unless a label says it. */
export function Glyph({ size = 24, label, ...icon }: Props) {
  return <MaterialIcons size={size} aria-hidden={!label} aria-label={label} {...icon} />;
}
