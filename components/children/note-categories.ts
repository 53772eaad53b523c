import type { Tint } from "@/components/ui/card";
import type { GlyphName } from "@/components/ui/glyph";
import type { NoteCategory } from "@/lib/children/chat-notes";
import { useTexts } from "@/lib/i18n/use-texts";

type Look = { title: string; glyph: GlyphName; tint: Tint };

/** The kinds of notes as they are shown. */
export function useNoteCategories(): Record<NoteCategory, Look> {
  const { tx } = useTexts();
  return {
    decision: { title: tx("Beslissing", "Decision", "قرار"), glyph: "gavel", tint: "#1976D2" },
    agreement: { title: tx("Afspraak", "Agreement", "اتفاق"), glyph: "handshake", tint: "#388E3C" },
    observation: { title: tx("Observatie", "Observation", "ملاحظة"), glyph: "visibility", tint: "#F57C00" },
    action: { title: tx("Actie", "Action", "إجراء"), glyph: "bolt", tint: "#7B1FA2" },
  };
}
