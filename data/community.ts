/*
 * Supplies the icons and three-language texts for reminders, activities, neighbourhood ideas and
 * peer group benefits. The two maps are looked up by key, while the two card lists have no ids and
 * are told apart by their place. In each text the place decides the language: Dutch, English,
 * Arabic. Swapping two strings still compiles, but shows the reader the wrong language.
 */
import type { Texts } from "@/lib/i18n/tx";

/**
 * Holds both maps to one shape, so an entry without an icon or a label fails to compile.
 */
type Kind = { icon: string; label: Texts };

/**
 * `satisfies` checks the entries yet keeps the four keys as literals. An annotation of
 * `Record<string, Kind>` would widen them to `string`, and a misspelled key would then pass.
 */
export const REMINDER_TYPES = {
  prayer: { icon: "🕌", label: ["Gebed", "Prayer", "صلاة"] },
  activity: { icon: "🎯", label: ["Activiteit", "Activity", "نشاط"] },
  meeting: { icon: "👪", label: ["Bijeenkomst", "Meeting", "لقاء"] },
  other: { icon: "📌", label: ["Overig", "Other", "أخرى"] },
} satisfies Record<string, Kind>;

/**
 * Find an entry by key, not by icon: 🕌 stands for `worship` here and for `prayer` among the
 * reminders.
 */
export const ACTIVITY_TYPES = {
  outing: { icon: "🏞️", label: ["Uitje", "Outing", "نزهة"] },
  lesson: { icon: "📖", label: ["Familieles", "Family lesson", "درس عائلي"] },
  game: { icon: "🎲", label: ["Spel", "Game", "لعبة"] },
  worship: { icon: "🕌", label: ["Gezamenlijke 'ibaadah", "Group worship", "عبادة جماعية"] },
  sport: { icon: "⚽", label: ["Sport", "Sport", "رياضة"] },
} satisfies Record<string, Kind>;

/**
 * Has no id, and icons such as 📖 and 🤝 recur across the lists.
 */
export type InformationCard = { icon: string; title: Texts; description: Texts };

/**
 * Importers share this one array, so sorting it in place would reorder it for all of them.
 */
export const NEIGHBORHOOD_ACTIVITY_KINDS: InformationCard[] = [
  {
    icon: "📖",
    title: ["Kennislessen", "Knowledge lessons", "دروس علمية"],
    description: [
      "Qur'aan-cirkels, fiqh-lessen, sierah",
      "Qur'aan circles, fiqh lessons, seerah",
      "حلقات قرآن، دروس فقه، سيرة",
    ],
  },
  {
    icon: "👶",
    title: ["Kinderactiviteiten", "Children activities", "أنشطة أطفال"],
    description: [
      "Educatieve spellen, wedstrijden, uitjes",
      "Educational games, competitions, trips",
      "ألعاب تربوية، مسابقات، رحلات",
    ],
  },
  {
    icon: "🤝",
    title: ["Samenwerking", "Cooperation", "تعاون"],
    description: [
      "Buren helpen, ervaringen uitwisselen",
      "Help neighbors, exchange experiences",
      "مساعدة الجيران، تبادل خبرات",
    ],
  },
  {
    icon: "🕌",
    title: ["Gezamenlijk gebed", "Congregational prayer", "صلاة جماعة"],
    description: ["Fajr en 'Ishaa coördineren", "Coordinate Fajr and 'Ishaa", "تنسيق صلاة الفجر والعشاء"],
  },
  {
    icon: "⚽",
    title: ["Sport", "Sports", "رياضة"],
    description: ["Gezamenlijke sportactiviteiten", "Joint sports activities", "أنشطة رياضية مشتركة"],
  },
];

/**
 * Icons and titles differ within this list, so either can tell its four cards apart.
 */
export const PEER_GROUP_BENEFITS: InformationCard[] = [
  {
    icon: "🛡️",
    title: ["Veilige omgeving", "Safe environment", "بيئة آمنة"],
    description: [
      "Onder toezicht van ouders - elk lidmaatschap vereist goedkeuring",
      "Under parental supervision - every membership requires approval",
      "تحت إشراف الوالدين - كل انضمام يحتاج موافقة",
    ],
  },
  {
    icon: "📖",
    title: ["Groepsleren", "Group learning", "تعلّم جماعي"],
    description: [
      "Qur'aan memoriseren, lessen herhalen, kenniswedstrijden",
      "Qur'aan memorization, lesson review, knowledge competitions",
      "حفظ قرآن، مراجعة دروس، مسابقات علمية",
    ],
  },
  {
    icon: "💪",
    title: ["Wederzijdse aanmoediging", "Mutual encouragement", "تشجيع متبادل"],
    description: [
      "Gezamenlijke uitdagingen motiveren om door te gaan",
      "Shared challenges motivate to continue",
      "التحديات المشتركة تحفّز على الاستمرار",
    ],
  },
  {
    icon: "🤝",
    title: ["Goed gezelschap", "Good companionship", "صحبة صالحة"],
    description: [
      "Vriendschappen bouwen op basis van dien en akhlaaq",
      "Building friendships based on deen and akhlaaq",
      "بناء صداقات على أساس الدين والأخلاق",
    ],
  },
];
