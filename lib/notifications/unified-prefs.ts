import { createPreferences, layOver } from "@/lib/store/preferences";

/** How a notification shows while the app is open: "popup" and "both" bring the card up, in the middle of the screen. */
export type DisplayMode = "normal" | "popup" | "both" | "off";

export type NotificationCategory =
  "prayer" | "adhkar" | "iman" | "tarbiya" | "iqamah" | "weekly" | "night" | "reminders";

// Only the display modes can be changed on a screen so far; the whole record is kept, so that nothing set is lost.
export const DEFAULT_UNIFIED_NOTIF_PREFS = {
  /** Switches the reminders of faith and upbringing off. */
  masterEnabled: true,
  displayModes: {
    prayer: "both",
    adhkar: "normal",
    iman: "popup",
    tarbiya: "normal",
    iqamah: "normal",
    weekly: "normal",
    night: "both",
    reminders: "normal",
  } as Record<NotificationCategory, DisplayMode>,
  prayer: {
    enabled: true,
    fajr: true,
    sunrise: false,
    dhuhr: true,
    asr: true,
    maghrib: true,
    isha: true,
    minutesBefore: 5,
  },
  adhkar: {
    morningEnabled: true,
    eveningEnabled: true,
    postPrayerEnabled: true,
    sleepEnabled: true,
    wakingEnabled: false,
  },
  iman: {
    istighfarEnabled: true,
    istighfarHour: 13,
    istighfarMinute: 0,
    muraqabaEnabled: true,
    muraqabaHour: 10,
    muraqabaMinute: 0,
    ikhlasBeforePrayer: true,
    khushooReminder: true,
    ikhlasInWork: true,
  },
  tarbiya: {
    dailyMomentEnabled: true,
    dailyMomentHour: 20,
    dailyMomentMinute: 0,
    dailyGoalAfterFajr: true,
    duaForChildren: true,
    duaForChildrenHour: 22,
    duaForChildrenMinute: 0,
    treatmentFollowUp: true,
    spouseMoment: true,
    spouseMomentHour: 21,
    spouseMomentMinute: 30,
  },
  weekly: {
    weeklyReportFriday: true,
    weeklyReportHour: 18,
    weeklyReportMinute: 0,
    hourOfAcceptanceFriday: true,
    salatOnProphetFriday: true,
  },
  fasting: { mondayThursday: true, whiteDays: true, ashura: true, arafah: true, dhulHijjah: true },
  night: { lastThirdEnabled: true, qiyamReminder: true },
  network: { syncComplete: true, partnerActivity: true, newMessage: true },
};

export type UnifiedNotifPrefs = typeof DEFAULT_UNIFIED_NOTIF_PREFS;

export const unifiedNotifPrefs = createPreferences<UnifiedNotifPrefs>(
  "@unified_notification_prefs",
  DEFAULT_UNIFIED_NOTIF_PREFS,
  (stored) => layOver(DEFAULT_UNIFIED_NOTIF_PREFS, stored),
);
