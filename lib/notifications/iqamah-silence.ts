import { MINUTE_MS } from "@/constants/time";
import { noonOf } from "@/lib/calendar/dates";
import { type Language, tx } from "@/lib/i18n/tx";
import type { PrayerKey } from "@/lib/prayer/times";
import { createPreferences } from "@/lib/store/preferences";
import {
  captureRingerModeIfNeeded,
  consumePriorRingerMode,
  isAvailable,
  type SilenceAlarm,
  scheduleSilenceAlarms,
} from "@/platform/iqamah-alarm";
import type { NotificationData } from "@/platform/notifications";
import { getAlarmSetting, hasDoNotDisturbAccess } from "@/platform/permissions";
import {
  getRingerMode,
  RINGER_MODES,
  type RingerMode,
  requestDoNotDisturbAccess,
  setRingerMode,
} from "@/platform/ringer";
import { getItem, removeItem, setItem } from "@/platform/store";
import { kindsOf } from "./kinds";
import { replaceReminders, tryReminder } from "./planning";
import { loadPrayerDays, type PrayerDay } from "./prayer-days";
import { prayerName } from "./prayer-reminders";
import { enqueue } from "./queue";

export const SILENCED_PRAYERS = ["fajr", "dhuhr", "asr", "maghrib", "isha"] as const satisfies readonly PrayerKey[];

export type SilencedPrayer = (typeof SILENCED_PRAYERS)[number];

export type IqamahSilencePrefs = {
  enabled: boolean;
  /** The silence begins when people stand up to pray. */
  minutesAfterAdhan: number;
  silenceDurationMinutes: number;
  prayers: Record<SilencedPrayer, boolean>;
  /** Lengths of their own. */
  perPrayerDuration: Partial<Record<SilencedPrayer, number>>;
  /** The dhuhr of a Friday, with its sermon. */
  jumuah: { enabled: boolean; durationMinutes: number };
};

export const DEFAULT_IQAMAH_SILENCE_PREFS: IqamahSilencePrefs = {
  enabled: true,
  minutesAfterAdhan: 10,
  silenceDurationMinutes: 10,
  prayers: { fajr: true, dhuhr: true, asr: true, maghrib: true, isha: true },
  perPrayerDuration: {},
  jumuah: { enabled: true, durationMinutes: 45 },
};

export const iqamahSilencePrefs = createPreferences<IqamahSilencePrefs>(
  "@iqamah_silence_prefs",
  DEFAULT_IQAMAH_SILENCE_PREFS,
  (stored) => ({
    ...DEFAULT_IQAMAH_SILENCE_PREFS,
    // An earlier version had no choice of its own for the Friday: it followed dhuhr.
    jumuah: { ...DEFAULT_IQAMAH_SILENCE_PREFS.jumuah, enabled: stored.prayers?.dhuhr ?? true },
    ...stored,
  }),
);

/** That of a Friday can be chosen as long as this. */
export const LONGEST_SILENCE_MINUTES = 120;

type Silence = { prayer: SilencedPrayer; isJumuah: boolean; start: Date; minutes: number; requestCode: number };

/**
 * Plans the silences of the coming week: with the phone's own alarms, and with notifications that say so. What has begun
 * still ends at its time, whatever changes meanwhile. Gives the number of notifications.
 */
export const scheduleIqamahSilence = (language: Language) =>
  enqueue(() => replaceReminders(kindsOf("silences"), () => planSilences(language), endsSilenceUnderWay));

async function planSilences(language: Language) {
  const prefs = await iqamahSilencePrefs.load();
  if (!prefs.enabled) {
    await scheduleSilenceAlarms([]).catch(() => {});
    return 0;
  }
  const days = await loadPrayerDays("iqamah");
  if (days.length === 0) return 0;

  const now = new Date();
  const silences = days
    .filter(({ isExcused }) => !isExcused)
    .flatMap((day) => silencesOf(day, prefs))
    .filter(({ start }) => start > now);
  const isByItself = await silencesByItself();
  let count = 0;
  for (const silence of silences) count += await announce(silence, isByItself, language);
  await scheduleSilenceAlarms(silences.map(alarmOf)).catch((error) =>
    console.warn("Failed to schedule native iqamah alarms:", error),
  );
  return count;
}

const endsSilenceUnderWay = ({ since }: NotificationData) => typeof since === "number" && since <= Date.now();

const FRIDAY = 5;

function silencesOf(day: PrayerDay, prefs: IqamahSilencePrefs): Silence[] {
  const { jumuah, prayers, perPrayerDuration, silenceDurationMinutes, minutesAfterAdhan } = prefs;
  const isFriday = noonOf(day.date).getDay() === FRIDAY;
  return SILENCED_PRAYERS.flatMap((prayer, at) => {
    const isJumuah = prayer === "dhuhr" && isFriday && jumuah.enabled;
    if (!prayers[prayer] && !isJumuah) return [];
    const ownLength = isJumuah ? jumuah.durationMinutes : perPrayerDuration[prayer];
    return {
      prayer,
      isJumuah,
      start: day.at(day.minutes[prayer] + minutesAfterAdhan),
      minutes: ownLength ?? silenceDurationMinutes,
      // What is still to come of yesterday stands behind the week, isha first.
      requestCode: day.index < 0 ? 39 - at : day.index * SILENCED_PRAYERS.length + at,
    };
  });
}

const alarmOf = ({ requestCode, start, minutes }: Silence): SilenceAlarm => ({
  requestCode,
  triggerAtMs: start.getTime(),
  durationMinutes: minutes,
});

/** False while the phone needs a tap to fall silent, because the user hasn't given the rights that it takes. */
async function silencesByItself() {
  if (!isAvailable()) return true;
  const maySilence = await hasDoNotDisturbAccess().catch(() => false);
  const alarmSetting = await getAlarmSetting().catch(() => 1);
  return maySilence && alarmSetting !== 0;
}

async function announce({ prayer, isJumuah, start, minutes }: Silence, isByItself: boolean, language: Language) {
  const name = isJumuah ? tx(language, "Joemoea", "Jumu'ah", "الجمعة") : prayerName(prayer, language);
  const end = new Date(start.getTime() + minutes * MINUTE_MS);
  const card = silencedTexts(name, minutes, language);
  const silence = {
    ...(isByItself ? card : invitingTexts(name, language)),
    data: { prayer, action: "silence", durationMinutes: minutes, until: end.getTime(), card },
    at: { date: start },
  };
  const restore = {
    title: tx(language, "🔔 Telefoongeluid hersteld", "🔔 Phone ringer restored", "🔔 تم إعادة صوت الهاتف"),
    body: tx(
      language,
      `Stilteperiode beëindigd na ${name} gebed`,
      `Silence period ended after ${name} prayer`,
      `انتهت فترة الإسكات بعد صلاة ${name}`,
    ),
    data: { prayer, action: "restore", since: start.getTime(), until: end.getTime() },
    at: { date: end },
  };
  const isAnnounced = await tryReminder("iqamah_silence", silence, `iqamah silence for ${prayer}`);
  const isEndAnnounced = isByItself && (await tryReminder("iqamah_restore", restore, `iqamah restore for ${prayer}`));
  return Number(isAnnounced) + Number(isEndAnnounced);
}

const silencedTexts = (name: string, minutes: number, language: Language) => ({
  title: tx(
    language,
    `🔇 Telefoon gedempt - ${name} Iqamah`,
    `🔇 Phone silenced - ${name} Iqamah`,
    `🔇 إسكات الهاتف - إقامة ${name}`,
  ),
  body: tx(
    language,
    `Telefoon automatisch gedempt voor ${minutes} min voor ${name} gebed`,
    `Phone auto-silenced for ${minutes} min for ${name} prayer`,
    `تم إسكات الهاتف تلقائياً لمدة ${minutes} دقائق لصلاة ${name}`,
  ),
});

/** For a phone that can't fall silent by itself: the other texts would say that it is silent while it still rings. */
const invitingTexts = (name: string, language: Language) => ({
  title: tx(language, `🔇 ${name} Iqamah`, `🔇 ${name} Iqamah`, `🔇 إقامة ${name}`),
  body: tx(
    language,
    "Tik om uw telefoon te dempen tijdens het gebed.",
    "Tap to silence your phone during the prayer.",
    "اضغط لإسكات هاتفك أثناء الصلاة.",
  ),
});

/** For a build without the phone's own alarms: how it rang before the silence. */
const PRIOR_MODE_KEY = "@iqamah_prior_ringer_mode";

type SilenceOptions = {
  /** The moment at which the silence that is meant ends. */
  until?: number;
  /** Whether to open the phone's settings when the right is missing: only for somebody who asks for silence. */
  mayAsk?: boolean;
};

/** Whether the phone falls silent as soon as the notification of a silence arrives or is tapped. */
export const canSilenceNow = async (until: number) =>
  until > Date.now() && (await hasDoNotDisturbAccess().catch(() => false));

/** Silences the phone until a moment, or lets it ring again as before. Never fails. */
export async function handleIqamahSilenceAction(
  action: "silence" | "restore",
  { until = 0, mayAsk = false }: SilenceOptions = {},
) {
  try {
    if (action === "restore") await restoreFormerSound(until);
    // A notification may be tapped long after its silence.
    else if (until > Date.now()) await silence(until, mayAsk);
  } catch (error) {
    console.warn("Failed to change ringer mode:", error);
  }
}

async function silence(until: number, mayAsk: boolean) {
  if (!(await hasDoNotDisturbAccess())) {
    if (mayAsk) await requestDoNotDisturbAccess();
    return;
  }
  const minutes = Math.min((until - Date.now()) / MINUTE_MS, LONGEST_SILENCE_MINUTES);
  if (isAvailable()) await captureRingerModeIfNeeded(minutes);
  else {
    const mode = await getRingerMode().catch(() => undefined);
    // A phone that is silent already has nothing to go back to but what an earlier silence kept.
    if (mode) await setItem(PRIOR_MODE_KEY, String(mode));
  }
  await setRingerMode(RINGER_MODES.silent);
}

async function restoreFormerSound(dueBy?: number) {
  if (!(await hasDoNotDisturbAccess())) return;
  const mode = await takeFormerMode(dueBy);
  if (mode !== null) await setRingerMode(mode as RingerMode);
}

async function takeFormerMode(dueBy?: number): Promise<number | null> {
  if (isAvailable()) return consumePriorRingerMode(dueBy);
  const stored = await getItem(PRIOR_MODE_KEY);
  await removeItem(PRIOR_MODE_KEY);
  // Whoever has changed the sound meanwhile keeps it.
  return stored && (await getRingerMode()) === RINGER_MODES.silent ? Number(stored) : null;
}

/** Lets the phone ring at once, for whoever finds it mute. Says whether it does. */
export async function restorePhoneSound(): Promise<boolean> {
  try {
    if (!(await hasDoNotDisturbAccess())) {
      await requestDoNotDisturbAccess();
      return false;
    }
    await setRingerMode(RINGER_MODES.normal);
    await takeFormerMode();
    return true;
  } catch (error) {
    console.warn("Failed to restore phone sound:", error);
    return false;
  }
}

/** No silence of somebody who has signed out is still to come; one that has begun ends. */
export async function cancelSilences() {
  await scheduleSilenceAlarms([]);
  // Without the phone's own alarms nobody is left to end it later.
  if (!isAvailable()) await handleIqamahSilenceAction("restore");
}
