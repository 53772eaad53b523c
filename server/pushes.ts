import type { Texts } from "@/lib/i18n/tx";
import { displayName, textFor } from "./accounts";
import { type Account, type ChatMessage, keepPerAccount, type Records, type Session } from "./records";

/** A notification as the delivery service would bring it to a phone. */
export type Push = { title: string; body: string; data: Record<string, string> };

/** What went to an account's phones, oldest first. Nothing leaves this server: tests read it here. */
export const pushesTo = keepPerAccount<Push[]>("pushes", []);

/** How many of an account's phones take notifications, besides the one that a session runs on. */
export function phonesOf({ sessions }: Records, { id }: Pick<Account, "id">, besides?: Session) {
  const own = sessions.flatMap(({ accountId, pushToken }) => (accountId === id && pushToken ? pushToken : []));
  return new Set(own.filter((phone) => phone !== besides?.pushToken)).size;
}

/** Reaches whoever is signed in on a phone that takes notifications; the phone that sent it needn't hear of it. */
export function push(records: Records, to: Account, notification: Push, sender?: Session) {
  if (phonesOf(records, to, sender) > 0) pushesTo(records, to).push(notification);
}

/** Tells somebody what another one has done, in their own language. */
export const pushNews = (records: Records, from: Account, to: Account, type: string, texts: Texts) =>
  push(records, to, { title: displayName(from), body: textFor(to, texts), data: { type } });

export function pushMessage(records: Records, from: Account, to: Account, { type, content }: ChatMessage) {
  const body = typeof content === "string" ? content : textFor(to, content);
  // The app opens the messages for any other kind as well.
  const kind = type === "text" || type === "notification" ? "message" : type;
  push(records, to, { title: displayName(from), body, data: { type: kind, senderId: String(from.id) } });
}
