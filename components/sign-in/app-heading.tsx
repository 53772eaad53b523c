import { View } from "react-native";
import { AppIcon } from "@/components/ui/app-icon";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

export function AppHeading() {
  const { tx } = useTexts();
  return (
    <View style={{ alignItems: "center", gap: 4, marginBottom: 8 }}>
      <View style={{ marginBottom: 8 }}>
        <AppIcon size={72} />
      </View>
      <Text size="display" align="center">
        {tx("Veltari", "Veltari", "فيلتاري")}
      </Text>
      <Text tone="muted" align="center">
        {tx("Islamitisch opvoedingsprogramma", "Islamic parenting program", "برنامج تربوي إسلامي")}
      </Text>
    </View>
  );
}
