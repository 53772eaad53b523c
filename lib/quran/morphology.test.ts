/*
 * Checks how the grammar of a word is read from its tags: first one segment, then the pattern of a
 * numbered verb form, then the root and lemma of a whole word. The functions keep no state, so a
 * case is just an input and what must come out.
 */
import { analyzeSegment, analyzeWord, verbFormLabel } from "./morphology";

test("a verb has its tense, person and form", () => {
  expect(analyzeSegment(["عَلَّمَ", "V", "PERF|3MS|VF:2|ROOT:علم|LEM:عَلَّمَ"])).toEqual({
    form: "عَلَّمَ",
    kind: "فعل",
    details: ["ماض", "غائب", "مذكر", "مفرد"],
    root: "علم",
    lemma: "عَلَّمَ",
    verbForm: "فَعَّلَ",
    isAffix: false,
  });
});

test.each([
  ["first of a particle, a kind", ["إِنَّ", "P", "ACC|LEM:إِنّ"], "حرف نصب", []],
  ["later, a case", ["صِرَٰطَ", "N", "ROOT:صرط|M|ACC"], "اسم", ["مذكر", "منصوب"]],
  ["the article", ["ٱل", "P", "DET|PREF"], "ال", ["بادئة"]],
  ["a plural, not a preposition", ["نَا", "N", "PRON|SUFF|1P"], "ضمير", ["لاحقة", "متكلم", "جمع"]],
  ["a mood", ["يَلِدْ", "V", "IMPF|3MS|MOOD:JUS"], "فعل", ["مضارع", "غائب", "مذكر", "مفرد", "مجزوم"]],
  ["no tags, and none that is known", ["س", "X", null], "حرف جر", []],
] as const)("a tag reads by its place: %s", (_why, [form, kind, features], expectedKind, details) => {
  expect(analyzeSegment([form, kind, features])).toMatchObject({ kind: expectedKind, details });
});

// The number less one is the place in a list, so "0", "1.5" and "two" look at -1, 0.5 and NaN and
// find nothing. A root of four letters chooses the shorter list.
test.each([
  ["4", "زلزل", "افْعَلَلَّ"],
  ["5", "زلزل", undefined],
  ["11", "حمر", "افْعالَّ"],
  ["12", "حمر", undefined],
  ["0", "حمر", undefined],
  ["1.5", "حمر", undefined],
  ["two", undefined, undefined],
])("verb form %s of the root %s", (number, root, pattern) => {
  expect(verbFormLabel(number, root)).toBe(pattern);
});

test("a word has the root and lemma of its stem, or else of the part with a root", () => {
  const prefix = ["وَ", "P", "CONJ|PREF|LEM:و"] as const;
  expect(analyzeWord([[...prefix], ["رَبِّ", "N", "ROOT:ربب|LEM:رَبّ"]])).toMatchObject({ root: "ربب", lemma: "رَبّ" });
  // The first part is no affix and so counts as the stem, but it has no lemma. Both values then
  // come from the part with a root, although that one is a prefix.
  const withoutLemma = analyzeWord([
    ["هُوَ", "N", "PRON"],
    ["بِ", "P", "PREF|ROOT:ربب|LEM:رَبّ"],
  ]);
  expect(withoutLemma).toMatchObject({ root: "ربب", lemma: "رَبّ" });
});
