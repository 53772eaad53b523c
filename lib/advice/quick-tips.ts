import type { AppState, Child } from "@/lib/app-state/types";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { checkinsOf } from "./request";

const YEAR_MS = 31_557_600_000;
const SCHOOL_AGE = 7;

/** The next good moment, by the phone's clock. */
export function getTimeAwarePrefix(language: Language, now = new Date()): string {
  const hour = now.getHours();
  if (hour >= 5 && hour < 12) return tx(language, "vandaag", "today", "اليوم");
  if (hour >= 12 && hour < 17) return tx(language, "vanmiddag", "this afternoon", "هذا المساء");
  return tx(language, "morgen in shaa Allaah", "tomorrow in shaa Allaah", "غداً إن شاء الله");
}

/** Tips by fixed rules, each a text in which `{when}` and `{names}` are still to be filled in. */
function tipsFor(state: AppState, now: Date, isExcused: boolean): (Texts | undefined)[] {
  const { prayer, fajr, maritalStatus } = state.parentProfile;
  const { young, older } = byAge(state.children, now);
  const has = (answer: "mediaUse" | "sleepQuality", ...values: string[]) =>
    state.environments.some((environment) => values.includes(environment[answer]));
  const { dailyCheckin } = checkinsOf({ state, now });

  const ofPrayer = [
    PRAYER[prayer] ?? (prayer ? BEGIN_WITH_PRAYER : undefined),
    ["zelden_op_tijd", "nooit"].includes(fajr) ? SLEEP_FOR_FAJR : undefined,
  ];
  return [
    ...(isExcused ? [] : ofPrayer),
    young.length > 0 ? (namesOf(young) ? PLAY_WITH : PLAY) : undefined,
    older.length > 0 ? (namesOf(older) ? LISTEN_TO : LISTEN) : undefined,
    has("mediaUse", "te_veel", "ongecontroleerd") ? LESS_SCREEN : undefined,
    has("sleepQuality", "slecht", "onregelmatig") ? SLEEP_RHYTHM : undefined,
    maritalStatus === "getrouwd" ? KIND_WORD : undefined,
    dailyCheckin && !isExcused ? TODAYS_PRAYER[dailyCheckin.prayer] : undefined,
    dailyCheckin ? TODAYS_MOOD[dailyCheckin.mood] : undefined,
  ];
}

/**
 * What a parent can do now, worked out on the phone from the family's answers and today's check-in. A woman who is
 * excused from prayer is given no tips on it.
 */
export function quickTips(state: AppState, language: Language, now = new Date(), isExcused = false): string[] {
  const tips = tipsFor(state, now, isExcused).filter((tip) => tip !== undefined);
  const { young, older } = byAge(state.children, now);
  const when = getTimeAwarePrefix(language, now);
  return (tips.length > 0 ? tips : [DUAA, QURAN]).map((tip) =>
    tx(language, ...tip)
      .replace("{when}", () => when)
      .replace("{names}", () => namesOf(tip === PLAY_WITH ? young : older)),
  );
}

/** A child whose birth date isn't known belongs to neither. */
function byAge(children: Child[], now: Date) {
  const yearsOf = ({ birthDate }: Child) => (now.getTime() - Date.parse(birthDate)) / YEAR_MS;
  return {
    young: children.filter((child) => yearsOf(child) < SCHOOL_AGE),
    older: children.filter((child) => yearsOf(child) >= SCHOOL_AGE),
  };
}

const namesOf = (children: Child[]) =>
  children
    .map(({ name }) => name)
    .filter(Boolean)
    .join(", ");

const ALL_PRAYERS: Texts = [
  "Probeer {when} alle 5 gebeden op tijd te verrichten",
  "Try to pray all 5 prayers on time {when}",
  "حاول {when} أن تصلي الخمس في وقتها",
];
const PRAYER: Record<string, Texts | undefined> = {
  altijd_5: [
    "Mashaa'Allaah! Werk nu aan khushoo' in uw gebed",
    "Mashaa'Allaah! Now work on khushoo' in your prayer",
    "ما شاء الله! اعمل الآن على الخشوع في صلاتك",
  ],
  meestal_4: ALL_PRAYERS,
  soms_3: ALL_PRAYERS,
};
const BEGIN_WITH_PRAYER: Texts = [
  "Begin met het vestigen van de 5 dagelijkse gebeden",
  "Start by establishing the 5 daily prayers",
  "ابدأ بتثبيت الصلوات الخمس",
];
const SLEEP_FOR_FAJR: Texts = [
  "Slaap vroeg vanavond om Fajr te halen",
  "Sleep early tonight to catch Fajr",
  "نم مبكرًا الليلة لتدرك الفجر",
];
const PLAY_WITH: Texts = [
  "Speel {when} bewust 15 min met {names}",
  "Play intentionally 15 min with {names} {when}",
  "العب {when} ١٥ دقيقة بوعي مع {names}",
];
const PLAY: Texts = [
  "Speel {when} bewust 15 min met uw kleintjes",
  "Play intentionally 15 min with your little ones {when}",
  "العب {when} ١٥ دقيقة بوعي مع صغارك",
];
const LISTEN_TO: Texts = [
  "Vraag {names} over hun dag — luister actief",
  "Ask {names} about their day — listen actively",
  "اسأل {names} عن يومهم — استمع بانتباه",
];
const LISTEN: Texts = [
  "Vraag uw oudere kinderen over hun dag — luister actief",
  "Ask your older children about their day — listen actively",
  "اسأل أبناءك الكبار عن يومهم — استمع بانتباه",
];
const LESS_SCREEN: Texts = [
  "Beperk schermtijd {when} — doe iets samen buiten",
  "Limit screen time {when} — do something together outside",
  "قلّل وقت الشاشة {when} — افعلوا شيئاً معاً في الخارج",
];
const SLEEP_RHYTHM: Texts = [
  "Werk aan een vast slaapritme voor uw kinderen",
  "Work on a consistent sleep schedule for your children",
  "اعمل على نظام نوم ثابت لأطفالك",
];
const KIND_WORD: Texts = [
  "Zeg {when} iets liefs tegen uw partner",
  "Say something kind to your partner {when}",
  "قل كلمة طيبة لشريكك {when}",
];
const TODAYS_PRAYER: Record<string, Texts | undefined> = {
  fajr_gemist: [
    "Slaap vanavond vroeger — stel een alarm in voor Fajr",
    "Sleep earlier tonight — set an alarm for Fajr",
    "نم مبكرًا الليلة — اضبط منبهًا للفجر",
  ],
  sommige_gemist: [
    "Stel herinneringen in voor de gebeden die u mist",
    "Set reminders for the prayers you miss",
    "اضبط تذكيرات للصلوات التي تفوتك",
  ],
  werk_eraan: [
    "Begin met de gebeden die u al doet en voeg er één toe",
    "Start with the prayers you already do and add one more",
    "ابدأ بالصلوات التي تؤديها وأضف واحدة",
  ],
  alle_5_op_tijd: [
    "Mashaa'Allaah! Werk nu aan extra nawaafil",
    "Mashaa'Allaah! Now work on extra nawaafil",
    "ما شاء الله! اعمل الآن على النوافل",
  ],
};
const TODAYS_MOOD: Record<string, Texts | undefined> = {
  moe: [
    "U bent moe — neem een korte pauze en maak adhkaar",
    "You're tired — take a short break and make adhkaar",
    "أنت متعب — خذ استراحة قصيرة واذكر الله",
  ],
  gestrest: [
    'Bij stress: "Laa hawla wa laa quwwata illaa billaah"',
    'When stressed: "Laa hawla wa laa quwwata illaa billaah"',
    'عند التوتر: "لا حول ولا قوة إلا بالله"',
  ],
  energiek: [
    "Gebruik uw energie voor extra 'ibaadah en tijd met kinderen",
    "Use your energy for extra 'ibaadah and time with children",
    "استغل نشاطك في عبادة إضافية ووقت مع الأطفال",
  ],
};
const DUAA: Texts = ["Maak {when} du'aa voor uw gezin", "Make du'aa for your family {when}", "ادعُ لعائلتك {when}"];
const QURAN: Texts = [
  "Lees minstens 1 pagina Qur'aan",
  "Read at least 1 page of Qur'aan",
  "اقرأ صفحة واحدة على الأقل من القرآن",
];
