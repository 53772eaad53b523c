import type { Language } from "@/lib/i18n/tx";

type Category = { icon: string; color: string } & Record<Language, string>;

const CATEGORIES: Record<string, Category> = {
  social: { icon: "👥", color: "#E91E63", nl: "Sociale media", en: "Social media", ar: "تواصل اجتماعي" },
  games: { icon: "🎮", color: "#FF5722", nl: "Games", en: "Games", ar: "ألعاب" },
  media: { icon: "📺", color: "#9C27B0", nl: "Video/media", en: "Video/media", ar: "فيديو/وسائط" },
  browser: { icon: "🌐", color: "#2196F3", nl: "Browser", en: "Browser", ar: "متصفح" },
  islamic: { icon: "🕌", color: "#4CAF50", nl: "Islamitisch", en: "Islamic", ar: "إسلامي" },
  education: { icon: "📚", color: "#00BCD4", nl: "Educatief", en: "Educational", ar: "تعليمي" },
  news: { icon: "📰", color: "#607D8B", nl: "Nieuws", en: "News", ar: "أخبار" },
  productivity: { icon: "💼", color: "#795548", nl: "Productiviteit", en: "Productivity", ar: "إنتاجية" },
  communication: { icon: "💬", color: "#3F51B5", nl: "Communicatie", en: "Communication", ar: "تواصل" },
  tasks: { icon: "✅", color: "#8BC34A", nl: "Taken", en: "Tasks", ar: "مهام" },
  learning: { icon: "🧠", color: "#FF9800", nl: "Leren", en: "Learning", ar: "تعلم" },
  other: { icon: "📱", color: "#9E9E9E", nl: "Overig", en: "Other", ar: "أخرى" },
};

/** How a kind of use is shown; one that isn't known keeps its own name. */
export function getCategoryInfo(category: string, language: string = "ar") {
  const known = Object.hasOwn(CATEGORIES, category) ? CATEGORIES[category] : undefined;
  const { icon, color } = known ?? CATEGORIES.other;
  return { icon, color, label: known ? (known[language as Language] ?? known.ar) : category };
}

/** The first that fits counts: "my-tasks" holds "ask" as well. */
const BY_NAME: [RegExp, string][] = [
  [/dhikr|quran|adhkar/, "islamic"],
  [/task|week/, "tasks"],
  [/chat|message/, "communication"],
  [/ai|ask/, "learning"],
];

/** What a child does on a screen of the child mode. */
export const categorizeScreen = (screen: string) => BY_NAME.find(([words]) => words.test(screen))?.[1] ?? "other";
