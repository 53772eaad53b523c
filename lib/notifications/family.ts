import { loadAppState } from "@/lib/app-state/device-store";
import { getUserInfo } from "@/lib/session/session-store";
import { getItem } from "@/platform/store";

/** Whether the user had a spouse in the app when it last looked: "true" or "false". */
export const WAS_MARRIED_KEY = "@was_married";

export type Family = { hasChildren: boolean; isMarried: boolean };

/**
 * Whom the user has: a reminder about somebody who isn't there helps nobody, and may hurt. The marital status counts, and
 * while it is open, as after a wedding, the link with a spouse.
 */
export async function loadFamily(): Promise<Family> {
  const { children, parentProfile } = await loadAppState((await getUserInfo())?.id ?? null);
  const { maritalStatus } = parentProfile;
  const isMarried = maritalStatus ? maritalStatus === "getrouwd" : (await getItem(WAS_MARRIED_KEY)) === "true";
  return { hasChildren: children.length > 0, isMarried };
}
