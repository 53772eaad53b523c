import { Platform, StyleSheet, type TextProps } from "react-native";
import { ARABIC_FONTS } from "@/lib/theme/fonts";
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
    ...(Platform.OS === "web" && { fontFamily: ARABIC_FONTS }),
  },
});
