/*
 * Runs the Google sign-in against a spied account chooser and a spied fetch, and checks its
 * result, its failure reason or the body it sent. Cases that reach the server queue one response
 * first, then sign in; the sent body can be read only after that. The chooser yields the same ID
 * token unless a case overrides it.
 */
import * as google from "@/platform/google-sign-in";
import { completeNativeGoogleSignIn, sanitizeErrorDetail } from "./google-sign-in";

/**
 * The spy alone passes calls through to the original fetch, so a case has to queue its response
 * before signing in.
 */
const request = jest.spyOn(globalThis, "fetch");
/**
 * A string is sent unserialised, which lets "<html>" stand for a body that isn't JSON.
 */
const answer = (status: number, body: unknown) =>
  request.mockResolvedValueOnce(new Response(typeof body === "string" ? body : JSON.stringify(body), { status }));
const sentBody = () => JSON.parse(request.mock.lastCall![1]!.body as string);

beforeEach(() => {
  jest.spyOn(google, "chooseGoogleAccount").mockResolvedValue({ idToken: "token" });
});

describe("a Google sign-in", () => {
  // Odd values fall back: the string "true" doesn't count as created, and the factor "sms" comes
  // out as "app".
  test.each([
    ["a session", 200, { sessionToken: "s", created: "true" }, { kind: "session", sessionToken: "s", created: false }],
    [
      "a second factor, whatever the status",
      403,
      { requires2FA: true, challengeToken: "c", factor: "sms" },
      { kind: "twoFactor", challengeToken: "c", factor: "app" },
    ],
  ])("ends in %s", async (_what, status, body, expected) => {
    answer(status, body);
    expect(await completeNativeGoogleSignIn()).toEqual(expected);
    // An exact match: without options, neither createAccount nor language is sent.
    expect(sentBody()).toEqual({ idToken: "token" });
  });

  // "no_account" passes through as the reason, while "stack trace" is replaced by a general one.
  // An empty challenge token doesn't count as a second factor.
  test.each([
    ["a refusal that the screen can explain", 404, { error: "no_account" }, "no_account"],
    ["any other refusal", 500, { error: "stack trace" }, "google_exchange_failed"],
    ["a refusal that isn't JSON", 502, "<html>", "google_exchange_failed"],
    ["a challenge without a token", 401, { requires2FA: true, challengeToken: "" }, "google_exchange_failed"],
    ["a success without a session", 200, {}, "missing_session_token"],
  ])("names %s", async (_what, status, body, reason) => {
    answer(status, body);
    await expect(completeNativeGoogleSignIn()).rejects.toMatchObject({ name: "GoogleSignInError", reason });
  });

  test("creates an account in the user's language only when asked to", async () => {
    answer(200, { sessionToken: "s", created: true });
    expect(await completeNativeGoogleSignIn({ createAccount: true, language: "ar" })).toMatchObject({ created: true });
    expect(sentBody()).toEqual({ idToken: "token", createAccount: true, language: "ar" });
  });

  test("shows the chooser although the last account could not be forgotten", async () => {
    jest.spyOn(google, "forgetGoogleAccount").mockRejectedValueOnce(new Error("busy"));
    jest.mocked(google.chooseGoogleAccount).mockResolvedValueOnce(null);
    expect(await completeNativeGoogleSignIn()).toBeNull();
  });

  // A numeric code becomes a string, and the original error stays as the cause.
  test.each([
    [Object.assign(new Error("no services"), { code: 12501 }), "12501"],
    [new Error("unknown"), "google_sdk_error"],
  ])("a phone without the service gives its code", async (failure, reason) => {
    jest.spyOn(google, "checkPlayServices").mockRejectedValueOnce(failure);
    await expect(completeNativeGoogleSignIn()).rejects.toMatchObject({ reason, cause: failure });
  });
});

// Underscores and hyphens survive, 50 characters are cut to 40, and a code with nothing left
// becomes "unknown".
test.each([
  ["google_sdk-error1", "google_sdk-error1"],
  ["a b/c<d>", "abcd"],
  ["x".repeat(50), "x".repeat(40)],
  ["؟ !", "unknown"],
  [undefined, "unknown"],
])("an error's code %p is shown as %p", (code, shown) => {
  expect(sanitizeErrorDetail(code)).toBe(shown);
});
