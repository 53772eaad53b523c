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

/** Whether a spouse is a child's other parent. This phone asks it once, and a no once more where it begins to count. */
type Question = {
  spouseId: number;
  name: string;
  childId: string;
  isAnswered?: boolean;
  /** The spouse had no say in the child by then, so a no was their last word. */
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
export type ParentQuestion = {
  spouseId: number;
  name: string;
  children: Child[];
  /** Whoever isn't theirs is lost to that spouse. */
  isFinal: boolean;
  /** The user has had other spouses, whose children may be among these. */
  hasOthers: boolean;
};

/**
 * A marriage makes nobody a parent. It gives a spouse a say in children without a second parent for as long as it lasts,
 * unless she is one of several wives. So whoever has entered such children is asked, as soon as they have a spouse here,
 * which of them are that spouse's, too. While the spouse has a say, a no changes nothing; where they have none, it is
 * asked once more, and holds until they have one again.
 */
export function useParentQuestions() {
  const { state, userId, updateChild } = useAppState();
  const { children, parentProfile } = state;
  const isFather = parentProfile.gender === "man";
  const open = children.filter((child) => isEnteredBy(parentProfile, child) && lacksOtherParent(child, isFather));
  const partners = usePartners();
  const spouses = (partners ?? []).filter(({ confirmed }) => confirmed);
  const hasSay = (spouseId: number) =>
    !partners || (spouses.some(({ id }) => id === spouseId) && (!isFather || spouses.length === 1));

  const noted = useStored(QUESTIONS_KEY, parseQuestions);
  const latestIn = (questions: Question[], spouseId: number, child: Child) =>
    questions.findLast((question) => isAbout(question, spouseId, child));
  const arising = spouses.flatMap(({ id, name }) =>
    open.flatMap((child): Question[] => {
      if (!noted) return [];
      const latest = latestIn(noted, id, child);
      const isOver = latest?.isFinal && hasSay(id);
      return latest && !isOver ? [] : [{ spouseId: id, name, childId: child.id, isAnswered: isOver }];
    }),
  );
  const noteArising = useEffectEvent(() => {
    noteQuestions(userId, arising).catch(() => {});
  });
  const count = arising.length;
  useEffect(() => {
    if (count > 0) noteArising();
  }, [count]);

  const all = [...(noted ?? []), ...arising];
  const asked = all.filter(({ spouseId }, place) => all.findIndex((other) => other.spouseId === spouseId) === place);

  /** What is still to be said of a spouse: in passing, or for good. */
  function questionAbout({ spouseId, name }: Pick<Question, "spouseId" | "name">, isFinal: boolean) {
    const children = open.filter((child) => {
      const latest = latestIn(all, spouseId, child);
      return latest && !(isFinal ? latest.isFinal : latest.isAnswered);
    });
    const question: ParentQuestion = { spouseId, name, children, isFinal, hasOthers: asked.length > 1 };
    return children.length > 0 ? question : undefined;
  }

  const note = ({ spouseId, name, children }: ParentQuestion, isFinal: boolean) =>
    noteQuestions(
      userId,
      children.map(({ id }) => ({ spouseId, name, childId: id, isAnswered: true, isFinal })),
    );

  return {
    question: asked.map((spouse) => questionAbout(spouse, !hasSay(spouse.spouseId))).find(Boolean),

    /** `theirs` are the ids of the children who are that spouse's. */
    async answer(question: ParentQuestion, theirs: string[]) {
      const { spouseId } = question;
      await Promise.all(
        theirs.map((id) => updateChild(id, isFather ? { motherId: spouseId } : { fatherId: spouseId })),
      );
      await note(question, !hasSay(spouseId));
    },

    /** For who is about to end a marriage. */
    lastQuestionAbout: ({ id: spouseId, name }: PartnerLink) => questionAbout({ spouseId, name }, true),

    /** What was said before a marriage ended is the last word, once it has. */
    async noteEnd({ id: spouseId, name }: PartnerLink) {
      const question = questionAbout({ spouseId, name }, true);
      if (question) await note(question, true).catch(() => {});
    },

    /** The children whom the user follows only for as long as they are married to that spouse, who doesn't name them. */
    lostWithout: (spouseId: number) =>
      children.filter((child) => {
        const [own, other] = isFather ? [child.fatherId, child.motherId] : [child.motherId, child.fatherId];
        return !isEnteredBy(parentProfile, child) && own !== userId && (other ?? spouseId) === spouseId;
      }),
  };
}
