/*
 * Keeps what is typed in the form for a child and carries out the saving. Edits change the form,
 * from which the entry is derived anew with the known co-parents. Saving derives it once more,
 * looks for a problem, and then either updates the child or adds it. A new child is linked to an
 * account only after it has been added, so a failed link doesn't cost the child. onSaved runs when
 * the closing message is confirmed.
 */
import { useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { isEnteredBy } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { useBusy } from "@/lib/async/use-jobs";
import { useAuth } from "@/lib/auth/auth-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { noteQuestions } from "@/lib/network/parent-questions";
import { useLinkQuestions } from "@/lib/network/use-link-questions";
import { useEdits } from "@/lib/questionnaire/use-edits";
import { refusalText } from "@/lib/server/refusal-text";
import { trpc } from "@/lib/server/trpc";
import { showAlert } from "@/platform/alert";
import {
  type ChildEntry,
  childFieldsOf,
  entryOf,
  findEntryProblem,
  freeChildId,
  withOnlyCoParent,
} from "./child-entry";
import { otherParentTier } from "./parents";
import { ALREADY_ADDED, type ChildProblem } from "./problems";
import { useNamesake } from "./use-namesake";

type Options = {
  /** The child to change; without one a child is added. */
  child?: Child;
  /** Where the father isn't written into his child's record. */
  isFirstRun: boolean;
  onSaved: () => void;
};

/** The form that adds a child or changes one. */
export function useChildForm({ child, isFirstRun, onSaved }: Options) {
  const { tx } = useTexts();
  const { user } = useAuth();
  const { state, addChild, updateChild } = useAppState();
  const joinNamesake = useNamesake();
  const { askIfRaisedChild } = useLinkQuestions();
  const { busy, run } = useBusy();
  const linking = trpc.links.linkChildByPublicId.useMutation();
  const { data, isLoading, refetch } = trpc.links.coParents.useQuery(undefined, {
    enabled: user !== null,
    refetchOnMount: "always",
  });
  // Until the answer is there the list is empty, and the tier therefore "skip".
  const coParents = data ?? [];

  const { gender, firstName } = state.parentProfile;
  // A profile without a gender counts as a man's, and tierOf passes it on as "man": with two
  // co-parents that gives "choose-required", where the empty string itself would give
  // "choose-optional".
  const isFather = gender === "man" || gender === "";
  const tierOf = (others: typeof coParents) => otherParentTier(isFather ? "man" : gender, others.length);
  const tier = tierOf(coParents);

  const { form, edit } = useEdits(entryOf(child));
  const [publicId, setPublicId] = useState("");
  // An existing child keeps its links as they are in the form; withOnlyCoParent is applied to a
  // new child alone.
  const entryWith = (others: typeof coParents) => (child ? form : withOnlyCoParent(form, isFather, others));
  const entry = entryWith(coParents);
  // Whoever corrects a stepchild doesn't become its father.
  const isParent = !isFirstRun && (!child || isEnteredBy(state.parentProfile, child));

  const tell = ({ title, message }: ChildProblem) => showAlert(tx(...title), tx(...message));

  const handleSave = () =>
    run(async () => {
      // A child without a mother shows to every wife, so whoever is quick waits until it is known whom to choose from.
      const others = isLoading ? ((await refetch()).data ?? []) : coParents;
      // These hide the entry and tier of the render, which may stem from the empty list. For a
      // father of two wives who saves early the outer tier is "skip", the one here
      // "choose-required".
      const [entry, tier] = [entryWith(others), tierOf(others)];
      // Without this a child being changed would be found as its own namesake. For a new child the
      // id is undefined and all stay in.
      const siblings = state.children.filter(({ id }) => id !== child?.id);
      const problem = findEntryProblem(entry, tier, siblings);
      const viewer = { isFather, firstName, id: isParent ? (user?.id ?? null) : null };
      const fields = childFieldsOf(entry, viewer, tier);
      // Three outcomes: a truthy one means the change is done, false ends the save without a
      // message here, and null goes on to the problem that was found.
      const joined = problem === ALREADY_ADDED && child ? await joinNamesake(child, fields) : null;
      if (joined) return tellSaved(tx(...CHANGED));
      if (joined === false) return;
      if (problem) return tell(problem);
      // A correction keeps the name under which the child was added, also when another parent
      // makes it.
      const parentId = child?.parentId || firstName || "parent";
      if (child) {
        await noteTakenAway(child, entry, others);
        await updateChild(child.id, { ...fields, parentId });
        return tellSaved(tx(...CHANGED));
      }
      const id = freeChildId(fields, state.children);
      if (!id || !(await addChild({ id, ...fields, parentId }))) return tell(ALREADY_ADDED);
      const linkProblem = await link();
      tellSaved([tx(...ADDED), linkProblem].filter(Boolean).join("\n\n"));
    });

  /** Whoever takes a parent away isn't asked at once whether that is the parent. */
  async function noteTakenAway(child: Child, { motherChoice, fatherChoice }: ChildEntry, others: typeof coParents) {
    // Goes on only if there was a link and none is chosen now: motherId 7 with choice null is
    // noted, with choice 9 it isn't. "external" is a choice as well, so a father without an
    // account isn't noted either.
    const [spouseId, chosen] = isFather ? [child.motherId, motherChoice] : [child.fatherId, fatherChoice];
    if (spouseId == null || chosen !== null) return;
    const { name = "", wasDivorced } = others.find(({ id }) => id === spouseId) ?? {};
    const answer = { spouseId, name, childId: child.id, isAnswered: true, isFinal: wasDivorced };
    await noteQuestions(user?.id ?? null, [answer]);
  }

  /** Says what went wrong: the child itself has been added by then. */
  async function link(): Promise<string | undefined> {
    const childPublicId = publicId.trim();
    // The question comes only once a number has been filled in. Whoever declines it gets no link
    // and no complaint, just the message that the child was added.
    if (!childPublicId || !(await askIfRaisedChild())) return;
    try {
      await linking.mutateAsync({ childPublicId, relationship: "parent" });
    } catch (error) {
      // Returned rather than thrown, so that handleSave still reports the child as added and puts
      // this text below it.
      return refusalText(error) ?? tx(...NOT_LINKED);
    }
  }

  const tellSaved = (message: string) =>
    showAlert(tx("Opgeslagen", "Saved", "تم الحفظ"), message, [{ text: tx("OK", "OK", "حسنًا"), onPress: onSaved }]);

  return {
    entry,
    change: edit,
    publicId,
    setPublicId,
    coParents,
    isFather,
    tier,
    handleSave,
    busy,
  };
}

export type ChildForm = ReturnType<typeof useChildForm>;

const ADDED = [
  "Kind is toegevoegd, met Gods hulp.",
  "Child has been added, by God's grace.",
  "تم الحفظ بعون الله.",
] as const;

const CHANGED = [
  "De gegevens van het kind zijn bijgewerkt.",
  "The child's details have been updated.",
  "تم تحديث بيانات الطفل.",
] as const;

const NOT_LINKED = [
  "Het kind kon nog niet worden gekoppeld. Dat kan later ook via uw netwerk.",
  "The child couldn't be linked yet. You can also do that later from your network.",
  "تعذّر ربط الطفل الآن. يمكنك ربطه لاحقًا من شبكتك.",
] as const;
