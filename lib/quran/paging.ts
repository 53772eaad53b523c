import { TOTAL_PAGES } from "./tables";

/** The book opens at its right end: the slot at the left edge holds the last page, so the next page lies to the left. */
export const pageToIndex = (page: number) => TOTAL_PAGES - page;
export const indexToPage = (index: number) => TOTAL_PAGES - index;

export const isPage = (page: number) => page >= 1 && page <= TOTAL_PAGES;

/** The first of the slots that fill the screen on which a slot shows. */
export const screenStart = (index: number, twoPage: boolean) => (twoPage ? index - (index % 2) : index);

/** The page that leads a slot's screen: of an open book the odd one, at the right. */
export const spreadLeadPage = (index: number, twoPage: boolean) =>
  indexToPage(twoPage ? screenStart(index, true) + 1 : index);

/** The page to be at when the pages come to rest. An even page stays the present one while its spread is open. */
export function settledPage(index: number, twoPage: boolean, current: number) {
  const lead = spreadLeadPage(index, twoPage);
  return twoPage && spreadLeadPage(pageToIndex(current), true) === lead ? current : lead;
}

/** Closer to a whole screen than this counts as resting on it. */
const AT_REST = 0.01;

/** The page that the finger is moving to, or null when the present one rests. `position` counts in slots. */
export function swipeBadgePage(position: number, current: number, twoPage: boolean): number | null {
  const perScreen = twoPage ? 2 : 1;
  const screen = position / perScreen;
  const nearest = Math.round(screen);
  const present = Math.floor(pageToIndex(current) / perScreen);
  const towards = screen > present ? Math.ceil(screen) : Math.floor(screen);
  const isAtRest = Math.abs(screen - nearest) < AT_REST;
  if (isAtRest && nearest === present) return null;
  return spreadLeadPage((isAtRest ? nearest : towards) * perScreen, twoPage);
}
