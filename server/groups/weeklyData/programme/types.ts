import type { Texts } from "@/lib/i18n/tx";
import { GOAL_TYPE_LABELS } from "@/lib/weekly/goal-types";

/** A verse or a hadith, as published, with its place and its meaning. */
export type Quotation = { arabic: string; source: Texts; meaning: readonly [nl: string, en: string] };

export type SampleGoal = { type: string; goal: Texts; method: Texts; steps?: Texts; source?: Quotation };

export type SampleWeek = {
  theme: Texts;
  why: Texts;
  verse: Quotation;
  hadith: Quotation;
  heart: SampleGoal[];
  mind: SampleGoal[];
  limbs: SampleGoal[];
  activity: { title: Texts; goal: Texts; steps: Texts; tools: Texts };
};

/** What children of some years have in common: what they are like, and weeks that return through the year. */
export type AgeGroup = { from: number; to: number; characteristics: Texts; weeks: SampleWeek[] };

export const goal = (type: string, goal: Texts, method: Texts, steps?: Texts, source?: Quotation): SampleGoal => ({
  type,
  goal,
  method,
  steps,
  source,
});

export const [
  CREED,
  WORSHIP,
  SOCIAL,
  BEHAVIOUR,
  FEELINGS,
  BODY,
  INTELLECT,
  HEALTH,
  MODESTY,
  MONEY,
  MEDIA,
  PROBLEMS,
  TIME,
  REASONING,
] = Object.keys(GOAL_TYPE_LABELS);
