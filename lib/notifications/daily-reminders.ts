import { loadAdviceTitle } from "@/lib/advice/kept-advice";
import { loadSpouseTip } from "@/lib/advice/spouse-advice";
import { createSerialQueue } from "@/lib/async/serial";
import { childHasPhone, unlessChildReads } from "@/lib/child-mode/childs-screen";
import { type Language, tx } from "@/lib/i18n/tx";
import { createPreferences, type Preferences } from "@/lib/store/preferences";
import { dismissShownNotifications } from "@/platform/notifications";
import { loadWidgetEnabled } from "./advice-store";
import { type Family, loadFamily } from "./family";
import type { NotificationKind } from "./kinds";
import { planReminder, replaceReminders, tryReminder } from "./planning";
import { enqueue } from "./queue";

/** A reminder that comes every day at a time of the phone's clock. */
export type DailyReminderPrefs = { enabled: boolean; hour: number; minute: number };

export const dailyAdvicePrefs = createPreferences<DailyReminderPrefs>("@daily_advice_prefs", {
  enabled: true,
  hour: 7,
  minute: 0,
});
/** Its time is fixed, also where an earlier one was kept. */
export const dailyCheckinPrefs = createPreferences("@daily_checkin_prefs", { enabled: true }, ({ enabled = true }) => ({
  enabled,
}));
export const spouseAdvicePrefs = createPreferences<DailyReminderPrefs>("@spouse_advice_prefs", {
  enabled: true,
  hour: 20,
  minute: 30,
});

type DailyReminder = {
  type: NotificationKind;
  prefs: Pick<Preferences<{ enabled: boolean; hour?: number; minute?: number }>, "load">;
  /** The text stays the same every day until the reminder is planned again. Null when there is nothing to say. */
  write: () => Promise<{ title: string; body: string } | null>;
  name: string;
  /** Without them it isn't planned. */
  concerns?: keyof Family;
};

/** Plans the reminder anew, or takes it back when it is switched off. Says whether it will come. */
export const scheduleDaily = ({ type, prefs, write, name, concerns }: DailyReminder): Promise<boolean> =>
  replaceReminders([type], async () => {
    const { enabled, hour = 8, minute = 30 } = await prefs.load();
    if (!enabled || (concerns && !(await loadFamily())[concerns])) return false;
    const text = await write();
    return text !== null && tryReminder(type, { ...text, at: { hour, minute } }, `${name} notification`);
  });

const adviceTitle = (language: Language) => tx(language, "Advies van vandaag", "Today's Advice", "نصيحة اليوم");

export const scheduleDailyAdviceNotification = (language: Language) =>
  enqueue(() => scheduleDailyAdviceUnqueued(language));

/** For a job that runs in the queue itself, and so can't wait for another one there. */
export const scheduleDailyAdviceUnqueued = (language: Language) =>
  scheduleDaily({
    type: "daily_advice",
    prefs: dailyAdvicePrefs,
    name: "daily advice",
    write: async () => ({
      title: adviceTitle(language),
      body:
        unlessChildReads(await loadAdviceTitle(language)) ||
        tx(
          language,
          "Open de app om je persoonlijk advies van vandaag te lezen",
          "Open the app to read your personal advice today",
          "افتح التطبيق لقراءة نصيحتك الشخصية اليوم",
        ),
    }),
  });

/** A queue of its own, so that jobs of the common one can wait for it. */
const enqueueCheckin = createSerialQueue();

export const scheduleDailyCheckinNotification = (language: Language) =>
  enqueueCheckin(() =>
    scheduleDaily({
      type: "daily_checkin_reminder",
      prefs: dailyCheckinPrefs,
      name: "daily check-in",
      write: async () => ({
        title: tx(language, "Dagelijkse check-in", "Daily Check-in", "التقييم اليومي"),
        body: tx(
          language,
          "Neem een moment voor uw persoonlijke evaluatie van vandaag",
          "Take a moment for today's personal review",
          "خذ لحظة لمراجعتك الشخصية اليوم",
        ),
      }),
    }),
  );

export const scheduleSpouseAdviceNotification = (language: Language) =>
  enqueue(() =>
    scheduleDaily({
      type: "spouse_advice",
      prefs: spouseAdvicePrefs,
      name: "spouse advice",
      concerns: "isMarried",
      write: async () => ({
        title: tx(language, "Suggestie voor uw partner", "Suggestion for your spouse", "اقتراح لشريك حياتك"),
        body:
          unlessChildReads(await loadSpouseTip(language)) ||
          tx(
            language,
            "Open de app voor een praktische suggestie om uw relatie te versterken",
            "Open the app to see a practical suggestion to strengthen your relationship",
            "افتح التطبيق لرؤية اقتراح عملي لتقوية علاقتك بشريكك",
          ),
      }),
    }),
  );

/** Keeps the newest advice in the phone's list of notifications, without a sound, for its parent. Never fails. */
export async function showAdviceWidget(language: Language) {
  await dismissAdviceWidget();
  if (childHasPhone.get() || !(await loadWidgetEnabled())) return;
  try {
    await planReminder("advice_widget", {
      title: adviceTitle(language),
      body:
        (await loadAdviceTitle(language)) ||
        tx(
          language,
          "Open de app om je persoonlijk advies te lezen",
          "Open the app to read your personal advice",
          "افتح التطبيق لقراءة نصيحتك الشخصية",
        ),
      autoDismiss: false,
      at: "now",
    });
  } catch (error) {
    console.warn("Failed to show advice widget notification:", error);
  }
}

/** Lets the daily reminder and the phone's list of notifications name the newest advice. Never fails. */
export const announceAdvice = (language: Language) =>
  Promise.all([scheduleDailyAdviceNotification(language), showAdviceWidget(language)]).catch((error) =>
    console.warn("[PersonalAdvice] The reminder keeps its old title:", error),
  );

/** Never fails. */
export const dismissAdviceWidget = () =>
  dismissShownNotifications(({ data }) => data?.type === "advice_widget").catch(() => {});
