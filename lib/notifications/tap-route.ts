import type { Href } from "expo-router";
import type { NotificationData } from "@/platform/notifications";

const HOME = "/(tabs)";
const MESSAGES = "/(tabs)/messages";
const WEEK = "/(tabs)/weekly";

const ROUTES: Record<string, Href> = {
  message: MESSAGES,
  coparent_message: MESSAGES,
  activity_update: MESSAGES,
  environment_update: MESSAGES,
  consultation_share: MESSAGES,
  advice: "/details/personal-advice",
  daily_tip: "/details/tips-today",
  weekly_goals_reminder: WEEK,
  goals_incomplete_3days: WEEK,
  partner_profile_access_request: "/spouse-profile",
  partner_profile_access_granted: "/spouse-profile",
};

/** What a message to many asks of whoever gets it. */
const BROADCASTS: Record<string, Href> = {
  incompletePersonal: "/onboarding",
  incompleteAnalytical: "/onboarding/parent-profile",
  incompleteChildren: "/(tabs)/family",
  notLinkedSpouse: MESSAGES,
};

const find = (routes: Record<string, Href>, name: unknown) =>
  typeof name === "string" && Object.hasOwn(routes, name) ? routes[name] : undefined;

/** A path within the app. Whatever else a notification names is no place to go. */
export const routeOf = (url: unknown): Href | undefined =>
  typeof url === "string" && /^\/(?!\/)/.test(url) ? (url as Href) : undefined;

/** Where a tap on a notification leads. */
export function tapRoute({ type, category, contentId, url }: NotificationData): Href {
  if (type === "new_content" && contentId) return `/content/detail/${encodeURIComponent(String(contentId))}` as Href;
  if (type === "admin_broadcast") return find(BROADCASTS, category) ?? HOME;
  return find(ROUTES, type) ?? routeOf(url) ?? HOME;
}
