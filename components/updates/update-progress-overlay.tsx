import { ActivityIndicator, Modal, StyleSheet, View } from "react-native";
import { Text } from "@/components/ui/text";
import { useDirection } from "@/components/ui/use-direction";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { Colors } from "@/lib/theme/colors";
import { useUpdates } from "@/lib/updates/use-updates";

// The card is white in both schemes.
const colors = Colors.light;

/** Covers everything while an update is fetched and handed to the phone's installer. */
export function UpdateProgressOverlay() {
  const { tx, language } = useTexts();
  const { isDownloading, downloadProgress } = useUpdates(language);
  const percent = Math.min(100, Math.max(0, Math.round(downloadProgress * 100)));

  return (
    <Modal visible={isDownloading} transparent animationType="fade" statusBarTranslucent onRequestClose={() => {}}>
      <View style={styles.backdrop}>
        <View style={styles.card} accessibilityLiveRegion="polite">
          <ActivityIndicator size="large" color={colors.primary} />
          <Text size="heading" align="center" style={styles.title}>
            {percent < 100
              ? tx("Update downloaden...", "Downloading update...", "جارٍ تنزيل التحديث...")
              : tx("Installatie openen...", "Opening installer...", "جارٍ فتح المُثبِّت...")}
          </Text>
          {percent < 100 && <Progress percent={percent} />}
          <Text size="small" align="center" style={styles.note}>
            {tx(
              "Sluit de app niet tijdens het bijwerken.",
              "Don't close the app while updating.",
              "لا تُغلق التطبيق أثناء التحديث.",
            )}
          </Text>
        </View>
      </View>
    </Modal>
  );
}

function Progress({ percent }: { percent: number }) {
  const { dig } = useI18n();
  const { row } = useDirection();
  return (
    <>
      <Text size="title" align="center" style={styles.title}>
        {dig(percent)}%
      </Text>
      <View style={[styles.track, { flexDirection: row }]}>
        <View style={[styles.bar, { width: `${percent}%` }]} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24, backgroundColor: "#000000A0" },
  card: {
    width: "100%",
    maxWidth: 320,
    gap: 16,
    padding: 28,
    borderRadius: 24,
    alignItems: "center",
    backgroundColor: "#FFFFFF",
  },
  title: { color: colors.text },
  track: { alignSelf: "stretch", height: 8, borderRadius: 4, overflow: "hidden", backgroundColor: colors.border },
  bar: { borderRadius: 4, backgroundColor: colors.primary },
  note: { color: colors.muted },
});
