import type { Mindset } from "@/data/guides/types";
import type { Language } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { createLargeContent } from "@/lib/store/large-content";
import { useContentTranslations } from "@/lib/translation/use-content-translations";

/** What parents hold on to, and the states of the heart that they cultivate. */
export const MINDSETS = createLargeContent(async () => (await import("@/data/guides/mindsets")).mindsets);

export type MindsetField = "description" | "evidence" | "application" | "principle";

const ENDINGS = { ar: "AR", en: "EN", nl: "NL" } as const;

/** A field in a language of its own; evidence exists in Arabic alone. */
const inLanguage = (mindset: Mindset, field: MindsetField, language: Language) =>
  field === "evidence" ? undefined : mindset[`${field}${ENDINGS[language]}`];

/** What the app itself has to show; an English reader gets a Dutch explanation before an Arabic one. */
export function builtInText(mindset: Mindset, field: MindsetField, language: Language): string {
  const dutch = field === "description" && language === "en" ? mindset.descriptionNL : undefined;
  return inLanguage(mindset, field, language) || dutch || mindset[field] || "";
}

export const mindsetTitle = ({ title, titleNL, titleEN, titleAR }: Mindset, language: Language) =>
  language === "ar" ? titleAR || title : language === "en" ? titleEN || titleNL : titleNL;

const FIELDS = ["description", "evidence", "application", "principle"] as const;

/** The mindsets' texts in the reader's language: those that lack it are translated when their card opens. */
export function useMindsetTranslations() {
  const { language } = useTexts();
  const translations = useContentTranslations({
    context: "Islamic parenting education - Mindsets and principles",
    category: "mindsets",
    onFailure: (error, id) => console.warn("Translation failed for mindset", id, error),
  });
  const missing = (mindset: Mindset, field: MindsetField) =>
    inLanguage(mindset, field, language) ? undefined : mindset[field];
  return {
    textOf: (mindset: Mindset, field: MindsetField) =>
      translations.of(missing(mindset, field)) || builtInText(mindset, field, language),
    translate: (mindset: Mindset) =>
      translations.fetch(
        String(mindset.id),
        FIELDS.map((field) => missing(mindset, field)),
      ),
    isTranslating: ({ id }: Mindset) => language !== "ar" && translations.translating === String(id),
  };
}

export type MindsetTranslations = ReturnType<typeof useMindsetTranslations>;

/** A mindset at a glance. Dutch readers get the title in Arabic. */
export const mindsetSummary = (mindset: Mindset, language: Language) => ({
  title: (language === "nl" ? "" : mindset[`title${ENDINGS[language]}`]) || mindset.title,
  principle: (language === "nl" ? "" : mindset[`principle${ENDINGS[language]}`]) || mindset.principle,
  application: (language === "nl" ? "" : mindset[`application${ENDINGS[language]}`]) || mindset.application,
});
