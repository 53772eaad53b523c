import { useEffect } from "react";
import { AppState } from "react-native";
import { CHILD_MONITORING_ENABLED } from "@/constants/build";
import { createSerialQueue } from "@/lib/async/serial";
import { callProcedure } from "@/lib/server/call-procedure";
import { activityTracker, childBefore } from "./activity-tracker";
import { hideMonitoringNotice, runNoticeGatedCollection } from "./monitoring-notice";
import {
  childrenWithUsage,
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
  type UsageUpload,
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

  const beginUse = () => {
    if (childAccountId <= 0) return;
    const now = new Date();
    activityTracker.init(childAccountId, now);
    if (CHILD_MONITORING_ENABLED && isNativeModuleAvailable() && isUsageStatsPermissionGranted()) {
      collectUsage(childAccountId, now, language, () => isClosed);
    }
  };
  beginUse();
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
      beginUse();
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

async function collectUsage(childAccountId: number, now: Date, language: string, isClosed: () => boolean) {
  const collect = async () => {
    await fetchAndStoreExternalUsage((await childBefore(now)) ?? childAccountId);
    if (!isClosed()) sendAll(childAccountId, isClosed);
  };
  try {
    await runNoticeGatedCollection({ language, collect, isCancelled: isClosed, keepNoticeVisible: true });
  } catch (error) {
    console.error("[Monitoring] Usage sync failed:", error);
  }
}

const inTurn = createSerialQueue();

/** A sibling's use too: it is read after their turn. One after another, or the same minutes would go out twice. */
const sendAll = (childAccountId: number, isClosed: () => boolean) =>
  inTurn(async () => {
    for (const child of new Set([childAccountId, ...(await childrenWithUsage())])) {
      const upload = isClosed() ? null : await syncUsageToServer(child);
      if (upload) await send(upload);
    }
  });

/** What isn't accepted stays on the phone for the next time. */
async function send(upload: UsageUpload) {
  try {
    const { ok } = await callProcedure("childAppUsage.bulkLog", upload);
    if (ok) await removeUploadedSessions(upload);
  } catch (error) {
    console.error("[Monitoring] Usage sync failed:", error);
  }
}
