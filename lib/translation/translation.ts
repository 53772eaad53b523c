import { askAI } from "@/lib/ai/ask-ai";
import { isArabicText } from "@/lib/i18n/bidi";
import type { Language } from "@/lib/i18n/tx";
import { textHash } from "@/lib/store/text-hash";
import { getItem, setItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";

/** Whoever reads Arabic gets no Latin letters, and the other way round; Dutch and English stay as they are. */
export const needsTranslation = (text: string, language: Language) => isArabicText(text) !== (language === "ar");

export const shouldFetchTranslation = (text: string | null | undefined, language: Language, enabled = true) =>
  enabled && Boolean(text?.trim()) && needsTranslation(text ?? "", language);

/** Where a translation is kept; each feature has a beginning of its own. */
export const translationKey = (prefix: "@plan_tr_" | "@tr_", text: string, language: Language) =>
  `${prefix}${language}_${textHash(text)}` as const;

const countLines = (text: string) => text.split("\n").filter((line) => line.trim()).length;

/** One that was cut off is asked for again the next time. */
const isWhole = (translation: string, text: string) => countLines(translation) >= countLines(text);

/** What the phone keeps of an earlier request. */
export async function keptTranslation(key: StoreKey, text: string): Promise<string | null> {
  const kept = await getItem(key).catch(() => null);
  return kept && isWhole(kept, text) ? kept : null;
}

/** Has the server translate a text, and keeps a whole answer. Empty when there is no translation; may fail. */
export async function fetchTranslation(key: StoreKey, text: string, language: Language): Promise<string> {
  const answer = await askAI("/api/advice/translate", { text, targetLang: language }, language);
  const translation = typeof answer.translation === "string" ? answer.translation.trim() : "";
  if (translation && isWhole(translation, text)) await setItem(key, translation);
  return translation;
}
