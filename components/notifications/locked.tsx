import { Glyph } from "@/components/ui/glyph";
import { useTexts } from "@/lib/i18n/use-texts";
import { useReadableColors } from "@/lib/theme/theme-provider";

/** Stands where a switch would be, on what can't be switched off. */
export function Locked() {
  const { tx } = useTexts();
  const { primary } = useReadableColors();
  return <Glyph name="lock" color={primary} label={tx("staat altijd aan", "always on", "مفعّل دائمًا")} />;
}
