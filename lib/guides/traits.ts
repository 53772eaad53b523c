import type { Aspect, FitrahTrait } from "@/data/guides/types";
import type { Language, Texts } from "@/lib/i18n/tx";
import { getText } from "./guide-text";

/** `position` is its place among all traits of the phase: favourites name it by that. */
export type RootTrait = { trait: FitrahTrait; position: number; branches: FitrahTrait[] };

/** A lettered point, or the good and the bad side of the trait before it. */
const BRANCH = /^(?:[أبجده]\.\s|إيجابي|سلبي)/;

/** A phase's traits, each with the branches that follow it. */
export function groupTraits(traits: readonly FitrahTrait[]): RootTrait[] {
  const roots: RootTrait[] = [];
  traits.forEach((trait, position) => {
    const root = roots.at(-1);
    if (root && BRANCH.test(trait.trait.ar.trim())) root.branches.push(trait);
    else roots.push({ trait, position, branches: [] });
  });
  return roots;
}

const ASPECT_TITLES: [Aspect, Texts][] = [
  ["self_leadership", ["Zelfleiderschap:", "Self-leadership:", "قيادة النفس:"]],
  ["emotions", ["Emoties:", "Emotions:", "العواطف:"]],
  ["patience", ["Geduld:", "Patience:", "الصبر:"]],
  ["sincerity", ["Oprechtheid:", "Sincerity:", "الإخلاص:"]],
  ["love_fear", ["Liefde & vrees:", "Love & fear:", "المحبة والخوف:"]],
  ["time_management", ["Tijdmanagement:", "Time management:", "ضبط الوقت:"]],
];

/** The sides of a trait that have a heading of their own. */
export function titledAspects(trait: FitrahTrait, language: Language) {
  const own = language === "ar" ? undefined : language === "nl" ? trait.details_nl : trait.details_en;
  return ASPECT_TITLES.flatMap(([aspect, title]) => {
    const text = trait.details?.[aspect];
    return text ? [{ aspect, title, text: own?.[aspect] || text }] : [];
  });
}

/** The paragraphs of a trait's guidance, without those that stand below it under a heading of their own. */
export function guidanceOf(trait: FitrahTrait, language: Language): string[] {
  const titled = new Set(titledAspects(trait, language).map(({ text }) => text));
  const paragraphs = getText(trait.method, language).split("\n\n");
  return paragraphs.filter((paragraph) => !titled.has(paragraph));
}
