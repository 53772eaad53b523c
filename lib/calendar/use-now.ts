import { useSyncExternalStore } from "react";
import { AppState } from "react-native";
import { MINUTE_MS } from "@/constants/time";

const presentMinute = () => Math.floor(Date.now() / MINUTE_MS);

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

/** The present minute. All that show the time share one timer, which runs when the minute changes. */
export const useNow = () => new Date(useSyncExternalStore(subscribe, presentMinute, presentMinute) * MINUTE_MS);
