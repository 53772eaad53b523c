import { type Child, defaultParentProfile, type ParentProfile } from "@/lib/app-state/types";
import { answersAtStart, countAnswers, knownAtStart, unansweredQuestions } from "@/lib/profile/answers";
import { getPHASES } from "@/lib/profile/phases";
import { visible } from "@/lib/questionnaire/questions";

const profile = (answers: Partial<ParentProfile>): ParentProfile => ({ ...defaultParentProfile, ...answers });

const phasesFor = (answers: ParentProfile) => getPHASES("nl", answers.gender, knownAtStart(answers));

const questionsOf = (phaseId: string, answers: ParentProfile) =>
  visible(phasesFor(answers).find((phase) => phase.id === phaseId)!.questions, answers).map((question) => question.key);

describe("the questionnaire follows the answers", () => {
  test.each([
    ["married with children", { gender: "man", maritalStatus: "getrouwd" }, 13],
    ["married without children", { gender: "man", maritalStatus: "getrouwd", hasNoChildren: true }, 12],
    ["a widow with children", { gender: "vrouw", maritalStatus: "weduwe_weduwnaar" }, 12],
    ["a single woman without children", { gender: "vrouw", maritalStatus: "alleenstaand", hasNoChildren: true }, 11],
    ["a parent whose gender leaves a step without questions", { gender: "anders", maritalStatus: "gescheiden" }, 12],
  ])("%s", (_who, answers, steps) => {
    expect(visible(phasesFor(profile(answers)), profile(answers))).toHaveLength(steps);
  });

  test.each([
    [
      "basis",
      "only what was unknown is asked",
      { gender: "man" },
      ["maritalStatus", "previousMethodology", "birthDate"],
    ],
    ["hijab", "a mother is asked about herself", { gender: "vrouw" }, ["hijab"]],
    ["hijab", "a man about his wife, also before he said that he is married", { gender: "man" }, ["hijabPartner"]],
    ["onderwijs", "home schooling has no school to ask about", { schoolType: "thuisonderwijs" }, ["schoolType"]],
    [
      "onderwijs",
      "without contact there is nothing to tell about it",
      { teacherContact: "nooit" },
      ["schoolType", "schoolTypeDetails", "teacherContact"],
    ],
    ["instanties", "no children, no question about their treatment", { hasNoChildren: true }, ["psychologist"]],
    ["gezinskunde", "own words ask for no follow-up", { familyScience: "een beetje" }, ["familyScience"]],
    [
      "band",
      "a couple without children is not asked how they discuss them",
      { maritalStatus: "getrouwd", hasNoChildren: true },
      ["partnerRelationQuality", "partnerParentingAgreement"],
    ],
  ])("%s: %s", (phaseId, _why, answers, keys) => {
    expect(questionsOf(phaseId, profile(answers))).toEqual(keys);
  });

  test("a child that was added or removed later outweighs the answer whether there are any", () => {
    const child = { id: "sara_20190403" } as Child;
    expect(answersAtStart(profile({ hasNoChildren: true }), [child]).hasNoChildren).toBe(false);
    expect(answersAtStart(profile({ hasNoChildren: false }), []).hasNoChildren).toBe(true);
  });
});

describe("what is still open", () => {
  test("spaces are no answer to an open question, and a hidden question is never missing", () => {
    const answers = profile({ knowledgeSource: [], obligatoryKnowledge: "nee", knowledgeMedia: "  " });
    const knowledge = phasesFor(answers).find((phase) => phase.id === "kennis")!;
    expect(unansweredQuestions(knowledge, answers)).toEqual([
      "knowledgeSource",
      "knowledgeWithScholars",
      "knowledgeMedia",
    ]);
  });

  test("an answer that hides questions takes them out of the count", () => {
    const school = profile({ schoolType: "regulier", teacherContact: "zelden", teacherContactDetails: "kort" });
    const home = { ...school, schoolType: "thuisonderwijs" };
    const [atSchool, atHome] = [school, home].map((answers) => countAnswers(phasesFor(answers), answers));
    expect(atSchool.total - atHome.total).toBe(3);
    expect([atSchool.answered, atHome.answered]).toEqual([3, 1]);
  });
});
