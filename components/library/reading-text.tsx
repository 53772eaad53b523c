import type { TextStyle } from "react-native";
import { ArabicText } from "@/components/ui/arabic-text";
import { Text } from "@/components/ui/text";
import { useDirection } from "@/components/ui/use-direction";
import { isMostlyArabic, withVerses } from "@/lib/i18n/bidi";

type Props = {
  children: string;
  strong?: boolean /** A longer text ends in "…". */;
  lines?: number;
  style?: TextStyle;
};

/** A text of a book. It stands on the side of the reader's own language, with room for the marks of an Arabic one. */
export function ReadingText({ children, strong, lines, style }: Props) {
  const { start } = useDirection();
  const weight: TextStyle | undefined = strong ? { fontWeight: "700" } : undefined;
  return isMostlyArabic(children) ? (
    <ArabicText numberOfLines={lines} style={[{ fontSize: 19, lineHeight: 36, textAlign: start }, weight, style]}>
      {children}
    </ArabicText>
  ) : (
    <Text numberOfLines={lines} style={[{ fontSize: 17, lineHeight: 28 }, weight, style]}>
      {withVerses(children)}
    </Text>
  );
}
