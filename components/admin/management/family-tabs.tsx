/*
 * Lists families and children for management and lets either be deleted. A press on a card's
 * action asks a question first, and the mutation runs only after a yes. When it succeeds, both
 * lists are invalidated, so they are read again from the server rather than edited locally. The
 * tabs share the question and the reload through two small hooks and draw their rows with
 * `Entries` and `EntryCard`.
 */
import { View } from "react-native";
import { Hint, Text } from "@/components/ui/text";
import { childAgeText } from "@/lib/admin/child-age";
import type { AdminChild, AdminFamily } from "@/lib/admin/records";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { trpc } from "@/lib/server/trpc";
import { Entries } from "./entries";
import { Counters, EntryCard } from "./entry-card";

/** With a family go its children, and so both lists change. */
function useReload() {
  // Hooks must run during render, so the utilities are taken here and the returned function can be
  // called later, from `onSuccess`. It returns the combined promise, which keeps the mutation
  // pending until both invalidations have settled.
  const { admin } = trpc.useUtils();
  return () => Promise.all([admin.families.invalidate(), admin.children.invalidate()]);
}

/**
 * Fixes the title, button and destructive look, so that callers give just the message and await
 * the answer.
 */
function useDeletionQuestion() {
  const confirm = useConfirm();
  return (message: string) => confirm({ title: "Verwijderen", message, action: "Verwijderen", destructive: true });
}

export function FamiliesTab() {
  const families = trpc.admin.families.useQuery();
  const confirm = useDeletionQuestion();
  const deletion = trpc.admin.deleteFamily.useMutation({ onSuccess: useReload() });

  // The question warns that children and messages go too. The mutation itself sends just the
  // family's id, so that wider removal is left to the server.
  async function remove({ id, name }: AdminFamily) {
    const question = `Weet je zeker dat je "${name}" wilt verwijderen? Dit verwijdert ook alle kinderen en berichten.`;
    if (await confirm(question)) deletion.mutate({ familyId: id });
  }

  return (
    <Entries
      query={families}
      empty="Geen gezinnen gevonden"
      renderRow={(family) => (
        <EntryCard
          title={family.name ?? ""}
          hint={`Code: ${family.inviteCode ?? ""}`}
          action="Verwijderen"
          tone="error"
          onAction={() => remove(family)}
        >
          <Counters counts={{ Leden: family.memberCount, Kinderen: family.childrenCount }} />
          {(family.childrenList?.length ?? 0) > 0 && (
            <View>
              <Text size="small" strong>
                {"Kinderen:"}
              </Text>
              {family.childrenList?.map(({ id, name = "—", gender = "—" }) => (
                <Hint key={id}>{`• ${name} (${gender})`}</Hint>
              ))}
            </View>
          )}
        </EntryCard>
      )}
    />
  );
}

/**
 * Accepts both the English and the Dutch value for the same gender.
 */
const isBoy = ({ gender }: AdminChild) => gender === "male" || gender === "jongen";

/**
 * Deleting a child also refreshes the families, whose cards show a number of children and their
 * names.
 */
export function ChildrenTab() {
  const children = trpc.admin.children.useQuery();
  const confirm = useDeletionQuestion();
  const deletion = trpc.admin.deleteChild.useMutation({ onSuccess: useReload() });

  // The name serves the question alone; the deletion goes by id, so children with the same name
  // are not confused.
  async function remove({ id, name }: AdminChild) {
    if (await confirm(`Weet je zeker dat je "${name}" wilt verwijderen?`)) deletion.mutate({ childId: id });
  }

  return (
    <Entries
      query={children}
      empty="Geen kinderen gevonden"
      renderRow={(child) => (
        <EntryCard
          title={child.name ?? ""}
          hint={`${isBoy(child) ? "Jongen" : "Meisje"} • ${childAgeText(child.birthDate)}`}
          action="Verwijderen"
          tone="error"
          onAction={() => remove(child)}
        >
          {child.family && <Hint>{`Gezin: ${child.family.name}`}</Hint>}
        </EntryCard>
      )}
    />
  );
}
