/*
 * Holds one app state in a module variable and gives it to React through useSyncExternalStore.
 * Changes from a test and from the hook's actions alike go through arrive, which replaces the
 * state and tells the subscribers.
 */
import { useSyncExternalStore } from "react";
import * as actions from "@/lib/app-state/actions";
import { type AppState, defaultAppState } from "@/lib/app-state/types";

/**
 * The family's record for tests of screens, without storage and server:
 * `jest.mock("@/lib/app-state/app-provider", () => jest.requireActual("@/tests/app-state"))`
 */
let kept = { state: defaultAppState, loading: false };
const listeners = new Set<() => void>();

export const recordNow = () => kept.state;

/** As if the record came from the phone or the server. */
export function arrive(changes: Partial<AppState>, loading = false) {
  // It has to be a new object: React compares snapshots by identity and would not draw again for
  // one changed in place.
  kept = { state: { ...kept.state, ...changes }, loading };
  for (const listener of listeners) listener();
}

export const forgetRecord = () => arrive(defaultAppState);

/**
 * The state is read when the action is called, so that two calls in a row build on each other.
 */
const changing =
  <Args extends unknown[]>(action: (...args: Args) => actions.Action) =>
  async (...args: Args) =>
    arrive(action(...args)(kept.state, new Date()), kept.loading);

const appActions = {
  updateParentProfile: changing(actions.updateParentProfile),
  completeParentProfile: changing(actions.completeParentProfile),
  addChildren: changing(actions.addChildren),
  completeOnboarding: changing(actions.completeOnboarding),
  completePermissionsSetup: changing(actions.completePermissionsSetup),
};

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useAppState = () => ({ ...useSyncExternalStore(subscribe, () => kept), ...appActions });
