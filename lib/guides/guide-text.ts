import type { Language } from "@/lib/i18n/tx";
import { isRecord } from "@/lib/store/records";

/** Texts that lack the reader's language stand in Arabic, else in Dutch, else in English. */
const FALLBACKS = ["ar", "nl", "en"];
/** Under these a text may lie one level deeper. */
const WRAPPERS = ["text", "content", "value"];

/** What a text of the guides says in a language; the empty text where it says nothing. */
export function getText(value: unknown, language: Language): string {
  if (!value) return "";
  if (Array.isArray(value)) return value.map((item) => getText(item, language)).join("\n");
  if (!isRecord(value)) return String(value);

  const own = [language, ...FALLBACKS].find((key) => value[key]);
  if (own) return String(value[own]);
  const wrapper = WRAPPERS.find((key) => value[key]);
  if (wrapper) return getText(value[wrapper], language);
  const [first] = Object.values(value);
  return typeof first === "string" ? first : "";
}
