import { useSyncExternalStore } from "react";

export type SharedState<T> = {
  get: () => T;
  set: (value: T) => void;
  /** Calls after every change. Gives the way to stop. */
  subscribe: (listener: () => void) => () => void;
};

/** A value that lasts as long as the app runs, for screens and for code outside them. */
export function createSharedState<T>(initial: T): SharedState<T> {
  const listeners = new Set<() => void>();
  let present = initial;
  return {
    get: () => present,
    set: (value) => {
      if (Object.is(value, present)) return;
      present = value;
      for (const listener of listeners) listener();
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const useSharedState = <T>({ subscribe, get }: SharedState<T>): T => useSyncExternalStore(subscribe, get, get);
