import { createSerialQueue } from "@/lib/async/serial";
import type { Action } from "./actions";
import { addChanges, changesBetween, isEmpty, NO_CHANGES } from "./changes";
import { isSameChild } from "./child-twins";
import type * as cloudSync from "./cloud-sync";
import { type KeyValueStore, saveAppState } from "./device-store";
import { applyPartnerReplace, applyReconciledGender, mergeServerState } from "./merge";
import { type SyncNotes, saveSyncNotes } from "./sync-notes";
import type { AppState } from "./types";

/** A run of changes is sent once, when it has been quiet for so long. */
const QUIET_MS = 2000;
const FIRST_RETRY_MS = 10_000;
const LONGEST_RETRY_MS = 300_000;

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
  /** The user wants the server's copy gone as well: the next push replaces it. */
  startsOver?: boolean;
};

export type Exchange = {
  copy: "unread" | "none" | "finished";
  /** The server holds all that was changed here. */
  allSent: boolean;
};

export type AccountRecord = ReturnType<typeof openAccountRecord>;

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
  let { serverRead, unsent } = notes;
  /** Travels with a push: it counts as unsent until the server has confirmed it. */
  let sending = NO_CHANGES;
  let closed = false;
  let cancelPlanned: (() => void) | null = null;
  let retryMs = FIRST_RETRY_MS;
  const inTurn = createSerialQueue();

  const allUnsent = () => addChanges(sending, unsent);
  const hasUnsent = () => !isEmpty(allUnsent());
  /** Something is still to be read or sent. */
  const isDue = () => !(serverRead || startsOver) || hasUnsent();

  function show(next: AppState) {
    state = next;
    if (!closed) onChange();
  }

  async function keepNotes() {
    if (userId === null || locked || closed) return;
    await saveSyncNotes({ serverRead, unsent: allUnsent() }, userId, store);
  }

  /** The notes go first: a note without its change does no harm, a change without its note would never be sent. */
  async function keep() {
    await keepNotes();
    if (!locked && !closed) await saveAppState(state, userId, store);
  }

  function plan(ms: number) {
    cancelPlanned?.();
    cancelPlanned = closed ? null : clock.after(ms, () => exchange());
  }

  /** False when there was nothing to change. Ends when the phone has stored it; the server follows. */
  async function change(action: Action): Promise<boolean> {
    const next = action(state, clock.now());
    if (next === state) return false;
    unsent = addChanges(unsent, changesBetween(state, next));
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
      if (isDue() && !cancelPlanned) {
        plan(retryMs);
        retryMs = Math.min(retryMs * 2, LONGEST_RETRY_MS);
      }
      return { copy, allSent: !hasUnsent() };
    });

  async function takeOver(replace: boolean): Promise<Exchange["copy"]> {
    const copy = await server.syncFromServer(state.locationSettings);
    if (copy === "unread" || !(await isOurSession())) return "unread";
    if (!serverRead) {
      serverRead = true;
      await keepNotes();
    }
    if (!copy) return "none";
    const next =
      replace && !hasUnsent() ? applyPartnerReplace(state, copy) : mergeServerState(state, copy, allUnsent()).state;
    if (next !== state) {
      show(next);
      await keep();
    }
    return "finished";
  }

  async function send() {
    const sent = state;
    sending = allUnsent();
    unsent = NO_CHANGES;
    for (const removed of sending.removedChildren) {
      const isBack = sent.children.some((child) => isSameChild(child, removed));
      if (!isBack) await server.deleteChildOnServer(removed);
    }
    if (!(await isOurSession())) return;
    const corrections: string[] = [];
    if (!(await server.syncToServer(sent, (gender) => corrections.push(gender)))) return;
    sending = NO_CHANGES;
    startsOver = false;
    serverRead = true;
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
    wasServerRead: () => serverRead,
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
