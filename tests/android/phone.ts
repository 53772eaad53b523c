import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import vm from "node:vm";
import type { getConfig } from "expo/config";
import { createDisplay } from "./display";
import { createEngine } from "./engine";
import {
  createFacilities,
  EventEmitter,
  type Fetch,
  type PlannedNotification,
  SharedObject,
  type Stores,
} from "./facilities";

type AppConfig = ReturnType<typeof getConfig>["exp"];

export type AndroidApp = { bundle: vm.Script; config: AppConfig };

type Callable = {
  AppRegistry: {
    runApplication: (name: string, options: object) => void;
    startHeadlessTask: (id: number, name: string, data: object) => void;
  };
  RCTDeviceEventEmitter: { emit: (event: string, details: object) => void };
};

/** Packages take these for a sign that another app hosts this one, or that it is being developed. */
const ABSENT =
  /^(EXDevLauncher|ExpoGo|ExpoUpdates|ExponentKernel|NativeUnimoduleProxy|NativeModulesProxy|DevSettings|DevMenu|RedBox|LogBox|SegmentFetcher)$/;

/** The gesture package asks for it on every phone, and goes on without it. */
const HARMLESS = "getViewManagerConfig('getConstants')";

const TURN_MS = 20;
const QUIET_TURNS = 6;
/** So many turns without anything new mean that what is waited for won't come. */
const DEAD_TURNS = 100;
/** For a screen that never rests. Turns, and not the clock: on a busy machine they take longer, as all else does. */
const MOST_TURNS = 750;

/** An Android phone on which the app's bundle runs as it is shipped, on stand-ins of all that the phone itself does. */
export function startPhone(
  { bundle, config }: AndroidApp,
  { items, secrets }: Stores,
  ask: Fetch,
  { isOpen = true, mayNotify = true } = {},
) {
  const errors: string[] = [];
  const drawnWidgets: object[] = [];
  const doneTasks: number[] = [];
  const planned = new Map<string, PlannedNotification>();
  let openRequests = 0;
  let changes = 0;

  const display = createDisplay(() => changes++);
  const { modules, expo } = createFacilities({
    items,
    secrets,
    config,
    isOpen,
    planned,
    rights: { granted: mayNotify },
    async fetch(address, options) {
      openRequests++;
      try {
        return await ask(address, options);
      } finally {
        openRequests--;
        changes++;
      }
    },
    onWidgetDrawn: (drawing) => drawnWidgets.push(drawing),
    onTaskDone: (id) => doneTasks.push(id),
  });

  const noteError = (...words: unknown[]) => {
    const text = words.map(textOf).join(" ");
    if (!text.includes(HARMLESS)) errors.push(text);
  };
  const silent = () => {};
  const callable = {} as { [Name in keyof Callable]: () => Callable[Name] };
  const engine = createEngine({ error: noteError, warn: silent, log: silent, info: silent, debug: silent });
  Object.assign(engine, {
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$registerCallableModule(name: keyof Callable, get: () => never) {
      callable[name] = get;
    },
    RN$handleException(error: unknown, _isFatal: boolean, isUnsaid: boolean) {
      if (isUnsaid) noteError(error);
      return true;
    },
    __turboModuleProxy: (name: string) => facility(modules, name),
    nativeModuleProxy: new Proxy({}, { get: (_, name) => facility(modules, name) }),
    nativeFabricUIManager: display.manager,
    __workletsModuleProxy: silentObject((name) =>
      /^(create|make|get|synch)/.test(name) ? (of: unknown) => ({ of }) : silent,
    ),
    __reanimatedModuleProxy: silentObject((name) => (name.startsWith("getSettled") ? () => [] : () => 1)),
    expo: {
      EventEmitter,
      NativeModule: EventEmitter,
      SharedObject,
      SharedRef: SharedObject,
      modules: new Proxy({}, { get: (_, name) => expoFacility(expo, name), has: () => true }),
      uuidv4: () => randomUUID(),
      uuidv5: () => randomUUID(),
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  });
  bundle.runInContext(engine);

  /** Waits until this is so, no request is open, and nothing new has been drawn for some turns. */
  async function settle(isDone = () => true) {
    let seen = changes;
    for (let turn = 0, quiet = 0; quiet < (isDone() ? QUIET_TURNS : DEAD_TURNS) && turn < MOST_TURNS; turn++, quiet++) {
      await wait(TURN_MS);
      if (openRequests > 0 || seen !== changes) quiet = -1;
      seen = changes;
    }
  }

  const EngineObject = vm.runInContext("Object", engine);

  return {
    errors,
    /** Whether the app has made it, not another phone's or the test. */
    isOwn: (thing: object) => thing instanceof EngineObject,
    drawnWidgets,
    doneTasks,
    /** The kinds of all notifications that the phone holds for later. */
    plannedKinds: () => [...planned.values()].map(({ content }) => JSON.parse(content.dataString ?? "null")?.type),
    shown: display.shown,
    settle,
    show: () => callable.AppRegistry().runApplication("main", { rootTag: 1, initialProps: {}, fabric: true }),
    /** As a link or a notification does it. */
    openLink: (url: string) => callable.RCTDeviceEventEmitter().emit("url", { url }),
    /** As the home screen does it, whether or not the app is open. */
    async callForWidget(id: number, data: object) {
      callable.AppRegistry().startHeadlessTask(id, "RNWidgetBackgroundTask", data);
      await settle(() => doneTasks.includes(id));
    },
  };
}

const textOf = (word: unknown) => {
  const { stack } = (word ?? {}) as Error;
  return stack ?? (typeof word === "string" ? word : JSON.stringify(word));
};

type Modules = Record<string, Record<string, unknown>>;

const silentObject = (answer: (name: string) => unknown) =>
  new Proxy({}, { get: (_, name) => (typeof name === "symbol" ? undefined : answer(name)) });

const isPromiseLike = (name: string | symbol) => typeof name === "symbol" || name === "then";

function facility(modules: Modules, name: string | symbol) {
  if (typeof name === "symbol" || ABSENT.test(name)) return null;
  return new Proxy(modules[name] ?? {}, {
    get(known, key) {
      if (key in known || isPromiseLike(key)) return Reflect.get(known, key);
      return key === "getConstants" ? () => ({}) : async () => undefined;
    },
  });
}

function expoFacility(modules: Modules, name: string | symbol) {
  if (typeof name === "symbol" || ABSENT.test(name)) return undefined;
  const own = Object.assign(new EventEmitter(), modules[name]);
  return new Proxy(own, {
    get(known, key) {
      if (key in known || isPromiseLike(key)) return Reflect.get(known, key);
      return /^[A-Z]/.test(String(key)) ? class extends SharedObject {} : async () => undefined;
    },
  });
}
