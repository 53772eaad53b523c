import { createSerialQueue } from "@/lib/async/serial";
import type { Action } from "./actions";
import { addChanges, changesBetween, isEmpty, NO_CHANGES } from "./changes";
import { isSameChild } from "./child-ids";
import type * as cloudSync from "./cloud-sync";
import { type KeyValueStore, saveAppState } from "./device-store";
import { applyPartnerReplace, applyReconciledGender, mergeServerState } from "./merge";
import { notesAfterRead, type SyncNotes, saveSyncNotes } from "./sync-notes";
import type { AppState, Child } from "./types";

/** A run of changes is sent once, when it has been quiet for so long. */
const QUIET_MS = 2000;
const FIRST_RETRY_MS = 5000;
const LONGEST_RETRY_MS = 300_000;
/** A phone may sleep between reading the server's copy and saving its own: then it has to read anew. */
const FRESH_MS = 30_000;

export type SyncServer = Pick<
  typeof cloudSync,
  "syncToServer" | "syncFromServer" | "autoSyncWithPartner" | "deleteChildOnServer"
>;

export type Clock = {
  now: () => Date;
  /** Runs a job later, and gives the function that calls it off. */
  after: (ms: number, run: () => void) => () => void;
};

export type Surroundings = {
  store: KeyValueStore;
  server: SyncServer;
  clock: Clock;
  /** Whose session the phone holds; null also while a sign-in or a sign-out is under way. */
  signedInUser: () => Promise<number | null>;
};

export type Contents = {
  state: AppState;
  notes: SyncNotes;
  /** The phone's store could not be read: what it holds stays untouched, and nothing is sent in its place. */
  locked?: boolean;
};

/**
 * One account's record while the app works on it. Every change is noted as unsent until the server has it. Each push
 * first takes over what the server's copy has beyond the phone's, so it never wipes what the phone hasn't seen.
 * Once closed, the record is neither written nor sent, whatever is still under way.
 */
export function openAccountRecord(
  userId: number | null,
  { state, notes, locked = false }: Contents,
  { store, server, clock, signedInUser }: Surroundings,
  onChange: () => void,
) {
  /** What was changed since the push under way took its copy of the record. */
  let changedSince = NO_CHANGES;
  /** Changes of a locked record, for when the phone's store can be read after all. */
  const waiting: Action[] = [];
  let closed = false;
  let cancelPlanned: (() => void) | null = null;
  let retryMs = FIRST_RETRY_MS;
  const inTurn = createSerialQueue();

  const hasUnsent = () => notes.serverCopy === "unwanted" || !isEmpty(notes.unsent);
  /** Something is still to be read or sent. */
  const isDue = () => notes.serverCopy === "unread" || hasUnsent();

  function show(next: AppState) {
    state = next;
    if (!closed) onChange();
  }

  /**
   * The notes go first: a note without its change does no harm, a change without its note would never be sent. Both
   * are those of one moment, for more changes may come between the two writes.
   */
  async function keep() {
    if (locked || closed) return;
    const kept = state;
    try {
      if (userId !== null) await saveSyncNotes(notes, userId, store);
    } catch (error) {
      console.error("Failed to save app state:", error);
      return;
    }
    if (!closed) await saveAppState(kept, userId, store);
  }

  function plan(ms: number) {
    cancelPlanned?.();
    cancelPlanned = closed ? null : clock.after(ms, () => exchange());
  }

  /** Ends when the phone has stored the change; the server follows. False when there was nothing to change. */
  async function change(action: Action): Promise<boolean> {
    const next = action(state, clock.now());
    if (next === state) return false;
    const changes = changesBetween(state, next);
    notes = { ...notes, unsent: addChanges(notes.unsent, changes) };
    changedSince = addChanges(changedSince, changes);
    if (locked) waiting.push(action);
    show(next);
    await keep();
    retryMs = FIRST_RETRY_MS;
    plan(QUIET_MS);
    return true;
  }

  /** Under another session, answers would bring another family's data and requests would take ours there. */
  const isOurSession = async () => userId !== null && (await signedInUser().catch(() => null)) === userId && !closed;

  /**
   * Takes over what the server's copy has beyond the phone's, then sends what the server lacks. With `replace`, the
   * server's copy takes the place of a record that holds nothing unsent, so what was removed elsewhere goes here too.
   * True when the server had a finished record.
   */
  const exchange = ({ replace = false } = {}): Promise<boolean> =>
    inTurn(async () => {
      cancelPlanned?.();
      cancelPlanned = null;
      if (!(await isOurSession())) return false;

      const readAt = clock.now();
      const copy = notes.serverCopy === "unwanted" ? null : await takeOver(replace);
      if (copy !== "unread" && hasUnsent() && !locked) await send(readAt, copy?.children ?? []);
      if (!isDue()) retryMs = FIRST_RETRY_MS;
      else if (!cancelPlanned) {
        plan(retryMs);
        retryMs = Math.min(retryMs * 2, LONGEST_RETRY_MS);
      }
      return copy !== null && copy !== "unread";
    });

  async function takeOver(replace: boolean) {
    const copy = await server.syncFromServer(state.locationSettings);
    if (copy === "unread" || !(await isOurSession())) return "unread";
    notes = notesAfterRead(notes, copy, state, clock.now());
    if (copy && replace && !hasUnsent()) show(applyPartnerReplace(state, copy));
    else if (copy) show(mergeServerState(state, copy, notes.unsent).state);
    await keep();
    return copy;
  }

  async function send(readAt: Date, childrenThere: Child[]) {
    const sent = state;
    const changes = notes.unsent;
    changedSince = NO_CHANGES;
    for (const removed of changes.removedChildren) {
      const isBack = sent.children.some((child) => isSameChild(child, removed));
      if (!isBack && (await isOurSession())) await server.deleteChildOnServer(removed);
    }
    const isFresh = Math.abs(clock.now().getTime() - readAt.getTime()) < FRESH_MS;
    if (!isFresh || !(await isOurSession())) return;

    let correction: string | undefined;
    const isSaved = await server.syncToServer(sent, (gender) => {
      correction = gender;
    });
    if (!isSaved) return;
    const lately = [...notes.lately, { sentAt: clock.now().getTime(), changes }];
    notes = { serverCopy: "read", unsent: changedSince, lately };
    if (correction) show(applyReconciledGender(state, correction));
    await keep();

    // A child whose name or birth date was corrected would come back from the partner's data as it was before.
    const isKnown = (child: Child) =>
      [...sent.children, ...changes.removedChildren].some((other) => isSameChild(other, child));
    for (const former of childrenThere) {
      if (!isKnown(former) && (await isOurSession())) await server.deleteChildOnServer(former);
    }
  }

  /** The server merges the partner's data into its copy, so that has to hold everything of ours first. */
  const syncWithPartner = (): Promise<boolean> =>
    inTurn(async () => {
      if (hasUnsent() || !(await isOurSession())) return false;
      return (await server.autoSyncWithPartner())?.changed === true;
    });

  return {
    userId,
    locked,
    waiting,
    state: () => state,
    hasUnsent,
    isDue,
    wasServerRead: () => notes.serverCopy !== "unread",
    keep,
    change,
    exchange,
    syncWithPartner,
    close() {
      closed = true;
      cancelPlanned?.();
    },
  };
}
