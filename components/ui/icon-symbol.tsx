import { type IconSymbolName, SYMBOLS } from "@/constants/glyphs";
import { Glyph, type GlyphProps } from "./glyph";

export type { IconSymbolName };

type Props = Omit<GlyphProps, "name"> & { name: IconSymbolName };

/** An icon by its symbol name; a name without a glyph draws nothing. */
export function IconSymbol({ name, ...icon }: Props) {
  const glyph = SYMBOLS[name];
  return glyph ? <Glyph name={glyph} {...icon} /> : null;
}
