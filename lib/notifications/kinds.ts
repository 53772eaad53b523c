import type { Href } from "expo-router";
import { CONFIRMED_SUNNAH, OBLIGATORY, RECOMMENDED, type Ruling } from "@/data/rulings";
import type { NotificationData, PlannedNotification } from "@/platform/notifications";
import { type ChannelId, HAID_CHANNEL_ID } from "./channels";
import type { NotificationCategory } from "./unified-prefs";

/** All that is known of a kind of notification, whoever sends it. */
type Kind = {
  /** Where a tap leads; without it to the path that the notification names, else to the home tab. */
  opens?: Href | ((data: NotificationData) => Href | undefined);
  /** What follows a moment after that, in place of the card which asks whether the user will do it. */
  thenOpens?: Href;
  /** What happens on a tap instead, and to the first two also when it arrives while the app is open. */
  does?: "silence" | "restore" | "update";
  /** The group of the settings by which it comes up as a card while the app is open; without one it never does. */
  category?: NotificationCategory | "always";
  ruling?: Ruling;
  /** It rests on the days on which a woman is excused from prayer, and so does its card. */
  callsToPrayer?: true;
};

/** One that the app plans itself. */
type PlannedKind = Kind &
  Pick<PlannedNotification, "priority" | "sticky"> & {
    /** Whose run in `initialize.ts` plans it; what isn't planned there has none. */
    planner?: string;
    /** A call to prayer comes on the channel of the chosen adhan. */
    channel?: ChannelId;
    /** In the phone's list it takes the place of the last one of its kind, or of the last one with the same place. */
    place?: string;
  };

/** Kinds of the reminders that follow a woman's days. */
export const HAID_NOTIFICATION_TYPES = {
  purityCheck: "haid_purity_check",
  ghuslReminder: "haid_ghusl_reminder",
} as const;

const HOME = "/(tabs)";
const FAMILY = "/(tabs)/family";
const MESSAGES = "/(tabs)/messages";
const WEEK = "/(tabs)/weekly";
const ADVICE = "/details/personal-advice";

const adhkar = (category: string): Href => `/details/adhkar?type=${category}` as Href;

const INSISTENT = { priority: "max", sticky: true, ruling: OBLIGATORY } as const;
const INVITING = { priority: "high", ruling: RECOMMENDED } as const;

const WORSHIP = { planner: "worship", channel: "islamic_reminders_v2", ruling: CONFIRMED_SUNNAH } as const;
const FAITH = { planner: "faith", channel: "iman_reminders_v2" } as const;
const SILENCES = {
  planner: "silences",
  channel: "iqamah_silence_v2",
  place: "iqamah",
  category: "iqamah",
} as const;
/** The cycle's reminders say nothing of what they are about. */
const CYCLE = { channel: HAID_CHANNEL_ID, category: "reminders", thenOpens: "/haid?purityCheck=1" } as const;

const PLANNED = {
  prayer: { planner: "prayers", category: "prayer", ...INSISTENT, callsToPrayer: true },
  adhkaar: {
    planner: "prayers",
    channel: "adhkaar_reminders_v2",
    category: "adhkar",
    priority: "high",
    ruling: CONFIRMED_SUNNAH,
  },

  istighfar_reminder: { ...WORSHIP, category: "iman", priority: "high", opens: adhkar("istighfar") },
  morning_adhkar_reminder: { ...WORSHIP, category: "adhkar", opens: adhkar("morning") },
  evening_adhkar_reminder: { ...WORSHIP, category: "adhkar", opens: adhkar("evening") },
  qiyam_reminder: { ...WORSHIP, category: "night", opens: "/qiyam", callsToPrayer: true },

  muraqaba_reminder: { ...FAITH, ...INSISTENT, category: "iman", opens: adhkar("muraqaba") },
  ikhlas_reminder: { ...FAITH, category: "iman", ruling: OBLIGATORY, opens: adhkar("ikhlas"), callsToPrayer: true },
  khushoo_reminder: { ...FAITH, ...INSISTENT, category: "iman", opens: adhkar("khushoo"), callsToPrayer: true },
  dua_children_reminder: { ...FAITH, ...INVITING, category: "tarbiya", opens: adhkar("dua-children") },
  tarbiya_moment_reminder: { ...FAITH, ...INVITING, category: "tarbiya", opens: WEEK },
  spouse_moment_reminder: { ...FAITH, ...INVITING, category: "tarbiya", opens: FAMILY },
  friday_hour_acceptance: {
    ...FAITH,
    category: "iman",
    priority: "high",
    ruling: CONFIRMED_SUNNAH,
    opens: adhkar("dua-children"),
  },
  friday_salat_prophet: { ...FAITH, category: "iman", priority: "high", ruling: CONFIRMED_SUNNAH },
  daily_goal_after_fajr: { ...FAITH, category: "tarbiya", ruling: RECOMMENDED, opens: WEEK },

  iqamah_silence: { ...SILENCES, ...INSISTENT, does: "silence", callsToPrayer: true },
  iqamah_restore: { ...SILENCES, ...INVITING, does: "restore" },

  weekly_reminder: { planner: "week", channel: "weekly_reminders_v2", category: "weekly", ...INVITING, opens: WEEK },
  weekly_goals_reminder: {
    planner: "goalOfToday",
    channel: "weekly_goals_v2",
    category: "weekly",
    ...INVITING,
    opens: WEEK,
  },
  goals_incomplete_3days: {
    planner: "openGoals",
    channel: "goals_incomplete_v2",
    category: "weekly",
    ...INVITING,
    opens: WEEK,
  },
  inactivity_reminder: {
    planner: "inactivity",
    channel: "inactivity_reminder_v2",
    category: "reminders",
    ...INVITING,
    opens: HOME,
  },
  daily_checkin_reminder: {
    planner: "checkin",
    channel: "daily_checkin_v1",
    category: "reminders",
    ...INVITING,
    opens: HOME,
  },
  daily_advice: { planner: "advice", channel: "daily_advice_v2", category: "reminders", ...INVITING, opens: ADVICE },
  advice_widget: {
    planner: "shownAdvice",
    channel: "advice_widget",
    category: "reminders",
    sticky: true,
    opens: ADVICE,
  },
  spouse_advice: {
    planner: "spouseAdvice",
    channel: "spouse_advice_v2",
    category: "tarbiya",
    ...INVITING,
    opens: FAMILY,
  },

  [HAID_NOTIFICATION_TYPES.purityCheck]: { ...CYCLE, planner: "purity" },
  [HAID_NOTIFICATION_TYPES.ghuslReminder]: CYCLE,
  test_reminder: { category: "always", priority: "max", ruling: RECOMMENDED },
} as const satisfies Record<string, PlannedKind>;

/** What a message to many asks of whoever gets it. */
const BROADCASTS = new Map<unknown, Href>([
  ["incompletePersonal", "/onboarding"],
  ["incompleteAnalytical", "/onboarding/parent-profile"],
  ["incompleteChildren", FAMILY],
  ["notLinkedSpouse", MESSAGES],
]);

/** What others send: the server, and the alarms of appointments. */
const SENT = {
  calendar_event: {},
  message: { opens: MESSAGES },
  coparent_message: { opens: MESSAGES },
  activity_update: { opens: MESSAGES },
  environment_update: { opens: MESSAGES },
  consultation_share: { opens: MESSAGES },
  partner_link: { opens: MESSAGES },
  link_request: { opens: MESSAGES },
  partner_profile_access_request: { opens: "/spouse-profile" },
  partner_profile_access_granted: { opens: "/spouse-profile" },
  advice: { category: "reminders", opens: ADVICE },
  daily_tip: { opens: "/details/tips-today" },
  new_content: {
    opens: ({ contentId }) =>
      contentId ? (`/content/detail/${encodeURIComponent(String(contentId))}` as Href) : undefined,
  },
  admin_broadcast: { opens: ({ category }) => BROADCASTS.get(category) ?? HOME },
  app_update: { does: "update" },
} satisfies Record<string, Kind>;

export type NotificationKind = keyof typeof PLANNED;

/** The runs that `initialize.ts` makes. */
export type Planner = Extract<(typeof PLANNED)[NotificationKind], { planner: string }>["planner"];

const nameOf = <T extends object>(kinds: T, type: unknown) =>
  typeof type === "string" && Object.hasOwn(kinds, type) ? (type as keyof T) : undefined;

export const plannedKind = (type: NotificationKind): PlannedKind => PLANNED[type];

/** Whether the app planned it itself. */
export const isPlannedKind = (type: unknown): type is NotificationKind => nameOf(PLANNED, type) !== undefined;

/** The kind of a notification; an empty one for what a later version of the server sends. */
export function kindOf(data: NotificationData | null | undefined): Kind {
  const planned = nameOf(PLANNED, data?.type);
  const sent = nameOf(SENT, data?.type);
  return planned ? PLANNED[planned] : sent ? SENT[sent] : {};
}

export const kindsOf = (planner: Planner) =>
  (Object.keys(PLANNED) as NotificationKind[]).filter((type) => plannedKind(type).planner === planner);

/** A path within the app. Whatever else a notification names is no place to go. */
export const routeOf = (url: unknown): Href | undefined =>
  typeof url === "string" && /^\/(?!\/)/.test(url) ? (url as Href) : undefined;

/** Where a tap on a notification leads. */
export function tapRoute(data: NotificationData): Href {
  const { opens } = kindOf(data);
  return (typeof opens === "function" ? opens(data) : opens) ?? routeOf(data.url) ?? HOME;
}
