import { GOOGLE_IOS_CLIENT_ID, GOOGLE_WEB_CLIENT_ID } from "@/constants/build";
import type { Language } from "@/lib/i18n/tx";
import {
  checkPlayServices,
  chooseGoogleAccount,
  configureGoogle,
  forgetGoogleAccount,
} from "@/platform/google-sign-in";
import { postToAccount, textOf } from "./account-requests";
import { challengeOf, type FactorMethod } from "./second-factor";

export type SignInResult =
  | { kind: "session"; sessionToken: string; created: boolean }
  | { kind: "twoFactor"; challengeToken: string; factor: FactorMethod };

export class GoogleSignInError extends Error {
  name = "GoogleSignInError";
  constructor(
    readonly reason: string,
    cause?: unknown,
  ) {
    super(reason, { cause });
  }
}

/** The server's refusals that the sign-in screen can explain. */
const KNOWN_REFUSALS = [
  "invalid_google_token",
  "google_signin_unavailable",
  "database_unavailable",
  "no_account",
  "email_account",
  "admin_2fa_required",
];

/** What Google Play services answer without a connection. */
export const NO_CONNECTION = "7";

let configured = false;

function configureGoogleSignIn() {
  if (configured) return;
  configureGoogle({ webClientId: GOOGLE_WEB_CLIENT_ID, iosClientId: GOOGLE_IOS_CLIENT_ID || undefined });
  configured = true;
}

type Options = { createAccount?: boolean; language?: Language };

/** Signs in with a Google account of the phone; null when the user closes the account chooser. */
export async function completeNativeGoogleSignIn(options: Options = {}): Promise<SignInResult | null> {
  const account = await chooseAccount();
  if (!account) return null;
  if (!account.idToken) throw new GoogleSignInError("missing_google_id_token");
  return exchangeToken(account.idToken, options);
}

async function chooseAccount() {
  try {
    configureGoogleSignIn();
    await checkPlayServices();
    // Without this the service would take the account chosen last, and show no chooser.
    await forgetGoogleAccount().catch((error) => console.warn("[GoogleSignIn] could not clear cached account:", error));
    return await chooseGoogleAccount();
  } catch (error) {
    const code = (error as { code?: unknown } | null)?.code;
    throw new GoogleSignInError(code ? String(code) : "google_sdk_error", error);
  }
}

async function exchangeToken(idToken: string, { createAccount, language }: Options): Promise<SignInResult> {
  const { ok, body } = await postToAccount(
    "/auth/google/native",
    createAccount ? { idToken, createAccount, language } : { idToken },
  );

  const challenge = challengeOf(body);
  if (challenge) return { kind: "twoFactor", ...challenge };
  if (!ok) {
    const refusal = textOf(body?.error);
    throw new GoogleSignInError(refusal && KNOWN_REFUSALS.includes(refusal) ? refusal : "google_exchange_failed");
  }
  const sessionToken = textOf(body?.sessionToken);
  if (!sessionToken) throw new GoogleSignInError("missing_session_token");
  return { kind: "session", sessionToken, created: body?.created === true };
}

/** Makes an error's code fit to show to the user. */
export const sanitizeErrorDetail = (value: unknown) =>
  String(value ?? "")
    .replace(/[^A-Za-z0-9_-]/g, "")
    .slice(0, 40) || "unknown";
