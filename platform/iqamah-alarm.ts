import { requireOptionalNativeModule } from "expo";

/** One coming silence of the phone. */
export type SilenceAlarm = {
  /** Unique within a list. */
  requestCode: number;
  triggerAtMs: number;
  durationMinutes: number;
};

type IqamahAlarm = {
  scheduleSilenceAlarms: (entries: SilenceAlarm[]) => Promise<number>;
  captureRingerModeIfNeeded: (minutes: number) => Promise<void>;
  consumePriorRingerMode: (dueBy: number) => Promise<number | null>;
};

const module = requireOptionalNativeModule<IqamahAlarm>("IqamahAlarm");

export const isAvailable = () => module !== null;

/**
 * Silences the phone at these times in place of earlier ones, also while the app is closed. A silence that has begun
 * still ends at its time.
 */
export const scheduleSilenceAlarms = async (entries: SilenceAlarm[]) =>
  (await module?.scheduleSilenceAlarms(entries)) ?? 0;

/** Keeps how the phone rings before a silence of this length; it goes back to it by itself. */
export async function captureRingerModeIfNeeded(minutes: number) {
  await module?.captureRingerModeIfNeeded(minutes);
}

/**
 * Ends the silence that is due by this moment, or any, and gives how the phone is to ring; null when it stays as it is:
 * the silence lasts longer, or the user has changed the sound meanwhile.
 */
export const consumePriorRingerMode = async (dueBy = Number.MAX_SAFE_INTEGER) =>
  (await module?.consumePriorRingerMode(dueBy)) ?? null;
