import { useAuth } from "@/lib/auth/auth-provider";
import { utcDate } from "@/lib/calendar/dates";
import { belongsTo, updateOwnList } from "@/lib/store/own-records";
import { parseList } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { type AdviceSection, asFavorite, type FavoriteAdvice, favoriteOf } from "./sections";

export const ADVICE_FAVORITES_KEY = "@advice_favorites";

/** What one parent keeps, the other doesn't find, though both use this phone. */
type KeptFavorite = FavoriteAdvice & { accountId?: number };

const parseFavorites = parseList<KeptFavorite>;

/** The advice that the user keeps, newest first. */
export function useFavorites() {
  const { user } = useAuth();
  const accountId = user?.id;
  const list = useStored(ADVICE_FAVORITES_KEY, parseFavorites)?.filter(belongsTo(accountId)) ?? [];
  const today = utcDate(new Date());

  const change = (run: (list: KeptFavorite[]) => KeptFavorite[]) => updateOwnList(ADVICE_FAVORITES_KEY, accountId, run);
  const add = (advice: FavoriteAdvice) =>
    change((list) => (list.some(({ id }) => id === advice.id) ? list : [{ ...advice, accountId }, ...list]));
  const remove = (id: string) => change((list) => list.filter((advice) => advice.id !== id));

  return {
    list,
    has: (section: AdviceSection, place: number) => favoriteOf(list, section, place, today) !== undefined,
    toggle(section: AdviceSection, place: number) {
      const kept = favoriteOf(list, section, place, today);
      return kept ? remove(kept.id) : add(asFavorite(list, section, place, today));
    },
    remove,
  };
}
