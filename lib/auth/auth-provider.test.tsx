import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { createQueryClient } from "@/lib/server/query-client";
import { persistQueryCache } from "@/lib/server/query-persistence";
import { LOGOUT_PENDING_KEY, SESSION_TOKEN_KEY, USER_INFO_KEY } from "@/lib/session/session-store";
import { saveDocument, savedDocuments } from "@/platform/files.web";
import * as secureStore from "@/platform/secure-store";
import * as store from "@/platform/store";
import { AuthProvider, useAuthContext } from "./auth-provider";

const AMINA = { id: 7, openId: "amina", name: "Amina", email: "amina@mail.nl", loginMethod: "email" };
const QUERIES_KEY = "rq_offline_cache";
const PRIVATE_KEYS = ["@qasm_state_7", "@haid_excused_7"] as const;

const stores = { ...secureStore, ...store };
const server = jest.fn();

/** The app's sign-in as it stands right after a start. */
function open() {
  const queryClient = createQueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <AuthProvider>{children}</AuthProvider>
    </QueryClientProvider>
  );
  const { result } = renderHook(useAuthContext, { wrapper });
  return { auth: result, queryClient };
}

async function start() {
  const app = open();
  await waitFor(() => expect(app.auth.current.loading).toBe(false));
  return app;
}

async function signedIn() {
  const app = await start();
  await act(() => app.auth.current.completeTokenSignIn("fresh.token"));
  return app;
}

type Step = ["setItem" | "updateItem" | "removeItem" | "setSecret" | "removeSecret" | "getItem" | "getSecret", string];

let broken: jest.SpyInstance | undefined;
const repair = () => broken?.mockRestore();

/** From now on one step of the device's stores fails. */
function breakStep([method, brokenKey]: Step) {
  const working = stores[method] as (key: string, text?: string) => Promise<unknown>;
  broken = jest
    .spyOn(method.endsWith("Secret") ? secureStore : store, method as never)
    .mockImplementation(((key: string, text?: string) =>
      key === brokenKey ? Promise.reject(new Error("store is broken")) : working(key, text)) as never);
}

const onDevice = async () => ({
  token: await stores.getSecret(SESSION_TOKEN_KEY),
  user: JSON.parse((await stores.getSecret(USER_INFO_KEY)) ?? "null")?.name ?? null,
  pending: await stores.getItem(LOGOUT_PENDING_KEY),
});
const NOTHING = { token: null, user: null, pending: null };

beforeEach(async () => {
  repair();
  jest.useRealTimers();
  for (const key of await stores.getAllKeys()) await stores.removeItem(key);
  await stores.removeSecret(SESSION_TOKEN_KEY);
  await stores.removeSecret(USER_INFO_KEY);
  await stores.removeSecret("app_ended_sessions");
  global.fetch = server.mockReset().mockImplementation(async (address: string) => {
    const answer = address.includes("auth.me") ? { result: { data: { json: AMINA } } } : { ok: true };
    return new Response(JSON.stringify(answer));
  });
});

describe("a start", () => {
  test("needs no server to know who is signed in", async () => {
    await signedIn();
    server.mockClear();
    const { auth } = await start();
    expect([auth.current.user?.name, auth.current.isAuthenticated]).toEqual(["Amina", true]);
    expect(server).not.toHaveBeenCalled();
  });

  test.each([
    ["a user without a token is forgotten", SESSION_TOKEN_KEY, NOTHING],
    ["a token without a user signs nobody in, and stays", USER_INFO_KEY, { ...NOTHING, token: "fresh.token" }],
  ])("%s", async (_why, missing, left) => {
    await signedIn();
    await stores.removeSecret(missing);
    expect((await start()).auth.current.isAuthenticated).toBe(false);
    expect(await onDevice()).toEqual(left);
  });

  test("finishes a sign-out that was broken off", async () => {
    const { queryClient } = await signedIn();
    queryClient.setQueryData(["family"], "hers");
    await persistQueryCache(queryClient);
    for (const key of PRIVATE_KEYS) await stores.setItem(key, "private");
    await stores.setItem(LOGOUT_PENDING_KEY, "1");

    const { auth } = await start();
    expect(auth.current.isAuthenticated).toBe(false);
    expect(await onDevice()).toEqual(NOTHING);
    for (const key of [QUERIES_KEY, ...PRIVATE_KEYS] as const) expect(await stores.getItem(key)).toBeNull();
  });

  test.each<Step>([
    ["getItem", LOGOUT_PENDING_KEY],
    ["getSecret", USER_INFO_KEY],
    ["getSecret", SESSION_TOKEN_KEY],
  ])("that can't %s %s says nothing, and looks again", async (...step) => {
    await signedIn();
    breakStep(step);
    const { auth } = open();
    await waitFor(() => expect(auth.current.error?.message).toBe("store is broken"));
    expect([auth.current.isAuthenticated, auth.current.loading]).toEqual([false, true]);
    repair();
    await waitFor(() => expect(auth.current.isAuthenticated).toBe(true));
    expect(await onDevice()).toEqual({ token: "fresh.token", user: "Amina", pending: null });
  });
});

describe("signing in", () => {
  test("starts without anything of an earlier account", async () => {
    const { auth, queryClient } = await start();
    queryClient.setQueryData(["family"], "someone else's");
    await persistQueryCache(queryClient);
    await act(() => auth.current.completeTokenSignIn("fresh.token"));
    expect(auth.current.user).toMatchObject(AMINA);
    expect(await onDevice()).toEqual({ token: "fresh.token", user: "Amina", pending: null });
    expect([queryClient.getQueryData(["family"]), await stores.getItem(QUERIES_KEY)]).toEqual([undefined, null]);
  });

  test("with a token that the server refuses leaves the earlier session alone", async () => {
    const { auth, queryClient } = await signedIn();
    queryClient.setQueryData(["family"], "hers");
    server.mockResolvedValue(new Response("{}", { status: 401 }));
    await act(() => expect(auth.current.completeTokenSignIn("bad")).rejects.toThrow("Session verification failed"));
    expect([auth.current.isAuthenticated, queryClient.getQueryData(["family"])]).toEqual([true, "hers"]);
    expect(await onDevice()).toEqual({ token: "fresh.token", user: "Amina", pending: null });
  });

  test.each<[Step, string | null]>([
    [["setItem", LOGOUT_PENDING_KEY], null],
    [["setSecret", SESSION_TOKEN_KEY], "1"],
    [["setSecret", USER_INFO_KEY], "1"],
    [["removeItem", LOGOUT_PENDING_KEY], "1"],
  ])("that fails at %j leaves no half session", async (step, pending) => {
    const { auth } = await start();
    breakStep(step);
    await act(() => expect(auth.current.completeTokenSignIn("fresh.token")).rejects.toThrow("store is broken"));
    expect(auth.current.isAuthenticated).toBe(false);
    expect(await onDevice()).toEqual({ ...NOTHING, pending });

    repair();
    expect((await start()).auth.current.isAuthenticated).toBe(false);
    expect(await onDevice()).toEqual(NOTHING);
  });
});

describe("signing in while somebody is signed in, whose session has ended", () => {
  const ZAYNAB = { ...AMINA, id: 8, openId: "zaynab", name: "Zaynab" };
  const OWN = { "@calendar_events": "[1]", "@qasm_state_7": "nights" } as const;
  const found = async () => Promise.all((Object.keys(OWN) as (keyof typeof OWN)[]).map(stores.getItem));
  /** The tokens "amina" and "zaynab" are theirs. */
  beforeEach(() =>
    server.mockImplementation(async (_address: string, { headers }: { headers: Headers }) => {
      const json = headers.get("Authorization")?.includes("zaynab") ? ZAYNAB : AMINA;
      return new Response(JSON.stringify({ result: { data: { json } } }));
    }),
  );
  async function withOwnData() {
    const app = await signedIn();
    for (const [key, text] of Object.entries(OWN)) await stores.setItem(key as keyof typeof OWN, text);
    app.queryClient.setQueryData(["family"], "hers");
    return app;
  }

  test.each<[string, Step | null]>([
    ["the same user finds all as it was", null],
    ["also when the new session can't be stored", ["setSecret", SESSION_TOKEN_KEY]],
  ])("%s", async (_what, step) => {
    const { auth, queryClient } = await withOwnData();
    if (step) breakStep(step);
    await act(() => auth.current.completeTokenSignIn("amina").catch(() => {}));
    repair();
    expect([auth.current.isAuthenticated, queryClient.getQueryData(["family"])]).toEqual([true, "hers"]);
    expect(await onDevice()).toEqual({ token: step ? "fresh.token" : "amina", user: "Amina", pending: null });
    expect(await found()).toEqual(Object.values(OWN));
  });

  test("another one finds nothing of the first, who later finds even what a sign-out would have removed", async () => {
    const { auth, queryClient } = await withOwnData();
    const users: (string | null | undefined)[] = [];
    server.mockClear();
    await act(() => auth.current.completeTokenSignIn("zaynab"));
    users.push(auth.current.user?.name);
    expect([await found(), queryClient.getQueryData(["family"])]).toEqual([[null, null], undefined]);
    await act(() => auth.current.completeTokenSignIn("amina"));
    users.push(auth.current.user?.name);
    expect([users, await found()]).toEqual([["Zaynab", "Amina"], Object.values(OWN)]);
  });
});

describe("signing out", () => {
  const leavePrivateRecords = async () => {
    for (const key of [...PRIVATE_KEYS, "@haid_excused_8"] as const) await stores.setItem(key, "private");
  };
  const privateRecords = async () => (await stores.getAllKeys()).filter((key) => /qasm|haid/.test(key));

  test.each([
    ["the server agrees", () => Promise.resolve(new Response("{}"))],
    ["the server refuses", () => Promise.resolve(new Response("no", { status: 500 }))],
    ["there is no network", () => Promise.reject(new TypeError("Network request failed"))],
  ])("clears the device when %s", async (_why, answer) => {
    const { auth, queryClient } = await signedIn();
    await leavePrivateRecords();
    await stores.setItem("@share_location_with_team", "true");
    await saveDocument("Maryam.docx", "");
    queryClient.setQueryData(["family"], "hers");
    server.mockImplementation(answer);
    await act(() => auth.current.logout());

    expect(server.mock.lastCall[1].headers.get("Authorization")).toBe("Bearer fresh.token");
    expect([auth.current.isAuthenticated, queryClient.getQueryData(["family"])]).toEqual([false, undefined]);
    expect(await onDevice()).toEqual(NOTHING);
    expect(await privateRecords()).toEqual(["@haid_excused_8"]);
    expect([await stores.getItem("@share_location_with_team"), savedDocuments.size]).toEqual([null, 0]);
  });

  test("tells the server later when it couldn't be reached: until then it writes to this phone", async () => {
    const { auth } = await signedIn();
    server.mockRejectedValue(new TypeError("Network request failed"));
    await act(() => auth.current.logout());
    server.mockReset().mockImplementation(async () => new Response("{}"));
    for (const told of [["Bearer fresh.token"], []]) {
      server.mockClear();
      await start();
      const heard = () => server.mock.calls.map(([_address, { headers }]) => headers.get("Authorization"));
      await waitFor(() => expect(heard()).toEqual(told));
    }
  });

  test("waits five seconds for a server that never answers, and no longer", async () => {
    const { auth } = await signedIn();
    server.mockReturnValue(new Promise(() => {}));
    jest.useFakeTimers();
    const done = jest.fn();
    await act(async () => {
      auth.current.logout().then(done);
      await jest.advanceTimersByTimeAsync(4999);
    });
    const { leaving } = auth.current;
    expect([done.mock.calls.length, auth.current.isAuthenticated, leaving]).toEqual([0, true, true]);
    await act(() => jest.advanceTimersByTimeAsync(1));
    expect([done.mock.calls.length, auth.current.isAuthenticated, auth.current.leaving]).toEqual([1, false, false]);
  });

  test.each<[Step]>([
    [["setItem", LOGOUT_PENDING_KEY]],
    [["updateItem", "@account_data_7"]],
    [["removeItem", "@calendar_events"]],
  ])("that fails at %j, as on a full phone, changes nothing", async (step) => {
    const { auth } = await signedIn();
    await stores.setItem("@calendar_events", "[1]");
    server.mockClear();
    breakStep(step);
    await act(() => expect(auth.current.logout()).rejects.toThrow("store is broken"));
    expect(server).not.toHaveBeenCalled();
    expect(await onDevice()).toEqual({ token: "fresh.token", user: "Amina", pending: null });
    expect(await stores.getItem("@calendar_events")).toBe("[1]");
  });

  test.each<[Step]>([
    [["removeSecret", SESSION_TOKEN_KEY]],
    [["removeSecret", USER_INFO_KEY]],
    [["removeItem", LOGOUT_PENDING_KEY]],
  ])("that fails at %j is reported, and finished by the next start", async (step) => {
    const { auth } = await signedIn();
    breakStep(step);
    await act(() => expect(auth.current.logout()).rejects.toThrow("store is broken"));
    expect([auth.current.isAuthenticated, auth.current.error?.message]).toEqual([true, "store is broken"]);

    repair();
    expect((await start()).auth.current.isAuthenticated).toBe(false);
    expect(await onDevice()).toEqual(NOTHING);
  });

  test("during which the phone dies is finished by the next start, and she finds again what is hers", async () => {
    const LEFT = { "@calendar_events": "[1]", "@widget_daily_goal": "Sara prays", "@qasm_state_7": "nights" } as const;
    const keys = Object.keys(LEFT) as (keyof typeof LEFT)[];
    const found = () => Promise.all(keys.map((key) => stores.getItem(key)));
    const all = Object.values(LEFT);
    let [writes, left] = [0, 0];
    for (; left === 0; writes++) {
      const { auth } = await signedIn();
      for (const key of keys) await stores.setItem(key, LEFT[key]);
      left = writes;
      const deaths = (["setItem", "removeItem", "updateItem", "setSecret", "removeSecret"] as const).map((name) => {
        const write = stores[name] as (...input: unknown[]) => Promise<unknown>;
        const unlessDead = (...input: unknown[]) =>
          left > 0 ? [left--, write(...input)][1] : Promise.reject(new Error("the phone died"));
        return jest
          .spyOn(name.endsWith("Secret") ? secureStore : store, name as never)
          .mockImplementation(unlessDead as never);
      });
      await act(() => auth.current.logout().catch(() => {}));
      for (const death of deaths) death.mockRestore();

      const { auth: next } = await start();
      // Before it has begun, nobody has left.
      const isIn = next.current.isAuthenticated;
      expect([writes, isIn, await found()]).toEqual([writes, writes === 0, isIn ? all : [null, null, null]]);
      await act(() => next.current.completeTokenSignIn("fresh.token"));
      expect([writes, (await found())[0]]).toEqual([writes, "[1]"]);
    }
    expect(writes).toBeGreaterThan(8);
  });

  test.each(PRIVATE_KEYS)("that leaves %s behind removes it when tried again", async (key) => {
    const { auth } = await signedIn();
    await leavePrivateRecords();
    breakStep(["removeItem", key]);
    await act(() => expect(auth.current.logout()).rejects.toThrow("store is broken"));
    repair();
    await act(() => auth.current.logout());
    expect([auth.current.isAuthenticated, await privateRecords()]).toEqual([false, ["@haid_excused_8"]]);
  });
});
