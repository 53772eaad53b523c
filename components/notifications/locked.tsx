import { Glyph } from "@/components/ui/glyph";
import { useTexts } from "@/lib/i18n/use-texts";

/** Stands where a switch would be, on what can't be switched off. */
export function Locked() {
  const { tx } = useTexts();
  return <Glyph name="lock" tone="primary" label={tx("staat altijd aan", "always on", "مفعّل دائمًا")} />;
}
