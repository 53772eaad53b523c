/*
 * Walks somebody who forgot the password through two steps: asking for a code by email, then
 * entering that code with a new password. The state and both requests live in one usePasswordReset
 * object, created by the screen and handed to whichever step is showing. The steps hold no copy of
 * the fields; they write through its setters and call its handlers, and its step value decides
 * which of them is drawn.
 */
import { useState } from "react";
import { useNextField } from "@/components/form/use-next-field";
import { EmailField } from "@/components/sign-in/email-field";
import { FormHeading, FormMessage, SignInFrame } from "@/components/sign-in/sign-in-frame";
import { Button } from "@/components/ui/button";
import { CodeField } from "@/components/ui/code-field";
import { LabelledField, LabelledInput, ShowPassword } from "@/components/ui/labelled-field";
import { TextLink } from "@/components/ui/text-link";
import { usePasswordReset } from "@/lib/auth/use-password-reset";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";

/**
 * Derived from the hook's return type, so a change in what the hook offers reaches both steps
 * without a second declaration to keep in line.
 */
type StepProps = { reset: ReturnType<typeof usePasswordReset> };

export default function ForgotPasswordScreen() {
  const { tx } = useTexts();
  // Called once, above both steps, so they work on the same object: resending a code from the
  // second step uses the handler of the first, without asking for the email there.
  const reset = usePasswordReset();

  // Only "email" is tested, here and in the heading; whatever else step holds shows the password
  // form. A third step would need its own branch in both places.
  return (
    <SignInFrame maxWidth={400}>
      <FormHeading title={tx("Wachtwoord vergeten", "Forgot Password", "نسيت كلمة المرور")}>
        {reset.step === "email"
          ? tx(
              "Voer uw e-mailadres in om een herstelcode te ontvangen.",
              "Enter your email to receive a reset code.",
              "أدخل بريدك الإلكتروني لتلقي رمز إعادة التعيين.",
            )
          : tx(
              "Voer de code in die u per e-mail heeft ontvangen.",
              "Enter the code you received by email.",
              "أدخل الرمز الذي تلقيته عبر البريد الإلكتروني.",
            )}
      </FormHeading>
      {reset.step === "email" ? <EmailStep reset={reset} /> : <PasswordStep reset={reset} />}
      <TextLink
        title={tx("Terug naar inloggen", "Back to sign in", "العودة لتسجيل الدخول")}
        tone="muted"
        onPress={() => goBackOr("/login")}
      />
    </SignInFrame>
  );
}

function EmailStep({ reset }: StepProps) {
  const { tx } = useTexts();
  return (
    <>
      <EmailField
        value={reset.email}
        onChangeText={reset.setEmail}
        placeholder="name@example.com"
        returnKeyType="done"
        onSubmitEditing={reset.handleRequestCode}
      />
      <FormMessage text={reset.error} />
      <Button
        title={tx("Verstuur code", "Send code", "إرسال الرمز")}
        busy={reset.busy}
        onPress={reset.handleRequestCode}
      />
    </>
  );
}

function PasswordStep({ reset }: StepProps) {
  const { tx } = useTexts();
  // Gives each input the props for its position. The numbers 0, 1 and 2 follow the order on screen
  // and have to be renumbered if a field is added or moved; the last one also takes the handler
  // that submits the form.
  const field = useNextField();
  // One flag for both password fields, though only the first has the button: pressing it sets
  // secureTextEntry to false on both, so they can be compared by eye.
  const [shown, setShown] = useState(false);
  const codeLabel = tx("Herstelcode", "Reset code", "رمز إعادة التعيين");
  // Shared by the new password and its confirmation so they can't drift apart. Without "as const"
  // values such as "none" would widen to string and no longer fit the input's props.
  const secret = {
    placeholder: "••••••••",
    secureTextEntry: !shown,
    autoCapitalize: "none",
    autoCorrect: false,
    autoComplete: "new-password",
  } as const;

  // Changing the password and resending the code share one busy flag, so the resend link is
  // disabled while either runs. The spread of field(n) comes last on each input, so its props win
  // over those written before it.
  return (
    <>
      <LabelledField label={codeLabel}>
        <CodeField
          accessibilityLabel={codeLabel}
          value={reset.code}
          onChangeText={reset.setCode}
          placeholder="123456"
          keyboardType="number-pad"
          maxLength={6}
          {...field(0)}
        />
      </LabelledField>
      <LabelledInput
        label={tx("Nieuw wachtwoord", "New password", "كلمة المرور الجديدة")}
        value={reset.password}
        onChangeText={reset.setPassword}
        trailing={<ShowPassword shown={shown} onPress={() => setShown(!shown)} />}
        {...secret}
        {...field(1)}
      />
      <LabelledInput
        label={tx("Bevestig wachtwoord", "Confirm password", "تأكيد كلمة المرور")}
        value={reset.confirmation}
        onChangeText={reset.setConfirmation}
        {...secret}
        {...field(2, reset.handleResetPassword)}
      />
      <FormMessage text={reset.error} />
      <Button
        title={tx("Wachtwoord wijzigen", "Reset password", "إعادة تعيين كلمة المرور")}
        busy={reset.busy}
        onPress={reset.handleResetPassword}
      />
      <TextLink
        title={tx("Code opnieuw versturen", "Resend code", "إعادة إرسال الرمز")}
        disabled={reset.busy}
        onPress={reset.handleRequestCode}
      />
    </>
  );
}
