/*
 * Checks which questions about a child's surroundings are asked, and how the stored answers are
 * read back. Both parts start from a full set of empty answers and fill in only what matters.
 */
import type { ChildEnvironment } from "@/lib/app-state/types";
import { answersOf, describeSurroundings, getEnvQuestions } from "@/lib/children/environment";
import { openQuestions, visible } from "@/lib/questionnaire/questions";

const NO_ANSWERS = answersOf(undefined);

test("who is taught at home isn't asked about school; own words about the schooling ask for it", () => {
  const openFor = (education: string) => {
    const answers = { ...NO_ANSWERS, education };
    return openQuestions(visible(getEnvQuestions("nl"), answers), answers);
  };
  // Nothing is answered, so all 30 are open. Home schooling takes away two: the question just
  // answered and the hidden one about details.
  expect(openFor("")).toHaveLength(30);
  expect(openFor("thuisonderwijs")).toHaveLength(28);
  expect(openFor("thuisonderwijs")).not.toContain("educationDetails");
  // Only the exact value "thuisonderwijs" hides the details.
  expect(openFor("Thuisonderwijs, deels")).toContain("educationDetails");
});

test("answers are read back in the reader's language, each as its own question means it", () => {
  // "te_jong" has a different label under each question, "regulier" is no option for friends and
  // so stays as typed, and an answer of only spaces counts as none.
  const environment: ChildEnvironment = {
    ...NO_ANSWERS,
    childId: "noor_20180722",
    completed: true,
    bondWithAllaah: "te_jong",
    prayerStatus: "te_jong",
    friends: "regulier",
    hobbies: "Zwemmen met opa",
    goodHabits: "   ",
  };
  expect(describeSurroundings(environment, "en")).toEqual([
    { id: "social", title: "Social analysis", lines: [{ key: "friends", label: "Friends", answer: "regulier" }] },
    {
      id: "bond_allah",
      title: "Bond with Allaah",
      lines: [
        { key: "bondWithAllaah", label: "Bond with Allaah", answer: "Still too young to be aware of this" },
        { key: "prayerStatus", label: "Prayer", answer: "Still too young to pray" },
      ],
    },
    {
      id: "interests",
      title: "Interests & Habits",
      lines: [{ key: "hobbies", label: "Hobbies", answer: "Zwemmen met opa" }],
    },
  ]);
});
