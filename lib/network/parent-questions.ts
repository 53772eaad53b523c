import { useEffect, useEffectEvent } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild, isEnteredBy } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { updateOwn } from "@/lib/store/own-data";
import { parseRecords } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import type { PartnerLink } from "./types";
import { usePartners } from "./use-partners";

const QUESTIONS_KEY = "@parent_questions";

/** Whether a spouse is a child's other parent. This phone asks it once, and a no once more as the marriage ends. */
type Question = {
  spouseId: number;
  name: string;
  childId: string;
  isAnswered?: boolean;
  /** By then the user was told what a no means. */
  isFinal?: boolean;
};

const parseQuestions = (text: string | null) => parseRecords<Question>(text);

/** Also for an answer that was given elsewhere. */
export const noteQuestions = (accountId: number | null, questions: Question[]) =>
  updateOwn(accountId ?? 0, QUESTIONS_KEY, (text) => JSON.stringify([...parseQuestions(text), ...questions]));

const isAbout = ({ spouseId, childId }: Question, spouse: number, child: Child) =>
  spouseId === spouse && findChild([child], childId) !== undefined;

const lacksOtherParent = (child: Child, isFather: boolean) =>
  isFather ? child.motherId == null : child.fatherId == null && !child.externalFatherName;

/** A spouse, and the children of whom the user can say that they are that spouse's, too. */
type ParentQuestion = {
  spouseId: number;
  name: string;
  children: Child[];
  /** With the marriage, that spouse's say in whoever isn't theirs ends. */
  isFinal: boolean;
  /** The user has had other spouses, whose children may be among these. */
  hasOthers: boolean;
};

export type ParentQuestions = ReturnType<typeof useParentQuestions>;

/**
 * A marriage makes nobody a parent, and gives a say only while it lasts. So whoever has entered children without a
 * second parent is asked, as soon as they have a spouse here, which of them are that spouse's, too. A no changes nothing
 * before the marriage ends. So it is asked again then: by `isEnding` before the user ends it, or else afterwards.
 */
export function useParentQuestions(isEnding = false) {
  const { state, userId, updateChild } = useAppState();
  const { children, parentProfile } = state;
  const isFather = parentProfile.gender === "man";
  const open = children.filter((child) => isEnteredBy(parentProfile, child) && lacksOtherParent(child, isFather));
  const partners = usePartners();
  const spouses = (partners ?? []).filter(({ confirmed }) => confirmed);

  const noted = useStored(QUESTIONS_KEY, parseQuestions);
  const arising = spouses.flatMap(({ id, name }) =>
    open
      .filter((child) => noted && !noted.some((question) => isAbout(question, id, child)))
      .map((child): Question => ({ spouseId: id, name, childId: child.id })),
  );
  const noteArising = useEffectEvent(() => {
    noteQuestions(userId, arising).catch(() => {});
  });
  const count = arising.length;
  useEffect(() => {
    if (count > 0) noteArising();
  }, [count]);

  const all = [...(noted ?? []), ...arising];
  const hasLeft = (spouseId: number) => partners !== undefined && !spouses.some(({ id }) => id === spouseId);
  const isOpen = (child: Child, spouseId: number, isFinal: boolean) => {
    const latest = all.findLast((question) => isAbout(question, spouseId, child));
    return latest !== undefined && !(isFinal ? latest.isFinal : latest.isAnswered);
  };
  const asked = all.filter(({ spouseId }, place) => all.findIndex((other) => other.spouseId === spouseId) === place);
  const questions = asked
    .map(({ spouseId, name }): ParentQuestion => {
      const isFinal = isEnding || hasLeft(spouseId);
      const children = open.filter((child) => isOpen(child, spouseId, isFinal));
      return { spouseId, name, children, isFinal, hasOthers: asked.length > 1 };
    })
    .filter((question) => question.children.length > 0);

  /** `theirs` are the ids of the children who are that spouse's. */
  async function answer({ spouseId, name, children: asked, isFinal }: ParentQuestion, theirs: string[]) {
    await Promise.all(theirs.map((id) => updateChild(id, isFather ? { motherId: spouseId } : { fatherId: spouseId })));
    await noteQuestions(
      userId,
      asked.map(({ id }) => ({ spouseId, name, childId: id, isAnswered: true, isFinal })),
    );
  }

  /** The marriage goes on after all: what was said as it was about to end is asked again once it does. */
  const reopen = ({ id: spouseId, name }: PartnerLink) =>
    noteQuestions(
      userId,
      open
        .filter((child) => !isOpen(child, spouseId, true))
        .map((child) => ({ spouseId, name, childId: child.id, isAnswered: true })),
    ).catch(() => {});

  /** The children whom the user follows only for as long as they are married to that spouse, who doesn't name them. */
  const lostWithout = (spouseId: number) =>
    children.filter((child) => {
      const [own, other] = isFather ? [child.fatherId, child.motherId] : [child.motherId, child.fatherId];
      return !isEnteredBy(parentProfile, child) && own !== userId && (other ?? spouseId) === spouseId;
    });
  return { questions, answer, reopen, lostWithout };
}
