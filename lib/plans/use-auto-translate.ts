import type { Language } from "@/lib/i18n/tx";
import { useTranslation } from "@/lib/translation/use-translation";

/** A plan, or what belongs to one, in the reader's language. */
export const useAutoTranslate = (text: string | null | undefined, targetLang: Language, enabled = true) =>
  useTranslation(text, targetLang, { prefix: "@plan_tr_", enabled });
