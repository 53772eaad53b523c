/** The settings of the e-mail digest: each field by the name of its column on the server. */
export const COLUMNS = {
  autoSendOnPublish: "auto_send_on_publish",
  autoSendWeekly: "auto_send_weekly",
  audience: "audience",
  subjectAr: "subject_ar",
  subjectNl: "subject_nl",
  subjectEn: "subject_en",
  introAr: "intro_ar",
  introNl: "intro_nl",
  introEn: "intro_en",
  closingAr: "closing_ar",
  closingNl: "closing_nl",
  closingEn: "closing_en",
  appUrl: "app_url",
  siteUrl: "site_url",
  subscribeUrl: "subscribe_url",
} as const;

type Field = keyof typeof COLUMNS;
type Switch = "autoSendOnPublish" | "autoSendWeekly";

export type EmailDigestSettings = Record<Switch, boolean> & Record<Exclude<Field, Switch>, string>;
export type EmailSettingsRow = Record<(typeof COLUMNS)[Field], unknown>;

/** With a column missing, a save would empty that setting. */
export const isEmailSettingsRow = (value: unknown): value is EmailSettingsRow =>
  typeof value === "object" &&
  value !== null &&
  !Array.isArray(value) &&
  Object.values(COLUMNS).every((column) => column in value);

export function emailSettingsFromRow(row: Partial<EmailSettingsRow> = {}): EmailDigestSettings {
  const fields = Object.entries(COLUMNS).map(([field, column]) => {
    const value = row[column];
    const isSwitch = field === "autoSendOnPublish" || field === "autoSendWeekly";
    return [field, isSwitch ? Boolean(value) : String(value ?? "")];
  });
  return Object.fromEntries(fields);
}
