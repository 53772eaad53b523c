import { useEffect } from "react";
import { AppState } from "react-native";
import { CHILD_MONITORING_ENABLED } from "@/constants/build";
import { callProcedure } from "@/lib/server/call-procedure";
import { activityTracker, childBefore } from "./activity-tracker";
import { hideMonitoringNotice, runNoticeGatedCollection } from "./monitoring-notice";
import {
  endScreenTracking,
  fetchAndStoreExternalUsage,
  isNativeModuleAvailable,
  isUsageStatsPermissionGranted,
  pauseScreenTracking,
  removeUploadedSessions,
  resumeScreenTracking,
  saveSessionsLocally,
  startScreenTracking,
  syncUsageToServer,
} from "./usage-store";

/** Logs the child's time for as long as the child home is there, also beneath the screens that it opens. */
export function useChildSession(childAccountId: number, language: string) {
  useEffect(() => {
    const end = startSession(childAccountId, language);
    return end;
  }, [childAccountId, language]);
}

function startSession(childAccountId: number, language: string): () => void {
  let isClosed = false;
  let isAway = false;

  if (childAccountId > 0) {
    const enteredAt = new Date();
    activityTracker.init(childAccountId, enteredAt);
    if (CHILD_MONITORING_ENABLED && isNativeModuleAvailable() && isUsageStatsPermissionGranted()) {
      collectUsage(childAccountId, enteredAt, language, () => isClosed);
    }
  }
  startScreenTracking("child-home");

  // A phone that lies locked isn't in use, and the app may be ended there without a word.
  const subscription = AppState.addEventListener("change", (state) => {
    if (state === "background" && !isAway) {
      isAway = true;
      pauseScreenTracking();
      endUse();
    } else if (state === "active" && isAway) {
      isAway = false;
      resumeScreenTracking();
      if (childAccountId > 0) activityTracker.init(childAccountId);
    }
  });

  const endUse = () => {
    saveSessionsLocally(childAccountId);
    activityTracker.endSession();
  };

  return () => {
    isClosed = true;
    subscription.remove();
    endScreenTracking();
    endUse();
    hideMonitoringNotice();
  };
}

async function collectUsage(childAccountId: number, enteredAt: Date, language: string, isClosed: () => boolean) {
  const collect = async () => {
    await fetchAndStoreExternalUsage((await childBefore(enteredAt)) ?? childAccountId);
    if (isClosed()) return;
    const upload = await syncUsageToServer(childAccountId);
    if (!isClosed() && upload) send(upload);
  };
  try {
    await runNoticeGatedCollection({ language, collect, isCancelled: isClosed, keepNoticeVisible: true });
  } catch (error) {
    console.error("[Monitoring] Usage sync failed:", error);
  }
}

/** What isn't accepted stays on the phone for the next time. */
async function send(upload: NonNullable<Awaited<ReturnType<typeof syncUsageToServer>>>) {
  try {
    const { ok } = await callProcedure("childAppUsage.bulkLog", upload);
    if (ok) await removeUploadedSessions(upload);
  } catch (error) {
    console.error("[Monitoring] Usage sync failed:", error);
  }
}
