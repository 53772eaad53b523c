import type { QueryClient } from "@tanstack/react-query";
import { clearExcusedState } from "@/lib/haid/excused-state";
import { qasmStorageKey } from "@/lib/qasm/storage";
import { clearPersistedQueryCache } from "@/lib/server/query-persistence";
import { removeItem } from "@/platform/store";
import {
  clearLogoutPending,
  clearUserInfo,
  getSessionToken,
  getUserInfo,
  isLogoutPending,
  removeSessionToken,
  type SessionUser,
  setSessionToken,
  setUserInfo,
} from "./session-store";

// The order of these steps decides what an interruption leaves behind. The pending flag is set before them
// and removed only once the session is whole, or gone: a start that finds it set clears what is left.

/** The signed-in user as the device remembers them, after finishing a sign-out that was broken off. */
export async function restoreSession(queryClient: QueryClient): Promise<SessionUser | null> {
  if (!(await isLogoutPending())) return readSession();
  await clearSession(queryClient);
  return null;
}

/** A stored user counts only together with a token. */
export async function readSession(): Promise<SessionUser | null> {
  const user = await getUserInfo();
  const token = await getSessionToken();
  if (user && token) return user;
  if (user) clearUserInfo().catch(() => {});
  return null;
}

export async function storeSession(token: string, user: SessionUser, queryClient: QueryClient) {
  try {
    await forgetServerData(queryClient);
    await setSessionToken(token);
    await setUserInfo(user);
    await clearLogoutPending();
  } catch (error) {
    await Promise.allSettled([removeSessionToken(), clearUserInfo()]);
    throw error;
  }
}

/** Ends the session, and removes what nobody else may find on the device after the user left. */
export async function endSession(queryClient: QueryClient, user: SessionUser | null) {
  // After a sign-out that failed halfway only the caller still knows whose records are left.
  const leaving = (await getUserInfo()) ?? user;
  await clearSession(queryClient);
  if (!leaving) return;
  await removeItem(qasmStorageKey(leaving.id));
  await clearExcusedState(leaving.id);
}

async function clearSession(queryClient: QueryClient) {
  await removeSessionToken();
  await clearUserInfo();
  await clearLogoutPending();
  await forgetServerData(queryClient);
}

async function forgetServerData(queryClient: QueryClient) {
  queryClient.clear();
  await clearPersistedQueryCache();
}
