/*
 * Tells a visitor that the app is for adults and asks them to fetch a parent or guardian. The only
 * way on from here is the link for a mistyped date, which calls `onCorrect`; what happens then is
 * up to the caller, as nothing is stored or reset here.
 */
import { View } from "react-native";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { useTexts } from "@/lib/i18n/use-texts";

export function MinorNotice({ onCorrect }: { onCorrect: () => void }) {
  const { tx } = useTexts();
  return (
    <View style={{ gap: 12, alignItems: "center" }}>
      <Text size="title" align="center">
        {tx("Voor ouders en opvoeders", "For parents and caregivers", "للآباء والمربين")}
      </Text>
      <Text tone="muted" align="center">
        {tx(
          "Veltari is alleen bedoeld voor volwassenen. Vraag een ouder of verzorger om de app te gebruiken.",
          "Veltari is intended for adults only. Ask a parent or guardian to use the app.",
          "تطبيق فيلتاري مخصص للبالغين فقط. اطلب من أحد الوالدين أو ولي الأمر استخدام التطبيق.",
        )}
      </Text>
      <TextLink
        title={tx("Een invoerfout corrigeren", "Correct an entry mistake", "تصحيح خطأ في الإدخال")}
        onPress={onCorrect}
      />
    </View>
  );
}
