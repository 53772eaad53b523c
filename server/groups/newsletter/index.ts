import { z } from "zod";
import type { Group } from "../../group";
import { type Account, keep } from "../../records";
import { signedInProcedure } from "../../trpc";
import { LETTERS, type Newsletter } from "./letters";

export const lettersOf = keep<Newsletter[]>("newsletters", LETTERS);

const ROLES_OF = { specialists: ["specialist"], teachers: ["teacher"], parents: ["user", "parent"] };

/** Whoever has no place in the console sees what was sent to everyone, or to a group that they belong to. */
function mayRead({ role, roles = [] }: Account, { status, audience }: Newsletter) {
  if (role !== "user") return true;
  const isMeant = audience === "all" || ROLES_OF[audience].some((name) => name === role || roles.includes(name));
  return status === "sent" && isMeant;
}

export const newsletter = {
  procedures: {
    list: signedInProcedure.query(({ ctx: { service, account } }) =>
      lettersOf(service.store.records).filter((letter) => mayRead(account, letter)),
    ),
    get: signedInProcedure
      .input(z.object({ id: z.int() }))
      .query(
        ({ ctx: { service, account }, input }) =>
          lettersOf(service.store.records).find((letter) => letter.id === input.id && mayRead(account, letter)) ?? null,
      ),
  },
} satisfies Group;
