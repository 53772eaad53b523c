/*
 * Holds the table of calculation methods and finds the one that applies to the user. The store
 * keeps no more than an id, so names and angles come from the table each time, and a changed entry
 * also reaches whoever chose it before. loadCalcMethod reads the id, findCalcMethod looks it up,
 * and the head of the table steps in when that finds nothing. The order therefore matters: another
 * entry at the top changes the times of everyone without a valid choice.
 */
import { getItem } from "@/platform/store";

/** Holds the bare id of the chosen method. */
export const PRAYER_METHOD_KEY = "@prayer_method";

/**
 * The figures that prayer times are calculated with, and the texts that describe them. Fajr goes
 * by an angle in every entry, isha by an angle or by a fixed wait. Several entries have the same
 * figures, such as mwl, diyanet and algeria with 18, 17 and 1, so a method can't be recognised by
 * its numbers.
 */
export type CalcMethod = {
  /**
   * Must be unique and stay as it is: phones have it stored, and after a rename the old id finds
   * nothing, which puts its users back on the first method.
   */
  id: string;
  name: string;
  nameAr: string;
  /** Degrees that the sun stands below the horizon. */
  fajrAngle: number;
  /**
   * The same measure after sunset: a larger angle is reached later, so isha at 18 comes after isha
   * at 12. It is 0 just in makkah and qatar, which set ishaMinutes to 90: with maghrib at 18:00,
   * their isha is at 19:30.
   */
  ishaAngle: number;
  /** When present, isha is this long after maghrib and its angle counts for nothing. */
  ishaMinutes?: number;
  /** Asr begins when a shadow has grown by this many times its object: 2 for Hanafi. */
  asrFactor: 1 | 2;
  /**
   * Describes where a method is used, and can't serve to pick one: regions overlap, as Malaysia
   * does in egypt and singapore.
   */
  region: string;
  regionNl: string;
  regionAr: string;
};

/** The first one counts for whoever never chose. */
export const CALC_METHODS: readonly CalcMethod[] = [
  {
    id: "uoif",
    name: "UOIF (France)",
    nameAr: "اتحاد المنظمات الإسلامية فرنسا",
    fajrAngle: 12,
    ishaAngle: 12,
    asrFactor: 1,
    region: "France, West Europe",
    regionNl: "Frankrijk, West-Europa",
    regionAr: "فرنسا، غرب أوروبا",
  },
  {
    id: "mwl",
    name: "Muslim World League",
    nameAr: "رابطة العالم الإسلامي",
    fajrAngle: 18,
    ishaAngle: 17,
    asrFactor: 1,
    region: "Europe, Far East, parts of US",
    regionNl: "Europa, Verre Oosten, delen van de VS",
    regionAr: "أوروبا، الشرق الأقصى، أجزاء من أمريكا",
  },
  {
    id: "isna",
    name: "ISNA (North America)",
    nameAr: "الجمعية الإسلامية لأمريكا الشمالية",
    fajrAngle: 15,
    ishaAngle: 15,
    asrFactor: 1,
    region: "North America",
    regionNl: "Noord-Amerika",
    regionAr: "أمريكا الشمالية",
  },
  {
    id: "egypt",
    name: "Egyptian General Authority",
    nameAr: "الهيئة المصرية العامة للمساحة",
    fajrAngle: 19.5,
    ishaAngle: 17.5,
    asrFactor: 1,
    region: "Africa, Syria, Lebanon, Malaysia",
    regionNl: "Afrika, Syrië, Libanon, Maleisië",
    regionAr: "أفريقيا، سوريا، لبنان، ماليزيا",
  },
  {
    id: "makkah",
    name: "Umm al-Qura (Makkah)",
    nameAr: "أم القرى",
    fajrAngle: 18.5,
    ishaAngle: 0,
    ishaMinutes: 90,
    asrFactor: 1,
    region: "Arabian Peninsula",
    regionNl: "Arabisch Schiereiland",
    regionAr: "شبه الجزيرة العربية",
  },
  {
    id: "karachi",
    name: "University of Islamic Sciences, Karachi",
    nameAr: "جامعة العلوم الإسلامية كراتشي",
    fajrAngle: 18,
    ishaAngle: 18,
    asrFactor: 1,
    region: "Pakistan, Bangladesh, India, Afghanistan",
    regionNl: "Pakistan, Bangladesh, India, Afghanistan",
    regionAr: "باكستان، بنغلاديش، الهند، أفغانستان",
  },
  {
    id: "tehran",
    name: "Institute of Geophysics, Tehran",
    nameAr: "مؤسسة الجيوفيزياء طهران",
    fajrAngle: 17.7,
    ishaAngle: 14,
    asrFactor: 1,
    region: "Iran, Some Shia communities",
    regionNl: "Iran, sommige sjiitische gemeenschappen",
    regionAr: "إيران، بعض المجتمعات الشيعية",
  },
  {
    id: "jafari",
    name: "Shia Ithna-Ashari (Jafari)",
    nameAr: "الشيعة الإثنا عشرية",
    fajrAngle: 16,
    ishaAngle: 14,
    asrFactor: 1,
    region: "Shia communities worldwide",
    regionNl: "Sjiitische gemeenschappen wereldwijd",
    regionAr: "المجتمعات الشيعية حول العالم",
  },
  {
    id: "diyanet",
    name: "Diyanet (Turkey)",
    nameAr: "رئاسة الشؤون الدينية التركية",
    fajrAngle: 18,
    ishaAngle: 17,
    asrFactor: 1,
    region: "Turkey, Turkish communities",
    regionNl: "Turkije, Turkse gemeenschappen",
    regionAr: "تركيا، المجتمعات التركية",
  },
  {
    id: "morocco",
    name: "Ministry of Habous, Morocco",
    nameAr: "وزارة الأوقاف المغربية",
    fajrAngle: 19,
    ishaAngle: 17,
    asrFactor: 1,
    region: "Morocco",
    regionNl: "Marokko",
    regionAr: "المغرب",
  },
  {
    id: "algeria",
    name: "Ministry of Religious Affairs, Algeria",
    nameAr: "وزارة الشؤون الدينية الجزائرية",
    fajrAngle: 18,
    ishaAngle: 17,
    asrFactor: 1,
    region: "Algeria",
    regionNl: "Algerije",
    regionAr: "الجزائر",
  },
  {
    id: "tunisia",
    name: "Ministry of Religious Affairs, Tunisia",
    nameAr: "وزارة الشؤون الدينية التونسية",
    fajrAngle: 18,
    ishaAngle: 18,
    asrFactor: 1,
    region: "Tunisia",
    regionNl: "Tunesië",
    regionAr: "تونس",
  },
  {
    id: "qatar",
    name: "Qatar Calendar House",
    nameAr: "دار التقويم القطري",
    fajrAngle: 18,
    ishaAngle: 0,
    ishaMinutes: 90,
    asrFactor: 1,
    region: "Qatar",
    regionNl: "Qatar",
    regionAr: "قطر",
  },
  {
    id: "kuwait",
    name: "Ministry of Awqaf, Kuwait",
    nameAr: "وزارة الأوقاف الكويتية",
    fajrAngle: 18,
    ishaAngle: 17.5,
    asrFactor: 1,
    region: "Kuwait",
    regionNl: "Koeweit",
    regionAr: "الكويت",
  },
  {
    id: "singapore",
    name: "MUIS (Singapore)",
    nameAr: "مجلس الشؤون الدينية سنغافورة",
    fajrAngle: 20,
    ishaAngle: 18,
    asrFactor: 1,
    region: "Singapore, Malaysia, Indonesia",
    regionNl: "Singapore, Maleisië, Indonesië",
    regionAr: "سنغافورة، ماليزيا، إندونيسيا",
  },
  {
    id: "hanafi",
    name: "Hanafi Asr (with MWL)",
    nameAr: "العصر الحنفي (مع رابطة العالم)",
    fajrAngle: 18,
    ishaAngle: 17,
    asrFactor: 2,
    region: "Hanafi communities",
    regionNl: "Hanafitische gemeenschappen",
    regionAr: "المجتمعات الحنفية",
  },
];

/**
 * Undefined for null as well as for an id that isn't in the table; the caller decides what to use
 * instead.
 */
export const findCalcMethod = (id: string | null) => CALC_METHODS.find((method) => method.id === id);

/**
 * An id that was never stored and one that is no longer known both end at uoif, with 12 degrees
 * for fajr and isha. An error while reading isn't caught here, and reaches the caller.
 */
export const loadCalcMethod = async () => findCalcMethod(await getItem(PRAYER_METHOD_KEY)) ?? CALC_METHODS[0];
