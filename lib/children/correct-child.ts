import { childIdFrom } from "@/lib/app-state/child-id";
import { isSameChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { childProfileNumber } from "./child";

/** What a parent corrects; what they leave empty stays as it was, but for the gender. */
export type Correction = Pick<Child, "name" | "birthDate" | "gender">;

/**
 * The changes that make the correction, or null when the child would then be the same as a brother or sister. The id
 * follows the name and birth date, unless a brother or sister has it already. The child's own account stays the same.
 */
export function correctionOf(child: Child, wanted: Correction, siblings: Child[], parentName: string) {
  const name = wanted.name.trim() || child.name;
  const birthDate = wanted.birthDate || child.birthDate;
  const others = siblings.filter(({ id }) => id !== child.id);
  if (others.some((other) => isSameChild(other, { ...child, name, birthDate }))) return null;
  const id = childIdFrom(name, birthDate);
  return {
    id: others.some((other) => other.id === id || other.joinedIds?.includes(id)) ? child.id : id,
    name,
    birthDate,
    gender: wanted.gender,
    profileCompleted: true,
    laterInvullen: false,
    parentId: child.parentId || parentName || "parent",
    profileNumber: childProfileNumber(child),
  } satisfies Partial<Child>;
}
