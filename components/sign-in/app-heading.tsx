/*
 * Shows the app's icon, 72 points wide, above its name and subtitle, which are centred and come
 * from the texts of the chosen language.
 */
import { View } from "react-native";
import { AppIcon } from "@/components/ui/app-icon";
import { PageTitle } from "@/components/ui/page-title";
import { useTexts } from "@/lib/i18n/use-texts";

export function AppHeading() {
  const { t } = useTexts();
  return (
    <View style={{ alignItems: "center", gap: 4, marginBottom: 8 }}>
      <View style={{ marginBottom: 8 }}>
        <AppIcon size={72} />
      </View>
      <PageTitle centered title={t("auth.app_name")} hint={t("auth.subtitle")} />
    </View>
  );
}
