import { randomUUID } from "node:crypto";
import { DAY_MS } from "@/constants/time";
import { type Texts, tx } from "@/lib/i18n/tx";
import { findCity } from "@/lib/location/places";
import { hasTrait } from "./plain-service";
import { type Account, nextId, type Records } from "./records";
import type { Service } from "./service";
import { inSeconds, readToken, writeToken } from "./tokens";

/** What the authenticator app of every account with that factor shows. */
export const AUTHENTICATOR_CODE = "246810";

const SESSION_DAYS = 365;

export const findAccount = ({ accounts }: Records, email: string) =>
  accounts.find((account) => account.email === email);

export const displayName = ({ firstName, lastName }: Account) => `${firstName} ${lastName}`.trim();

/** Where an account's family lives, by the names of our own table where that knows the city; else empty. */
export function placeOf({ profiles }: Records, { id, place }: Account): { city: string; country: string } {
  const { locationSettings, parentProfile } = profiles[id] ?? {};
  const city = locationSettings?.manualCity || locationSettings?.city || parentProfile?.city || place?.city || "";
  const listed = findCity(city);
  if (listed) return { city: listed.name, country: listed.country };
  return { city, country: locationSettings?.country || parentProfile?.country || "" };
}

/** What the server says to this account, in its language. */
export const textFor = ({ language }: Pick<Account, "language">, texts: Texts) => tx(language, ...texts);

/** The code by which others find the account: a sequence number and the birth date. */
export const publicIdFor = ({ id }: Account, birthDate: string) =>
  `V${String(id).padStart(4, "0")}-${birthDate.replaceAll("-", "")}`;

type NewAccount = Pick<Account, "email" | "firstName" | "lastName" | "language" | "loginMethod"> & Partial<Account>;

export function addAccount({ accounts, deletedAccounts }: Records, fields: NewAccount, now: Date): Account {
  const account: Account = {
    id: nextId([...accounts, ...deletedAccounts]),
    openId: randomUUID(),
    role: "user",
    emailVerified: false,
    createdAt: now.toISOString(),
    lastSignedIn: now.toISOString(),
    removedChildren: [],
    ...fields,
  };
  accounts.push(account);
  return account;
}

/** Removes an account with all that is its own. Others keep their children, and what they wrote. */
export function deleteAccount(records: Records, { id }: Account) {
  records.deletedAccounts.push({ id });
  records.accounts = records.accounts.filter((account) => account.id !== id);
  records.sessions = records.sessions.filter(({ accountId }) => accountId !== id);
  records.partnerships = records.partnerships.filter((link) => link.senderId !== id && link.recipientId !== id);
  records.messages = records.messages.filter(({ senderId }) => senderId !== id);
  delete records.profiles[id];
  delete records.keptPerAccount[id];
}

type SessionClaims = { sub: string; sid: string; role: string; iat: number; exp: number };

/** Starts a session and gives its token. */
export async function startSession({ store, secret, now }: Service, account: Account): Promise<string> {
  const time = now();
  const ends = new Date(time.getTime() + SESSION_DAYS * DAY_MS);
  const session = { id: randomUUID(), accountId: account.id, role: account.role, expiresAt: ends.toISOString() };
  const current = store.records.sessions.filter(({ expiresAt }) => expiresAt > time.toISOString());
  store.records.sessions = [...current, session];
  account.lastSignedIn = time.toISOString();
  await store.save();
  const claims = { sub: account.openId, sid: session.id, role: account.role };
  return writeToken<SessionClaims>({ ...claims, iat: inSeconds(time), exp: inSeconds(ends) }, secret);
}

export function findSession({ store, secret, now }: Service, authorization = "") {
  const token = authorization.match(/^Bearer (.+)$/)?.[1];
  const claims = token ? readToken<SessionClaims>(token, secret, now()) : null;
  return store.records.sessions.find(({ id }) => id === claims?.sid);
}

/** Who asks, by the "Authorization" header; null when signed out. */
export function findCaller(service: Service, authorization?: string): Account | null {
  const session = findSession(service, authorization);
  return service.store.records.accounts.find(({ id }) => id === session?.accountId) ?? null;
}

export async function endSession(service: Service, authorization?: string) {
  const session = findSession(service, authorization);
  if (!session) return;
  const { records, save } = service.store;
  // The app's own service may go on sending the account's notifications to this phone: its address stays.
  if (hasTrait(service, "effects") && session.pushToken) session.id = randomUUID();
  else records.sessions = records.sessions.filter(({ id }) => id !== session.id);
  await save();
}
