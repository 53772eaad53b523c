import { updateItem } from "@/platform/store";

/** The log of partner syncs. It belongs to the phone, not to an account. */
export const SYNC_REPORTS_KEY = "sync_reports";
const MOST_REPORTS = 50;

export type MergedCounts = Partial<Record<"children" | "environments" | "issues" | "actionPlans", number>>;

/** How a partner sync has ended: `message` is the server's reason for a refusal, `error` says that it failed there. */
export type PartnerSync = { success: boolean; merged?: MergedCounts; message?: string; error?: Error };

/** `merged` is what the server reported, as it came. */
export type SyncReport = { timestamp: string; merged?: MergedCounts; total: number };

export const totalOf = ({ children = 0, environments = 0, issues = 0, actionPlans = 0 }: MergedCounts = {}) =>
  children + environments + issues + actionPlans;

/** Puts a sync that succeeded on top of the log. A log that can't be read or written stays as it is. */
export async function addSyncReport(merged: MergedCounts | undefined, now = new Date()): Promise<void> {
  const report: SyncReport = { timestamp: now.toISOString(), merged, total: totalOf(merged) };
  try {
    await updateItem(SYNC_REPORTS_KEY, (text) => {
      const reports: SyncReport[] = text ? JSON.parse(text) : [];
      return JSON.stringify([report, ...reports].slice(0, MOST_REPORTS));
    });
  } catch {
    // The sync itself has succeeded all the same.
  }
}
