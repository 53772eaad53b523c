import { updateOwn } from "@/lib/store/own-data";
import { readOwnRecord, updateOwnList, writeOwnRecord } from "@/lib/store/own-records";
import { getAllKeys } from "@/platform/store";
import type { AdvisorConversation, AdvisorHistoryEntry } from "./conversation";

const INDEX_KEY = "ai_chat_history_index";
const COPY = "ai_chat_conv_";
const copyKey = (id: string) => `${COPY}${id}` as const;

type KnownTalk = Pick<AdvisorHistoryEntry, "id" | "dbId">;

/** A talk may be known by its own id, and by the number that the server gave it. */
export const isSameTalk = (one: KnownTalk, other: KnownTalk) =>
  one.id === other.id || (one.dbId !== undefined && one.dbId === other.dbId);

/** What this account's talks on the phone are, the one that was saved last first. */
export async function listCopies(accountId: number): Promise<AdvisorHistoryEntry[]> {
  const index = (await readOwnRecord<AdvisorHistoryEntry[]>(INDEX_KEY, accountId)) ?? [];
  const missing = await findMissing(accountId, index);
  if (missing.length === 0) return index;
  return changeIndex(accountId, (entries) =>
    [...entries, ...missing.filter(({ id }) => !entries.some((entry) => entry.id === id))].sort(
      (one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt),
    ),
  );
}

const changeIndex = (accountId: number, change: (entries: AdvisorHistoryEntry[]) => AdvisorHistoryEntry[]) =>
  updateOwnList(INDEX_KEY, accountId, change);

/** Earlier versions kept talks without an index. */
async function findMissing(accountId: number, index: AdvisorHistoryEntry[]): Promise<AdvisorHistoryEntry[]> {
  const ids = (await getAllKeys()).flatMap((key) => (key.startsWith(COPY) ? key.slice(COPY.length) : []));
  const unknown = ids.filter((id) => !index.some((entry) => entry.id === id));
  const copies = await Promise.all(unknown.map((id) => readOwnRecord<AdvisorConversation>(copyKey(id), accountId)));
  return copies.flatMap((copy) =>
    copy?.messages ? entryFor(copy, Number(/^db_(\d+)$/.exec(copy.id)?.[1]) || undefined) : [],
  );
}

const entryFor = (copy: AdvisorConversation, dbId?: number): AdvisorHistoryEntry => {
  const { id, title, childId, childName = "", consultationType, createdAt, messages } = copy;
  return { id, dbId, title, childId, childName, consultationType, createdAt, messageCount: messages.length };
};

/** Keeps a talk as it is now, in place of any earlier copy. */
export async function keepCopy(accountId: number, conversation: AdvisorConversation, dbId?: number) {
  const entry = entryFor(conversation, dbId);
  await writeOwnRecord(copyKey(entry.id), accountId, conversation);
  await removeCopy(accountId, entry, entry);
}

/** Notes what has become known of a talk without a change of it. */
export const changeEntry = (accountId: number, talk: KnownTalk, change: Pick<AdvisorHistoryEntry, "dbId">) =>
  changeIndex(accountId, (entries) =>
    entries.map((entry) => (isSameTalk(entry, talk) ? { ...entry, ...change } : entry)),
  );

export async function readCopy(accountId: number, talk: KnownTalk) {
  const entry = (await listCopies(accountId)).find((copy) => isSameTalk(copy, talk));
  return readOwnRecord<AdvisorConversation>(copyKey(entry?.id ?? talk.id), accountId);
}

/** Removes every copy of a talk; `kept` takes their place, in front. */
export async function removeCopy(accountId: number, talk: KnownTalk, kept?: AdvisorHistoryEntry) {
  const gone = (await listCopies(accountId)).filter((entry) => isSameTalk(entry, talk) && entry.id !== kept?.id);
  for (const { id } of gone) await updateOwn(accountId, copyKey(id), () => null);
  await changeIndex(accountId, (entries) => [
    ...(kept ? [kept] : []),
    ...entries.filter((entry) => !isSameTalk(entry, talk)),
  ]);
}
