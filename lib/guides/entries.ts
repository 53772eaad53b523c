import type { AllahNameEntry, FitrahTrait, HeartAction, HeartStation, UpbringingConcept } from "@/data/guides/types";
import { asTyped } from "@/lib/i18n/as-typed";
import type { Language, Texts } from "@/lib/i18n/tx";
import { conceptText, type Guide, type Section, shownConcepts } from "./guide";
import { getText } from "./guide-text";

/** Something in the guide that a search finds. `phase` is the place of its age in both guides. */
export type GuideEntry = {
  /** Favourites on the phone are kept by it: it may not change. */
  id: string;
  phase: number;
} & (
  | { type: "trait"; item: FitrahTrait }
  | { type: "heart"; item: HeartAction }
  | { type: "name"; item: AllahNameEntry }
  | { type: "station"; item: HeartStation }
  | { type: "concept"; item: UpbringingConcept }
);

/** Where each type stands on a phase's page, and its name in a list. */
export const ENTRY_TYPES: Record<GuideEntry["type"], { section: Section; label: Texts }> = {
  trait: { section: "traits", label: ["Eigenschap", "Trait", "خصلة"] },
  heart: { section: "hearts", label: ["Hartactie", "Heart action", "منزلة"] },
  name: { section: "names", label: ["Naam", "Name", "اسم"] },
  station: { section: "names", label: ["Station", "Station", "منزلة"] },
  concept: { section: "concepts", label: ["Begrip", "Concept", "مفهوم"] },
};

export const traitId = (phase: number, position: number) => `trait_${phase}_${position}`;
export const heartId = (phase: number, action: HeartAction) => `heart_${phase}_${action.id}`;

/** All of them, in the guide's own order. Names that stand in a group aren't among them. */
export function guideEntries(guide: Guide): GuideEntry[] {
  return [
    ...guide.FITRAH_GUIDE.ageGroups.flatMap(({ fitrahTraits, heartActions }, phase): GuideEntry[] => [
      ...fitrahTraits.map((item, position) => ({ type: "trait" as const, phase, id: traitId(phase, position), item })),
      ...heartActions.map((item) => ({ type: "heart" as const, phase, id: heartId(phase, item), item })),
    ]),
    ...guide.NAMES_GUIDE.ageGroups.flatMap(({ names = [], heartStations = [] }, phase): GuideEntry[] => [
      ...names.map((item) => ({ type: "name" as const, phase, id: `name_${phase}_${item.name}`, item })),
      ...heartStations.map((item) => {
        const id = `station_${phase}_${getText(item.station, "ar")}`;
        return { type: "station" as const, phase, id, item };
      }),
    ]),
    ...shownConcepts(guide).map((item) => ({ type: "concept" as const, phase: 0, id: `concept_0_${item.id}`, item })),
  ];
}

/** Those with a heart that still stand in the guide: another version may have had other entries. */
export const markedEntries = (guide: Guide, ids: readonly string[]) =>
  guideEntries(guide).filter((entry) => entry.type !== "concept" && ids.includes(entry.id));

export function entryTitle({ type, item }: GuideEntry, language: Language): string {
  if (type === "trait") return getText(item.trait, language);
  if (type === "heart") return getText(item.title, language);
  if (type === "name") return item.name;
  return type === "station" ? getText(item.station, language) : conceptText(item, "name", language);
}

/** What a search looks through. */
function searchedTexts({ type, item }: GuideEntry, language: Language): string[] {
  if (type === "trait") return [item.trait, item.method].map((text) => getText(text, language));
  if (type === "heart") return [item.title, item.description, item.method].map((text) => getText(text, language));
  if (type === "name") return [item.name, getText(item.reason, language)];
  if (type === "station") return [item.station, item.description].map((text) => getText(text, language));
  return [conceptText(item, "name", language), conceptText(item, "description", language)];
}

type Prepared = { entry: GuideEntry; texts: string[] }[];
const prepared = new WeakMap<Guide, Partial<Record<Language, Prepared>>>();

/** The whole guide as it is searched, made once for each language: a search walks it at every key press. */
function prepare(guide: Guide, language: Language): Prepared {
  const ofGuide = prepared.get(guide) ?? {};
  prepared.set(guide, ofGuide);
  ofGuide[language] ??= guideEntries(guide).map((entry) => ({
    entry,
    texts: searchedTexts(entry, language).map(asTyped),
  }));
  return ofGuide[language];
}

/** What holds the words; null for a blank query, which isn't a search. */
export function searchGuide(guide: Guide, query: string, language: Language): GuideEntry[] | null {
  const words = asTyped(query.trim());
  if (!words) return null;
  return prepare(guide, language)
    .filter(({ texts }) => texts.some((text) => text.includes(words)))
    .map(({ entry }) => entry);
}
