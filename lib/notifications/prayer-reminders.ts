import { translate } from "@/lib/i18n/translate";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { PRAYER_KEYS, type PrayerKey } from "@/lib/prayer/times";
import { createPreferences } from "@/lib/store/preferences";
import { prayerChannelId } from "./channels";
import { scheduleDailyAdviceUnqueued, scheduleDailyCheckinNotification } from "./daily-reminders";
import { kindsOf } from "./kinds";
import { replaceReminders, tryReminder } from "./planning";
import { loadPrayerDays, type PrayerDay } from "./prayer-days";
import { enqueue } from "./queue";
import type { AdhanSoundId, NatureSoundId } from "./sounds";

export const MIN_MINUTES_BEFORE = 1;
export const MAX_MINUTES_BEFORE = 10;

export type NotificationPrefs = {
  /** Always true: the calls to prayer can't be switched off. */
  enabled: boolean;
  /** Only sunrise can be switched off. */
  prayers: Record<PrayerKey, boolean>;
  adhkaar: { morning: boolean; evening: boolean };
  minutesBefore: number;
  adhanSound: AdhanSoundId;
  /** No notification uses it yet. */
  natureSound: NatureSoundId;
};

export const DEFAULT_NOTIFICATION_PREFS: NotificationPrefs = {
  enabled: true,
  prayers: { fajr: true, sunrise: true, dhuhr: true, asr: true, maghrib: true, isha: true },
  adhkaar: { morning: true, evening: true },
  minutesBefore: 5,
  adhanSound: "takbeer_1",
  natureSound: "water_stream",
};

export const notificationPrefs = createPreferences<NotificationPrefs>(
  "@notification_prefs",
  DEFAULT_NOTIFICATION_PREFS,
  ({ minutesBefore, ...stored }) => {
    const defaults = DEFAULT_NOTIFICATION_PREFS;
    const minutes = Number.isFinite(minutesBefore) ? Number(minutesBefore) : defaults.minutesBefore;
    return {
      ...defaults,
      ...stored,
      enabled: true,
      prayers: { ...defaults.prayers, sunrise: stored.prayers?.sunrise ?? defaults.prayers.sunrise },
      minutesBefore: Math.min(MAX_MINUTES_BEFORE, Math.max(MIN_MINUTES_BEFORE, minutes)),
    };
  },
);

export const prayerName = (prayer: PrayerKey, language: Language) => translate(language, `prayer.${prayer}`);

/**
 * Plans the calls to prayer and the reminders of the morning's and evening's adhkar for the coming week. No prayer is
 * called while the user is excused. Gives how many.
 */
export const scheduleAllNotifications = (language: Language) =>
  enqueue(async () => {
    const days = await loadPrayerDays("prayer");
    const count = await replaceReminders(kindsOf("prayers"), () => planDays(days, language));
    if (days.length === 0) return 0;

    await scheduleDailyAdviceUnqueued(language).catch(() => {});
    await scheduleDailyCheckinNotification(language).catch(() => {});
    return count;
  });

async function planDays(days: PrayerDay[], language: Language) {
  const prefs = await notificationPrefs.load();
  const now = new Date();
  let count = 0;
  for (const day of days) {
    if (!day.isExcused) count += await callToPrayers(day, prefs, language, now);
    count += await remindOfAdhkar(day, prefs, language, now);
  }
  return count;
}

async function callToPrayers(day: PrayerDay, prefs: NotificationPrefs, language: Language, now: Date) {
  const { minutesBefore: early, adhanSound } = prefs;
  let count = 0;
  for (const prayer of PRAYER_KEYS) {
    const date = day.at(day.minutes[prayer] - early);
    if (!prefs.prayers[prayer] || date <= now) continue;
    const name = prayerName(prayer, language);
    const time = day.times[prayer];
    const isPlanned = await tryReminder(
      "prayer",
      {
        title: tx(language, `${name} over ${early} min`, `${name} in ${early} min`, `${name} بعد ${early} دقائق`),
        body: tx(language, `${name} begint om ${time}`, `${name} starts at ${time}`, `صلاة ${name} تبدأ في ${time}`),
        channel: prayerChannelId(adhanSound),
        data: { prayer },
        at: { date },
      },
      `${prayer} notification`,
    );
    if (isPlanned) count++;
  }
  return count;
}

const ADHKAR = {
  morning: {
    title: ["Ochtend-adhkaar", "Morning Adhkaar", "أذكار الصباح"],
    body: [
      "Het is tijd voor de ochtend-adhkaar (na Fajr tot zonsopgang)",
      "It's time for morning adhkaar (after Fajr until sunrise)",
      "حان وقت أذكار الصباح (بعد الفجر حتى الشروق)",
    ],
  },
  evening: {
    title: ["Avond-adhkaar", "Evening Adhkaar", "أذكار المساء"],
    body: [
      "Het is tijd voor de avond-adhkaar (na Asr tot Maghrib)",
      "It's time for evening adhkaar (after Asr until Maghrib)",
      "حان وقت أذكار المساء (بعد العصر حتى المغرب)",
    ],
  },
} satisfies Record<string, { title: Texts; body: Texts }>;

const AFTER_FAJR = 5;

async function remindOfAdhkar(day: PrayerDay, { adhkaar }: NotificationPrefs, language: Language, now: Date) {
  const moments = { morning: day.at(day.minutes.fajr + AFTER_FAJR), evening: day.at(day.minutes.asr) };
  let count = 0;
  for (const adhkaarType of ["morning", "evening"] as const) {
    const date = moments[adhkaarType];
    if (!adhkaar[adhkaarType] || date <= now) continue;
    const { title, body } = ADHKAR[adhkaarType];
    const reminder = {
      title: tx(language, ...(title as Texts)),
      body: tx(language, ...(body as Texts)),
      data: { adhkaarType },
      at: { date },
    };
    if (await tryReminder("adhkaar", reminder, `${adhkaarType} adhkaar`)) count++;
  }
  return count;
}
