/*
 * Tests which screen a user is sent to and where the bar with tabs shows: first the gate by age
 * and sign-in, then the order of the first run, then the paths with a bar. The last test compares
 * the list of navigators with the layout files on disk. It reads the folder relative to the
 * working directory, so it has to run from the directory that holds "screens".
 */
import { readdirSync } from "node:fs";
import path from "node:path";
import { NAVIGATORS } from "@/components/shell/gated-screen";
import { type GateRoute, getGateRedirect, isSetupRoute, resolvePendingRedirect } from "@/lib/gate/gate-rules";
import { showsPersistentBar } from "./tabs";

describe("the gate by age and sign-in", () => {
  // The expected null means that the user stays where he is.
  test.each<[string, "adult" | "minor" | null, boolean, string, GateRoute | null]>([
    ["a minor can't even reach support", "minor", false, "support", "/age-check"],
    ["the age check itself stays open", null, true, "age-check", null],
    ["a signed-in adult leaves the age check for the tabs", "adult", true, "age-check", "/(tabs)"],
    ["a signed-out adult leaves it for the login", "adult", false, "age-check", "/login"],
    ["support helps a user who can't sign in", "adult", false, "support", null],
    ["a signed-out user may register", "adult", false, "register", null],
    ["a signed-out user can't open the tabs", "adult", false, "(tabs)", "/login"],
    ["a signed-out user can't verify an e-mail", "adult", false, "verify-email", "/login"],
    ["a signed-in user has no use for the login", "adult", true, "login", "/(tabs)"],
    ["a signed-in user stays on any other screen", "adult", true, "library", null],
  ])("%s", (_why, status, isAuthenticated, segment, expected) => {
    expect(getGateRedirect({ status, isAuthenticated, segment })).toBe(expected);
  });
});

describe("the first run", () => {
  // A user with nothing left to do. Each case below overrides only the fields it is about, so a
  // redirect can be traced to them.
  const settled = {
    gateRedirect: null,
    ageLoading: false,
    loading: false,
    timedOut: false,
    ageStatus: "adult" as const,
    isAuthenticated: true,
    profileDone: true,
    permissionsSetupDone: true,
    inSetup: false,
    languageSelected: true,
  };

  // The order shows where two steps are open at once: without profile and language, the language
  // goes first.
  test.each<[string, Partial<typeof settled>, GateRoute | null]>([
    ["a finished user stays", {}, null],
    ["without a profile: the onboarding", { profileDone: false }, "/onboarding"],
    ["who never chose a language does that first", { profileDone: false, languageSelected: false }, "/language-select"],
    ["then the permissions", { permissionsSetupDone: false }, "/permissions-setup"],
    ["nobody is pulled off a set-up screen", { profileDone: false, inSetup: true }, null],
    ["nothing happens while the sign-in is restored", { profileDone: false, loading: true }, null],
    [
      "a restore that takes too long no longer holds it",
      { profileDone: false, loading: true, timedOut: true },
      "/onboarding",
    ],
    ["the gate itself goes first", { profileDone: false, gateRedirect: "/(tabs)" as never }, "/(tabs)"],
  ])("%s", (_why, known, expected) => {
    expect(resolvePendingRedirect({ ...settled, ...known })).toBe(expected);
  });

  test("verifying the e-mail counts as set-up", () => {
    expect(["verify-email", "onboarding", "(tabs)"].map(isSetupRoute)).toEqual([true, true, false]);
  });
});

// The home path and "/settings" are false because the tab group draws its own bar there. The last
// three are false because they begin with a path that has none: "/details/adhkar" falls under
// "/details".
test.each([
  ["/library", true],
  ["/register", true],
  ["/verify-email", true],
  ["/", false],
  ["/settings", false],
  ["/details/adhkar", false],
  ["/onboarding/parent-profile", false],
  ["/oauth/callback", false],
])("the tabs stay in reach on %s: %s", (path, shown) => {
  expect(showsPersistentBar(path)).toBe(shown);
});

test("a link to a screen inside a group of routes survives the covers of the start", () => {
  // A layout goes by the name of its folder, and the one at the root is left out. A new folder
  // with a layout therefore fails this test until NAVIGATORS names it.
  const layouts = readdirSync("screens", { recursive: true, encoding: "utf8" })
    .filter((file) => path.dirname(file) !== "." && path.basename(file) === "_layout.tsx")
    .map((file) => path.basename(path.dirname(file)));
  // The list is copied first, as sorting would reorder the shared one.
  expect(layouts.sort()).toEqual([...NAVIGATORS].sort());
});
