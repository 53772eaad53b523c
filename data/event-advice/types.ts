import type { Trilingual } from "@/lib/i18n/tx";

export const FAMILY_EVENT_TYPES = ["marriage", "divorce", "pregnancy", "birth"] as const;
export type FamilyEventType = (typeof FAMILY_EVENT_TYPES)[number];

export type EventGender = "man" | "woman";

/** Holds when that question was answered so. */
type Condition = { q: string; value: string };
export type ForSome = {
  gender?: EventGender;
  /** Every one of them has to hold. */
  when?: readonly Condition[];
};

export type EventQuestion = ForSome & {
  id: string;
  text: Trilingual;
  options: readonly { value: string; label: Trilingual }[];
};

export type EventAdviceItem = ForSome & {
  body: Trilingual;
  /** A verse or hadith with its source. */
  daleel?: Trilingual;
};

export type EventAdvice = {
  type: FamilyEventType;
  intro: Trilingual;
  questions: readonly EventQuestion[];
  advice: readonly EventAdviceItem[];
};
