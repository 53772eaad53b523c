/*
 * Shows the form with which somebody makes an account. The values, the error and the busy state
 * live in useRegistration; the inputs only display them and report changes by field name. Sending
 * is possible from the button and from the last input, and both call the same handleRegister. The
 * link below leads people who already have an account to the login screen.
 */
import { router } from "expo-router";
import { useNextField } from "@/components/form/use-next-field";
import { EmailField } from "@/components/sign-in/email-field";
import { FormHeading, FormMessage, SignInFrame } from "@/components/sign-in/sign-in-frame";
import { Button } from "@/components/ui/button";
import { LabelledInput } from "@/components/ui/labelled-field";
import { TextLink } from "@/components/ui/text-link";
import { useRegistration } from "@/lib/auth/use-registration";
import { useTexts } from "@/lib/i18n/use-texts";

export default function RegisterScreen() {
  const { t, tx } = useTexts();
  // change is called with the name of a field and returns the handler for that input, so the names
  // must match those in form.
  const { form, change, error, busy, handleRegister } = useRegistration();
  // The numbers 0 to 4 follow the order of the inputs on the screen. When an input is added in
  // between, those after it must be renumbered, and handleRegister must stay with the last one.
  const field = useNextField();
  // Without as const the value would widen to string, which the input's type does not accept.
  const name = { autoCapitalize: "words", autoCorrect: false } as const;
  // Both password inputs share these settings, so they hide and treat the text alike. The value
  // new-password tells a password manager to offer a fresh password instead of filling in a stored
  // one.
  const secret = {
    secureTextEntry: true,
    autoCapitalize: "none",
    autoCorrect: false,
    autoComplete: "new-password",
  } as const;

  return (
    <SignInFrame>
      <FormHeading title={t("auth.register")} />
      <LabelledInput
        label={tx("Voornaam", "First name", "الاسم الأول")}
        placeholder={tx("Uw voornaam", "Your first name", "اسمك الأول")}
        value={form.firstName}
        onChangeText={change("firstName")}
        autoComplete="given-name"
        {...name}
        {...field(0)}
      />
      <LabelledInput
        label={tx("Achternaam", "Last name", "اسم العائلة")}
        placeholder={tx("Uw achternaam", "Your last name", "اسم عائلتك")}
        value={form.lastName}
        onChangeText={change("lastName")}
        autoComplete="family-name"
        {...name}
        {...field(1)}
      />
      <EmailField value={form.email} onChangeText={change("email")} {...field(2)} />
      <LabelledInput
        label={t("auth.password")}
        placeholder={tx("Minstens 6 tekens", "At least 6 characters", "٦ أحرف على الأقل")}
        value={form.password}
        onChangeText={change("password")}
        {...secret}
        {...field(3)}
      />
      <LabelledInput
        label={t("auth.confirm_password")}
        placeholder={tx("Herhaal uw wachtwoord", "Repeat your password", "أعد إدخال كلمة المرور")}
        value={form.repeatedPassword}
        onChangeText={change("repeatedPassword")}
        {...secret}
        {...field(4, handleRegister)}
      />
      <FormMessage text={error} />
      <Button title={t("auth.register")} busy={busy} onPress={handleRegister} />
      <TextLink title={t("auth.has_account")} onPress={() => router.dismissTo("/login")} />
    </SignInFrame>
  );
}
