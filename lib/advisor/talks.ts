import type { inferProcedureInput } from "@trpc/server";
import { createSerialQueue } from "@/lib/async/serial";
import { listArchivedRows } from "@/lib/consultation/archive";
import type { Language } from "@/lib/i18n/tx";
import { callProcedure, queryProcedure } from "@/lib/server/call-procedure";
import { getDeviceId } from "@/lib/server/device-id";
import { isStillSignedIn } from "@/lib/session/session-store";
import { readOwn, SOLE_OWNER_UNTIL_KEY } from "@/lib/store/own-data";
import type { AppRouter } from "@/server/router";
import {
  type AdvisorConversation,
  type AdvisorHistoryEntry,
  type AdvisorMessage,
  asSaved,
  type ChatSubject,
  type ConsultationType,
  titleOf,
} from "./conversation";
import { changeEntry, isSameTalk, keepCopy, listCopies, readCopy, removeCopy } from "./device-copies";
import { isOwnRow, type OwnRows } from "./own-rows";

/** An open talk, as far as its copies need it. */
export type Talk = {
  /** By what the phone keeps it. */
  copyId: string;
  /** By what the server knows it; the same from the first save on. */
  conversationId?: string;
  /** The server's number for it, once it has one. */
  dbId?: number;
};

export type Said = {
  messages: AdvisorMessage[];
  subject: ChatSubject | null;
  consultationType: ConsultationType;
  language: Language;
};

/**
 * Saving and deleting wait for each other: the second save of a talk has to know the number that the first one got, and
 * nothing may be saved again behind its deletion.
 */
const inTurn = createSerialQueue();
/** The phone's copies don't wait for the server. */
const onPhone = createSerialQueue();

/** Talks that are gone: an answer that was on its way then must not bring them back. */
const deleted = new Set<string>();

const conversationOf = ({ messages, subject, consultationType }: Said) => ({
  childId: subject?.id,
  childName: subject?.name,
  childAge: subject?.age,
  consultationType,
  title: titleOf(messages),
  messages: asSaved(messages),
});

/** Keeps a talk on the phone, so that it outlives the app while an answer is awaited. Never fails. */
export const keepConversation = (accountId: number, talk: Talk, said: Said): Promise<void> =>
  onPhone(async () => {
    if (deleted.has(talk.copyId)) return;
    const { copyId: id, conversationId, dbId } = talk;
    const createdAt = new Date().toISOString();
    await keepCopy(accountId, { ...conversationOf(said), id, conversationId, createdAt }, dbId);
  }).catch((error) => console.error("Error saving conversation:", error));

/** Saves a talk on the phone and then with the server. Says whether the server refused it. Never fails. */
export function saveConversation(accountId: number, talk: Talk, said: Said): Promise<{ refused: boolean }> {
  const kept = keepConversation(accountId, talk, said);
  return inTurn(async () => {
    await kept;
    // The server files a talk under whoever is signed in: after another sign-in that would be the wrong account.
    if (deleted.has(talk.copyId) || !(await isStillSignedIn(accountId))) return { refused: false };
    const refused = await saveOnServer(talk, { ...conversationOf(said), language: said.language });
    await onPhone(() => changeEntry(accountId, { id: talk.copyId }, { dbId: talk.dbId })).catch(() => {});
    return { refused };
  });
}

type SavedTalk = Omit<inferProcedureInput<AppRouter["aiChat"]["saveConversationToDb"]>, "deviceId">;

/** Says whether the server refused it; without an answer nobody did. */
async function saveOnServer(talk: Talk, conversation: SavedTalk): Promise<boolean> {
  talk.conversationId ??= talk.copyId;
  try {
    const { ok, output } = await callProcedure("aiChat.saveConversationToDb", {
      ...conversation,
      conversationId: talk.conversationId,
      dbId: talk.dbId,
      deviceId: await getDeviceId(),
    });
    // The server makes a new row in place of one that is gone.
    talk.dbId = output?.dbId ?? talk.dbId;
    return !ok || output?.dbId === undefined;
  } catch (error) {
    console.error("Error saving to DB (falling back to local):", error);
    return false;
  }
}

/** The earlier talks: the server's, and among them by date what only the phone has. */
export async function listTalks(accountId: number) {
  try {
    const answer = await queryProcedure("aiChat.listConversationsFromDb", { deviceId: await getDeviceId() });
    const rows = Array.isArray(answer.output) ? answer.output.map(entryOf) : [];
    const copies = await listCopies(accountId);
    for (const copy of copies.filter(({ dbId }) => dbId === undefined)) {
      copy.dbId = await findLostRow(accountId, copy, rows, copies);
      if (copy.dbId !== undefined) await changeEntry(accountId, { id: copy.id }, { dbId: copy.dbId });
    }
    const own = await findOwnRows(accountId, copies);
    const ownRows = rows.filter((row) => isOwnRow(own, row));
    return { entries: withCopies(ownRows, copies), refused: !answer.ok, unanswered: false };
  } catch (error) {
    console.error("Error loading from DB, falling back to local:", error);
    return { entries: await listCopies(accountId), refused: false, unanswered: true };
  }
}

/** An account's talks are those that the phone has noted for it, and for the first one all from before anything was noted. */
export async function findOwnRows(accountId: number, copies?: AdvisorHistoryEntry[]): Promise<OwnRows> {
  const noted = (copies ?? (await listCopies(accountId))).flatMap(({ dbId }) => dbId ?? []);
  const until = Date.parse((await readOwn(accountId, SOLE_OWNER_UNTIL_KEY)) ?? "") || -1;
  return { numbers: [...noted, ...(await listArchivedRows())], until };
}

/**
 * Where the answer to a save was lost, the server has a talk whose number the phone doesn't know. Another account may
 * have begun one with the same words.
 */
async function findLostRow(
  accountId: number,
  copy: AdvisorHistoryEntry,
  rows: AdvisorHistoryEntry[],
  copies: AdvisorHistoryEntry[],
) {
  const alike = rows.filter(
    (row) =>
      row.title === copy.title &&
      row.childName === copy.childName &&
      row.consultationType === copy.consultationType &&
      row.messageCount <= copy.messageCount &&
      !copies.some(({ dbId }) => dbId === row.dbId),
  );
  if (alike.length === 0) return;
  const kept = await readCopy(accountId, copy);
  for (const { dbId } of alike) {
    const saved = dbId && (await readFromServer(dbId));
    if (saved && saved.messages[0]?.id === kept?.messages[0]?.id) return dbId;
  }
}

type Row = Partial<Omit<AdvisorHistoryEntry, "id">> & { dbId: number };

const entryOf = ({ dbId, title, childName, consultationType, createdAt, messageCount }: Row): AdvisorHistoryEntry => ({
  id: `db_${dbId}`,
  dbId,
  title: title ?? "",
  childName: childName ?? "",
  consultationType: consultationType ?? "child",
  createdAt: createdAt ?? "",
  messageCount: messageCount ?? 0,
});

function withCopies(rows: AdvisorHistoryEntry[], copies: AdvisorHistoryEntry[]): AdvisorHistoryEntry[] {
  const entries: AdvisorHistoryEntry[] = rows.map((row) => ({
    ...row,
    childId: copies.find((copy) => isSameTalk(row, copy))?.childId,
  }));
  for (const copy of copies) {
    if (rows.some((row) => isSameTalk(row, copy))) continue;
    const place = entries.findIndex(({ createdAt }) => Date.parse(createdAt) < Date.parse(copy.createdAt));
    entries.splice(place < 0 ? entries.length : place, 0, copy);
  }
  return entries;
}

/**
 * What was said in an earlier talk, from the server, else from the phone; null when neither has it. What was said while
 * the server couldn't be reached stands in the phone's copy alone.
 */
export async function readTalk(
  accountId: number,
  entry: Pick<AdvisorHistoryEntry, "id" | "dbId">,
): Promise<Partial<AdvisorConversation> | null> {
  const copy = await readCopy(accountId, entry);
  const saved = entry.dbId === undefined ? null : await readFromServer(entry.dbId);
  if (!saved) return copy;
  return copy && copy.messages.length > saved.messages.length ? { ...saved, messages: copy.messages } : saved;
}

async function readFromServer(dbId: number) {
  try {
    const { output } = await callProcedure("aiChat.getConversationFromDb", { dbId, deviceId: await getDeviceId() });
    return Array.isArray(output?.messages) ? (output as Omit<AdvisorConversation, "id">) : null;
  } catch (error) {
    console.error("Error loading from DB, falling back to local:", error);
    return null;
  }
}

/** Deletes an earlier talk. False when the server still has it; then the phone's copy stays too. Never fails. */
export const deleteTalk = (accountId: number, entry: AdvisorHistoryEntry): Promise<boolean> =>
  inTurn(async () => {
    try {
      // A talk that was only on the phone when it was listed may have reached the server since.
      const copy = (await listCopies(accountId)).find((kept) => isSameTalk(kept, entry));
      const dbId = entry.dbId ?? copy?.dbId;
      if (dbId !== undefined) {
        const answer = await callProcedure("aiChat.deleteConversationFromDb", { dbId, deviceId: await getDeviceId() });
        if (!answer.ok) return false;
      }
      for (const id of [entry.id, copy?.id]) if (id) deleted.add(id);
      await onPhone(() => removeCopy(accountId, { id: entry.id, dbId }));
      return true;
    } catch (error) {
      console.error("Error deleting conversation:", error);
      return false;
    }
  });
