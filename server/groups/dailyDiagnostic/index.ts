import { z } from "zod";
import type { Texts } from "@/lib/i18n/tx";
import type { Group, Samples } from "../../group";
import { partnersOf } from "../../partnerships";
import type { Account, Records } from "../../records";
import { refusalFor } from "../../refusal";
import { dateBefore, daysBefore } from "../../sample-people";
import { signedInProcedure } from "../../trpc";
import { reviewedDays } from "../links/profile-procedures";
import { dailyCards, dayInput, isPresent, requireCards } from "./day";
import { answerIn, answersWith, questionsFor } from "./questions";

const answer = z.object({ category: z.string(), label: z.string(), tone: z.string() });

const ANSWERED: Texts = [
  "U hebt de vragen van vandaag al beantwoord.",
  "You have answered today's questions already.",
  "أجبت عن أسئلة اليوم من قبل.",
];
const UNFIT: Texts = [
  "Deze antwoorden horen niet bij de vragen van vandaag.",
  "These answers don't go with today's questions.",
  "هذه الإجابات لا توافق أسئلة اليوم.",
];

const categoriesOf = (answers: { category: string }[]) => answers.map(({ category }) => category);

/** About whom of the family an account can be asked. */
function familyOf(records: Records, account: Account): string[] {
  const { parentProfile, children = [] } = records.profiles[account.id] ?? {};
  const isMarried = parentProfile?.maritalStatus === "getrouwd" || partnersOf(records, account).length > 0;
  return [...(isMarried ? ["marriage"] : []), ...(children.length > 0 ? ["children"] : [])];
}

const procedures = {
  getToday: signedInProcedure.input(dayInput).query(({ ctx: { records, account }, input: { lang, date } }) => {
    requireCards(records, account);
    const answers = reviewedDays(records, account).find((day) => day.date === date)?.answers;
    const family = answers ? categoriesOf(answers) : familyOf(records, account);
    return {
      date,
      questions: questionsFor(date, lang, family, account.gender === "man"),
      answers: answers?.map((given) => answerIn(lang, given) ?? given) ?? null,
      source: "generated",
    };
  }),

  /** A day is answered once. */
  submitAnswers: signedInProcedure
    .input(z.object({ date: z.iso.date(), answers: z.array(answer) }))
    .mutation(({ ctx: { service, records, account }, input: { date, answers } }) => {
      requireCards(records, account);
      const days = reviewedDays(records, account);
      if (days.some((day) => day.date === date)) throw refusalFor(account, ANSWERED);
      // The family may have changed since they were asked.
      const questions = questionsFor(date, account.language, categoriesOf(answers));
      const known = answers.map((given) => answerIn(account.language, given));
      const isWhole = questions.every(({ category }, place) => known[place]?.category === category);
      if (!isPresent(date, service.now()) || !isWhole || answers.length !== questions.length) {
        throw refusalFor(account, UNFIT);
      }
      days.unshift({ date, answers: known.filter((given) => given !== null), questions });
    }),
};

/** Of some the spouse finds a week of answers and ticked tips; the first wife has answered today, too. */
function addSamples({ records, people, language, now }: Samples) {
  const answerDays = (account: Account, from: number, to: number, option: (daysAgo: number) => number) => {
    for (let daysAgo = to; daysAgo >= from; daysAgo--) {
      const date = dateBefore(now, daysAgo);
      const answers = answersWith(date, language, option(daysAgo));
      reviewedDays(records, account).unshift({ date, answers, questions: questionsFor(date, language) });
    }
    records.profiles[account.id].dailyTipCompletions = [3, 2, 1].map((daysAgo) => ({
      date: dateBefore(now, daysAgo),
      tipId: "parent_praise",
      completedAt: daysBefore(now, daysAgo).toISOString(),
    }));
  };
  answerDays(people.mother, 1, 7, (daysAgo) => (daysAgo === 3 ? 1 : 0));
  answerDays(people.husband, 1, 7, (daysAgo) => daysAgo % 2);
  answerDays(people.firstWife, 0, 6, (daysAgo) => daysAgo % 3);
  answerDays(people.secondWife, 4, 5, () => 2);
  dailyCards(records, people.admin).off = true;
}

export const dailyDiagnostic = { procedures, addSamples } satisfies Group;
