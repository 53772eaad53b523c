import type { GlyphName } from "@/constants/glyphs";
import type { Ruling } from "@/data/rulings";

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

export type AdhkarCategory = {
  /** Routes, the server and the items' ids use it. */
  id: string;
  title: string;
  titleNL: string;
  titleEN: string;
  icon: GlyphName;
  /** "#RRGGBB": screens add an opacity to it. */
  color: `#${string}`;
  adhkar: readonly AdhkarItem[];
};
