import { isLanguage } from "@/lib/i18n/tx";

/** How much an act of worship is asked for: obligatory, confirmed sunnah or recommended. */
export type Ruling = "واجب" | "سنة مؤكدة" | "مستحب";

export const OBLIGATORY: Ruling = "واجب";
export const CONFIRMED_SUNNAH: Ruling = "سنة مؤكدة";
export const RECOMMENDED: Ruling = "مستحب";

/** For words and icons. */
export const RULING_COLORS: Record<Ruling, string> = { واجب: "#DC2626", "سنة مؤكدة": "#059669", مستحب: "#0891B2" };

/** For what lies behind them. */
export const RULING_BG_COLORS: Record<Ruling, string> = { واجب: "#FEF2F2", "سنة مؤكدة": "#ECFDF5", مستحب: "#ECFEFF" };

const labels: Record<Ruling, { nl: string; en: string; ar: string }> = {
  واجب: { nl: "Verplicht", en: "Obligatory", ar: "واجب" },
  "سنة مؤكدة": { nl: "Bevestigde sunnah", en: "Confirmed sunnah", ar: "سنة مؤكدة" },
  مستحب: { nl: "Aanbevolen", en: "Recommended", ar: "مستحب" },
};

export const isRuling = (text: unknown): text is Ruling => typeof text === "string" && Object.hasOwn(labels, text);

/** The ruling in the user's language; a text that is none stays as it is. */
export const rulingLabel = (ruling: string, language: string): string =>
  isRuling(ruling) && isLanguage(language) ? labels[ruling][language] : ruling;
