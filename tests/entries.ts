import { type AppState, defaultAppState } from "@/lib/app-state/types";
import { plainAnswer } from "@/lib/server/plain-answer";
import type { TestServer } from "@/server/testing";

/** A place to pray by, as a phone keeps it. */
export const AMSTERDAM = { country: "Nederland", city: "Amsterdam", lat: 52.3676, lng: 4.9041, tz: "Europe/Amsterdam" };

/** How a phone starts: who has signed in on it, in which language, and what it has stored. */
export type StoredPhone = {
  /** The e-mail of the signed-in account; null for a phone that nobody has signed in on. */
  account?: string | null;
  language?: "nl" | "en" | "ar";
  /** More entries of the key-value store, such as the place for prayer times. */
  stored?: Record<string, string>;
  /** What the phone's copy of the family's record holds beyond, or in place of, the server's. */
  record?: Partial<AppState>;
  /** What the secure store holds, in place of a new sign-in: for a phone that is opened again. */
  secrets?: Record<string, string>;
  /** A phone just out of its box: no age, no language, nobody signed in. */
  isNew?: boolean;
};

export type Entries = { items: Record<string, string>; secrets: Record<string, string> };

/** What such a phone's two stores hold. Signing in takes no typing. */
export async function entriesOf(
  server: Pick<TestServer, "clientFor" | "signIn">,
  { account = "father@veltari.test", language = "nl", stored = {}, record, secrets, isNew = false }: StoredPhone,
): Promise<Entries> {
  if (isNew) return { items: stored, secrets: {} };
  const items: Record<string, string> = {
    "@veltari_age_gate_status": "adult",
    "@app_language": language,
    "@app_language_selected": "true",
    ...stored,
  };
  if (!account || secrets) return { items, secrets: secrets ?? {} };

  const client = await server.clientFor(account);
  const answers = await Promise.all([client.auth.me.query(), client.profile.get.query()]);
  const [user, profile] = plainAnswer(answers);
  if (!user) throw new Error(`${account} can't sign in.`);
  if (record || profile?.onboardingCompleted) {
    const known = { ...defaultAppState, ...profile, permissionsSetupCompleted: true, ...record };
    items[`tovrendel_app_state_${user.id}`] = JSON.stringify(known);
  }
  const token = await server.signIn(account);
  return { items, secrets: { app_session_token: token, "corvane-runtime-user-info": JSON.stringify(user) } };
}
