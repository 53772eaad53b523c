import { StyleSheet, View } from "react-native";
import { ArabicText } from "@/components/ui/arabic-text";
import { Card } from "@/components/ui/card";
import { DirectionOf } from "@/components/ui/direction-of";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";
import { foundationTexts } from "@/lib/weekly/texts";
import type { WeeklyFoundation } from "@/lib/weekly/types";

/** The verses and hadith that a week's goals stand on. */
export function Foundations({ list }: { list: WeeklyFoundation[] }) {
  const { tx, language } = useTexts();
  const colors = useColors();
  return list.map((foundation, index) => {
    const { title, text, verse, hadith } = foundationTexts(foundation, language);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a week's entries don't move
      <View key={index} style={[styles.entry, index > 0 && [styles.further, { borderColor: colors.border }]]}>
        {title !== "" && (
          <DirectionOf text={title}>
            <Text size="heading">{`📜 ${title}`}</Text>
          </DirectionOf>
        )}
        {text !== "" && (
          <DirectionOf text={text}>
            <Text>{text}</Text>
          </DirectionOf>
        )}
        <Quotation label={tx("📖 Aayah (Qur'aan)", "📖 Aayah (Qur'aan)", "📖 آية")} {...verse} />
        <Quotation label={tx("📿 Hadieth", "📿 Hadieth", "📿 حديث")} {...hadith} />
      </View>
    );
  });
}

type QuotationProps = { label: string; arabic?: string; source?: string; meaning: string };

function Quotation({ label, arabic, source, meaning }: QuotationProps) {
  const { tx, dig } = useTexts();
  if (!arabic) return null;
  return (
    <Card tone="warning" style={styles.quotation}>
      <Text size="small" strong>
        {label}
      </Text>
      <ArabicText>{arabic}</ArabicText>
      {source && (
        <DirectionOf text={source}>
          <Hint>{`(${dig(source)})`}</Hint>
        </DirectionOf>
      )}
      {meaning !== "" && (
        <>
          <Text size="small" strong>
            {tx("Vertaling:", "Translation:", "")}
          </Text>
          <Text>{meaning}</Text>
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  entry: { gap: 8 },
  further: { borderTopWidth: 1, paddingTop: 12 },
  quotation: { padding: 12, gap: 6, borderRadius: 14 },
});
