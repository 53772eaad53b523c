import { isSameChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { displayName } from "../../accounts";
import { partnersOf } from "../../partnerships";
import { type Account, nextId, type Records } from "../../records";
import { familyOf } from "../family/procedures";
import { childrenOf, isRaising, parentsOf } from "../links/children";
import { type Assignment, assignments, isSpecialist, type Plan, plans } from "./records";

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
  return describeFamily(records, head.id, parents);
}

function describeFamily(records: Records, id: number, parents: Account[]): Family {
  const [head] = parents;
  const children: Child[] = [];
  for (const child of entriesBy(records, parents)) {
    if (child.publicId && !children.some((other) => isOne(other, child))) children.push(child);
  }
  return { id, name: head.lastName || displayName(head), parents, children };
}

const entriesBy = (records: Records, parents: Account[]) => parents.flatMap((parent) => childrenOf(records, parent));

/** Both parents may have entered a child, so that it has two codes. */
export const isOne = (one: Child, other: Child) => one.publicId === other.publicId || isSameChild(one, other);

/** Every family of the service, also that of a parent who raises children alone. */
export const allFamilies = (records: Records): Family[] =>
  records.accounts
    .flatMap(({ id }) => findFamily(records, id) ?? [])
    .filter(({ parents, children }) => children.length > 0 || familyOf(records, parents[0]));

/** A child's number everywhere in the service: that of its public code, "K0012-20150312". */
export const childNumber = ({ publicId }: Pick<Child, "publicId">) =>
  Number.parseInt(publicId?.slice(1) ?? "", 10) || 0;

/** Whether an account may read what a supervisor writes for the parents of a plan's child. */
export const mayReadNotes = (records: Records, account: Account, { childId, childNumbers = [childId] }: Plan) =>
  entriesBy(records, records.accounts).some(
    (child) => childNumbers.includes(childNumber(child)) && isRaising(records, account, child),
  );

/** None for who is no supervisor any more, and none of parents who have gone. */
export const assignmentsOf = (records: Records, specialist: Account, status: Assignment["status"]) =>
  assignments(records).flatMap((assignment) => {
    const isMeant = assignment.specialistId === specialist.id && assignment.status === status;
    const parent = records.accounts.find(({ id }) => id === assignment.parentId);
    return isMeant && parent && isSpecialist(specialist) ? { assignment, parent } : [];
  });

export type EntrustedFamily = Family & { assignment: Assignment };

/** The families that are entrusted to a supervisor now, each as far as it is. */
export function familiesOf(records: Records, specialist: Account): EntrustedFamily[] {
  const active = assignmentsOf(records, specialist, "active");
  const numbers = new Set(active.map(({ parent }) => familyNumberOf(records, parent)));
  return [...numbers].flatMap((number) => {
    const family = findFamily(records, number);
    const own = active.filter(({ parent }) => family?.parents.includes(parent));
    if (!family || own.length === 0) return [];
    const entrusted = own.map(({ parent }) => parent);
    return { ...entrustedPart(records, family, entrusted), assignment: own[0].assignment };
  });
}

/** Of who joined the family later only those who raise its children belong to it, and nobody whom they bring. */
function entrustedPart(records: Records, family: Family, entrusted: Account[]): Family {
  const joined = family.parents.filter((parent) => !entrusted.includes(parent));
  if (joined.length === 0) return family;
  const isOf = (people: Account[], { publicId = "" }: Child) =>
    parentsOf(records, publicId).some((parent) => people.includes(parent));
  const { children } = describeFamily(records, family.id, entrusted);
  const own = children.filter((child) => isOf(entrusted, child) || !isOf(joined, child));
  const parents = family.parents.filter(
    (parent) => entrusted.includes(parent) || own.some((child) => isRaising(records, parent, child)),
  );
  return { ...describeFamily(records, family.id, parents), children: own };
}

/** Entrusts parents to a supervisor, each by themselves: so they stay, whoever joins their family or leaves it. */
export function entrust(
  records: Records,
  specialistId: number,
  parents: Account[],
  { assignedAt, expertise, assignmentNotes }: Pick<Assignment, "assignedAt" | "expertise" | "assignmentNotes">,
) {
  const all = assignments(records);
  for (const { id: parentId } of parents) {
    const known = all.find((each) => each.specialistId === specialistId && each.parentId === parentId);
    if (known) known.status = "active";
    else {
      const of = { specialistId, parentId, status: "active" } as const;
      all.push({ id: nextId(all), ...of, expertise, assignmentNotes, assignedAt });
    }
  }
}

/** By what numbers a child goes in its family, where both parents entered it. */
export const numbersOf = (records: Records, { parents }: Family, child: Child): number[] =>
  entriesBy(records, parents)
    .filter((other) => isOne(other, child))
    .map(childNumber);

/** A plan goes with its child, whichever parent keeps that. */
const isPlanOf = (records: Records, { childId, childNumbers = [childId] }: Plan, family: Family) =>
  family.children.some((child) => numbersOf(records, family, child).some((number) => childNumbers.includes(number)));

/** A supervisor's own plans, of families that are still entrusted to them. */
export const plansOf = (records: Records, specialist: Account, families: Family[] = familiesOf(records, specialist)) =>
  plans(records)
    .filter(({ specialistId }) => specialistId === specialist.id)
    .filter((plan) => families.some((family) => isPlanOf(records, plan, family)))
    .sort((one, other) => other.id - one.id);
