import { z } from "zod";
import { isSameChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { signedInProcedure } from "../../trpc";

export const procedures = {
  /** The phone has dropped the child already; this drops the server's copy before the next save. */
  deleteByNameBirth: signedInProcedure
    .input(z.object({ name: z.string(), birthDate: z.string() }))
    .mutation(({ ctx: { service, account }, input: removed }) =>
      service.store.change(({ profiles }) => {
        account.removedChildren.push(removed);
        const profile = profiles[account.id];
        if (!profile) return;
        const isGone = (child: Child) => isSameChild(child, removed);
        const gone = new Set(profile.children.filter(isGone).map(({ id }) => id));
        profile.children = profile.children.filter((child) => !isGone(child));
        profile.environments = profile.environments.filter(({ childId }) => !gone.has(childId));
        profile.issues = profile.issues.filter(({ childId }) => !gone.has(childId));
      }),
    ),
};
