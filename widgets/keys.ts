// Where the widgets find what they show. It stays until something newer is written.

export const PRAYER_TIMES_KEY = "@cached_prayer_times";
/** This one and the next hold plain texts. */
export const HIJRI_DATE_KEY = "@hijri_date_cache";
export const HIJRI_EVENT_KEY = "@hijri_event_cache";

/** The goal of the day and how many are done, as the home screen shows them. */
export const WIDGET_GOAL_KEY = "@widget_daily_goal";
export const WIDGET_GOAL_PROGRESS_KEY = "@widget_goal_progress";

/** Stored for a goal that has no category; widgets show it in their own language. */
export const NO_CATEGORY = "تربية";
