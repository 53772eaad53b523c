import { useAppState } from "@/lib/app-state/app-provider";
import { loadAppState } from "@/lib/app-state/device-store";
import type { AppState } from "@/lib/app-state/types";
import { isInProgramme } from "@/lib/children/age";
import { getUserInfo } from "@/lib/session/session-store";
import { useStored } from "@/lib/store/use-stored";
import { getItem } from "@/platform/store";

/** Whether the user had a spouse in the app when it last looked: "true" or "false". */
export const WAS_MARRIED_KEY = "@was_married";

export type Family = {
  hasChildren: boolean;
  /** Not all of the children are grown. */
  hasWeeklyGoals: boolean;
  isMarried: boolean;
};

/**
 * Whom the user has: a reminder about somebody who isn't there helps nobody, and may hurt. The marital status counts, and
 * while it is open, as after a wedding, the link with a spouse.
 */
function familyOf({ children, parentProfile: { maritalStatus } }: AppState, wasMarried?: string | null): Family {
  const isMarried = maritalStatus ? maritalStatus === "getrouwd" : wasMarried === "true";
  return {
    hasChildren: children.length > 0,
    hasWeeklyGoals: children.some((child) => isInProgramme(child)),
    isMarried,
  };
}

export const loadFamily = async (): Promise<Family> =>
  familyOf(await loadAppState((await getUserInfo())?.id ?? null), await getItem(WAS_MARRIED_KEY));

export const useFamily = (): Family =>
  familyOf(
    useAppState().state,
    useStored(WAS_MARRIED_KEY, (text) => text),
  );
