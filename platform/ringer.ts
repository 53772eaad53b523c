import { VolumeManager } from "react-native-volume-manager";

/** How a phone makes itself heard, by the system's own numbers. */
export const RINGER_MODES = { silent: 0, vibrate: 1, normal: 2 } as const;

export type RingerMode = (typeof RINGER_MODES)[keyof typeof RINGER_MODES];

export const getRingerMode = () => VolumeManager.getRingerMode();

/** Fails without the right to silence the phone: see `hasDoNotDisturbAccess`. */
export async function setRingerMode(mode: RingerMode) {
  await VolumeManager.setRingerMode(mode);
}

/** Opens the phone's page on which the user gives that right. */
export async function requestDoNotDisturbAccess() {
  await VolumeManager.requestDndAccess();
}
