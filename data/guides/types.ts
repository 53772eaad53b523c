import type { Trilingual } from "@/lib/i18n/tx";

/** A plain text reads the same in every language; where a language is missing, the server translates on demand. */
export type GuideText = string | Partial<Trilingual>;

/** The sides of a trait that its guidance treats, in the order of the guidance. */
export const ASPECTS = [
  "self_leadership",
  "emotions",
  "sincerity",
  "love_fear",
  "patience",
  "advice",
  "time_management",
  "knowing_enemies",
] as const;

export type Aspect = (typeof ASPECTS)[number];

export type FitrahTrait = {
  trait: Trilingual;
  method: GuideText;
  sub_phase?: GuideText;
  /** Decides which aspects a trait has. */
  details?: Partial<Record<Aspect, string>>;
  details_nl?: Partial<Record<Aspect, string>>;
  details_en?: Partial<Record<Aspect, string>>;
};

export type HeartActionSource = { type: "quran" | "hadith" } & Trilingual;

export type HeartAction = {
  /** Favourites on the phone name it: it stays as it is. */
  id: string;
  title: GuideText;
  description: GuideText;
  method?: GuideText;
  /** The words of a verse: the screen puts them between the brackets of one. */
  daleel?: GuideText;
  sources?: readonly HeartActionSource[];
};

export type FitrahAgeGroup = {
  /** Its first and last year. */
  id: string;
  title: Trilingual;
  subtitle: Trilingual;
  description: Trilingual;
  /** Roots, each followed by its branches. Favourites name a trait by its place: add at the end only. */
  fitrahTraits: readonly FitrahTrait[];
  heartActions: readonly HeartAction[];
};

export type AllahNameEntry = {
  /** In Arabic script, in every language. */
  name: string;
  meaning: GuideText;
  evidence: GuideText;
  explanation: GuideText;
  /** Why this Name at this age. */
  reason: GuideText;
  /** What encourages, then what warns. */
  targhib_tarhib: GuideText;
  /** What the parent sets right around the child. */
  tasfiya: readonly GuideText[];
  /** What grows in the heart. */
  tazkiya: readonly GuideText[];
  /** What is said and practised. */
  tarbiya: readonly GuideText[];
  /** What hands, eyes and tongue do. */
  tarbiya_jawarih: readonly GuideText[];
  examples: readonly GuideText[];
  howToPresent?: GuideText;
};

export type NameGroup = {
  group: GuideText;
  buildsOn?: GuideText;
  preparesFor?: GuideText;
  /** A Name alone is only listed. */
  names: readonly (AllahNameEntry | string)[];
};

export type HeartStation = {
  station: GuideText;
  meaning?: GuideText;
  /** Only the search reads it. */
  description?: GuideText;
  method?: GuideText;
  /** The words of a verse: the screen puts them between the brackets of one. */
  evidence?: GuideText;
};

export type PracticalExample = {
  name: GuideText;
  ageSpecific: { tasfiya?: readonly GuideText[]; tarbiya?: readonly GuideText[] };
};

/** The screen shows the first of the three lists that isn't empty. */
export type NamesAgeGroup = {
  id: string;
  title: Trilingual;
  description: Trilingual;
  names?: readonly AllahNameEntry[];
  groups?: readonly NameGroup[];
  heartStations?: readonly HeartStation[];
  practicalExample?: PracticalExample;
};

export type NamesGuide = {
  title: Trilingual;
  description: Trilingual;
  source: Trilingual;
  ageGroups: readonly NamesAgeGroup[];
};

/** Concepts of "names_of_allah" aren't shown. */
export type ConceptCategory =
  "quran" | "sunnah" | "ibnqayyim" | "ibnrajab" | "mawsouah" | "gezinskunde" | "names_of_allah";

type InEach<Field extends string> = Record<`${Field}${"AR" | "EN" | "NL"}`, string>;

export type UpbringingConcept = {
  id: string;
  category: ConceptCategory;
} & InEach<"name" | "description" | "source" | "scholar">;

/** Texts without an ending are in the language they were written in: Arabic, except the principle and the application. */
export type Mindset = {
  id: string | number;
} & Record<"title" | "description" | "principle" | "application", string> &
  InEach<"title" | "description" | "principle" | "application"> & {
    /** In Arabic alone: other readers get a translation from the server. */
    evidence: string;
  };
