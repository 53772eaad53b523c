/*
 * Draws one line about the state of a translation, with a link that switches between the
 * translated and the original text. It keeps no state of its own: the link flips `showOriginal`
 * through the setter in the `translation` it was handed, and its title follows on the next render.
 */
import { StyleSheet } from "react-native";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { Hint } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { useTexts } from "@/lib/i18n/use-texts";
import type { Translation } from "@/lib/translation/use-translation";

/** Says that what stands below was translated, and leads to the original and back. */
export function TranslationBanner({ translation }: { translation: Translation }) {
  const { tx } = useTexts();
  const { needsTranslation, translating, translated, showOriginal, setShowOriginal } = translation;
  // While neither flag is set there is nothing to announce, even if a translation is needed, so
  // the line is left out.
  if (!needsTranslation || !(translating || translated)) return null;
  return (
    <Row wrap gap={0} style={styles.banner} {...saidAloud}>
      <Row gap={8} style={styles.words}>
        <Glyph name="translate" size={16} tone="muted" />
        <Hint style={styles.shrink}>
          {translating
            ? tx("Aan het vertalen…", "Translating…", "جارٍ الترجمة…")
            : tx("Automatisch vertaald naar jouw taal", "Auto-translated to your language", "مترجَمٌ آليًّا إلى لغتك")}
        </Hint>
      </Row>
      {translated && (
        <TextLink
          title={
            showOriginal
              ? tx("Toon vertaling", "Show translation", "إظهار الترجمة")
              : tx("Toon origineel", "Show original", "إظهار الأصل")
          }
          role="button"
          onPress={() => setShowOriginal(!showOriginal)}
        />
      )}
    </Row>
  );
}

/**
 * Both the inner row and the hint must shrink, since React Native doesn't shrink by default and a
 * long sentence would run past the edge.
 */
const styles = StyleSheet.create({
  banner: { justifyContent: "space-between" },
  words: { flexShrink: 1, minHeight: 32 },
  shrink: { flexShrink: 1 },
});
