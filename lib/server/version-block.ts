import { useSyncExternalStore } from "react";

const UPGRADE_REQUIRED = 426;

let blocked = false;
const listeners = new Set<() => void>();

/** Every road to our server hands each answer's status here. A refused version stays refused until the next start. */
export function markIfVersionBlocked(status: number) {
  if (status !== UPGRADE_REQUIRED || blocked) return;
  blocked = true;
  for (const listener of listeners) listener();
}

export function subscribeVersionBlocked(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const getVersionBlocked = () => blocked;

export const useVersionBlocked = () =>
  useSyncExternalStore(subscribeVersionBlocked, getVersionBlocked, getVersionBlocked);
