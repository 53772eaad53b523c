import type { Child } from "@/lib/app-state/types";
import { type AgeGroup, ageGroupOf, calendarAge } from "@/lib/children/age";

type Traits = { ageGroup: AgeGroup; gender: "male" | "female" };

const GENDERS: { [gender: string]: Traits["gender"] | undefined } = { jongen: "male", meisje: "female" };

/** A child grows out of the group that its account was made for, and its gender may have been filled in since. */
export const traitsNow = (
  made: Traits,
  child?: Pick<Child, "birthDate" | "gender">,
  now: Date = new Date(),
): Traits => ({
  ageGroup: child?.birthDate ? ageGroupOf(calendarAge(child.birthDate, now).years) : made.ageGroup,
  gender: GENDERS[child?.gender ?? ""] ?? made.gender,
});
