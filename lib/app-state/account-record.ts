import { SECOND_MS } from "@/constants/time";
import { createSerialQueue } from "@/lib/async/serial";
import type { Action } from "./actions";
import { latestOf } from "./change-times";
import { isSame } from "./changes";
import { isSameChild } from "./child-ids";
import type * as cloudSync from "./cloud-sync";
import { type KeyValueStore, saveAppState } from "./device-store";
import { applyReconciledGender, mergeServerState } from "./merge";
import { isSettled, notesOfMerge, type SyncNotes, settlingTime, withChanges } from "./sync-notes";
import { type AppState, defaultAppState, type ServerCopy } from "./types";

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
  /** The phone's store holds just this. */
  isStored?: boolean;
  /** The phone's store could not be read: what it holds stays untouched, and nothing takes its place. */
  locked?: boolean;
};

/**
 * One account's record while the app works on it. Each save first takes over what the server's copy has beyond the
 * phone's, so it never wipes what the phone hasn't seen. Another phone may do so between its own read and its save:
 * a little later this one looks whether all is still there.
 * Once closed, the record is neither written nor sent, whatever is still under way.
 */
export function openAccountRecord(
  userId: number | null,
  { state, notes, isStored = false, locked = false }: Contents,
  { store, server, clock, signedInUser }: Surroundings,
  /** Each account's latest save, which may still be on its way when its record is opened anew. */
  saves: Map<number | null, Promise<boolean>>,
  onChange: () => void,
) {
  let kept = isStored ? { state, notes } : null;
  /** The latest change that this phone knows of. Each is later than those before, also when the phone's clock is slow. */
  let lastMoment = latestOf(notes.changedAt);
  /** Whether the last look at the server's copy found everything in it. */
  let isConfirmed = false;
  /** Changes of a locked record, for when the phone's store can be read after all. */
  const waiting: Action[] = [];
  let closed = false;
  let cancelPlanned: (() => void) | null = null;
  let cancelRewrite: (() => void) | null = null;
  let retryMs = FIRST_RETRY_MS;
  const inTurn = createSerialQueue();

  function nextMoment() {
    lastMoment = Math.max(clock.now().getTime(), lastMoment + 1);
    return lastMoment;
  }

  function show(next: AppState, nextNotes = notes) {
    if (next === state && isSame(nextNotes, notes)) return;
    state = next;
    notes = nextNotes;
    if (!closed) onChange();
  }

  /** Writes what the phone's store doesn't hold yet, and tries again when it fails. */
  async function keep() {
    if (locked || closed || (kept?.state === state && kept.notes === notes)) return;
    const now = { state, notes };
    cancelRewrite?.();
    if (await saveAppState({ ...state, syncNotes: notes }, userId, store)) kept = now;
    else if (!closed) cancelRewrite = clock.after(FIRST_RETRY_MS, keep);
  }

  function plan(ms: number) {
    cancelPlanned?.();
    cancelPlanned = closed ? null : clock.after(ms, () => exchange());
  }

  /** Ends when the phone has stored the change; the server follows. False when there was nothing to change. */
  async function change(action: Action): Promise<boolean> {
    const next = action(state, clock.now());
    if (next === state) return false;
    if (locked) waiting.push(action);
    show(next, withChanges(notes, state, next, nextMoment()));
    await keep();
    retryMs = FIRST_RETRY_MS;
    plan(QUIET_MS);
    return true;
  }

  /** Under another session, answers would bring another family's data and requests would take ours there. */
  const isOurSession = async () => (await readSession()) === "ours";

  async function readSession() {
    const user = await signedInUser().catch(() => "unread" as const);
    if (user === "unread" && !closed) return user;
    return userId !== null && user === userId && !closed ? "ours" : "other";
  }

  /**
   * Takes over what the server's copy has beyond the phone's, then sends what the server lacks. True when the server had
   * a finished record.
   */
  const exchange = (): Promise<boolean> =>
    inTurn(async () => {
      cancelPlanned?.();
      cancelPlanned = null;
      const session = locked ? "other" : await readSession();
      if (session === "unread") planNext();
      if (session !== "ours") return false;

      // Arriving late, it would undo what is sent from here.
      await saves.get(userId);
      const copy = await server.syncFromServer(state.locationSettings);
      const readAt = clock.now();
      isConfirmed = false;
      if (copy !== "unread" && (await isOurSession())) {
        const merged = mergeServerState(state, copy ?? defaultAppState, {
          ...notes,
          isSettled: isSettled(notes, state, readAt),
        });
        show(merged.state, notesOfMerge(notes, merged, readAt));
        lastMoment = Math.max(lastMoment, latestOf(notes.changedAt));
        isConfirmed = !merged.isServerBehind;
        await keep();
        if (notes.serverCopy === "behind") await send(copy, readAt);
      }
      planNext();
      return copy !== null && copy !== "unread" && copy.onboardingCompleted;
    });

  function planNext() {
    const isOpen = notes.serverCopy === "unread" || notes.serverCopy === "behind";
    // A change made meanwhile has planned its own.
    // The record may have grown a little by then.
    if (!cancelPlanned && isDue()) plan(isOpen ? retryMs : settlingTime(state) + SECOND_MS);
    retryMs = isOpen ? Math.min(retryMs * 2, LONGEST_RETRY_MS) : FIRST_RETRY_MS;
  }

  async function send(copy: ServerCopy | null, readAt: Date) {
    const sent = { ...state, changedAt: notes.changedAt };
    for (const removed of notes.removedChildren) {
      const isIn = (record: AppState | null) => record?.children.some((child) => isSameChild(child, removed));
      if (isIn(copy) && !isIn(sent) && (await isOurSession())) await server.deleteChildOnServer(removed);
    }
    const isFresh = Math.abs(clock.now().getTime() - readAt.getTime()) < FRESH_MS;
    if (!isFresh || !(await isOurSession())) return;

    let correction: string | undefined;
    const save = server.syncToServer(sent, (gender) => {
      correction = gender;
    });
    saves.set(userId, save);
    if (!(await save)) return;
    const isAll = notes.changedAt === sent.changedAt;
    show(correction ? applyReconciledGender(state, correction) : state, {
      ...notes,
      serverCopy: isAll ? "saved" : "behind",
      savedAt: clock.now().getTime(),
    });
    await keep();
  }

  /** The server merges the partner's data into its copy, so that has to hold everything of ours first. */
  const syncWithPartner = (): Promise<boolean> =>
    inTurn(async () => {
      if (["unread", "behind"].includes(notes.serverCopy) || !(await isOurSession())) return false;
      return (await server.autoSyncWithPartner())?.changed === true;
    });

  /** Something was changed here that the server doesn't hold, or that another phone may still save over. */
  const isUnsettled = () =>
    notes.serverCopy === "unread" ? Object.keys(notes.changedAt).length > 0 : notes.serverCopy !== "settled";
  const isDue = () => notes.serverCopy === "unread" || isUnsettled();

  return {
    userId,
    locked,
    waiting,
    state: () => state,
    isDue,
    isUnsettled,
    isConfirmed: () => isConfirmed && notes.serverCopy !== "behind",
    wasServerRead: () => notes.serverCopy !== "unread",
    keep,
    nextMoment,
    change,
    exchange,
    syncWithPartner,
    close() {
      closed = true;
      cancelPlanned?.();
      cancelRewrite?.();
    },
  };
}
