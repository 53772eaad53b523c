import type { AgeStatus } from "@/lib/age-gate/age-status";

export type GateRoute = "/age-check" | "/login" | "/(tabs)" | "/language-select" | "/onboarding" | "/permissions-setup";

const SETUP_ROUTES = ["onboarding", "language-select", "permissions-setup", "verify-email"];
const SIGN_IN_ROUTES = ["login", "register", "oauth", "forgot-password"];

/** The segment is the first one of the route as its file names it: "(tabs)", "oauth". */
export const isSetupRoute = (segment: string | undefined) => SETUP_ROUTES.includes(segment ?? "");

export const isSignInRoute = (segment: string | undefined) => SIGN_IN_ROUTES.includes(segment ?? "");

/** Where age and sign-in demand that the user is; null where they may stay. */
export function getGateRedirect({
  status,
  isAuthenticated,
  segment = "",
}: {
  status: AgeStatus | null;
  isAuthenticated: boolean;
  segment: string | undefined;
}): GateRoute | null {
  if (status !== "adult") return segment === "age-check" ? null : "/age-check";
  if (segment === "age-check") return isAuthenticated ? "/(tabs)" : "/login";
  if (segment === "support") return null;
  const signingIn = isSignInRoute(segment);
  if (!isAuthenticated) return signingIn ? null : "/login";
  return signingIn ? "/(tabs)" : null;
}

export type RedirectInput = {
  gateRedirect: GateRoute | null;
  ageLoading: boolean;
  loading: boolean;
  timedOut: boolean;
  ageStatus: AgeStatus | null;
  isAuthenticated: boolean;
  profileDone: boolean;
  permissionsSetupDone: boolean;
  inSetup: boolean;
  languageSelected: boolean;
};

/** Adds the steps of the first run: a signed-in adult goes through them before anything else. */
export function resolvePendingRedirect(known: RedirectInput): GateRoute | null {
  const decided = !known.ageLoading && (!known.loading || known.timedOut);
  const mayNeedSetup = decided && known.ageStatus === "adult" && known.isAuthenticated && !known.inSetup;
  if (known.gateRedirect || !mayNeedSetup) return known.gateRedirect;
  if (!known.profileDone) return known.languageSelected ? "/onboarding" : "/language-select";
  return known.permissionsSetupDone ? null : "/permissions-setup";
}
