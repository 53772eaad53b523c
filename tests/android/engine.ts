import vm from "node:vm";

/** What Node.js has and the phone's engine lacks. */
const LACKING = `
  for (const name of ["toSorted", "toReversed", "toSpliced", "with"]) delete Array.prototype[name];
  for (const name of ["union", "intersection", "difference", "symmetricDifference", "isSubsetOf", "isSupersetOf", "isDisjointFrom"])
    delete Set.prototype[name];
  delete Array.fromAsync;
  delete Object.groupBy;
  delete Map.groupBy;
  delete globalThis.FinalizationRegistry;
  delete globalThis.SharedArrayBuffer;
  delete globalThis.Atomics;
`;

/** Waits up to this long, such as those for the splash and for movements, pass faster. Requests keep their time. */
const SHORT_WAIT_MS = 5000;
const FASTER = 6;

type Task = { run: ((late: boolean) => unknown) | null; priority: number };

/** A JavaScript engine like the phone's, with nothing in it but the language, timers and the scheduler of React. */
export function createEngine(console: unknown) {
  const globals: Record<string, unknown> = {
    console,
    ...timers(),
    queueMicrotask,
    performance: { now: () => performance.now() },
    nativePerformanceNow: () => performance.now(),
    TextEncoder,
    URL,
    URLSearchParams,
    atob,
    btoa,
    __DEV__: false,
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
    nativeRuntimeScheduler: scheduler(),
  };
  for (const name of ["global", "globalThis", "window", "self"]) globals[name] = globals;
  const { DateTimeFormat, NumberFormat, Collator, getCanonicalLocales } = Intl;
  globals.Intl = { DateTimeFormat, NumberFormat, Collator, getCanonicalLocales };
  vm.createContext(globals);
  vm.runInContext(LACKING, globals);
  return globals;
}

function timers() {
  const after = (work: () => void, ms = 0) => setTimeout(work, ms > SHORT_WAIT_MS ? ms : ms / FASTER);
  return {
    setTimeout: (work: (...given: unknown[]) => void, ms?: number, ...given: unknown[]) =>
      after(() => work(...given), ms),
    clearTimeout,
    setInterval,
    clearInterval,
    setImmediate,
    clearImmediate,
    requestAnimationFrame: (work: (now: number) => void) => after(() => work(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    requestIdleCallback: (work: (deadline: unknown) => void) =>
      after(() => work({ timeRemaining: () => 50, didTimeout: false })),
    cancelIdleCallback: clearTimeout,
  };
}

/** React hands its work over in tasks, and a task that isn't done gives the function that goes on with it. */
function scheduler() {
  const NORMAL = 3;
  let current = NORMAL;
  const run = (task: Task) => {
    if (!task.run) return;
    current = task.priority;
    try {
      const next = task.run(false);
      task.run = typeof next === "function" ? (next as Task["run"]) : null;
      if (task.run) setImmediate(run, task);
    } finally {
      current = NORMAL;
    }
  };
  return {
    unstable_scheduleCallback(priority: number, work: Task["run"]) {
      const task = { priority, run: work };
      setImmediate(run, task);
      return task;
    },
    unstable_cancelCallback(task?: Task) {
      if (task) task.run = null;
    },
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: () => performance.now(),
    unstable_getCurrentPriorityLevel: () => current,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: NORMAL,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
}
