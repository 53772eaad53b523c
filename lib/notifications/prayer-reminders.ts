/*
 * Turns the prayer times of the coming days into planned notifications: a call shortly before each
 * prayer, a notice before sunrise, and the reminders of adhkar. `scheduleAllNotifications` runs as
 * one job of the shared queue. It loads the days, and inside `replaceReminders` `planDays` reads
 * the preferences, lets `callsOn` gather the calls over all days and hands each to `callToPrayer`.
 * Excused days drop out of the calls, while `remindOfAdhkar` goes over every day. A moment that
 * has passed is skipped, and both steps add to the one count that comes back.
 */
import { DAY_MINUTES, MINUTE_MS } from "@/constants/time";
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
    // Only a real number counts: a stored "7" is text, fails `Number.isFinite` and gives 5, while
    // 25 is brought down to 10 and 0 up to 1. Of the stored prayers sunrise alone is taken over,
    // so a stored `fajr: false` has no effect.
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
    // Runs with no days as well, so that calls planned for a place that has since been removed are
    // taken back before the 0 below.
    const count = await replaceReminders(kindsOf("prayers"), () => planDays(days, language));
    if (days.length === 0) return 0;

    // This already runs as a job of the queue, so it must call the unqueued variant: a queued one
    // would wait for this very job to end. A failure here or in the check-in leaves the count of
    // the calls as it is.
    await scheduleDailyAdviceUnqueued(language).catch(() => {});
    await scheduleDailyCheckinNotification(language).catch(() => {});
    return count;
  });

async function planDays(days: PrayerDay[], language: Language) {
  const prefs = await notificationPrefs.load();
  const now = new Date();
  let count = 0;
  // The calls are gathered over all days at once and not day by day, as an isha after midnight may
  // have to merge with the next day's fajr.
  for (const call of callsOn(days, prefs)) count += await callToPrayer(call, prefs, language, now);
  for (const day of days) count += await remindOfAdhkar(day, prefs, language, now);
  return count;
}

type Call = { prayers: PrayerKey[]; time: string; begins: Date; ends: Date };

/** In a white night isha and fajr both fall in its middle: one call names them, or the second would replace the first. */
function callsOn(days: PrayerDay[], { prayers }: NotificationPrefs): Call[] {
  const calls: Call[] = [];
  for (const { minutes, times, at } of days.filter(({ isExcused }) => !isExcused)) {
    // Isha ends at the next fajr, taken as this day's fajr a day later: 06:41 is minute 401, so
    // 1841.
    const nextFajr = minutes.fajr + DAY_MINUTES;
    for (const [place, prayer] of PRAYER_KEYS.entries()) {
      if (!prayers[prayer]) continue;
      const begins = at(minutes[prayer]);
      // Sunrise ends as it begins, for there is nothing to pray in it. For the last key the lookup
      // gives undefined, and the next fajr steps in.
      const ends = prayer === "sunrise" ? begins : at(minutes[PRAYER_KEYS[place + 1]] ?? nextFajr);
      const last = calls.at(-1);
      // `last` may stem from the day before: isha at minute 1541 and the next day's fajr at minute
      // 101 are both 01:41, so fajr joins that call and moves its end to sunrise. A sunrise that
      // close to the last call is dropped.
      if (!last || Math.abs(begins.getTime() - last.begins.getTime()) > MINUTE_MS) {
        calls.push({ prayers: [prayer], time: times[prayer], begins, ends });
      } else if (prayer !== "sunrise") {
        last.prayers.push(prayer);
        last.ends = ends;
      }
    }
  }
  return calls;
}

/**
 * What an app sounds soon after something else, Android plays quietly, not at all or minutes later. So a call comes first:
 * all else comes when a minute begins, and never in the one in which a call does.
 */
const BEFORE_OTHERS_MS = 15_000;

async function callToPrayer(
  { prayers, time, begins, ends }: Call,
  prefs: NotificationPrefs,
  language: Language,
  now: Date,
) {
  const { minutesBefore: early, adhanSound } = prefs;
  // For a fajr at 06:41 and 5 minutes this gives 06:35:45. Once that moment has passed there is no
  // call, even if the prayer itself has yet to begin.
  const date = new Date(begins.getTime() - early * MINUTE_MS - BEFORE_OTHERS_MS);
  if (date <= now) return 0;
  const names = prayers.map((prayer) => prayerName(prayer, language)).join(tx(language, " en ", " and ", " و"));
  const reminder = {
    title: tx(language, `${names} over ${early} min`, `${names} in ${early} min`, `${names} بعد ${early} دقائق`),
    body: callText(prayers, names, time, language),
    channel: prayerChannelId(adhanSound),
    data: { prayer: prayers[0], calls: date.getTime(), until: ends.getTime() },
    at: { date },
  };
  return Number(await tryReminder("prayer", reminder, `${prayers.join(" and ")} notification`));
}

function callText([prayer, ...others]: PrayerKey[], names: string, time: string, language: Language) {
  if (prayer === "sunrise") {
    return tx(
      language,
      `De tijd van Fajr eindigt om ${time}`,
      `The time of Fajr ends at ${time}`,
      `ينتهي وقت صلاة الفجر في ${time}`,
    );
  }
  return others.length > 0
    ? tx(language, `${names} beginnen om ${time}`, `${names} start at ${time}`, `يدخل وقت ${names} في ${time}`)
    : tx(language, `${names} begint om ${time}`, `${names} starts at ${time}`, `صلاة ${names} تبدأ في ${time}`);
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

/**
 * Minutes after fajr begins: with fajr at 06:41 the morning reminder comes at 06:46.
 */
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
