import { useEffect, useRef } from "react";
import type { PageHandle } from "@/platform/embedded-page";
import { highlightScript } from "./page-scripts";
import type { RecitedVerse } from "./recitation";

/** The page documents on the screen, in which the recited verse is marked. */
export function usePageViews(playing: RecitedVerse | null) {
  const views = useRef(new Map<number, PageHandle>());

  const applyHighlight = (view: PageHandle, page: number) =>
    view.run(highlightScript(page === playing?.page ? playing.verseKey : null));

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another verse changes the marks.
  useEffect(() => {
    for (const [page, view] of views.current) applyHighlight(view, page);
  }, [playing?.page, playing?.verseKey]);

  return {
    register: (page: number, view: PageHandle | null) => {
      if (view) views.current.set(page, view);
      else views.current.delete(page);
    },
    /** A document that was loaded anew has lost its mark. */
    onReady: (page: number) => {
      const view = views.current.get(page);
      if (view && playing) applyHighlight(view, page);
    },
  };
}
