import type { Texts } from "@/lib/i18n/tx";

/** The kinds of item, in the order in which the editor offers them. */
export const CONTENT_TYPES = {
  weekly_goal: ["Weekdoel", "Weekly goal", "هدف أسبوعي"],
  article: ["Artikel", "Article", "مقال"],
  hadith: ["Hadith", "Hadith", "حديث"],
  dua: ["Dua", "Dua", "دعاء"],
  tip: ["Tip", "Tip", "نصيحة"],
  concept: ["Begrip", "Concept", "مفهوم"],
} satisfies Record<string, Texts>;

/** The themes that an article can be filed under, in the order in which the editor offers them. */
export const CONTENT_CATEGORIES = {
  tasfiya: ["Tasfiya", "Tasfiya", "تصفية"],
  tazkiya: ["Tazkiya", "Tazkiya", "تزكية"],
  tarbiya: ["Tarbiya", "Tarbiya", "تربية"],
  aqeedah: ["Aqeedah", "Aqeedah", "عقيدة"],
  salah: ["Salah", "Salah", "الصلاة"],
  quran: ["Qur'aan", "Qur'aan", "القرآن"],
  akhlaq: ["Akhlaq", "Akhlaq", "الأخلاق"],
  general: ["Algemeen", "General", "عام"],
} satisfies Record<string, Texts>;

/** The ages that an item is meant for. */
export const CONTENT_AGES = {
  "0-2": ["0-2 jaar", "0-2 yrs", "0-2 سنة"],
  "3-5": ["3-5 jaar", "3-5 yrs", "3-5 سنة"],
  "5-7": ["5-7 jaar", "5-7 yrs", "5-7 سنة"],
  "7-10": ["7-10 jaar", "7-10 yrs", "7-10 سنة"],
  "10-12": ["10-12 jaar", "10-12 yrs", "10-12 سنة"],
  "12-16": ["12-16 jaar", "12-16 yrs", "12-16 سنة"],
  all: ["Alle", "All", "الكل"],
} satisfies Record<string, Texts>;

/** Whether users see it. */
export const CONTENT_STATES = {
  true: ["Gepubliceerd", "Published", "منشور"],
  false: ["Concept (niet zichtbaar)", "Draft (not visible)", "مسودة (غير ظاهر)"],
} satisfies Record<string, Texts>;
