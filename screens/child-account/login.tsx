/*
 * Lets a child into its mode in two steps: a code, typed or scanned, and then a confirmation by a
 * parent. One useChildLogin object carries the whole course and is handed down. Its confirmation
 * decides which step is shown, and isScanning decides between the camera and the typed field. The
 * parts call its methods and let the next render show the result; only the digits typed by the
 * parent are kept locally.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { CodeText } from "@/components/ui/code-text";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Hint, Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { type ChildLogin, MIN_CODE_LENGTH, useChildLogin } from "@/lib/child-mode/use-child-login";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { useColors } from "@/lib/theme/theme-provider";
import { CodeScanner } from "@/platform/code-scanner";

/** A child enters with its access code, and a parent beside it agrees. */
export default function ChildLoginScreen() {
  // The one call of this hook on the screen. The parts below get the object as a prop, so that
  // they all work on the same login.
  const login = useChildLogin();
  return (
    <ScreenContainer>
      <ScreenScroll centered>
        {login.confirmation ? <ParentConfirmation login={login} /> : <CodeEntry login={login} />}
      </ScreenScroll>
    </ScreenContainer>
  );
}

/**
 * Reads styles, which is defined at the end of the module. That works because the function runs
 * only when something is drawn, after the module has loaded.
 */
const Sign = ({ emoji }: { emoji: string }) => (
  <Text size="display" role="none" align="center" style={styles.sign}>
    {emoji}
  </Text>
);

/**
 * The welcome and the way back stay in place while the middle changes between camera and field, so
 * switching does not lose the way out.
 */
function CodeEntry({ login }: { login: ChildLogin }) {
  const { t } = useTexts();
  return (
    <>
      <Sign emoji="🌟" />
      <Text size="title" align="center">
        {t("child_login.welcome")}
      </Text>
      <Text tone="muted" align="center">
        {t(login.isScanning ? "child_login.point_camera" : "child_login.enter_id_or_qr")}
      </Text>
      {login.isScanning ? <Scanner login={login} /> : <TypedCode login={login} />}
      <TextLink tone="muted" title={t("child_login.back_to_parent")} onPress={() => goBackOr("/(tabs)")} />
    </>
  );
}

/**
 * verify is wrapped in a function, so the event of the key or the press does not reach it as an
 * argument. The button counts the code without outer spaces, so spaces cannot fill it up to
 * MIN_CODE_LENGTH. The done key has no such check, so verify can also be called with a shorter
 * code.
 */
function TypedCode({ login: { code, setCode, busy, verify, scan } }: { login: ChildLogin }) {
  const { t } = useTexts();
  return (
    <>
      <InputBox
        placeholder={t("child_login.id_placeholder")}
        value={code}
        onChangeText={setCode}
        onSubmitEditing={() => verify()}
        code
        returnKeyType="done"
        style={[styles.code, code !== "" && styles.typed]}
      />
      <Button
        title={t("child_login.login")}
        busy={busy}
        busyTitle={t("child_login.logging_in")}
        disabled={code.trim().length < MIN_CODE_LENGTH}
        onPress={() => verify()}
      />
      <Divider />
      <Button kind="secondary" title={`📷 ${t("child_login.scan_qr")}`} onPress={scan} />
    </>
  );
}

function Divider() {
  const { t } = useTexts();
  const { border } = useColors();
  // One element used twice, which React allows since an element is only a description. Both lines
  // have flex 1, so they share the width left by the word between them.
  const line = <View style={[styles.line, { backgroundColor: border }]} />;
  return (
    <Row>
      {line}
      <Hint>{t("child_login.or")}</Hint>
      {line}
    </Row>
  );
}

/**
 * Each code the camera reads goes straight to read. The camera stays mounted after that, and the
 * link to scan again appears once scanned is set.
 */
function Scanner({ login: { scanned, read, rescan, enterByHand } }: { login: ChildLogin }) {
  const { t } = useTexts();
  return (
    <>
      <View style={styles.camera}>
        <CodeScanner onCode={read} />
        <View style={styles.frame} />
      </View>
      <Button kind="secondary" title={t("child_login.enter_manually")} onPress={enterByHand} />
      {scanned && <TextLink title={t("child_login.rescan")} onPress={rescan} />}
    </>
  );
}

/** The code stands on the child's own screen: typing it over is a parent's way to say that they are there. */
function ParentConfirmation({ login: { confirmation, confirm, back } }: { login: ChildLogin }) {
  const { t } = useTexts();
  const [typed, setTyped] = useState("");
  // confirm tells whether the typed code was accepted. If not, the field is emptied for another
  // try; if so, there is nothing left to do here.
  const check = () => {
    if (!confirm(typed)) setTyped("");
  };
  // The field takes at most four characters and the button wants at least four, so a press brings
  // exactly four. The done key runs check with fewer as well, and confirm then decides.
  return (
    <>
      <Sign emoji="🔐" />
      <Text size="title" align="center">
        {t("child_login.parent_confirm_title")}
      </Text>
      <Text tone="muted" align="center">
        {t("child_login.parent_confirm_desc")}
      </Text>
      <Card style={{ alignItems: "center" }}>
        <Hint align="center">{t("child_login.pin_label")}</Hint>
        <CodeText size="display" tone="primary" align="center" style={{ letterSpacing: 8 }}>
          {confirmation}
        </CodeText>
        <Hint align="center">{t("child_login.pin_instruction")}</Hint>
      </Card>
      <InputBox
        placeholder={t("child_login.enter_pin")}
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={check}
        keyboardType="number-pad"
        maxLength={4}
        returnKeyType="done"
        style={[styles.code, typed !== "" && styles.typed]}
      />
      <Button title={t("child_login.confirm")} disabled={typed.length < 4} onPress={check} />
      <TextLink tone="muted" title={t("child_login.back")} onPress={back} />
    </>
  );
}

/**
 * The wider spacing of typed is added once there is text, so the placeholder keeps its normal
 * look. The camera is a square of at most 320, clipped to its round corners. The frame lies over
 * it: 20% before and 60% for itself leave 20% after, so at 320 it is 192 wide and starts at 64.
 * Without pointerEvents it would catch touches meant for the camera.
 */
const styles = StyleSheet.create({
  sign: { fontSize: 48, lineHeight: 60 },
  code: { textAlign: "center", fontSize: 20 },
  typed: { letterSpacing: 4 },
  line: { flex: 1, height: 1 },
  camera: {
    alignSelf: "center",
    width: "100%",
    maxWidth: 320,
    aspectRatio: 1,
    overflow: "hidden",
    borderRadius: 20,
    backgroundColor: "#000000",
  },
  frame: {
    position: "absolute",
    pointerEvents: "none",
    top: "20%",
    left: "20%",
    width: "60%",
    height: "60%",
    borderWidth: 3,
    borderRadius: 12,
    borderColor: "#FFFFFF",
  },
});
