import { createSharedState } from "@/lib/store/shared-state";
import { loadMushafPage, type MushafPageBundle } from "./mushaf-page";
import { TOTAL_PAGES } from "./tables";

/** Pages on each side of the one being read that are loaded ahead. */
const PREFETCH_RADIUS = 2;
/** Pages farther away than this leave the memory. */
const KEEP_RADIUS = 6;
/** A page that came without its words is asked for again after this time. */
const TEXT_ONLY_RETRY_MS = 30_000;

export type PageStoreState = {
  pages: ReadonlyMap<number, MushafPageBundle>;
  /** Pages whose last load brought nothing. */
  failed: ReadonlySet<number>;
  loading: ReadonlySet<number>;
};

const isWithin = (radius: number, center: number) => (page: number) => Math.abs(page - center) <= radius;

const pagesAround = (center: number) =>
  Array.from({ length: 2 * PREFETCH_RADIUS + 1 }, (_, index) => center - PREFETCH_RADIUS + index).filter(
    (page) => page >= 1 && page <= TOTAL_PAGES,
  );

const withPage = (pages: ReadonlySet<number>, page: number) => new Set([...pages, page]);
const withoutPages = (pages: ReadonlySet<number>, isGone: (page: number) => boolean) =>
  new Set([...pages].filter((page) => !isGone(page)));

/** The pages that a reader has at hand: those around the present one, loaded before it turns to them. */
export function createPageStore(load = loadMushafPage, now = Date.now) {
  const state = createSharedState<PageStoreState>({ pages: new Map(), failed: new Set(), loading: new Set() });
  const lastAttempts = new Map<number, number>();
  let current = 1;
  let isClosed = false;

  const change = (changes: Partial<PageStoreState>) => state.set({ ...state.get(), ...changes });

  /** Loads a page, once at a time, whatever is known of it. */
  async function request(page: number) {
    if (isClosed || state.get().loading.has(page)) return;
    lastAttempts.set(page, now());
    change({ loading: withPage(state.get().loading, page) });
    const bundle = await load(page);
    if (isClosed) return;
    keep(page, bundle);
    loadAhead();
  }

  function keep(page: number, bundle: MushafPageBundle) {
    const { pages, failed } = state.get();
    const isThis = (other: number) => other === page;
    const loading = withoutPages(state.get().loading, isThis);
    if (bundle.ayahs.length === 0 && bundle.words.length === 0) {
      return change({ loading, failed: withPage(failed, page) });
    }
    const hasWords = (pages.get(page)?.words.length ?? 0) > 0;
    change({
      loading,
      failed: withoutPages(failed, isThis),
      pages: hasWords ? pages : new Map(pages).set(page, bundle),
    });
  }

  function loadAhead() {
    for (const page of pagesAround(current)) {
      const { pages, failed } = state.get();
      if (!pages.has(page) && !failed.has(page)) request(page);
    }
  }

  function retryTextOnly() {
    for (const page of pagesAround(current)) {
      const isTextOnly = state.get().pages.get(page)?.words.length === 0;
      if (isTextOnly && now() - (lastAttempts.get(page) ?? 0) > TEXT_ONLY_RETRY_MS) request(page);
    }
  }

  function dropFarPages() {
    const { pages } = state.get();
    const near = [...pages].filter(([page]) => isWithin(KEEP_RADIUS, current)(page));
    if (near.length < pages.size) change({ pages: new Map(near) });
  }

  return {
    state,
    request,
    /** The reader is at another page: forgets failures near it, so that they are tried again. */
    turnTo: (page: number) => {
      current = page;
      const { failed } = state.get();
      const isNear = isWithin(PREFETCH_RADIUS, page);
      if ([...failed].some(isNear)) change({ failed: withoutPages(failed, isNear) });
      retryTextOnly();
      loadAhead();
      dropFarPages();
    },
    /** What arrives after this changes nothing. */
    close: () => {
      isClosed = true;
    },
  };
}
