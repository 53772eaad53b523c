import { DAY_MS } from "@/constants/time";
import type { BookIndexEntry } from "@/data/books/types";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";

/** The sections of the library in their order; the key is the Arabic heading. */
const CATEGORIES: Record<string, Texts> = {
  الهدايات: ["Leidraden (Hidayat)", "Guidances (Hidayat)", "الهدايات"],
  "قيادة النفس": ["Zelfleiderschap", "Self-Leadership", "قيادة النفس"],
  الفطرة: ["Fitrah (Aangeboren aard)", "Fitrah (Innate Nature)", "الفطرة"],
  التوحيد: ["Tawhied (Eenheid van Allaah)", "Tawheed (Oneness of Allaah)", "التوحيد"],
  النصيحة: ["Nasiha (Advies)", "Nasiha (Advice)", "النصيحة"],
  "الطرق التربوية": ["Opvoedkundige methoden", "Educational Methods", "الطرق التربوية"],
  الزواج: ["Huwelijk", "Marriage", "الزواج"],
  "تربية الولد": ["Kindopvoeding", "Child Upbringing", "تربية الولد"],
  الدعوة: ["Da'wah (Uitnodiging)", "Da'wah (Invitation)", "الدعوة"],
  "السنن الكونية": ["Universele Wetten", "Universal Laws", "السنن الكونية"],
};

const OTHER = "أخرى";

export type LibrarySection = { category: string; heading: string; books: BookIndexEntry[] };

/** The books by category: the known ones first, then the others as they come. */
export function librarySections(books: BookIndexEntry[], language: Language): LibrarySection[] {
  const groups = new Map<string, BookIndexEntry[]>(Object.keys(CATEGORIES).map((category) => [category, []]));
  for (const book of books) {
    const category = book.category || OTHER;
    groups.set(category, [...(groups.get(category) ?? []), book]);
  }
  return [...groups]
    .filter(([, group]) => group.length > 0)
    .map(([category, group]) => {
      const titles = Object.hasOwn(CATEGORIES, category) ? CATEGORIES[category] : null;
      return { category, heading: titles ? tx(language, ...titles) : category, books: group };
    });
}

export const seriesTitle = ({ series, series_en, series_nl }: BookIndexEntry, language: Language) =>
  (language === "en" ? series_en : language === "nl" ? series_nl : "") || series;

const FIRST_WEEK = Date.parse("2025-01-01");

/** Another one each Wednesday; none before there were any. `today` is a date in UTC. */
export function bookOfTheWeek(books: BookIndexEntry[], today: string): BookIndexEntry | undefined {
  const week = Math.floor((Date.parse(today) - FIRST_WEEK) / (7 * DAY_MS));
  return books[week % books.length];
}

const GAP = 16;
const WIDEST_CARD = 320;

/** How many covers stand side by side in a window, and how wide each is. `width` is what they have together. */
export function gridFor(width: number, windowHeight: number) {
  const target = Math.min(WIDEST_CARD, 0.45 * windowHeight);
  const columns = Math.max(2, Math.ceil(width / target));
  return { columns, gap: GAP, cardWidth: (width - (columns - 1) * GAP) / columns };
}
