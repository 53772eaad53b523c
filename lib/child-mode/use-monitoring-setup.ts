import { useEffect, useEffectEvent, useState } from "react";
import { useForeground } from "@/lib/async/use-foreground";
import { runNoticeGatedCollection } from "./monitoring-notice";
import { fetchAndStoreExternalUsage, isNativeModuleAvailable, isUsageStatsPermissionGranted } from "./usage-store";

/** How far the reading of other apps has come on this phone. */
export type MonitoringStep = "checking" | "not-installed" | "not-allowed" | "no-notice" | "works";

/** Follows what the user grants in the phone's settings, and reads today's use once it may. */
export function useMonitoringSetup(language: string): MonitoringStep {
  const [granted, setGranted] = useState<boolean | null>(null);
  const [collected, setCollected] = useState<boolean | null>(null);
  const [attempt, setAttempt] = useState(0);

  useForeground(() => {
    const isGranted = isNativeModuleAvailable() && isUsageStatsPermissionGranted();
    setGranted(isGranted);
    if (isGranted && collected === false) setAttempt((count) => count + 1);
  });

  const collect = useEffectEvent((isCancelled: () => boolean) => {
    setCollected(null);
    if (granted) collectOnce(language, isCancelled).then((result) => isCancelled() || setCollected(result));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these calls for another reading
  useEffect(() => {
    let isCancelled = false;
    collect(() => isCancelled);
    return () => {
      isCancelled = true;
    };
  }, [granted, language, attempt]);

  if (granted === null || (granted && collected === null)) return "checking";
  if (!isNativeModuleAvailable()) return "not-installed";
  if (!granted) return "not-allowed";
  return collected ? "works" : "no-notice";
}

async function collectOnce(language: string, isCancelled: () => boolean): Promise<boolean> {
  try {
    const collect = async () => void (await fetchAndStoreExternalUsage());
    return await runNoticeGatedCollection({ language, collect, isCancelled });
  } catch (error) {
    console.warn("[Monitoring] Could not start usage collection:", error);
    return false;
  }
}
