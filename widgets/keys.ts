// Where the widgets find what they show. It stays until something newer is written.

export const PRAYER_TIMES_KEY = "@cached_prayer_times";
/** This one and the next hold plain texts. */
export const HIJRI_DATE_KEY = "@hijri_date_cache";
export const HIJRI_EVENT_KEY = "@hijri_event_cache";

/** Stored for a goal that has no category; widgets show it in their own language. */
export const NO_CATEGORY = "تربية";
