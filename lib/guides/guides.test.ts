import * as guide from "@/data/guides";
import type { AllahNameEntry, FitrahTrait } from "@/data/guides/types";
import { searchGuide } from "./entries";
import { type Guide, getNamesCount } from "./guide";
import { getText } from "./guide-text";
import { groupMisconceptions } from "./misconceptions";
import { groupTraits, guidanceOf, titledAspects } from "./traits";

const trait = (ar: string, more: Partial<FitrahTrait> = {}): FitrahTrait => ({
  trait: { nl: "", en: "", ar },
  method: "",
  ...more,
});

test.each([
  ["an empty Dutch text gives way to the Arabic one", { nl: "", en: "two", ar: "واحد" }, "واحد"],
  ["what exists in English alone is shown in English", { en: "only" }, "only"],
  ["a list stands on lines of its own", [{ nl: "een" }, "twee"], "een\ntwee"],
  ["a text may lie one level deeper", { text: { nl: "binnen" } }, "binnen"],
  ["what holds no text says nothing", { count: 3, nl: "" }, ""],
  ["nothing says nothing", undefined, ""],
])("%s", (_why, value, expected) => {
  expect(getText(value, "nl")).toBe(expected);
});

test("a branch belongs to the root before it, and begins one only at the start of a phase", () => {
  const names = ["ب. أول", "جذر", " أ. فرع", "إيجابية", "د- ليس فرعًا", "ه."];
  const roots = groupTraits(names.map((name) => trait(name)));
  expect(roots.map(({ position, branches }) => [position, branches.length])).toEqual([
    [0, 0],
    [1, 2],
    [4, 0],
    [5, 0],
  ]);
});

test("a trait's page says everything once, and an aspect without a translation in Arabic", () => {
  const shown = trait("جذر", {
    method: { en: "Core\n\nCalm\n\nAdvice" },
    details: { emotions: "هدوء", patience: "صبر", advice: "نصيحة" },
    details_en: { emotions: "Calm" },
  });
  expect(guidanceOf(shown, "en")).toEqual(["Core", "Advice"]);
  expect(titledAspects(shown, "en").map(({ text }) => text)).toEqual(["Calm", "صبر"]);
});

describe("the search", () => {
  const name = (text: string) => ({ name: text, reason: { nl: "reden" } }) as unknown as AllahNameEntry;
  const small: Guide = {
    FITRAH_GUIDE: { ageGroups: [] },
    NAMES_GUIDE: {
      ...guide.NAMES_GUIDE,
      ageGroups: [
        { ...guide.NAMES_GUIDE.ageGroups[0], names: [name("الرَّحْمَن")] },
        {
          ...guide.NAMES_GUIDE.ageGroups[0],
          names: [],
          groups: [{ group: "مجموعة", names: [name("الرَّحْمَن"), "الحق"] }],
        },
      ],
    },
    UPBRINGING_CONCEPTS: guide.UPBRINGING_CONCEPTS.map((concept) => ({ ...concept, category: "names_of_allah" })),
  };

  test.each([
    ["patience", "en"],
    ["GEDULD ", "nl"],
    ["الصبر", "ar"],
  ] as const)("%s is found among traits, heart actions and concepts", (query, language) => {
    const types = searchGuide(guide, query, language)!.map(({ type }) => type);
    expect([...new Set(types)]).toEqual(expect.arrayContaining(["trait", "heart", "concept"]));
  });

  test.each([
    ["Allah", "nl"],
    ["Quran", "en"],
    ["الصلاه", "ar"],
    ["محبه", "ar"],
  ] as const)("%s is found as people type it", (query, language) => {
    expect(searchGuide(guide, query, language)).not.toEqual([]);
  });

  test("nobody has to type vowel marks, and neither grouped Names nor concepts about the Names are found", () => {
    expect(searchGuide(small, "الرَّحْمَن", "nl")).toHaveLength(1);
    expect(searchGuide(small, "الرحمن", "nl")).toHaveLength(1);
    expect(searchGuide(small, "geduld", "nl")).toEqual([]);
    expect(searchGuide(small, "  ", "nl")).toBeNull();
    expect(small.NAMES_GUIDE.ageGroups.map(getNamesCount)).toEqual([1, 2]);
  });
});

test("misconceptions stand by age, then those that the server files otherwise", () => {
  const groups = groupMisconceptions([
    { id: 1 },
    { id: 2, age_group: "التهيئة للبلوغ (١٢–١٤ سنة)" },
    { id: 3, age_group: "الفطرة (0-7 سنوات)" },
    { id: 4, age_group: "الفطرة (٠–٧ سنوات)" },
    { id: 5, age_group: "" },
  ]);
  expect(groups.map(({ isKnown, items }) => [isKnown, items.map(({ id }) => id)])).toEqual([
    [true, [4]],
    [true, [2]],
    [false, [1, 5]],
    [false, [3]],
  ]);
});
