import { z } from "zod";
import { type Language, tx } from "@/lib/i18n/tx";
import { signedInEndpoint } from "../../endpoint";
import { keepPerAccount } from "../../records";
import { languages } from "./texts";

const record = z.record(z.string(), z.unknown());

/** What the app tells of a family. Its screens ask in different forms, so most of it may be absent. */
const family = z.object({
  parentProfile: record,
  childrenCount: z.number().int().optional(),
  childrenAges: z.array(z.string()).optional(),
  childrenNames: z.array(z.string()).optional(),
  location: z.string().optional(),
  gpsEnabled: z.boolean().optional(),
  hijriMonth: z.number().int().min(1).max(12).optional(),
  hijriDay: z.number().int().min(1).max(30).optional(),
  dayOfWeek: z.number().int().min(0).max(6).optional(),
  timeOfDay: z.enum(["morning", "afternoon", "evening"]).optional(),
  season: z.string().optional(),
  language: languages,
  dailyCheckin: record.nullish(),
  recentCheckins: z.array(record).optional(),
  unresolvedIssues: z.array(z.string()).max(5).optional(),
  childrenEnvironments: z.array(record).optional(),
  /** The family tab asks for advice on each child. */
  adviceType: z.literal("per_child").optional(),
  childrenDetails: z.array(z.object({ name: z.string() })).optional(),
  islamicContext: z.string().optional(),
});

const askedBy = keepPerAccount("personalAdvice", { times: 0 });

export const personalAdvice = [
  signedInEndpoint("POST /api/advice/quicktips", family, ({ input: { language, childrenNames = [] } }) => ({
    tips: tipsFor(language, childrenNames.filter(Boolean)),
  })),

  /** In turn as sections and as one text: the app knows both. */
  signedInEndpoint("POST /api/advice/general", family, async ({ service, account, input }) => {
    const times = ++askedBy(service.store.records, account).times;
    await service.store.save();
    const { language, childrenAges = [], childrenDetails = [] } = input;
    if (input.adviceType) {
      return times % 2 === 1 ? { sections: sectionsByChild(language, childrenDetails) } : { advice: PLAIN[language] };
    }
    return times % 2 === 1 ? { sections: sectionsFor(language, childrenAges) } : { advice: ADVICE[language] };
  }),
];

const tipsFor = (language: Language, names: string[]): string[] =>
  ({
    nl: [
      "Bid vandaag één gebed samen met uw gezin.",
      `Vraag ${names[0] ?? "een van uw kinderen"} wat vandaag het mooiste was.`,
      "Lees voor het slapen samen de adhkaar.",
    ],
    en: [
      "Pray one prayer together with your family today.",
      `Ask ${names[0] ?? "one of your children"} what the best thing about today was.`,
      "Read the adhkaar together before sleeping.",
    ],
    ar: [
      "صلّ اليوم صلاةً واحدة مع أهلك.",
      `اسأل ${names[0] ?? "أحد أبنائك"} عن أجمل ما في يومه.`,
      "اقرؤوا أذكار النوم معًا.",
    ],
  })[language];

function sectionsFor(language: Language, ages: string[]) {
  const children = ages.map((age) => `- ${age}`).join("\n");
  return {
    nl: [
      {
        title: "Begin bij het gebed",
        icon: "mosque",
        content:
          "## Samen bidden\nKies één gebed dat u elke dag met het gezin verricht.\n1. Leg de kleden klaar.\n2. Laat een kind de adhaan doen.",
      },
      {
        title: "Aandacht voor elk kind",
        icon: "family",
        content: `${children || "- Ook voor wie nog komt"}\n\nGeef elk kind vandaag tien minuten die alleen voor hem of haar zijn.`,
      },
      {
        title: "Rust voor uzelf",
        icon: "heart",
        content: "Wie moe is, wordt sneller boos. Ga deze week één avond vroeg slapen.",
      },
    ],
    en: [
      {
        title: "Begin with prayer",
        icon: "mosque",
        content:
          "## Praying together\nChoose one prayer that you pray with the family every day.\n1. Lay out the mats.\n2. Let a child call the adhaan.",
      },
      {
        title: "Attention for each child",
        icon: "family",
        content: `${children || "- Also for who is still to come"}\n\nGive each child ten minutes today that are for them alone.`,
      },
      {
        title: "Rest for yourself",
        icon: "heart",
        content: "Who is tired gets angry sooner. Go to bed early on one evening this week.",
      },
    ],
    ar: [
      {
        title: "ابدأ بالصلاة",
        icon: "mosque",
        content: "## الصلاة معًا\nاختر صلاةً تصليها كل يوم مع أهلك.\n1. جهّزوا السجاجيد.\n2. ليؤذّن أحد الأبناء.",
      },
      {
        title: "اهتمام بكل طفل",
        icon: "family",
        content: `${children || "- ولمن سيأتي أيضًا"}\n\nأعطِ كل طفل اليوم عشر دقائق له وحده.`,
      },
      { title: "راحة لنفسك", icon: "heart", content: "من تعب أسرع إليه الغضب. نم مبكرًا ليلةً من ليالي هذا الأسبوع." },
    ],
  }[language];
}

/** The family tab shows what it gets as it comes, so without marks. */
const FOR_A_CHILD: Record<Language, string> = {
  nl: "Geef uw kind vandaag een taak die bij zijn leeftijd past, en prijs wat goed gaat.\n• Luister eerst, en geef dan raad.\n• Sluit de dag af met een du'aa.",
  en: "Give your child a task today that fits their age, and praise what goes well.\n• Listen first, then advise.\n• End the day with a du'aa.",
  ar: "أعطِ ابنك اليوم مهمة تناسب عمره، وامدح ما أحسن فيه.\n• استمع أولًا ثم انصح.\n• اختم اليوم بالدعاء.",
};

const PLAIN: Record<Language, string> = {
  nl: "Eet deze week elke dag samen, zonder schermen. Laat ieder kind vertellen wat die dag het mooiste was, en sluit af met een du'aa voor elkaar.",
  en: "Eat together every day this week, without screens. Let each child tell what was best about the day, and end with a du'aa for each other.",
  ar: "كلوا معًا كل يوم هذا الأسبوع بلا شاشات. وليحكِ كل ابن أجمل ما في يومه، واختموا بالدعاء بعضكم لبعض.",
};

const sectionsByChild = (language: Language, children: { name: string }[]) => [
  ...children.map(({ name }) => ({ title: name, content: FOR_A_CHILD[language] })),
  { title: tx(language, "Voor het hele gezin", "For the whole family", "للأسرة كلها"), content: PLAIN[language] },
];

const ADVICE: Record<Language, string> = {
  nl: "## Kleine gewoonten\nKies deze week één gewoonte en houd die vast.\n\n- Eet één keer per dag samen, zonder schermen.\n- Sluit de dag af met du'aa voor elkaar.\n\n1. Begin vandaag nog.\n2. Kijk op vrijdag samen terug.",
  en: "## Small habits\nChoose one habit this week and hold on to it.\n\n- Eat together once a day, without screens.\n- End the day with du'aa for each other.\n\n1. Begin today.\n2. Look back together on Friday.",
  ar: "## عادات صغيرة\nاختر هذا الأسبوع عادةً واحدة وداوم عليها.\n\n- كلوا معًا مرةً في اليوم بلا شاشات.\n- اختموا اليوم بالدعاء بعضكم لبعض.\n\n1. ابدأ اليوم.\n2. انظروا معًا يوم الجمعة فيما مضى.",
};
