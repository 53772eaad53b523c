/*
 * Drops the caller's children that match a name and birth date, then notes the removal in
 * removedChildren unless a match stands there. Dropping comes first because the note takes its
 * parents from the first dropped child; without one they stay undefined.
 */
import { z } from "zod";
import { isSameChild } from "@/lib/app-state/child-ids";
import { hasTrait } from "../../plain-service";
import { signedInProcedure } from "../../trpc";
import { dropChildren } from "./removal";

export const procedures = {
  /** The phone has dropped the child already; this drops the server's copy before the next save. */
  deleteByNameBirth: signedInProcedure
    .input(z.object({ name: z.string(), birthDate: z.string() }))
    .mutation(({ ctx: { service, records, account }, input: removed }) => {
      const [child] = dropChildren(records, account, (child) => isSameChild(child, removed));
      const { motherId, fatherId } = child ?? {};
      if (!account.removedChildren.some((known) => isSameChild(known, removed)))
        account.removedChildren.push({ ...removed, motherId, fatherId });
      if (hasTrait(service, "effects")) account.removedChildren = [];
    }),
};
