import { readdirSync } from "node:fs";
import path from "node:path";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Stack } from "expo-router";
import { ExpoRoot } from "expo-router/build/ExpoRoot";
import { store as routerStore } from "expo-router/build/global-state/router-store";
import { inMemoryContext } from "expo-router/build/testing-library/context-stubs";
import { type ReactElement, type ReactNode, useEffect, useState } from "react";
import { AppState } from "react-native";
import { Providers } from "@/components/shell/providers";
import { openAppRecord } from "@/lib/app-state/app-provider";
import { useEmailRedirect } from "@/lib/gate/use-email-redirect";
import { GateOpenProvider } from "@/lib/gate/use-gate";
import { createQueryClient } from "@/lib/server/query-client";
import { SESSION_TOKEN_KEY, USER_INFO_KEY } from "@/lib/session/session-store";
import { shownAlerts } from "@/platform/alert.web";
import { removeSecret, setSecret } from "@/platform/secure-store";
import { getAllKeys, getItem, removeItem, setItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";
import { type LocalServer, startLocalServer, stopServers } from "@/server/testing";
import { type Entries, entriesOf, type StoredPhone } from "./entries";

type Options = StoredPhone & {
  /** The moment at which the phone and the server stand, in the time zone of the tests: "2026-03-05T12:00". */
  at?: string;
  /** Where the screen stands, with what it is told: "/verify-email?email=a@example.com". */
  route?: string;
  /** Without it, one with the sample families. Start it first to let it fail, or to open two phones on it. */
  server?: LocalServer;
  /** No request arrives. */
  offline?: boolean;
};

let isBusy = () => false;
let endPhone: (() => void) | null = null;

afterEach(async () => {
  endPhone?.();
  endPhone = null;
  await stopServers();
  jest.useRealTimers();
});

let followRefusal = (_error: unknown) => {};

/** Leads the user where the root of the app does. */
function Refusals() {
  const redirectIfEmailUnverified = useEmailRedirect();
  useEffect(() => {
    followRefusal = redirectIfEmailUnverified;
  });
  return null;
}

/**
 * Opens a screen as the app does: with its providers, the family's record, the router, the phone's stores and the
 * development server, all in this process. `fetch` answers from that server.
 */
export async function openScreen(element: ReactNode, options: Options = {}) {
  endPhone?.();
  if (options.at) setMoment(options.at);
  const server = options.server ?? (await startLocalServer());
  const clock = createClock();
  const appRecord = openAppRecord(clock);
  const phone = {
    server,
    offline: false,
    /** Which answers get lost on their way back: what was asked arrives all the same. */
    loses: "none" as "none" | "changes" | "all",
    /** Where the router has gone. */
    route: () => routerStore.getRouteInfo().pathnameWithParams,
    /** The family's record as it stands. */
    record: () => appRecord.keeper.getShown().state,
    /** What changes the record besides the screen. */
    actions: appRecord.actionsFor(null),
  };
  await fillStores(await entriesOf(server, options));
  phone.offline = options.offline ?? false;

  let underWay = 0;
  const realFetch = globalThis.fetch;
  globalThis.fetch = (async (address: string, request?: RequestInit) => {
    if (phone.offline) throw new TypeError("Network request failed");
    underWay++;
    try {
      const answer = await orAborted(server.fetch(String(address), request), request?.signal);
      if (phone.loses === "all" || (phone.loses === "changes" && request?.method === "POST"))
        throw new TypeError("Network request failed");
      return answer;
    } finally {
      underWay--;
    }
  }) as typeof fetch;

  const queryClient = createQueryClient((error) => followRefusal(error));
  queryClient.setDefaultOptions({ queries: { ...queryClient.getDefaultOptions().queries, retryDelay: 0 } });
  // What a test holds up doesn't come by waiting for it.
  isBusy = () => Math.max(underWay, queryClient.isFetching() + queryClient.isMutating()) > server.controls.waiting;
  endPhone = () => {
    shown.unmount();
    clock.stop();
    queryClient.clear();
    jest.mocked(AppState.addEventListener).mockClear();
    globalThis.fetch = realFetch;
  };

  toShow = element;
  const layout = () => (
    <Providers queryClient={queryClient} record={appRecord}>
      <GateOpenProvider value={true}>
        <Stack screenOptions={{ headerShown: false }} />
        <Refusals />
      </GateOpenProvider>
    </Providers>
  );
  const shown = render(<ExpoRoot context={routesUnder(layout)} location={options.route ?? "/"} />);
  await settle();
  return phone;
}

/** What the phone has kept, for it to be opened again: `openScreen(…, { stored: await keptItems() })`. */
export const keptItems = async (): Promise<Record<string, string>> =>
  Object.fromEntries(await Promise.all((await getAllKeys()).map(async (key) => [key, (await getItem(key)) ?? ""])));

export const press = (name: string | RegExp, role = "button") =>
  changing(() => fireEvent.press(screen.getByRole(role, { name })));

export const choose = (name: string | RegExp) => press(name, "radio");

export const type = (label: string | RegExp, text: string) =>
  changing(() => fireEvent.changeText(screen.getByLabelText(label), text));

/** Whether a phone says this by itself when it comes or changes. */
export function isSaidAloud(text: string): boolean {
  let box = screen.getByText(text).parent;
  while (box && !box.props.accessibilityLiveRegion) box = box.parent;
  return box !== null;
}

/** Presses a button of the latest alert. */
export const answerAlert = (button: string) =>
  changing(() =>
    shownAlerts
      .at(-1)!
      .buttons.find(({ text }) => text === button)!
      .onPress?.(),
  );

/** The user comes back to the app, perhaps at another moment than they left it. */
export const returnToApp = (at?: string) =>
  changing(() => {
    if (at) setMoment(at);
    showApp("active");
  });

/** It stays open behind another app, or on a phone that lies there. */
export const leaveApp = () => changing(() => showApp("background"));

function showApp(state: "active" | "background") {
  AppState.currentState = state;
  for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
    if (event === "change") listener(state);
  }
}

/** Ends when all that the change brought about has come. */
async function changing(change: () => void) {
  // What the pressed button gives back may be a promise, which would make this an `act` that has to be awaited.
  act(() => void change());
  await settle();
}

/** Counted in turns, not in time: on a busy machine the server in this process is slower, and so are they. */
const PATIENCE = 500;

/** What React draws is drawn at the end of each turn. */
const turn = () =>
  act(async () => {
    await new Promise((resume) => trueTimeout(resume, 1));
    if (isFake(setTimeout)) await jest.advanceTimersByTimeAsync(0);
  });

/** Ends when the server has answered all, or is slow. */
export async function settle() {
  for (let quiet = 0, turns = 0; quiet < 3 && turns < PATIENCE; turns++) {
    await turn();
    quiet = isBusy() ? 0 : quiet + 1;
  }
}

// A test may stop the timers.
const trueTimeout = setTimeout;
const isFake = (timer: object) => "clock" in timer;

/** What the server in this process runs on. */
const engine = ["nextTick", "queueMicrotask", "setImmediate", "clearImmediate", "hrtime", "performance"] as const;

/** From here on the app's timers run only when the test says so, by `jest.advanceTimersByTimeAsync`. */
export const stopTimers = () => jest.useFakeTimers({ doNotFake: [...engine] });

const timers = [
  ...engine,
  ...(["setTimeout", "clearTimeout", "setInterval", "clearInterval"] as const),
  ...(["requestAnimationFrame", "cancelAnimationFrame", "requestIdleCallback", "cancelIdleCallback"] as const),
];

/** The date goes on from there. Timers stay true ones, unless the test has taken them over. */
function setMoment(at: string) {
  if (isFake(setTimeout)) jest.setSystemTime(new Date(at));
  else jest.useFakeTimers({ now: new Date(at), doNotFake: timers, advanceTimers: true });
}

/** Every route of the app leads somewhere, but only the first one that is opened has anything to show. */
let toShow: ReactNode = null;

function takeScreen() {
  const element = toShow;
  toShow = null;
  return element;
}

function Route() {
  const [element] = useState(takeScreen);
  return <>{element}</>;
}

function routesUnder(layout: () => ReactElement) {
  const files = readdirSync(path.join(__dirname, "../screens"), { recursive: true, encoding: "utf8" });
  const routes = files.filter((file) => file.endsWith(".tsx") && !file.endsWith("_layout.tsx"));
  return inMemoryContext({
    ...Object.fromEntries(routes.map((file) => [file.replace(".tsx", ""), Route])),
    _layout: layout,
  });
}

/** What the record has planned ends with the phone. */
function createClock() {
  const planned = new Set<ReturnType<typeof setTimeout>>();
  let stopped = false;
  return {
    now: () => new Date(),
    after(ms: number, run: () => void) {
      if (stopped) return () => {};
      const timer = setTimeout(run, ms);
      planned.add(timer);
      return () => clearTimeout(timer);
    },
    stop() {
      stopped = true;
      for (const timer of planned) clearTimeout(timer);
    },
  };
}

async function fillStores({ items, secrets }: Entries) {
  shownAlerts.length = 0;
  for (const key of await getAllKeys()) await removeItem(key);
  for (const [key, text] of Object.entries(items)) await setItem(key as StoreKey, text);
  for (const key of [SESSION_TOKEN_KEY, USER_INFO_KEY]) await removeSecret(key);
  for (const [key, text] of Object.entries(secrets)) await setSecret(key, text);
}

const orAborted = <T,>(answer: Promise<T>, signal?: AbortSignal | null): Promise<T> =>
  Promise.race([
    answer,
    new Promise<never>((_, reject) => {
      signal?.addEventListener("abort", () => reject(new Error("Aborted")));
    }),
  ]);
