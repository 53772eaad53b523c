import { createStore } from "@/lib/store/create-store";
import type { Clock, SyncServer } from "./account-record";
import type { Action } from "./actions";
import { isSameChild } from "./child-ids";
import { locationSettingsForSync, locationSettingsFromServer } from "./location-settings";
import { createRecordKeeper } from "./record-keeper";
import { type AppState, type Child, type ChildIssue, defaultAppState, type LocationSettings } from "./types";

export const aChild = (name: string, more: Partial<Child> = {}): Child => ({
  id: name.toLowerCase(),
  name,
  birthDate: "2019-04-03",
  gender: "",
  profileCompleted: false,
  laterInvullen: false,
  parentId: "Amina",
  ...more,
});

export const anIssue = (description: string, childId: string, more: Partial<ChildIssue> = {}): ChildIssue => ({
  id: description.toLowerCase(),
  childId,
  description,
  treatmentPlan: "",
  createdAt: "2026-03-01T08:00:00.000Z",
  resolved: false,
  analyticalQA: [],
  ...more,
});

export const aFamily = (...children: string[]): AppState => ({
  ...defaultAppState,
  onboardingCompleted: true,
  children: children.map((name) => aChild(name)),
});

/** Lets all that needs no time happen. */
const settle = async () => {
  for (let turn = 0; turn < 5; turn++) await new Promise(setImmediate);
};

/** Time that only passes when the test says so. */
export function createTestClock() {
  let now = Date.parse("2026-03-01T08:00:00Z");
  let timers: { at: number; run: () => void }[] = [];
  const clock: Clock = {
    now: () => new Date(now),
    after(ms, run) {
      const timer = { at: now + ms, run };
      timers.push(timer);
      return () => {
        timers = timers.filter((other) => other !== timer);
      };
    },
  };
  async function pass(ms: number) {
    const end = now + ms;
    await settle();
    for (;;) {
      const [next] = timers.filter(({ at }) => at <= end).sort((one, other) => one.at - other.at);
      if (!next) break;
      timers = timers.filter((timer) => timer !== next);
      now = next.at;
      next.run();
      await settle();
    }
    now = end;
  }
  return { ...clock, pass };
}

export type TestClock = ReturnType<typeof createTestClock>;

/** Keeps a record for each account, as JSON, and breaks where the test wants it to. */
export function createTestServer(clock: TestClock) {
  const records = new Map<number, string>();
  const requests: string[] = [];
  const server = {
    requests,
    reads: true,
    saves: true,
    /** What the linked partner's record adds at the next partner sync. */
    partner: null as ((record: AppState) => AppState) | null,
    /** How long the next request and its answer travel. */
    travel: () => 0,
    holds: (userId: number): AppState => JSON.parse(records.get(userId) ?? "null") ?? defaultAppState,
    keep: (userId: number, record: AppState) => void records.set(userId, JSON.stringify(record)),

    /** The server as a phone with this session sees it. */
    seenBy: (sessionOf: () => number | null): SyncServer => {
      async function request<T>(name: string, works: () => boolean, run: (userId: number) => T, failure: T) {
        const userId = sessionOf();
        if (userId === null) return failure;
        requests.push(name);
        await travelled();
        if (!works()) return failure;
        const answer = run(userId);
        await travelled();
        return works() ? answer : failure;
      }
      const travelled = () => {
        const ms = server.travel();
        return ms > 0 ? new Promise<void>((arrive) => clock.after(ms, arrive)) : undefined;
      };
      return {
        syncFromServer: (location) =>
          request<AppState | null | "unread">(
            "read",
            () => server.reads,
            (userId) => {
              const record = server.holds(userId);
              const locationSettings = locationSettingsFromServer(record.locationSettings, location);
              return record.onboardingCompleted
                ? { ...record, locationSettings, permissionsSetupCompleted: false }
                : null;
            },
            "unread",
          ),
        syncToServer: (record) =>
          request(
            "save",
            () => server.saves,
            (userId) => {
              const locationSettings = locationSettingsForSync(record.locationSettings) as LocationSettings;
              server.keep(userId, { ...record, locationSettings });
              return true;
            },
            false,
          ),
        autoSyncWithPartner: () =>
          request(
            "partner sync",
            () => server.saves,
            (userId) => {
              if (!server.partner) return { changed: false };
              server.keep(userId, server.partner(server.holds(userId)));
              server.partner = null;
              return { changed: true, details: {} };
            },
            null,
          ),
        deleteChildOnServer: (removed) =>
          request(
            `delete ${removed.name}`,
            () => server.saves,
            (userId) => {
              const record = server.holds(userId);
              server.keep(userId, {
                ...record,
                children: record.children.filter((child) => !isSameChild(child, removed)),
              });
            },
            undefined,
          ),
      };
    },
  };
  return server;
}

export type TestServer = ReturnType<typeof createTestServer>;

/** A phone whose app can be closed at any moment: what its store holds stays. */
export function createTestPhone(clock: TestClock, server: TestServer) {
  const items = new Map<string, string>();
  const phone = {
    items,
    storeWorks: true,
    /** The app is closed after so many more writes. */
    writesLeft: Number.POSITIVE_INFINITY,
    session: null as number | null,
    keeper: null as unknown as ReturnType<typeof createRecordKeeper>,
    state: () => phone.keeper.getKept().state,
    change: (action: Action) => phone.keeper.change(action),

    /** Starts the app anew; whatever the last run had under way stops. */
    start() {
      const run = {};
      current = run;
      const unlessClosed = <T>(job: () => T) => (current === run ? job() : new Promise<never>(() => {}));
      const write = (job: () => void) =>
        unlessClosed(async () => {
          if (!phone.storeWorks) throw new Error("The store is full");
          if (phone.writesLeft-- <= 0) {
            current = null;
            return new Promise<never>(() => {});
          }
          job();
        });
      const store = createStore({
        read: (key) =>
          unlessClosed(async () => {
            if (!phone.storeWorks) throw new Error("The store can't be read");
            return items.get(key) ?? null;
          }),
        write: (key, text) => write(() => void items.set(key, text)),
        remove: (key) => write(() => void items.delete(key)),
        keys: async () => [...items.keys()],
      });
      phone.keeper = createRecordKeeper({
        store,
        clock,
        server: server.seenBy(() => (current === run ? phone.session : null)),
        signedInUser: async () => phone.session,
      });
      return phone.keeper.start();
    },
    signIn(userId: number) {
      phone.session = userId;
      return phone.keeper.rehydrateFromServer();
    },
    async signOut() {
      await phone.keeper.resetState();
      phone.session = null;
    },
  };
  let current: object | null = null;
  return phone;
}
