import type { AppOfDay, ChildAccount } from "./records";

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

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Each app once, also when the child used it under two accounts of its own. */
export function appsOfDay(child: ChildAccount, date: string): Omit<AppOfDay, "date">[] {
  const apps = new Map<string, Omit<AppOfDay, "date">>();
  for (const { date: day, ...app } of child.apps) {
    if (day !== date) continue;
    const key = `${app.packageName} ${app.appName}`;
    const { usageSeconds = 0, openCount = 0 } = apps.get(key) ?? {};
    apps.set(key, {
      ...app,
      usageSeconds: usageSeconds + app.usageSeconds,
      openCount: openCount + app.openCount,
    });
  }
  return [...apps.values()];
}

/** What is known of a day; null when that is nothing. */
export function daySummary(child: ChildAccount, date: string): ChildDaySummary | null {
  const isOfDay = (moment?: string) => moment?.slice(0, 10) === date;
  const reports = child.reports.filter((each) => each.date === date);
  const apps = appsOfDay(child, date);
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
    appUsageMinutes: sum(reports.map(({ appUsageMinutes }) => appUsageMinutes)),
    totalAppUsageSeconds: sum([
      ...reports.map(({ totalScreenTime }) => totalScreenTime),
      ...outside.map(({ usageSeconds }) => usageSeconds),
    ]),
    screensVisited: [...new Set([...reports.flatMap(({ screensVisited }) => screensVisited), ...screens])],
    morningAdhkarDone: adhkar?.morning ?? false,
    eveningAdhkarDone: adhkar?.evening ?? false,
    customTasksCompleted: tasks.filter(({ completedAt }) => isOfDay(completedAt)).length,
    customTasksTotal: tasks.length,
    aiQuestionsAsked: questions.filter(({ askedAt }) => isOfDay(askedAt)).length,
    challengesCompleted: child.challenges.filter(({ completedAt }) => isOfDay(completedAt)).length,
  };
  const isKnown = reports.length > 0 || adhkar || apps.length > 0 || tasks.length > 0 || summary.aiQuestionsAsked > 0;
  return isKnown || summary.challengesCompleted > 0 ? summary : null;
}
