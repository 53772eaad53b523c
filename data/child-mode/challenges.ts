/*
 * Supplies a child's daily good deeds, the icons for their categories, and the achievements that
 * can be earned. An age group such as "12-14" selects a list of challenges, and a challenge's
 * category then selects its icon: challenge "4" of that group has `dhikr`, which gives 📿.
 * Achievements stand apart from this path, as they have no age group and bring their own icon. Age
 * groups and categories are plain strings, so the compiler doesn't notice a key that is misspelled
 * or absent from a table.
 */
import type { Texts } from "@/lib/i18n/tx";

/**
 * The id is unique within one age group, not across them: "1" is Fajr on time for "12-14", all
 * prayers on time for "15-17" and Fajr in the masjid for "18+". Anything that remembers a
 * completed challenge therefore needs the age group beside the id, or a child who moves up a group
 * would find other deeds already ticked. A category may occur twice in a group, as `akhlaq` does
 * in "18+", so it can't stand in for the id.
 */
export type ChildChallenge = { id: string; title: Texts; category: string };

/** The good deeds of a day, by age group. */
export const CHALLENGES_BY_AGE_GROUP: Record<string, ChildChallenge[]> = {
  "12-14": [
    { id: "1", category: "prayer", title: ["Bid Fajr op tijd", "Pray Fajr on time", "صلِّ الفجر في وقته"] },
    {
      id: "2",
      category: "family",
      title: ["Help je moeder met iets", "Help your mother with something", "ساعد أمك في شيء واحد"],
    },
    { id: "3", category: "quran", title: ["Lees een pagina Qur'aan", "Read a page of Qur'aan", "اقرأ صفحة من القرآن"] },
    {
      id: "4",
      category: "dhikr",
      title: ["Zeg SubhanAllaah 33 keer", "Say SubhanAllaah 33 times", "قل سبحان الله 33 مرة"],
    },
    {
      id: "5",
      category: "learning",
      title: ["Leer vandaag iets nieuws", "Learn something new today", "تعلّم شيئاً جديداً اليوم"],
    },
  ],
  "15-17": [
    {
      id: "1",
      category: "prayer",
      title: ["Bid alle gebeden op tijd", "Pray all prayers on time", "صلِّ جميع الصلوات في وقتها"],
    },
    { id: "2", category: "quran", title: ["Lees een hizb Qur'aan", "Read one hizb of Qur'aan", "اقرأ حزباً من القرآن"] },
    {
      id: "3",
      category: "akhlaq",
      title: [
        "Wees goed voor je buur of klasgenoot",
        "Be kind to your neighbor or classmate",
        "أحسن إلى جارك أو زميلك",
      ],
    },
    { id: "4", category: "health", title: ["Sport 30 minuten", "Exercise 30 minutes", "مارس رياضة 30 دقيقة"] },
    {
      id: "5",
      category: "family",
      title: [
        "Maak du'aa voor je ouders na elk gebed",
        "Make du'aa for your parents after each prayer",
        "ادعُ لوالديك بعد كل صلاة",
      ],
    },
    {
      id: "6",
      category: "learning",
      title: [
        "Lees één hadieth en begrijp de betekenis",
        "Read one hadith and understand its meaning",
        "اقرأ حديثاً واحداً وافهم معناه",
      ],
    },
  ],
  "18+": [
    { id: "1", category: "prayer", title: ["Bid Fajr in de moskee", "Pray Fajr in the masjid", "صلِّ الفجر في المسجد"] },
    {
      id: "2",
      category: "quran",
      title: ["Lees een juz' van de Qur'aan", "Read one juz' of Qur'aan", "اقرأ جزءاً من القرآن"],
    },
    {
      id: "3",
      category: "akhlaq",
      title: ["Geef sadaqah, al is het weinig", "Give sadaqah, even if small", "تصدّق ولو بشيء يسير"],
    },
    {
      id: "4",
      category: "learning",
      title: [
        "Zoek kennis: lees of luister naar een les",
        "Seek knowledge: read or listen to a lesson",
        "اطلب العلم: اقرأ أو استمع لدرس",
      ],
    },
    {
      id: "5",
      category: "akhlaq",
      title: [
        "Breng twee mensen samen of adviseer je broeder",
        "Reconcile between two or advise your brother",
        "أصلح بين اثنين أو انصح أخاك",
      ],
    },
    {
      id: "6",
      category: "learning",
      title: ["Plan je dag en stel doelen", "Plan your day and set goals", "خطط ليومك وحدد أهدافك"],
    },
  ],
};

/**
 * Covers every category that the challenges above use. A new category needs a line here as well,
 * since a lookup of an unknown key gives undefined at run time even though the declared type
 * promises a string. Achievements go beyond these keys: `challenge` and `fasting` have no icon
 * here, so their icons can't be taken from this table.
 */
export const CHALLENGE_CATEGORY_ICONS: Record<string, string> = {
  prayer: "🕌",
  quran: "📖",
  family: "👨‍👩‍👧‍👦",
  akhlaq: "💎",
  health: "💪",
  learning: "📚",
  dhikr: "📿",
};

/**
 * Built like a challenge, with a description and a state added. The two number their ids
 * separately, so "1" exists in both and ids of both kinds can't share one set.
 */
export type ChildAchievement = {
  id: string;
  /**
   * Belongs to the achievement rather than to its category: both "1" and "10" are in `prayer`, but
   * show 🌅 and 🕌.
   */
  icon: string;
  category: string;
  title: Texts;
  /**
   * A target such as "7 days in a row" exists in these words alone, with no field that holds the
   * number. Changing it means changing all three languages, and the title too where that repeats
   * it.
   */
  description: Texts;
  /**
   * Required rather than optional, so a new achievement has to state false explicitly.
   */
  earned: boolean;
};

/**
 * Unlike those of the challenges, these ids are unique over the whole list, as there is one list
 * for all ages. They are strings, so sorting by id as text would put "10" before "2"; keep the
 * order of the array or compare them as numbers.
 */
export const CHILD_ACHIEVEMENTS: ChildAchievement[] = [
  {
    id: "1",
    icon: "🌅",
    category: "prayer",
    title: ["Eerste Fajr-gebed", "First Fajr prayer", "أول صلاة فجر"],
    description: [
      "Je bad Fajr op tijd voor het eerst",
      "You prayed Fajr on time for the first time",
      "صليت الفجر في وقته لأول مرة",
    ],
    earned: true,
  },
  {
    id: "2",
    icon: "📖",
    category: "quran",
    title: ["Juz' 'Amma voltooid", "Completed Juz' 'Amma", "ختم جزء عمّ"],
    description: ["Je hebt Juz' 'Amma uit je hoofd geleerd", "You memorized Juz' 'Amma", "أكملت حفظ جزء عمّ"],
    earned: true,
  },
  {
    id: "3",
    icon: "🔥",
    category: "challenge",
    title: ["7 dagen op rij", "7 days in a row", "7 أيام متتالية"],
    description: [
      "Je voltooide uitdagingen 7 dagen op rij",
      "You completed challenges 7 days in a row",
      "أكملت التحديات 7 أيام متتالية",
    ],
    earned: false,
  },
  {
    id: "4",
    icon: "🏠",
    category: "family",
    title: ["Gezinshelper", "Family helper", "مساعد الأسرة"],
    description: ["Je hielp je familie 10 keer", "You helped your family 10 times", "ساعدت أهلك 10 مرات"],
    earned: false,
  },
  {
    id: "5",
    icon: "📚",
    category: "learning",
    title: ["Kenniszoeker", "Knowledge seeker", "طالب علم"],
    description: [
      "Je las 5 ahaadieth en begreep ze",
      "You read 5 ahaadeeth and understood them",
      "قرأت 5 أحاديث وفهمت معناها",
    ],
    earned: true,
  },
  {
    id: "6",
    icon: "🌙",
    category: "fasting",
    title: ["De Vastende", "The Fasting one", "الصائم"],
    description: ["Je vastte een dag vrijwillig", "You fasted a day voluntarily", "صمت يوماً تطوعاً"],
    earned: false,
  },
  {
    id: "7",
    icon: "💰",
    category: "akhlaq",
    title: ["De Gever", "The Giver", "المتصدق"],
    description: ["Je gaf 3 keer sadaqah", "You gave sadaqah 3 times", "تصدقت 3 مرات"],
    earned: false,
  },
  {
    id: "8",
    icon: "⭐",
    category: "quran",
    title: ["Wird-bewaker", "Wird keeper", "حافظ الورد"],
    description: [
      "Je voltooide je dagelijkse wird 30 dagen",
      "You completed your daily wird 30 days",
      "أكملت وردك اليومي 30 يوماً",
    ],
    earned: false,
  },
  {
    id: "9",
    icon: "💪",
    category: "health",
    title: ["De Sporter", "The Athlete", "الرياضي"],
    description: ["Je sportte 10 dagen", "You exercised 10 days", "مارست الرياضة 10 أيام"],
    earned: false,
  },
  {
    id: "10",
    icon: "🕌",
    category: "prayer",
    title: ["Groepsgebed", "Congregational prayer", "صلاة الجماعة"],
    description: ["Je bad 5 keer in de moskee", "You prayed in the masjid 5 times", "صليت في المسجد 5 مرات"],
    earned: false,
  },
];
