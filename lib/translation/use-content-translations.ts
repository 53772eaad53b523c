import { useState } from "react";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useSharedState } from "@/lib/store/shared-state";
import { createContentTranslations, knownTranslation, type RunOptions } from "./content-translations";

type Options = RunOptions & {
  /** What kind of texts they are, in English, to steer the translation. */
  context: string;
  category?: string;
};

/** Translations of built-in texts that lack the reader's language, for as long as the screen exists. */
export function useContentTranslations({ context, category, ...options }: Options) {
  const { language } = useTexts();
  const { mutateAsync } = trpc.translate.translateTexts.useMutation();
  const [translations] = useState(() =>
    createContentTranslations((texts, targetLang) => mutateAsync({ texts, targetLang, context, category }), options),
  );
  const { known, translating } = useSharedState(translations.state);
  return {
    /** In the reader's language; absent until it has come, and in Arabic. */
    of: (text: string | undefined) => knownTranslation(known, text, language),
    /** Asks for those texts of a card or a chapter that aren't known yet. */
    fetch: (key: string, texts: readonly (string | undefined)[]) => translations.fetch(key, texts, language),
    /** The key of the card or chapter whose texts are on their way in the reader's language. */
    translating: translating[language] ?? null,
  };
}
