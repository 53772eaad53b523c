import { createContext, type ReactNode, useContext, useEffect, useSyncExternalStore } from "react";
import { AppState as AppVisibility } from "react-native";
import { getUserInfo, isLogoutPending } from "@/lib/session/session-store";
import * as phoneStore from "@/platform/store";
import type { Clock } from "./account-record";
import * as actions from "./actions";
import * as cloudSync from "./cloud-sync";
import { createRecordKeeper, type ShownState } from "./record-keeper";

const phoneClock: Clock = {
  now: () => new Date(),
  after: (ms, run) => {
    const timer = setTimeout(run, ms);
    return () => clearTimeout(timer);
  },
};

/** The family's record on this phone, and the actions that change it. */
export function openAppRecord(clock = phoneClock) {
  const keeper = createRecordKeeper({
    store: phoneStore,
    server: cloudSync,
    clock,
    signedInUser: async () => ((await isLogoutPending()) ? null : ((await getUserInfo())?.id ?? null)),
  });

  /** What changes the record of this account; null stands for whoever is signed in. */
  function actionsFor(userId: number | null) {
    /** Ends when the phone has stored the change. False means that there was nothing to change, or that an id was taken. */
    const changing =
      <Args extends unknown[]>(action: (...args: Args) => actions.Action) =>
      (...args: Args): Promise<boolean> =>
        keeper.change(action(...args), userId);

    return {
      updateParentProfile: changing(actions.updateParentProfile),
      followMarriage: changing(actions.followMarriage),
      completeParentProfile: changing(actions.completeParentProfile),
      addChild: changing(actions.addChild),
      addChildren: changing(actions.addChildren),
      updateChild: changing(actions.updateChild),
      joinChildren: changing(actions.joinChildren),
      removeChild: (id: string) => keeper.removeChild(id, userId),
      updateEnvironment: changing(actions.updateEnvironment),
      addIssue: changing(actions.addIssue),
      updateIssue: changing(actions.updateIssue),
      removeIssue: changing(actions.removeIssue),
      updateReminderSettings: changing(actions.updateReminderSettings),
      updateLocationSettings: changing(actions.updateLocationSettings),
      completeOnboarding: changing(actions.completeOnboarding),
      completePermissionsSetup: changing(actions.completePermissionsSetup),
      resetState: keeper.resetState,
      putRecordAway: keeper.putRecordAway,
      markTipCompleted: changing(actions.markTipCompleted),
      unmarkTipCompleted: changing(actions.unmarkTipCompleted),
      saveActionPlan: changing(actions.saveActionPlan),
      removeActionPlan: changing(actions.removeActionPlan),
      rehydrateFromServer: keeper.rehydrateFromServer,
      resume: keeper.resume,
      syncWithPartner: keeper.syncWithPartner,
      sendUnsentChanges: keeper.sendUnsentChanges,
    };
  }
  return { keeper, actionsFor };
}

export type AppRecord = ReturnType<typeof openAppRecord>;

/** One for the whole run: a screen tree that is built anew finds the record as it was. */
const phoneRecord = openAppRecord();

export type AppStateContextValue = ShownState & ReturnType<AppRecord["actionsFor"]>;

const AppStateContext = createContext<AppStateContextValue | null>(null);

/** Offers the family's record to the screens, and the actions that change it. */
export function AppProvider({ record = phoneRecord, children }: { record?: AppRecord; children: ReactNode }) {
  const { keeper, actionsFor } = record;
  const shown = useSyncExternalStore(keeper.subscribe, keeper.getShown);

  useEffect(() => {
    keeper.start();
    const subscription = AppVisibility.addEventListener("change", (status) => {
      if (status === "active") keeper.resume();
    });
    return () => subscription.remove();
  }, [keeper]);

  return <AppStateContext value={{ ...shown, ...actionsFor(shown.userId) }}>{children}</AppStateContext>;
}

export function useAppState() {
  const value = useContext(AppStateContext);
  if (!value) throw new Error("useAppState must be used within AppProvider");
  return value;
}
