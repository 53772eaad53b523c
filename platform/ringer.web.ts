import { hasDoNotDisturbAccess, openSettingsPage } from "./permissions.web";
import type { RingerMode } from "./ringer";

export type { RingerMode };

export const RINGER_MODES = { silent: 0, vibrate: 1, normal: 2 } as const;

/** How the phone that a browser stands in for rings: tests and hands may set it. */
export const ringer: { mode: RingerMode } = { mode: RINGER_MODES.normal };

export const getRingerMode = async (): Promise<RingerMode | undefined> => ringer.mode;

export async function setRingerMode(mode: RingerMode) {
  if (!(await hasDoNotDisturbAccess())) throw new Error("Not allowed to change Do Not Disturb state");
  ringer.mode = mode;
}

export const requestDoNotDisturbAccess = () => openSettingsPage("do not disturb", ["do-not-disturb"]);
