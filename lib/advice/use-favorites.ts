import { useAuth } from "@/lib/auth/auth-provider";
import { utcDate } from "@/lib/calendar/dates";
import { ADVICE_FAVORITES_KEY, addFavorite, type KeptAdvice, removeFavorite } from "@/lib/notifications/advice-store";
import { belongsTo } from "@/lib/store/own-records";
import { parseStored } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { type AdviceSection, asFavorite, favoriteOf } from "./sections";

function parseFavorites(text: string | null): KeptAdvice[] {
  const list = parseStored<KeptAdvice[]>(text);
  return Array.isArray(list) ? list : [];
}

/** The advice that the user keeps, newest first. */
export function useFavorites() {
  const { user } = useAuth();
  const list = useStored(ADVICE_FAVORITES_KEY, parseFavorites)?.filter(belongsTo(user?.id)) ?? [];
  const today = utcDate(new Date());

  return {
    list,
    has: (section: AdviceSection, place: number) => favoriteOf(list, section, place, today) !== undefined,
    toggle(section: AdviceSection, place: number) {
      const kept = favoriteOf(list, section, place, today);
      return kept ? removeFavorite(kept.id) : addFavorite(asFavorite(list, section, place, today));
    },
    remove: removeFavorite,
  };
}
