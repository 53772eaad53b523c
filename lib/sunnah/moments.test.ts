/*
 * Runs the moment functions on the real built-in data instead of on fixtures, so a change of
 * wording or order in that data can fail these tests as much as a change of code. The first moment
 * serves as the sample: `ids` searches for it by its text, and the last test turns it into
 * messages, with parts replaced to isolate one section at a time.
 */
import { SUNNAH, SUNNAH_TOPICS } from "@/data/sunnah";
import { inWords, momentMessage, nowMomentId, searchMoments } from "./moments";

const waking = SUNNAH.moments[0];
const ids = (query: string, language: "nl" | "en" | "ar") => searchMoments(query, language)?.map(({ id }) => id);

test("each hour has a moment, and each topic at least one", () => {
  const hours = Array.from({ length: 24 }, (_, hour) => nowMomentId(hour));
  const expected = { sleep: [0, 2, 21], waking: [3, 5], "morning-adhkar": [6, 10], "post-prayer": [11, 15, 19, 20] };
  // These hours, with those of the next line, are the edges of the ranges: 2 still gives sleep and
  // 3 already waking, 20 still post-prayer and 21 sleep again.
  for (const [id, at] of Object.entries(expected)) for (const hour of at) expect(hours[hour]).toBe(id);
  expect([16, 18].map((hour) => hours[hour])).toEqual(["evening-adhkar", "evening-adhkar"]);
  for (const id of hours) expect(SUNNAH.moments.some((moment) => moment.id === id)).toBe(true);
  for (const { key } of SUNNAH_TOPICS) expect(SUNNAH.moments.some(({ cat }) => cat === key)).toBe(true);
});

test("a text that lacks a language is shown in Arabic, an empty one stays empty", () => {
  expect(inWords({ ar: "نص", en: "text" }, "nl")).toBe("نص");
  expect(inWords({ ar: "نص", en: "" }, "en")).toBe("");
  expect(inWords(undefined, "en")).toBe("");
});

test("a search reads Arabic and the user's own language, without marks, and not the sources", () => {
  expect(ids("رحمه", "nl")).toContain("rain");
  expect(ids("WOKE", "en")).toEqual(["waking"]);
  expect(ids("woke up", "nl")).toEqual([]);
  expect(ids("Sahih al-Bukhari", "nl")).toEqual([]);
  // A lengthening stroke and a vowel mark between spaces leave nothing to look for, so the search
  // gives null, which `ids` turns into undefined. That differs from the empty list of a search
  // without results.
  expect(ids(" ـَ ", "ar")).toBeUndefined();
});

test("the message for one's family reads well, with the pronunciation only outside Arabic", () => {
  const message = momentMessage({ ...waking, duas: waking.duas?.slice(0, 1), advice: undefined }, "en");
  expect(message.split("\n")).toEqual([
    "🕌 Upon waking",
    "",
    expect.stringMatching(/^• Sincerity: Allaah returned/),
    "",
    expect.stringMatching(/^• \p{Script=Arabic}/u),
    expect.stringMatching(/^Al-Hamdoe/),
    expect.stringMatching(/^All praise/),
    expect.stringMatching(/^Reflect: Sleep/),
    "(Sahih al-Bukhari)",
    "",
    "Accompanying deeds:",
    ...Array(4).fill(expect.stringMatching(/^ {2}• /)),
    "",
    "— Sunnah Companion, Veltari",
  ]);
  expect(momentMessage(waking, "ar")).not.toMatch(/[a-z]/i);
  // Without sayings their section is an empty string that is still joined: two line breaks before
  // it and two after it make the four.
  expect(momentMessage({ ...waking, duas: [] }, "nl")).toMatch(/telefoon\.\n{4}Bijbehorende daden:/);
});
