/*
 * Scans a QR code with the camera and tells what came of it. The screen moves through four states:
 * waiting for the camera permission, asking for it, aiming, and showing the outcome. useCamera
 * holds the permission, while useCodeScan receives the text that the scanner reads and holds the
 * result. Scanning again goes through scanAgain of that same hook, so the aiming view and the
 * outcome share one scan.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { useForeground } from "@/lib/async/use-foreground";
import { inAllLanguages } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { useCodeScan } from "@/lib/network/use-code-scan";
import { useColors } from "@/lib/theme/theme-provider";
import { CodeScanner } from "@/platform/code-scanner";
import {
  getPermission,
  isRefusedForGood,
  openAppSettings,
  type PermissionStatus,
  requestPermission,
} from "@/platform/permissions";

/**
 * Stands outside the components because it needs nothing from them. The address is the fallback
 * for when there is no screen to go back to.
 */
const goBack = () => goBackOr("/");

/** Reads somebody's code from another phone. Its words stand in all languages at once: two people look at it. */
export default function QRScannerScreen() {
  // The permission is settled before anything else, so the scanner is mounted only once the status
  // is granted. A status that is still undefined means unknown, not refused, and shows the waiting
  // page.
  const camera = useCamera();
  const scan = useCodeScan();
  if (!camera.status) return <Waiting />;
  if (camera.status !== "granted") return <CameraNeeded onAsk={camera.ask} />;
  return scan.scanned ? <Outcome scan={scan} /> : <Finder onCode={scan.read} />;
}

/**
 * Holds the permission as last read from the system. It is never set from the result of a request,
 * so both ways of asking end in the same reading.
 */
function useCamera() {
  const [status, setStatus] = useState<PermissionStatus>();
  // A reading that fails counts as denied. The user then gets the page with the button, where
  // otherwise the waiting text would stay for good.
  const read = () => getPermission("camera").then(setStatus, () => setStatus("denied"));
  // The permission can change outside the app, in the phone's settings, which is why it is read
  // through this hook and not just once.
  useForeground(read);

  async function ask() {
    // After a final refusal the system shows no question any more, so a request would do nothing
    // visible. The app's settings are then the only place where the user can still allow it.
    if (await isRefusedForGood("camera")) await openAppSettings();
    else await requestPermission("camera");
    // Whatever the user answered, the new status decides which page comes next.
    await read();
  }
  // Callers get a plain function without a promise. If asking fails, the status stays as it was
  // and the button can be tapped again.
  return { status, ask: () => void ask().catch(() => {}) };
}

/**
 * The shared frame of the pages without a camera picture. Finder does not use it, since its
 * picture has to fill the screen.
 */
const Page = ({ children }: { children: ReactNode }) => (
  <ScreenContainer>
    <ScreenScroll centered>{children}</ScreenScroll>
  </ScreenContainer>
);

const Waiting = () => (
  <Page>
    <Text tone="muted" align="center">
      {"Camera laden..."}
    </Text>
  </Page>
);

/**
 * The button leads to the system's question or to the settings. That choice is made in ask, so
 * this page looks the same in both cases.
 */
const CameraNeeded = ({ onAsk }: { onAsk: () => void }) => (
  <Page>
    <Text size="title" align="center">
      {"Camera-toegang nodig\nCamera access needed\nيلزم الوصول إلى الكاميرا"}
    </Text>
    <Text tone="muted" align="center">
      {
        "Om QR-codes te scannen heeft de app toegang tot je camera nodig.\nTo scan QR codes, the app needs camera access."
      }
    </Text>
    <Button title="Toestemming geven / Grant permission" onPress={onAsk} />
    <TextLink title="Terug / Back" onPress={goBack} />
  </Page>
);

/** The camera's picture, with a frame that helps to aim. */
function Finder({ onCode }: { onCode: (text: string) => void }) {
  // Only the arrow follows the reading direction; the word beside it stays the same.
  const { isRTL } = useTexts();
  // The frame is merely drawn. CodeScanner receives nothing about it, so its size does not limit
  // where a code is read.
  const { primary } = useColors();
  return (
    <View style={styles.camera}>
      <CodeScanner onCode={onCode} />
      <Row style={styles.top}>
        <Tappable role="link" onPress={goBack}>
          <Text strong tone="onPrimary">
            {`${isRTL ? "→" : "←"} Terug`}
          </Text>
        </Tappable>
        <Text strong tone="onPrimary">
          {"QR Scanner"}
        </Text>
      </Row>
      <View style={styles.middle}>
        <View style={[styles.frame, { borderColor: primary }]} />
        <Text strong tone="onPrimary" align="center">
          {inAllLanguages("Richt de camera op een QR-code", "Point camera at a QR code", "وجّه الكاميرا نحو رمز QR")}
        </Text>
      </View>
      <View style={styles.bottom} />
    </View>
  );
}

/**
 * The outcome may be absent, in which case the words for processing take the place of its text.
 */
function Outcome({ scan: { outcome, scanAgain } }: { scan: ReturnType<typeof useCodeScan> }) {
  const colors = useColors();
  // One word serves twice: as the tone of the sign and as the key of its colour in the theme. The
  // background adds 20 in hex to that colour, 32 of 255 or about 13 percent, which works only for
  // colours of six hex digits.
  const tone = outcome?.failed ? "error" : "success";
  return (
    <Page>
      <View style={[styles.sign, { backgroundColor: `${colors[tone]}20` }]}>
        <Text size="title" role="none" tone={tone} align="center">
          {outcome?.failed ? "✗" : "✓"}
        </Text>
      </View>
      <Text strong align="center" {...saidAloud}>
        {outcome?.text ?? "Verwerken..."}
      </Text>
      <Row gap={8} align="stretch">
        <Button kind="secondary" title="Opnieuw scannen / Scan again" onPress={scanAgain} style={styles.button} />
        <Button title="Klaar / Done" onPress={goBack} style={styles.button} />
      </Row>
    </Page>
  );
}

/**
 * The middle takes the height that the top row and the bottom strip leave over, and centres the
 * frame in it. The sign is round because its radius of 32 is half its size of 64.
 */
const styles = StyleSheet.create({
  camera: { flex: 1, backgroundColor: "#000000" },
  top: { justifyContent: "space-between", marginTop: 60, paddingHorizontal: 20 },
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: 24 },
  frame: { width: 240, height: 240, borderWidth: 3, borderRadius: 16 },
  bottom: { height: 100 },
  sign: { alignSelf: "center", width: 64, height: 64, borderRadius: 32, justifyContent: "center" },
  button: { flex: 1, paddingHorizontal: 8 },
});
