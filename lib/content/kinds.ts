/*
 * Translates names of sections, content types and categories into what the server expects or what
 * the screen shows. Lookups go through `find`, which sees a table's own keys alone, so a name like
 * "constructor" finds nothing inherited. An unknown name then comes back unchanged, or as the book
 * icon. Titles are spread into `tx` as Dutch, English, Arabic, and a new row has to keep that
 * order.
 */
import { type Language, type Texts, tx } from "@/lib/i18n/tx";

/** The sections of the app by what the server calls them. */
const SERVER_NAMES: Record<string, string> = {
  treatments: "behandelingen",
  concepts: "begrippen",
  weekly: "weekprogramma",
};

const SECTION_TITLES: Record<string, Texts> = {
  fitrah: ["Fitrah Content", "Fitrah Content", "محتوى الفطرة"],
  weekly: ["Weekprogramma", "Weekly Program", "البرنامج الأسبوعي"],
  treatments: ["Behandelingen", "Treatments", "العلاجات"],
  concepts: ["Begrippen", "Concepts", "المفاهيم"],
  general: ["Algemeen", "General", "عام"],
};

export const CONTENT_TYPES = ["article", "tip", "video", "audio", "fatwa"] as const;
export type ContentType = (typeof CONTENT_TYPES)[number];

/**
 * Keyed by plain string, so the compiler doesn't ask for a row when `CONTENT_TYPES` grows; such a
 * type would show its raw name.
 */
const TYPES: Record<string, { title: Texts; icon: string }> = {
  article: { title: ["Artikelen", "Articles", "مقالات"], icon: "📝" },
  tip: { title: ["Tips", "Tips", "نصائح"], icon: "💡" },
  video: { title: ["Video's", "Videos", "فيديوهات"], icon: "🎬" },
  audio: { title: ["Audio", "Audio", "صوتيات"], icon: "🎧" },
  fatwa: { title: ["Fatwa's", "Fatwas", "فتاوى"], icon: "📜" },
};

/** What isn't in a table stands for itself. */
const find = <T>(table: Record<string, T>, name: string) => (Object.hasOwn(table, name) ? table[name] : undefined);

/**
 * "treatments" becomes "behandelingen", while "fitrah" has no entry and goes out as it is.
 */
export const appSectionOf = (section: string) => find(SERVER_NAMES, section) ?? section;

export function sectionTitle(section: string, language: Language) {
  const title = find(SECTION_TITLES, section);
  return title ? tx(language, ...title) : section;
}

export function typeTitle(type: string, language: Language) {
  const kind = find(TYPES, type);
  return kind ? tx(language, ...kind.title) : type;
}

export const typeIcon = (type: string) => find(TYPES, type)?.icon ?? "📚";

type Category = { nameNl: string; nameEn: string; nameAr: string };

export const categoryName = ({ nameNl, nameEn, nameAr }: Category, language: Language) =>
  tx(language, nameNl, nameEn, nameAr);
