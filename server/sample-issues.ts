import type { Child, ChildIssue } from "@/lib/app-state/types";
import type { Language } from "@/lib/i18n/tx";
import { daysBefore, issueOf, type Stage } from "./sample-people";
import type { FamilyTexts } from "./sample-texts";

type IssueTexts = FamilyTexts["fathersIssue"];

export const BEDTIME: Record<Language, IssueTexts> = {
  nl: {
    description: "Hij komt elke nacht uit bed en wil bij ons slapen.",
    questions: [{ question: "Hoe vaak gebeurt dit?", answer: "Bijna elke nacht, rond twee uur." }],
    plan: [
      {
        title: "Taken van de ouders",
        tasks: ["Breng hem elke keer rustig terug naar zijn eigen bed.", "Laat een klein lampje in de gang aan."],
      },
      { title: "Taken van het kind", tasks: ["Kiest zelf een deken of knuffel voor de nacht."] },
    ],
  },
  en: {
    description: "He gets out of bed every night and wants to sleep with us.",
    questions: [{ question: "How often does this happen?", answer: "Almost every night, around two o'clock." }],
    plan: [
      {
        title: "Parent tasks",
        tasks: ["Calmly bring him back to his own bed each time.", "Leave a small light on in the hallway."],
      },
      { title: "Tasks of the child", tasks: ["Chooses a blanket or soft toy for the night himself."] },
    ],
  },
  ar: {
    description: "يقوم من فراشه كل ليلة ويريد أن ينام معنا.",
    questions: [{ question: "كم مرة يحدث هذا؟", answer: "كل ليلة تقريبًا، نحو الساعة الثانية." }],
    plan: [
      {
        title: "مهام الوالدين",
        tasks: ["أعيدوه كل مرة بهدوء إلى فراشه.", "اتركوا ضوءًا خافتًا في الممر."],
      },
      { title: "مهام الولد", tasks: ["يختار بنفسه غطاءً أو لعبةً لليل."] },
    ],
  },
};

const SOLVED: Record<Language, IssueTexts> = {
  nl: {
    description: "Ze wilde 's ochtends niet ontbijten en had op school honger.",
    questions: [],
    plan: [{ title: "Taken van de ouders", tasks: ["Dek samen de avond ervoor de ontbijttafel."] }],
  },
  en: {
    description: "She didn't want breakfast in the morning and was hungry at school.",
    questions: [],
    plan: [{ title: "Parent tasks", tasks: ["Set the breakfast table together the evening before."] }],
  },
  ar: {
    description: "كانت لا تريد الفطور صباحًا فتجوع في المدرسة.",
    questions: [],
    plan: [{ title: "مهام الوالدين", tasks: ["جهّزوا معًا مائدة الفطور في المساء السابق."] }],
  },
};

/** One whose plan came in letters that the family doesn't read, and one that is solved. */
export function furtherIssues(daughter: Child, youngest: Child, { language, now }: Stage): ChildIssue[] {
  const foreign = BEDTIME[language === "ar" ? "nl" : "ar"];
  return [
    issueOf(youngest, { ...BEDTIME[language], plan: foreign.plan }, daysBefore(now, 4)),
    { ...issueOf(daughter, SOLVED[language], daysBefore(now, 40)), resolved: true },
  ];
}
