/*
 * Shows the user's own code with the ways to pass it on, or what stands between the user and a
 * code: signing in or giving a birth date. The `own` object from the caller carries the state, and
 * the card picks the part to draw from it. The form writes the date back into `own` and asks it to
 * generate; once `own.code` is set, the code takes the form's place. QR dialogs are opened by the
 * caller.
 */
import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { CodeText } from "@/components/ui/code-text";
import { DatePicker } from "@/components/ui/date-picker";
import { ListRow } from "@/components/ui/list-row";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { Words } from "@/components/ui/words";
import { useTexts } from "@/lib/i18n/use-texts";
import { BIRTH_DATES, type OwnCode } from "@/lib/network/use-own-code";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { giveHaptic } from "@/platform/haptics";
import { shareText } from "@/platform/share";
import type { QrSubject } from "./qr-dialog";

type Props = {
  /**
   * Owned by the caller: the chosen date, the busy flag and the code all live in it, so the card
   * can be unmounted without losing them.
   */
  own: OwnCode;
  /** Opens the screen's `QrDialog`. */
  onShowQr: (subject: QrSubject) => void;
  /** Offers to send the code as a text, too. */
  canSend?: boolean;
  /** What a signed-out user reads. */
  signedOut?: string;
  /** Offers a signed-out user the way to sign in. */
  canSignIn?: boolean;
};

/** The code by which others find the user: it shows it, or asks for what it is made from. */
export function OwnCodeCard({ own, onShowQr, canSend = false, signedOut, canSignIn = false }: Props) {
  const { t } = useTexts();
  // The conditions aren't exclusive: a code that is known is shown even when signed out, below the
  // text about signing in. Signed in without a code, `NoAnswer` gets the reading, with the form as
  // what to draw for an empty answer, so that a failed reading needn't pass for having no code.
  return (
    <Card>
      <ListRow glyph="fingerprint" title={t("network.my_id")} hint={t("network.id_format_info")} />
      {!own.isAuthenticated && <SignedOut text={signedOut} canSignIn={canSignIn} />}
      {own.isAuthenticated && !own.code && <NoAnswer of={own.reading} empty={<CodeForm own={own} />} />}
      {own.code && <Code code={own.code} onShowQr={onShowQr} canSend={canSend} />}
    </Card>
  );
}

function Code({ code, onShowQr, canSend }: { code: string } & Pick<Props, "onShowQr" | "canSend">) {
  const { t, tx } = useTexts();

  // The haptic comes first and doesn't depend on the outcome of sharing.
  function send() {
    giveHaptic("success");
    // Nothing waits for the share, so a rejection is swallowed here; otherwise it would go
    // unhandled.
    shareText(code).catch(() => {});
  }
  return (
    <>
      <CodeFrame code={code} />
      {canSend && (
        <Button
          kind="secondary"
          glyph="content-copy"
          title={tx("Kopieer ID", "Copy ID", "انسخ المعرّف")}
          onPress={send}
        />
      )}
      <Button
        kind="secondary"
        glyph="qr-code"
        title={t("network.share_qr")}
        onPress={() => onShowQr({ title: t("network.my_id"), value: code })}
      />
      <Button
        kind="secondary"
        glyph="qr-code-scanner"
        title={t("network.scan_qr")}
        onPress={() => router.navigate("/qr-scanner")}
      />
    </>
  );
}

/** Large enough to be read out or typed over. */
export function CodeFrame({ code }: { code: string }) {
  // The border takes its accent from the readable colours, not from the plain theme colours.
  const { accent } = useReadableColors();
  return (
    <View style={[styles.frame, { borderColor: accent }]}>
      <Words>
        <CodeText size="title" tone="primary" align="center" style={styles.code}>
          {code}
        </CodeText>
      </Words>
    </View>
  );
}

function CodeForm({ own }: { own: OwnCode }) {
  const { tx } = useTexts();
  // One sentence with two uses: the placeholder of the date picker and the message handed to
  // `generate` under the title "Required".
  const choose = tx("Kies uw geboortedatum", "Select your birth date", "اختر تاريخ ميلادك");
  return (
    <>
      <Text>
        {tx(
          "Voer uw geboortedatum in om uw unieke code te genereren:",
          "Enter your birth date to generate your unique code:",
          "أدخل تاريخ ميلادك لإنشاء رمزك المميز:",
        )}
      </Text>
      <DatePicker value={own.birthDate} onChange={own.setBirthDate} placeholder={choose} {...BIRTH_DATES} />
      <Button
        title={tx("Code Genereren", "Generate Code", "إنشاء الرمز")}
        busy={own.busy}
        onPress={() => own.generate({ title: tx("Verplicht", "Required", "مطلوب"), message: choose })}
      />
    </>
  );
}

/**
 * `??` falls back to the standard sentence only when no text was given; an empty string passed by
 * the caller is kept and shows as empty.
 */
function SignedOut({ text, canSignIn }: { text?: string; canSignIn: boolean }) {
  const { tx } = useTexts();
  return (
    <>
      <Text tone="muted">
        {text ??
          tx(
            "Log in om uw unieke code te genereren",
            "Sign in to generate your unique code",
            "سجّل الدخول لإنشاء رمزك المميز",
          )}
      </Text>
      {canSignIn && (
        <Button title={tx("Inloggen", "Sign In", "تسجيل الدخول")} onPress={() => router.navigate("/login")} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { padding: 16, borderWidth: 2, borderStyle: "dashed", borderRadius: 16 },
  code: { letterSpacing: 2 },
});
