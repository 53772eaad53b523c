/*
 * Plays the app's navigation with a path that the test sets and a list of what was pushed.
 */
import { renderHook } from "@testing-library/react-native";
import { useEmailRedirect } from "./use-email-redirect";

let mockPath: string;
const mockOpened: string[] = [];
// Jest lifts this call above the declarations, and its factory may use outer variables only if
// their names begin with "mock".
jest.mock("expo-router", () => ({
  usePathname: () => mockPath,
  router: { push: (path: string) => mockOpened.push(path) },
}));

test("the confirmation of the address opens once, however many calls ask for it, and again after it was left", () => {
  const unverified = { message: "email_not_verified" };
  mockPath = "/";
  const { result, rerender } = renderHook(useEmailRedirect);
  // The query client keeps the handler of the first drawing.
  const handleFailure = result.current;
  const goTo = (path: string) => {
    mockPath = path;
    rerender({});
  };

  handleFailure({ message: "other" });
  expect(mockOpened).toEqual([]);
  handleFailure(unverified);
  handleFailure(unverified);
  goTo("/verify-email");
  handleFailure(unverified);
  expect(mockOpened).toEqual(["/verify-email"]);

  // The changed path runs the hook's effect, which overwrites the remembered "/verify-email", so
  // the next failure may push again.
  goTo("/");
  handleFailure(unverified);
  expect(mockOpened).toHaveLength(2);
});
