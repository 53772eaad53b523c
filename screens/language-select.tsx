/*
 * Asks for the app's language and then moves on to the onboarding. A press stores the choice
 * through the i18n provider, waits for that to finish or fail, and replaces this screen. Each
 * button compares its own code with the current language, so the one in use is marked from the
 * start.
 */
import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { AppIcon } from "@/components/ui/app-icon";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { useBusy } from "@/lib/async/use-jobs";
import { useI18n } from "@/lib/i18n/i18n-provider";
import type { Language } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";

/**
 * The name stands in its own language and inOthers gives it in the other two, so each reader can
 * recognise every row: Dutch reads "Nederlands" with "الهولندية / Dutch" below. A language added
 * here also needs its line in the heading and the hint, which are written out by hand.
 */
const LANGUAGES: { code: Language; flag: string; name: string; inOthers: string }[] = [
  { code: "ar", flag: "🇸🇦", name: "العربية", inOthers: "Arabic / Arabisch" },
  { code: "en", flag: "🇬🇧", name: "English", inOthers: "الإنجليزية / Engels" },
  { code: "nl", flag: "🇳🇱", name: "Nederlands", inOthers: "الهولندية / Dutch" },
];

/** Whoever comes here may read only one of the languages, so every text stands in all three and nothing is mirrored. */
export default function LanguageSelectScreen() {
  const { setLanguage } = useI18n();
  const { run } = useBusy();

  const handleSelect = (language: Language) =>
    run(async () => {
      // A choice that can't be stored holds for this run: no reason to stop here.
      await setLanguage(language).catch(() => {});
      // Comes after the await, so the onboarding doesn't open before the attempt to set the
      // language has ended. With replace instead of a push, going back doesn't lead to this screen
      // again.
      router.replace("/onboarding");
    });

  return (
    <ScreenContainer>
      <ScreenScroll centered gap={32}>
        <AppIcon size={100} />
        <View style={{ gap: 6 }}>
          <Text size="title" align="center">
            اختر لغتك المفضلة
          </Text>
          <Text size="heading" align="center">
            Choose your preferred language
          </Text>
          <Text size="heading" align="center">
            Kies uw voorkeurstaal
          </Text>
        </View>
        <View style={styles.choices}>
          {LANGUAGES.map((choice) => (
            <LanguageButton key={choice.code} {...choice} onPress={() => handleSelect(choice.code)} />
          ))}
        </View>
        <Hint align="center">
          {
            "يمكنك تغيير اللغة لاحقًا من الإعدادات\nYou can change the language later in Settings\nU kunt de taal later wijzigen in Instellingen"
          }
        </Hint>
      </ScreenScroll>
    </ScreenContainer>
  );
}

/**
 * The props are derived from the entries of LANGUAGES, so a field added to the list is accepted
 * here too, and the screen can spread an entry straight into the button.
 */
function LanguageButton(props: (typeof LANGUAGES)[number] & { onPress: () => void }) {
  const { code, flag, name, inOthers, onPress } = props;
  const { language } = useTexts();
  const colors = useColors();
  const { primary } = useReadableColors();
  // With "en" in use, only the English button gets the primary border, the tick and aria-pressed.
  const current = code === language;

  // The row and its texts are fixed to the left, so the three buttons look alike when the current
  // language is Arabic. Flag and tick are hidden from screen readers: the name already says which
  // language it is, and aria-pressed says whether it is chosen.
  return (
    <Tappable
      onPress={onPress}
      aria-pressed={current}
      style={[styles.button, { backgroundColor: colors.surface, borderColor: current ? primary : colors.border }]}
    >
      <Row fromLeft gap={16}>
        <Text style={styles.flag} aria-hidden>
          {flag}
        </Text>
        <View style={{ flex: 1 }}>
          <Text size="heading" style={{ textAlign: "left" }}>
            {name}
          </Text>
          <Hint style={{ textAlign: "left" }}>{inOthers}</Hint>
        </View>
        {current && (
          <Text size="heading" tone="primary" aria-hidden>
            ✓
          </Text>
        )}
      </Row>
    </Tappable>
  );
}

/**
 * Each button has the same border width, chosen or not; only the colour differs, so marking
 * another one doesn't shift the layout. The choices fill narrow screens and stop at 340 on wide
 * ones.
 */
const styles = StyleSheet.create({
  choices: { width: "100%", maxWidth: 340, alignSelf: "center", gap: 12 },
  button: { minHeight: 72, paddingHorizontal: 18, paddingVertical: 12, borderRadius: 18, borderWidth: 1.5 },
  flag: { fontSize: 28, lineHeight: 36 },
});
