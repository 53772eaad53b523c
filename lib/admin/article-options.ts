/*
 * Holds the fixed choices from which an article request is put together: themes, ages, seasons,
 * audiences, tones and the sections of its outline. Each choice is a set of texts in the order
 * Dutch, English, Arabic, and the text picker chooses one by that position. The Dutch text doubles
 * as the value that is stored in a plan and sent, so rewording it changes the request and not just
 * the screen. The starting plan in article-request.ts takes its defaults from here, some by
 * position and some by their literal Dutch words.
 */
import type { Texts } from "@/lib/i18n/tx";

/** What an article can be about and for whom. The server knows each choice by its Dutch words. */
export const ARTICLE_CATEGORIES: readonly Texts[] = [
  ["Aqeedah & Tawheed", "Aqeedah & Tawheed", "العقيدة والتوحيد"],
  ["Ibadah & Gebed", "Ibadah & Prayer", "العبادة والصلاة"],
  ["Qur'aan & Dhikr", "Qur'aan & Dhikr", "القرآن والذكر"],
  ["Akhlaq & Gedrag", "Akhlaq & Behavior", "الأخلاق والسلوك"],
  ["Tarbiyah & Opvoeding", "Tarbiyah & Parenting", "التربية"],
  ["Emotionele ontwikkeling", "Emotional development", "التطور العاطفي"],
  ["Sociale vaardigheden", "Social skills", "المهارات الاجتماعية"],
  ["Onderwijs & Leren", "Education & Learning", "التعليم والتعلّم"],
  ["Gezondheid & Voeding", "Health & Nutrition", "الصحة والتغذية"],
  ["Media & Technologie", "Media & Technology", "الإعلام والتقنية"],
  ["Puberiteit & Adolescentie", "Puberty & Adolescence", "البلوغ والمراهقة"],
  ["Huwelijk & Gezin", "Marriage & Family", "الزواج والأسرة"],
  ["Ramadan & Feestdagen", "Ramadan & Holidays", "رمضان والأعياد"],
];

/**
 * The ranges share their edges, so age 5 fits both "3-5" and "5-7". The starting plan names "Alle
 * leeftijden" literally, so its Dutch spelling has to stay the same in both places.
 */
export const ARTICLE_AGES: readonly Texts[] = [
  ["0-2 jaar", "0-2 yrs", "0-2 سنة"],
  ["3-5 jaar", "3-5 yrs", "3-5 سنة"],
  ["5-7 jaar", "5-7 yrs", "5-7 سنة"],
  ["7-10 jaar", "7-10 yrs", "7-10 سنة"],
  ["10-12 jaar", "10-12 yrs", "10-12 سنة"],
  ["12-16 jaar", "12-16 yrs", "12-16 سنة"],
  ["Alle leeftijden", "All ages", "كل الأعمار"],
];

/**
 * Stands for the absence of a season. It is a real choice in the list and the default of a plan,
 * but requestOf compares against it and then leaves the season out of the settings.
 */
export const NO_SEASON = "Geen specifiek seizoen";

/**
 * The last entry uses the constant itself, so that picking it gives exactly the value that
 * requestOf looks for. A separately typed copy could drift and be sent as if it were a season.
 */
export const ARTICLE_SEASONS: readonly Texts[] = [
  ["Ramadan", "Ramadan", "رمضان"],
  ["Dhul Hijjah / Eid al-Adha", "Dhul Hijjah / Eid al-Adha", "ذو الحجة / عيد الأضحى"],
  ["Muharram / Nieuwjaar", "Muharram / New Year", "محرم / رأس السنة"],
  ["Rabi al-Awwal / Mawlid", "Rabi al-Awwal / Mawlid", "ربيع الأول / المولد"],
  ["Schoolstart (september)", "Start of school year (September)", "بداية العام الدراسي (سبتمبر)"],
  ["Wintervakantie", "Winter break", "عطلة الشتاء"],
  ["Zomervakantie", "Summer break", "عطلة الصيف"],
  ["Examenperiode", "Exam period", "فترة الامتحانات"],
  [NO_SEASON, "No specific season", "لا يوجد موسم محدد"],
];

/**
 * The starting plan picks "Leraren" by its literal Dutch words, so the order here can change
 * freely, but that spelling can't change on its own.
 */
export const ARTICLE_AUDIENCES: readonly Texts[] = [
  ["Moeders", "Mothers", "الأمهات"],
  ["Vaders", "Fathers", "الآباء"],
  ["Beide ouders", "Both parents", "كلا الوالدين"],
  ["Leraren", "Teachers", "المعلمون"],
  ["Pedagogisch begeleiders", "Educational specialists", "المشرفون التربويّون"],
  ["Tieners", "Teens", "المراهقون"],
  ["Algemeen", "General", "عام"],
];

/**
 * The first tone is the default of a new plan, taken by position, as with the first category.
 * Putting another one on top changes what a new plan starts with.
 */
export const ARTICLE_TONES: readonly Texts[] = [
  ["Warm & bemoedigend", "Warm & encouraging", "دافئ ومشجّع"],
  ["Informatief & educatief", "Informative & educational", "معلوماتي وتربوي"],
  ["Spiritueel & reflectief", "Spiritual & reflective", "روحاني وتأملي"],
  ["Praktisch & direct", "Practical & direct", "عملي ومباشر"],
  ["Wetenschappelijk onderbouwd", "Scientifically grounded", "مبني على أساس علمي"],
];

/** What an article is made of unless the user changes it. */
export const ARTICLE_SECTIONS: readonly { type: string; title: Texts; description: Texts }[] = [
  {
    type: "intro",
    title: ["Inleiding", "Introduction", "المقدمة"],
    description: [
      "Pakkende opening die het onderwerp introduceert",
      "An engaging opening that introduces the topic",
      "افتتاحية جذابة تُعرّف بالموضوع",
    ],
  },
  {
    type: "islamic_context",
    title: ["Islamitische basis", "Islamic foundation", "الأساس الشرعي"],
    description: ["Qur'aan en Hadieth onderbouwing", "Qur'aan and Hadith evidence", "الاستدلال بالقرآن والحديث"],
  },
  {
    type: "practical",
    title: ["Praktisch advies", "Practical advice", "نصائح عملية"],
    description: ["Concrete tips voor ouders", "Concrete tips for parents", "نصائح ملموسة للوالدين"],
  },
  {
    type: "examples",
    title: ["Voorbeelden", "Examples", "أمثلة"],
    description: [
      "Herkenbare situaties uit het dagelijks leven",
      "Relatable everyday situations",
      "مواقف مألوفة من الحياة اليومية",
    ],
  },
  {
    type: "action_steps",
    title: ["Actiestappen", "Action steps", "خطوات عملية"],
    description: ["Stap-voor-stap plan", "Step-by-step plan", "خطة تدريجية"],
  },
  {
    type: "dua",
    title: ["Du'a", "Du'a", "دعاء"],
    description: ["Relevante smeekbede", "A relevant supplication", "دعاء مناسب للموضوع"],
  },
  {
    type: "conclusion",
    title: ["Conclusie", "Conclusion", "الخاتمة"],
    description: ["Samenvatting en aanmoediging", "Summary and encouragement", "تلخيص وتحفيز"],
  },
];

/**
 * Kept apart from ARTICLE_SECTIONS because the starting plan copies that whole list. It has the
 * same shape, so sectionOf can turn it into a section too, given a key.
 */
export const OWN_SECTION: (typeof ARTICLE_SECTIONS)[number] = {
  type: "custom",
  title: ["Nieuw onderdeel", "New section", "قسم جديد"],
  description: ["Beschrijving", "Description", "الوصف"],
};
