import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { I18nManager } from "react-native";
import { showAlert } from "@/platform/alert";
import { setItem } from "@/platform/store";
import {
  LANGUAGE_KEY,
  LANGUAGE_SELECTED_KEY,
  type LanguageChoices,
  loadLanguageChoices,
  NUMERALS_KEY,
} from "./choices";
import { disableNativeRTL, rtlRestartNotice } from "./layout-direction";
import { formatDigits, type NumeralSystem, resolveNumeralSystem } from "./numerals";
import { type DictionaryKey, translate } from "./translate";
import { type Language, tx } from "./tx";

export type I18nContextValue = {
  language: Language;
  setLanguage: (language: Language) => Promise<void>;
  t: (key: DictionaryKey) => string;
  isRTL: boolean;
  languageSelected: boolean;
  numeralSystem: NumeralSystem;
  setNumeralSystem: (system: NumeralSystem) => Promise<void>;
  /** The value as text, in the figures that the user reads. */
  dig: (value?: number | string | null) => string;
};

const I18nContext = createContext<I18nContextValue | null>(null);

type Props = {
  children: ReactNode;
  /** Each runs once the user's choice is stored. */
  onLanguage?: (language: Language) => void;
  onNumerals?: () => void;
};

/** Holds the language and the figures that the user reads. Draws nothing until the stored choices are known. */
export function I18nProvider({ children, onLanguage, onNumerals }: Props) {
  const [choices, setChoices] = useState<LanguageChoices | null>(null);

  useEffect(() => {
    const wasRTL = disableNativeRTL(I18nManager);
    loadLanguageChoices().then((loaded) => {
      const notice = rtlRestartNotice(loaded.language, wasRTL);
      if (notice) showAlert(notice.title, notice.body);
      setChoices(loaded);
    });
  }, []);

  const change = (changed: Partial<LanguageChoices>) => setChoices((known) => known && { ...known, ...changed });

  async function setLanguage(language: Language) {
    change({ language, languageSelected: true });
    await setItem(LANGUAGE_KEY, language);
    await setItem(LANGUAGE_SELECTED_KEY, "true");
    onLanguage?.(language);
  }

  async function setNumeralSystem(numerals: NumeralSystem) {
    change({ numerals });
    await setItem(NUMERALS_KEY, numerals);
    onNumerals?.();
  }

  if (!choices) return null;
  const { language, languageSelected } = choices;
  const numeralSystem = resolveNumeralSystem(choices.numerals, language);
  const value: I18nContextValue = {
    language,
    setLanguage,
    t: TEXTS[language],
    isRTL: language === "ar",
    languageSelected,
    numeralSystem,
    setNumeralSystem,
    dig: DIGITS[numeralSystem],
  };
  return <I18nContext value={value}>{children}</I18nContext>;
}

// One function for each language and system: what depends on them is worked out anew only on a real change.
const TEXTS: Record<Language, I18nContextValue["t"]> = {
  nl: (key) => translate("nl", key),
  en: (key) => translate("en", key),
  ar: (key) => translate("ar", key),
};
const DIGITS: Record<NumeralSystem, I18nContextValue["dig"]> = {
  arabic: (value) => formatDigits(value, "arabic"),
  western: (value) => formatDigits(value, "western"),
};

export function useI18n(): I18nContextValue {
  const value = useContext(I18nContext);
  if (!value) throw new Error("useI18n must be used within I18nProvider");
  return value;
}

/** Picks among three texts in the order of the administration screens: Arabic, Dutch, English. */
export function useL3() {
  const { language } = useI18n();
  return (ar: string, nl: string, en: string) => tx(language, nl, en, ar);
}
