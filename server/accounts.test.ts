/*
 * Tests the account endpoints over HTTP, against a server that is started before each test and
 * stopped after it. The server reads its time from the variable now, which later moves ahead, so
 * limits of minutes are tested without waiting. Mailed codes are read from server.controls, and
 * whoIs shows whether a token still opens a session.
 */
import { startServer, stopServers, type TestServer } from "./testing";

const MINUTE_MS = 60_000;

let server: TestServer;
let now: Date;
beforeEach(async () => {
  now = new Date("2026-03-05T12:00:00Z");
  // Passed as a function, so that the server sees each new value that later gives to now.
  server = await startServer({ now: () => now });
});
afterEach(stopServers);

const later = (minutes: number) => {
  now = new Date(now.getTime() + minutes * MINUTE_MS);
};
const login = (email: string, password = "veltari123") => server.post("/auth/login", { email, password });
/**
 * The newest code, or undefined when nothing was mailed.
 */
const mailedCode = () => server.controls.mailedCodes.at(-1)?.code;
/**
 * Decodes the middle part of the token without checking its signature, so it shows what the token
 * says, not whether the server accepts it.
 */
const claims = (token: string) => JSON.parse(Buffer.from(token.split(".")[1], "base64url").toString());
/**
 * Gives null when the server knows no caller for the token, which is how the tests see that a
 * session has ended or never was.
 */
const whoIs = async (token: string) => {
  const answer = await fetch(`${server.address}/api/trpc/auth.me`, { headers: { Authorization: `Bearer ${token}` } });
  return (await answer.json()).result.data.json?.email ?? null;
};

describe("signing in", () => {
  test("gives a token with the role, which a sign-out ends without touching another phone's", async () => {
    const { sessionToken } = (await login("father@veltari.test")).body;
    // A second session of the same account, as on another phone. It must outlive the sign-out of
    // the first.
    const { sessionToken: other } = (await login("father@veltari.test")).body;
    expect(claims(sessionToken)).toMatchObject({ role: "user" });
    expect(await whoIs(sessionToken)).toBe("father@veltari.test");

    await server.post("/api/auth/logout", undefined, { Authorization: `Bearer ${sessionToken}` });
    expect(await whoIs(sessionToken)).toBeNull();
    expect(await whoIs(other)).toBe("father@veltari.test");
  });

  test("a token that somebody changed or made up counts as none", async () => {
    const { sessionToken } = (await login("mother@veltari.test")).body;
    const [header, payload, signature] = sessionToken.split(".");
    const admin = Buffer.from(JSON.stringify({ ...claims(sessionToken), role: "admin" })).toString("base64url");
    // In turn: a changed role under the old signature, an empty signature, no signature part, and
    // no token at all.
    for (const token of [`${header}.${admin}.${signature}`, `${header}.${payload}.`, `${header}.${payload}`, "x"]) {
      expect(await whoIs(token)).toBeNull();
    }
  });

  test("a wrong password, an unknown address and too many tries are told apart", async () => {
    expect((await login("nobody@veltari.test")).status).toBe(404);
    for (let tries = 0; tries < 10; tries++) expect((await login("father@veltari.test", "wrong")).status).toBe(401);
    // The eleventh try has the right password and is refused all the same. The text is in the
    // account's own language.
    expect(await login("father@veltari.test")).toMatchObject({
      status: 429,
      body: { error: "Te veel pogingen. Probeer het later opnieuw." },
    });
    // One minute past a quarter of an hour, when the tries no longer count.
    later(16);
    expect((await login("father@veltari.test")).status).toBe(200);
  });
});

describe("the second factor", () => {
  const verify = (challengeToken: string, factorCode: string) =>
    server.post("/auth/2fa/verify", { challengeToken, factorCode });

  test("a mailed code signs in once, and a newer one replaces it", async () => {
    const first = await login("code@veltari.test");
    expect(first.body).toMatchObject({ requires2FA: true, factor: "email", challengeToken: expect.any(String) });
    // A challenge token only proves the first step and must not work as a session.
    expect(await whoIs(first.body.challengeToken)).toBeNull();

    const earlier = mailedCode()!;
    const resent = await server.post("/auth/2fa/resend", { challengeToken: first.body.challengeToken });
    expect(resent.body).toEqual({ factor: "email", challengeToken: expect.any(String) });
    const code = mailedCode()!;
    // Two codes can be equal by chance. The earlier one would then rightly sign in, so the check
    // is left out.
    if (earlier !== code) expect((await verify(resent.body.challengeToken, earlier)).status).toBe(400);
    const done = await verify(resent.body.challengeToken, code);
    expect(await whoIs(done.body.sessionToken)).toBe("code@veltari.test");
    // The challenge token is still valid here; it is the used code that is refused.
    expect((await verify(resent.body.challengeToken, code)).status).toBe(400);
  });

  test("a code expires, and guessing ends after five tries", async () => {
    const { challengeToken } = (await login("code@veltari.test")).body;
    // Still within the token's 15 minutes, so the 400s below are about the code and not about the
    // token.
    later(14);
    for (let tries = 0; tries < 5; tries++) expect((await verify(challengeToken, "none")).status).toBe(400);
    // Even the right code is refused after five wrong ones.
    expect((await verify(challengeToken, mailedCode()!)).status).toBe(429);

    const next = (await login("code@veltari.test")).body.challengeToken;
    // Now 16 minutes have passed since this sign-in, beyond the token's 15. The check asks only
    // that no session comes of it, whichever refusal is given.
    later(16);
    expect((await verify(next, mailedCode()!)).body.sessionToken).toBeUndefined();
  });

  test("an administrator's authenticator code opens a session with that role", async () => {
    const { challengeToken, factor } = (await login("admin@veltari.test")).body;
    expect(factor).toBe("app");
    // A wrong code doesn't use up the challenge: the same token succeeds on the next line.
    expect((await verify(challengeToken, "000000")).status).toBe(400);
    expect(claims((await verify(challengeToken, "246810")).body.sessionToken)).toMatchObject({ role: "admin" });
  });
});

test("a new account confirms its address, and can't be made twice", async () => {
  const form = {
    firstName: "Nour",
    lastName: "Amrani",
    email: "nour@example.com",
    password: " with blanks ",
    language: "en",
  };
  const made = await server.post("/auth/register", form);
  expect(await whoIs(made.body.sessionToken)).toBe("nour@example.com");
  expect((await server.post("/auth/register", form)).status).toBe(409);
  // The blanks around the password belong to it, so the trimmed form is wrong. Names, by contrast,
  // are trimmed at registration.
  expect((await login("nour@example.com", "with blanks")).status).toBe(401);

  const client = await server.clientFor("nour@example.com");
  // A new account is signed in at once, but can't link with a partner until its address is
  // confirmed. The same call after the confirmation gets past that refusal and finds that there is
  // no partner.
  await expect(client.links.syncWithPartner.mutate()).rejects.toMatchObject({ message: "email_not_verified" });
  await server.post("/auth/send-verification", { email: "nour@example.com" });
  const confirmed = await server.post("/auth/verify-email", { email: "nour@example.com", code: mailedCode() });
  expect(confirmed).toEqual({ status: 200, body: { success: true } });
  expect(await client.links.syncWithPartner.mutate()).toMatchObject({ message: "No partner linked" });
});

test("a forgotten password is replaced with a mailed code, which ends all sessions", async () => {
  const { sessionToken } = (await login("father@veltari.test")).body;
  expect((await server.post("/auth/forgot-password", { email: "nobody@veltari.test" })).body).toEqual({
    success: true,
  });
  // The answer for an unknown address was a success like any other; only the empty list shows that
  // no code went out.
  expect(server.controls.mailedCodes).toEqual([]);

  await server.post("/auth/forgot-password", { email: "father@veltari.test" });
  const reset = { email: "father@veltari.test", code: mailedCode(), newPassword: "another one" };
  // A wrong code fails without spoiling the mailed one, which the next request uses.
  expect(await server.post("/auth/reset-password", { ...reset, code: "wrong" })).toEqual({
    status: 400,
    body: { success: false },
  });
  expect((await server.post("/auth/reset-password", reset)).body).toEqual({ success: true });
  // This session was started before the reset, with the old password.
  expect(await whoIs(sessionToken)).toBeNull();
  expect((await login("father@veltari.test")).status).toBe(401);
  expect((await login("father@veltari.test", "another one")).status).toBe(200);
});

// Each row has a name, the input and the fields that the answer must at least have. The second and
// third rows use the same person: without createAccount the answer is "no_account", with it an
// account is made.
test.each([
  ["a made-up token", { idToken: "eyJ" }, { error: "invalid_google_token" }],
  ["an unknown person", { idToken: "test-google:a@example.com:A B" }, { error: "no_account" }],
  [
    "an unknown person who wants an account",
    { idToken: "test-google:a@example.com:A B", createAccount: true, language: "ar" },
    { created: true, sessionToken: expect.any(String) },
  ],
  ["somebody with a password", { idToken: "test-google:father@veltari.test:F" }, { error: "email_account" }],
  ["an administrator", { idToken: "test-google:admin@veltari.test:A" }, { error: "admin_2fa_required" }],
])("Google sign-in of %s", async (_who, input, expected) => {
  expect((await server.post("/auth/google/native", input)).body).toMatchObject(expected);
});

test("a deleted account is gone for everyone, and its number isn't given to the next one", async () => {
  const { sessionToken } = (await login("father@veltari.test")).body;
  const [father, mother] = [
    await server.clientFor("father@veltari.test"),
    await server.clientFor("mother@veltari.test"),
  ];
  const { id } = (await father.auth.me.query())!;
  // Counted before the father's account goes, to compare with afterwards: the mother must keep her
  // children.
  const children = (await mother.profile.get.query())!.children.length;
  await father.profile.deleteAccount.mutate();

  expect(await whoIs(sessionToken)).toBeNull();
  // The father's client still sends its old token, which now counts as signed out.
  await expect(father.profile.get.query()).rejects.toThrow("Sign in first");
  expect((await login("father@veltari.test")).body).toMatchObject({ error: "no_account" });
  expect(await mother.links.listPartners.query()).toEqual([]);
  expect((await mother.profile.get.query())!.children).toHaveLength(children);
  const person = { firstName: "A", lastName: "B", email: "a@example.com", password: "veltari123", language: "en" };
  await server.post("/auth/register", person);
  // New numbers are worked out from the deleted accounts as well as the present ones. Otherwise
  // the newcomer could get a number that old records still mention.
  expect((await (await server.clientFor("a@example.com")).auth.me.query())!.id).not.toBe(id);
});

test("no log line holds a password or a token", async () => {
  const { sessionToken } = (await login("father@veltari.test")).body;
  // Lacks the names and the language, so the request fails while it carries a password.
  await server.post("/auth/register", { email: "x@example.com", password: "veltari123" });
  await server.post("/api/trpc/profile.save", { json: {} }, { Authorization: `Bearer ${sessionToken}` });
  // Makes sure that there is something to search: with an empty log, the next check would pass
  // without proving anything.
  expect(server.lines).toHaveLength(2);
  expect(server.lines.join("\n")).not.toMatch(new RegExp(`veltari123|${sessionToken}`));
});
