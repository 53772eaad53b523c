import { useConfirm } from "@/lib/dialogs/use-confirm";
import { trpc } from "@/lib/server/trpc";
import { Entries } from "./entries";
import { Counters, EntryCard } from "./entry-card";

/** Makes somebody an ordinary user again. */
function useDemotion(reload: () => Promise<unknown>, unnamed: string) {
  // `reload` should return its promise, as the mutation waits for it before it counts as done.
  const confirm = useConfirm();
  const change = trpc.admin.updateUserRole.useMutation({ onSuccess: reload });
  return async ({ id, name }: { id: number; name?: string }) => {
    // With an empty name the question falls back on the role, for example "Leraar", while the card
    // itself says "Onbekend".
    const isSure = await confirm({
      title: "Rol wijzigen",
      message: `"${name || unnamed}" terugzetten naar gewone gebruiker?`,
      action: "Bevestigen",
    });
    // A refusal ends here without a request. The new role is fixed, whatever the person's present
    // one.
    if (isSure) change.mutate({ userId: id, role: "user" });
  };
}

const words = { action: "Degraderen", tone: "warning" } as const;
const facts = ({ name, email }: { name?: string; email?: string }) => ({
  title: name || "Onbekend",
  hint: email || "Geen e-mail",
});

export function SpecialistsTab() {
  const utils = trpc.useUtils();
  const specialists = trpc.admin.specialists.useQuery();
  const demote = useDemotion(() => utils.admin.specialists.invalidate(), "Pedagogisch begeleider");
  return (
    <Entries
      query={specialists}
      empty="Geen pedagogisch begeleiders gevonden"
      renderRow={(person) => (
        <EntryCard {...facts(person)} {...words} onAction={() => demote(person)}>
          <Counters counts={{ Toewijzingen: person.assignmentCount, Behandelplannen: person.planCount }} />
        </EntryCard>
      )}
    />
  );
}

export function TeachersTab() {
  const utils = trpc.useUtils();
  const teachers = trpc.admin.teachers.useQuery();
  const demote = useDemotion(() => utils.admin.teachers.invalidate(), "Leraar");
  return (
    <Entries
      query={teachers}
      empty="Geen leraren gevonden"
      renderRow={(person) => <EntryCard {...facts(person)} {...words} onAction={() => demote(person)} />}
    />
  );
}
