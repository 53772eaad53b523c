import type { AllahNameEntry, GuideText, HeartStation } from "@/data/guides/types";
import { useTexts } from "@/lib/i18n/use-texts";
import { useContentTranslations } from "@/lib/translation/use-content-translations";
import { getText } from "./guide-text";
import { untranslated, untranslatedTexts } from "./untranslated";

/** The texts of the Names in the reader's language: those that lack it are translated when their card opens. */
export function useNamesTranslations() {
  const { language } = useTexts();
  const translations = useContentTranslations({
    context: "Islamic parenting education - Names of Allaah",
    category: "names_of_allah",
    attempts: 2,
    onFailure: (error, card, attempt) => console.warn(`Translation attempt ${attempt} failed for`, card, error),
  });
  return {
    textOf: (text: GuideText | undefined) => translations.of(untranslated(text, language)) || getText(text, language),
    translate: (card: string, entry: AllahNameEntry | HeartStation) =>
      translations.fetch(card, untranslatedTexts(entry, language)),
    translating: translations.translating,
  };
}

export type NamesTranslations = ReturnType<typeof useNamesTranslations>;
