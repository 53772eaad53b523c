import { DAY_MINUTES } from "@/constants/time";
import { ISTIGHFAR_TEXTS } from "@/data/adhkar/istighfar";
import { QIYAM_HADITH, QIYAM_INSTRUCTIONS } from "@/data/night-prayer";
import { addDays, dayOfYear, isoToday, noonOf } from "@/lib/calendar/dates";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { loadExcuse } from "@/lib/prayer/excused-state";
import { loadCalcMethod } from "@/lib/prayer/methods";
import { minutesFromMidnight } from "@/lib/prayer/next-prayer";
import { calculatePrayerTimes } from "@/lib/prayer/times";
import { createPreferences, layOver } from "@/lib/store/preferences";
import { getItem, setItem } from "@/platform/store";
import { kindsOf, plannedKind } from "./kinds";
import { replaceReminders, tryReminder } from "./planning";
import { loadPrayerDays, loadUsablePlace, type PrayerDay } from "./prayer-days";
import { enqueue } from "./queue";

export const DEFAULT_ISLAMIC_REMINDERS_PREFS = {
  /** On the phone's clock. */
  istighfar: { enabled: true, hour: 13, minute: 0 },
  morningAdhkar: { enabled: true, minutesAfterFajr: 10 },
  eveningAdhkar: { enabled: true, minutesAfterAsr: 10 },
  /** A reminder when the last third of the night begins, and an invitation to whoever opens the app at night. */
  qiyamAlLayl: { enabled: true, useLastThird: true, detectAppOpen: true },
};

export type IslamicRemindersPrefs = typeof DEFAULT_ISLAMIC_REMINDERS_PREFS;

export const islamicRemindersPrefs = createPreferences<IslamicRemindersPrefs>(
  "@islamic_reminders_prefs",
  DEFAULT_ISLAMIC_REMINDERS_PREFS,
  (stored) => layOver(DEFAULT_ISLAMIC_REMINDERS_PREFS, stored),
);

/** Plans the daily istighfar, and for the coming week the adhkar and the night prayer. Gives how many. */
export const scheduleIslamicReminders = (language: Language) =>
  enqueue(() =>
    replaceReminders(kindsOf("worship"), async () => {
      const prefs = await islamicRemindersPrefs.load();
      let count = prefs.istighfar.enabled && (await remindOfIstighfar(prefs, language)) ? 1 : 0;
      const now = new Date();
      for (const day of await loadPrayerDays("islamic")) {
        for (const { type, minutes, texts, data, failure } of remindersOf(day, prefs)) {
          const date = day.at(minutes);
          if (date <= now || (day.isExcused && plannedKind(type).callsToPrayer)) continue;
          const [title, body] = texts.map((each) => tx(language, ...each));
          if (await tryReminder(type, { title, body, data, at: { date } }, failure)) count++;
        }
      }
      return count;
    }),
  );

async function remindOfIstighfar({ istighfar: { hour, minute } }: IslamicRemindersPrefs, language: Language) {
  const { text, reward } = ISTIGHFAR_TEXTS[dayOfYear(new Date()) % ISTIGHFAR_TEXTS.length];
  const reminder = {
    title: tx(language, "Vraag om vergeving (Istighfaar)", "Seek Forgiveness (Istighfaar)", "استغفر الله"),
    subtitle: tx(language, `Beloning: ${reward}`, `Reward: ${reward}`, reward),
    body: text,
    at: { hour, minute },
  };
  return tryReminder("istighfar_reminder", reminder, "istighfar reminder");
}

const MORNING: [Texts, Texts] = [
  ["Ochtend-adhkaar", "Morning Adhkaar", "أذكار الصباح"],
  [
    "Tijd voor de ochtend-adhkaar. De Profeet ﷺ zei: 'Wie SubhanAllaahi wa bihamdihi 100 keer 's ochtends zegt, niemand komt op de Dag des Oordeels met iets beters.'",
    "Time for morning adhkaar. The Prophet ﷺ said: 'Whoever says SubhanAllaahi wa bihamdihi 100 times in the morning, none will come on the Day of Judgment with anything better.'",
    "حان وقت أذكار الصباح. قال ﷺ: «من قال حين يصبح وحين يمسي: سبحان الله وبحمده مئة مرة، لم يأتِ أحد يوم القيامة بأفضل مما جاء به»",
  ],
];

const EVENING: [Texts, Texts] = [
  ["Avond-adhkaar", "Evening Adhkaar", "أذكار المساء"],
  [
    "Tijd voor de avond-adhkaar. De Profeet ﷺ zei: 'Wie Bismillaahil-ladhi laa yadurru ma'asmihi shay'un... 3 keer zegt, niets zal hem schaden.'",
    "Time for evening adhkaar. The Prophet ﷺ said: 'Whoever says Bismillaahil-ladhi laa yadurru ma'asmihi shay'un... 3 times, nothing will harm him.'",
    "حان وقت أذكار المساء. قال ﷺ: «من قال حين يمسي: بسم الله الذي لا يضر مع اسمه شيء في الأرض ولا في السماء وهو السميع العليم ثلاث مرات، لم يضره شيء»",
  ],
];

const NIGHT: [Texts, Texts] = [
  ["Nachtgebed - Laatste derde", "Night Prayer - Last Third", "قيام الليل - الثلث الأخير"],
  [
    "Wie 's nachts wakker wordt en zegt: Laa ilaaha illAllaah... en dan Allaah om vergeving vraagt, wordt verhoord.",
    "Whoever wakes up at night and says: Laa ilaaha illAllaah... then asks Allaah for forgiveness, he will be answered.",
    `${QIYAM_HADITH.text.slice(0, 100)}...`,
  ],
];

function remindersOf({ minutes, at }: PrayerDay, prefs: IslamicRemindersPrefs) {
  const { morningAdhkar, eveningAdhkar, qiyamAlLayl } = prefs;
  return [
    morningAdhkar.enabled && {
      type: "morning_adhkar_reminder" as const,
      minutes: minutes.fajr + morningAdhkar.minutesAfterFajr,
      texts: MORNING,
      failure: "morning adhkar",
    },
    eveningAdhkar.enabled && {
      type: "evening_adhkar_reminder" as const,
      minutes: minutes.asr + eveningAdhkar.minutesAfterAsr,
      texts: EVENING,
      failure: "evening adhkar",
    },
    qiyamAlLayl.enabled &&
      qiyamAlLayl.useLastThird && {
        type: "qiyam_reminder" as const,
        minutes: lastThirdOf(minutes),
        data: { until: at(minutes.fajr + DAY_MINUTES).getTime() },
        texts: NIGHT,
        failure: "qiyam reminder",
      },
  ].filter((reminder) => reminder !== false);
}

/** The last third of the night that begins with this day's maghrib. */
const lastThirdOf = ({ maghrib, fajr }: PrayerDay["minutes"]) =>
  maghrib + Math.floor((((fajr - maghrib + DAY_MINUTES) % DAY_MINUTES) * 2) / 3);

const LAST_NIGHT_KEY = "@last_night_reminder_date";
/** Without a place nobody knows when fajr is; by this hour it is too late to call it night. */
const END_OF_NIGHT = 5 * 60;

/** In minutes after midnight. */
async function endOfNight() {
  const place = await loadUsablePlace();
  if (!place) return END_OF_NIGHT;
  const method = await loadCalcMethod();
  const times = calculatePrayerTimes(noonOf(isoToday()), place.lat, place.lng, method, place.tz);
  return minutesFromMidnight(times).fajr;
}

/** What to offer whoever opens the app between midnight and fajr, once a night; null at other times. */
export async function checkNightAppOpen(language: Language) {
  const { qiyamAlLayl } = await islamicRemindersPrefs.load();
  if (!qiyamAlLayl.enabled || !qiyamAlLayl.detectAppOpen) return null;
  const now = new Date();
  const today = now.toDateString();
  if ((await getItem(LAST_NIGHT_KEY)) === today) return null;
  const end = await endOfNight();
  if (now.getHours() >= Math.floor(end / 60)) return null;
  // The night belongs to the day before it.
  if ((await loadExcuse(addDays(isoToday(), -1))).excused) return null;

  await setItem(LAST_NIGHT_KEY, today);
  const until = new Date(now.getFullYear(), now.getMonth(), now.getDate(), 0, end);
  return { shouldShow: true, until, hadith: QIYAM_HADITH, instructions: QIYAM_INSTRUCTIONS[language] };
}
