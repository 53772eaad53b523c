import { z } from "zod";
import { signedInProcedure } from "../../trpc";
import { cycles } from "./records";

export const procedures = {
  getMine: signedInProcedure.query(({ ctx: { service, account } }) => {
    const { enabled, days, settings } = cycles(service.store.records, account);
    return enabled ? { enabled, days, settings } : { enabled };
  }),

  upsertDay: signedInProcedure
    .input(
      z.object({
        date: z.iso.date("must be a date like 2026-03-05"),
        flow: z.enum(["blood", "spotting", "dry"]),
        color: z.enum(["black", "red"]).nullish(),
        ghusl: z.boolean().optional(),
        /** Leaves what is noted of that day already as it is. */
        ifAbsent: z.boolean().optional(),
      }),
    )
    .mutation(({ ctx: { service, account }, input: { date, flow, color = null, ghusl = false, ifAbsent } }) =>
      service.store.change((records) => {
        const tracker = cycles(records, account);
        const others = tracker.days.filter((day) => day.date !== date);
        if (ifAbsent && others.length < tracker.days.length) return;
        tracker.days = [...others, { date, flow, color, ghusl }];
      }),
    ),
};
