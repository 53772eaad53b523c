/*
 * Draws the second sign-in step without keeping state of its own: code, error and progress come in
 * as props, while typing, verifying, resending and cancelling go out through callbacks. The method
 * decides two things, which hint stands above the field and whether a resend button appears below
 * it. The owner has to store what onChangeCode reports, since the field is given props.code as its
 * value. The Verify button and the keyboard's done key both end in onVerify.
 */
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { CodeField } from "@/components/ui/code-field";
import { Hint, Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import type { FactorMethod } from "@/lib/auth/second-factor";
import { useTexts } from "@/lib/i18n/use-texts";
import { ResendButton } from "./resend-button";
import { FormMessage } from "./sign-in-frame";

type Props = {
  /** Where a mailed code went; empty when the address isn't known. */
  email: string;
  code: string;
  onChangeCode: (code: string) => void;
  method: FactorMethod;
  /**
   * Handed only to the resend button, so it has no effect unless the method is "email".
   */
  issuedAt: number;
  error: string;
  verifying: boolean;
  resending: boolean;
  onVerify: () => void;
  onResend: () => void;
  onCancel: () => void;
};

/**
 * Three characters more than the six zeros of the placeholder, so a code longer than the
 * placeholder suggests can still be typed. No minimum is checked here: onVerify can be called with
 * a short or empty code, and the owner has to deal with that.
 */
const MAX_CODE_LENGTH = 9;

/** Asks for the second factor in place of the sign-in form. */
export function TwoFactorVerifyScreen(props: Props) {
  const { t, tx } = useTexts();
  // One request at a time: while either runs, Verify is disabled and the done key does nothing.
  // The key needs its own check because disabling the button doesn't stop the keyboard. With
  // resending true and verifying false, for example, Verify is disabled but not shown as busy.
  // Cancel stays usable throughout.
  const waiting = props.verifying || props.resending;

  return (
    <View style={{ gap: 16 }}>
      <Text size="title" align="center">
        {tx("Extra verificatie vereist", "Extra verification required", "التحقّق الإضافي مطلوب")}
      </Text>
      <Hint align="center">
        {tx(
          "Omdat uw account beheerdersrechten heeft, vragen we een extra controle om de gezinnen die u beheert te beschermen.",
          "Because your account has admin/owner access, we require an extra check to protect the families you manage.",
          "لأنّ حسابك يملك صلاحيات إدارية، نطلب تحقّقًا إضافيًّا لحماية العائلات التي تديرها.",
        )}
      </Hint>
      {props.method === "email" ? <MailedCodeHint email={props.email} /> : <AppCodeHint />}
      <CodeField
        accessibilityLabel={tx("Verificatiecode", "Verification code", "رمز التحقّق")}
        value={props.code}
        onChangeText={props.onChangeCode}
        placeholder="000000"
        maxLength={MAX_CODE_LENGTH}
        returnKeyType="done"
        onSubmitEditing={() => waiting || props.onVerify()}
      />
      <FormMessage text={props.error} />
      <Button
        title={tx("Verifiëren", "Verify", "تحقق")}
        busy={props.verifying}
        disabled={waiting}
        onPress={props.onVerify}
      />
      <View>
        {props.method === "email" && (
          <ResendButton
            issuedAt={props.issuedAt}
            resending={props.resending}
            disabled={props.verifying}
            onPress={props.onResend}
          />
        )}
        <TextLink role="button" title={t("settings.cancel")} tone="muted" onPress={props.onCancel} />
      </View>
    </View>
  );
}

/**
 * An empty address is falsy and selects the sentence that names no address, so the text never
 * breaks off after "We sent a code to".
 */
function MailedCodeHint({ email }: { email: string }) {
  const { tx } = useTexts();
  return (
    <View style={{ gap: 4 }}>
      {email ? (
        <Text align="center">
          {tx("We hebben een code gestuurd naar", "We sent a code to", "أرسلنا رمزًا إلى")} <Text strong>{email}</Text>
        </Text>
      ) : (
        <Text align="center">
          {tx(
            "We hebben een verificatiecode naar uw e-mailadres gestuurd.",
            "We sent a verification code to your email address.",
            "أرسلنا رمز تحقّق إلى بريدك الإلكتروني.",
          )}
        </Text>
      )}
      <Hint align="center">
        {tx(
          "Gebruik de nieuwste e-mail als u er meerdere heeft ontvangen.",
          "Use the most recent email if you received more than one.",
          "استخدم أحدث رسالة إذا تلقّيت أكثر من واحدة.",
        )}
      </Hint>
    </View>
  );
}

/**
 * Stands in for every method other than "email", not for one particular value.
 */
function AppCodeHint() {
  const { tx } = useTexts();
  return (
    <Text align="center">
      {tx("Voer uw 2FA-code of back-upcode in", "Enter your 2FA or backup code", "أدخل رمز التحقق أو الرمز الاحتياطي")}
    </Text>
  );
}
