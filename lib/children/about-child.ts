/*
 * Gathers a child's name, age, gender, programme place and surroundings, plus the parent's
 * profile, into one object for an advice question, with a word or value standing in for what isn't
 * known.
 */
import type { AppState, Child } from "@/lib/app-state/types";
import { type Language, tx } from "@/lib/i18n/tx";
import { calendarAge, programmePlace } from "./age";
import { findEnvironment } from "./environment";

/** What the server's AI learns of the child that it advises on. */
export function aboutChild(child: Child, state: AppState, language: Language, now = new Date()) {
  const unknown = tx(language, "onbekend", "unknown", "غير معروف");
  const place = programmePlace(child.birthDate, now);
  // An empty birth date makes both NaN, so `childAge` looks at `birthDate` before it words them.
  const { years, months } = calendarAge(child.birthDate, now);
  return {
    childName: child.name,
    childAge: child.birthDate
      ? tx(
          language,
          `${years} jaar en ${months} maanden`,
          `${years} years and ${months} months`,
          `${years} سنة و${months} أشهر`,
        )
      : unknown,
    childGender: child.gender || unknown,
    yearKey: place?.yearKey ?? unknown,
    weekInYear: place?.week ?? 0,
    language,
    environment: findEnvironment(state.environments, child.id) ?? null,
    parentProfile: state.parentProfile,
  };
}
