import type { ChildAccount } from "./records";

export type ChildDaySummary = {
  date: string;
  /** Within the child mode. */
  appUsageMinutes: number;
  /** Of the whole phone, as far as it is reported. */
  totalAppUsageSeconds: number;
  screensVisited: string[];
  morningAdhkarDone: boolean;
  eveningAdhkarDone: boolean;
  customTasksCompleted: number;
  customTasksTotal: number;
  aiQuestionsAsked: number;
  challengesCompleted: number;
};

const SCREEN_PREFIX = "Veltari - ";

/** What is known of a day; null when that is nothing. */
export function daySummary(child: ChildAccount, date: string): ChildDaySummary | null {
  const isOfDay = (moment?: string) => moment?.slice(0, 10) === date;
  const report = child.reports.find((each) => each.date === date);
  const apps = child.apps.filter((each) => each.date === date);
  const outside = apps.filter(({ packageName }) => !packageName.endsWith(".screens"));
  const screens = apps.filter((app) => !outside.includes(app)).map(({ appName }) => appName.replace(SCREEN_PREFIX, ""));
  const adhkar = child.adhkar.find((each) => each.date === date);

  // A task counts from the day on which it was set until the one on which it is done.
  const tasks = child.tasks.filter(
    ({ createdAt, completedAt }) =>
      createdAt.slice(0, 10) <= date && (!completedAt || completedAt.slice(0, 10) >= date),
  );
  const questions = child.conversations.flatMap((conversation) => conversation.questions);
  const summary = {
    date,
    appUsageMinutes: report?.appUsageMinutes ?? 0,
    totalAppUsageSeconds: outside.reduce((sum, app) => sum + app.usageSeconds, report?.totalScreenTime ?? 0),
    screensVisited: [...new Set([...(report?.screensVisited ?? []), ...screens])],
    morningAdhkarDone: adhkar?.morning ?? false,
    eveningAdhkarDone: adhkar?.evening ?? false,
    customTasksCompleted: tasks.filter(({ completedAt }) => isOfDay(completedAt)).length,
    customTasksTotal: tasks.length,
    aiQuestionsAsked: questions.filter(({ askedAt }) => isOfDay(askedAt)).length,
    challengesCompleted: child.challenges.filter(({ completedAt }) => isOfDay(completedAt)).length,
  };
  const isKnown = report || adhkar || apps.length > 0 || tasks.length > 0 || summary.aiQuestionsAsked > 0;
  return isKnown || summary.challengesCompleted > 0 ? summary : null;
}
