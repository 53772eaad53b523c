import { askAI } from "@/lib/ai/ask-ai";
import type { Kept } from "@/lib/ai/use-answer";
import type { Asker } from "@/lib/ai/use-asker";
import { findChild } from "@/lib/app-state/child-ids";
import type { AppState, ChildEnvironment } from "@/lib/app-state/types";
import { gregorianToHijri } from "@/lib/calendar/hijri";
import { findEnvironment } from "@/lib/children/environment";
import { type Language, tx } from "@/lib/i18n/tx";
import { loadExcuse } from "@/lib/prayer/excused-state";
import { getParentDayInfo } from "@/lib/special-days/parent-days";
import { readOwnRecord, writeOwnRecord } from "@/lib/store/own-records";
import { isRecord } from "@/lib/store/records";
import { removeItem } from "@/platform/store";
import { calendarWeek, isThisWeeks, type Written } from "./calendar-week";
import { seasonInWords } from "./request";

export type FamilyAdvice = { advice: string | null; sections: { title: string; content: string }[] };

const LIMIT_MS = 120_000;

const LANGUAGES: readonly Language[] = ["nl", "en", "ar"];
const keyFor = (language: Language) => `family_advice_${language}` as const;

/** Null for an answer or a stored record with nothing to show. */
function adviceIn(value: unknown): FamilyAdvice | null {
  if (!isRecord(value)) return null;
  const advice = typeof value.advice === "string" && value.advice.trim() ? value.advice : null;
  const sections = (Array.isArray(value.sections) ? value.sections : [])
    .filter(isRecord)
    .map(({ title, content }) => ({ title: String(title ?? ""), content: String(content ?? "") }));
  return advice || sections.length > 0 ? { advice, sections } : null;
}

/** Of whom advice speaks. */
export const childrenIn = ({ children }: AppState) => children.map(({ id }) => id).sort();

/**
 * What this account last got in this language, however old, and whether it is of this week and about these children.
 * Once a child has gone, nothing that was said of it is shown any more.
 */
export async function readFamilyAdvice({ state, userId, language, now }: Asker): Promise<Kept<FamilyAdvice> | null> {
  if (userId === undefined) return null;
  const kept = await readOwnRecord<FamilyAdvice & Written & { about?: string[] }>(keyFor(language), userId);
  const answer = adviceIn(kept);
  const about = kept?.about ?? [];
  if (!kept || !answer || about.some((id) => !findChild(state.children, id))) return null;
  return { answer, isFresh: isThisWeeks(kept, now) && about.join() === childrenIn(state).join() };
}

/** What was written in another language is of no use after a change of language. */
async function forgetOtherLanguages(language: Language) {
  for (const other of LANGUAGES) if (other !== language) await removeItem(keyFor(other)).catch(() => {});
}

/** Asks the server for advice on each child, and keeps it for the week. Fails when none came. */
export async function fetchFamilyAdvice(asker: Asker): Promise<FamilyAdvice> {
  await forgetOtherLanguages(asker.language);
  const { excused } = await loadExcuse();
  const answer = await askAI("/api/advice/general", familyRequest(asker, excused), asker.language, LIMIT_MS);
  const advice = adviceIn(answer);
  if (!advice) throw new Error("The answer holds no advice");
  const { state, userId, language, now } = asker;
  if (userId !== undefined) {
    const about = childrenIn(state);
    const written = { ...advice, about, timestamp: now.getTime(), calendarWeek: calendarWeek(now) };
    await writeOwnRecord(keyFor(language), userId, written).catch(() => {});
  }
  return advice;
}

const SURROUNDINGS = [
  "education",
  "islamicEducation",
  "friends",
  "mediaUse",
  "goodThinking",
  "goodFeeling",
  "goodSpeaking",
  "goodDoing",
  "badThinking",
  "badFeeling",
  "badSpeaking",
  "badDoing",
] satisfies (keyof ChildEnvironment)[];

/** Who is excused from fasting isn't advised to fast today. */
export function familyRequest({ state, language, now }: Asker, isExcused = false) {
  const { parentProfile, children, environments, locationSettings } = state;
  const { month, day } = gregorianToHijri(now);
  const unknown = tx(language, "onbekend", "unknown", "غير معروف");
  const ageOf = (birthDate: string) => now.getFullYear() - Number(birthDate.slice(0, 4));
  const surroundingsOf = (childId: string) => {
    const environment = findEnvironment(environments, childId);
    return environment ? Object.fromEntries(SURROUNDINGS.map((name) => [name, environment[name]])) : null;
  };

  return {
    parentProfile,
    childrenCount: children.length,
    childrenAges: children.map(({ name, birthDate }) =>
      birthDate ? `${name}: ${ageOf(birthDate)} ${tx(language, "jaar", "years", "سنة")}` : unknown,
    ),
    childrenDetails: children.map(({ id, name, gender, birthDate }) => ({
      name,
      gender,
      birthDate,
      environment: surroundingsOf(id),
    })),
    adviceType: "per_child",
    season: seasonInWords(now, language),
    islamicContext: getParentDayInfo(month, day, now.getDay(), language, isExcused)
      .map(({ name }) => name)
      .join("; "),
    location: locationSettings.city || parentProfile.city || "Nederland",
    gpsEnabled: locationSettings.gpsEnabled ?? false,
    language,
    hijriMonth: month,
    hijriDay: day,
    dayOfWeek: now.getDay(),
  };
}
