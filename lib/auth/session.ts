import type { QueryClient } from "@tanstack/react-query";
import { clearPersistedQueryCache } from "@/lib/server/query-persistence";
import {
  clearLogoutPending,
  clearUserInfo,
  getSessionToken,
  getUserInfo,
  isLogoutPending,
  markLogoutPending,
  removeSessionToken,
  type SessionUser,
  setSessionToken,
  setUserInfo,
} from "@/lib/session/session-store";
import { bringBack, putAway } from "@/lib/store/own-data";
import { removeSharedFiles } from "@/platform/files";
import { rememberEndedSession } from "./ended-sessions";

// The order of these steps decides what an interruption leaves behind. The pending flag is set before them
// and removed only once the session is whole, or gone: a start that finds it set clears what is left.

/** The signed-in user as the device remembers them, after finishing a sign-out that was broken off. */
export async function restoreSession(queryClient: QueryClient): Promise<SessionUser | null> {
  console.log("[AuthProvider] Initial mount, checking auth...");
  if (await isLogoutPending()) {
    await clearSession(queryClient);
    return null;
  }
  const user = await getUserInfo();
  if (!user) return readSession();
  if (await getSessionToken()) {
    console.log("[AuthProvider] Native: cached user + token found");
    // On a full phone the data stays where it is, and is theirs already.
    await bringBack(user.id).catch((error) => console.error("[Auth] Whose data it is could not be noted:", error));
    return user;
  }
  console.log("[AuthProvider] Native: cached user but no token");
  clearUserInfo().catch(() => {});
  return null;
}

/** A stored user counts only together with a token. */
export async function readSession(): Promise<SessionUser | null> {
  console.log("[AuthProvider] fetchUser called");
  console.log("[AuthProvider] Native: checking for session token...");
  if (!(await getSessionToken())) {
    console.log("[AuthProvider] No session token, user is null");
    return null;
  }
  const user = await getUserInfo();
  console.log(user ? "[AuthProvider] Using cached native user" : "[AuthProvider] No cached user info");
  return user;
}

export async function storeSession(token: string, user: SessionUser, queryClient: QueryClient) {
  try {
    await forgetServerData(queryClient);
    await bringBack(user.id);
    await setSessionToken(token);
    await setUserInfo(user);
    await clearLogoutPending();
  } catch (error) {
    await Promise.allSettled([removeSessionToken(), clearUserInfo()]);
    throw error;
  }
}

/** Another token of the user who is signed in already. */
export async function renewSession(token: string, user: SessionUser) {
  await setUserInfo(user);
  await setSessionToken(token);
}

/** What takes room goes first: on a full phone it fails, and the user stays signed in with all that is theirs. */
export async function makeWay(user: SessionUser | null) {
  await markLogoutPending();
  try {
    await putAway(user?.id);
  } catch (error) {
    await Promise.allSettled([user && bringBack(user.id), clearLogoutPending()]);
    throw error;
  }
}

type Leaving = {
  /** After a sign-out that failed halfway only the caller still knows whose records are left. */
  user?: SessionUser | null;
  isServerTold?: boolean;
};

/** Ends the session, and removes what nobody else may find on the device after the user left. */
export async function clearSession(queryClient: QueryClient, { user, isServerTold = false }: Leaving = {}) {
  const leaving = user ?? (await getUserInfo());
  const token = isServerTold ? null : await getSessionToken();
  if (token) await rememberEndedSession(token);
  await removeSessionToken();
  await clearUserInfo();
  await forgetServerData(queryClient);
  // What is left of them goes when it is a day old.
  await removeSharedFiles().catch((error) => console.warn("[Auth] Shared files stay for now:", error));
  await putAway(leaving?.id);
  await clearLogoutPending();
}

async function forgetServerData(queryClient: QueryClient) {
  queryClient.clear();
  await clearPersistedQueryCache();
}
