import { useAppState } from "@/lib/app-state/app-provider";
import type { AppState } from "@/lib/app-state/types";
import { useAuth } from "@/lib/auth/auth-provider";
import type { Language } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";

/** Whose family a question is about, and when. Whoever is signed out keeps no answer. */
export type Asker = { state: AppState; userId: number | undefined; language: Language; now: Date };

export function useAsker() {
  const { state } = useAppState();
  const { user } = useAuth();
  const { language } = useTexts();
  return (): Asker => ({ state, userId: user?.id, language, now: new Date() });
}
