import { addDays, earlier, isoToday, noonOf } from "@/lib/calendar/dates";
import { classify } from "@/lib/haid/classify";
import { DEFAULT_SETTINGS, type HaidDay, type HaidSettings, LONGEST_LENGTH } from "@/lib/haid/cycle-data";
import { predict } from "@/lib/haid/predict";
import { excusedState } from "@/lib/haid/rulings";
import { type Language, tx } from "@/lib/i18n/tx";
import { clearUnlessEligible } from "@/lib/notifications/clear";
import type { NotificationKind } from "@/lib/notifications/kinds";
import { HAID_NOTIFICATION_TYPES } from "@/lib/notifications/kinds";
import { replaceReminders, tryReminder } from "@/lib/notifications/planning";
import { enqueue } from "@/lib/notifications/queue";
import {
  clearExcusedState,
  type ExcusedState,
  haidExcusedKey,
  loadExcuse,
  writeExcusedState,
} from "@/lib/prayer/excused-state";
import { isStillSignedIn } from "@/lib/session/session-store";
import { getItem } from "@/platform/store";

export type CycleSync = {
  userId: number;
  days: readonly HaidDay[];
  settings: HaidSettings;
  language: Language;
  /** "YYYY-MM-DD"; the phone's date without it. */
  today?: string;
};

const { purityCheck, ghuslReminder } = HAID_NOTIFICATION_TYPES;
const CHECKED_DAYS = 7;
const REMINDER_HOUR = 8;

/** Her tracker is off, maybe since she switched it off on another phone: an excuse that it gave her here ends. */
export async function endExcuse(userId: number, language: Language) {
  if (await getItem(haidExcusedKey(userId))) await silenceCycle(userId, language);
}

/** Once the tracker is off: ends its reminders, and lets the calls to prayer come again. */
export const silenceCycle = (userId: number, language: Language) =>
  syncHaidNotifications({ userId, days: [], settings: DEFAULT_SETTINGS, language });

let newest: CycleSync | null = null;
let running: Promise<ExcusedState> | null = null;

/**
 * Brings the phone in line with a woman's days, after every change of them: what it knows of her excuse, which all calls
 * to prayer and fasting follow by themselves, and the cycle's own reminders.
 * Of calls that come close together the newest counts, and all get its outcome.
 */
export function syncHaidNotifications(input: CycleSync): Promise<ExcusedState> {
  newest = input;
  running ??= syncUntilCurrent().finally(async () => {
    running = null;
    // Whoever signed out meanwhile leaves nothing behind.
    await clearUnlessEligible();
  });
  return running;
}

async function syncUntilCurrent() {
  // Lets the calls that are made together join.
  await null;
  let state: ExcusedState = { excused: false };
  while (newest) {
    const input = newest;
    newest = null;
    state = await sync(input);
  }
  return state;
}

async function sync({ userId, days, settings, language, today = isoToday() }: CycleSync): Promise<ExcusedState> {
  const { expectedPurity } = predict(days, settings, today);
  // Each day ahead reads as it will when she notes nothing more, so that the calls rest while the app stays closed, too.
  const state = excusedState(classify(days, settings, today, addDays(today, LONGEST_LENGTH)), today);
  // By now the phone may be in the hands of somebody else, who gets none of it.
  if (!(await isStillSignedIn(userId))) return state;
  if (state.excused) await writeExcusedState(userId, state);
  else await clearExcusedState(userId);
  await enqueue(() =>
    replaceReminders([purityCheck, ghuslReminder], async () => {
      if (!state.excused || !(await isStillSignedIn(userId))) return;
      await askMornings(today, state, language);
      if (settings.ghuslReminder && expectedPurity) await remind(ghuslReminder, expectedPurity, language);
    }),
  );
  return state;
}

/** Asks on each morning of the coming week on which she is still excused whether she is pure again. */
async function askMornings(today: string, { excused, until = today }: ExcusedState, language: Language) {
  if (!excused) return;
  const lastChecked = earlier(until, addDays(today, CHECKED_DAYS - 1));
  for (let date = today; date <= lastChecked; date = addDays(date, 1)) await remind(purityCheck, date, language);
}

/** Goes on with that while the app stays closed: after a birth she is excused for longer than a week. */
export const renewPurityChecks = (language: Language) =>
  enqueue(() => replaceReminders([purityCheck], async () => askMornings(isoToday(), await loadExcuse(), language)));

/** Says nothing of what it is about: others may see the phone. */
async function remind(type: NotificationKind, day: string, language: Language) {
  const date = noonOf(day);
  date.setHours(REMINDER_HOUR);
  if (date <= new Date()) return;
  const reminder = {
    title: tx(language, "Herinnering", "Reminder", "تذكير"),
    body: tx(language, "Open de app voor details.", "Open the app for details.", "افتحي التطبيق للتفاصيل."),
    at: { date },
  };
  await tryReminder(type, reminder, "reminder");
}
