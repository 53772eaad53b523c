import { diffDays } from "@/lib/calendar/dates";
import type { Texts } from "@/lib/i18n/tx";
import {
  DEFAULT_CYCLE_LENGTH,
  type HaidSettings,
  isLength,
  isPregnant,
  LONGEST_LENGTH,
  type PregnancyDates,
} from "./cycle-data";

/** What the form holds; whether the tracker is on isn't among it. */
export type CycleForm = Omit<HaidSettings, "enabled">;

/** The form as it stands when nothing in it is changed. It is always saved whole. */
export const formOf = (settings: HaidSettings): CycleForm => ({
  habitLength: settings.habitLength ?? null,
  cycleLength: settings.cycleLength ?? null,
  gestationDays: settings.gestationDays ?? null,
  pregnantSince: settings.pregnantSince ?? null,
  birthDate: settings.birthDate ?? null,
  miscarriageDate: settings.miscarriageDate ?? null,
  contraception: settings.contraception,
  ghuslReminder: settings.ghuslReminder,
});

/** The form with what she has changed in it. How long a pregnancy lasted that ended in a miscarriage follows from it. */
export function changedForm(saved: CycleForm, changes: Partial<CycleForm>): CycleForm {
  const known = { ...saved, ...whatEnded(saved, changes) };
  const form = { ...known, ...changes };
  if (changes.gestationDays !== undefined) return form;
  const isDated = changes.pregnantSince !== undefined || changes.miscarriageDate !== undefined;
  const lengths = [gestationOf(form), known.gestationDays];
  const [length = null] = (isDated ? lengths : lengths.reverse()).filter(isLength);
  return { ...form, gestationDays: length };
}

/** Of another miscarriage than the saved one, what is known of the former pregnancy tells nothing. */
function whatEnded({ pregnantSince, miscarriageDate: former }: CycleForm, { miscarriageDate }: Partial<CycleForm>) {
  if (miscarriageDate === undefined || (former && miscarriageDate === former)) return {};
  if (!former || !miscarriageDate) return { gestationDays: null };
  // Within a cycle of it there can't have been another: she corrects its date.
  if (diffDays(former, miscarriageDate) < DEFAULT_CYCLE_LENGTH) return {};
  return { gestationDays: null, pregnantSince: pregnantSince && pregnantSince > former ? pregnantSince : null };
}

/** How long the pregnancy lasted that ended in a miscarriage, where the dates tell. */
function gestationOf({ pregnantSince, birthDate, miscarriageDate }: PregnancyDates): number | undefined {
  if (!pregnantSince || !miscarriageDate || !isPregnant({ pregnantSince, birthDate }, miscarriageDate))
    return undefined;
  return diffDays(pregnantSince, miscarriageDate) || undefined;
}

export const WRONG_LENGTH: Texts = [
  `Vul een heel getal in, van 1 tot ${LONGEST_LENGTH}.`,
  `Enter a whole number of days, from 1 to ${LONGEST_LENGTH}.`,
  `أدخلي عددًا صحيحًا من الأيام، من 1 إلى ${LONGEST_LENGTH}.`,
];

/** The typed number of days; null for an empty field, undefined for anything else. */
export function readLength(text: string): number | null | undefined {
  const typed = text.trim();
  if (!typed) return null;
  const length = /^\d+$/.test(typed) ? Number(typed) : undefined;
  return isLength(length) ? length : undefined;
}
