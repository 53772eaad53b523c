import { StyleSheet } from "react-native";
import { ArabicText } from "@/components/ui/arabic-text";
import { Text, type TextTone } from "@/components/ui/text";

/** Adhkar with the sources that stand in them in square brackets: those are there to be found, not to be recited. */
export function QuotedText({ text, tone }: { text: string; tone?: TextTone }) {
  const parts = text.split(/(\[[^\]]+\])/);
  return (
    <ArabicText tone={tone}>
      {parts.map((part, index) =>
        part.startsWith("[") ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text stay where they are
          <Text key={index} tone="muted" style={styles.source}>
            {part}
          </Text>
        ) : (
          part
        ),
      )}
    </ArabicText>
  );
}

const styles = StyleSheet.create({ source: { fontSize: 13 } });
