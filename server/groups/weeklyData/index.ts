import { z } from "zod";
import { isLanguage } from "@/lib/i18n/tx";
import type { Group } from "../../group";
import { openProcedure } from "../../trpc";
import { yearOf } from "./programme";

const year = z.number().int().min(-1).max(18);
const lang = z.string().refine(isLanguage);

/** What to do with a child in each week of its life. A year without a programme gives a record without fields. */
const procedures = {
  getYear: openProcedure.input(z.object({ year, lang })).query(({ input }) => yearOf(input.year, input.lang) ?? {}),

  getWeek: openProcedure
    .input(z.object({ year, week: z.number().int().min(1).max(52), lang }))
    .query(({ input }) => yearOf(input.year, input.lang)?.weeks?.[input.week - 1] ?? {}),
};

export const weeklyData = { procedures } satisfies Group;
