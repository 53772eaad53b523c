/*
 * Plans alarms that cover the whole screen for a prayer, and offers a self-test of everything such
 * an alarm depends on. Both ways lead through the same channel and the same call to planAlarm, so
 * the test exercises what a real alarm uses.
 */
import { DISTRIBUTION_CHANNEL } from "@/constants/build";
import { withTimeout } from "@/lib/async/with-timeout";
import { planAlarm, requestAlarmPermission, setAlarmChannel } from "@/platform/alarms";
import { getAlarmSetting } from "@/platform/permissions";

export const FULLSCREEN_CHANNEL = "prayer_fullscreen_v1";

export const ensureFullScreenChannel = () =>
  setAlarmChannel({ id: FULLSCREEN_CHANNEL, name: "تذكير الصلاة (ملء الشاشة)" });

const show = (title: string, body: string, at: Date | "now") =>
  planAlarm({ title, body, channel: FULLSCREEN_CHANNEL, fullScreen: true, isPublic: true, at });

/** Covers the screen at a moment, also over the lock, where the phone allows it. */
export async function scheduleFullScreenPrayer(title: string, body: string, timestamp: number) {
  // Comes before planning, since the alarm refers to this channel by its id.
  await ensureFullScreenChannel();
  return show(title, body, new Date(timestamp));
}

/**
 * Counts for each step apart, so one that hangs can't hold up the report.
 */
const STEP_LIMIT_MS = 5000;

/** Tries every link of a full-screen alarm and tells how each went, a line for each. The alarm itself follows. */
export async function fullScreenDiagReport(seconds = 8): Promise<string> {
  // Turns a failure or a timeout into a line of text, so the steps after it still run.
  const attempt = async (name: string, step: () => Promise<unknown>, tells = (_answer: unknown) => `${name}=ok`) => {
    try {
      return tells(await withTimeout(step(), STEP_LIMIT_MS));
    } catch (error) {
      return `${name} ERR:${error instanceof Error && error.message ? error.message : String(error)}`;
    }
  };
  // The steps run one after another in this order: the channel is there before anything is shown
  // on it. The delay of the last alarm counts from its own step, not from the start of the report.
  const lines = [
    DISTRIBUTION_CHANNEL === "github"
      ? "fullscreen=enabled (sideload build)"
      : "fullscreen=DISABLED (Play build strips USE_FULL_SCREEN_INTENT; expect a banner, not a centre-screen popup)",
    await attempt("perm", requestAlarmPermission, (status) => `perm=${status}`),
    await attempt("settings", getAlarmSetting, (setting) => `alarm=${setting}`),
    await attempt("chan", ensureFullScreenChannel),
    await attempt("disp", () => show("اختبار فوريّ", "إن ظهر هذا فالنظام يعمل", "now")),
    await attempt("trig", () =>
      scheduleFullScreenPrayer("حان وقتُ الصلاة", "اختبار ملء الشاشة", Date.now() + seconds * 1000),
    ),
  ];
  return lines.join("\n");
}
