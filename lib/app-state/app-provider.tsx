import { createContext, type ReactNode, useContext, useEffect, useSyncExternalStore } from "react";
import { AppState as AppVisibility } from "react-native";
import { getUserInfo, isLogoutPending } from "@/lib/auth/session-store";
import * as phoneStore from "@/platform/store";
import * as actions from "./actions";
import * as cloudSync from "./cloud-sync";
import { createRecordKeeper, type KeptState } from "./record-keeper";

/** One for the whole run: a screen tree that is built anew finds the record as it was. */
const keeper = createRecordKeeper({
  store: phoneStore,
  server: cloudSync,
  clock: {
    now: () => new Date(),
    after: (ms, run) => {
      const timer = setTimeout(run, ms);
      return () => clearTimeout(timer);
    },
  },
  signedInUser: async () => ((await isLogoutPending()) ? null : ((await getUserInfo())?.id ?? null)),
});

/** Ends when the phone has stored the change. False means that there was nothing to change, or that an id was taken. */
const changing =
  <Args extends unknown[]>(action: (...args: Args) => actions.Action) =>
  (...args: Args): Promise<boolean> =>
    keeper.change(action(...args));

const appActions = {
  updateParentProfile: changing(actions.updateParentProfile),
  completeParentProfile: changing(actions.completeParentProfile),
  addChild: changing(actions.addChild),
  addChildren: changing(actions.addChildren),
  updateChild: changing(actions.updateChild),
  removeChild: keeper.removeChild,
  updateEnvironment: changing(actions.updateEnvironment),
  addIssue: changing(actions.addIssue),
  updateIssue: changing(actions.updateIssue),
  removeIssue: changing(actions.removeIssue),
  updateReminderSettings: changing(actions.updateReminderSettings),
  updateLocationSettings: changing(actions.updateLocationSettings),
  completeOnboarding: changing(actions.completeOnboarding),
  completePermissionsSetup: changing(actions.completePermissionsSetup),
  resetState: keeper.resetState,
  markTipCompleted: changing(actions.markTipCompleted),
  unmarkTipCompleted: changing(actions.unmarkTipCompleted),
  saveActionPlan: changing(actions.saveActionPlan),
  rehydrateFromServer: keeper.rehydrateFromServer,
  sendUnsentChanges: keeper.sendUnsentChanges,
};

export type AppStateContextValue = KeptState & typeof appActions;

const AppStateContext = createContext<AppStateContextValue | null>(null);

/** Offers the family's record to the screens, and the actions that change it. */
export function AppProvider({ children }: { children: ReactNode }) {
  const kept = useSyncExternalStore(keeper.subscribe, keeper.getKept);

  useEffect(() => {
    keeper.start();
    const subscription = AppVisibility.addEventListener("change", (status) => {
      if (status === "active") keeper.resume();
    });
    return () => subscription.remove();
  }, []);

  return <AppStateContext value={{ ...kept, ...appActions }}>{children}</AppStateContext>;
}

export function useAppState() {
  const value = useContext(AppStateContext);
  if (!value) throw new Error("useAppState must be used within AppProvider");
  return value;
}
