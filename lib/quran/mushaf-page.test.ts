/*
 * Runs the loading of a page against a local server that stands in for the services. The global
 * fetch is replaced for each test: an address that matches an entry of broken gets that entry's
 * answer, and the others go on to the server. Pages and fonts that a test keeps are removed after
 * it, as a later load would read them before asking a service.
 */
import * as files from "@/platform/files";
import { type LocalServer, startLocalServer, stopServers } from "@/server/testing";
import { loadMushafPage, parseByPageVerses } from "./mushaf-page";

const realFetch = globalThis.fetch;
let server: LocalServer;

/** Which addresses the network refuses, or answers otherwise. */
let broken: [part: string, answer: () => Response][];
let asked: string[];

const offline = () => {
  throw new TypeError("Network request failed");
};

beforeEach(async () => {
  server = await startLocalServer();
  broken = [];
  asked = [];
  globalThis.fetch = (async (address: string, options?: RequestInit) => {
    asked.push(address);
    // The first match wins, so an entry that is pushed later matters only for addresses that the
    // earlier ones let through.
    const fault = broken.find(([part]) => address.includes(part));
    return fault ? fault[1]() : server.fetch(address, options);
  }) as typeof fetch;
});

/** Loads a page, and waits until the font that is fetched while the reader goes on has been kept or thrown away. */
async function load(page: number) {
  // Nobody awaits the download of the font, but it ends by removing its temporary file, with or
  // without success. That call shows that it is done. Calls from earlier loads are cleared, or the
  // wait would end too soon.
  const removing = jest.spyOn(files, "removeCached").mockClear();
  const bundle = await loadMushafPage(page);
  // With a font from the cache nothing is downloaded, so no removal would ever end the wait.
  while (!bundle.fontUri && removing.mock.calls.length === 0) await new Promise((resume) => setTimeout(resume, 5));
  await Promise.all(removing.mock.results.map(({ value }) => value));
  return bundle;
}

afterEach(async () => {
  globalThis.fetch = realFetch;
  await Promise.all(["quran-pages-v2", "quran-fonts"].map(files.removeCached));
  await stopServers();
});

describe("a page of the mushaf", () => {
  it("comes from the text service, and later from the phone, font and all", async () => {
    const first = await load(604);
    expect(first.ayahs.map(({ surahName }) => surahName)).toContain("الإخلاص");
    expect(first.words.find(({ verse_key }) => verse_key === "112:1")).toMatchObject({
      position: 1,
      transliteration: "qul",
      char_type_name: "word",
    });
    // The cache was read before the download began, so the font can only be there for the second
    // load.
    expect(first.fontUri).toBeUndefined();

    // An empty part occurs in every address, which cuts off the whole network.
    broken = [["", offline]];
    const later = await load(604);
    expect(later).toEqual({ ...first, fontUri: expect.stringMatching(/^data:font\/woff2;base64,d09GMg/) });
  });

  it("is plain text when only the second service answers, and nothing when none does", async () => {
    // An empty list of verses counts as no answer, and the next source is asked.
    broken = [["/api/v4/", () => new Response('{"verses":[]}')]];
    const page = await load(77);
    expect(page.words).toEqual([]);
    expect(page.ayahs[0]).toMatchObject({ surahNumber: 4, numberInSurah: 1 });

    broken.push(["/v1/page/", () => new Response('{"code":404}')]);
    expect(await load(77)).toMatchObject({ words: [], ayahs: [] });
    // Only verses of the first service are written to the cache. A page that came from the second
    // one is asked for again the next time.
    expect(await files.readCached("quran-pages-v2/p77.json")).toBeNull();
  });

  it.each([
    ["an error page", () => new Response("<html>Not here</html>")],
    ["no font", () => new Response("", { status: 404 })],
    ["no connection", offline],
  ])("keeps no font when there is %s at its address", async (_what, answer) => {
    broken = [["/fonts/", answer]];
    await load(5);
    expect(await files.listCached()).toEqual(["quran-pages-v2"]);
  });

  it("makes do with what the service leaves out", () => {
    const word = { text_uthmani: "a", translation: { text: "" }, transliteration: null };
    // An empty translation, a null transliteration and a missing position become undefined, which
    // toEqual treats like a missing field. The verse has no text of its own, so "a" and "b" are
    // joined to "a b".
    const { words, ayahs } = parseByPageVerses([{ verse_key: "2:3", words: [word, { text_uthmani: "b" }] }]);
    expect(words[0]).toEqual({
      text_uthmani: "a",
      code_v1: "",
      line_number: 0,
      char_type_name: "word",
      verse_key: "2:3",
    });
    expect(ayahs).toEqual([{ number: 0, numberInSurah: 3, text: "a b", surahNumber: 2, surahName: "البقرة" }]);
  });
});
