/*
 * Shows either the login form or the step for a second factor, both working on the one object from
 * useLogin. A challenge in that object is what switches the view, so no route changes between the
 * two steps.
 */
import { AppHeading } from "@/components/sign-in/app-heading";
import { LoginForm } from "@/components/sign-in/login-form";
import { SignInFrame } from "@/components/sign-in/sign-in-frame";
import { TwoFactorVerifyScreen } from "@/components/sign-in/two-factor-verify-screen";
import { useLogin } from "@/lib/auth/use-login";

export default function LoginScreen() {
  const login = useLogin();
  // Verifying calls handleEmailLogin, with the typed code kept in the same login object.
  const { challenge } = login;

  return (
    <SignInFrame>
      <AppHeading />
      {challenge ? (
        <TwoFactorVerifyScreen
          email={challenge.email}
          method={challenge.factor}
          issuedAt={challenge.issuedAt}
          code={login.code}
          onChangeCode={login.setCode}
          error={login.error}
          verifying={login.busy}
          resending={login.resending}
          onVerify={login.handleEmailLogin}
          onResend={login.handleResend}
          onCancel={login.handleCancel}
        />
      ) : (
        <LoginForm login={login} />
      )}
    </SignInFrame>
  );
}
