import { useEffect, useState } from "react";
import { useSharedState } from "@/lib/store/shared-state";
import { removeLegacyPages } from "./mushaf-page";
import { createPageStore } from "./page-store";

/** The pages around the present one, for as long as the reader is open. */
export function usePages(page: number) {
  const [store] = useState(() => createPageStore());
  const state = useSharedState(store.state);

  useEffect(() => {
    removeLegacyPages();
    return store.close;
  }, [store]);
  useEffect(() => store.turnTo(page), [store, page]);

  return { ...state, request: store.request, bundleOf: (number: number) => store.state.get().pages.get(number) };
}
