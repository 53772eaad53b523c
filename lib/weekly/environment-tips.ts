import type { ChildEnvironment } from "@/lib/app-state/types";
import type { Texts } from "@/lib/i18n/tx";

const FIELDS = [
  "neighborhood",
  "friends",
  "mediaUse",
  "badThinking",
  "badSpeaking",
  "badDoing",
  "prayerStatus",
  "quranConnection",
] as const;

/** How many answers the tips miss. */
export const countUnfilled = (environment: ChildEnvironment | undefined): number =>
  FIELDS.filter((field) => (environment?.[field]?.length ?? 0) <= 3).length;

const MOST_UNFILLED = 4;
export const canAdvise = (environment: ChildEnvironment | undefined) => countUnfilled(environment) <= MOST_UNFILLED;

export type EnvironmentTip = { icon: string; bgColor: `#${string}`; title: Texts; text: Texts };

/** `when` says what in the answer calls for the tip; an answer of a few letters says too little, unless `evenShort`. */
type Rule = EnvironmentTip & { field: (typeof FIELDS)[number]; when?: RegExp; evenShort?: boolean };

const MOST_TIPS = 4;

export const generateEnvironmentAdvice = (environment: ChildEnvironment): EnvironmentTip[] =>
  RULES.filter(({ field, when, evenShort }) => {
    const answer = environment[field] ?? "";
    return (evenShort || answer.length > 5) && (!when || when.test(answer));
  }).slice(0, MOST_TIPS);

const RULES: Rule[] = [
  {
    field: "neighborhood",
    when: /سلب|خطر|مشكل|سيئ|ضار|مخدرات|عنف|bad|danger|probleem|slecht|drugs|geweld/i,
    icon: "🏘️",
    bgColor: "#F59E0B",
    title: ["Buurtinvloed beperken", "Limit neighborhood influence", "الحد من تأثير الحي"],
    text: [
      "Beperk onbegeleide buitentijd. Zoek veilige alternatieven zoals moskee-activiteiten.",
      "Limit unsupervised outdoor time. Find safe alternatives like mosque activities.",
      "قلل من الوقت غير المراقب خارج المنزل. ابحث عن بدائل آمنة كأنشطة المسجد.",
    ],
  },
  {
    field: "friends",
    when: /سلب|سيئ|ضار|bad|slecht|negatief/i,
    icon: "👥",
    bgColor: "#EF4444",
    title: ["Vriendenkring begeleiden", "Guide friend circle", "توجيه دائرة الأصدقاء"],
    text: [
      "Help je kind betere vrienden te vinden via de moskee.",
      "Help your child find better friends through the mosque.",
      "ساعد طفلك في إيجاد أصدقاء أفضل عبر المسجد.",
    ],
  },
  {
    field: "mediaUse",
    when: /كثير|مفرط|إدمان|veel|excessief|verslaafd|excessive|addicted/i,
    icon: "📱",
    bgColor: "#8B5CF6",
    title: ["Schermtijd beperken", "Limit screen time", "تقليل وقت الشاشة"],
    text: [
      "Stel duidelijke regels voor schermtijd.",
      "Set clear rules for screen time.",
      "ضع قواعد واضحة لوقت الشاشة.",
    ],
  },
  {
    field: "badThinking",
    icon: "🧠",
    bgColor: "#0EA5E9",
    title: ["Denkpatronen verbeteren", "Improve thinking patterns", "تحسين أنماط التفكير"],
    text: [
      "Werk aan het corrigeren van negatieve denkpatronen.",
      "Work on correcting negative thinking patterns.",
      "اعمل على تصحيح أنماط التفكير السلبية.",
    ],
  },
  {
    field: "badSpeaking",
    icon: "🗣️",
    bgColor: "#10B981",
    title: ["Spreekgedrag verbeteren", "Improve speech behavior", "تحسين أسلوب الكلام"],
    text: [
      "Corrigeer ongewenst taalgebruik met zachtheid.",
      "Correct unwanted language use with gentleness.",
      "صحح الكلام غير المرغوب بلطف.",
    ],
  },
  {
    field: "badDoing",
    icon: "⚡",
    bgColor: "#F97316",
    title: ["Gedrag bijsturen", "Correct behavior", "تعديل السلوك"],
    text: [
      "Gebruik positieve bekrachtiging naast correctie.",
      "Use positive reinforcement alongside correction.",
      "استخدم التعزيز الإيجابي مع التصحيح.",
    ],
  },
  {
    field: "prayerStatus",
    when: /niet|لا|no|soms|أحيانا/i,
    evenShort: true,
    icon: "🕌",
    bgColor: "#059669",
    title: ["Gebed stimuleren", "Encourage prayer", "تشجيع الصلاة"],
    text: [
      "Bid samen als gezin. Maak het gebed aantrekkelijk.",
      "Pray together as a family. Make prayer attractive.",
      "صلوا معاً كعائلة. اجعل الصلاة محببة.",
    ],
  },
  {
    field: "quranConnection",
    when: /zwak|ضعيف|weak|weinig|قليل|geen|لا/i,
    evenShort: true,
    icon: "📖",
    bgColor: "#0D9488",
    title: ["Qur'aan-band versterken", "Strengthen Qur'aan connection", "تقوية الصلة بالقرآن"],
    text: ["Luister dagelijks samen naar Qur'aan.", "Listen to Qur'aan together daily.", "استمعوا للقرآن يومياً معاً."],
  },
];
