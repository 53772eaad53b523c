import { useBusy } from "@/lib/async/use-jobs";
import { asTyped } from "@/lib/i18n/as-typed";
import { trpc } from "@/lib/server/trpc";
import type { AdminFamily, AdminSpecialist } from "./records";

/** The families that a supervisor looks after now. */
export const assignedFamilies = (specialists: AdminSpecialist[], specialistId: number): Set<number> =>
  new Set(
    specialists
      .find(({ id }) => id === specialistId)
      ?.assignments?.filter(({ status }) => status === "active")
      .map(({ familyId }) => familyId),
  );

/** Those that the search lets through, the assigned ones first. */
export function orderFamilies(families: AdminFamily[], typed: string, assigned: Set<number>): AdminFamily[] {
  const text = asTyped(typed.trim());
  const found = families.filter(({ name, inviteCode }) =>
    [name, inviteCode].some((known) => asTyped(String(known ?? "")).includes(text)),
  );
  return [...found.filter(({ id }) => assigned.has(id)), ...found.filter(({ id }) => !assigned.has(id))];
}

/** Entrusts a family to a supervisor, or takes it back. One change at a time, until the list shows it. */
export function useAssigning(specialistId: number) {
  const utils = trpc.useUtils();
  const { busy, run } = useBusy();
  const onSuccess = () => utils.admin.specialists.refetch();
  const assign = trpc.admin.assignFamily.useMutation({ onSuccess });
  const unassign = trpc.admin.unassignFamily.useMutation({ onSuccess });

  const toggle = (familyId: number, isAssigned: boolean) =>
    run(async () => {
      const change = isAssigned ? unassign : assign;
      // What fails leaves the family as it is shown.
      await change.mutateAsync({ specialistId, familyId }).catch(() => {});
    });
  return { busy, toggle };
}
