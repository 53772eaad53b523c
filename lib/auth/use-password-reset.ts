/*
 * Takes a user through two steps: an e-mail address goes out to have a code mailed, then that code
 * goes out with the new password. The form moves on to the second step only when the answer to the
 * first says `success: true`. Both actions run under the one name "request", so `busy` and `error`
 * speak for whichever was used last. A problem found on the phone is told without anything being
 * sent.
 */
import { useNavigation } from "expo-router";
import { useRef, useState } from "react";
import type { Wording } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { useRequests } from "@/lib/server/use-requests";
import { showAlert } from "@/platform/alert";
import { DONE, postOnce, postToAccount, textOf } from "./account-requests";
import { normalEmail } from "./email-verification";
import { resetMessages } from "./messages";
import { MIN_PASSWORD_LENGTH } from "./registration";
import { challengeOf } from "./second-factor";

/** Sets a new password with a mailed code. First the user asks for the code, then uses it. */
export function usePasswordReset() {
  const { tx } = useTexts();
  const navigation = useNavigation();
  const requests = useRequests<"request">(resetMessages.unreachable, "[ForgotPassword] Failed:");
  const [step, setStep] = useState<"email" | "password">("email");
  const [email, setEmail] = useState("");
  const [code, setCode] = useState("");
  const [password, setPassword] = useState("");
  const [confirmation, setConfirmation] = useState("");
  // Handed to `postOnce` with each try. As a ref it outlasts a redraw without causing one.
  const unanswered = useRef<string | null>(null);

  function handleRequestCode() {
    if (!email.trim()) return requests.tell(resetMessages.emailMissing);
    return requests.run("request", async () => {
      const { body } = await postToAccount("/auth/forgot-password", { email: normalEmail(email) });
      if (!body) return resetMessages.unreachable;
      // Anything but a literal `true` counts as a refusal, and the server's own text goes before
      // the general one.
      if (body.success !== true) return textOf(body.error) ?? resetMessages.requestRefused;
      setStep("password");
      showAlert(
        tx("Code verstuurd", "Code sent", "تم إرسال الرمز"),
        tx(
          "Als het e-mailadres bestaat, is er een code verstuurd. Controleer uw inbox.",
          "If the email exists, a reset code has been sent. Check your inbox.",
          "إذا كان البريد الإلكتروني موجوداً، فقد تم إرسال رمز إعادة التعيين. تحقق من بريدك الوارد.",
        ),
      );
    });
  }

  function handleResetPassword() {
    const problem = resetProblem(code, password, confirmation);
    if (problem) return requests.tell(problem);
    return requests.run("request", async () => {
      // The address is read from the state again, so it must still be the one for which the code
      // was asked. Spaces around the code are dropped, but the password goes out just as it was
      // typed.
      const sent = { email: normalEmail(email), code: code.trim(), newPassword: password };
      const { body } = await postOnce("/auth/reset-password", sent, unanswered, async () => {
        // Signing in with the new password shows whether an earlier try did change it. Being asked
        // for a second factor proves that as well, since the password was then accepted.
        const answer = await postToAccount("/auth/login", { email: sent.email, password });
        return answer.ok || challengeOf(answer.body) ? DONE : null;
      });
      if (!body) return resetMessages.unreachable;
      if (body.success !== true) return textOf(body.error) ?? resetMessages.resetRefused;
      showAlert(
        tx("Gelukt!", "Success!", "تم بنجاح!"),
        tx(
          "Uw wachtwoord is gewijzigd. U kunt nu inloggen.",
          "Your password has been changed. You can now sign in.",
          "تم تغيير كلمة المرور. يمكنك الآن تسجيل الدخول.",
        ),
        // The user may have gone back already, while the server was slow.
        [{ text: "OK", onPress: () => navigation.isFocused() && goBackOr("/login") }],
      );
    });
  }

  return {
    step,
    email,
    setEmail,
    code,
    setCode,
    password,
    setPassword,
    confirmation,
    setConfirmation,
    error: requests.error,
    busy: requests.isRunning("request"),
    handleRequestCode,
    handleResetPassword,
  };
}

export function resetProblem(code: string, password: string, confirmation: string): Wording | null {
  if (!code.trim()) return resetMessages.codeMissing;
  // A password of spaces alone is refused at any length; next to other characters, spaces count
  // towards the minimum.
  if (!password.trim() || password.length < MIN_PASSWORD_LENGTH) return resetMessages.passwordShort;
  return confirmation === password ? null : resetMessages.passwordsDiffer;
}
