import { useQueryClient } from "@tanstack/react-query";
import type { Href } from "expo-router";
import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { createSerialQueue } from "@/lib/async/serial";
import { withTimeout } from "@/lib/async/with-timeout";
import { logout as endServerSession, verifySessionToken } from "@/lib/server/requests";
import { markLogoutPending, type SessionUser, sessionEnded } from "@/lib/session/session-store";
import { putAllAway } from "@/lib/store/own-data";
import { useEndedSessions } from "./ended-sessions";
import { clearSession, makeWay, readSession, renewSession, restoreSession, storeSession } from "./session";

const SERVER_LIMIT_MS = 5000;
/** A phone that can't tell who is signed in is asked again. */
const REREAD_MS = 1000;

/** A session is never read while another one is being stored or removed. */
const inTurn = createSerialQueue();

type AuthState = {
  user: SessionUser | null;
  /** True until the device's session is read. */
  loading: boolean;
  error: Error | null;
  /** Where the gate takes a user who has just signed in: "back" to where they had to do so again. */
  landing: Href | "back";
};

const HOME = "/(tabs)";

export type AuthContextValue = AuthState & {
  isAuthenticated: boolean;
  /** A sign-out is under way. */
  leaving: boolean;
  refresh: () => Promise<void>;
  /** Fails when the device could not be cleared; the next start finishes it then. */
  logout: () => Promise<void>;
  /** Signs in with a token that the server just gave. */
  completeTokenSignIn: (token: string, landing?: Href) => Promise<void>;
};

const AuthContext = createContext<AuthContextValue | null>(null);

/** Holds who is signed in. A stored session counts until the user signs out; the server judges its token. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const [state, setState] = useState<AuthState>({ user: null, loading: true, error: null, landing: HOME });
  const [leaving, setLeaving] = useState(false);
  useEndedSessions(state.user?.id);
  // Each sign-in begins another session. The gate has to know the landing before.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it gives a new record, also of the same user
  useEffect(() => sessionEnded.set(false), [state.user]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const restore = () =>
      inTurn(() => restoreSession(queryClient)).then(
        (user) => setState(ifUndecided(user)),
        (failure) => {
          // Nothing is known yet: whoever counts as signed out loses every planned call to prayer.
          setState((known) => ({ ...known, error: asError(failure, "Secure logout failed") }));
          timer = setTimeout(restore, REREAD_MS);
        },
      );
    restore();
    return () => clearTimeout(timer);
  }, [queryClient]);

  async function refresh() {
    setState((known) => ({ ...known, loading: true, error: null }));
    await inTurn(readSession).then(
      (user) => setState(ifUndecided(user)),
      (failure) => {
        console.error("[AuthProvider] fetchUser error:", failure);
        setState((known) => ({ ...known, loading: false, error: asError(failure, "Failed to fetch user") }));
      },
    );
  }

  async function logout() {
    setLeaving(true);
    await inTurn(leave).finally(() => setLeaving(false));
  }

  async function leave() {
    await makeWay(state.user);
    const isServerTold = await withTimeout(endServerSession(), SERVER_LIMIT_MS).then(
      () => true,
      (error) => {
        console.warn("[AuthProvider] Logout API call failed:", error);
        return false;
      },
    );
    try {
      await clearSession(queryClient, { user: state.user, isServerTold });
    } catch (failure) {
      const error = asError(failure, "Secure logout failed");
      setState((known) => ({ ...known, error }));
      throw failure;
    }
    setState({ user: null, loading: false, error: null, landing: HOME });
  }

  async function completeTokenSignIn(token: string, landing: Href = HOME) {
    const user = await verifySessionToken(token);
    if (state.user?.id === user.id) return signInAgain(token, user);
    const { user: former } = state;
    // Their session has ended, but they didn't choose to leave: what a sign-out removes waits for them, too.
    if (former) {
      await putAllAway(former.id);
      await logout();
    }
    await inTurn(async () => {
      await markLogoutPending();
      try {
        await storeSession(token, user, queryClient);
      } catch (error) {
        setState((known) => ({ ...known, user: null }));
        throw error;
      }
    });
    setState({ user, loading: false, error: null, landing });
  }

  /** Nobody has left: all stays as it is, also when the phone dies on the way. */
  async function signInAgain(token: string, user: SessionUser) {
    await inTurn(() => renewSession(token, user));
    setState({ user, loading: false, error: null, landing: "back" });
    // What was refused meanwhile is asked for again.
    queryClient.invalidateQueries();
  }

  return (
    <AuthContext
      value={{
        ...state,
        isAuthenticated: state.user !== null,
        leaving,
        refresh,
        logout,
        completeTokenSignIn,
      }}
    >
      {children}
    </AuthContext>
  );
}

/** A slow read of the device says nothing against a sign-in that was faster. */
const ifUndecided =
  (user: SessionUser | null) =>
  (known: AuthState): AuthState =>
    known.loading ? { user, loading: false, error: null, landing: HOME } : known;

const asError = (failure: unknown, otherwise: string) => (failure instanceof Error ? failure : new Error(otherwise));

export function useAuthContext(): AuthContextValue {
  const value = useContext(AuthContext);
  if (!value) throw new Error("useAuthContext must be used within an AuthProvider");
  return value;
}

/** What every screen but the sign-in screens needs. */
export function useAuth() {
  const { completeTokenSignIn: _, ...auth } = useAuthContext();
  return auth;
}
