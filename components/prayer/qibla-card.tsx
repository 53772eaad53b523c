/*
 * A card that opens the compass screen when it is tapped.
 */
import { useRouter } from "expo-router";
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

export function QiblaCard() {
  // The words stand here as Dutch, English and Arabic, in the order that tx takes them.
  const { tx, isRTL } = useTexts();
  const router = useRouter();
  // The arrow points the way the language reads. It is hidden from screen readers, as the compass
  // sign is, because the words already say what the card does.
  return (
    <Card onPress={() => router.navigate("/qibla")} style={styles.card}>
      <Row>
        <Text aria-hidden style={styles.compass}>
          🧭
        </Text>
        <View style={{ flex: 1 }}>
          <Text strong>{tx("Qibla Richting", "Qibla Direction", "اتجاه القبلة")}</Text>
          <Hint>
            {tx("Interactief kompas naar de Kaaba", "Interactive compass to the Kaaba", "بوصلة تفاعلية نحو الكعبة")}
          </Hint>
        </View>
        <Text size="heading" tone="primary" aria-hidden>
          {isRTL ? "←" : "→"}
        </Text>
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 6, borderRadius: 16 },
  compass: { fontSize: 24, lineHeight: 32 },
});
