import { z } from "zod";
import type { Group } from "../../group";
import type { Account, Session } from "../../records";
import { actingRole, CONSOLE_ROLES, rolesOf } from "../../roles";
import type { Service } from "../../service";
import { signedInProcedure } from "../../trpc";
import type { Newsletter } from "./letters";
import { lettersOf, writingProcedures } from "./writing";

const ROLES_OF = { specialists: ["specialist"], teachers: ["teacher"], parents: ["user", "parent"] };

/** The people who run the service see all; others what was sent to everyone, or to a group that they belong to. */
function lettersFor({ service, account, session }: { service: Service; account: Account; session?: Session }) {
  const letters = lettersOf(service.store.records);
  if (CONSOLE_ROLES.includes(actingRole(account, session))) return letters;
  const roles = rolesOf(account);
  return letters.filter(
    ({ status, audience }) =>
      status === "sent" && (audience === "all" || ROLES_OF[audience].some((role) => roles.includes(role))),
  );
}

const dayOf = ({ sentAt, createdAt }: Newsletter) => sentAt ?? createdAt;

export const newsletter = {
  procedures: {
    ...writingProcedures,
    /** Newest first. */
    list: signedInProcedure.query(({ ctx }) =>
      [...lettersFor(ctx)].sort((one, other) => dayOf(other).localeCompare(dayOf(one)) || other.id - one.id),
    ),
    get: signedInProcedure
      .input(z.object({ id: z.int() }))
      .query(({ ctx, input }) => lettersFor(ctx).find(({ id }) => id === input.id) ?? null),
  },
} satisfies Group;
