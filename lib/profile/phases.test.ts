import { getPHASES, type ProfileQuestion } from "@/lib/profile/phases";

const ALL_KNOWN = { gender: true, maritalStatus: true, birthDate: true };

const questionsIn = (language: string, gender: string) =>
  getPHASES(language, gender).flatMap<ProfileQuestion>((phase) => phase.questions);

const question = (language: string, gender: string, key: string) =>
  questionsIn(language, gender).find((candidate) => candidate.key === key)!;

const optionLabel = (language: string, gender: string, key: string, value: string) =>
  question(language, gender, key).options!.find((option) => option.value === value)!.label;

describe.each([
  ["nl", /^[^\u0600-\u06FF]+$/],
  ["en", /^[^\u0600-\u06FF]+$/],
  ["ar", /^[^A-Za-z]+$/],
])("the texts in %s", (language, ownScript) => {
  test.each(["man", "vrouw", ""])("every question and option can be read and told apart (gender %j)", (gender) => {
    for (const { key, label, hint = label, options = [] } of questionsIn(language, gender)) {
      const labels = options.map((option) => option.label);
      for (const text of [label, hint, ...labels]) expect(`${key}: ${text}`).toMatch(/: \S/);
      for (const text of [label, hint, ...labels]) expect(text).toMatch(ownScript);
      expect(new Set(labels).size).toBe(options.length);
      expect(new Set(options.map((option) => option.value)).size).toBe(options.length);
    }
  });
});

describe("form of address", () => {
  test.each([
    ["nl", "man", "Weduwnaar"],
    ["nl", "vrouw", "Weduwe"],
    ["nl", "", "Weduwe/Weduwnaar"],
    ["en", "vrouw", "Widow"],
    ["ar", "vrouw", "أرملة"],
  ])("a widowed parent in %s of gender %j is called %s", (language, gender, label) => {
    expect(optionLabel(language, gender, "maritalStatus", "weduwe_weduwnaar")).toBe(label);
  });

  test.each([
    ["man", "زوجتك", "أنا متعب"],
    ["vrouw", "زوجك", "أنا متعبة"],
    ["", "الزوج/الزوجة", "أنا متعب"],
  ])("Arabic speaks to gender %j of %s, and lets it say %s", (gender, spouse, tired) => {
    expect(question("ar", gender, "feelingAboutPartner").label).toContain(spouse);
    expect(optionLabel("ar", gender, "feelingAboutParenting", "moe")).toBe(tired);
  });
});

test("a code reads as the answer to its own question", () => {
  const labels = ["prayer", "fajr", "teacherContact"].map((key) => optionLabel("en", "man", key, "nooit"));
  expect(labels).toEqual(["None", "No", "Never"]);
});

test("when all basic answers are known, the first phase is about the parenting method", () => {
  expect(getPHASES("nl", "man")[0].title).toBe("Basisgegevens");
  expect(getPHASES("nl", "man", { ...ALL_KNOWN, birthDate: false })[0].title).toBe("Basisgegevens");
  expect(getPHASES("nl", "man", ALL_KNOWN)[0].title).toBe("Uw opvoedmethode");
});
