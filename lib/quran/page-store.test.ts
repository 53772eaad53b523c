/*
 * Drives the page store with a loader that answers only on command and a clock that moves only
 * when told, so a test decides the order of loads, answers and page turns. A turn makes the store
 * ask for pages, the answers fill or fail them, and the helpers read off the result. The answer
 * has to be awaited before a look at the state.
 */
import type { MushafPageBundle } from "./mushaf-page";
import { createPageStore } from "./page-store";

const FULL = { words: [{}], ayahs: [{}] } as MushafPageBundle;
const TEXT_ONLY = { words: [], ayahs: [{}] } as unknown as MushafPageBundle;
const NOTHING: MushafPageBundle = { words: [], ayahs: [] };

/** A store whose pages come when the test says so. */
function openStore() {
  const asked: number[] = [];
  const waiting = new Map<number, (bundle: MushafPageBundle) => void>();
  let time = 1_000_000;
  const store = createPageStore(
    (page) => {
      asked.push(page);
      return new Promise((resolve) => waiting.set(page, resolve));
    },
    () => time,
  );
  const answer = async (bundle: MushafPageBundle, ...pages: number[]) => {
    for (const page of pages.length > 0 ? pages : [...waiting.keys()]) {
      waiting.get(page)!(bundle);
      waiting.delete(page);
    }
    // Lets the store go on after its own await; without this the state would still be that from
    // before the answer.
    await new Promise(process.nextTick);
  };
  return {
    ...store,
    answer,
    pass: (duration: number) => {
      time += duration;
    },
    /** The pages asked for since the last look. */
    asked: () => asked.splice(0),
    pages: () => [...store.state.get().pages.keys()].sort((one, other) => one - other),
    failed: () => [...store.state.get().failed],
  };
}

describe("the pages at hand", () => {
  it("loads around the page being read, and lets go of far ones", async () => {
    const store = openStore();
    store.turnTo(1);
    store.turnTo(100);
    expect(store.asked()).toEqual([1, 2, 3, 98, 99, 100, 101, 102]);
    await store.answer(FULL);
    for (const page of [101, 102, 103, 104, 105]) {
      store.turnTo(page);
      await store.answer(FULL);
    }
    // A turn by one page lacks only the page two ahead. At 105 the store keeps what is at most six
    // pages off, so 99 stays and 98 goes.
    expect(store.asked()).toEqual([103, 104, 105, 106, 107]);
    expect(store.pages()).toEqual([99, 100, 101, 102, 103, 104, 105, 106, 107]);
  });

  it("tries a page that failed again when the reader turns near it, and at the button", async () => {
    const store = openStore();
    store.turnTo(10);
    await store.answer(NOTHING);
    expect(store.asked()).toHaveLength(5);
    expect(store.failed()).toHaveLength(5);

    store.turnTo(12);
    // Only 10 to 12 are forgotten as failures, being within two pages of 12; 13 and 14 are new.
    expect(store.asked()).toEqual([10, 11, 12, 13, 14]);
    expect(store.failed()).toEqual([8, 9]);

    store.request(8);
    store.request(8);
    // The second request finds the page loading and returns.
    expect(store.asked()).toEqual([8]);
    expect(store.failed()).toContain(8);
    await store.answer(FULL, 8);
    expect(store.failed()).toEqual([9]);
  });

  it("asks for the words of a text-only page after half a minute, and never gives up words for text", async () => {
    const store = openStore();
    store.turnTo(10);
    await store.answer(TEXT_ONLY);
    store.asked();

    store.pass(30_000);
    store.turnTo(11);
    // The wait must be longer than 30,000 ms, so at exactly that age pages 9 to 12 are left alone.
    expect(store.asked()).toEqual([13]);
    store.pass(1);
    store.turnTo(10);
    expect(store.asked()).toEqual([8, 9, 10, 11, 12]);

    await store.answer(NOTHING, 8);
    expect(store.state.get().pages.get(8)).toBe(TEXT_ONLY);
    await store.answer(FULL, 10);
    store.request(10);
    await store.answer(TEXT_ONLY, 10);
    expect(store.state.get().pages.get(10)).toBe(FULL);
  });

  it("changes nothing once it is closed", async () => {
    const store = openStore();
    store.turnTo(10);
    store.close();
    await store.answer(FULL);
    expect(store.pages()).toEqual([]);
    expect(store.asked()).toHaveLength(5);
  });
});
