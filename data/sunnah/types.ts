import type { Trilingual } from "@/lib/i18n/tx";

/** Words to say, as they are reported. */
export type SunnahDua = {
  /** The Arabic, after a label such as "after it:" where that matters. */
  text: string;
  source: Trilingual;
  reward?: Trilingual;
  /** Something to think about. */
  reflect?: Trilingual;
  translit: string;
  nl: string;
  en: string;
};

export type SunnahAdvice = Record<"think" | "feel" | "speak" | "act", readonly Trilingual[]>;

/** A moment of the day, or something that people do at any hour. */
export type SunnahMoment = {
  id: string;
  kind: "time" | "action";
  period: string;
  title: Trilingual;
  /** As one would say it: "I woke up". */
  quick: Trilingual;
  hint: Trilingual;
  /** A reminder of whom it is for. */
  ikhlas: Trilingual;
  duas?: readonly SunnahDua[];
  deeds?: readonly Trilingual[];
  advice?: Partial<SunnahAdvice>;
  /** The key of its topic. */
  cat: string;
};
