import { toArabicDigits } from "@/lib/i18n/numerals";
import type { Language, Trilingual } from "@/lib/i18n/tx";
import { ASPECTS, type Aspect, type FitrahTrait, type HeartActionSource, type Mindset } from "./types";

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

type MindsetTexts = Pick<Mindset, "id" | "evidence"> &
  Record<"title" | "description" | "principle" | "application", Trilingual>;

/** A rule of conduct for parents. */
export function composeMindset({ id, title, description, principle, evidence, application }: MindsetTexts): Mindset {
  return {
    id,
    title: title.ar,
    titleNL: title.nl,
    titleEN: title.en,
    titleAR: title.ar,
    description: description.ar,
    descriptionNL: description.nl,
    descriptionEN: description.en,
    descriptionAR: description.ar,
    principle: principle.nl,
    principleNL: principle.nl,
    principleEN: principle.en,
    principleAR: principle.ar,
    evidence,
    application: application.nl,
    applicationNL: application.nl,
    applicationEN: application.en,
    applicationAR: application.ar,
  };
}

type StationTexts = {
  id: number;
  /** In English with the Arabic word in brackets. */
  name: Trilingual;
  /** The years of life in which it grows. */
  years: [number, number];
  /** The half year that suits it best, from age to age. */
  ages: [number, number];
};

/** A state of the heart that a parent cultivates at an age. */
export function composeStation({ id, name, years, ages }: StationTexts): Mindset {
  const [first, second] = years;
  const [from, to] = ages;
  const mindset = composeMindset({
    id,
    title: { nl: `Manzilah: ${name.nl}`, en: `Manzilah: ${name.en}`, ar: `منزلة: ${name.ar}` },
    description: {
      nl: `In jaar ${first} en jaar ${second} groeit dit in het hart van uw kind.`,
      en: `This grows in your child's heart in year ${first} and year ${second}.`,
      ar: `تنمو هذه المنزلة في قلب طفلكم في السنة ${toArabicDigits(first)} والسنة ${toArabicDigits(second)}.`,
    },
    principle: {
      nl: "De ouder verzorgt deze manzilah in het hart van het kind.",
      en: "The parent cultivates this manzilah in the child's heart.",
      ar: "يتعهّد المربّي هذه المنزلة في قلب الطفل.",
    },
    evidence: "",
    application: {
      nl: `Leeftijdsfase: ${from} tot ${to} jaar`.replaceAll(".", ","),
      en: `Age phase: ${from} to ${to} years`,
      ar: `المرحلة العمرية بالسنوات: من ${toArabicDigits(from)} إلى ${toArabicDigits(to)}`.replaceAll(".", "٫"),
    },
  });
  return { ...mindset, title: name.ar, description: `Jaar ${first} en jaar ${second}` };
}
