/*
 * Shows one chip for each language and switches the app to the one that is pressed. The current
 * language comes from the i18n provider, so the chips hold no choice of their own: a press goes to
 * `setLanguage`, and the new value comes back to mark another chip.
 */
import { StyleSheet } from "react-native";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useI18n } from "@/lib/i18n/i18n-provider";
import type { Language } from "@/lib/i18n/tx";
import { useColors } from "@/lib/theme/theme-provider";

/**
 * Each name is written in its own language, so a reader can find it whatever the app speaks now.
 * The short form is drawn; the full name is the accessibility label.
 */
const LANGUAGES: { code: Language; short: string; name: string }[] = [
  { code: "nl", short: "NL", name: "Nederlands" },
  { code: "en", short: "EN", name: "English" },
  { code: "ar", short: "ع", name: "العربية" },
];

export function LanguageChips() {
  const { language, setLanguage } = useI18n();
  const colors = useColors();

  return (
    <Row gap={10} style={{ justifyContent: "center" }}>
      {LANGUAGES.map(({ code, short, name }) => {
        const selected = code === language;
        // The border has the same width in both cases and is only made transparent, so a chip
        // doesn't change size when it is chosen.
        const look = selected
          ? { backgroundColor: colors.surface, borderColor: colors.primary }
          : { borderColor: "transparent" };
        return (
          <Tappable
            key={code}
            accessibilityLabel={name}
            aria-pressed={selected}
            style={[styles.chip, look]}
            // The language changes on the screen at once, also when it can't be stored.
            onPress={() => setLanguage(code).catch(() => {})}
          >
            <Text align="center" strong={selected} tone={selected ? "text" : "muted"}>
              {short}
            </Text>
          </Tappable>
        );
      })}
    </Row>
  );
}

const styles = StyleSheet.create({
  chip: { minWidth: 60, paddingHorizontal: 16, justifyContent: "center", borderWidth: 1.5, borderRadius: 24 },
});
