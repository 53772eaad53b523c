/**
 * Every key of the phone's store, and whose it is. A new key is a line here: the store takes no others.
 *
 * - "phone": of the phone, for whoever uses it
 * - "child": of the children on this phone, whichever parent is signed in
 * - "account": of one account, which finds it again after a sign-out; nobody else does
 * - "visit": of one account too, and a sign-out removes it
 *
 * Clearing all data removes everything but what is the phone's, and of the children's what somebody else on it shares.
 * `{child}` stands for a child's id, `{account}` for an account's, and any other name in braces for what tells such keys
 * apart.
 */
export const STORE_KEYS = {
  // Who is signed in, and the family's record
  "@device_id": "phone",
  "@veltari_age_gate_status": "phone",
  "@veltari_logout_pending": "phone",
  "@account_data_owner": "phone",
  "@account_data_{account}": "account",
  "@sole_owner_until": "account",
  // What is yet to be finished outlasts what it removes.
  "@deletion_asked_{account}": "phone",
  "@clearing_{account}": "phone",
  tovrendel_app_state: "phone",
  "tovrendel_app_state_{account}": "account",
  "@permissions_setup_completed": "phone",
  sync_reports: "phone",
  "@sync_settings": "phone",
  rq_offline_cache: "visit",
  "offline_cache_{query}": "phone",

  // Children
  "@chat_notes": "account",
  "@share_default_fields": "phone",
  "@shared_data_{time}": "account",
  "@issue_consultation_{issue}": "account",
  "@weekly_progress_v2": "child",
  "weekplan_{child}_{language}_{week}": "account",
  "@weekly_child": "visit",
  // An earlier version left the goals of a week here.
  "@weekly_goals_cache": "visit",
  "@seen_calls_{account}": "account",
  child_activity_log: "child",
  child_app_usage_sessions: "child",
  child_external_app_usage: "child",

  // Plans, advice and talks with the advisor
  "@advisor_action_plans": "account",
  "@child_plans_{child}": "account",
  "@treatment_tasks_{plan}": "account",
  ai_chat_history_index: "account",
  "ai_chat_conv_{talk}": "account",
  "@advice_favorites": "account",
  "personal_advice_cache_{language}": "account",
  "quick_tips_cache_{language}": "account",
  "family_advice_{language}": "account",
  "spouse_advice_{language}": "account",
  // An earlier version left what the reminders say of them here.
  "@last_advice_title": "account",
  "@last_spouse_tip": "account",
  "@plan_tr_{text}": "account",
  "@tr_{text}": "account",

  // Family
  "@network_contacts": "account",
  "@family_events": "account",
  "@parent_questions": "account",
  "@was_married": "account",
  "@qasm_state_{account}": "visit",
  "@haid_excused_{account}": "visit",
  "@haid_declined_birth": "account",

  // Planner
  "@calendar_events": "account",
  "@program_items": "account",
  "@prayer_conflict_prefs": "phone",
  "@calendar_reminder_sound": "phone",
  "@calendar_alarm_perm_asked": "phone",

  // Prayer, place and weather
  "@prayer_location": "phone",
  "@prayer_method": "phone",
  "@weather_report": "phone",
  "@share_location_with_team": "account",

  // Language
  "@app_language": "phone",
  "@app_language_selected": "phone",
  "@numeral_system": "phone",

  // Quran, library and guides
  quran_last_page: "phone",
  quran_mushaf_settings: "phone",
  "@server_book_index": "phone",
  "@server_book_{id}": "phone",
  "@adhkar_progress": "phone",
  emotion_path_progress: "phone",
  fitrah_favorites: "phone",

  // Notifications
  "@notification_prefs": "phone",
  "@unified_notification_prefs": "phone",
  "@islamic_reminders_prefs": "phone",
  "@iqamah_silence_prefs": "phone",
  "@iqamah_prior_ringer_mode": "phone",
  "@weekly_reminder_prefs": "phone",
  "@weekly_goals_notification_prefs": "phone",
  "@daily_advice_prefs": "phone",
  "@daily_checkin_prefs": "phone",
  "@spouse_advice_prefs": "phone",
  "@advice_animation_enabled": "phone",
  "@widget_notification_enabled": "phone",
  "@comm_chat_notifications": "phone",
  "@comm_auto_accept_links": "phone",
  "@battery_opt_prompted": "phone",
  "@notifications_asked": "phone",
  "@notifications_planned_on": "phone",
  "@push_address": "phone",
  "@restarted_for_zone": "phone",
  "@last_night_reminder_date": "phone",
  "@last_opened_at": "phone",
  "@last_goal_completed_at": "phone",

  // Widgets
  "@widget_settings_v2": "phone",
  "@widget_update_interval": "phone",
  "@cached_prayer_times": "phone",
  "@hijri_date_cache": "phone",
  "@hijri_event_cache": "phone",
  "@widget_dhikr_cache": "phone",
  "@widget_dhikr_index": "phone",
  "@widget_tip_index": "phone",
  "@widget_personal_tips": "account",
  "@widget_daily_goal": "visit",
  "@widget_goal_progress": "visit",
} as const satisfies Record<string, KeyOwner>;

export type KeyOwner = "phone" | "child" | "account" | "visit";

type Filled<Name extends string> = Name extends `${infer Start}{${infer Part}}${infer Rest}`
  ? `${Start}${Part extends "account" ? number : string}${Filled<Rest>}`
  : Name;

/** A key by which something may be stored. */
export type StoreKey = { [Name in keyof typeof STORE_KEYS]: Filled<Name> }[keyof typeof STORE_KEYS];
