/*
 * Turns the stored choices about faith and upbringing into planned notifications, as one job in
 * the queue shared with other schedulers. A table built from those choices and the user's family
 * says for each reminder whether it is on, when it comes and what it says. Its moments are then
 * worked out: a time of the clock normally repeats by itself, while one that hangs on a prayer
 * gets a date for each coming day. Text and moment are joined just before planning, and the result
 * counts the plans that succeeded, not the kinds of reminder.
 */
import { DUA_FOR_CHILDREN, IKHLAS_ADHKAR, KHUSHOO_ADHKAR, MURAQABA_ADHKAR } from "@/data/adhkar/short-lists";
import type { AdhkarItem } from "@/data/adhkar/types";
import { addDays, noonOf } from "@/lib/calendar/dates";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { loadExcuse } from "@/lib/prayer/excused-state";
import { type Family, loadFamily } from "./family";
import { kindsOf, type NotificationKind, plannedKind } from "./kinds";
import { type Reminder, replaceReminders, tryReminder } from "./planning";
import { loadPrayerDays, type PrayerDay } from "./prayer-days";
import { type NotificationPrefs, notificationPrefs } from "./prayer-reminders";
import { enqueue, scheduleDays } from "./queue";
import { type UnifiedNotifPrefs, unifiedNotifPrefs } from "./unified-prefs";

/**
 * With a weekday it comes once a week, without one every day.
 */
type ClockTime = { hour: number; minute: number; weekday?: number };

/**
 * One row of the table. The form of "at" decides how it is planned: an object can repeat, a
 * function must be worked out day by day.
 */
type FaithReminder = {
  /**
   * Also decides, through plannedKind, whether the reminder calls to prayer and so stays away on
   * excused days.
   */
  type: NotificationKind;
  /**
   * Holds the user's switch together with what the family must have for the reminder to make
   * sense.
   */
  isOn: boolean;
  /** Again and again at a time of the phone's clock, or once on each coming day, in minutes from its midnight. */
  at: ClockTime | ((day: PrayerDay) => number);
  /** When the prayer to which it calls is over, counted the same way. */
  until?: (day: PrayerDay) => number;
  /**
   * In the order Dutch, English, Arabic, since it is spread into the arguments of tx.
   */
  title: Texts;
  /** A text of its own, or a list to draw one from. */
  body: Texts | readonly AdhkarItem[];
  /** Tells the merit of what was drawn as well. */
  withReward?: true;
};

/**
 * Counts Sunday as 1. Date.getDay counts it as 0 and gives 5 for a Friday, so the two numbers
 * can't be exchanged.
 */
const FRIDAY = 6;

/**
 * Builds the whole table anew for each run, rows that are off included; the caller filters them
 * out. Rows about children, a spouse or weekly goals need both the switch and the family. The two
 * texts that merely mention children change their wording instead.
 */
const remindersOf = (
  { iman, tarbiya, weekly }: UnifiedNotifPrefs,
  family: Family,
  { minutesBefore }: NotificationPrefs,
): FaithReminder[] => [
  {
    type: "muraqaba_reminder",
    isOn: iman.muraqabaEnabled,
    at: { hour: iman.muraqabaHour, minute: iman.muraqabaMinute },
    title: ["Zelfreflectie - Allaah Ziet Je", "Self-Monitoring - Allaah Sees You", "المراقبة - الله يراك"],
    body: MURAQABA_ADHKAR,
    withReward: true,
  },
  {
    type: "ikhlas_reminder",
    isOn: iman.ikhlasBeforePrayer,
    // Never before the call to prayer, which the phone would hold back then.
    at: ({ minutes }) => minutes.dhuhr - Math.min(5, minutesBefore),
    // The reminder belongs to dhuhr, which ends when asr begins. findTimes passes this moment on
    // as milliseconds in data.until.
    until: ({ minutes }) => minutes.asr,
    title: ["Oprechtheid Vóór het Gebed", "Sincerity Before Prayer", "الإخلاص قبل الصلاة"],
    body: IKHLAS_ADHKAR,
  },
  {
    type: "khushoo_reminder",
    isOn: iman.khushooReminder,
    at: { hour: 12, minute: 0 },
    title: ["Khushoo in het Gebed", "Humility in Prayer", "الخشوع في الصلاة"],
    body: KHUSHOO_ADHKAR,
    withReward: true,
  },
  {
    type: "dua_children_reminder",
    isOn: tarbiya.duaForChildren,
    at: { hour: tarbiya.duaForChildrenHour, minute: tarbiya.duaForChildrenMinute },
    title: ["Smeekbede voor Je Kinderen", "Du'a for Your Children", "الدعاء لأولادك"],
    body: DUA_FOR_CHILDREN,
    withReward: true,
  },
  {
    type: "tarbiya_moment_reminder",
    isOn: tarbiya.dailyMomentEnabled && family.hasChildren,
    at: { hour: tarbiya.dailyMomentHour, minute: tarbiya.dailyMomentMinute },
    title: ["Opvoedmoment", "Parenting Moment", "لحظة تربوية"],
    body: [
      "Neem nu 15 minuten voor je kinderen: zit bij hen, luister naar hen, en herinner hen aan Allaah.",
      "Dedicate 15 minutes now for your children: sit with them, listen to them, and remind them of Allaah.",
      "خصص 15 دقيقة الآن لأولادك: اجلس معهم، استمع إليهم، وذكّرهم بالله.",
    ],
  },
  {
    type: "spouse_moment_reminder",
    isOn: tarbiya.spouseMoment && family.isMarried,
    at: { hour: tarbiya.spouseMomentHour, minute: tarbiya.spouseMomentMinute },
    title: ["Partnermoment", "Spouse Moment", "لحظة مع الزوج/ة"],
    body: family.hasChildren
      ? [
          "Neem nu tijd voor je partner. Bespreek jullie kinderen en opvoedplannen.",
          "Take time for your spouse now. Talk about your children and your parenting plans.",
          "خصص وقتاً لشريك حياتك الآن. تحدثا عن أولادكما وخططكما التربوية.",
        ]
      : ["Neem nu tijd voor je partner.", "Take time for your spouse now.", "خصص وقتاً لشريك حياتك الآن."],
  },
  {
    type: "friday_hour_acceptance",
    isOn: weekly.hourOfAcceptanceFriday,
    at: { weekday: FRIDAY, hour: 14, minute: 30 },
    title: ["Uur van Verhoring - Vrijdag", "Hour of Acceptance - Friday", "ساعة الإجابة - يوم الجمعة"],
    body: family.hasChildren
      ? [
          "Er is een uur op vrijdag waarin geen moslim Allaah om iets goeds vraagt of Hij geeft het. Maak du'a voor je kinderen!",
          "There is an hour on Friday when no Muslim asks Allaah for good except that He gives it. Make du'a for your children!",
          "إن في الجمعة لساعة لا يوافقها عبد مسلم يسأل الله فيها خيراً إلا أعطاه إياه. ادعُ الله لأولادك!",
        ]
      : [
          "Er is een uur op vrijdag waarin geen moslim Allaah om iets goeds vraagt of Hij geeft het.",
          "There is an hour on Friday when no Muslim asks Allaah for good except that He gives it.",
          "إن في الجمعة لساعة لا يوافقها عبد مسلم يسأل الله فيها خيراً إلا أعطاه إياه.",
        ],
  },
  {
    type: "friday_salat_prophet",
    isOn: weekly.salatOnProphetFriday,
    at: { weekday: FRIDAY, hour: 10, minute: 0 },
    title: ["Stuur Salaat op de Profeet ﷺ", "Send Salat on the Prophet ﷺ", "الصلاة على النبي ﷺ"],
    body: [
      SALAT_IN_LATIN,
      SALAT_IN_LATIN,
      "اللَّهُمَّ صَلِّ عَلَى مُحَمَّدٍ وَعَلَى آلِ مُحَمَّدٍ كَمَا صَلَّيْتَ عَلَى إِبْرَاهِيمَ وَعَلَى آلِ إِبْرَاهِيمَ إِنَّكَ حَمِيدٌ مَجِيدٌ",
    ],
  },
  {
    type: "daily_goal_after_fajr",
    isOn: tarbiya.dailyGoalAfterFajr && family.hasWeeklyGoals,
    // Minutes from midnight: with fajr at 06:10, which is 370, this gives 400, so 06:40.
    at: ({ minutes }) => minutes.fajr + 30,
    title: ["Opvoeddoel van Vandaag", "Today's Parenting Goal", "هدف اليوم التربوي"],
    body: [
      "Wat is je opvoeddoel vandaag? Open de app en bekijk je weekdoelen.",
      "What's your parenting goal today? Open the app and review your weekly goals.",
      "ما هدفك التربوي اليوم؟ افتح التطبيق وراجع أهدافك الأسبوعية.",
    ],
  },
];

/**
 * Stands below its use without harm, because remindersOf reads it when called, after the module
 * has loaded. Dutch and English share it.
 */
const SALAT_IN_LATIN =
  "Allahumma salli 'ala Muhammad wa 'ala aali Muhammad, kama sallayta 'ala Ibrahim wa 'ala aali Ibrahim, innaka Hameedun Majeed";

/** Plans the reminders of faith and upbringing that are switched on. Gives how many. */
export const scheduleImanNotifications = (language: Language) =>
  enqueue(() =>
    replaceReminders(kindsOf("faith"), async () => {
      // Loaded inside the job rather than before it, so a run that had to wait in the queue plans
      // by the choices as they are when its turn comes.
      const prefs = await unifiedNotifPrefs.load();
      if (!prefs.masterEnabled) return 0;

      const family = await loadFamily();
      // Fetched once for the whole run, so that all reminders are measured against the same days
      // and the same present moment.
      const timesFor = await findTimes();
      let count = 0;
      // The table is built once, before the first round of the loop.
      for (const reminder of remindersOf(prefs, family, await notificationPrefs.load()).filter(({ isOn }) => isOn)) {
        const { type } = reminder;
        // A repeating reminder gives one time here. One that hangs on a prayer gives a time for
        // each day left, or none, and then nothing is planned for it.
        for (const time of timesFor(reminder)) {
          // The text is written again for each time, so a reminder with dates of its own may draw
          // something else each day. One that couldn't be planned isn't counted, and the loop goes
          // on with the next.
          if (await tryReminder(type, { ...write(reminder, language), ...time }, type.replaceAll("_", " "))) count++;
        }
      }
      return count;
    }),
  );

/**
 * Loads the prayer days and the excuse first and gives back a plain function, so the loop over the
 * reminders needn't wait for storage again.
 */
async function findTimes() {
  const days = await loadPrayerDays("iman");
  const { until } = await loadExcuse();
  const now = new Date();
  return ({ type, at, until: ends }: FaithReminder): Pick<Reminder, "at" | "data">[] => {
    const { callsToPrayer } = plannedKind(type);
    if (typeof at === "function") {
      // An excused day drops out only for a reminder that calls to prayer; the others still come
      // on it.
      const meant = days.filter(({ isExcused }) => !(callsToPrayer && isExcused));
      const times = meant.map((day) => ({
        at: { date: day.at(at(day)) },
        ...(ends && { data: { until: day.at(ends(day)).getTime() } }),
      }));
      // Today's moment may be gone already: at 13:00 a reminder for 12:35 falls out, while
      // tomorrow's stays.
      return times.filter((time) => time.at.date > now);
    }
    // What repeats can't leave out days: until she prays again it has dates, right after those days.
    return callsToPrayer && until ? daysAfter(until, at) : [{ at }];
  };
}

/**
 * Dates in place of a repeat, starting the day after the given one. With "2026-01-14" and 12:00
 * the first is 15 January at 12:00. They run out after the number of days that scheduleDays gives,
 * so a later run has to plan on.
 */
const daysAfter = (day: string, { hour, minute }: ClockTime) =>
  Array.from({ length: scheduleDays("iman") }, (_, index) => {
    // The index starts at 0, hence the 1: the given day itself is still excused.
    const date = noonOf(addDays(day, index + 1));
    date.setHours(hour, minute);
    return { at: { date } };
  });

/** What is drawn comes back each time until the reminder is planned anew. */
function write({ title, body, withReward }: FaithReminder, language: Language) {
  // The first element tells the two forms of body apart: a string means three translations, an
  // object means a list to draw from. Such a list must not be empty, or taking the drawn item
  // apart would throw.
  const [first] = body;
  if (typeof first === "string") return { title: tx(language, ...title), body: tx(language, ...(body as Texts)) };
  const items = body as readonly AdhkarItem[];
  const { text, textNL = "", textEN = "", ...item } = items[Math.floor(Math.random() * items.length)];
  // Goes on a line under the text itself. Without a meaning the text stands alone.
  const meaning = tx(language, textNL, textEN, "");
  // Where no translated reward comes out, the item's general one is taken.
  const reward = tx(language, item.rewardNL ?? "", item.rewardEN ?? "", "") || item.reward;
  return {
    title: tx(language, ...title),
    body: meaning ? `${text}\n${meaning}` : text,
    ...(withReward && { subtitle: reward ?? "" }),
  };
}
