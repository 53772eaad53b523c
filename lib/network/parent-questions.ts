import { useEffect, useEffectEvent } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild, isEnteredBy } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { updateOwn } from "@/lib/store/own-data";
import { parseList } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { usePartners } from "./use-partners";

const QUESTIONS_KEY = "@parent_questions";

/** Whether a spouse is a child's other parent. Once it is answered, this phone doesn't ask it again. */
type Question = { spouseId: number; name: string; childId: string; isAnswered?: boolean };

const parseQuestions = (text: string | null) => parseList<Question>(text);

const note = (accountId: number | null, questions: Question[]) =>
  updateOwn(accountId ?? 0, QUESTIONS_KEY, (text) => JSON.stringify([...parseQuestions(text), ...questions]));

const isAbout = ({ spouseId, childId }: Question, spouse: number, child: Child) =>
  spouseId === spouse && findChild([child], childId) !== undefined;

const lacksOtherParent = (child: Child, isFather: boolean) =>
  isFather ? child.motherId == null : child.fatherId == null && !child.externalFatherName;

/** A spouse, and the children of whom the user can say that they are that spouse's, too. */
type ParentQuestion = { spouseId: number; name: string; children: Child[] };

export type ParentQuestions = ReturnType<typeof useParentQuestions>;

/**
 * A marriage makes nobody a parent, and gives a say only while it lasts. So whoever has entered children without a
 * second parent is asked, as soon as they have a spouse here, which of them are that spouse's, too. What isn't answered
 * by then is still asked when that spouse has left.
 */
export function useParentQuestions() {
  const { state, userId, updateChild } = useAppState();
  const { children, parentProfile } = state;
  const isFather = parentProfile.gender === "man";
  const open = children.filter((child) => isEnteredBy(parentProfile, child) && lacksOtherParent(child, isFather));
  const spouses = (usePartners() ?? []).filter(({ confirmed }) => confirmed);

  const noted = useStored(QUESTIONS_KEY, parseQuestions);
  const arising = spouses.flatMap(({ id, name }) =>
    open
      .filter((child) => noted && !noted.some((question) => isAbout(question, id, child)))
      .map((child): Question => ({ spouseId: id, name, childId: child.id })),
  );
  const noteArising = useEffectEvent(() => {
    note(userId, arising).catch(() => {});
  });
  const count = arising.length;
  useEffect(() => {
    if (count > 0) noteArising();
  }, [count]);

  const all = [...(noted ?? []), ...arising];
  const isLeft = (child: Child, spouseId: number) => {
    const about = all.filter((question) => isAbout(question, spouseId, child));
    return about.length > 0 && !about.some(({ isAnswered }) => isAnswered);
  };
  const questions = all
    .filter(({ spouseId }, place) => all.findIndex((other) => other.spouseId === spouseId) === place)
    .map(({ spouseId, name }): ParentQuestion => {
      return { spouseId, name, children: open.filter((child) => isLeft(child, spouseId)) };
    })
    .filter((question) => question.children.length > 0);

  /** `theirs` are the ids of the children who are that spouse's. */
  async function answer({ spouseId, name, children: asked }: ParentQuestion, theirs: string[]) {
    await Promise.all(theirs.map((id) => updateChild(id, isFather ? { motherId: spouseId } : { fatherId: spouseId })));
    await note(
      userId,
      asked.map(({ id }) => ({ spouseId, name, childId: id, isAnswered: true })),
    );
  }
  return { questions, answer };
}
