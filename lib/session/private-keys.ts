/** Where the phone keeps a user's rotation among co-wives. */
export const qasmStorageKey = (userId: number) => `@qasm_state_${userId}`;

/** Where it keeps whether she is excused from prayer. */
export const haidExcusedKey = (userId: number) => `@haid_excused_${userId}`;

/** This week's goals of a child, for reminders and widgets. */
export const WEEKLY_GOALS_CACHE_KEY = "@weekly_goals_cache";
/** The goal of the day and how many are done, as the home screen shows them. */
export const WIDGET_GOAL_KEY = "@widget_daily_goal";
export const WIDGET_GOAL_PROGRESS_KEY = "@widget_goal_progress";

/** "true" for who lets our team know the place where they pray. Nobody agrees to that for the next one. */
export const SHARE_LOCATION_KEY = "@share_location_with_team";

/** What a sign-out removes from the phone, since nobody else may find it there. Each feature adds its own keys. */
export const privateKeysOf = (userId: number) => [
  qasmStorageKey(userId),
  haidExcusedKey(userId),
  SHARE_LOCATION_KEY,
  WEEKLY_GOALS_CACHE_KEY,
  WIDGET_GOAL_KEY,
  WIDGET_GOAL_PROGRESS_KEY,
];
