import { isOpen } from "./changes";
import { idsOf, withNewIds } from "./child-ids";
import type { AppState, Child, ChildEnvironment } from "./types";

type Family = Partial<Pick<AppState, "children" | "environments" | "issues" | "actionPlans">>;

/** What is filled in, and where nothing is, what the other one has. */
const filledFrom = <T extends object>(item: T, other: T): T => {
  const filled = Object.entries(item).filter(([, value]) => !isOpen(value));
  return { ...item, ...other, ...Object.fromEntries(filled) };
};

function joinedChild(kept: Child, gone: Child): Child {
  const { id, name, publicId, formerIds, formerNames, profileNumber } = kept;
  // Whom another parent names in an entry of their own says nothing about this one.
  const other = kept.parentId === gone.parentId ? gone : kept;
  const { motherId, motherName } = kept.motherId != null ? kept : other;
  const { fatherId, externalFatherName } = kept.fatherId != null || kept.externalFatherName ? kept : other;
  const joinedIds = [...(kept.joinedIds ?? []), ...idsOf(gone), ...(gone.joinedIds ?? [])];
  return {
    ...filledFrom(kept, gone),
    ...{ id, name, publicId, formerIds, formerNames, profileNumber },
    ...{ motherId, motherName, fatherId, externalFatherName },
    laterInvullen: kept.laterInvullen && gone.laterInvullen,
    joinedIds: [...new Set(joinedIds)],
  };
}

/** The record with two entries of one child as one. All that was written about either stands with the one that is kept. */
export function withJoined<T extends Family>(record: T, keptId: string, goneId: string): T {
  const find = (wanted: string) => record.children?.find(({ id }) => id === wanted);
  const [kept, gone] = [find(keptId), find(goneId)];
  if (!kept || !gone || kept === gone) return record;
  const { environments, ...rest } = withNewIds(record, { [goneId]: keptId });
  return {
    ...rest,
    environments: environments && withOneFor(keptId, environments),
    children: record.children?.flatMap((child) => {
      if (child === gone) return [];
      return child === kept ? joinedChild(kept, gone) : child;
    }),
  } as T;
}

/** Two parents may both have told of a child's surroundings. */
function withOneFor(id: string, environments: ChildEnvironment[]): ChildEnvironment[] {
  const [own, other] = environments.filter(({ childId }) => childId === id);
  if (!other) return environments;
  return environments.flatMap((each) => (each === own ? filledFrom(own, other) : each === other ? [] : each));
}

/** The children with whom other entries were joined, on this phone or another one, by the ids of those. */
export const joinsIn = (children: Child[]): Map<string, Child> =>
  new Map(children.flatMap((child) => (child.joinedIds ?? []).map((id) => [id, child])));

/** A record that still has such entries, because its phone hadn't heard of it. */
export function withJoins<T extends Family>(record: T, joins: Map<string, Child>): T {
  let joined = record;
  for (const { id } of record.children ?? []) {
    const child = joins.get(id);
    if (!child) continue;
    const kept = joined.children?.find(
      (own) => own.id !== id && idsOf(own).some((each) => idsOf(child).includes(each)),
    );
    joined = kept ? withJoined(joined, kept.id, id) : withNewIds(joined, { [id]: child.id });
  }
  return joined;
}
