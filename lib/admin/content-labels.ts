import type { Texts } from "@/lib/i18n/tx";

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
