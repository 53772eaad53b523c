import { createHmac, randomBytes, randomUUID, scrypt, timingSafeEqual } from "node:crypto";
import { promisify } from "node:util";
import { type Account, nextId, type Records } from "./records";
import type { Service } from "./service";

const SESSION_DAYS = 365;
const DAY_MS = 86_400_000;

const derive = promisify<string, string, number, Buffer>(scrypt);

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16).toString("base64url");
  return `${salt}.${(await derive(password, salt, 32)).toString("base64url")}`;
}

export async function isPassword(password: string, stored: string): Promise<boolean> {
  const [salt, hash] = stored.split(".");
  return timingSafeEqual(await derive(password, salt, 32), Buffer.from(hash, "base64url"));
}

export const findAccount = ({ accounts }: Records, email: string) =>
  accounts.find((account) => account.email === email);

export type NewAccount = Pick<Account, "email" | "firstName" | "lastName" | "language" | "loginMethod"> &
  Partial<Account>;

export function addAccount({ accounts }: Records, fields: NewAccount, now: Date): Account {
  const account: Account = {
    id: nextId(accounts),
    openId: randomUUID(),
    role: "user",
    emailVerified: false,
    lastSignedIn: now.toISOString(),
    pushTokens: [],
    removedChildren: [],
    ...fields,
  };
  accounts.push(account);
  return account;
}

export const displayName = ({ firstName, lastName }: Account) => `${firstName} ${lastName}`.trim();

type Claims = { sub: string; sid: string; role: string; iat: number; exp: number };

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString("base64url");
const sign = (text: string, secret: string) => createHmac("sha256", secret).update(text).digest();

function writeToken(claims: Claims, secret: string): string {
  const text = `${encode({ alg: "HS256", typ: "JWT" })}.${encode(claims)}`;
  return `${text}.${sign(text, secret).toString("base64url")}`;
}

/** The claims of a token that this server signed, else null. */
function readToken(token: string, secret: string): Claims | null {
  const [header, payload, signature = ""] = token.split(".");
  const given = Buffer.from(signature, "base64url");
  const right = sign(`${header}.${payload}`, secret);
  if (given.length !== right.length || !timingSafeEqual(given, right)) return null;
  return JSON.parse(Buffer.from(payload, "base64url").toString());
}

/** Starts a session and gives its token. */
export async function signIn({ store, secret, now }: Service, account: Account): Promise<string> {
  const time = now();
  const expiresAt = new Date(time.getTime() + SESSION_DAYS * DAY_MS);
  const id = randomUUID();
  await store.change((records) => {
    records.sessions = records.sessions.filter((session) => session.expiresAt > time.toISOString());
    records.sessions.push({ id, accountId: account.id, expiresAt: expiresAt.toISOString() });
    account.lastSignedIn = time.toISOString();
  });
  const seconds = (date: Date) => Math.floor(date.getTime() / 1000);
  const claims = { sub: account.openId, sid: id, role: account.role, iat: seconds(time), exp: seconds(expiresAt) };
  return writeToken(claims, secret);
}

function findSession({ store, secret, now }: Service, authorization: string | undefined) {
  const token = authorization?.match(/^Bearer (.+)$/)?.[1];
  const claims = token ? readToken(token, secret) : null;
  const time = now().toISOString();
  return store.records.sessions.find(({ id, expiresAt }) => id === claims?.sid && expiresAt > time);
}

/** Who asks, by the "Authorization" header; null when signed out. */
export function findCaller(service: Service, authorization: string | undefined): Account | null {
  const session = findSession(service, authorization);
  return service.store.records.accounts.find(({ id }) => id === session?.accountId) ?? null;
}

export async function signOut(service: Service, authorization: string | undefined) {
  const session = findSession(service, authorization);
  if (!session) return;
  await service.store.change((records) => {
    records.sessions = records.sessions.filter(({ id }) => id !== session.id);
  });
}

export const endAllSessions = (records: Records, account: Account) => {
  records.sessions = records.sessions.filter(({ accountId }) => accountId !== account.id);
};
