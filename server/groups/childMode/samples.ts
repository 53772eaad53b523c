/*
 * Fills the records with one worked example of the child mode: an account for the first child in
 * the husband's profile, with a week of use, tasks, a chat, a conversation and an update by the
 * first wife. addAccount stores the account and returns that same object, so what is pushed onto
 * it afterwards lands in the records. Days count back from the given now, and the texts and access
 * code follow the chosen language. The husband's profile must hold the child before this runs.
 */
import { childProfileNumber } from "@/lib/children/child";
import type { Language } from "@/lib/i18n/tx";
import type { Samples } from "../../group";
import { dateBefore, daysBefore } from "../../sample-people";
import { tieAccounts } from "./access";
import { addAccount, nextNumber } from "./records";
import { updatesBy } from "./shared-updates";

/** What the husband's eldest daughter enters the child mode with. */
export const SAMPLE_ACCESS_CODES: Record<Language, string> = { nl: "HAFSAH14", en: "HAFSAHEN", ar: "HAFSAHAR" };

/**
 * Order matters here: the tasks are taken apart as revise, tidy and study, and the second message
 * is the child's.
 */
const WORDS = {
  nl: {
    tasks: ["Soerat al-Moelk herhalen", "Vaatwasser uitruimen", "Biologie leren voor vrijdag"],
    messages: ["Hoe ging je toets?", "Goed, ik had een acht!", "Maa shaa Allaah, daar ben ik blij om."],
    question: "Hoe kan ik beter leren voor school?",
    update: "Ze heeft vanmorgen uit zichzelf Fadjr gebeden.",
  },
  en: {
    tasks: ["Revise Soorat al-Mulk", "Empty the dishwasher", "Study biology for Friday"],
    messages: ["How did your test go?", "Well, I got an eight!", "Maa shaa Allaah, that makes me happy."],
    question: "How can I study better for school?",
    update: "She prayed Fajr this morning without being asked.",
  },
  ar: {
    tasks: ["مراجعة سورة الملك", "إفراغ غسالة الصحون", "مذاكرة الأحياء ليوم الجمعة"],
    messages: ["كيف كان اختبارك؟", "جيد، حصلت على درجة عالية!", "ما شاء الله، أسعدتني."],
    question: "كيف أذاكر للمدرسة بشكل أفضل؟",
    update: "صلّت الفجر هذا الصباح من نفسها.",
  },
};

/** Minutes in the child mode and with two other apps, a week of days with today last. */
const MINUTES = [
  [12, 35, 20],
  [9, 50, 15],
  [15, 20, 40],
  [0, 0, 0],
  [18, 65, 30],
  [11, 25, 10],
  [6, 10, 5],
];

export function addSamples({ records, people: { husband, firstWife }, language, now }: Samples) {
  const [daughter] = records.profiles[husband.id].children;
  const words = WORDS[language];
  const at = (daysAgo: number) => daysBefore(now, daysAgo).toISOString();
  const childProfileId = childProfileNumber(daughter);
  const account = addAccount(
    records,
    husband,
    { childProfileId, ageGroup: "12-14", gender: "female", language },
    SAMPLE_ACCESS_CODES[language],
  );
  tieAccounts(records, husband);

  // The row's place gives its day: with seven rows, place 0 is six days ago and place 6 is today.
  for (const [place, [own, videos, chats]] of MINUTES.entries()) {
    // A row without own minutes leaves its day with no report, apps or adhkar, so the week has a
    // gap three days ago.
    if (own === 0) continue;
    const daysAgo = MINUTES.length - 1 - place;
    const date = dateBefore(now, daysAgo);
    // Minutes become seconds here, because daySummary adds totalScreenTime to the usageSeconds of
    // the apps. The first row gives 720 + 2100 + 1200 = 4020 seconds. The counts may stay 0:
    // daySummary takes tasks and questions from their own lists.
    account.reports.push({
      childAccountId: account.id,
      date,
      appUsageMinutes: own,
      dhikrCompleted: 0,
      tasksCompleted: 0,
      aiQuestionsAsked: 0,
      screensVisited: [],
      totalScreenTime: own * 60,
    });
    const app = { openCount: 4, date };
    account.apps.push(
      { ...app, packageName: "org.example.videos", appName: "Videos", usageSeconds: videos * 60, category: "media" },
      {
        ...app,
        packageName: "org.example.chats",
        appName: "Chats",
        usageSeconds: chats * 60,
        category: "communication",
      },
    );
    account.adhkar.push({ date, morning: true, evening: place % 2 === 0 });
  }

  const [revise, tidy, study] = words.tasks;
  // Set three days ago, all three tasks count from then on. The finished one still counts on the
  // day it was done and drops out after it, which leaves two for today.
  const task = { priority: "medium", createdAt: at(3) };
  account.tasks.push(
    { ...task, id: nextNumber(records), title: revise, category: "quran", status: "pending" },
    {
      ...task,
      id: nextNumber(records),
      title: tidy,
      category: "chores",
      status: "completed",
      completedAt: at(1),
    },
    { ...task, id: nextNumber(records), title: study, category: "study", status: "pending", priority: "high" },
  );
  // The times asked for are 2, 1.99 and 1.98 days ago, so each message is later than the one
  // before.
  account.messages.push(
    ...words.messages.map((content, place) => ({
      id: nextNumber(records),
      senderType: place === 1 ? ("child" as const) : ("parent" as const),
      content,
      createdAt: at(2 - place / 100),
    })),
  );
  account.conversations.push({
    id: nextNumber(records),
    title: words.question,
    parentReviewed: false,
    questions: [{ text: words.question, askedAt: at(2) }],
    createdAt: at(2),
    updatedAt: at(2),
  });
  account.activityLog.push(
    { activityType: "wird_complete", createdAt: at(0.2) },
    { activityType: "advisor_chat", createdAt: at(2) },
    { activityType: "challenge_complete", createdAt: at(4) },
  );
  account.achievements.push({ id: nextNumber(records), earnedAt: at(4) });
  account.challenges.push(
    { id: nextNumber(records), status: "completed", completedAt: at(4) },
    { id: nextNumber(records), status: "active" },
  );

  // The update stands in her list, and readers look its number up among her own children. It
  // reaches the husband only if her record gives the child this same number.
  updatesBy(records, firstWife).push({
    id: nextNumber(records),
    childNumber: childProfileId,
    updateType: "wird",
    content: words.update,
    createdAt: at(1),
    readBy: [],
  });
}
