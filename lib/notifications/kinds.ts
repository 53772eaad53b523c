import { HAID_NOTIFICATION_TYPES } from "@/lib/haid/excused-state";
import { type PlannedNotification, planNotification } from "@/platform/notifications";
import { type ChannelId, HAID_CHANNEL_ID } from "./channels";
import { CONFIRMED_SUNNAH, OBLIGATORY, RECOMMENDED, type Ruling } from "./rulings";

/** What the app itself puts into a notification; the server's pushes carry further fields. */
export type ReminderData = {
  type: string;
  /** The route that a tap opens. */
  url?: string;
  ruling?: Ruling;
  showPopup?: true;
};

type Kind = Pick<ReminderData, "url" | "ruling"> &
  Pick<PlannedNotification, "priority" | "sticky"> & {
    /** A call to prayer comes on the channel of the chosen adhan. */
    channel?: ChannelId;
  };

const adhkarRoute = (category: string) => `/details/adhkar?type=${category}`;

/** Every kind that the app plans by itself. Where a tap leads without a url is up to `tapRoute`. */
const KINDS = {
  prayer: { priority: "max", sticky: true, ruling: OBLIGATORY },
  adhkaar: { channel: "adhkaar_reminders_v2", priority: "high", ruling: CONFIRMED_SUNNAH },

  weekly_reminder: { channel: "weekly_reminders_v2", priority: "high", ruling: RECOMMENDED, url: "/(tabs)/weekly" },
  inactivity_reminder: { channel: "inactivity_reminder_v2", priority: "high", ruling: RECOMMENDED, url: "/(tabs)" },
  goals_incomplete_3days: {
    channel: "goals_incomplete_v2",
    priority: "high",
    ruling: RECOMMENDED,
    url: "/(tabs)/weekly",
  },
  test_reminder: { priority: "max", ruling: RECOMMENDED },

  // The cycle's reminders say nothing of what they are about.
  [HAID_NOTIFICATION_TYPES.purityCheck]: { channel: HAID_CHANNEL_ID },
  [HAID_NOTIFICATION_TYPES.ghuslReminder]: { channel: HAID_CHANNEL_ID },

  istighfar_reminder: {
    channel: "islamic_reminders_v2",
    priority: "high",
    ruling: CONFIRMED_SUNNAH,
    url: adhkarRoute("istighfar"),
  },
  morning_adhkar_reminder: {
    channel: "islamic_reminders_v2",
    ruling: CONFIRMED_SUNNAH,
    url: adhkarRoute("morning"),
  },
  evening_adhkar_reminder: {
    channel: "islamic_reminders_v2",
    ruling: CONFIRMED_SUNNAH,
    url: adhkarRoute("evening"),
  },
  qiyam_reminder: { channel: "islamic_reminders_v2", ruling: CONFIRMED_SUNNAH, url: "/qiyam" },

  muraqaba_reminder: {
    channel: "iman_reminders_v2",
    priority: "max",
    sticky: true,
    ruling: OBLIGATORY,
    url: adhkarRoute("muraqaba"),
  },
  ikhlas_reminder: { channel: "iman_reminders_v2", ruling: OBLIGATORY, url: adhkarRoute("ikhlas") },
  khushoo_reminder: {
    channel: "iman_reminders_v2",
    priority: "max",
    sticky: true,
    ruling: OBLIGATORY,
    url: adhkarRoute("khushoo"),
  },
  dua_children_reminder: {
    channel: "iman_reminders_v2",
    priority: "high",
    ruling: RECOMMENDED,
    url: adhkarRoute("dua-children"),
  },
  tarbiya_moment_reminder: {
    channel: "iman_reminders_v2",
    priority: "high",
    ruling: RECOMMENDED,
    url: "/(tabs)/weekly",
  },
  spouse_moment_reminder: {
    channel: "iman_reminders_v2",
    priority: "high",
    ruling: RECOMMENDED,
    url: "/(tabs)/family",
  },
  friday_hour_acceptance: {
    channel: "iman_reminders_v2",
    priority: "high",
    ruling: CONFIRMED_SUNNAH,
    url: adhkarRoute("dua-children"),
  },
  friday_salat_prophet: { channel: "iman_reminders_v2", priority: "high", ruling: CONFIRMED_SUNNAH },
  daily_goal_after_fajr: { channel: "iman_reminders_v2", ruling: RECOMMENDED, url: "/(tabs)/weekly" },

  iqamah_silence: { channel: "iqamah_silence_v2", priority: "max", sticky: true, ruling: OBLIGATORY },
  iqamah_restore: { channel: "iqamah_silence_v2", priority: "high", ruling: RECOMMENDED },

  daily_advice: {
    channel: "daily_advice_v2",
    priority: "high",
    ruling: RECOMMENDED,
    url: "/details/personal-advice",
  },
  advice_widget: { channel: "advice_widget", sticky: true, url: "/details/personal-advice" },
  daily_checkin_reminder: { channel: "daily_checkin_v1", priority: "high", ruling: RECOMMENDED, url: "/(tabs)" },
  weekly_goals_reminder: { channel: "weekly_goals_v2", priority: "high", ruling: RECOMMENDED, url: "/(tabs)/weekly" },
  spouse_advice: { channel: "spouse_advice_v2", priority: "high", ruling: RECOMMENDED, url: "/(tabs)/family" },
} satisfies Record<string, Kind>;

export type NotificationKind = keyof typeof KINDS;

export type Reminder = Pick<PlannedNotification, "title" | "subtitle" | "body" | "at" | "autoDismiss"> & {
  channel?: string;
  /** What only this kind carries. */
  data?: Record<string, unknown>;
};

/** Plans a notification of a kind, with everything that all of that kind share. */
export function planReminder(type: NotificationKind, { data, ...content }: Reminder): Promise<string> {
  const { url, ruling, ...look }: Kind = KINDS[type];
  const shared: ReminderData = { type, ...(url && { url }), ...(ruling && { ruling, showPopup: true }) };
  return planNotification({ channel: "", ...look, ...content, data: { ...shared, ...data } });
}

/** The same for one of several: a refusal by the phone is logged, and the others are still planned. */
export async function tryReminder(type: NotificationKind, reminder: Reminder, failure: string): Promise<boolean> {
  try {
    await planReminder(type, reminder);
    return true;
  } catch (error) {
    console.warn(`Failed to schedule ${failure}:`, error);
    return false;
  }
}
