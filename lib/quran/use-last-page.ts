import { useEffect, useState } from "react";
import { getItem, setItem } from "@/platform/store";
import { isPage } from "./paging";

const QURAN_LAST_PAGE_KEY = "quran_last_page";

/** Opens the mushaf where it was left, and remembers each page from then on. */
export function useLastPage(page: number, goToPage: (page: number) => void) {
  const [isRestored, setRestored] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the reader opens.
  useEffect(() => {
    getItem(QURAN_LAST_PAGE_KEY)
      .catch(() => null)
      .then((text) => {
        const stored = /^\d+$/.test(text ?? "") ? Number(text) : 0;
        if (isPage(stored)) goToPage(stored);
        setRestored(true);
      });
  }, []);

  useEffect(() => {
    if (isRestored) setItem(QURAN_LAST_PAGE_KEY, String(page)).catch(() => {});
  }, [isRestored, page]);
}
