import { getAlarmSetting, getPermission, hasDoNotDisturbAccess } from "@/platform/permissions";
import { PERMISSIONS, type PermissionId } from "./permission-rows";

/** "unavailable" is what this phone doesn't have: it is neither shown nor counted. */
export type RowStatus = "granted" | "denied" | "undetermined" | "unavailable";

export type PermissionRow = (typeof PERMISSIONS)[number] & { status: RowStatus };

export async function readPermissionStatuses(): Promise<PermissionRow[]> {
  const notifications = await getPermission("notifications").catch(() => "unavailable" as const);
  const statuses: Record<PermissionId, RowStatus> = {
    location: await getPermission("location").catch(() => "unavailable" as const),
    notifications,
    audio_notifications: notifications,
    dnd: await hasDoNotDisturbAccess().then(
      (allowed) => (allowed ? "granted" : "denied"),
      () => "undetermined",
    ),
    exact_alarm: await getAlarmSetting().then(mapExactAlarmPermissionStatus, () => "undetermined" as const),
    battery: "undetermined",
    // A phone that can't say needs no permission for its compass.
    motion: await getPermission("motion").catch(() => "granted" as const),
  };
  return PERMISSIONS.map((permission) => ({ ...permission, status: statuses[permission.id] }));
}

export function mapExactAlarmPermissionStatus(value: number | undefined): RowStatus {
  if (value === 1) return "granted";
  return value === 0 ? "denied" : "unavailable";
}

/** The rows to show, and how many of them are granted. */
export function summarize(rows: PermissionRow[]) {
  const shown = rows.filter((row) => row.status !== "unavailable");
  return { shown, granted: shown.filter((row) => row.status === "granted").length };
}
