/*
 * Checks what the editors of content and of newsletters send to the server, by turning a stored
 * record into a form and that form into an input. The full page leaves out empty texts, while the
 * copy that is edited from the list sends its six texts even when they are empty. Each table row
 * holds a reason, a record and the expected input, with undefined for a new item. The last test
 * covers the helpers that change one part of a question.
 */
import { type ContentItem, contentFormOf, contentInputOf, copyInputOf, copyOf, hasTitle } from "./content-form";
import { newsletterFormOf, newsletterInputOf, withOption, withQuestion } from "./newsletter-form";

const NO_TEXTS = { titleAr: "", titleEn: "", titleNl: "", contentAr: "", contentEn: "", contentNl: "" };

describe("what the full page sends of an item", () => {
  // Here `published` is true unless the record says false: null and a new item both count as
  // published. A title of one space is sent, but the empty `source` is dropped.
  test.each<[string, object | undefined, object]>([
    ["a new one needs no text", undefined, { type: "article", category: "general", ageRange: "all", published: true }],
    [
      "what an old record lacks gets its default, and a draft stays one",
      { id: 7, type: "", category: null, published: false },
      { type: "article", category: "general", ageRange: "all", published: false },
    ],
    [
      "a theme and a kind that it doesn't offer stay",
      { id: 7, type: "story", category: "opvoeding", ageRange: "3-5", published: null, titleNl: " ", source: "" },
      { type: "story", category: "opvoeding", ageRange: "3-5", published: true, titleNl: " " },
    ],
  ])("%s", (_why, item, sent) => {
    expect(contentInputOf(contentFormOf(item as ContentItem))).toEqual(sent);
  });
});

describe("what the list sends of an item", () => {
  // The default is the other way round here: without `published`, the item is sent as a draft.
  // `toEqual` ignores keys that hold undefined, so the category of a new item may be absent or
  // undefined.
  test.each<[string, object | undefined, object]>([
    ["a new one is a draft without a theme", undefined, { type: "article", ...NO_TEXTS, published: false }],
    [
      "Dutch texts travel along, ages and sources don't",
      { id: 7, type: "dua", category: "salah", ageRange: "3-5", source: "x", titleNl: "Titel", contentNl: "Tekst" },
      { type: "dua", category: "salah", ...NO_TEXTS, titleNl: "Titel", contentNl: "Tekst", published: false },
    ],
  ])("%s", (_why, item, sent) => {
    expect(copyInputOf(copyOf(item as ContentItem))).toEqual(sent);
  });

  test("a title of spaces is none", () => {
    expect([{ titleEn: "  " }, { titleNl: "Titel" }].map((item) => hasTitle({ ...copyOf(), ...item }))).toEqual([
      false,
      true,
    ]);
  });
});

describe("what a newsletter sends", () => {
  // The right answer is the last option, not the first as in a fresh quiz, so a reset to 0 would
  // be noticed.
  const quiz = { type: "quiz" as const, question: "?", options: ["a", "b", "c"], correctIndex: 2 };
  const unknown = { type: "video", url: "x" };

  // The text "none" is no list of elements: it has to become an empty one in the form, which
  // `onlyFilled` then leaves out.
  test.each<[string, object, object]>([
    ["only for whom it is, while all is empty", { interactiveElements: "none" }, { audience: "all" }],
    [
      "its questions as they were, also of a kind that it doesn't know",
      { audience: "specialists", titleNl: "Titel", titleEn: "", interactiveElements: [quiz, unknown] },
      { audience: "specialists", titleNl: "Titel", interactiveElements: [quiz, unknown] },
    ],
  ])("%s", (_why, stored, sent) => {
    // The cast admits records that the type forbids. `id` and `status` must not turn up in the
    // input.
    expect(newsletterInputOf(newsletterFormOf({ id: 1, status: "sent", ...stored } as never))).toEqual(sent);
  });

  test("a question keeps its other options and its right answer", () => {
    // Places count from 0, so place 1 is "b". Both helpers return a new object, which leaves the
    // shared `quiz` unchanged.
    expect(withOption(withQuestion(quiz, "Wie?"), 1, "B")).toEqual({
      type: "quiz",
      question: "Wie?",
      options: ["a", "B", "c"],
      correctIndex: 2,
    });
    expect(withQuestion({ type: "reflection", prompt: "" }, "Hoe?")).toEqual({ type: "reflection", prompt: "Hoe?" });
  });
});
