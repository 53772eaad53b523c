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
  consumePriorRingerMode: () => Promise<number | null>;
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

/** How the phone rang before the silence; null when nothing is kept. The module forgets it. */
export const consumePriorRingerMode = async () => (await module?.consumePriorRingerMode()) ?? null;
