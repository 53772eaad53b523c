/*
 * Drives the login, registration, confirmation and password screens with a mocked fetch and a
 * mocked rest of the app. A test queues responses with answer, presses buttons by their names, and
 * then reads the last request with sent and the consequences in steps. The mocks of router,
 * sign-in and app state write to that one list, so its order holds across all three. A request
 * without a queued response fails as if the phone were offline, and many tests rely on that. The
 * first beforeEach clears what the tests share.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { LANGUAGE_KEY } from "@/lib/i18n/choices";
import { I18nProvider } from "@/lib/i18n/i18n-provider";
import { shownAlerts } from "@/platform/alert.web";
import * as google from "@/platform/google-sign-in";
import { setItem } from "@/platform/store";
import ForgotPasswordScreen from "@/screens/forgot-password";
import LoginScreen from "@/screens/login";
import RegisterScreen from "@/screens/register";
import VerifyEmailScreen from "@/screens/verify-email";

/** What the screens do to the rest of the app, in the order in which they do it. */
const steps: (string | object)[] = [];
/**
 * Makes a function that notes its step when it is called, not when it is made, and returns a
 * promise, as the screens may wait for it.
 */
const record = (step: string) => async () => {
  steps.push(step);
};
const mockApp = {
  signIn: jest.fn(),
  reset: record("reset"),
  restore: record("restore"),
  // Notes the object itself, so that a test can compare the names that a screen hands over.
  note: async (changes: object) => {
    steps.push(changes);
  },
  // Navigate, replace and dismissTo all end here, so the steps tell where a screen leads but not
  // by which of the three.
  open: (route: string) => steps.push(`open ${route}`),
  back: record("back"),
  /** Whether the user still looks at the screen. */
  looking: true,
};
// Jest lifts this call above the imports, so the factory runs before mockApp has its value. The
// arrow functions read it when they are called; naming mockApp.open directly would fail. Jest lets
// a factory use outside variables whose names begin with "mock".
jest.mock("expo-router", () => ({
  router: {
    navigate: (route: string) => mockApp.open(route),
    replace: (route: string) => mockApp.open(route),
    dismissTo: (route: string) => mockApp.open(route),
    canGoBack: () => true,
    back: () => mockApp.back(),
  },
  // Read at the moment of the question, so a test can let the user leave after the screen has
  // opened.
  useNavigation: () => ({ isFocused: () => mockApp.looking }),
  // The confirmation screen gets its address from here: its tests type none, yet expect this one
  // in the requests.
  useLocalSearchParams: () => ({ email: "amina@example.com" }),
}));
jest.mock("@/lib/auth/auth-provider", () => ({
  useAuthContext: () => ({ completeTokenSignIn: mockApp.signIn, user: null }),
}));
jest.mock("@/lib/app-state/app-provider", () => ({
  useAppState: () => ({
    resetState: mockApp.reset,
    rehydrateFromServer: mockApp.restore,
    updateParentProfile: mockApp.note,
  }),
}));

const request = jest.spyOn(globalThis, "fetch");
/**
 * Queues one response; several are used up in the order in which they were queued. A string is
 * sent as it stands and anything else as JSON, so answer(504) gives a page that can't be parsed,
 * as a gateway would.
 */
const answer = (status: number, body: unknown = "<html>") =>
  request.mockResolvedValueOnce(new Response(typeof body === "string" ? body : JSON.stringify(body), { status }));
/**
 * Reads the last request alone, as its path and parsed body. It fails if that request had no JSON
 * body.
 */
const sent = () => {
  const [url, options] = request.mock.lastCall!;
  return [new URL(String(url)).pathname, JSON.parse(options!.body as string)];
};

/**
 * Waits until the text is drawn, and accepts that it stands there more than once, as in a title
 * and on a button.
 */
async function open(element: ReactElement, firstText: string) {
  render(<I18nProvider>{element}</I18nProvider>);
  await screen.findAllByText(firstText);
}
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * The async act also lets the promises that the press has started run on, so a test can look at
 * the result right away.
 */
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole("button", { name }));
  });

beforeEach(async () => {
  await setItem(LANGUAGE_KEY, "en");
  steps.length = 0;
  shownAlerts.length = 0;
  mockApp.looking = true;
  // The reset also throws away responses that an earlier test queued and never used. From then on
  // the default is a failed connection.
  request.mockReset().mockRejectedValue(new TypeError("Network request failed"));
  // Joins the arguments with blanks: a session alone gives "sign in session", and a route as
  // second argument follows behind it.
  mockApp.signIn.mockReset().mockImplementation((...details) => record(["sign in", ...details].join(" "))());
});

describe("signing in with a password", () => {
  beforeEach(async () => {
    await open(<LoginScreen />, "Sign in");
    // Typed with blanks and capitals on purpose: the address is expected trimmed and in small
    // letters, the password with its blanks.
    type("Email address", " Amina@Example.com ");
    type("Password", " blanks count ");
  });

  test("sends the password as typed, and restores the account before it opens the tabs", async () => {
    answer(200, { sessionToken: "session" });
    await press("Sign in");
    expect(sent()).toEqual(["/auth/login", { email: "amina@example.com", password: " blanks count " }]);
    expect(steps).toEqual(["sign in session", "restore"]);
  });

  test("two quick presses sign in once", async () => {
    answer(200, { sessionToken: "session" });
    const button = screen.getByRole("button", { name: "Sign in" });
    // Both presses fall within one act, before React has drawn the form again. A button that is
    // merely disabled by the next drawing would let the second one through.
    await act(async () => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    expect(request).toHaveBeenCalledTimes(1);
  });

  // The sentence comes from the error code, the status or the server's own message, and else from
  // a general text. A 200 without a token counts as a failure too.
  test.each([
    ["a wrong password", 401, { error: "wrong_password" }, "Incorrect email or password"],
    ["an unknown address", 404, "<html>", "No account found with this email address."],
    ["a refusal in the server's words", 429, { message: "Slow down" }, "Slow down"],
    ["a refusal without words", 502, "<html>", "Login failed"],
    ["a success without a session", 200, "", "Login response missing token"],
  ])("explains %s and keeps the form", async (_what, status, body, message) => {
    answer(status, body);
    await press("Sign in");
    screen.getByText(message);
    // The field keeps the address as it was typed, not the cleaned one that was sent.
    expect(screen.getByLabelText("Email address").props.value).toBe(" Amina@Example.com ");
    expect(steps).toEqual([]);
  });

  test("forgets the password with its user, who comes back with a new one", async () => {
    answer(401, { error: "wrong_password" });
    await press("Sign in");
    fireEvent.press(screen.getByRole("link", { name: "Forgot password?" }));
    expect(steps).toEqual(["open /forgot-password"]);
    // On leaving for the other screen the form drops both the error and the password that was
    // refused.
    expect(screen.queryByRole("alert")).toBeNull();
    expect(screen.getByLabelText("Password").props.value).toBe("");
  });

  test("says that there is no connection, also when it breaks off later", async () => {
    await press("Sign in");
    screen.getByText("Connection error. Check your internet connection.");

    // Here the response itself arrives, but reading its body fails.
    const brokenOff = new Response();
    brokenOff.text = () => Promise.reject(new TypeError("Network request failed"));
    request.mockResolvedValueOnce(brokenOff);
    await press("Sign in");
    screen.getByText("Connection error. Check your internet connection.");

    answer(200, { sessionToken: "refused" });
    // Replaces the noting mock for one call, so steps stays empty although the screen did call the
    // sign-in.
    mockApp.signIn.mockRejectedValueOnce(new Error("Session verification failed"));
    await press("Sign in");
    screen.getByText("Connection error. Check your internet connection.");
    expect(steps).toEqual([]);
  });
});

describe("the second factor", () => {
  // With this body a 401 is no refusal: the login goes on to ask for a code.
  const CHALLENGE = { requires2FA: true, challengeToken: "first", factor: "email" };

  afterEach(() => jest.useRealTimers());
  beforeEach(async () => {
    // Switched on before the screen opens, so that the countdown of the resend button runs on the
    // fake clock from its start.
    jest.useFakeTimers();
    await open(<LoginScreen />, "Sign in");
    type("Email address", "Amina@example.com");
    type("Password", "secret");
    answer(401, CHALLENGE);
    await press("Sign in");
    screen.getByText("amina@example.com");
  });

  test("a wrong code leaves room for another one, and what a gateway says isn't about the code", async () => {
    type("Verification code", " 111111 ");
    answer(504);
    await press("Verify");
    screen.getByText("Connection error. Check your internet connection.");
    // The code isn't typed again after the 504, yet the request below carries it: a gateway's
    // failure leaves the field alone, while a 400 empties it.
    answer(400, { error: "" });
    await press("Verify");
    expect(sent()).toEqual(["/auth/2fa/verify", { challengeToken: "first", factorCode: "111111" }]);
    screen.getByText("Invalid or expired verification code");
    expect(screen.getByLabelText("Verification code").props.value).toBe("");

    type("Verification code", "222222");
    answer(200, { sessionToken: "session" });
    await press("Verify");
    expect(steps).toEqual(["sign in session", "restore"]);
  });

  test("a session that is refused after the code is told on the form", async () => {
    type("Verification code", "222222");
    answer(200, { sessionToken: "refused" });
    mockApp.signIn.mockRejectedValueOnce(new Error("Session verification failed"));
    await press("Verify");
    screen.getByText("Connection error. Check your internet connection.");
    // The address field is there again with its text, so the refusal led back from the code to the
    // login form.
    expect(screen.getByLabelText("Email address").props.value).toBe("Amina@example.com");
  });

  test.each([
    ["succeeds", () => new Response(JSON.stringify({ sessionToken: "late" }))],
    ["asks for another code", () => new Response(JSON.stringify(CHALLENGE))],
    ["fails", () => Promise.reject(new TypeError("offline"))],
  ])("a verification that %s after Cancel changes nothing", async (_how, late) => {
    let finish = () => {};
    // The table holds functions, so the late result is made when finish hands it over. A promise
    // rejected in the table itself would have nobody to handle it yet.
    request.mockReturnValueOnce(new Promise((resolve) => (finish = () => resolve(late()))));
    type("Verification code", "222222");
    await press("Verify");
    await press("Cancel");
    await act(async () => finish());
    expect(steps).toEqual([]);
    expect(screen.queryByRole("alert")).toBeNull();
    expect(screen.getByLabelText("Password").props.value).toBe("");
  });

  test("a new code can be asked for after a minute, and counts from then on", async () => {
    screen.getByText("Resend code (60s)");
    // Of the 60 seconds 0.5 are left, which rounds up to 1. Another second takes the countdown
    // past its end and the button can be pressed.
    await act(() => jest.advanceTimersByTimeAsync(59_500));
    screen.getByText("Resend code (1s)");
    await act(() => jest.advanceTimersByTimeAsync(1000));
    answer(200, { challengeToken: "second", factor: "email" });
    await press("Resend code");
    screen.getByText("Resend code (60s)");

    // The new code belongs to the second challenge, so its token must replace the first. Nothing
    // is queued for this request; what matters is what was sent.
    type("Verification code", "333333");
    await press("Verify");
    expect(sent()).toEqual(["/auth/2fa/verify", { challengeToken: "second", factorCode: "333333" }]);
  });
});

describe("signing in with Google", () => {
  beforeEach(async () => {
    jest.spyOn(google, "chooseGoogleAccount").mockResolvedValue({ idToken: "token" });
    await open(<LoginScreen />, "Sign in");
  });

  test("offers to create the account that is missing, and starts it afresh", async () => {
    answer(404, { error: "no_account" });
    await press("Sign in with Google");
    screen.getByText("No Veltari account yet for this Google account. Create one now.");

    // Because of the created flag the app state is reset; a Google account that existed before
    // would have nothing to start afresh.
    answer(200, { sessionToken: "session", created: true });
    await press("Create account with Google");
    expect(steps).toEqual(["sign in session", "reset"]);
  });

  test.each([
    ["no connection", null, "Connection error. Check your internet connection."],
    ["an account with a password", "email_account", /^This email has a password account/],
    ["a cause without words of its own", "database_unavailable", /^Google sign-in failed \(database_unavailable\)/],
  ])("explains %s", async (_what, error, message) => {
    // Without an error code nothing is queued, so the request fails as it does offline.
    if (error) answer(409, { error });
    await press("Sign in with Google");
    screen.getByText(message);
  });
});

describe("registering", () => {
  // Fills in a valid form, in which a test changes the fields it is about. The blank behind the
  // password belongs to it.
  const fill = (changes: Record<string, string> = {}) => {
    const form = {
      "First name": " Amina ",
      "Last name": "Bakker",
      "Email address": " Amina@Example.com",
      Password: "secret ",
      "Repeat password": "secret ",
      ...changes,
    };
    for (const [label, text] of Object.entries(form)) type(label, text);
  };
  beforeEach(() => open(<RegisterScreen />, "Create account"));

  test("makes the account, starts it afresh and goes on to confirm the address", async () => {
    fill();
    answer(200, { sessionToken: "session" });
    // The second response is for the mailing of the code, which follows the registration within
    // the same press.
    answer(200, { success: true });
    await press("Create account");
    expect(JSON.parse(request.mock.calls[0][1]!.body as string)).toEqual({
      firstName: "Amina",
      lastName: "Bakker",
      email: "amina@example.com",
      password: "secret ",
      language: "en",
    });
    expect(sent()).toEqual(["/auth/send-verification", { email: "amina@example.com" }]);
    const signedIn = "sign in session /verify-email?email=amina%40example.com";
    // The route goes along with the sign-in instead of being opened separately, and the names are
    // noted after the reset.
    expect(steps).toEqual([signedIn, "reset", { firstName: "Amina", lastName: "Bakker" }]);
  });

  // Six blanks are long enough but count as no password, and "short" has five letters where six
  // are needed. The last case differs in the blank at the end alone, so passwords are compared
  // untrimmed.
  test.each([
    [{ "First name": "  " }, "Please enter your first name, last name, email and password"],
    [
      { Password: "      ", "Repeat password": "      " },
      "Please enter your first name, last name, email and password",
    ],
    [{ Password: "short", "Repeat password": "short" }, "Password must be at least 6 characters"],
    [{ "Repeat password": "secret" }, "The passwords do not match"],
  ])("asks to mend %j before anything is sent", async (changes, message) => {
    fill(changes);
    await press("Create account");
    screen.getByText(message);
    expect(request).not.toHaveBeenCalled();
  });

  test.each([
    ["a taken address", 409, { error: "email_exists" }, "This email already has an account. Sign in below."],
    ["a refusal", 400, {}, "Registration failed. Please try again."],
    ["an answer that isn't the server's", 200, "<html>", "Connection failed. Check your internet."],
  ])("explains %s", async (_what, status, body, message) => {
    fill();
    answer(status, body);
    await press("Create account");
    screen.getByText(message);
    expect(steps).toEqual([]);
  });

  test.each([
    ["no answer came", () => {}],
    ["a gateway gave up on it", () => answer(504)],
  ])("opens an account that may have been made although %s, and leaves what it holds", async (_what, lose) => {
    fill();
    lose();
    await press("Create account");
    screen.getByText("Connection failed. Check your internet.");
    // After a lost answer a taken address may be the user's own, so the form goes on to sign in
    // with the same password instead of reporting it. The account is restored, not reset, as it
    // may already hold something.
    answer(409, { error: "email_exists" });
    answer(200, { sessionToken: "session" });
    await press("Create account");
    expect(steps).toEqual(["sign in session /verify-email?email=amina%40example.com", "restore"]);
  });
});

describe("confirming the address", () => {
  const openAfter = async (status: number, body: object) => {
    answer(status, body);
    await open(<VerifyEmailScreen />, "Verify your email");
    // Forgets the request made on opening, so that the tests count from the user's first press.
    // Queued responses and the default failure remain.
    request.mockClear();
  };
  beforeEach(() => openAfter(403, { error: { json: { message: "email_not_verified" } } }));

  test("sends a code of exactly six digits, also when typed on an Arabic keyboard", async () => {
    // Five digits, and six characters of which one is a blank: neither may reach the server.
    for (const code of ["12345", "12 456"]) {
      type("Verification code", code);
      await press("Verify");
    }
    expect(request).not.toHaveBeenCalled();

    // Arabic digits are accepted and sent as 123456.
    type("Verification code", "١٢٣٤٥٦");
    answer(400, { error: "" });
    await press("Verify");
    screen.getByText("Invalid or expired code. Please try again.");
    answer(200, { success: true });
    await press("Verify");
    expect(sent()).toEqual(["/auth/verify-email", { email: "amina@example.com", code: "123456" }]);
    expect(steps).toEqual(["open /(tabs)"]);
  });

  test("leads nowhere once the user has gone on without it", async () => {
    type("Verification code", "123456");
    // The answer still comes and is a success, but a screen that is no longer in front must not
    // open the tabs over another.
    mockApp.looking = false;
    answer(200, { success: true });
    await press("Verify");
    expect(steps).toEqual([]);
  });

  test.each(["Verify", "Resend code"])("%s finds an address that was confirmed without an answer", async (button) => {
    type("Verification code", "123456");
    await press("Verify");
    screen.getByText("Connection failed. Check your internet.");
    // The lost request may have used up the code, so the next one is refused with 400. The 200 to
    // the question after it then shows that the address is confirmed. Resend needs that last
    // answer alone.
    if (button === "Verify") answer(400, { error: "" });
    answer(200, { result: { data: { json: null } } });
    await press(button);
    expect(steps).toEqual(["open /(tabs)"]);
  });

  test("a server that is open to every address doesn't make a wrong code a right one", async () => {
    const nothing = { result: { data: { json: null } } };
    screen.unmount();
    // The opening already gets a 200 here although nothing is confirmed, so the same 200 after the
    // refusal proves nothing and the code counts as wrong. The screen from beforeEach, opened with
    // a 403, had to go first.
    await openAfter(200, nothing);
    type("Verification code", "123456");
    await press("Verify");
    answer(400, { error: "" });
    answer(200, nothing);
    await press("Verify");
    screen.getByText("Invalid or expired code. Please try again.");
  });

  test("only a code that was sent starts the wait for the next one", async () => {
    answer(429);
    await press("Resend code");
    screen.getByText("Too many attempts. Please try again later.");
    answer(200);
    // The button still has its plain name after the 429, so no countdown had begun.
    await press("Resend code");
    screen.getByText("Code sent. Check your inbox.");
    screen.getByText("Resend code (60s)");
  });
});

describe("a forgotten password", () => {
  beforeEach(async () => {
    await open(<ForgotPasswordScreen />, "Forgot Password");
    type("Email address", " Amina@Example.com");
  });

  test("is replaced with a mailed code", async () => {
    // Nothing is queued for this first press, so it shows the failed connection; the address
    // needn't be typed again.
    await press("Send code");
    screen.getByText("Network error");
    answer(200, { success: true });
    await press("Send code");
    expect(shownAlerts.at(-1)?.title).toBe("Code sent");

    type("Reset code", " 123456 ");
    type("New password", "new secret");
    type("Confirm password", "new secret");
    answer(400, {});
    await press("Reset password");
    screen.getByText("Invalid code");
    answer(200, { success: true });
    await press("Reset password");
    expect(sent()).toEqual([
      "/auth/reset-password",
      { email: "amina@example.com", code: "123456", newPassword: "new secret" },
    ]);
    // Presses the first button of the success message. The screen leaves by going back, as the
    // mocked router says that it can.
    shownAlerts.at(-1)?.buttons[0].onPress?.();
    await waitFor(() => expect(steps).toEqual(["back"]));
  });

  test("that was replaced without an answer signs in, so its code needn't count again", async () => {
    answer(200, { success: true });
    await press("Send code");
    type("Reset code", "123456");
    type("New password", "new secret");
    type("Confirm password", "new secret");
    await press("Reset password");
    screen.getByText("Network error");
    answer(400, {});
    // The reset is refused because its code was used up by the lost request. Being asked for a
    // second factor is proof enough that the new password holds, so the screen reports success.
    answer(401, { requires2FA: true, challengeToken: "first", factor: "email" });
    await press("Reset password");
    expect(sent()).toEqual(["/auth/login", { email: "amina@example.com", password: "new secret" }]);
    expect(shownAlerts.at(-1)?.title).toBe("Success!");
  });
});
