import { readOwnRecord, writeOwnRecord } from "@/lib/store/own-records";
import { readList, updateList } from "@/lib/store/records";
import { removeItem } from "@/platform/store";
import type { AdvisorConversation, AdvisorHistoryEntry } from "./conversation";

const INDEX_KEY = "ai_chat_history_index";
const copyKey = (id: string) => `ai_chat_conv_${id}` as const;

/** The index holds the talks of every account on the phone. */
type KeptEntry = AdvisorHistoryEntry & { accountId: number };

/** A talk may be known by its own id, and by the number that the server gave it. */
export const isSameTalk = (one: AdvisorHistoryEntry, other: Pick<AdvisorHistoryEntry, "id" | "dbId">) =>
  one.id === other.id || (one.dbId !== undefined && one.dbId === other.dbId);

/** What this account's talks on the phone are, the one that was saved last first. */
export const listCopies = async (accountId: number): Promise<AdvisorHistoryEntry[]> =>
  (await readList<KeptEntry>(INDEX_KEY))
    .filter((entry) => entry.accountId === accountId)
    .map(({ accountId: _, ...entry }) => entry);

/** Takes entries out of the index, with what they stand for, and may put one in front. */
async function changeIndex(accountId: number, isGone: (entry: KeptEntry) => boolean, added?: AdvisorHistoryEntry) {
  let gone: KeptEntry[] = [];
  await updateList<KeptEntry>(INDEX_KEY, (list) => {
    gone = list.filter((entry) => entry.accountId === accountId && isGone(entry));
    const others = list.filter((entry) => !gone.includes(entry));
    return added ? [{ ...added, accountId }, ...others] : others;
  });
  for (const { id } of gone) if (id !== added?.id) await removeItem(copyKey(id));
}

/** Keeps a talk as it is now, in place of any earlier copy. */
export async function keepCopy(accountId: number, conversation: AdvisorConversation, dbId?: number) {
  const { id, title, childId, childName = "", consultationType, createdAt, messages } = conversation;
  await writeOwnRecord(copyKey(id), accountId, conversation);
  const about = { title, childId, childName, consultationType };
  const entry = { id, dbId, ...about, createdAt, messageCount: messages.length };
  await changeIndex(accountId, (other) => isSameTalk(other, entry), entry);
}

/** Notes what has become known of a talk without a change of it. */
export const changeEntry = (
  accountId: number,
  talk: Pick<AdvisorHistoryEntry, "id" | "dbId">,
  change: Pick<AdvisorHistoryEntry, "dbId" | "childId">,
) =>
  updateList<KeptEntry>(INDEX_KEY, (list) =>
    list.map((entry) => (entry.accountId === accountId && isSameTalk(entry, talk) ? { ...entry, ...change } : entry)),
  );

export async function readCopy(accountId: number, talk: Pick<AdvisorHistoryEntry, "id" | "dbId">) {
  const entry = (await listCopies(accountId)).find((copy) => isSameTalk(copy, talk));
  return readOwnRecord<AdvisorConversation>(copyKey(entry?.id ?? talk.id), accountId);
}

export const removeCopy = (accountId: number, talk: Pick<AdvisorHistoryEntry, "id" | "dbId">) =>
  changeIndex(accountId, (copy) => isSameTalk(copy, talk));

/** For an account's children whose ids change: old ids and new ones. */
export async function moveCopies(newIds: Record<string, string>, accountId: number | undefined) {
  if (accountId === undefined) return;
  for (const talk of await listCopies(accountId)) {
    const copy = await readCopy(accountId, talk);
    const childId = newIds[copy?.childId ?? ""];
    if (copy && childId) await writeOwnRecord(copyKey(copy.id), accountId, { ...copy, childId });
    if (childId) await changeEntry(accountId, talk, { childId });
  }
}
