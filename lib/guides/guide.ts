import type { NamesAgeGroup, UpbringingConcept } from "@/data/guides/types";
import type { Language, Texts } from "@/lib/i18n/tx";
import { createLargeContent } from "@/lib/store/large-content";

/** The guide for raising a child: what grows at each age, the Names of Allaah to plant, and the terms behind it. */
export const GUIDE = createLargeContent(() => import("@/data/guides"));
export type Guide = typeof import("@/data/guides");

/** What a phase's page can show. */
export const SECTIONS = ["traits", "hearts", "names", "concepts", "misconceptions"] as const;
export type Section = (typeof SECTIONS)[number];

/** The colour of each kind of entry, wherever it stands. */
export const SECTION_TINTS = {
  traits: "success",
  hearts: "#6A1B9A",
  names: "#E65100",
  concepts: "#1565C0",
  misconceptions: "#B71C1C",
} as const satisfies Record<Section, string>;

/** Those about the Names of Allaah stand with the Names. */
export const shownConcepts = ({ UPBRINGING_CONCEPTS }: Guide) =>
  UPBRINGING_CONCEPTS.filter((concept) => concept.category !== "names_of_allah");

/** How many entries a phase shows, in the one of its three lists that it shows. */
export function getNamesCount(phase: NamesAgeGroup | undefined): number {
  if (phase?.names?.length) return phase.names.length;
  if (phase?.groups?.length) return phase.groups.reduce((sum, group) => sum + group.names.length, 0);
  return phase?.heartStations?.length ?? 0;
}

const ENDINGS = { ar: "AR", en: "EN", nl: "NL" } as const;

export const conceptText = (
  concept: UpbringingConcept,
  field: "name" | "description" | "source" | "scholar",
  language: Language,
) => concept[`${field}${ENDINGS[language]}`];

const CATEGORIES: Record<string, { label: Texts; icon: string }> = {
  quran: { label: ["Qur'aan", "Qur'aan", "القرآن"], icon: "📖" },
  sunnah: { label: ["Sunnah", "Sunnah", "السنة"], icon: "☪️" },
  ibnqayyim: { label: ["Ibn al-Qayyim", "Ibn al-Qayyim", "ابن القيم"], icon: "📚" },
  ibnrajab: { label: ["Ibn Rajab", "Ibn Rajab", "ابن رجب"], icon: "📜" },
  mawsouah: { label: ["Mawsoe'ah", "Mawsu'ah", "الموسوعة"], icon: "📗" },
  gezinskunde: { label: ["Gezinskunde", "Family Science", "علم الأسرة"], icon: "🏠" },
};

/** The body of sources that a concept is filed under. */
export const conceptCategory = (category: string) =>
  CATEGORIES[category] ?? { label: [category, category, category] satisfies Texts, icon: "📘" };
