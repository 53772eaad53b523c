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
export const DAILY_CHECKIN_CHANNEL_ID = "daily_checkin_v1";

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
  [DAILY_CHECKIN_CHANNEL_ID]: quiet("Dagelijkse check-in / Daily check-in"),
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
  // The server's own pushes come on these three.
  messages: { ...quiet("Berichten"), vibrationPattern: [0, 250, 250, 250], lightColor: "#2E7D32" },
  content: { ...quiet("Nieuwe Content"), importance: "default", lightColor: "#1565C0" },
  shared: { ...quiet("Gedeelde activiteiten"), vibrationPattern: [0, 200, 100, 200], lightColor: GREEN },
} satisfies Record<string, Settings>;

export type ChannelId = keyof typeof CHANNELS;

async function setUp(...ids: ChannelId[]) {
  for (const id of ids) await setNotificationChannel({ id, ...CHANNELS[id] });
}

/** Each adhan has a channel of its own, because a channel's sound can't change. */
export const prayerChannelId = (soundId: string) => `prayer_times_v3_${soundId}`;

export async function setupNotificationChannels() {
  await Promise.all(
    ADHAN_SOUND_OPTIONS.map(({ id }) =>
      setNotificationChannel({
        id: prayerChannelId(id),
        ...urgent(`Gebedstijden / Prayer Times (${id})`, GREEN, {
          importance: "max",
          sound: id,
          vibrationPattern: [0, 250, 250, 250],
        }),
      }),
    ),
  );
  await setUp("adhkaar_reminders_v2", "weekly_reminders_v2", HAID_CHANNEL_ID);
}

export const setupDailyAdviceChannel = () => setUp("daily_advice_v2", "advice_widget");
export const setupDailyCheckinChannel = () => setUp(DAILY_CHECKIN_CHANNEL_ID);
export const setupSpouseAdviceChannel = () => setUp("spouse_advice_v2");
export const setupWeeklyGoalsChannel = () => setUp("weekly_goals_v2");
export const setupIslamicRemindersChannel = () => setUp("islamic_reminders_v2");
export const setupImanChannel = () => setUp("iman_reminders_v2");
export const setupIqamahChannel = () => setUp("iqamah_silence_v2");
export const setupInactivityChannel = () => setUp("inactivity_reminder_v2");
export const setupGoalsIncompleteChannel = () => setUp("goals_incomplete_v2");
export const setupPushChannels = () => setUp("messages", "content", "shared");

/** A phone that never had one of them doesn't mind. */
export async function deleteLegacyNotificationChannels() {
  for (const id of LEGACY_CHANNEL_IDS) await deleteNotificationChannel(id).catch(() => {});
}
