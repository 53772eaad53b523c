import { createSerialQueue } from "@/lib/async/serial";
import type { Action } from "./actions";
import { addChanges, changesBetween, isEmpty, NO_CHANGES } from "./changes";
import { isSameChild } from "./child-twins";
import type * as cloudSync from "./cloud-sync";
import { type KeyValueStore, saveAppState } from "./device-store";
import { applyPartnerReplace, applyReconciledGender, mergeServerState } from "./merge";
import { notesAfterRead, type SyncNotes, saveSyncNotes } from "./sync-notes";
import { type AppState, defaultAppState } from "./types";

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
  /** The user wants the server's copy gone as well: the next push replaces it unread. */
  startsOver?: boolean;
};

export type Exchange = {
  /** What the server holds: "finished" when it has a record to take over. */
  copy: "unread" | "none" | "finished";
  /** The server holds all that was changed here. */
  allSent: boolean;
};

/**
 * One account's record while the app works on it. Every change is noted as unsent until the server has it. Each push
 * first takes over what the server's copy has beyond the phone's, so it never wipes what the phone hasn't seen.
 * Once closed, the record is neither written nor sent, whatever is still under way.
 */
export function openAccountRecord(
  userId: number | null,
  { state, notes, locked = false, startsOver = false }: Contents,
  { store, server, clock, signedInUser }: Surroundings,
  onChange: () => void,
) {
  /** On its way to the server: it counts as unsent until the server has confirmed it. */
  let sending = NO_CHANGES;
  let closed = false;
  let cancelPlanned: (() => void) | null = null;
  let retryMs = FIRST_RETRY_MS;
  let readAt = 0;
  const inTurn = createSerialQueue();

  const allUnsent = () => addChanges(sending, notes.unsent);
  const hasUnsent = () => !isEmpty(allUnsent());
  /** Something is still to be read or sent. */
  const isDue = () => !(notes.serverRead || startsOver) || hasUnsent();

  function show(next: AppState) {
    state = next;
    if (!closed) onChange();
  }

  /** The notes go first: a note without its change does no harm, a change without its note would never be sent. */
  async function keep() {
    if (userId !== null && !locked && !closed) await saveSyncNotes({ ...notes, unsent: allUnsent() }, userId, store);
    if (!locked && !closed) await saveAppState(state, userId, store);
  }

  function plan(ms: number) {
    cancelPlanned?.();
    cancelPlanned = closed ? null : clock.after(ms, () => exchange());
  }

  /** Ends when the phone has stored the change; the server follows. False when there was nothing to change. */
  async function change(action: Action): Promise<boolean> {
    const next = action(state, clock.now());
    if (next === state) return false;
    notes = { ...notes, unsent: addChanges(notes.unsent, changesBetween(state, next)) };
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
   * server's copy takes the place of a record that holds nothing unsent.
   */
  const exchange = ({ replace = false } = {}): Promise<Exchange> =>
    inTurn(async () => {
      cancelPlanned?.();
      cancelPlanned = null;
      if (!(await isOurSession())) return { copy: "unread", allSent: !hasUnsent() };

      const copy = startsOver ? "none" : await takeOver(replace);
      if (copy !== "unread" && hasUnsent() && !locked) await send();
      if (!isDue()) retryMs = FIRST_RETRY_MS;
      else if (!cancelPlanned) {
        plan(retryMs);
        retryMs = Math.min(retryMs * 2, LONGEST_RETRY_MS);
      }
      return { copy, allSent: !hasUnsent() };
    });

  async function takeOver(replace: boolean): Promise<Exchange["copy"]> {
    readAt = clock.now().getTime();
    const copy = await server.syncFromServer(state.locationSettings);
    if (copy === "unread" || !(await isOurSession())) return "unread";
    const [knownState, wasRead] = [state, notes.serverRead];
    notes = notesAfterRead(notes, copy ?? defaultAppState, state, clock.now());
    show(copy ? joinedWith(copy, replace) : state);
    if (state !== knownState || !wasRead) await keep();
    return copy ? "finished" : "none";
  }

  const joinedWith = (copy: AppState, replace: boolean) =>
    replace && !hasUnsent() ? applyPartnerReplace(state, copy) : mergeServerState(state, copy, allUnsent()).state;

  async function send() {
    const sent = state;
    sending = allUnsent();
    notes = { ...notes, unsent: NO_CHANGES };
    for (const removed of sending.removedChildren) {
      const isBack = sent.children.some((child) => isSameChild(child, removed));
      if (!isBack) await server.deleteChildOnServer(removed);
    }
    const isFresh = startsOver || clock.now().getTime() - readAt < FRESH_MS;
    const corrections: string[] = [];
    const isSaved =
      isFresh && (await isOurSession()) && (await server.syncToServer(sent, (gender) => corrections.push(gender)));
    if (!isSaved) return;
    const lately = [...notes.lately, { sentAt: clock.now().getTime(), changes: sending }];
    notes = { ...notes, serverRead: true, lately };
    sending = NO_CHANGES;
    startsOver = false;
    for (const gender of corrections) show(applyReconciledGender(state, gender));
    await keep();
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
    state: () => state,
    hasUnsent,
    isDue,
    wasServerRead: () => notes.serverRead,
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
