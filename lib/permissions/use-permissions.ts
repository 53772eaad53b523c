import { useState } from "react";
import { createSerialQueue } from "@/lib/async/serial";
import { useForeground } from "@/lib/async/use-foreground";
import { useBusy } from "@/lib/async/use-jobs";
import { type Permission, requestPermission } from "@/platform/permissions";
import type { PermissionId } from "./permission-rows";
import { openPermissionSettings } from "./settings-pages";
import { type PermissionRow, type RowStatus, readPermissionStatuses } from "./statuses";

/** The phone may report the former state for a moment after the user's answer. */
const SETTLE_MS = 500;

/** The permissions with a dialog of their own; the others are granted on a page of the phone's settings. */
const dialogs: Partial<Record<PermissionId, Permission>> = {
  location: "location",
  notifications: "notifications",
  audio_notifications: "notifications",
  motion: "motion",
};

/** The permissions as the phone has them now; null until they have been read. */
export function usePermissions() {
  const [rows, setRows] = useState<PermissionRow[] | null>(null);
  const [inTurn] = useState(createSerialQueue);
  const { run } = useBusy();

  const refresh = () => inTurn(async () => setRows(await readPermissionStatuses()));
  useForeground(refresh);

  const change = ({ id, status }: PermissionRow) =>
    run(async () => {
      await askOrOpenSettings(id, status);
      setTimeout(refresh, SETTLE_MS);
    });

  return { rows, change };
}

/** Asks the user, or opens the settings page where asking doesn't help. */
export async function askOrOpenSettings(id: PermissionId, status: RowStatus) {
  const dialog = dialogs[id];
  if (dialog && status !== "granted") {
    const answer = await requestPermission(dialog).catch(() => "denied");
    if (answer === "granted") return;
  }
  await openPermissionSettings(id);
}
