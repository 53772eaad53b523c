/*
 * Follows runs of translations through mocked translators: how texts are sliced, when a run is
 * repeated, what is remembered and what the shared state says is under way. Fake timers let a test
 * step through the pause between attempts without waiting for it.
 */
import type { Language } from "@/lib/i18n/tx";
import { createContentTranslations, knownTranslation } from "./content-translations";

/**
 * Each list starts with the same texts, so `texts(46)` holds one more than `texts(45)`, and
 * `texts(3)` nothing new.
 */
const texts = (count: number) => Array.from({ length: count }, (_, place) => `نص ${place}`);
const inDutch = async (slice: string[]) => ({ translations: slice.map((text) => `nl ${text}`) });

const translationIn =
  ({ state }: ReturnType<typeof createContentTranslations>) =>
  (text: string, language: Language) =>
    knownTranslation(state.get().known, text, language);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("45 texts go out as 20, 20 and 5, one call after the other, and none of them again", async () => {
  const translate = jest.fn(inDutch);
  const translations = createContentTranslations(translate);
  const run = translations.fetch("card", texts(45), "nl");
  translations.fetch("card", texts(45), "nl");
  // `fetch` runs up to its first `await` at once, so the first slice is already out here. The
  // second `fetch` has the same key, texts and language, and returns without a call.
  expect(translate).toHaveBeenCalledTimes(1);
  expect(translations.state.get().translating).toEqual({ nl: "card" });
  await run;
  expect(translate.mock.calls.map(([slice]) => slice.length)).toEqual([20, 20, 5]);
  expect([translationIn(translations)("نص 44", "nl"), translationIn(translations)("نص 44", "en")]).toEqual([
    "nl نص 44",
    undefined,
  ]);
  // `toEqual` ignores keys that are undefined, which is what an ended run leaves under its
  // language.
  expect(translations.state.get().translating).toEqual({});

  await translations.fetch("other card", texts(46), "nl");
  await translations.fetch("card", texts(3), "ar");
  // Past the first three calls there is only one: 45 of the 46 texts were known, and Arabic is
  // never sent for translation.
  expect(translate.mock.calls.slice(3)).toEqual([[["نص 45"], "nl"]]);
});

test("a run that fails halfway leaves nothing behind, and starts all over a second later", async () => {
  // The first slice succeeds and the second fails; later calls fall back to `inDutch`. With 21
  // texts an attempt takes two slices, hence four calls over two attempts.
  const translate = jest.fn(inDutch).mockImplementationOnce(inDutch).mockRejectedValueOnce(new Error("offline"));
  const onFailure = jest.fn();
  const translations = createContentTranslations(translate, { attempts: 2, onFailure });
  const run = translations.fetch("card", texts(21), "nl");
  await jest.advanceTimersByTimeAsync(999);
  expect(onFailure.mock.calls).toEqual([[expect.any(Error), "card", 1]]);
  // The first slice had come, but a run stores its findings only after its last slice.
  expect(translationIn(translations)("نص 0", "nl")).toBeUndefined();
  await jest.advanceTimersByTimeAsync(1);
  await run;
  expect(translate).toHaveBeenCalledTimes(4);
  expect(translationIn(translations)("نص 20", "nl")).toBe("nl نص 20");
});

test("after the last attempt the next opening asks anew; a text without a translation isn't asked for again", async () => {
  // `{}` has no list of translations, so the only attempt fails and nothing is stored. The next
  // answer has one translation for two texts: the second is stored as "", which counts as known,
  // so the third `fetch` makes no call.
  const translate = jest
    .fn()
    .mockResolvedValueOnce({})
    .mockResolvedValue({ translations: ["one"] });
  const translations = createContentTranslations(translate);
  await translations.fetch("card", ["أ", "ب", "", undefined], "en");
  expect(translationIn(translations)("أ", "en")).toBeUndefined();
  await translations.fetch("card", ["أ", "ب"], "en");
  await translations.fetch("card", ["أ", "ب"], "en");
  expect([
    translationIn(translations)("أ", "en"),
    translationIn(translations)("ب", "en"),
    translate.mock.calls.length,
  ]).toEqual(["one", "", 2]);
});

test("after a change of language the former run ends without hiding that the present one is under way", async () => {
  const answers: (() => void)[] = [];
  const translate = () =>
    new Promise<{ translations: string[] }>((resolve) => answers.push(() => resolve({ translations: ["one"] })));
  const translations = createContentTranslations(translate);
  const former = translations.fetch("chapter", ["أ"], "nl");
  translations.fetch("chapter", ["أ"], "en");
  // Answers the Dutch run only; the English one stays open. Each language has its own entry in
  // `translating`, so the end of one leaves the other's in place.
  answers[0]();
  await former;
  expect(translations.state.get().translating).toEqual({ en: "chapter" });
});
