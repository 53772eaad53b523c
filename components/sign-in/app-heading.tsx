import { View } from "react-native";
import { AppIcon } from "@/components/ui/app-icon";
import { PageTitle } from "@/components/ui/page-title";
import { useTexts } from "@/lib/i18n/use-texts";

export function AppHeading() {
  const { tx } = useTexts();
  return (
    <View style={{ alignItems: "center", gap: 4, marginBottom: 8 }}>
      <View style={{ marginBottom: 8 }}>
        <AppIcon size={72} />
      </View>
      <PageTitle
        centered
        title={tx("Veltari", "Veltari", "فيلتاري")}
        hint={tx("Islamitisch opvoedingsprogramma", "Islamic parenting program", "برنامج تربوي إسلامي")}
      />
    </View>
  );
}
