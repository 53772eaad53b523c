/*
 * Gathers from the phone's store what the home screen widgets show and puts it into words in the
 * widgets' language. The prayer, Hijri and goal readers each ask for the language first, then read
 * the stored texts and build a plain object for drawing. Each does so inside one try, so a failed
 * read or parse gives a bare Arabic result instead of a rejection. The clock is read anew at each
 * call, while the prayer times, Hijri date and goal are as fresh as the last recompute that stored
 * them.
 */
import { MINUTE_MS } from "@/constants/time";
import { UPBRINGING_TIPS } from "@/data/upbringing-tips";
import { MONTHS, WEEKDAYS } from "@/lib/calendar/date-lines";
import { dayOfYear } from "@/lib/calendar/dates";
import { getCurrentMinutesInTimezone } from "@/lib/calendar/zones";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { minutesLeftUntil, nextPrayerAt, timesToCome } from "@/lib/prayer/next-prayer";
import { loadPrayerLocation } from "@/lib/prayer/place";
import type { PrayerKey, PrayerTimes } from "@/lib/prayer/times";
import { readRecord } from "@/lib/store/records";
import { getItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";
import {
  HIJRI_DATE_KEY,
  HIJRI_EVENT_KEY,
  NO_CATEGORY,
  PRAYER_TIMES_KEY,
  WIDGET_GOAL_KEY,
  WIDGET_GOAL_PROGRESS_KEY,
} from "./keys";
import { getWidgetLang } from "./language";

/**
 * Put in only when the result is built, so the reckoning of the minutes left sees a missing time
 * as undefined and not as this text.
 */
const NO_TIME = "--:--";

/** Fails for a text that can't be read: the widget then says less than it would of an empty one. */
async function readStrictly<T>(key: StoreKey): Promise<T | null> {
  const text = await getItem(key);
  // Null stands for a missing or empty text alone; malformed JSON throws into the caller's catch.
  // The cast checks nothing at run time.
  return text ? (JSON.parse(text) as T) : null;
}

/** The widgets write them in their own way. */
const PRAYER_NAMES = {
  fajr: ["Fadjr", "Fajr", "الفجر"],
  dhuhr: ["Dhuhr", "Dhuhr", "الظهر"],
  asr: ["3Asr", "Asr", "العصر"],
  maghrib: ["Maghrib", "Maghrib", "المغرب"],
  isha: ["3Ishaa'", "Ishaa'", "العشاء"],
} satisfies Partial<Record<PrayerKey, Texts>>;

/**
 * Sunrise is no key here, so it can be shown but not named as the next prayer.
 */
type Prayer = keyof typeof PRAYER_NAMES;

/**
 * The order of the keys above is the order of the rows in the widget.
 */
const PRAYERS = Object.keys(PRAYER_NAMES) as Prayer[];

export type WidgetPrayerEntry = { name: Prayer; nameAr: string; time: string; isNext: boolean };

/** Names are in the widgets' language, whatever the fields are called; missing times are "--:--". */
export type WidgetPrayerData = {
  prayers: WidgetPrayerEntry[];
  sunrise: string;
  nextPrayer: Prayer;
  nextPrayerAr: string;
  nextPrayerTime: string;
  /** When the next prayer begins; absent while it has no time. */
  nextAt?: Date;
  /** Empty when the next prayer has no time. */
  countdown: string;
  hijriDate: string;
  city: string;
};

/**
 * Serves both the normal and the failed reading: with `{}` for times, each row and the sunrise
 * become "--:--", while the names and the mark for `next` still appear.
 */
function prayerData(
  times: Partial<PrayerTimes>,
  next: Prayer,
  language: Language,
): Omit<WidgetPrayerData, "nextAt" | "countdown" | "hijriDate" | "city"> {
  // The spread relies on the texts standing in the order that `tx` takes them: Dutch, English,
  // Arabic.
  const nameOf = (prayer: Prayer) => tx(language, ...PRAYER_NAMES[prayer]);
  return {
    prayers: PRAYERS.map((name) => ({
      name,
      nameAr: nameOf(name),
      time: times[name] ?? NO_TIME,
      isNext: name === next,
    })),
    sunrise: times.sunrise ?? NO_TIME,
    nextPrayer: next,
    nextPrayerAr: nameOf(next),
    nextPrayerTime: times[next] ?? NO_TIME,
  };
}

/** The prayers as they were last reckoned, and what is next by the clock of the place, or of the phone without one. */
export async function getWidgetPrayerData(): Promise<WidgetPrayerData> {
  try {
    const language = await getWidgetLang();
    const place = await loadPrayerLocation();
    // Nothing stored counts as no times, so the city and Hijri date still appear beside "--:--".
    // An unreadable text goes to the catch instead, which leaves those two empty.
    const times = (await readStrictly<Partial<PrayerTimes>>(PRAYER_TIMES_KEY)) ?? {};
    const now = new Date();
    // Sunrise is taken out, or it could be picked as the next prayer; `times` keeps it for its own
    // field.
    const { sunrise: _, ...prayers } = times;
    const next = nextPrayerAt(prayers, getCurrentMinutesInTimezone(now, place?.tz)) as Prayer;
    const shownTimes = timesToCome(times, now, place?.tz);
    const time = shownTimes[next];
    // Stays undefined without a time. Both uses below test for truth, so 0 minutes left also gives
    // no `nextAt` and an empty countdown.
    const left = time && minutesLeftUntil(time, now, place?.tz);
    // `nextAt` falls on a whole minute: at 12:00:40 with 90 minutes left, floor(720.67 + 90) is
    // minute 810 of the day, so 13:30:00.
    return {
      ...prayerData(shownTimes, next, language),
      ...(left && { nextAt: new Date(Math.floor(now.getTime() / MINUTE_MS + left) * MINUTE_MS) }),
      countdown: left ? countdownText(left, language) : "",
      hijriDate: (await getItem(HIJRI_DATE_KEY)) ?? "",
      city: place?.city || tx(language, "Niet ingesteld", "Not set", "غير محدد"),
    };
  } catch {
    // Arabic is fixed here because asking for the language may be the very thing that failed.
    return { ...prayerData({}, "fajr", "ar"), countdown: "", hijriDate: "", city: "" };
  }
}

/**
 * Takes whole minutes above zero: 135 gives "In 2h 15m", 60 gives "In 1h 0m" and 45 gives "In 45
 * min".
 */
function countdownText(left: number, language: Language) {
  const hours = Math.floor(left / 60);
  const minutes = left % 60;
  return hours > 0
    ? tx(language, `Over ${hours} u ${minutes} min`, `In ${hours}h ${minutes}m`, `بعد ${hours} س ${minutes} د`)
    : tx(language, `Over ${minutes} min`, `In ${minutes} min`, `بعد ${minutes} دقيقة`);
}

/** Today's name on the phone's calendar, as it stands in a sentence. */
function weekdayOf(now: Date, language: Language) {
  // `getDay()` is 0 on Sunday, so each language's list has to begin with Sunday.
  const name = WEEKDAYS[language][now.getDay()];
  return language === "nl" ? name.toLowerCase() : name;
}

export type WidgetHijriData = { hijriDate: string; gregorianDate: string; dayName: string; event?: string };

export async function getWidgetHijriData(): Promise<WidgetHijriData> {
  // Taken before the try, so that the catch can still name the weekday.
  const now = new Date();
  try {
    const language = await getWidgetLang();
    const event = await getItem(HIJRI_EVENT_KEY);
    return {
      hijriDate: (await getItem(HIJRI_DATE_KEY)) ?? "",
      gregorianDate: `${now.getDate()} ${MONTHS[language][now.getMonth()]} ${now.getFullYear()}`,
      dayName: weekdayOf(now, language),
      ...(event && { event }),
    };
  } catch {
    return { hijriDate: "", gregorianDate: "", dayName: weekdayOf(now, "ar") };
  }
}

export type WidgetGoalData = {
  goalText: string;
  childName?: string;
  category: string;
  dayName: string;
  progressText?: string;
};

type StoredGoal = { text?: string; childName?: string; category?: string };
type StoredProgress = { completed?: number; total?: number };

const NO_GOAL: Texts = [
  "Open de app om het doel te bekijken",
  "Open the app to view today's goal",
  "افتح التطبيق لعرض هدف اليوم",
];

export async function getWidgetGoalData(): Promise<WidgetGoalData> {
  const now = new Date();
  try {
    const language = await getWidgetLang();
    const goal = await readStrictly<StoredGoal>(WIDGET_GOAL_KEY);
    const { completed, total } = (await readRecord<StoredProgress>(WIDGET_GOAL_PROGRESS_KEY)) ?? {};
    // Compared with undefined so that zero counts as progress: 0 of 5 shows as "0/5".
    const hasProgress = completed !== undefined && total !== undefined;
    // `recomputeGoal` stores NO_CATEGORY for a goal without a type. It is treated like a missing
    // category here, so that Dutch and English widgets show their own word for it.
    const hasCategory = goal?.category && goal.category !== NO_CATEGORY;
    return {
      goalText: goal?.text || tx(language, ...NO_GOAL),
      ...(goal?.childName && { childName: goal.childName }),
      category: hasCategory ? String(goal.category) : tx(language, "opvoeding", "education", NO_CATEGORY),
      dayName: weekdayOf(now, language),
      ...(hasProgress && {
        progressText: `${completed}/${total} ${tx(language, "doelen voltooid", "goals completed", "أهداف مكتملة")}`,
      }),
    };
  } catch {
    return { goalText: tx("ar", ...NO_GOAL), category: NO_CATEGORY, dayName: weekdayOf(now, "ar") };
  }
}

/** The tip of the day. */
export const getWidgetTarbiyaTip = (language: Language) =>
  tx(language, ...UPBRINGING_TIPS[dayOfYear(new Date()) % UPBRINGING_TIPS.length]);
