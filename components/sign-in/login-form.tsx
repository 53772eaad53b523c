/*
 * Lays out the login screen's form and keeps no state of its own: values, error, busy flag and
 * handlers come from the login object that the caller got from useLogin. The password field and
 * the button share one handler, so both lead to the same sign-in. Below the line follow Google and
 * the links to registration and support.
 */
import { router } from "expo-router";
import { View } from "react-native";
import { useNextField } from "@/components/form/use-next-field";
import { Button } from "@/components/ui/button";
import { LabelledInput } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import type { useLogin } from "@/lib/auth/use-login";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";
import { EmailField } from "./email-field";
import { GoogleButton } from "./google-button";
import { PromptLink } from "./prompt-link";
import { FormMessage } from "./sign-in-frame";

/**
 * The Google handler is called in arrow functions because its argument matters: without one it
 * signs in, with true it also creates the account. A press event handed on directly could be taken
 * for that true.
 */
export function LoginForm({ login }: { login: ReturnType<typeof useLogin> }) {
  const { t, tx } = useTexts();
  const field = useNextField();

  return (
    <View style={{ gap: 14 }}>
      <EmailField value={login.email} onChangeText={login.setEmail} {...field(0)} />
      <LabelledInput
        label={t("auth.password")}
        password
        placeholder="••••••••"
        value={login.password}
        onChangeText={login.setPassword}
        {...field(1, login.handleEmailLogin)}
      />
      <ForgotPasswordLink onPress={login.handleForgotten} />
      <FormMessage text={login.error} />
      <Button title={t("auth.sign_in")} busy={login.busy} onPress={login.handleEmailLogin} />

      <OrLine />
      <GoogleButton disabled={login.busy} onPress={() => login.handleGoogleAuth()} />
      {login.offersGoogleAccount && (
        <Button
          title={tx("Account aanmaken met Google", "Create account with Google", "إنشاء حساب بواسطة Google")}
          disabled={login.busy}
          onPress={() => login.handleGoogleAuth(true)}
        />
      )}

      <View>
        <PromptLink
          question={tx("Nog geen account? ", "No account yet? ", "ليس لديك حساب؟ ")}
          answer={t("auth.register")}
          onPress={() => router.navigate("/register")}
        />
        <PromptLink
          question={tx("Hulp nodig bij het inloggen? ", "Need help signing in? ", "تحتاج مساعدة في تسجيل الدخول؟ ")}
          answer={tx("Technische support", "Technical support", "الدعم التقنيّ")}
          onPress={() => router.navigate("/support")}
        />
      </View>
    </View>
  );
}

/**
 * The margin of -12 above and below takes back most of the form's gap of 14, so the link stands 2
 * from its neighbours while it keeps its own height for the finger.
 */
function ForgotPasswordLink({ onPress }: { onPress: () => void }) {
  const { tx } = useTexts();
  return (
    <Tappable role="link" onPress={onPress} style={{ alignSelf: "flex-end", marginVertical: -12 }}>
      <Text size="small" strong tone="primary">
        {tx("Wachtwoord vergeten?", "Forgot password?", "نسيت كلمة المرور؟")}
      </Text>
    </Tappable>
  );
}

function OrLine() {
  const { t } = useTexts();
  const colors = useColors();
  // One element drawn twice. With flex 1 both lines share what the word leaves free, which keeps
  // the word in the middle.
  const line = <View style={{ flex: 1, height: 1, backgroundColor: colors.border }} />;
  return (
    <Row>
      {line}
      <Hint>{t("auth.or")}</Hint>
      {line}
    </Row>
  );
}
