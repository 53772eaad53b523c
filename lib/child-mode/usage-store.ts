import { APP_PACKAGE } from "@/constants/build";
import { DAY_MS } from "@/constants/time";
import { createSerialQueue } from "@/lib/async/serial";
import { utcDate } from "@/lib/calendar/dates";
import { readList, updateList } from "@/lib/store/records";
import { type AppUsage, getDailyUsage, isPermissionGranted } from "@/platform/usage-stats";
import { categorizeScreen } from "./usage-categories";

export {
  isAvailable as isNativeModuleAvailable,
  isPermissionGranted as isUsageStatsPermissionGranted,
  openPermissionSettings as requestUsageStatsPermission,
} from "@/platform/usage-stats";

export const SESSIONS_KEY = "child_app_usage_sessions";
export const EXTERNAL_USAGE_KEY = "child_external_app_usage";
const KEPT_DAYS = 7;

export type TimedScreen = "child-home" | "ask-ai" | "child-chat" | "my-tasks";

export type UsageSession = {
  screen: TimedScreen;
  durationSeconds: number;
  timestamp: string;
  /** Absent in records from before siblings were told apart. */
  childAccountId?: number;
};

export type ExternalAppUsage = AppUsage & {
  date: string;
  /** Absent when no child was in the child mode yet. */
  childAccountId?: number;
};

export type UsageUpload = { date: string; apps: AppUsage[]; childAccountId: number };

let current: { screen: TimedScreen; startedAt: number } | null = null;
let paused: TimedScreen | null = null;
let pending: UsageSession[] = [];

const inTurn = createSerialQueue();

export function startScreenTracking(screen: TimedScreen) {
  endScreenTracking();
  current = { screen, startedAt: Date.now() };
}

export function endScreenTracking() {
  const durationSeconds = current ? Math.floor((Date.now() - current.startedAt) / 1000) : 0;
  if (current && durationSeconds > 2) {
    pending.push({ screen: current.screen, durationSeconds, timestamp: new Date().toISOString() });
  }
  current = null;
  paused = null;
}

/** Nobody looks at the screen while the app is in the background. */
export function pauseScreenTracking() {
  const screen = current?.screen ?? paused;
  endScreenTracking();
  paused = screen;
}

export function resumeScreenTracking() {
  if (paused) startScreenTracking(paused);
}

/** Writes down what was timed since the last time, for the child who is in the child mode. */
export function saveSessionsLocally(childAccountId: number) {
  // A save that fails leaves them for the next one, which may be a sibling's.
  for (const session of pending) session.childAccountId ??= childAccountId;
  return inTurn(async () => {
    const saved = pending;
    const oldest = new Date(Date.now() - KEPT_DAYS * DAY_MS).toISOString();
    try {
      await updateList<UsageSession>(SESSIONS_KEY, (stored) =>
        [...stored, ...saved].filter(({ timestamp }) => timestamp > oldest),
      );
      pending = pending.filter((session) => !saved.includes(session));
    } catch (error) {
      console.error("Failed to save app usage sessions:", error);
    }
  });
}

export const getStoredSessions = () => readList<UsageSession>(SESSIONS_KEY).catch(() => []);

function utcDateOfDaysAgo(days: number) {
  const moment = new Date();
  moment.setDate(moment.getDate() - days);
  return utcDate(moment);
}

export async function getExternalAppUsage(daysBack = 0): Promise<ExternalAppUsage[]> {
  if (!isPermissionGranted()) return [];
  const date = utcDateOfDaysAgo(daysBack);
  return (await getDailyUsage(daysBack)).map((app) => ({ ...app, date }));
}

/** The phone tells how long each app was used today, not by whom: `childAccountId` had it since the last reading. */
export async function fetchAndStoreExternalUsage(childAccountId?: number): Promise<ExternalAppUsage[]> {
  const usage = await getExternalAppUsage();
  if (usage.length === 0) return usage;
  const [{ date: today }] = usage;
  const oldest = utcDateOfDaysAgo(KEPT_DAYS);
  const isSiblings = (app: ExternalAppUsage) => (app.childAccountId ?? childAccountId) !== childAccountId;
  await updateList<ExternalAppUsage>(EXTERNAL_USAGE_KEY, (stored) => {
    const kept = stored.filter((app) => (app.date === today ? isSiblings(app) : app.date >= oldest));
    const siblings = kept.filter(({ date }) => date === today);
    return [...kept, ...usage.flatMap((app) => withoutShares({ ...app, childAccountId }, siblings))];
  }).catch((error) => console.error("Failed to store external usage:", error));
  return usage;
}

/** What is left of an app's use when that of others is taken off; nothing when it was all theirs. */
function withoutShares(app: ExternalAppUsage, others: ExternalAppUsage[]): ExternalAppUsage[] {
  const shares = others.filter(({ packageName }) => packageName === app.packageName);
  if (shares.length === 0) return [app];
  const usageSeconds = shares.reduce((left, share) => left - share.usageSeconds, app.usageSeconds);
  const openCount = shares.reduce((left, share) => left - share.openCount, app.openCount);
  return usageSeconds > 0 ? [{ ...app, usageSeconds, openCount: Math.max(0, openCount) }] : [];
}

export async function getStoredExternalUsage(date?: string): Promise<ExternalAppUsage[]> {
  const stored = await readList<ExternalAppUsage>(EXTERNAL_USAGE_KEY).catch(() => []);
  return date === undefined ? stored : stored.filter((app) => app.date === date);
}

/** Of whom the phone holds something that the server may lack. */
export async function childrenWithUsage(): Promise<number[]> {
  const usage = [...(await getStoredSessions()), ...(await getStoredExternalUsage(utcDate(new Date())))];
  return usage.flatMap(({ childAccountId }) => childAccountId ?? []);
}

/** The stored sessions that went into each upload. */
const sessionsOf = new WeakMap<UsageUpload, UsageSession[]>();

/** What the server hasn't got yet of a child's use; nothing when there is none, null when it can't be read. */
export async function syncUsageToServer(childAccountId: number): Promise<UsageUpload | undefined | null> {
  try {
    const isOwn = (use: { childAccountId?: number }) => (use.childAccountId ?? childAccountId) === childAccountId;
    const sessions = (await readList<UsageSession>(SESSIONS_KEY)).filter(isOwn);
    const today = utcDate(new Date());
    const seconds = new Map<TimedScreen, number>();
    for (const { screen, durationSeconds } of sessions) {
      seconds.set(screen, (seconds.get(screen) ?? 0) + durationSeconds);
    }
    const own = [...seconds].map(([screen, usageSeconds]) => ({
      packageName: `${APP_PACKAGE}.screens`,
      appName: `Veltari - ${screen}`,
      usageSeconds,
      category: categorizeScreen(screen),
      openCount: 0,
    }));
    const others = (await getStoredExternalUsage(today))
      .filter(isOwn)
      .map(({ date: _date, childAccountId: _child, ...app }) => app);
    const apps = [...own, ...others];
    if (apps.length === 0) return undefined;
    const upload = { date: today, apps, childAccountId };
    sessionsOf.set(upload, sessions);
    return upload;
  } catch (error) {
    console.error("Failed to sync usage to server:", error);
    return null;
  }
}

/** Forgets the sessions that an accepted upload held; those saved meanwhile stay. */
export async function removeUploadedSessions(upload: UsageUpload) {
  const uploaded = (sessionsOf.get(upload) ?? []).map((session) => JSON.stringify(session));
  sessionsOf.delete(upload);
  await updateList<UsageSession>(SESSIONS_KEY, (stored) =>
    stored.filter((session) => {
      const place = uploaded.indexOf(JSON.stringify(session));
      if (place >= 0) uploaded.splice(place, 1);
      return place < 0;
    }),
  );
}
