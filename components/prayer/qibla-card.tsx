import { useRouter } from "expo-router";
import { Card } from "@/components/ui/card";
import { RowLabel } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

export function QiblaCard() {
  const { tx, isRTL } = useTexts();
  const router = useRouter();
  return (
    <Card onPress={() => router.push("/qibla")} style={{ paddingVertical: 12 }}>
      <Row>
        <RowLabel
          emoji="🧭"
          title={tx("Qibla Richting", "Qibla Direction", "اتجاه القبلة")}
          hint={tx("Interactief kompas naar de Kaaba", "Interactive compass to the Kaaba", "بوصلة تفاعلية نحو الكعبة")}
        />
        <Text size="heading" tone="primary" aria-hidden>
          {isRTL ? "←" : "→"}
        </Text>
      </Row>
    </Card>
  );
}
