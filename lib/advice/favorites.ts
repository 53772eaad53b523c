/*
 * Keeps the favourite advice in the device's store and tells which sections of today's advice have
 * a heart. Looking up, adding and removing all go by the stored list and the same day.
 */
import { utcDate } from "@/lib/calendar/dates";
import { parseRecords, updateList } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { type AdviceSection, asFavorite, type FavoriteAdvice, favoriteOf } from "./sections";

export const ADVICE_FAVORITES_KEY = "@advice_favorites";

const parseFavorites = parseRecords<FavoriteAdvice>;

/** The advice that the user keeps, newest first. */
export function useFavorites() {
  const list = useStored(ADVICE_FAVORITES_KEY, parseFavorites) ?? [];
  // The day is part of the match, so advice kept yesterday doesn't mark today's section in the
  // same place.
  const today = utcDate(new Date());

  // Each change works on the list that updateList hands over, not on the rendered one.
  const change = (run: (list: FavoriteAdvice[]) => FavoriteAdvice[]) => updateList(ADVICE_FAVORITES_KEY, run);
  const add = (advice: FavoriteAdvice) =>
    change((list) => (list.some(({ id }) => id === advice.id) ? list : [advice, ...list]));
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
