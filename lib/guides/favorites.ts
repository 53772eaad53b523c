import { parseList, updateList } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";

/** The phone's own: it stays through a sign-out. */
const FAVORITES_KEY = "fitrah_favorites";

const parseFavorites = (text: string | null) =>
  parseList<unknown>(text).filter((id): id is string => typeof id === "string");

/** The entries that the phone's user marked with a heart, by their ids. */
export function useFavorites() {
  const ids = useStored(FAVORITES_KEY, parseFavorites) ?? [];
  const toggle = (id: string) => {
    const change = (marked: string[]) => (marked.includes(id) ? marked.filter((each) => each !== id) : [...marked, id]);
    updateList(FAVORITES_KEY, change).catch((error) => console.error("[Guide] A heart could not be kept:", error));
  };
  return { ids, has: (id: string) => ids.includes(id), toggle };
}

export type Favorites = ReturnType<typeof useFavorites>;
