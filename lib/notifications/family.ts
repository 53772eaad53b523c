import { loadAppState } from "@/lib/app-state/device-store";
import { getUserInfo } from "@/lib/session/session-store";

export type Family = { hasChildren: boolean; isMarried: boolean };

/** Whom the user has, by the family's record: a reminder about somebody who isn't there helps nobody, and may hurt. */
export async function loadFamily(): Promise<Family> {
  const { children, parentProfile } = await loadAppState((await getUserInfo())?.id ?? null);
  return { hasChildren: children.length > 0, isMarried: parentProfile.maritalStatus === "getrouwd" };
}
