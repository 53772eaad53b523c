import { deleteNotificationChannel, type NotificationChannel, setNotificationChannel } from "@/platform/notifications";
import { ADHAN_SOUND_OPTIONS } from "./sounds";

// What a channel sounds and looks like can't change once it is made. A change takes a new id, and the former one goes
// into the list of those that are deleted.
const LEGACY_CHANNEL_IDS = [
  "prayer_times",
  "prayer_times_v2",
  "adhkaar_reminders",
  "weekly_reminders",
  "inactivity_reminder",
  "goals_incomplete",
  "iqamah_silence",
  "islamic_reminders",
  "iman_reminders",
  "weekly_goals",
  "spouse_advice",
  "daily_advice",
];

export const HAID_CHANNEL_ID = "haid_reminders_v1";

const GREEN = "#1B4332";
const GOLD = "#C4A35A";

type Settings = Omit<NotificationChannel, "id">;

const quiet = (name: string): Settings => ({ name, importance: "high", sound: "default" });

/** Comes through while the phone is set to "do not disturb", with a light. */
const urgent = (name: string, lightColor: string, settings?: Partial<Settings>): Settings => ({
  name,
  importance: "high",
  sound: "default",
  bypassDnd: true,
  lockScreen: "public",
  enableLights: true,
  lightColor,
  ...settings,
});

const CHANNELS = {
  adhkaar_reminders_v2: urgent("Adhkaar Herinneringen / Adhkaar Reminders", GOLD),
  weekly_reminders_v2: urgent("Weekdoelen Herinneringen / Weekly Goals Reminders", "#2563EB"),
  [HAID_CHANNEL_ID]: urgent("Cyclus Herinneringen / Cycle Reminders", "#DB2777", { lockScreen: "private" }),
  inactivity_reminder_v2: quiet("Herinneringen / Reminders"),
  goals_incomplete_v2: quiet("تذكير الأهداف / Goals Reminder"),
  daily_advice_v2: quiet("Dagelijks Advies / Daily Advice"),
  advice_widget: { name: "Advies Widget / Advice Widget", importance: "low", sound: null },
  daily_checkin_v1: quiet("Dagelijkse check-in / Daily check-in"),
  islamic_reminders_v2: urgent("تذكيرات إسلامية / Islamic Reminders", GREEN, {
    importance: "max",
    vibrationPattern: [0, 250, 250, 250],
  }),
  iman_reminders_v2: urgent("تذكيرات إيمانية / Faith Reminders", GOLD, {
    importance: "max",
    vibrationPattern: [0, 200, 200, 200],
  }),
  iqamah_silence_v2: urgent("إسكات الإقامة / Iqamah Silence", GREEN, { importance: "max" }),
  weekly_goals_v2: quiet("أهداف أسبوعية / Weekly Goals"),
  spouse_advice_v2: quiet("Partner Advies / Spouse Advice / نصائح الشريك"),
} satisfies Record<string, Settings>;

const PUSH_CHANNELS: Record<string, Settings> = {
  messages: { ...quiet("Berichten"), vibrationPattern: [0, 250, 250, 250], lightColor: "#2E7D32" },
  content: { ...quiet("Nieuwe Content"), importance: "default", lightColor: "#1565C0" },
  shared: { ...quiet("Gedeelde activiteiten"), vibrationPattern: [0, 200, 100, 200], lightColor: GREEN },
};

export type ChannelId = keyof typeof CHANNELS;

async function setUp(channels: Record<string, Settings>) {
  for (const [id, settings] of Object.entries(channels)) await setNotificationChannel({ id, ...settings });
}

/** Each adhan has a channel of its own, because a channel's sound can't change. */
export const prayerChannelId = (soundId: string) => `prayer_times_v3_${soundId}`;

const adhanChannels = () =>
  Object.fromEntries(
    ADHAN_SOUND_OPTIONS.map(({ id }) => [
      prayerChannelId(id),
      urgent(`Gebedstijden / Prayer Times (${id})`, GREEN, {
        importance: "max",
        sound: id,
        vibrationPattern: [0, 250, 250, 250],
      }),
    ]),
  );

/** All on which the app's own notifications come. */
export async function setupNotificationChannels() {
  await setUp(adhanChannels());
  await setUp(CHANNELS);
}

/** Those of the server's notifications. */
export const setupPushChannels = () => setUp(PUSH_CHANNELS);

/** Removes the channels of earlier versions. Deleting one that this phone never had does nothing. */
export async function deleteLegacyNotificationChannels() {
  for (const id of LEGACY_CHANNEL_IDS) await deleteNotificationChannel(id).catch(() => {});
}
