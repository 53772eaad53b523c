import type { Texts } from "@/lib/i18n/tx";

export const UPDATE_TYPES = ["daily_report", "achievement", "concern", "wird", "behavior", "health"] as const;
export type UpdateType = (typeof UPDATE_TYPES)[number];

const WORDS: Record<UpdateType, { sign: string; label: Texts }> = {
  daily_report: { sign: "📋", label: ["Dagelijks rapport", "Daily report", "تقرير يومي"] },
  achievement: { sign: "🏆", label: ["Prestatie", "Achievement", "إنجاز"] },
  concern: { sign: "⚠️", label: ["Opmerking/zorg", "Note/concern", "ملاحظة/قلق"] },
  wird: { sign: "📖", label: ["Wird en 'ibaadah", "Wird and worship", "ورد وعبادة"] },
  behavior: { sign: "💎", label: ["Gedrag", "Behavior", "سلوك"] },
  health: { sign: "🏥", label: ["Gezondheid", "Health", "صحة"] },
};

/** A kind that isn't known counts as a daily report. */
export const updateWords = (type: string) =>
  Object.hasOwn(WORDS, type) ? WORDS[type as UpdateType] : WORDS.daily_report;
