import { useI18n } from "./i18n-provider";
import { tx } from "./tx";

/** What most screens need to write their own texts in the user's language. */
export function useTexts() {
  const { language, isRTL, dig } = useI18n();
  return { language, isRTL, dig, tx: (nl: string, en: string, ar: string) => tx(language, nl, en, ar) };
}
