/*
 * Drives the login screen through a password, a Google account and, where asked for, a second
 * factor. An answer from the server either carries a challenge, which is held until a code settles
 * it, or a session token, which leads into the account. Challenges are looked for before the
 * status is judged, since they count whatever the status. A step returns the problem to show, or
 * nothing when it went well or was cancelled.
 */
import { router } from "expo-router";
import { useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Wording } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { type Problem, useRequests } from "@/lib/server/use-requests";
import { type AccountAnswer, postToAccount, textOf } from "./account-requests";
import { useAuthContext } from "./auth-provider";
import { normalEmail } from "./email-verification";
import { completeNativeGoogleSignIn, GoogleSignInError, NO_CONNECTION, sanitizeErrorDetail } from "./google-sign-in";
import { googleFailure, googleMessages, loginMessages } from "./messages";
import { challengeOf, factorOf, useSecondFactor } from "./second-factor";

/** The way into an account: with a password or a Google account, and a second factor where the server asks for one. */
export function useLogin() {
  const { language } = useTexts();
  const { user, completeTokenSignIn } = useAuthContext();
  const { rehydrateFromServer, resetState } = useAppState();
  // Password, code and Google sign-ins share the name signIn, so busy covers all three; resending
  // a code is tracked apart.
  const requests = useRequests<"signIn" | "resend">(loginMessages.unreachable, "[Login] Email login error:");
  const factor = useSecondFactor();
  // Whoever has to sign in again is still known.
  const [email, setEmail] = useState(user?.email ?? "");
  const [password, setPassword] = useState("");
  const [offersGoogleAccount, setOffersGoogleAccount] = useState(false);

  /** From here on the gate leads the way, as soon as it knows how far the account's set-up is. */
  async function enter(sessionToken: string, created = false) {
    // Has to succeed first: if it fails, the app state below is neither reset nor loaded.
    await completeTokenSignIn(sessionToken);
    // A new account starts from an empty state, an existing one from what the server holds.
    await (created ? resetState() : rehydrateFromServer());
  }

  async function signIn(): Promise<Problem> {
    const answer = await postToAccount("/auth/login", { email: normalEmail(email), password });
    const challenge = challengeOf(answer.body);
    if (challenge) {
      // The challenge token takes over from here, so the password needn't stay in memory.
      setPassword("");
      factor.hold(challenge, normalEmail(email));
      return;
    }
    if (!answer.ok) return loginRefusal(answer);
    const sessionToken = textOf(answer.body?.sessionToken);
    if (!sessionToken) return loginMessages.tokenMissing;
    await enter(sessionToken);
  }

  async function verifyCode(): Promise<Problem> {
    // Spaces around a pasted code are dropped: " 123456 " goes out as "123456".
    const answer = await factor.send("/auth/2fa/verify", { factorCode: factor.code.trim() });
    // Null means that the user cancelled during the request, so not even an error is shown.
    if (!answer) return;
    // As from a gateway, which knows nothing of the code.
    if (!answer.body) return loginMessages.unreachable;
    // The server may answer a code with another challenge. It replaces the held one and keeps the
    // known address, which the answer doesn't supply.
    const challenge = challengeOf(answer.body);
    if (challenge) {
      factor.hold(challenge, factor.challenge?.email ?? "");
      return;
    }
    if (!answer.ok) {
      // Only the code is emptied; the challenge stays, so another code can be tried.
      factor.setCode("");
      return textOf(answer.body?.error) ?? loginMessages.codeRefused;
    }
    const sessionToken = textOf(answer.body?.sessionToken);
    if (!sessionToken) return loginMessages.tokenMissing;
    // Dropped before entering, so if entering fails the user is back at the sign-in form and not
    // at a challenge already answered.
    factor.drop();
    await enter(sessionToken);
  }

  // One handler serves both forms: while a challenge is held it sends the code, otherwise the
  // address and password.
  function handleEmailLogin() {
    if (requests.isRunning("signIn")) return;
    if (factor.challenge) {
      if (!factor.code.trim()) return requests.tell(loginMessages.codeMissing);
      return requests.run("signIn", verifyCode);
    }
    if (!email.trim() || !password.trim()) return requests.tell(loginMessages.fieldsMissing);
    return requests.run("signIn", signIn);
  }

  const handleResend = () =>
    requests.run("resend", async () => {
      const answer = await factor.send("/auth/2fa/resend", {});
      if (!answer) return;
      const challengeToken = textOf(answer.body?.challengeToken);
      // Without a new token there is nothing to hold, so the old challenge stays as it was.
      if (!answer.ok || !challengeToken) return loginMessages.resendRefused;
      // Holding the new challenge also empties the typed code and restarts issuedAt.
      factor.hold({ challengeToken, factor: factorOf(answer.body) }, factor.challenge?.email ?? "");
    });

  async function signInWithGoogle(createAccount: boolean) {
    const result = await completeNativeGoogleSignIn({ createAccount, language });
    // The address is unknown here, hence the empty string. A null result, from a closed account
    // chooser, passes both conditions and changes nothing.
    if (result?.kind === "twoFactor") factor.hold(result, "");
    if (result?.kind === "session") await enter(result.sessionToken, result.created);
  }

  const handleGoogleAuth = (createAccount = false) =>
    requests.run("signIn", async () => {
      // Withdraws an earlier offer, so it can't outlast the attempt that led to it.
      setOffersGoogleAccount(false);
      try {
        await signInWithGoogle(createAccount);
      } catch (error) {
        console.error("[Login] Google login error:", error, (error as Error | null)?.cause);
        // Offers to create an account only after a plain sign-in found none; a failed creation
        // doesn't offer itself again.
        setOffersGoogleAccount(!createAccount && reasonOf(error) === "no_account");
        return googleRefusal(error, createAccount);
      }
    });

  /** With a new password comes a new try. */
  function handleForgotten() {
    setPassword("");
    requests.tell(null);
    router.navigate("/forgot-password");
  }

  function handleCancel() {
    // Also makes factor.send give null for a request still under way, so a late answer can't sign
    // the user in.
    factor.drop();
    requests.tell(null);
  }

  return {
    email,
    setEmail,
    password,
    setPassword,
    error: requests.error,
    busy: requests.isRunning("signIn"),
    resending: requests.isRunning("resend"),
    challenge: factor.challenge,
    code: factor.code,
    setCode: factor.setCode,
    offersGoogleAccount,
    handleEmailLogin,
    handleResend,
    handleGoogleAuth,
    handleForgotten,
    handleCancel,
  };
}

/**
 * For 401 and 404 the app's own translated text wins over the server's. Other statuses show the
 * server's error, then its message, then the fallback.
 */
function loginRefusal({ status, body }: AccountAnswer): Wording {
  if (status === 401) return loginMessages.wrongPassword;
  if (status === 404) return loginMessages.noAccount;
  return textOf(body?.error) ?? textOf(body?.message) ?? loginMessages.refused;
}

const reasonOf = (error: unknown) => (error instanceof GoogleSignInError ? error.reason : null);

/** A failure without a reason is a request that got no answer. */
function googleRefusal(error: unknown, createAccount: boolean): Wording {
  const reason = reasonOf(error);
  // Only GoogleSignInError carries a reason, so any other error ends up here, as does Play
  // services' code for no connection.
  if (!reason || reason === NO_CONNECTION) return loginMessages.unreachable;
  if (reason === "no_account") return createAccount ? googleMessages.creationUnavailable : googleMessages.noAccount;
  if (reason === "email_account") return googleMessages.hasPassword;
  if (reason === "admin_2fa_required") return googleMessages.administrator;
  // Remaining reasons are shown as a code with other characters removed: "sdk/failed 3" becomes
  // "sdkfailed3".
  return googleFailure(sanitizeErrorDetail(reason));
}
