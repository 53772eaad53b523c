import { AppState } from "react-native";

const ATTEMPTS_A_DAY = 3;

/**
 * Plans everything anew when the user returns to the app on a new day. The day on which this is armed counts as done.
 * Gives the way to stop.
 */
export function rescheduleOnForeground(run: () => Promise<unknown>): () => void {
  let lastDone = new Date().toDateString();
  let attemptDay = lastDone;
  let attempts = 0;
  let isRunning = false;

  const subscription = AppState.addEventListener("change", async (state) => {
    const today = new Date().toDateString();
    if (state !== "active" || today === lastDone || isRunning) return;
    if (today !== attemptDay) attempts = 0;
    attemptDay = today;
    if (attempts === ATTEMPTS_A_DAY) return;
    attempts++;
    isRunning = true;
    try {
      await run();
      lastDone = today;
    } catch (error) {
      console.error("[Notifications] Foreground reschedule failed:", error);
    } finally {
      isRunning = false;
    }
  });
  return () => subscription.remove();
}
