import { z } from "zod";
import { signedInEndpoint } from "../../endpoint";
import { languages } from "./texts";
import { TREATMENT } from "./treatment-texts";

const question = {
  childName: z.string(),
  childAge: z.string(),
  childGender: z.string(),
  yearKey: z.string(),
  weekInYear: z.number().int().min(0).max(52),
  issue: z.string().refine((text) => text.trim() !== "", "must not be empty"),
  language: languages,
  environment: z.looseObject({ childId: z.string() }).nullable(),
  parentProfile: z.record(z.string(), z.unknown()),
};

/** A consultation goes from its first question over some more to a cause, and from there to a plan. */
export const treatment = signedInEndpoint(
  "POST /api/advice/treatment",
  z.discriminatedUnion("mode", [
    z.object({ ...question, mode: z.literal("questions") }),
    z.object({
      ...question,
      mode: z.literal("check_root_cause"),
      currentQuestions: z.array(z.string()).min(1),
      currentAnswers: z.array(z.string()),
    }),
    z.object({
      ...question,
      mode: z.literal("plan"),
      analyticalQA: z.array(z.object({ question: z.string(), answer: z.string() })),
    }),
  ]),
  ({ input }) => {
    const { questions, cause, plan } = TREATMENT[input.language];
    if (input.mode === "questions") return { questions };
    if (input.mode === "plan") return { plan };
    const next = questions[input.currentQuestions.length];
    return next ? { rootCauseFound: false, nextQuestion: next } : { rootCauseFound: true, rootCause: cause };
  },
);
