import { z } from "zod";
import { router, signedInProcedure } from "../trpc";

export const childrenProcedures = router({
  /** The phone has dropped the child already; this drops the server's copy before the next save. */
  deleteByNameBirth: signedInProcedure
    .input(z.object({ name: z.string(), birthDate: z.string() }))
    .mutation(({ ctx: { service, account }, input: { name, birthDate } }) =>
      service.store.change(({ profiles }) => {
        account.removedChildren.push({ name, birthDate });
        const profile = profiles[account.id];
        if (!profile) return;
        const isGone = (child: { name: string; birthDate: string }) =>
          child.name === name && child.birthDate === birthDate;
        const gone = new Set(profile.children.filter(isGone).map(({ id }) => id));
        profile.children = profile.children.filter((child) => !isGone(child));
        profile.environments = profile.environments.filter(({ childId }) => !gone.has(childId));
        profile.issues = profile.issues.filter(({ childId }) => !gone.has(childId));
      }),
    ),
});
