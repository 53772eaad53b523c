import { toArabicDigits } from "@/lib/i18n/numerals";
import type { Language, Trilingual } from "@/lib/i18n/tx";
import { ASPECTS, type Aspect, type FitrahTrait, type HeartActionSource } from "./types";

type TraitTexts = Pick<FitrahTrait, "trait" | "sub_phase"> & {
  /** What this trait asks of a parent before all else. */
  guidance: Trilingual;
  /** A branch may do without. */
  aspects?: Record<Aspect, Trilingual>;
};

/** Dutch and English readers find the other two in the guidance alone. */
const TITLED_ASPECTS = [
  "self_leadership",
  "emotions",
  "patience",
  "sincerity",
  "love_fear",
  "time_management",
] as const;

/** A trait whose aspects are written once: they are paragraphs of its guidance, and stand by themselves too. */
export function composeTrait({ guidance, aspects, ...trait }: TraitTexts): FitrahTrait {
  if (!aspects) return { ...trait, method: guidance };
  const paragraphs = [guidance, ...ASPECTS.map((aspect) => aspects[aspect])];
  const methodIn = (language: Language) => paragraphs.map((paragraph) => paragraph[language]).join("\n\n");
  const detailsIn = (language: Language, keys: readonly Aspect[]) =>
    Object.fromEntries(keys.map((key) => [key, aspects[key][language]]));
  return {
    ...trait,
    method: { nl: methodIn("nl"), en: methodIn("en"), ar: methodIn("ar") },
    details: detailsIn("ar", ASPECTS),
    details_nl: detailsIn("nl", TITLED_ASPECTS),
    details_en: detailsIn("en", TITLED_ASPECTS),
  };
}

/** Where a verse stands: `inQuran("13:28", "الرعد", "ar-Ra3d")`, with the English name when it is written otherwise. */
export function inQuran(place: string, ar: string, nl: string, en = nl): HeartActionSource {
  const [, verses] = place.split(":");
  return { type: "quran", ar: `${ar}: ${toArabicDigits(verses)}`, nl: `${nl}: ${verses}`, en: `${en}: ${verses}` };
}
