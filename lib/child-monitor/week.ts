import { utcDate } from "@/lib/calendar/dates";
import { parseList } from "@/lib/store/records";

/** What the server tells of a day; whatever is missing counts as nothing. */
export type DaySummary = {
  date: string;
  appUsageMinutes?: number;
  totalAppUsageSeconds?: number;
  /** Also as the JSON text of a list. */
  screensVisited?: string[] | string;
  morningAdhkarDone?: boolean;
  eveningAdhkarDone?: boolean;
  customTasksCompleted?: number;
  customTasksTotal?: number;
  aiQuestionsAsked?: number;
  challengesCompleted?: number;
};

export type WeekColumn = { dayKey: string; weekday: number; isToday: boolean; summary?: DaySummary };

/** The last seven days, today last: their keys are dates of UTC, their weekdays the phone's. */
export const weekColumns = (now: Date, summaries: DaySummary[]): WeekColumn[] =>
  [6, 5, 4, 3, 2, 1, 0].map((daysAgo) => {
    const moment = new Date(now);
    moment.setDate(moment.getDate() - daysAgo);
    const dayKey = utcDate(moment);
    return {
      dayKey,
      weekday: moment.getDay(),
      isToday: daysAgo === 0,
      summary: summaries.find(({ date }) => date === dayKey),
    };
  });

export const minutesOf = (summary?: DaySummary) => Math.round((summary?.totalAppUsageSeconds ?? 0) / 60);

export const adhkarOf = ({ morningAdhkarDone, eveningAdhkarDone }: Partial<DaySummary> = {}) =>
  morningAdhkarDone && eveningAdhkarDone ? "both" : morningAdhkarDone || eveningAdhkarDone ? "one" : "none";

export const screensOf = ({ screensVisited = [] }: Partial<DaySummary> = {}): string[] =>
  typeof screensVisited === "string" ? parseList<string>(screensVisited) : screensVisited;

/** "1u 5m", or "59 min" below an hour. */
export function formatTime(seconds: number, language: string): string {
  const isArabic = language === "ar";
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  if (hours === 0) return `${minutes} ${isArabic ? "دقيقة" : "min"}`;
  return isArabic ? `${hours}س ${minutes}د` : `${hours}u ${minutes}m`;
}
