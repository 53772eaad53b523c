import { ActivityIndicator, Modal, StyleSheet, View } from "react-native";
import { ProgressBar } from "@/components/ui/progress-bar";
import { saidAloud } from "@/components/ui/said-aloud";
import { Hint, Text } from "@/components/ui/text";
import { useFigures } from "@/lib/i18n/figures";
import { useTexts } from "@/lib/i18n/use-texts";
import { Colors } from "@/lib/theme/colors";
import { LightScheme } from "@/lib/theme/theme-provider";
import { useUpdates } from "@/lib/updates/use-updates";

/** Covers everything while an update is fetched and handed to the phone's installer. */
export function UpdateProgressOverlay() {
  const { tx, language } = useTexts();
  const figures = useFigures();
  const { isDownloading, downloadProgress } = useUpdates(language);
  const percent = Math.min(100, Math.max(0, Math.round(downloadProgress * 100)));
  const fetching = percent < 100;
  const title = fetching
    ? tx("Update downloaden...", "Downloading update...", "جارٍ تنزيل التحديث...")
    : tx("Installatie openen...", "Opening installer...", "جارٍ فتح المُثبِّت...");

  return (
    <Modal visible={isDownloading} transparent animationType="fade" statusBarTranslucent onRequestClose={() => {}}>
      <LightScheme>
        <View style={styles.backdrop}>
          <View style={styles.card}>
            <ActivityIndicator size="large" color={Colors.light.primary} />
            <Text size="heading" align="center" {...saidAloud}>
              {title}
            </Text>
            {fetching && (
              <>
                <Text size="title" align="center">
                  {figures.percent(percent)}
                </Text>
                <ProgressBar value={percent / 100} accessibilityLabel={title} />
              </>
            )}
            <Hint align="center">
              {tx(
                "Sluit de app niet tijdens het bijwerken.",
                "Don't close the app while updating.",
                "لا تُغلق التطبيق أثناء التحديث.",
              )}
            </Hint>
          </View>
        </View>
      </LightScheme>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24, backgroundColor: "#000000A0" },
  card: { width: "100%", maxWidth: 320, gap: 16, padding: 28, borderRadius: 24, backgroundColor: "#FFFFFF" },
});
