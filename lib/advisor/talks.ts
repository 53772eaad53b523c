import type { inferProcedureInput } from "@trpc/server";
import { createSerialQueue } from "@/lib/async/serial";
import type { Language } from "@/lib/i18n/tx";
import { callProcedure, queryProcedure } from "@/lib/server/call-procedure";
import { getDeviceId } from "@/lib/server/device-id";
import { isStillSignedIn } from "@/lib/session/session-store";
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
import { isSameTalk, keepCopy, listCopies, readCopy, removeCopy } from "./device-copies";

/** An open talk, as far as its copies need it. */
export type Talk = {
  /** By what the phone keeps it; the same from the first save on. */
  copyId: string;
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

/** Saves a talk with the server and on the phone. Says whether the server refused it. Never fails. */
export const saveConversation = (accountId: number, talk: Talk, said: Said): Promise<{ refused: boolean }> =>
  inTurn(async () => {
    const { subject, consultationType, language } = said;
    const messages = asSaved(said.messages);
    const about = { childId: subject?.id, childName: subject?.name, childAge: subject?.age };
    const conversation = { ...about, consultationType, title: titleOf(said.messages), messages };
    // The server would give it to whoever has signed in since.
    const refused = (await isStillSignedIn(accountId)) && (await saveOnServer(talk, { ...conversation, language }));
    try {
      const createdAt = new Date().toISOString();
      await keepCopy(accountId, { ...conversation, id: talk.copyId, createdAt }, talk.dbId);
    } catch (error) {
      console.error("Error saving conversation:", error);
    }
    return { refused };
  });

type SavedTalk = Omit<inferProcedureInput<AppRouter["aiChat"]["saveConversationToDb"]>, "deviceId">;

/** Says whether the server refused it; without an answer nobody did. */
async function saveOnServer(talk: Talk, conversation: SavedTalk): Promise<boolean> {
  try {
    const { ok, output } = await callProcedure("aiChat.saveConversationToDb", {
      ...conversation,
      conversationId: talk.copyId,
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
  const copies = await listCopies(accountId);
  try {
    const answer = await queryProcedure("aiChat.listConversationsFromDb", { deviceId: await getDeviceId() });
    const rows = Array.isArray(answer.output) ? answer.output.map(entryOf) : [];
    return { entries: withCopies(rows, copies), refused: !answer.ok };
  } catch (error) {
    console.error("Error loading from DB, falling back to local:", error);
    return { entries: copies, refused: false };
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
  const entries = [...rows];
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
      await removeCopy(accountId, { id: entry.id, dbId });
      return true;
    } catch (error) {
      console.error("Error deleting conversation:", error);
      return false;
    }
  });
