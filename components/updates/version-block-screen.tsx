import { StyleSheet } from "react-native";
import { Button } from "@/components/ui/button";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { DOWNLOAD_URL } from "@/lib/updates/store-listing";
import { openLink } from "@/platform/links";

/** Stands in place of the whole app once the server refuses this version. */
export function VersionBlockScreen() {
  const { tx } = useTexts();
  return (
    <ScreenContainer>
      <ScreenScroll centered contentContainerStyle={styles.content}>
        <Text style={styles.sign} align="center">
          ⬆️
        </Text>
        <Text size="title" align="center">
          {tx(
            "Er is een nieuwe versie van de app beschikbaar",
            "A new version of the app is available",
            "يتوفر إصدار جديد من التطبيق",
          )}
        </Text>
        <Text tone="muted" align="center">
          {tx(
            "Deze versie wordt niet meer ondersteund. Download de nieuwste versie om verder te gaan.",
            "This version is no longer supported. Please download the latest version to continue.",
            "هذا الإصدار لم يعد مدعومًا. يرجى تنزيل أحدث إصدار للمتابعة.",
          )}
        </Text>
        <Button
          title={tx("Update downloaden", "Download Update", "تنزيل التحديث")}
          onPress={() => openLink(DOWNLOAD_URL).catch(() => {})}
          style={styles.button}
        />
      </ScreenScroll>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  content: { maxWidth: 400 },
  sign: { fontSize: 56, lineHeight: 72 },
  button: { marginTop: 12 },
});
