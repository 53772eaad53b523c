import { type Href, router, useRootNavigationState, useSegments } from "expo-router";
import { createContext, useContext, useEffect, useState } from "react";
import { useAgeGate } from "@/lib/age-gate/age-gate-provider";
import { useAppState } from "@/lib/app-state/app-provider";
import { isOnboardingDone } from "@/lib/app-state/completeness";
import { useAuthContext } from "@/lib/auth/auth-provider";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { goBackOr } from "@/lib/navigation/go-back";
import { useVersionBlocked } from "@/lib/server/version-block";
import { sessionEnded } from "@/lib/session/session-store";
import { useSharedState } from "@/lib/store/shared-state";
import { getGateRedirect, isSetupRoute, isSignInRoute, resolvePendingRedirect } from "./gate-rules";

const SIGN_IN_LIMIT_MS = 5000;

/** What stands over the app, or null when the user may see it. */
export type GateCover = "update" | "splash" | "unread" | "loading" | null;

const GateOpenContext = createContext(false);
export const GateOpenProvider = GateOpenContext;

/** False while something covers the app: screens, queries and prompts wait until then. */
export const useGateOpen = () => useContext(GateOpenContext);

export function useGate(): { cover: GateCover; finishSplash: () => void } {
  const versionBlocked = useVersionBlocked();
  const [splashShowing, setSplashShowing] = useState(true);
  const { waiting, redirect, unread } = useDueRoute();

  let cover: GateCover = null;
  if (versionBlocked) cover = "update";
  else if (splashShowing) cover = "splash";
  else if (unread) cover = "unread";
  else if (waiting || redirect) cover = "loading";

  return { cover, finishSplash: () => setSplashShowing(false) };
}

/** Finds the route that the user has to be on, and takes them there. */
function useDueRoute() {
  const { status, loading: ageLoading } = useAgeGate();
  const { user, loading, leaving, landing } = useAuthContext();
  const { state, userId, loading: stateLoading, restoring, restoreFailed } = useAppState();
  const { languageSelected } = useI18n();
  const timedOut = useTimedOut(loading);
  const segment: string | undefined = useSegments()[0];
  // On the way to sign in again, a user whose session has ended is led as if signed out. The way back is open.
  const signsInAgain = useSharedState(sessionEnded) && isSignInRoute(segment);
  const isAuthenticated = user !== null && !signsInAgain;
  const routerReady = useRootNavigationState()?.key !== undefined;

  // For a moment after a sign-in, the record may still be that of who was here before.
  const isOthers = user !== null && userId !== null && userId !== user.id;
  const waiting = ageLoading || (loading && !timedOut) || leaving || isOthers || (isAuthenticated && restoring);
  const redirect = resolvePendingRedirect({
    gateRedirect: waiting ? null : getGateRedirect({ status, isAuthenticated, segment }),
    ageLoading,
    loading,
    timedOut,
    ageStatus: status,
    isAuthenticated,
    profileDone: stateLoading || isOnboardingDone(state),
    permissionsSetupDone: stateLoading || state.permissionsSetupCompleted,
    inSetup: isSetupRoute(segment),
    languageSelected,
  });

  /** The screen below the sign-in stays as it was, with what was typed there. */
  const goesBack = redirect === "/(tabs)" && landing === "back";

  useEffect(() => {
    if (waiting || !routerReady) return;
    console.log("[AuthGate] Check:", { status, isAuthenticated, loading, timedOut, segment, redirect });
    if (!redirect) return;
    if (goesBack) return goBackOr("/(tabs)");
    // The way back would only lead to screens that are closed to the user too.
    if (router.canDismiss()) router.dismissAll();
    router.replace(redirect === "/(tabs)" ? (landing as Href) : redirect);
  }, [status, isAuthenticated, loading, timedOut, segment, redirect, goesBack, waiting, routerReady, landing]);

  return { waiting, redirect: goesBack ? null : redirect, unread: isAuthenticated && restoreFailed && !leaving };
}

/** True once restoring the sign-in took longer than the app is willing to wait. */
function useTimedOut(loading: boolean) {
  const [timedOut, setTimedOut] = useState(false);
  useEffect(() => {
    if (!loading) return;
    const timer = setTimeout(() => {
      console.warn("[AuthGate] Auth loading timed out after 5s");
      setTimedOut(true);
    }, SIGN_IN_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [loading]);
  return timedOut;
}
