import { createSharedState, useSharedState } from "@/lib/store/shared-state";

const UPGRADE_REQUIRED = 426;

const blocked = createSharedState(false);

/** Every road to our server hands each answer's status here. A refused version stays refused until the next start. */
export function markIfVersionBlocked(status: number) {
  if (status === UPGRADE_REQUIRED) blocked.set(true);
}

export const { get: getVersionBlocked, subscribe: subscribeVersionBlocked } = blocked;
export const useVersionBlocked = () => useSharedState(blocked);
