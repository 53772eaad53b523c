/*
 * Registers the endpoints for signing in, registering, confirming an address, resetting a password
 * and signing out. The sign-ins by password and Google and the registration end in signIn, which
 * gives a session token at once or, for an account with a second factor, a challenge token that
 * "/auth/2fa/verify" exchanges for a session. Mailed codes and counted tries share service.codes,
 * under keys made of a purpose and an address or account number. Changes are made on the records
 * in memory and then saved before the answer goes out.
 */
import type { FastifyInstance } from "fastify";
import { z } from "zod";
import { AUTHENTICATOR_CODE, addAccount, endSession, findAccount, startSession } from "./accounts";
import { turnInvitationsIntoRequests } from "./groups/family/invitations";
import { hashPassword, isPassword } from "./passwords";
import type { Account } from "./records";
import { Refusal } from "./refusal";
import { factorOf, isOnTeam } from "./roles";
import type { Service } from "./service";
import { inSeconds, readToken, writeToken } from "./tokens";

const CHALLENGE_MS = 15 * 60_000;

// The app shows these texts as they come; for all other refusals it has its own.
const TOO_MANY_TRIES = {
  nl: "Te veel pogingen. Probeer het later opnieuw.",
  en: "Too many attempts. Please try again later.",
  ar: "محاولات كثيرة جدًا. حاول مرة أخرى لاحقًا.",
};
const NO_EMAIL = {
  nl: "Dit is geen geldig e-mailadres.",
  en: "This is not a valid email address.",
  ar: "هذا البريد الإلكتروني غير صالح.",
};

/**
 * Refuses other spellings instead of correcting them, because findAccount compares addresses
 * exactly. Whether the text is an address at all is left to the registration, which can say so in
 * the user's language.
 */
const email = z
  .string()
  .min(1)
  .refine((text) => text === text.trim().toLowerCase(), "must be sent trimmed and in lower case");
const password = z.string().min(6);
const language = z.enum(["nl", "en", "ar"]);

/** The browser has no Google service. Its twin gives such an identity, and only this stand-in takes it for one. */
const TEST_IDENTITY = /^test-google:([^:\s]+@[^:\s]+):(.*)$/;

export function addAccountEndpoints(app: FastifyInstance, service: Service) {
  const { store, codes, controls, now } = service;

  // A body that doesn't fit its schema makes parse throw, so answer runs only with checked input.
  const post = <T>(path: string, body: z.ZodType<T>, answer: (input: T) => Promise<object>) =>
    app.post(path, (request) => answer(body.parse(request.body)));

  // Without an account there is no language to go by, and the text is English.
  const tooManyTries = (account?: Account) => new Refusal(429, TOO_MANY_TRIES[account?.language ?? "en"]);

  async function createAccount(fields: Parameters<typeof addAccount>[1]) {
    const account = addAccount(store.records, fields, now());
    // Google accounts come in confirmed and get their requests here; others wait until
    // changeAccount confirms the address. It goes before the save, so that one save covers both.
    if (account.emailVerified) turnInvitationsIntoRequests(store.records, account, now());
    await store.save();
    return account;
  }

  /** The sessions of a changed password end: somebody else may have started them. */
  async function changeAccount(address: string, change: Partial<Account>) {
    // The account found is the stored object itself, so Object.assign changes the record in place.
    const { records } = store;
    const account = findAccount(records, address);
    if (!account) throw new Refusal(400, "");
    Object.assign(account, change);
    if (change.emailVerified) turnInvitationsIntoRequests(records, account, now());
    if (change.password) records.sessions = records.sessions.filter(({ accountId }) => accountId !== account.id);
    await store.save();
    return account;
  }

  /** Codes would go out by mail; here they are printed. An address without an account gets none, and no other answer. */
  function mailCode(purpose: string, address: string, use: string) {
    const account = findAccount(store.records, address);
    // Issued before the account is looked at, so that a refusal for too many codes can also meet
    // an address without an account.
    const code = codes.issue(`${purpose} ${address}`);
    if (!code) throw tooManyTries(account);
    if (!account) return;
    controls.mailedCodes.push({ email: address, code });
    service.log(`Mail to ${address}: ${code} ${use}.`);
  }

  // Returns normally only when the code was right, so callers must redeem before they change
  // anything. The key has to match the one in mailCode; with the purpose in it, a code for
  // "verification" is looked up apart from one for "reset".
  function redeem(purpose: string, address: string, code: string) {
    const result = codes.redeem(`${purpose} ${address}`, code);
    if (result === "too many tries") throw tooManyTries(findAccount(store.records, address));
    if (result === "wrong") throw new Refusal(400, "");
  }

  /** Asks for the second factor. */
  function challenge(account: Account) {
    // Only the "email" factor needs something sent; an authenticator app shows its own code.
    if (factorOf(account) === "email") mailCode("factor", account.email, "completes the sign-in");
    const exp = inSeconds(new Date(now().getTime() + CHALLENGE_MS));
    // The token names its use and has no session number. So findSession finds no session for it,
    // and findChallenged in turn refuses a session token, which has no use.
    const challengeToken = writeToken({ sub: account.openId, use: "challenge", exp }, service.secret);
    return { requires2FA: true, challengeToken, factor: factorOf(account) };
  }

  function findChallenged(token: string): Account {
    // An unreadable token leaves claims empty; its sub then matches no account, and the answer is
    // 401.
    const claims = readToken<{ sub: string; use?: string; exp: number }>(token, service.secret, now());
    const account = store.records.accounts.find(({ openId }) => openId === claims?.sub);
    if (!account || claims?.use !== "challenge") throw new Refusal(401, "");
    return account;
  }

  const signIn = async (account: Account) =>
    factorOf(account) ? challenge(account) : { sessionToken: await startSession(service, account) };

  post("/auth/login", z.object({ email, password: z.string() }), async (input) => {
    const account = findAccount(store.records, input.email);
    if (!account) throw new Refusal(404, "no_account");
    const tries = `password ${account.id}`;
    // Asked before the password is compared: after ten wrong ones, even the right one gets 429
    // until the tries lapse or are forgotten.
    if (!codes.mayTry(tries, 10)) throw tooManyTries(account);
    // An account made through Google has no password unless a reset gave it one, and is refused
    // before anything is compared.
    if (!account.password || !(await isPassword(input.password, account.password))) {
      throw new Refusal(401, "wrong_password");
    }
    codes.forgetTries(tries);
    return signIn(account);
  });

  post("/auth/2fa/verify", z.object({ challengeToken: z.string(), factorCode: z.string() }), async (input) => {
    const account = findChallenged(input.challengeToken);
    // The app's code isn't issued by codes.issue, so its tries are counted here; for a mailed
    // code, redeem reports too many tries itself.
    if (account.secondFactor === "app") {
      const tries = `factor ${account.email}`;
      if (!codes.mayTry(tries)) throw tooManyTries(account);
      if (input.factorCode !== AUTHENTICATOR_CODE) throw new Refusal(400, "");
      codes.forgetTries(tries);
    } else redeem("factor", account.email, input.factorCode);
    return { sessionToken: await startSession(service, account) };
  });

  post("/auth/2fa/resend", z.object({ challengeToken: z.string() }), async (input) => {
    // Runs the whole challenge again: a new token with a full 15 minutes and, for the "email"
    // factor, a new code.
    const { challengeToken, factor } = challenge(findChallenged(input.challengeToken));
    return { challengeToken, factor };
  });

  const googleInput = z.object({
    idToken: z.string(),
    createAccount: z.literal(true).optional(),
    language: language.optional(),
  });
  post("/auth/google/native", googleInput, async (input) => {
    const [, address, name] = TEST_IDENTITY.exec(input.idToken) ?? [];
    if (!address) throw new Refusal(401, "invalid_google_token");
    const account = findAccount(store.records, address.toLowerCase());
    // Comes before the login method is looked at, so team members get this answer whatever that
    // method is.
    if (account && isOnTeam(account)) throw new Refusal(403, "admin_2fa_required");
    if (account?.loginMethod === "email") throw new Refusal(409, "email_account");
    if (account) return signIn(account);
    if (!input.createAccount) throw new Refusal(404, "no_account");

    // "A B C" becomes first name "A" and last name "B C"; a single word leaves the last name
    // empty.
    const [firstName, ...rest] = name.split(" ");
    const created = await createAccount({
      email: address.toLowerCase(),
      firstName,
      lastName: rest.join(" "),
      language: input.language ?? "nl",
      loginMethod: "google",
      emailVerified: true,
    });
    return { ...(await signIn(created)), created: true };
  });

  const registration = z.object({
    firstName: z.string().trim().min(1),
    lastName: z.string().trim().min(1),
    email,
    password,
    language,
  });
  // Takes the plain password out of the input, so that the fields for the new record hold only its
  // hash.
  post("/auth/register", registration, async ({ password, ...input }) => {
    if (!z.email().safeParse(input.email).success) throw new Refusal(400, NO_EMAIL[input.language]);
    const hash = await hashPassword(password);
    // Must stay after the hashing: from here to the adding of the account nothing is awaited, so
    // two simultaneous registrations can't both find the address free.
    if (findAccount(store.records, input.email)) throw new Refusal(409, "email_exists");
    return signIn(await createAccount({ ...input, loginMethod: "email", password: hash }));
  });

  post("/auth/send-verification", z.object({ email }), async (input) => {
    // A confirmed address gets no new code, but the answer is the same. An unknown one goes on to
    // mailCode, which mails nothing.
    if (!findAccount(store.records, input.email)?.emailVerified) {
      mailCode("verification", input.email, "confirms the e-mail address");
    }
    return { success: true };
  });

  // A code that isn't six digits fails the schema and never reaches redeem.
  post("/auth/verify-email", z.object({ email, code: z.string().regex(/^\d{6}$/) }), async (input) => {
    redeem("verification", input.email, input.code);
    await changeAccount(input.email, { emailVerified: true });
    return { success: true };
  });

  post("/auth/forgot-password", z.object({ email }), async (input) => {
    mailCode("reset", input.email, "sets a new password");
    return { success: true };
  });

  post("/auth/reset-password", z.object({ email, code: z.string(), newPassword: password }), async (input) => {
    redeem("reset", input.email, input.code);
    // Whoever knows the mailed code also owns the address.
    const account = await changeAccount(input.email, {
      password: await hashPassword(input.newPassword),
      emailVerified: true,
    });
    // Wrong guesses at the old password would otherwise still block a sign-in with the new one.
    codes.forgetTries(`password ${account.id}`);
    return { success: true };
  });

  // Reads its token from the header and needs no body, so it goes around post. Signing out without
  // a session succeeds too.
  app.post("/api/auth/logout", async (request) => {
    await endSession(service, request.headers.authorization);
    return { success: true };
  });
}
