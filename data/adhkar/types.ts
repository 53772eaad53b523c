import type { Ruling } from "@/lib/notifications/rulings";

/** A remembrance, supplication or practice. What doesn't exist in a language is absent. */
export type AdhkarItem = {
  /** Unique among all items; the user's counts hang on it. */
  id: string;
  text: string;
  textNL?: string;
  textEN?: string;
  /** For Dutch and English readers alike. */
  translit?: string;
  /** How many taps complete it. */
  count: number;
  /** What is reported of its merit. */
  reward?: string;
  rewardNL?: string;
  rewardEN?: string;
  /** When and how it is said or done. */
  howTo?: string;
  howToNL?: string;
  howToEN?: string;
  ruling?: Ruling;
  source?: string;
};
