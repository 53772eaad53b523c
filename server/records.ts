import type { Child, LocationSettings, ServerCopy } from "@/lib/app-state/types";
import type { Language, Texts } from "@/lib/i18n/tx";

/** What a phone sends of its record. Its permissions and its coordinates stay on the phone. */
export type ProfileData = Omit<ServerCopy, "permissionsSetupCompleted" | "locationSettings"> & {
  locationSettings: Omit<LocationSettings, "latitude" | "longitude">;
};

export type Gender = "man" | "vrouw";
export type Role = "user" | "parent" | "specialist" | "moderator" | "admin" | "super_admin";

export type Account = {
  id: number;
  openId: string;
  email: string;
  firstName: string;
  lastName: string;
  language: Language;
  /** The highest of `roles`. */
  role: Role;
  /** All that the account is; absent while it is no more than a user. */
  roles?: string[];
  loginMethod: "email" | "google";
  /** Salt and hash; absent for an account that only signs in with Google. */
  password?: string;
  emailVerified: boolean;
  /** How a second factor is asked for: a mailed code, or one of an authenticator app. */
  secondFactor?: "email" | "app";
  gender?: Gender;
  publicId?: string;
  createdAt?: string;
  lastSignedIn: string;
  place?: { lat: string; lng: string; city: string };
  /** Whether a husband lets his wives know each other's names, and lets them talk. */
  showsCoWives?: boolean;
  coWivesMayTalk?: boolean;
  /** Children that this account removed: a partner's copy must not bring them back. */
  removedChildren: Pick<Child, "name" | "birthDate" | "motherId" | "fatherId">[];
};

export type Session = {
  id: string;
  accountId: number;
  /** The role that its token names. */
  role?: Role;
  expiresAt: string;
  /** The address of the phone on which it runs, once the phone takes notifications. */
  pushToken?: string;
};

/** A spouse link: asked for by one, and good once the other has confirmed it. */
export type Partnership = {
  id: number;
  senderId: number;
  recipientId: number;
  confirmed: boolean;
  /** The day on which it was confirmed, in UTC; absent where that was never noted. */
  since?: string;
  /** The marriage has ended. The two stay in touch over the children that they share. */
  dissolved?: boolean;
  /** How far the wife has come with reading her husband's profile. He may always read hers. */
  profileAccess?: "asked" | "granted" | "declined";
  /** What the father lets her change; she may do what isn't false. */
  permissions?: Permissions;
};

export type Permissions = { canEditChildren?: boolean; canManageGoals?: boolean };

export type ChatMessage = {
  id: number;
  senderId: number;
  recipientId: number;
  type: "text" | "link_request" | "notification" | "activity_update" | "environment_update" | "consultation_share";
  /** What the server itself writes, each reads in their own language. */
  content: string | Texts;
  createdAt: string;
  isRead: boolean;
};

/** Everything that the server keeps. A part added later starts empty; a field added to an entry has to be optional. */
export type Records = {
  accounts: Account[];
  /** Their numbers are never given out again: what others keep may still name them. */
  deletedAccounts: { id: number }[];
  sessions: Session[];
  /** By account id. */
  profiles: Record<string, ProfileData>;
  partnerships: Partnership[];
  messages: ChatMessage[];
  /** What the groups keep for themselves, by its name: see `keep`. */
  kept: Record<string, object>;
  /** The same by account id, which goes when the account goes: see `keepPerAccount`. */
  keptPerAccount: Record<string, Record<string, object>>;
};

export const emptyRecords = (): Records => ({
  accounts: [],
  deletedAccounts: [],
  sessions: [],
  profiles: {},
  partnerships: [],
  messages: [],
  kept: {},
  keptPerAccount: {},
});

/** A group's own part of the records: `const mosques = keep<Mosque[]>("mosques", [])`, then `mosques(records)`. */
export const keep =
  <T extends object>(name: string, empty: T) =>
  ({ kept }: Records): T => {
    kept[name] ??= structuredClone(empty);
    return kept[name] as T;
  };

/** One for each account: `const notes = keepPerAccount<Note[]>("notes", [])`, then `notes(records, account)`. */
export const keepPerAccount =
  <T extends object>(name: string, empty: T) =>
  ({ keptPerAccount }: Records, { id }: Pick<Account, "id">): T => {
    keptPerAccount[id] ??= {};
    keptPerAccount[id][name] ??= structuredClone(empty);
    return keptPerAccount[id][name] as T;
  };

/** Keeps of a stored list what passes. */
export const keepOnly = <T>(list: T[], stays: (item: T) => boolean) =>
  list.splice(0, list.length, ...list.filter(stays));

/** The next free number for a list whose entries are numbered. */
export const nextId = (list: { id: number }[]) => Math.max(0, ...list.map(({ id }) => id)) + 1;
