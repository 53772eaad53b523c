import { router, useNavigation } from "expo-router";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { untilDone } from "@/lib/async/until-done";
import { queryProcedure } from "@/lib/server/call-procedure";
import { useRequests } from "@/lib/server/use-requests";
import { createSharedState, useSharedState } from "@/lib/store/shared-state";
import { DONE, postOnce, postToAccount, textOf } from "./account-requests";
import { waitLeft } from "./countdown";
import {
  buildSendVerificationPayload,
  buildVerifyEmailPayload,
  isEmailNotVerifiedError,
  isValidVerificationCode,
} from "./email-verification";
import { verificationMessages } from "./messages";

/** Whether the server refuses something because the address isn't confirmed. Fails when it doesn't say. */
async function isLimited(): Promise<boolean> {
  const { ok, output, error } = await queryProcedure("links.getPartnerProfile");
  if (ok && output !== undefined) return false;
  if (isEmailNotVerifiedError(error)) return true;
  throw new Error("The server doesn't say whether the address is confirmed.");
}

/** The last code that was asked for, which counts until the next one. */
const lastCode = createSharedState<{ email: string; issuedAt: number } | null>(null);

/** Confirms an e-mail address with a code that is mailed to it: now, or `isMailed` already. */
export function useEmailVerification(email: string, isMailed: boolean) {
  const navigation = useNavigation();
  const requests = useRequests<"verify" | "resend">(verificationMessages.unreachable, "[VerifyEmail] Failed:");
  const [code, setCode] = useState("");
  const last = useSharedState(lastCode);
  const issuedAt = last?.email === email ? last.issuedAt : null;
  const [codeSent, setCodeSent] = useState(false);
  const unanswered = useRef<string | null>(null);
  const codeComplete = isValidVerificationCode(code);

  /** A server that refused nothing before the code was sent can't show afterwards that the address is confirmed. */
  const wasLimited = useRef(false);
  useEffect(
    () =>
      untilDone(async () => {
        wasLimited.current = await isLimited();
      }),
    [],
  );
  const isConfirmed = async () => wasLimited.current && !(await isLimited().catch(() => true));

  /** A user who went on without the code stays where they are by now. */
  function goOn() {
    if (navigation.isFocused()) router.dismissTo("/(tabs)");
  }

  async function handleVerify() {
    if (!codeComplete) return;
    await requests.run("verify", async () => {
      const sent = buildVerifyEmailPayload(email, code);
      const find = async () => ((await isConfirmed()) ? DONE : null);
      const { ok, status, body } = await postOnce("/auth/verify-email", sent, unanswered, find);
      if (status === 429) return verificationMessages.tooManyAttempts;
      if (!body) return verificationMessages.unreachable;
      if (!ok || !body.success) return textOf(body.error) ?? verificationMessages.codeRefused;
      goOn();
    });
  }

  const handleResend = () =>
    requests.run("resend", async () => {
      setCodeSent(false);
      // A confirmed address gets no further mail.
      if (unanswered.current && (await isConfirmed())) {
        goOn();
        return;
      }
      const { ok, status } = await postToAccount("/auth/send-verification", buildSendVerificationPayload(email));
      if (status === 429) return verificationMessages.tooManyAttempts;
      if (!ok) return verificationMessages.resendRefused;
      lastCode.set({ email, issuedAt: Date.now() });
      setCodeSent(true);
    });

  const sendFirst = useEffectEvent(() => {
    if (!isMailed && waitLeft(issuedAt, Date.now()) === 0) handleResend();
  });
  useEffect(() => sendFirst(), []);

  return {
    code,
    setCode,
    codeComplete,
    issuedAt,
    isMailed: isMailed || issuedAt !== null,
    codeSent,
    error: requests.error,
    verifying: requests.isRunning("verify"),
    resending: requests.isRunning("resend"),
    handleVerify,
    handleResend,
  };
}
