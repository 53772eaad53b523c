/*
 * Tracks the present page and translates between pages, slots of the strip and pixels. A swipe
 * runs from drag start through moves to a settled offset, from which the page is derived;
 * `goToPage` works the other way and moves the strip to a page. The page lives both in state, for
 * drawing, and in a ref, for handlers that run before the next drawing.
 */
import { useEffect, useRef, useState } from "react";
import { type LayoutChangeEvent, useWindowDimensions } from "react-native";
import type { StripHandle } from "@/platform/page-strip";
import { isPage, pageToIndex, screenStart, settledPage, swipeBadgePage } from "./paging";
import { TOTAL_PAGES } from "./tables";
import { useSectionBadge } from "./use-section-badge";

/** After the finger is lifted, unless a fling begins. */
const SETTLE_MS = 140;
/** After the last movement of a drag whose end nobody reported. */
const FALLBACK_MS = 1500;

/** Where the reader is in the mushaf, and every way to another page: a swipe, or `goToPage`. */
export function usePageTurning(wantsTwoPages: boolean) {
  const window = useWindowDimensions();
  // The window's width serves until the layout reports the real one. Whether two pages fit is
  // judged by the window, but slots are measured by this width: 800 pixels give two slots of 400.
  const [width, setWidth] = useState(window.width);
  const [page, setPage] = useState(1);
  const twoPage = wantsTwoPages && window.width > window.height;
  const slotWidth = twoPage ? width / 2 : width;

  const strip = useRef<StripHandle>(null);
  const gesture = useRef({ isDragging: false, offset: 0 });
  const endTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const fallbackTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const badge = useSectionBadge();

  // Timers and recitation ask later than the drawing that they began in.
  const latest = useRef({ page, twoPage });
  // Both copies change together; writing only the state would give `currentPage` an old answer
  // until the next drawing.
  const changePage = (next: number) => {
    latest.current.page = next;
    setPage(next);
  };

  const jumpTo = (target: number) => strip.current?.jumpTo(screenStart(pageToIndex(target), latest.current.twoPage));

  function goToPage(target: number) {
    const next = Math.min(Math.max(target, 1), TOTAL_PAGES);
    changePage(next);
    jumpTo(next);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the slots have moved, and with them the present page.
  useEffect(() => {
    // Has to come before `jumpTo`, which reads `twoPage` from the ref to find the first slot of
    // the screen.
    latest.current.twoPage = twoPage;
    jumpTo(latest.current.page);
  }, [twoPage, width]);

  useEffect(
    () => () => {
      clearTimeout(endTimer.current);
      clearTimeout(fallbackTimer.current);
    },
    [],
  );

  function settle(offset: number) {
    gesture.current.isDragging = false;
    clearTimeout(fallbackTimer.current);
    // Rounding takes up small deviations: with slots of 400 pixels, an offset of 1590 is slot 4.
    const settled = settledPage(Math.round(offset / slotWidth), twoPage, latest.current.page);
    if (isPage(settled)) changePage(settled);
    // Without a valid page the present one stays, and null lets the badge fade without changing
    // what it tells.
    badge.settle(isPage(settled) ? settled : null);
  }

  // Arming a timer again replaces its earlier run. The offset is read when the timer fires, so the
  // latest movement counts.
  const settleAfter = (timer: typeof endTimer, delay: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => settle(gesture.current.offset), delay);
  };

  return {
    page,
    twoPage,
    goToPage,
    currentPage: () => latest.current.page,
    isTwoPage: () => latest.current.twoPage,
    isDragging: () => gesture.current.isDragging,
    badge: { page: badge.page, opacity: badge.opacity },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      if (nativeEvent.layout.width > 0) setWidth(nativeEvent.layout.width);
    },
    strip: {
      ref: strip,
      slots: TOTAL_PAGES,
      slotWidth,
      slotsPerScreen: twoPage ? 2 : 1,
      firstSlot: screenStart(pageToIndex(page), twoPage),
      onDragStart: () => {
        gesture.current.isDragging = true;
        clearTimeout(endTimer.current);
        settleAfter(fallbackTimer, FALLBACK_MS);
        badge.pause();
      },
      onMove: (offset: number) => {
        gesture.current.offset = offset;
        // Movements outside a drag, such as a jump, update the offset but must not bring up the
        // badge.
        if (!gesture.current.isDragging || width <= 0) return;
        settleAfter(fallbackTimer, FALLBACK_MS);
        const towards = swipeBadgePage(offset / slotWidth, latest.current.page, twoPage);
        if (towards !== null && isPage(towards)) badge.show(towards);
      },
      onDragEnd: (offset: number) => {
        gesture.current.offset = offset;
        // The drag counts as going on until `settle`. The fallback timer therefore keeps running
        // through a fling and settles the page even if the fling's end is never reported.
        settleAfter(endTimer, SETTLE_MS);
      },
      // Otherwise the page would be settled 140 ms after the finger lifts, in the middle of the
      // fling.
      onFlingStart: () => clearTimeout(endTimer.current),
      onFlingEnd: (offset: number) => {
        clearTimeout(endTimer.current);
        settle(offset);
      },
    },
  };
}
