/*
 * Lets someone prove an email address by typing the six-digit code mailed to it, ask for another
 * code, or skip this for now. The address comes from the route or else from the signed-in user;
 * with neither, a notice leads back to sign in. The code, the busy flags and the error live in
 * useEmailVerification, and CodeForm connects its fields and buttons to them.
 */
import { router, useLocalSearchParams } from "expo-router";
import { View } from "react-native";
import { ResendButton } from "@/components/sign-in/resend-button";
import { FormHeading, FormMessage, SignInFrame } from "@/components/sign-in/sign-in-frame";
import { Button } from "@/components/ui/button";
import { CodeField } from "@/components/ui/code-field";
import { LabelledField } from "@/components/ui/labelled-field";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { useAuthContext } from "@/lib/auth/auth-provider";
import { useEmailVerification } from "@/lib/auth/use-email-verification";
import { useTexts } from "@/lib/i18n/use-texts";

export default function VerifyEmailScreen() {
  const params = useLocalSearchParams<{ email?: string }>();
  const { user } = useAuthContext();
  // With || an empty address in the route also gives way to that of the signed-in user.
  const email = params.email || user?.email;
  // Only the registration names the address, and has a code mailed first: all others are led here by a refusal.
  const isMailed = params.email !== undefined;
  return <SignInFrame>{email ? <CodeForm email={email} isMailed={isMailed} /> : <NoAddress />}</SignInFrame>;
}

/**
 * A component of its own, because a hook can't be called conditionally: this way
 * useEmailVerification runs only once there is an address.
 */
function CodeForm({ email, isMailed }: { email: string; isMailed: boolean }) {
  const { tx } = useTexts();
  // The isMailed given here is what the route tells. The heading below reads verification.isMailed
  // instead, so it follows what the hook reports and names the address only when that is true.
  const verification = useEmailVerification(email, isMailed);
  const { code, codeComplete, verifying, resending, error, codeSent } = verification;
  const label = tx("Verificatiecode", "Verification code", "رمز التحقّق");

  // An error takes the place of the "code sent" message, so the two never stand together.
  // Submitting from the keyboard and pressing the button lead to the same handleVerify, and
  // resending is disabled while a code is being verified.
  return (
    <>
      <FormHeading title={tx("Verifieer uw e-mail", "Verify your email", "تحقّق من بريدك الإلكتروني")}>
        {verification.isMailed
          ? tx(`We hebben een code gestuurd naar ${email}`, `We sent a code to ${email}`, `أرسلنا رمزًا إلى ${email}`)
          : undefined}
      </FormHeading>
      <LabelledField label={label}>
        <CodeField
          accessibilityLabel={label}
          value={code}
          onChangeText={verification.setCode}
          placeholder="123456"
          keyboardType="number-pad"
          maxLength={6}
          onSubmitEditing={verification.handleVerify}
        />
      </LabelledField>
      {error ? (
        <FormMessage text={error} />
      ) : (
        codeSent && (
          <FormMessage
            kind="info"
            text={tx(
              "Code verstuurd. Controleer uw inbox.",
              "Code sent. Check your inbox.",
              "تم إرسال الرمز. تحقّق من بريدك الوارد.",
            )}
          />
        )
      )}
      <Button
        title={tx("Verifiëren", "Verify", "تحقّق")}
        busy={verifying}
        disabled={!codeComplete}
        onPress={verification.handleVerify}
      />
      <View>
        <ResendButton
          issuedAt={verification.issuedAt}
          resending={resending}
          disabled={verifying}
          onPress={verification.handleResend}
        />
        <TextLink
          title={tx("Later doen", "Skip for now", "لاحقًا")}
          tone="muted"
          onPress={() => router.dismissTo("/(tabs)")}
        />
      </View>
    </>
  );
}

/**
 * Has no field or resend button, since both need an address. dismissTo returns to a sign-in screen
 * already in the history rather than stacking a second one.
 */
function NoAddress() {
  const { tx } = useTexts();
  return (
    <>
      <Text align="center">
        {tx(
          "We konden geen e-mailadres vinden om te verifiëren.",
          "We could not find an email address to verify.",
          "تعذّر العثور على بريد إلكتروني للتحقق منه.",
        )}
      </Text>
      <TextLink
        title={tx("Terug naar inloggen", "Back to sign in", "العودة لتسجيل الدخول")}
        onPress={() => router.dismissTo("/login")}
      />
    </>
  );
}
