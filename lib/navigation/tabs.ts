/*
 * Lists the tabs and tells from a path which bar belongs to a screen. Home and tab paths have the
 * tab group's own bar, paths with a listed beginning have none, and the rest get the persistent
 * one. The back button relies on the same division into home and tab paths.
 */
import type { Href } from "expo-router";
import type { IconSymbolName } from "@/constants/glyphs";
import type { DictionaryKey } from "@/lib/i18n/dictionary";

export type Tab = { screen: string; route: Href; icon: IconSymbolName; label: DictionaryKey };

/**
 * Home must stay first: TAB_PATHS skips the first entry.
 */
export const TABS: Tab[] = [
  { screen: "index", route: "/(tabs)", icon: "house.fill", label: "tab.home" },
  { screen: "fitrah", route: "/(tabs)/fitrah", icon: "book.fill", label: "tab.fitrah" },
  { screen: "prayer-times", route: "/(tabs)/prayer-times", icon: "clock.fill", label: "tab.prayer" },
  { screen: "weekly", route: "/(tabs)/weekly", icon: "calendar", label: "tab.weekly" },
  { screen: "family", route: "/(tabs)/family", icon: "person.3.fill", label: "tab.family" },
  { screen: "messages", route: "/(tabs)/messages", icon: "bubble.left.and.bubble.right.fill", label: "tab.network" },
  { screen: "dhikri", route: "/(tabs)/dhikri", icon: "book.fill", label: "tab.dhikri" },
];

/** Screens of the tab group that are reached by route and have no button. */
const TABS_WITHOUT_BUTTON = [
  "concepts",
  "treatments",
  "settings",
  "mindsets",
  "family-hub",
  "mosques",
  "personal-advice",
  "notification-settings",
];

const HOME_PATHS = ["/", "/index"];
/**
 * Home is kept apart because the back button leaves the app there, while it leads home from these.
 */
const TAB_PATHS = [...TABS.slice(1).map((tab) => tab.screen), ...TABS_WITHOUT_BUTTON].map((screen) => `/${screen}`);

/**
 * Compared by their beginning, so "/onboarding" also covers "/onboarding/parent-profile".
 */
const PATHS_WITHOUT_BAR = [
  "/age-check",
  "/login",
  "/language-select",
  "/onboarding",
  "/permissions-setup",
  "/oauth",
  "/child-account",
  "/details",
  "/ai-chat",
  "/chat-notes",
  "/support",
];

export const isHomePath = (path: string) => HOME_PATHS.includes(path);
/**
 * Only the exact path counts; a deeper one such as "/settings/more" is no tab.
 */
export const isTabPath = (path: string) => TAB_PATHS.includes(path);

/** Some screens have the whole height to themselves. Below all others stand the tabs. */
export const standsAboveTabs = (path: string) => !PATHS_WITHOUT_BAR.some((start) => path.startsWith(start));

/** The tab group draws a bar of its own. */
export const showsPersistentBar = (path: string) => !isHomePath(path) && !isTabPath(path) && standsAboveTabs(path);
