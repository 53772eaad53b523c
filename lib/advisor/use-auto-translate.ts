import { useTexts } from "@/lib/i18n/use-texts";
import { useTranslation } from "@/lib/translation/use-translation";

/** An answer of the advisor in the reader's language. */
export function useAutoTranslate(text: string) {
  const { language } = useTexts();
  return { ...useTranslation(text, language, { prefix: "@tr_" }), language };
}
