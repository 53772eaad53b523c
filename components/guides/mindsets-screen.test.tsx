/*
 * Checks the mindsets at three levels: which translations the screen asks of the server, what the
 * text functions fall back on when a language is missing, and whether the development server knows
 * each evidence. The list of mindsets is reordered for the whole file, but keeps its first item,
 * on which the tests lean.
 */
import { screen } from "@testing-library/react-native";
import { mindsets } from "@/data/guides/mindsets";
import type { Mindset } from "@/data/guides/types";
import { builtInText, mindsetSummary, mindsetTitle } from "@/lib/guides/mindsets";
import MindsetsScreen from "@/screens/(tabs)/mindsets";
import { startLocalServer } from "@/server/testing";
import { openScreen, press } from "@/tests/screen";

/** The stations stand last, where a list without a height draws nothing: here they come first. */
jest.mock("@/data/guides/mindsets", () => {
  // Fetched inside the factory because Jest lifts the mock above the imports, and with
  // requireActual because a plain require would lead back to the mock.
  const { mindsets } = jest.requireActual<typeof import("@/data/guides/mindsets")>("@/data/guides/mindsets");
  // The first item keeps its place and the rest is turned round: a, b, c, d becomes a, d, c, b.
  // Since others is a new array, reversing it leaves the real list as it was.
  const [first, ...others] = mindsets;
  return { mindsets: [first, ...others.reverse()] };
});

test("a card asks for its evidence alone, once in each language, and a station for nothing", async () => {
  const server = await startLocalServer();
  // A function, so that it reads the requests at the moment of the check; other calls to the
  // server are filtered out.
  const asked = () =>
    server.controls.received.filter(({ name }) => name === "translate.translateTexts").map(({ input }) => input);
  await openScreen(<MindsetsScreen />, { route: "/mindsets", language: "nl", server });
  await press(/Opvoeden is aanbidding/);
  screen.getByText(/telt dat voor hem als liefdadigheid/);
  await press(/Manzilah: Gedenken/);
  await press(/Opvoeden is aanbidding/);
  // The first card was pressed twice and a station once, yet there is a single request with a
  // single text. A repeated request, or one for the station, would make the list longer.
  expect(asked()).toEqual([
    {
      texts: [mindsets[0].evidence],
      targetLang: "nl",
      context: "Islamic parenting education - Mindsets and principles",
      category: "mindsets",
    },
  ]);
});

test("where a language is missing, each screen has its own way out", () => {
  // A copy, so the shared first mindset stays whole for the other tests.
  const sparse = { ...mindsets[0], titleNL: "", titleEN: "", descriptionEN: "", principleEN: "" } as Mindset;
  expect([mindsetTitle(sparse, "nl"), mindsetTitle(mindsets[0], "ar")]).toEqual(["", "التربية عبادة"]);
  // The way out differs by field: an English description falls back on the Dutch one, an English
  // principle on the field without a language.
  expect(builtInText(sparse, "description", "en")).toBe(sparse.descriptionNL);
  expect(builtInText(sparse, "principle", "en")).toBe(sparse.principle);
  expect(mindsetSummary(sparse, "en")).toMatchObject({ title: sparse.title, principle: sparse.principle });
  expect(mindsetSummary(sparse, "nl").title).toBe(sparse.title);
});

test("every evidence that the app has in Arabic alone has a true translation on the development server", async () => {
  const { TRANSLATIONS } = await import("@/server/groups/translate/translations");
  // Compared as whole strings, so a single changed character in an evidence counts as unknown.
  const known = TRANSLATIONS.map(({ ar }) => ar);
  // Mindsets without evidence are passed over. Comparing ids with an empty list makes a failure
  // name the ones that lack a translation.
  expect(mindsets.filter(({ evidence }) => evidence && !known.includes(evidence)).map(({ id }) => id)).toEqual([]);
});
