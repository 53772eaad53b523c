import { useEffect, useEffectEvent } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { childKey } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { useAuth } from "@/lib/auth/auth-provider";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { isRecord, parseStored } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { updateItem } from "@/platform/store";

type Spouse = { id: number; name: string };

/** Whether a former spouse is a child's other parent, whom nobody has named. */
type ParentQuestion = { spouse: Spouse; child: string };

/** The spouses whom this phone last knew of, and what is still to be asked about former ones. */
type Marriages = { spouses: Spouse[]; questions: ParentQuestion[] };

const spousesKey = (accountId: number) => `@spouses_${accountId}` as const;

function parseMarriages(text: string | null): Marriages {
  const stored = parseStored<Marriages>(text);
  return isRecord(stored) ? stored : { spouses: [], questions: [] };
}

const lacksOtherParent = (child: Child, isFather: boolean) =>
  isFather ? child.motherId == null : child.fatherId == null && !child.externalFatherName;

/** What is known once the present spouses are: the end of a marriage raises questions, a new marriage settles them. */
function withSpouses({ spouses, questions }: Marriages, present: Spouse[], open: Child[]): Marriages {
  const isMarried = ({ id }: Spouse) => present.some((spouse) => spouse.id === id);
  const former = spouses.filter((spouse) => !isMarried(spouse));
  const raised = former.flatMap((spouse) => open.map((child) => ({ spouse, child: childKey(child) })));
  return { spouses: present, questions: [...questions.filter(({ spouse }) => !isMarried(spouse)), ...raised] };
}

/**
 * After a marriage only a child's parents still follow it. So whoever has a child without a second parent is asked
 * whether the former spouse is that parent. Gives the first question, if there is one.
 */
export function useParentQuestion() {
  const { user } = useAuth();
  const { state, updateChild } = useAppState();
  const accountId = user?.id ?? 0;
  const key = spousesKey(accountId);
  const isFather = state.parentProfile.gender === "man";
  const open = state.children.filter((child) => lacksOtherParent(child, isFather));
  const { data, isFetchedAfterMount, isSuccess } = trpc.links.listPartners.useQuery(undefined, {
    ...useLive(),
    enabled: user !== null,
  });
  const marriages = useStored(key, parseMarriages);

  const change = (to: (known: Marriages) => Marriages) =>
    updateItem(key, (text) => JSON.stringify(to(parseMarriages(text))));
  const follow = useEffectEvent((partners: NonNullable<typeof data>) => {
    const present = partners.filter(({ confirmed }) => confirmed).map(({ id, name }) => ({ id, name }));
    change((known) => withSpouses(known, present, open)).catch(() => {});
  });
  // An answer that was kept from before may name somebody who has gone since.
  const current = isSuccess && isFetchedAfterMount ? data : undefined;
  useEffect(() => {
    if (accountId && current) follow(current);
  }, [accountId, current]);

  const findOpen = ({ child }: ParentQuestion) => open.find((each) => childKey(each) === child);
  const question = marriages?.questions.find(findOpen);
  const child = question && findOpen(question);
  if (!question || !child) return null;

  const { spouse } = question;
  const answer = async (isParent: boolean) => {
    if (isParent) await updateChild(child.id, isFather ? { motherId: spouse.id } : { fatherId: spouse.id });
    const isAnswered = (each: ParentQuestion) => each.spouse.id === spouse.id && each.child === question.child;
    await change((known) => ({ ...known, questions: known.questions.filter((each) => !isAnswered(each)) }));
  };
  return { spouse, child, isFather, answer };
}
