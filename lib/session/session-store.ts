import { parseStored } from "@/lib/store/records";
import { createSharedState } from "@/lib/store/shared-state";
import { getSecret, removeSecret, setSecret } from "@/platform/secure-store";
import { getItem, removeItem, setItem } from "@/platform/store";

export const SESSION_TOKEN_KEY = "app_session_token";
export const USER_INFO_KEY = "corvane-runtime-user-info";
export const LOGOUT_PENDING_KEY = "@veltari_logout_pending";

export type SessionUser = {
  /** Names every record that the device keeps for this account. */
  id: number;
  openId: string;
  name: string | null;
  email: string | null;
  loginMethod: string | null;
  lastSignedIn: string;
};

/**
 * The server has said that the stored session is over, as after a new password. The user stays signed in with all that
 * the phone has, and is asked to sign in again.
 */
export const sessionEnded = createSharedState(false);

// Log lines tell whether something is stored, never what.

/** Null when nobody is signed in. Fails when the phone can't tell, which says nothing about it. */
export async function getSessionToken(): Promise<string | null> {
  console.log("[Auth] Getting session token...");
  const token = await readSecret("session token", SESSION_TOKEN_KEY);
  console.log("[Auth] Session token:", token ? "present" : "missing");
  return token;
}

export async function setSessionToken(token: string) {
  console.log("[Auth] Setting session token...");
  await logged("set session token", () => setSecret(SESSION_TOKEN_KEY, token));
}

export async function removeSessionToken() {
  console.log("[Auth] Removing session token...");
  await logged("remove session token", () => removeSecret(SESSION_TOKEN_KEY));
}

/** Null when nobody is signed in. Fails when the phone can't tell, which says nothing about it. */
export async function getUserInfo(): Promise<SessionUser | null> {
  console.log("[Auth] Getting user info...");
  const text = await readSecret("user info", USER_INFO_KEY);
  const user = parseStored<SessionUser>(text);
  if (!text) console.log("[Auth] No user info found");
  else if (!user) console.error("[Auth] Failed to get user info:", "the stored record can't be read");
  return user;
}

/** The phone's secure store may be busy for a moment, so it is asked twice. */
async function readSecret(name: string, key: string) {
  try {
    return await getSecret(key).catch(() => getSecret(key));
  } catch (error) {
    console.error(`[Auth] Failed to get ${name}:`, error);
    throw error;
  }
}

/** For what took a while: whether the phone is still in the hands of the account that began it. */
export const isStillSignedIn = async (userId: number | undefined) => (await getUserInfo())?.id === userId;

export const setUserInfo = (user: SessionUser) =>
  logged("set user info", () => setSecret(USER_INFO_KEY, JSON.stringify(user)));

export const clearUserInfo = () => logged("clear user info", () => removeSecret(USER_INFO_KEY));

async function logged(step: string, run: () => Promise<void>) {
  try {
    await run();
    console.log("[Auth] Done:", step);
  } catch (error) {
    console.error(`[Auth] Failed to ${step}:`, error);
    throw error;
  }
}

/** The role that the stored token claims. It only decides what to offer: rights are the server's to enforce. */
export async function getSessionRole(): Promise<string | null> {
  const token = await getSessionToken().catch(() => null);
  const payload = token?.split(".")[1]?.replace(/-/g, "+").replace(/_/g, "/").replace(/=+$/, "");
  try {
    return parseStored<{ role?: string }>(atob(payload ?? ""))?.role ?? null;
  } catch {
    // Not every token has a payload.
    return null;
  }
}

/** Set while a sign-in or a sign-out is under way: a start that finds it finishes the clearing. */
export const markLogoutPending = () => setItem(LOGOUT_PENDING_KEY, "1");
export const isLogoutPending = async () => (await getItem(LOGOUT_PENDING_KEY)) === "1";
export const clearLogoutPending = () => removeItem(LOGOUT_PENDING_KEY);
