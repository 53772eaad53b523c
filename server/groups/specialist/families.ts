import { isSameChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { displayName } from "../../accounts";
import { partnersOf } from "../../partnerships";
import type { Account, Records } from "../../records";
import { Refusal } from "../../refusal";
import { familyOf } from "../family/procedures";
import { parentsOf, sharedChildren } from "../links/children";
import { assignments, isSpecialist, type Plan, plans } from "./records";

/** A father with his wives, or a parent who raises children alone: under the number that `family.list` gives. */
export type Family = { id: number; name: string; parents: Account[]; children: Child[] };

/** Of a woman with a husband her family goes by him. */
export function familyNumberOf(records: Records, account: Account): number {
  const [husband] = account.gender === "man" ? [] : partnersOf(records, account);
  return husband?.id ?? account.id;
}

export function findFamily(records: Records, familyId: number): Family | null {
  const head = records.accounts.find(({ id }) => id === familyId);
  if (!head || familyNumberOf(records, head) !== head.id) return null;
  const parents = head.gender === "man" ? [head, ...partnersOf(records, head)] : [head];
  const children: Child[] = [];
  for (const child of parents.flatMap(({ id }) => records.profiles[id]?.children ?? [])) {
    // Both parents may have entered it, so that it has two codes.
    const isListed = children.some((other) => other.publicId === child.publicId || isSameChild(other, child));
    if (child.publicId && !isListed) children.push(child);
  }
  return { id: head.id, name: head.lastName || displayName(head), parents, children };
}

/** Every family of the service, also that of a parent who raises children alone. */
export const allFamilies = (records: Records): Family[] =>
  records.accounts
    .flatMap(({ id }) => findFamily(records, id) ?? [])
    .filter(({ parents, children }) => children.length > 0 || familyOf(records, parents[0]));

/** Of a co-wife's children a wife reads nothing: her husband may keep them to himself. */
export function isParentOf(records: Records, account: Account, familyId: number, number: number): boolean {
  const parents = findFamily(records, familyId)?.parents ?? [];
  if (!parents.includes(account)) return false;
  const [head] = parents;
  const own = records.profiles[account.id]?.children ?? [];
  // A phone can't give a child the code of another one, and the husband's record says whose each of his children is.
  return (
    account === head ||
    own.some((child) => childNumber(child) === number && parentsOf(records, child.publicId!).includes(account)) ||
    sharedChildren(records, head, account).some((child) => childNumber(child) === number)
  );
}

/** A child's number everywhere in the service: that of its public code, "K0012-20150312". */
export const childNumber = ({ publicId }: Pick<Child, "publicId">) =>
  Number.parseInt(publicId?.slice(1) ?? "", 10) || 0;

/** None for who is no supervisor any more. */
export const assignmentsOf = (records: Records, account: Account, status: "pending" | "active") =>
  assignments(records).filter(
    (assignment) => assignment.specialistId === account.id && assignment.status === status && isSpecialist(account),
  );

/** The families that are entrusted to a supervisor now. */
export const familiesOf = (records: Records, specialist: Account): Family[] =>
  assignmentsOf(records, specialist, "active").flatMap(({ familyId }) => findFamily(records, familyId) ?? []);

export const notFound = () => new Refusal(404, "not_found");

export function familyFor(records: Records, specialist: Account, familyId: number): Family {
  const family = familiesOf(records, specialist).find(({ id }) => id === familyId);
  if (!family) throw notFound();
  return family;
}

/** A supervisor's own plans, of families that are still entrusted to them. */
export const plansOf = (records: Records, specialist: Account): Plan[] => {
  const families = new Set(familiesOf(records, specialist).map(({ id }) => id));
  return plans(records)
    .filter(({ specialistId, familyId }) => specialistId === specialist.id && families.has(familyId))
    .sort((one, other) => other.id - one.id);
};

export function planFor(records: Records, specialist: Account, planId: number): Plan {
  const plan = plansOf(records, specialist).find(({ id }) => id === planId);
  if (!plan) throw notFound();
  return plan;
}
