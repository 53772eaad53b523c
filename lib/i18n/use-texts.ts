import { createContext, useContext } from "react";
import { useI18n } from "./i18n-provider";
import { translate } from "./translate";
import { type Language, tx } from "./tx";

/** The language of a page that speaks the same one to everybody: see `OneLanguage`. */
export const PageLanguage = createContext<Language | undefined>(undefined);

/** What screens need to write in the user's language: `t` has the dictionary's texts, `tx` takes those of a screen. */
export function useTexts() {
  const own = useI18n();
  const language = useContext(PageLanguage) ?? own.language;
  return {
    language,
    isRTL: language === "ar",
    dig: own.dig,
    t: language === own.language ? own.t : (key: Parameters<typeof own.t>[0]) => translate(language, key),
    tx: (nl: string, en: string, ar: string) => tx(language, nl, en, ar),
  };
}
