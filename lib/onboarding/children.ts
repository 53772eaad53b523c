import { childIdFrom } from "@/lib/app-state/child-id";
import type { Child } from "@/lib/app-state/types";
import { freeChildId } from "@/lib/children/child-entry";
import { ALREADY_ADDED, type ChildProblem, NAME_MISSING } from "@/lib/children/problems";

export const MAX_CHILDREN = 20;

/** A child as entered here: the parent fills in the rest later. */
export type ChildEntry = Pick<Child, "name" | "birthDate">;

const idOf = (child: ChildEntry) => childIdFrom(child.name, child.birthDate);
const includes = (children: ChildEntry[], child: ChildEntry) => children.some((other) => idOf(other) === idOf(child));

/** The entered children that the family's record doesn't hold yet. */
export const withoutKnown = (entered: ChildEntry[], known: Child[]) =>
  entered.filter((child) => !includes(known, child));

/** Why this child can't join the others; null when it can. */
export function findChildProblem(child: ChildEntry, others: ChildEntry[]): ChildProblem | null {
  if (!child.name.trim()) return NAME_MISSING;
  if (others.length >= MAX_CHILDREN)
    return {
      title: ["Fout", "Error", "خطأ"],
      message: [
        "U kunt maximaal 20 kinderen toevoegen",
        "You can add up to 20 children",
        "يمكنك إضافة 20 طفلاً كحد أقصى",
      ],
    };
  return includes(others, child) ? ALREADY_ADDED : null;
}

export const buildChild = (entry: ChildEntry, parentFirstName: string, known: Child[] = []): Child => ({
  id: freeChildId(entry, known) ?? idOf(entry),
  name: entry.name.trim(),
  birthDate: entry.birthDate,
  gender: "",
  profileCompleted: false,
  laterInvullen: false,
  parentId: parentFirstName.trim() || "parent",
});
