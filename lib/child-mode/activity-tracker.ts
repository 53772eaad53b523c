import { MINUTE_MS } from "@/constants/time";
import { createSerialQueue } from "@/lib/async/serial";
import { utcDate } from "@/lib/calendar/dates";
import { callProcedure } from "@/lib/server/call-procedure";
import { readList, updateList } from "@/lib/store/records";

export const ACTIVITY_LOG_KEY = "child_activity_log";
const MOST_EVENTS = 500;
const REPORT_EVERY_MS = 5 * MINUTE_MS;

export type ActivityEvent = {
  type: string;
  screen?: string;
  duration_seconds?: number;
  /** An ISO text in UTC: its first ten characters are the day. */
  timestamp: string;
  /** Absent in records from before siblings were told apart. */
  childAccountId?: number;
  /** A report that held it was accepted. */
  isReported?: true;
};

/** A child's day in the child mode so far. */
export type DailyActivitySummary = {
  childAccountId: number;
  date: string;
  appUsageMinutes: number;
  dhikrCompleted: number;
  tasksCompleted: number;
  aiQuestionsAsked: number;
  screensVisited: string[];
  /** In seconds. */
  totalScreenTime: number;
};

const dayOf = ({ timestamp }: ActivityEvent) => timestamp.slice(0, 10);
const hasArrived = ({ isReported }: ActivityEvent) => isReported === true;

export function summarizeDay(childAccountId: number, date: string, events: ActivityEvent[]): DailyActivitySummary {
  const count = (type: string) => events.filter((event) => event.type === type).length;
  const sessions = events.filter(({ type }) => type === "app_close");
  const totalScreenTime = sessions.reduce((sum, { duration_seconds = 0 }) => sum + duration_seconds, 0);
  const visits = events.flatMap(({ type, screen }) => (type === "screen_visit" && screen ? screen : []));
  return {
    childAccountId,
    date,
    appUsageMinutes: Math.round(totalScreenTime / 60),
    dhikrCompleted: count("dhikr_complete"),
    tasksCompleted: count("task_complete"),
    aiQuestionsAsked: count("ai_question"),
    screensVisited: [...new Set(visits)],
    totalScreenTime,
  };
}

/** Who entered the child mode last before a moment, that day: the phone stays in its hands until a sibling enters. */
export async function childBefore(moment: Date): Promise<number | undefined> {
  const log = await readList<ActivityEvent>(ACTIVITY_LOG_KEY);
  const isEarlier = (event: ActivityEvent) =>
    event.type === "app_open" && event.timestamp < moment.toISOString() && dayOf(event) === utcDate(moment);
  return log.filter(isEarlier).at(-1)?.childAccountId;
}

type Day = { childAccountId: number; date: string; events: ActivityEvent[] };

/**
 * What is due now: today of this child, and every earlier day of each child that was on this phone, unless the server has
 * all of it. Earlier days that nobody owns were reported by the version that wrote them, and may be a sibling's.
 */
export function daysToReport(log: ActivityEvent[], childAccountId: number, today: string): Day[] {
  const days = new Map<string, Day>();
  for (const event of log) {
    const date = dayOf(event);
    const owner = event.childAccountId ?? (date === today ? childAccountId : undefined);
    if (owner === undefined || (date === today && owner !== childAccountId)) continue;
    const key = `${date} ${owner}`;
    const day = days.get(key) ?? { childAccountId: owner, date, events: [] };
    days.set(key, { ...day, events: [...day.events, event] });
  }
  return [...days.values()].filter(({ date, events }) => date === today || !events.every(hasArrived));
}

/** Logs a child's sessions in the child mode on the phone, and reports each day to the server. */
export class ActivityTracker {
  private childAccountId: number | null = null;
  private sessionStart: Date | null = null;
  private syncTimer: ReturnType<typeof setInterval> | null = null;
  private readonly inTurn = createSerialQueue();

  // A session begins and ends when it is said, however long an earlier report still waits for its answer.
  init = (childAccountId: number, now = new Date()) =>
    this.inTurn(async () => {
      this.childAccountId = childAccountId;
      this.sessionStart = now;
      await this.log({ type: "app_open", timestamp: now.toISOString() });
      if (this.syncTimer) clearInterval(this.syncTimer);
      this.syncTimer = setInterval(this.syncToServer, REPORT_EVERY_MS);
    });

  logActivity = (event: ActivityEvent) => this.inTurn(() => this.log(event));

  endSession = (now = new Date()) =>
    this.inTurn(async () => {
      if (this.sessionStart) {
        const duration_seconds = Math.max(0, Math.round((now.getTime() - this.sessionStart.getTime()) / 1000));
        await this.log({ type: "app_close", duration_seconds, timestamp: now.toISOString() });
      }
      await this.report();
      if (this.syncTimer) clearInterval(this.syncTimer);
      this.syncTimer = null;
      this.sessionStart = null;
      this.childAccountId = null;
    });

  syncToServer = () => this.inTurn(() => this.report());

  private async log(event: ActivityEvent) {
    const owned = this.childAccountId === null ? event : { ...event, childAccountId: this.childAccountId };
    await updateList<ActivityEvent>(ACTIVITY_LOG_KEY, (log) => [...log, owned].slice(-MOST_EVENTS)).catch((error) =>
      console.warn("ActivityTracker: Failed to log", error),
    );
  }

  private async report() {
    if (this.childAccountId === null) return;
    try {
      const today = utcDate(new Date());
      const log = await readList<ActivityEvent>(ACTIVITY_LOG_KEY);
      const arrived: ActivityEvent[] = [];
      for (const { childAccountId, date, events } of daysToReport(log, this.childAccountId, today)) {
        const summary = summarizeDay(childAccountId, date, events);
        const answer = await callProcedure("childActivity.syncDailySummary", summary).catch(() => null);
        // A refused day doesn't hold up the others; without an answer they would wait in vain, too.
        if (!answer) break;
        if (answer.ok) arrived.push(...events);
      }
      const noted = log.map((event) => (arrived.includes(event) ? { ...event, isReported: true as const } : event));
      const due = daysToReport(noted, this.childAccountId, today).flatMap(({ events }) => events);
      // Whoever logs waits for this report, so the log is still as it was read.
      await updateList<ActivityEvent>(ACTIVITY_LOG_KEY, () =>
        noted.filter((event) => dayOf(event) === today || due.includes(event)),
      );
    } catch (error) {
      console.warn("ActivityTracker: Sync failed", error);
    }
  }
}

export const activityTracker = new ActivityTracker();
