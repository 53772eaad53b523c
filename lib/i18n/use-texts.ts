import { useI18n } from "./i18n-provider";
import { tx } from "./tx";

/** What screens need to write in the user's language: `t` has the dictionary's texts, `tx` takes those of a screen. */
export function useTexts() {
  const { language, isRTL, dig, t } = useI18n();
  return { language, isRTL, dig, t, tx: (nl: string, en: string, ar: string) => tx(language, nl, en, ar) };
}
