import { useSyncExternalStore } from "react";
import { AppState } from "react-native";
import { MINUTE_MS } from "@/constants/time";

const presentMinute = (now: Date) => Math.floor(now.getTime() / MINUTE_MS);

const listeners = new Set<() => void>();
let stop: (() => void) | null = null;

const notify = () => {
  for (const listener of listeners) listener();
};

function start() {
  let timer: ReturnType<typeof setTimeout>;
  const awaitNextMinute = () => {
    timer = setTimeout(tick, MINUTE_MS - (Date.now() % MINUTE_MS));
  };
  const tick = () => {
    notify();
    awaitNextMinute();
  };
  awaitNextMinute();
  // A phone's timers stand still while it sleeps.
  const waking = AppState.addEventListener("change", notify);
  return () => {
    clearTimeout(timer);
    waking.remove();
  };
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  stop ??= start();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stop?.();
    stop = null;
  };
}

/**
 * What a clock or calendar shows now: a screen draws anew only when that changes. All share one timer, which runs when
 * the minute changes.
 */
export const useClock = <T extends string | number | boolean>(read: (now: Date) => T): T => {
  const readNow = () => read(new Date());
  return useSyncExternalStore(subscribe, readNow, readNow);
};

/** The present minute. */
export const useNow = () => new Date(useClock(presentMinute) * MINUTE_MS);
