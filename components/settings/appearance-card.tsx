/*
 * Lets the user choose the theme, the language and the numerals. The card keeps no state: each
 * control shows the value from the theme or language provider and hands the new choice back to it,
 * after which the card is drawn again with that value.
 */
import { ChoiceRow } from "@/components/ui/choice-row";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { SwitchRow } from "@/components/ui/switch-row";
import { Text } from "@/components/ui/text";
import { useI18n } from "@/lib/i18n/i18n-provider";
import type { NumeralSystem } from "@/lib/i18n/numerals";
import type { Language } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { useThemeContext } from "@/lib/theme/theme-provider";

/**
 * Each language is named in its own words and left untranslated, so that people can find theirs
 * while the app speaks one they can't read.
 */
const LANGUAGES: { value: Language; title: string }[] = [
  { value: "nl", title: "🇳🇱 Nederlands" },
  { value: "en", title: "🇬🇧 English" },
  { value: "ar", title: "🇸🇦 العربية" },
];

export function AppearanceCard() {
  const { t, language, setLanguage, numeralSystem, setNumeralSystem } = useI18n();
  const { tx } = useTexts();
  const { colorScheme, setColorScheme } = useThemeContext();
  // Any scheme other than "dark" counts as light; the switch, its emoji and its hint all follow
  // this one value.
  const isDark = colorScheme === "dark";
  // Unlike the languages, these titles are translated, so the list is built while drawing and not
  // once for the module.
  const numerals: { value: NumeralSystem; title: string }[] = [
    { value: "arabic", title: t("settings.numerals_arabic") },
    { value: "western", title: t("settings.numerals_western") },
  ];

  return (
    <ExpandableSection glyph="palette" title={tx("Weergave & Taal", "Appearance & Language", "المظهر واللغة")}>
      <SwitchRow
        emoji={isDark ? "🌙" : "☀️"}
        title={tx("Donker thema", "Dark Mode", "الوضع الداكن")}
        hint={isDark ? tx("Ingeschakeld", "Enabled", "مفعّل") : tx("Uitgeschakeld", "Disabled", "معطّل")}
        value={isDark}
        onChange={(dark) => setColorScheme(dark ? "dark" : "light")}
      />
      <Text strong tone="muted">
        {t("settings.language")}
      </Text>
      <ChoiceRow
        label={t("settings.language")}
        options={LANGUAGES}
        value={language}
        // Both show at once, also when they can't be stored.
        onChange={(chosen) => setLanguage(chosen).catch(() => {})}
      />
      <Text strong tone="muted">
        {t("settings.numerals")}
      </Text>
      <ChoiceRow
        label={t("settings.numerals")}
        options={numerals}
        value={numeralSystem}
        onChange={(chosen) => setNumeralSystem(chosen).catch(() => {})}
      />
    </ExpandableSection>
  );
}
