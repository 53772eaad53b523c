/*
 * Names the occasions by which adhkar are looked up, in two tables that share their ids. The short
 * one has icons and fuller titles for ten occasions, and the long one lists all occasions by group
 * with plain titles. The ten occur in the long table as well, so an occasion can have two titles,
 * and the lookup at the end settles which one counts. Titles are in Dutch, English and Arabic, in
 * that order. The ids link the tables with each other and with the adhkar themselves, so changing
 * one means changing it wherever it is used; the order of groups and entries is the reading order.
 */
import type { GlyphName } from "@/constants/glyphs";
import type { Texts } from "@/lib/i18n/tx";

// The occasions for which the server holds adhkar. Most are categories of the library too.

export type AdhkarSection = { id: string; icon: GlyphName; title: Texts };

/** The ten that most people look for, in three groups. */
export const QUICK_SECTIONS: readonly { title: Texts; sections: readonly AdhkarSection[] }[] = [
  {
    title: ["Adhkaar van nu", "Current Adhkaar", "أذكار الوقت الحالي"],
    sections: [
      { id: "morning", icon: "wb-sunny", title: ["Ochtendadhkaar", "Morning Adhkaar", "أذكار الصباح"] },
      { id: "evening", icon: "nights-stay", title: ["Avondadhkaar", "Evening Adhkaar", "أذكار المساء"] },
      { id: "sleep", icon: "bedtime", title: ["Slaap-adhkaar", "Sleep Adhkaar", "أذكار النوم"] },
      { id: "waking", icon: "alarm", title: ["Ontwaken-adhkaar", "Waking Adhkaar", "أذكار الاستيقاظ"] },
    ],
  },
  {
    title: ["Gebed & aanbidding", "Prayer & Worship", "الصلاة والعبادة"],
    sections: [
      { id: "after_every_prayer", icon: "mosque", title: ["Na elk gebed", "After Every Prayer", "بعد كل صلاة"] },
      { id: "night_prayer", icon: "nightlight-round", title: ["Nachtgebed", "Night Prayer", "قيام الليل"] },
      { id: "food", icon: "restaurant", title: ["Eten & drinken", "Food & Drink", "الطعام والشراب"] },
      { id: "travel", icon: "flight", title: ["Reizen", "Travel", "السفر"] },
    ],
  },
  {
    title: ["Situaties & toestanden", "Situations & States", "الأحوال والمواقف"],
    sections: [
      { id: "distress", icon: "healing", title: ["Nood & verdriet", "Distress & Grief", "الكرب والهم"] },
      { id: "general_dhikr", icon: "auto-awesome", title: ["Algemene dhikr", "General Dhikr", "أذكار عامة"] },
    ],
  },
];

/** All of them, by group and in reading order. */
export const CONTEXT_GROUPS: readonly { title: Texts; contexts: Readonly<Record<string, Texts>> }[] = [
  {
    title: ["Tijdstippen", "Times", "الأوقات"],
    contexts: {
      morning: ["Ochtend", "Morning", "الصباح"],
      evening: ["Avond", "Evening", "المساء"],
      sleep: ["Slaap", "Sleep", "النوم"],
      waking: ["Ontwaken", "Waking", "الاستيقاظ"],
      pre_fajr: ["Voor Fajr", "Before Fajr", "قبل الفجر"],
      fajr_period: ["Fajr-periode", "Fajr Period", "فترة الفجر"],
      duha_work: ["Duhaa & werk", "Duhaa & Work", "الضحى والعمل"],
      dhuhr_time: ["Dhuhr-tijd", "Dhuhr Time", "وقت الظهر"],
      asr_time: ["Asr-tijd", "Asr Time", "وقت العصر"],
      maghrib_isha: ["Maghrib & Ishaa", "Maghrib & Ishaa", "المغرب والعشاء"],
      night_prayer: ["Nachtgebed", "Night Prayer", "قيام الليل"],
      sleep_cycle: ["Slaapcyclus", "Sleep Cycle", "دورة النوم"],
      witr: ["Witr", "Witr", "الوتر"],
      monthly: ["Maandelijks", "Monthly", "شهري"],
      yearly: ["Jaarlijks", "Yearly", "سنوي"],
    },
  },
  {
    title: ["Gebed", "Prayer", "الصلاة"],
    contexts: {
      adhan: ["Adhaan", "Adhaan", "الأذان"],
      after_every_prayer: ["Na elk gebed", "After Every Prayer", "بعد كل صلاة"],
      after_fajr: ["Na Fajr", "After Fajr", "بعد الفجر"],
      after_maghrib: ["Na Maghrib", "After Maghrib", "بعد المغرب"],
      inside_prayer: ["In het gebed", "Inside Prayer", "داخل الصلاة"],
      special_prayers: ["Speciale gebeden", "Special Prayers", "صلوات خاصة"],
      friday: ["Vrijdag", "Friday", "الجمعة"],
      istikharah: ["Istikhaara", "Istikhaara", "الاستخارة"],
      eclipse: ["Eclips", "Eclipse", "الكسوف والخسوف"],
      khutbah: ["Khutbah", "Khutbah", "الخطبة"],
      arafah: ["Arafah", "Arafah", "عرفة"],
    },
  },
  {
    title: ["Plaatsen", "Places", "الأماكن"],
    contexts: {
      home: ["Thuis", "Home", "البيت"],
      market: ["Markt", "Market", "السوق"],
      toilet: ["Toilet", "Toilet", "الخلاء"],
      graveyard: ["Begraafplaats", "Graveyard", "المقبرة"],
      entering_town: ["Stad betreden", "Entering Town", "دخول البلد"],
      mosque: ["Moskee", "Mosque", "المسجد"],
      travel_route: ["Onderweg", "On the Road", "في الطريق"],
    },
  },
  {
    title: ["Toestanden", "States", "الأحوال"],
    contexts: {
      anger: ["Woede", "Anger", "الغضب"],
      distress: ["Nood", "Distress", "الكرب"],
      difficulty: ["Moeilijkheid", "Difficulty", "الصعوبة"],
      joy: ["Vreugde", "Joy", "الفرح"],
      gratitude: ["Dankbaarheid", "Gratitude", "الشكر"],
      poverty: ["Armoede", "Poverty", "الفقر"],
      debt: ["Schuld", "Debt", "الدَّين"],
      enemy_fear: ["Angst voor vijand", "Fear of Enemy", "الخوف من العدو"],
      waswas: ["Waswas", "Waswas", "الوسوسة"],
      evil_eye: ["Boze oog", "Evil Eye", "العين"],
      pain_ruqyah: ["Pijn & ruqyah", "Pain & Ruqyah", "الألم والرقية"],
      sick_visit: ["Ziekenbezoek", "Visiting the Sick", "عيادة المريض"],
      night_fright: ["Nachtelijke angst", "Night Fright", "الفزع الليلي"],
      drought: ["Droogte", "Drought", "الجفاف والقحط"],
      epidemic: ["Epidemie", "Epidemic", "الوباء"],
      floods: ["Overstromingen", "Floods", "السيول"],
      weather: ["Weer", "Weather", "الطقس"],
      stings: ["Steken", "Stings", "اللدغات"],
      animal_sounds: ["Dierengeluiden", "Animal Sounds", "أصوات الحيوانات"],
      hidden_shirk: ["Verborgen shirk", "Hidden Shirk", "الشرك الخفي"],
      omens: ["Voortekenen", "Omens", "الطيرة"],
      seeing_afflicted: ["Bij zien van beproefde", "Seeing the Afflicted", "رؤية المبتلى"],
      sin_majlis: ["Zonde in bijeenkomst", "Sin in Gathering", "كفارة المجلس"],
      menses: ["Menstruatie", "Menses", "الحيض"],
      loan_repay: ["Lening terugbetalen", "Loan Repayment", "سداد الدين"],
      love_in_allah: ["Liefde in Allaah", "Love in Allaah", "الحب في الله"],
    },
  },
  {
    title: ["Levensgebeurtenissen", "Life Events", "أحداث الحياة"],
    contexts: {
      marriage: ["Huwelijk", "Marriage", "الزواج"],
      newborn: ["Pasgeborene", "Newborn", "المولود"],
      food: ["Eten", "Food", "الطعام"],
      clothing: ["Kleding", "Clothing", "اللباس"],
      sneezing: ["Niezen", "Sneezing", "العطاس"],
      travel: ["Reizen", "Travel", "السفر"],
      death_funeral: ["Dood & begrafenis", "Death & Funeral", "الموت والجنازة"],
      first_fruits: ["Eerste vruchten", "First Fruits", "باكورة الثمار"],
      slaughter: ["Slachten", "Slaughter", "الذبح"],
      new_moon: ["Nieuwe maan", "New Moon", "رؤية الهلال"],
    },
  },
  {
    title: ["Aanbidding", "Worship", "العبادات"],
    contexts: {
      hajj: ["Hadj", "Hajj", "الحج"],
      fasting: ["Vasten", "Fasting", "الصيام"],
      zakat: ["Zakaat", "Zakaat", "الزكاة"],
      quran_duas: ["Qur'aan-smeekbeden", "Qur'aanic Du'aas", "أدعية قرآنية"],
      recitation: ["Recitatie", "Recitation", "التلاوة"],
      wudu: ["Woedoe", "Wudhoo", "الوضوء"],
      comprehensive: ["Uitgebreide smeekbeden", "Comprehensive Du'aas", "أدعية جامعة"],
      daily_rules: ["Dagelijkse regels", "Daily Rules", "آداب يومية"],
      etiquette: ["Etiquette", "Etiquette", "آداب"],
      general_dhikr: ["Algemene dhikr", "General Dhikr", "أذكار عامة"],
      sahabah_duas: ["Smeekbeden van Sahaabah", "Sahaabah Du'aas", "أدعية الصحابة"],
    },
  },
];

/** What an occasion's list is called. */
export function contextTitle(id: string): Texts {
  // The short table is asked first, so its fuller title wins where both have the id: "sleep"
  // becomes "Sleep Adhkaar" and not "Sleep", and "food" becomes "Food & Drink" and not "Food".
  // flatMap lays the three groups end to end as one list of ten, since the group doesn't matter
  // here.
  const section = QUICK_SECTIONS.flatMap(({ sections }) => sections).find((each) => each.id === id);
  // Reached in full only by ids outside the short table. For "after_fajr" the first group has no
  // such key, so find goes on to the second, Prayer, and stops there. It returns the group and not
  // the title, which is why the id is looked up once more to get "After Fajr". When no group has
  // the id, the optional chaining yields undefined and the id itself fills all three languages. An
  // id this table doesn't know yet thus shows as its raw name instead of breaking the screen that
  // asks for it.
  return section?.title ?? CONTEXT_GROUPS.find(({ contexts }) => contexts[id])?.contexts[id] ?? [id, id, id];
}
