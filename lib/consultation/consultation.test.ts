/*
 * Drives a consultation from the first story to the plan without a server. A script gives one
 * answer per request mode and records what was asked, kept and told, while the tests call the same
 * handlers in different orders and read the shared state afterwards. Besides the plain course they
 * cover going back, the limit on questions, failed requests, and answers that arrive after the
 * talk they belong to has ended.
 */
import type { ChildIssue } from "@/lib/app-state/types";
import { type Consulting, createConsultation, type FinishedConsultation } from "./consultation";
import { firstQuestionIn, nextQuestionIn } from "./questions";

test.each([
  ["a text", ["Wat gebeurt er dan?"], "Wat gebeurt er dan?"],
  ["what is too short is passed over", ["Hoe?", { vraag: "Sinds wanneer is dit zo?" }], "Sinds wanneer is dit zo?"],
  ["a record without a known name", [{ q1: "Hoe vaak gebeurt dat?" }], "Hoe vaak gebeurt dat?"],
  ["nothing usable", ["", {}, null], undefined],
  ["no list", "Wat gebeurt er dan?", undefined],
])("first question: %s", (_what, questions, first) => {
  expect(firstQuestionIn(questions)).toBe(first);
});

// A bare text or a record will do. Where nothing usable comes out, handleNext ends the questions.
test("a next question goes by fewer names", () => {
  expect(nextQuestionIn({ text: "En daarna?" })).toBe("En daarna?");
  expect(nextQuestionIn("Ja of")).toBeUndefined();
  expect(nextQuestionIn(undefined)).toBeUndefined();
});

/** Answers as the test has written down; "late" ones wait until the test lets them come. */
function script(answers: Record<string, unknown>) {
  const asked: Record<string, unknown>[] = [];
  const kept: FinishedConsultation[] = [];
  const told: string[] = [];
  const waiting: (() => void)[] = [];
  const consulting: Consulting = {
    async ask(question) {
      // Recorded before any waiting or failing, so the counts include requests that never get an
      // answer.
      asked.push(question);
      // Looked at only when a request begins: switching it off later doesn't release those already
      // waiting, which takes arrive().
      if (waits.now) await new Promise<void>((resume) => waiting.push(resume));
      const answer = answers[question.mode];
      // A mode that the script leaves out acts as a lost connection.
      if (!answer) throw new Error("No connection");
      return answer as Record<string, unknown>;
    },
    keepPlan: async (finished) => void kept.push(finished),
    tell: (problem) => told.push(problem),
    limitReached: "Maximum vragen bereikt",
  };
  const waits = { now: false };
  // The answers are handed out as the same object that ask reads, so a test can change them in the
  // middle of a talk. Each arrive() releases the request that has waited longest.
  return { answers, asked, kept, told, consulting, waits, arrive: () => waiting.shift()?.() };
}

const STORY = "Ze wil niet slapen";
const QUESTION = { questions: ["Sinds wanneer is dat?"] };
const settled = () => new Promise((resume) => setTimeout(resume, 0));

/**
 * Where the talk stands afterwards depends on the script: at the first question, still at the
 * story after a failure, or at the plan when the list of questions was empty.
 */
async function untilFirstQuestion(server: ReturnType<typeof script>) {
  const talk = createConsultation();
  talk.open();
  talk.describe(STORY);
  await talk.handleGenerateQuestions(server.consulting);
  return talk;
}

test("from a worry over questions and a cause to a plan", async () => {
  const server = script({
    questions: QUESTION,
    check_root_cause: { nextQuestion: { question: "Wat doet u dan?" } },
    plan: { plan: "## Rust" },
  });
  const talk = await untilFirstQuestion(server);
  // Two characters, one fewer than an answer needs, so handleNext returns without a request and
  // only the one for the first question is counted.
  talk.answer("ja");
  await talk.handleNext(server.consulting);
  expect(server.asked).toHaveLength(1);

  talk.answer("Een maand");
  await talk.handleNext(server.consulting);
  talk.answer("Voorlezen");
  // The first check brought a second question; from here on the same request names a cause, which
  // ends the questions with the index still at 1.
  server.answers.check_root_cause = { rootCauseFound: true, rootCause: "Onrust" };
  await talk.handleNext(server.consulting);
  expect(talk.state.get()).toMatchObject({ index: 1, isDiagnosed: true, rootCause: "Onrust" });

  await talk.handleSubmit(server.consulting);
  const analyticalQA = [
    { question: "Sinds wanneer is dat?", answer: "Een maand" },
    { question: "Wat doet u dan?", answer: "Voorlezen" },
  ];
  expect(server.kept).toEqual([{ description: STORY, treatmentPlan: "## Rust", analyticalQA, reopened: null }]);
  expect(talk.state.get()).toMatchObject({ stage: "result", plan: "## Rust", busy: false });
});

test("whoever goes back to an earlier question comes forward through those that are there", async () => {
  const server = script({ questions: QUESTION, check_root_cause: { nextQuestion: "Wat doet u dan?" } });
  const talk = await untilFirstQuestion(server);
  talk.answer("Een maand");
  await talk.handleNext(server.consulting);
  talk.handleBack();
  // Back at index 0 of two questions, this only moves the index. The two requests are the one for
  // the first question and the single check.
  await talk.handleNext(server.consulting);
  expect(talk.state.get()).toMatchObject({ index: 1, questions: { length: 2 } });
  expect(server.asked).toHaveLength(2);
});

test("after ten questions there is a plan, whether or not a cause was found", async () => {
  const server = script({ questions: QUESTION, check_root_cause: { nextQuestion: "En wat nog meer?" } });
  const talk = await untilFirstQuestion(server);
  // The first nine rounds each add a question, from one up to ten. In the tenth the limit is
  // reached, so the offered next question is ignored and, without a cause, the limit text takes
  // its place.
  for (let answered = 0; answered < 10; answered++) {
    expect(talk.state.get().isDiagnosed).toBe(false);
    talk.answer("Dat weet ik niet");
    await talk.handleNext(server.consulting);
  }
  expect(talk.state.get()).toMatchObject({
    isDiagnosed: true,
    rootCause: "Maximum vragen bereikt",
    questions: { length: 10 },
  });
});

describe("when the server gives no answer", () => {
  test("the first question can be asked for again, and no plan is ordered instead", async () => {
    const server = script({});
    const talk = await untilFirstQuestion(server);
    expect(server.told).toEqual(["noQuestion"]);
    // A failed request must not be taken for an empty list of questions, which would go straight
    // on to a plan and make a second request.
    expect(server.asked).toHaveLength(1);
    expect(talk.state.get()).toMatchObject({ stage: "describe", description: STORY, busy: false });

    server.answers.questions = QUESTION;
    await talk.handleGenerateQuestions(server.consulting);
    expect(talk.state.get().stage).toBe("questions");
  });

  // The first row makes the request itself fail; in the second an answer comes, but its plan is
  // blank once trimmed. Both end in the same message.
  test.each([
    ["no connection", undefined],
    ["an answer without a text", { plan: "  " }],
  ])("%s stores no plan and keeps the answers", async (_why, plan) => {
    const server = script({ questions: QUESTION, plan });
    const talk = await untilFirstQuestion(server);
    talk.answer("Een maand");
    // The questions end here, without a word.
    await talk.handleNext(server.consulting);
    await talk.handleSubmit(server.consulting);
    expect([server.told, server.kept]).toEqual([["noPlan"], []]);
    expect(talk.state.get()).toMatchObject({ stage: "questions", answers: ["Een maand"], rootCause: null });

    // The failure cleared the busy flag and left the answers, so the same talk can simply be
    // submitted again.
    server.answers.plan = { plan: "## Rust" };
    await talk.handleSubmit(server.consulting);
    expect(server.kept).toHaveLength(1);
  });
});

// handleGenerateQuestions orders the plan itself here. It has to clear the busy flag first, since
// handleSubmit returns at once while that is set.
test("without a first question the plan comes at once", async () => {
  const server = script({ questions: { questions: [] }, plan: { plan: "## Rust" } });
  const talk = await untilFirstQuestion(server);
  expect(server.kept).toMatchObject([{ analyticalQA: [] }]);
  expect(talk.state.get().stage).toBe("result");
});

test("a late next question doesn't land in the talk that was begun anew from another story", async () => {
  const server = script({ questions: QUESTION, check_root_cause: { nextQuestion: "Wat doet u dan?" } });
  const talk = await untilFirstQuestion(server);
  talk.answer("Een maand");
  // Only the check is held back. Waiting is switched off again before the new story is sent, so
  // the new first question overtakes the old answer.
  server.waits.now = true;
  const late = talk.handleNext(server.consulting);
  // At index 0 this goes back to the story. The talk keeps its number until new questions are
  // asked for, and it is that step which makes the late answer count as outdated.
  talk.handleBack();
  talk.describe("Hij jokt");
  server.waits.now = false;
  server.answers.questions = { questions: ["Tegen wie jokt hij?"] };
  await talk.handleGenerateQuestions(server.consulting);
  server.arrive();
  await late;
  expect(talk.state.get()).toMatchObject({ questions: ["Tegen wie jokt hij?"], answers: [""], checking: false });
});

test("a new worry typed over an old one is asked about anew", async () => {
  const server = script({ questions: QUESTION, check_root_cause: { rootCauseFound: true, rootCause: "Onrust" } });
  const talk = await untilFirstQuestion(server);
  talk.answer("Een maand");
  await talk.handleNext(server.consulting);
  // Typing another story clears nothing by itself; the cause and the old answers go when questions
  // are generated anew.
  talk.handleBack();
  talk.describe("Hij jokt");
  await talk.handleGenerateQuestions(server.consulting);
  expect(talk.state.get()).toMatchObject({ answers: [""], isDiagnosed: false, rootCause: null });
});

test("a late plan doesn't land in the issue that was opened meanwhile", async () => {
  const server = script({ questions: QUESTION, plan: { plan: "## Rust" } });
  const talk = await untilFirstQuestion(server);
  server.waits.now = true;
  const request = talk.handleSubmit(server.consulting);
  await settled();
  const other = { id: "2", description: "Hij jokt" } as ChildIssue;
  // Starts a new talk with a clean state, which is why busy is false although the old request is
  // still waiting.
  talk.handleReopenIssue(other);
  server.arrive();
  await request;
  // handleSubmit checks the talk before it keeps the plan, so an outdated one is neither stored
  // nor shown.
  expect(server.kept).toEqual([]);
  expect(talk.state.get()).toMatchObject({ stage: "describe", description: "Hij jokt", reopened: other, busy: false });
});
