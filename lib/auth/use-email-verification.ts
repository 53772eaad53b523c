import { router, useNavigation } from "expo-router";
import { useState } from "react";
import { useRequests } from "@/lib/server/use-requests";
import { postToAccount, textOf } from "./account-requests";
import { buildSendVerificationPayload, buildVerifyEmailPayload, isValidVerificationCode } from "./email-verification";
import { verificationMessages } from "./messages";

/** Confirms an e-mail address with the code that was mailed to it. */
export function useEmailVerification(email: string) {
  const navigation = useNavigation();
  const requests = useRequests<"verify" | "resend">(verificationMessages.unreachable, "[VerifyEmail] Failed:");
  const [code, setCode] = useState("");
  const [issuedAt, setIssuedAt] = useState<number | null>(null);
  const [codeSent, setCodeSent] = useState(false);
  const codeComplete = isValidVerificationCode(code);

  async function handleVerify() {
    if (!codeComplete) return;
    await requests.run("verify", async () => {
      const { ok, status, body } = await postToAccount("/auth/verify-email", buildVerifyEmailPayload(email, code));
      if (status === 429) return verificationMessages.tooManyAttempts;
      if (!ok || !body?.success) return textOf(body?.error) ?? verificationMessages.codeRefused;
      // A user who went on without the code stays where they are by now.
      if (navigation.isFocused()) router.dismissTo("/(tabs)");
    });
  }

  const handleResend = () =>
    requests.run("resend", async () => {
      setCodeSent(false);
      const { ok, status } = await postToAccount("/auth/send-verification", buildSendVerificationPayload(email));
      if (status === 429) return verificationMessages.tooManyAttempts;
      if (!ok) return verificationMessages.resendRefused;
      setIssuedAt(Date.now());
      setCodeSent(true);
    });

  return {
    code,
    setCode,
    codeComplete,
    issuedAt,
    codeSent,
    error: requests.error,
    verifying: requests.isRunning("verify"),
    resending: requests.isRunning("resend"),
    handleVerify,
    handleResend,
  };
}
