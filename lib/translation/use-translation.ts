import { useEffect, useState } from "react";
import type { Language } from "@/lib/i18n/tx";
import {
  fetchTranslation,
  keptTranslation,
  needsTranslation,
  shouldFetchTranslation,
  translationKey,
} from "./translation";

type Options = {
  /** The beginning of the keys under which the phone keeps the translations. */
  prefix: "@plan_tr_" | "@tr_";
  enabled?: boolean;
};

const untouched = { translated: undefined as string | undefined, translating: false, showOriginal: false };

/** A text in the reader's language, where its letters aren't theirs, and their choice to see the original. */
function useTranslation(text: string | null | undefined, language: Language, { prefix, enabled }: Options) {
  const source = text ?? "";
  const key = translationKey(prefix, source, language);
  const [state, setState] = useState({ key, ...untouched });
  if (state.key !== key) setState({ key, ...untouched });
  const isDue = shouldFetchTranslation(source, language, enabled);

  useEffect(() => {
    if (!isDue) return;
    // What arrives for an earlier text is kept, but not shown.
    const show = (change: Partial<typeof untouched>) =>
      setState((now) => (now.key === key ? { ...now, ...change } : now));

    async function translate() {
      const kept = await keptTranslation(key, source);
      if (kept) return show({ translated: kept });
      show({ translating: true });
      const translation = await fetchTranslation(key, source, language).catch(() => "");
      show({ translating: false, translated: translation || undefined });
    }
    translate();
  }, [key, source, language, isDue]);

  const { translated, translating, showOriginal } = state.key === key ? state : untouched;
  return {
    effectiveText: translated && !showOriginal ? translated : source,
    translated,
    translating,
    showOriginal,
    setShowOriginal: (showOriginal: boolean) => setState((now) => ({ ...now, showOriginal })),
    needsTranslation: needsTranslation(source, language),
  };
}

export type Translation = ReturnType<typeof useTranslation>;

/** A plan, or what belongs to one, in the reader's language. */
export const usePlanTranslation = (text: string | null | undefined, language: Language, enabled = true) =>
  useTranslation(text, language, { prefix: "@plan_tr_", enabled });

/** An answer of the advisor in the reader's language. */
export const useReplyTranslation = (text: string, language: Language) =>
  useTranslation(text, language, { prefix: "@tr_" });
