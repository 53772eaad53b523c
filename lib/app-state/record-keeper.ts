import { createSerialQueue } from "@/lib/async/serial";
import { type Contents, openAccountRecord, type Surroundings } from "./account-record";
import { type Action, completeOnboarding, removeChild } from "./actions";
import { isOnboardingDone, isProfileComplete, pruneEmptyPlaceholderChildren } from "./completeness";
import { type LoadOptions, readAppState, type StoredState } from "./device-store";
import { newNotes, notesOfClearing } from "./sync-notes";
import { addSyncReport } from "./sync-reports";
import { type AppState, defaultAppState } from "./types";

const SEND_LIMIT_MS = 5000;
const MOST_LOOKS = 3;
/** A phone's store that can't be read is tried again. */
const REREAD_MS = 5000;

export type ShownState = {
  state: AppState;
  /** Whose record it is. */
  userId: number | null;
  /** Until the record is known: from the phone, or from the server when the phone holds no finished one. */
  loading: boolean;
  /** The server's copy wasn't read yet: an unfinished record may turn out to be a finished one. */
  restoring: boolean;
  /** Reading it has failed, and is tried again. */
  restoreFailed: boolean;
};

/** Nothing may be written or sent before the phone's store has been read. */
const unread = (): Contents => ({ state: defaultAppState, notes: newNotes(), locked: true });

/** Keeps the record of whoever is signed in. Each account has a record of its own, so none can flow into another's. */
export function createRecordKeeper(surroundings: Surroundings) {
  const { store, clock, signedInUser } = surroundings;
  const listeners = new Set<() => void>();
  const inTurn = createSerialQueue();
  let switching: Promise<unknown> | null = null;
  let cancelReread = () => {};
  const lastSaves = new Map<number | null, Promise<boolean>>();
  let account = open(null, unread());
  let started: Promise<void> | null = null;
  let loading = true;
  let firstRead: { isOver: boolean } | null = null;
  let shown: ShownState = { state: defaultAppState, userId: null, loading, restoring: false, restoreFailed: false };

  function tell() {
    const { userId } = account;
    const state = account.state();
    const isNobody = userId === null && !account.locked;
    const isKnown = account.wasServerRead() || isOnboardingDone(state) || (isNobody && firstRead?.isOver);
    const restoring = firstRead !== null && !isKnown;
    const next: ShownState = {
      state,
      userId,
      loading,
      restoring,
      restoreFailed: restoring && firstRead?.isOver === true,
    };
    if (Object.entries(next).every(([name, value]) => value === shown[name as keyof ShownState])) return;
    shown = next;
    for (const listener of listeners) listener();
  }

  function open(userId: number | null, contents: Contents) {
    return openAccountRecord(userId, contents, surroundings, lastSaves, tell);
  }

  function show(userId: number | null, contents: Contents) {
    account.close();
    account = open(userId, contents);
    tell();
  }

  /** Changes made meanwhile wait, so that they land in the right record. */
  async function switchAccount(job: () => Promise<void>) {
    const run = inTurn(job);
    const over = run.catch(() => {});
    switching = over;
    await run.finally(() => {
      if (switching === over) switching = null;
    });
  }

  /** Reads the record once, however often it is called. */
  function start() {
    started ??= hydrate();
    return started;
  }

  /** The record that a change belongs to. One that couldn't be found or read at the start is looked up again. */
  async function currentAccount() {
    start();
    while (switching) await switching;
    if (account.locked || account.userId === null) {
      enterAccount().catch(() => {});
      while (switching) await switching;
    }
    return account;
  }

  /** `userId` says for whose record it is meant: nothing that comes late, such as a position, lands in another one. */
  async function change(action: Action, userId: number | null = null): Promise<boolean> {
    const mine = await currentAccount();
    return userId !== null && userId !== mine.userId ? false : mine.change(action);
  }

  /** Opens the record of whoever is signed in, unless it is open already. */
  const enterAccount = ({ atStart = false } = {}) =>
    switchAccount(async () => {
      const userId = await signedInUser();
      const isOther = userId !== account.userId;
      if (!isOther && !account.locked) return;
      if (isOther) {
        await account.keep();
        show(userId, unread());
      }
      const contents = await readContents(userId, { migrateLegacy: atStart || !isOther });
      cancelReread();
      if (contents.locked) {
        cancelReread = clock.after(REREAD_MS, () => resume());
        return;
      }
      const { waiting } = account;
      show(userId, contents);
      for (const action of waiting) await account.change(action);
      // What an earlier version left on the phone belongs to whoever was signed in then, not to who comes later.
      if (isOther && !atStart) await account.keep();
    });

  async function readContents(userId: number | null, options: LoadOptions): Promise<Contents> {
    try {
      const stored = await readAppState(userId, options, store);
      // A record without notes, as an earlier version left it, counts as never synced.
      const { syncNotes = newNotes(), ...record } = stored ?? (defaultAppState as StoredState);
      const { state, removedCount } = pruneEmptyPlaceholderChildren(record);
      return { state, notes: syncNotes, isStored: stored !== null && removedCount === 0 };
    } catch (error) {
      console.error("Failed to load app state:", error);
      return unread();
    }
  }

  /** From here on an unfinished record says nothing until the server was read. Gives the function that ends the try. */
  function beginFirstRead() {
    const mine = { isOver: false };
    firstRead = mine;
    tell();
    return () => {
      mine.isOver = true;
      tell();
    };
  }

  function endLoading() {
    loading = false;
    tell();
  }

  async function hydrate() {
    const endFirstRead = beginFirstRead();
    try {
      await enterAccount({ atStart: true }).catch((error) => {
        // The phone couldn't tell who is signed in.
        started = null;
        cancelReread = clock.after(REREAD_MS, start);
        throw error;
      });
      const mine = account;
      if (!mine.state().onboardingCompleted && isProfileComplete(mine.state())) await mine.change(completeOnboarding());
      const isFinished = mine.state().onboardingCompleted;
      // Who is halfway the onboarding, known to be new to the server, needn't wait for it.
      if (isFinished || mine.wasServerRead()) {
        endFirstRead();
        endLoading();
      }
      const isOnServer = await mine.exchange();
      if (!isFinished && isOnServer) console.log("[CloudSync] Restored state from server");
      endFirstRead();
      endLoading();
      if (isFinished) await trySync(mine);
    } catch (error) {
      console.error("Hydration failed:", error);
    } finally {
      endFirstRead();
      endLoading();
    }
  }

  /** Nobody waits for it, or hears that it failed. */
  async function trySync(mine: typeof account) {
    try {
      const { success, merged } = await mine.syncWithPartner();
      if (success) await addSyncReport(merged);
    } catch (error) {
      console.warn("[AutoSync] Partner sync error (non-blocking):", error);
    }
  }

  /** Takes the server's copy after a sign-in, after a partner sync, and once the account has other partners. */
  async function rehydrateFromServer() {
    console.log("[AppContext] rehydrateFromServer called");
    const endFirstRead = beginFirstRead();
    try {
      await enterAccount();
      const mine = account;
      const isOnServer = await mine.exchange();
      endFirstRead();
      if (isOnServer) console.log("[AppContext] State restored from server after login");
      else if (mine.state().onboardingCompleted) console.log("[AppContext] Local state has data, using it");

      console.log("[AppContext] Attempting partner sync after login...");
      await trySync(mine);
    } catch (error) {
      console.error("[AppContext] rehydrateFromServer failed:", error);
    } finally {
      endFirstRead();
    }
  }

  /**
   * For when the user returns to the app: another phone or parent may have changed something meanwhile. True when the
   * server had a finished record.
   */
  async function resume(): Promise<boolean> {
    const mine = await currentAccount();
    return mine.exchange();
  }

  /**
   * After a sign-out: nobody's record takes the place of the account's, which stays in the phone's store. Its owner goes
   * on from there, with what is yet to be sent and what was removed.
   */
  const putRecordAway = () =>
    switchAccount(async () => {
      await account.keep();
      // A full store is tried again for as long as nobody else signs in.
      if (!account.isKept()) return;
      firstRead = null;
      show(null, unread());
    });

  /**
   * Empties the phone's record of the signed-in account, for one that is new: the server has nothing to be read. If it
   * has a copy after all, the next exchange brings that; with `everywhere` the next change replaces it, as it was `at`
   * that moment.
   */
  const resetState = ({ everywhere = false, at = clock.now() } = {}) =>
    switchAccount(async () => {
      const userId = await signedInUser();
      const locked = account.locked && account.userId === userId;
      firstRead = null;
      const notes = everywhere ? notesOfClearing(at) : { ...newNotes(), wasRead: true };
      account.close();
      account = open(userId, { state: defaultAppState, notes, locked });
      await account.keep();
      // Only now: before a sign-out, the emptied record would bring up the onboarding while the phone's store is busy.
      tell();
    });

  /**
   * True when the server has got all that was changed on this phone, after trying to send it and looking whether it is
   * still there. Ask before a sign-out, after which the rest waits for the account's return.
   */
  async function sendUnsentChanges(): Promise<boolean> {
    const mine = await currentAccount();
    if (mine.locked) return false;
    if (!mine.isUnsettled()) return true;
    // All data may have been cleared meanwhile, which is yet to be sent.
    const isSaved = () => mine === account && mine.isSaved();
    const look = async () => {
      for (let count = 0; count < MOST_LOOKS; count++) {
        await mine.exchange();
        if (mine.hasArrived()) break;
      }
      return isSaved();
    };
    // A heavy record takes long to look at.
    return inTime(look(), isSaved);
  }

  /** What the answer is after some seconds, or what is known by then. */
  const inTime = <Answer>(answer: Promise<Answer>, otherwise: () => Answer): Promise<Answer> =>
    new Promise((resolve, reject) => {
      const cancel = clock.after(SEND_LIMIT_MS, () => resolve(otherwise()));
      answer.then(resolve, reject).finally(cancel);
    });

  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    getShown: () => shown,
    start,
    resume,
    change,
    /** The server is told at once, or else the partner's data could bring the child back. */
    async removeChild(id: string, userId?: number | null) {
      const mine = await currentAccount();
      if (await change(removeChild(id), userId)) await inTime(mine.exchange(), () => false);
    },
    sendUnsentChanges,
    async syncWithPartner(partnerId?: number) {
      const mine = await currentAccount();
      return mine.syncWithPartner(partnerId);
    },
    rehydrateFromServer,
    putRecordAway,
    resetState,
  };
}
