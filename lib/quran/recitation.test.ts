/*
 * Runs the recitation against a stubbed fetch, a mocked sound player and a small book held in
 * memory. A press or the end of a verse starts a chain of fetching an address, loading the sound
 * and playing it, and each load leaves an entry in `played` whose callbacks the test fires by hand
 * to end, break or lose that sound. The settings on `reader` are read when they are needed, so a
 * test can change them midway. It has to settle before it looks at what a chain has brought.
 */
import { type LoadedSound, loadSound, type SoundEvents } from "@/platform/sound";
import { loadMushafPage, type MushafAyah } from "./mushaf-page";
import { createRecitation, NOTHING_RECITED, type Recited } from "./recitation";

jest.mock("@/platform/sound");
jest.mock("./mushaf-page");

/** A sound as the player got it, and what the test lets it do. */
type Played = SoundEvents & {
  verse: string;
  state: "loading" | "playing" | "paused" | "stopped";
  isBroken?: boolean;
  ready: () => void;
};

const verses = (surah: number, count: number): MushafAyah[] =>
  Array.from({ length: count }, (_, place) => ({
    number: 0,
    numberInSurah: place + 1,
    text: "",
    surahNumber: surah,
    surahName: "",
  }));

/**
 * setImmediate fires after the promise callbacks that are waiting, so one settle covers a whole
 * chain, even across several silent verses.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/** A reader with pages 1 and 2 at hand, a text service that knows no address of a `silent` verse, and a player. */
function openReader({ pages = { 1: verses(1, 3), 2: verses(2, 2) } as Record<number, MushafAyah[]> } = {}) {
  const reader = {
    page: 1,
    isBusy: false,
    silent: new Set<string>(),
    played: [] as Played[],
    recited: NOTHING_RECITED as Recited,
    gaveUp: 0,
    /** A player that gets every sound ready at once. */
    isQuick: true,
  };
  // The verse key is the end of the asked address and comes back as the file name, from which the
  // player below reads it again. An empty list gives the recitation no address, so a silent verse
  // fails before a sound is loaded.
  jest.spyOn(globalThis, "fetch").mockImplementation(async (address) => {
    const verse = String(address).split("/by_ayah/")[1];
    const files = reader.silent.has(verse) ? [] : [{ url: `${verse}.mp3` }];
    return new Response(JSON.stringify({ audio_files: files }));
  });
  jest.mocked(loadSound).mockImplementation((address, events) => {
    return new Promise((resolve) => {
      const sound: LoadedSound = {
        play: async () => {
          if (played.isBroken) throw new Error("This sound is over.");
          played.state = "playing";
        },
        pause: () => {
          played.state = "paused";
        },
        stop: () => {
          played.state = "stopped";
        },
      };
      const verse = address.split("/").at(-1)!.replace(".mp3", "");
      // The methods of `sound` use this constant from above its declaration, which works because
      // they are called only after the promise has resolved. `ready` resolves that same promise,
      // so with a quick player it changes nothing.
      const played: Played = { ...events, verse, state: "loading", ready: () => resolve(sound) };
      reader.played.push(played);
      if (reader.isQuick) resolve(sound);
    });
  });
  // A page that isn't in `pages` loads without verses, which stops the recitation when it gets
  // there.
  jest.mocked(loadMushafPage).mockResolvedValue({ words: [], ayahs: [] });
  const recitation = createRecitation(
    {
      page: () => reader.page,
      ayahsOf: (page) => pages[page],
      follow(page) {
        if (!reader.isBusy) reader.page = page;
      },
    },
    {
      onChange(recited) {
        reader.recited = recited;
      },
      onGiveUp: () => reader.gaveUp++,
    },
  );
  const press = async () => {
    recitation.toggleRecitation();
    await settle();
  };
  const heard = () => reader.played.filter(({ state }) => state === "playing").map(({ verse }) => verse);
  const endVerse = async () => {
    reader.played.at(-1)!.onEnd();
    await settle();
  };
  return { reader, press, heard, endVerse, stop: recitation.stopRecitation };
}

test("recites the page from its first verse, goes on with the next one, and leaves a busy reader where he is", async () => {
  const { reader, press, heard, endVerse } = openReader({
    pages: { 1: verses(1, 2), 2: verses(2, 1), 3: verses(3, 1) },
  });
  await press();
  expect(heard()).toEqual(["1:1"]);
  await endVerse();
  expect([heard(), reader.recited]).toEqual([["1:2"], { isPlaying: true, verse: { page: 1, verseKey: "1:2" } }]);
  await endVerse();
  expect([heard(), reader.page]).toEqual([["2:1"], 2]);
  // The queue goes on to page 3 by itself; only the book isn't turned, so 3:1 sounds while the
  // reader stays on 2.
  reader.isBusy = true;
  await endVerse();
  expect([heard(), reader.page]).toEqual([["3:1"], 2]);
  // The fourth page can't be had.
  await endVerse();
  expect([heard(), reader.recited, reader.gaveUp]).toEqual([[], NOTHING_RECITED, 0]);
});

test("ends without a word after the very last verse, and stays silent on a page that isn't there yet", async () => {
  const { reader, press, endVerse } = openReader({ pages: { 604: verses(114, 1) } });
  await press();
  expect([reader.played, reader.recited]).toEqual([[], NOTHING_RECITED]);
  reader.page = 604;
  await press();
  await endVerse();
  expect([reader.recited, reader.gaveUp]).toEqual([NOTHING_RECITED, 0]);
});

test("a pause keeps the place and the mark; on another page the recitation begins anew", async () => {
  const { reader, press, heard, endVerse } = openReader();
  await press();
  await endVerse();
  await press();
  expect([heard(), reader.recited]).toEqual([[], { isPlaying: false, verse: { page: 1, verseKey: "1:2" } }]);
  await press();
  // Still two sounds: going on plays the paused one and loads nothing.
  expect([heard(), reader.played.length]).toEqual([["1:2"], 2]);
  await press();
  reader.page = 2;
  await press();
  expect([heard(), reader.recited.verse]).toEqual([["2:1"], { page: 2, verseKey: "2:1" }]);
});

test("a player that answers late, or only to the second press, never lets two verses sound", async () => {
  const { reader, press, heard, stop } = openReader();
  reader.isQuick = false;
  await press();
  await press();
  await press();
  // The second press pauses before there is a sound, so the third finds nothing to resume and
  // loads 1:1 again. Both loads share one queue item; the generation, raised by each press, tells
  // the first that it is late.
  expect(reader.played.map(({ verse }) => verse)).toEqual(["1:1", "1:1"]);
  const [first, second] = reader.played;
  second.ready();
  await settle();
  first.ready();
  await settle();
  expect([first.state, second.state, heard()]).toEqual(["stopped", "playing", ["1:1"]]);

  // A late end or failure of the first says nothing of the second.
  first.onError();
  await settle();
  expect(heard()).toEqual(["1:1"]);
  second.onEnd();
  await settle();
  stop();
  reader.played[2].ready();
  await settle();
  expect([heard(), reader.recited]).toEqual([[], NOTHING_RECITED]);
});

test("a sound that doesn't come is passed over, and stays silent when it comes after all", async () => {
  const { reader, press, heard } = openReader();
  reader.isQuick = false;
  // The clock has to be faked before the press, so that the time limit of the load runs on it.
  // setImmediate stays real because settle waits for it.
  jest.useFakeTimers({ doNotFake: ["setImmediate", "nextTick", "queueMicrotask"] });
  await press();
  reader.isQuick = true;
  await jest.advanceTimersByTimeAsync(15_000);
  jest.useRealTimers();
  await settle();
  reader.played[0].ready();
  await settle();
  expect([reader.played[0].state, heard()]).toEqual(["stopped", ["1:2"]]);
});

test("passes over verses that can't be heard, and gives up at the fifth in a row", async () => {
  const { reader, press, heard, endVerse } = openReader({ pages: { 1: verses(2, 12) } });
  // Four failures come before 2:5, whose sound sets the count back to zero; 6 to 10 then make five
  // in a row. Without the reset the recitation would end at 6.
  for (const verse of [1, 2, 3, 4, 6, 7, 8, 9, 10]) reader.silent.add(`2:${verse}`);
  await press();
  expect(heard()).toEqual(["2:5"]);
  await endVerse();
  expect([heard(), reader.recited, reader.gaveUp]).toEqual([[], NOTHING_RECITED, 1]);
});

test("a verse that breaks off is passed over; one that can't go on after a pause is said again", async () => {
  const { reader, press, heard } = openReader();
  await press();
  reader.played[0].onError();
  await settle();
  expect(heard()).toEqual(["1:2"]);

  await press();
  // The connection went during the pause.
  reader.played[1].isBroken = true;
  await press();
  // The rejected play() made the recitation drop the broken sound and load 1:2 a second time.
  expect([heard(), reader.played.map(({ verse }) => verse)]).toEqual([["1:2"], ["1:1", "1:2", "1:2"]]);
});

test("a verse that another app silenced for good is said again when the reader wants to listen", async () => {
  const { reader, press, heard, endVerse } = openReader();
  await press();
  await endVerse();
  reader.played[1].onLost();
  // No settle is needed here, as a loss is handled within the call.
  expect([heard(), reader.recited]).toEqual([[], { isPlaying: false, verse: { page: 1, verseKey: "1:2" } }]);
  await press();
  expect([heard(), reader.played.length]).toEqual([["1:2"], 3]);
  // What is told of the lost sound says nothing of this one.
  reader.played[1].onLost();
  expect(heard()).toEqual(["1:2"]);
});
