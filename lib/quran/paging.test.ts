/*
 * Checks the page arithmetic of a book that opens from the right, where page 1 has slot 603 and
 * page 604 slot 0, for one page and for two on the screen.
 */
import { pageToIndex, screenStart, settledPage, swipeBadgePage } from "./paging";

const spread = (page: number) => screenStart(pageToIndex(page), true);

describe("turning pages", () => {
  it("lays the book open with the odd page at the right", () => {
    expect([1, 604].map(pageToIndex)).toEqual([603, 0]);
    expect([1, 2, 3, 603, 604].map(spread)).toEqual([602, 602, 600, 0, 0]);
  });

  it.each([
    ["a single page", 599, false, 9, 5],
    ["a spread left: its odd page", spread(10), true, 7, 9],
    ["the spread of an even page: that page", spread(10), true, 10, 10],
  ])("comes to rest on %s", (_what, index, twoPage, current, expected) => {
    expect(settledPage(index, twoPage, current)).toBe(expected);
  });

  // With two pages, 597 is screen 298.5 and page 5 rests on 299, so the swipe leads to 298, whose
  // odd page is 7.
  it.each([
    ["on", 598.7, 5, false, 6],
    ["back", 599.3, 5, false, 4],
    ["nowhere", 599, 5, false, null],
    ["beyond the end", -0.2, 604, false, 605],
    ["to the next spread", 597, 5, true, 7],
    ["as far as a fling has come", 594, 5, true, 9],
  ])("tells the page when a swipe leads %s", (_where, position, current, twoPage, expected) => {
    expect(swipeBadgePage(position, current, twoPage)).toBe(expected);
  });
});
