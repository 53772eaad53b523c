import type { Asker } from "@/lib/ai/use-asker";
import type { ChildEnvironment } from "@/lib/app-state/types";
import { utcDate } from "@/lib/calendar/dates";
import { getIslamicDate } from "@/lib/calendar/hijri";
import { describeSurroundings, findEnvironment } from "@/lib/children/environment";
import { ownChildrenForViewer } from "@/lib/children/parents";
import { type Language, tx } from "@/lib/i18n/tx";
import { calculateExactAge } from "./exact-age";
import { checkinsLast7Days } from "./freshness";

const MOST_ISSUES = 5;

/** What the server's advice learns of a child's surroundings, and the answers that each text is made of. */
const SURROUNDINGS = {
  education: ["education", "educationDetails"],
  friends: ["friends"],
  media: ["mediaUse", "socialMedia"],
  goodQualities: ["goodThinking", "goodFeeling"],
  badQualities: ["badThinking", "badFeeling"],
  hobbies: ["hobbies", "affinities"],
  habits: ["goodHabits", "badHabits"],
  healthNotes: ["physicalHealth", "mentalHealth", "sleepQuality"],
  spiritualLevel: ["bondWithAllaah", "prayerStatus", "quranConnection", "islamicEducation"],
  behaviorNotes: ["goodSpeaking", "badSpeaking", "goodDoing", "badDoing", "dailyStructure"],
  socialSkills: ["familyLife", "relationWithFather", "relationWithMother", "relationWithSiblings", "neighborhood"],
} satisfies Record<string, (keyof ChildEnvironment)[]>;

function surroundingsOf(environment: ChildEnvironment | undefined, language: Language) {
  const lines = environment ? describeSurroundings(environment, language).flatMap((section) => section.lines) : [];
  const answerTo = (answer: string) => lines.find(({ key }) => key === answer)?.answer;
  return Object.fromEntries(
    Object.entries(SURROUNDINGS).map(([name, answers]) => [name, answers.map(answerTo).filter(Boolean).join(", ")]),
  );
}

export function seasonInWords(now: Date, language: Language): string {
  const month = now.getMonth();
  if (month < 2 || month === 11) return tx(language, "Winter", "Winter", "شتاء");
  if (month < 5) return tx(language, "Lente", "Spring", "ربيع");
  if (month < 8) return tx(language, "Zomer", "Summer", "صيف");
  return tx(language, "Herfst", "Autumn", "خريف");
}

function timeOfDay(now: Date) {
  if (now.getHours() < 12) return "morning";
  return now.getHours() < 17 ? "afternoon" : "evening";
}

/** The check-ins of the last week, and today's among them. Their days are counted in UTC. */
export function checkinsOf({ state, now }: Pick<Asker, "state" | "now">) {
  const recentCheckins = checkinsLast7Days(state.dailyCheckins, now);
  return { dailyCheckin: recentCheckins.find(({ date }) => date === utcDate(now)) ?? null, recentCheckins };
}

const ownChildren = ({ state, userId }: Asker) =>
  ownChildrenForViewer(state.children, state.parentProfile.gender, userId);

/** What every request for advice tells. */
function familyNow(asker: Asker) {
  const { state, language, now } = asker;
  const { parentProfile, locationSettings } = state;
  const hijri = getIslamicDate(now);
  const children = ownChildren(asker);
  return {
    parentProfile,
    childrenCount: children.length,
    childrenAges: children.map(({ name, birthDate }) =>
      birthDate
        ? `${name}: ${calculateExactAge(birthDate, language, now)}`
        : tx(language, "onbekend", "unknown", "غير معروف"),
    ),
    season: seasonInWords(now, language),
    timeOfDay: timeOfDay(now),
    location: locationSettings.city || parentProfile.city || "Nederland",
    language,
    hijriMonth: hijri.month,
    hijriDay: hijri.day,
    dayOfWeek: now.getDay(),
    ...checkinsOf(asker),
  };
}

export const quickTipsRequest = (asker: Asker) => ({
  ...familyNow(asker),
  childrenNames: ownChildren(asker).map(({ name }) => name),
  unresolvedIssues: asker.state.issues
    .filter(({ resolved }) => !resolved)
    .slice(0, MOST_ISSUES)
    .map(({ description }) => description),
  childrenEnvironments: ownChildren(asker).map(({ id, name, birthDate }) => ({
    childName: name,
    childAge: birthDate ? calculateExactAge(birthDate, asker.language, asker.now) : undefined,
    environment: findEnvironment(asker.state.environments, id) ?? null,
  })),
});

export const adviceRequest = (asker: Asker) => ({
  ...familyNow(asker),
  gpsEnabled: asker.state.locationSettings.gpsEnabled,
  childrenEnvironments: ownChildren(asker).map(({ id, name }) => ({
    childName: name,
    ...surroundingsOf(findEnvironment(asker.state.environments, id), asker.language),
  })),
});
