import { Platform, StyleSheet, type TextProps } from "react-native";
import { Text, type TextTone } from "./text";

/** Quoted Arabic: it runs from right to left in every language, with room for its vowel marks. */
export function ArabicText({ style, ...text }: Omit<TextProps, "className"> & { tone?: TextTone }) {
  return <Text lang="ar" style={[styles.quote, style]} {...text} />;
}

const styles = StyleSheet.create({
  quote: {
    fontSize: 20,
    lineHeight: 38,
    textAlign: "right",
    writingDirection: "rtl",
    // A browser's own choice may lack the marks of the Quran; a phone's has them.
    ...(Platform.OS === "web" && {
      fontFamily: '"Noto Naskh Arabic", "Noto Sans Arabic", "Geeza Pro", "Sakkal Majalla", sans-serif',
    }),
  },
});
