import { Image, View } from "react-native";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

export function AppHeading() {
  const { tx } = useTexts();
  return (
    <View style={{ alignItems: "center", gap: 4, marginBottom: 8 }}>
      <Image
        source={require("@/assets/images/icon.png")}
        style={{ width: 72, height: 72, borderRadius: 16, marginBottom: 8 }}
      />
      <Text size="display" align="center">
        {tx("Veltari", "Veltari", "فيلتاري")}
      </Text>
      <Text tone="muted" align="center">
        {tx("Islamitisch opvoedingsprogramma", "Islamic parenting program", "برنامج تربوي إسلامي")}
      </Text>
    </View>
  );
}
