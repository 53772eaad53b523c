import { z } from "zod";
import type { Language } from "@/lib/i18n/tx";
import { signedInEndpoint } from "../../endpoint";
import { languages } from "./texts";

const issue = z.object({
  description: z.string(),
  treatmentPlan: z.string(),
  childId: z.string(),
  analyticalQA: z.array(z.object({ question: z.string(), answer: z.string() })),
  completedTasks: z.number().int().min(0),
});

type Asked = { childName: string; recentIssues: z.infer<typeof issue>[] };

/** What to do with a child this week: a part for the parent and one for the child, as free text. */
export const weekPlan = signedInEndpoint(
  "POST /api/advice/weekplan",
  z.object({
    childName: z.string(),
    childAge: z.string(),
    childGender: z.string(),
    yearKey: z.string(),
    weekInYear: z.number().int().min(1).max(52),
    language: languages,
    environment: z.looseObject({ childId: z.string() }).nullable(),
    parentProfile: z.record(z.string(), z.unknown()),
    recentIssues: z.array(issue).max(5),
  }),
  ({ input }) => ({ plan: PLANS[input.language](input) }),
);

/** The newest worry and how far its plan has come, where there is one. */
const worryOf = ({ recentIssues }: Asked) => recentIssues.at(-1);

const PLANS: Record<Language, (asked: Asked) => string> = {
  nl: (asked) => {
    const worry = worryOf(asked);
    return `## ADVIES VOOR DE OUDER
- Kies één ding voor deze week en laat de rest rusten.
- Vraag Allaah elke dag om geduld en wijsheid.
### Gebed
- Bid minstens één gebed per dag samen.
- Nodig uit met een hand op de schouder, niet met een roep door het huis.
### Geduld
- Wacht tien tellen voordat u reageert.
- Zeg wat u wél wilt zien.
---
## DOELEN VOOR ${asked.childName.toUpperCase()}
- Elke dag tien minuten samen, zonder telefoon.
${worry ? `### Waar u zich zorgen over maakt\n- ${worry.description}\n- Afgevinkte taken tot nu toe: ${worry.completedTasks}. Doe er deze week één bij.\n` : ""}### Qur'aan
- Herhaal elke avond een korte soerah, drie keer.
### Spel
- Ga twee keer naar buiten en laat ${asked.childName} het spel kiezen.`;
  },
  en: (asked) => {
    const worry = worryOf(asked);
    return `## ADVICE FOR THE PARENT
- Choose one thing for this week and let the rest be.
- Ask Allaah for patience and wisdom every day.
### Prayer
- Pray at least one prayer a day together.
- Invite with a hand on the shoulder, not with a shout through the house.
### Patience
- Count to ten before you respond.
- Say what you do want to see.
---
## GOALS FOR ${asked.childName.toUpperCase()}
- Ten minutes together every day, without a phone.
${worry ? `### What worries you\n- ${worry.description}\n- Tasks ticked so far: ${worry.completedTasks}. Add one this week.\n` : ""}### Quran
- Repeat a short surah every evening, three times.
### Play
- Go outside twice and let ${asked.childName} choose the game.`;
  },
  ar: (asked) => {
    const worry = worryOf(asked);
    return `## القسم الأول: الوالد مع نفسه
- اختر أمرًا واحدًا لهذا الأسبوع ودع ما سواه.
- اسأل الله كل يوم الصبر والحكمة.
### الصلاة
- صلّوا معًا صلاة واحدة على الأقل كل يوم.
- ادعُ إليها بيدٍ على الكتف لا بنداءٍ من بعيد.
### الصبر
- انتظر قليلًا قبل أن ترد.
- قل ما تحب أن تراه.
---
## القسم الثاني: الوالد مع ولده
- عشر دقائق معًا كل يوم بلا هاتف.
${worry ? `### ما يشغل بالك\n- ${worry.description}\n- المهام المنجزة حتى الآن: ${worry.completedTasks}، فزد عليها واحدة هذا الأسبوع.\n` : ""}### القرآن
- كرروا سورة قصيرة كل مساء ثلاث مرات.
### اللعب
- اخرجوا مرتين ودع ${asked.childName} يختار اللعبة.`;
  },
};
