import { z } from "zod";
import { type HaidDay, isLength } from "@/lib/haid/cycle-data";
import { linkBetween } from "../../partnerships";
import type { Account, Records } from "../../records";
import { signedInProcedure } from "../../trpc";
import { isHusband } from "../links/shared-record";
import { type Cycle, cycles } from "./records";
import { refuse } from "./refusals";

type CycleAnswer = { enabled: boolean; days?: HaidDay[]; settings?: Cycle["settings"] };

function answerFor(records: Records, woman: Pick<Account, "id">): CycleAnswer {
  const { enabled, days, settings } = cycles(records, woman);
  return enabled ? { enabled, days, settings } : { enabled };
}

/** The tracker to write to. What she turned off stays empty, whatever another phone still sends. */
function openTracker(records: Records, account: Account): Cycle {
  const tracker = cycles(records, account);
  if (!tracker.enabled) throw refuse(account, "isOff");
  return tracker;
}

function checkDate(account: Account, date: string | null | undefined) {
  if (date != null && !z.iso.date().safeParse(date).success) throw refuse(account, "noDate");
}

/** Whatever is sent: what is wrong with it is said in the account's language. */
const length = z.custom<number | null>(() => true).optional();
const date = z.custom<string | null>(() => true).optional();
const settingsInput = z.strictObject({
  habitLength: length,
  cycleLength: length,
  gestationDays: length,
  pregnantSince: date,
  birthDate: date,
  miscarriageDate: date,
  contraception: z.boolean().optional(),
  ghuslReminder: z.boolean().optional(),
});

export const procedures = {
  getMine: signedInProcedure.query(({ ctx: { records, account } }) => answerFor(records, account)),

  /** For her husband alone. Anybody else learns nothing, not even whether there is something to learn. */
  getPartner: signedInProcedure
    .input(z.object({ partnerId: z.number() }))
    .query(({ ctx: { records, account }, input: { partnerId } }) => {
      const wife = records.accounts.find(({ id }) => id === partnerId);
      const isHis = wife && isHusband(account, wife) && linkBetween(records, account, wife)?.confirmed;
      if (!isHis) throw refuse(account, "notHusband", 403);
      return answerFor(records, wife);
    }),

  upsertDay: signedInProcedure
    .input(
      z.object({
        date: z.string(),
        flow: z.enum(["blood", "spotting", "dry"]),
        color: z.enum(["black", "red"]).nullish(),
        ghusl: z.boolean().optional(),
        /** Leaves what is noted of that day already as it is. */
        ifAbsent: z.boolean().optional(),
      }),
    )
    .mutation(({ ctx: { records, account }, input: { date, flow, color = null, ghusl = false, ifAbsent } }) => {
      const tracker = openTracker(records, account);
      checkDate(account, date);
      if (color && flow !== "blood") throw refuse(account, "colorWithoutBlood");
      const others = tracker.days.filter((day) => day.date !== date);
      if (ifAbsent && others.length < tracker.days.length) return;
      tracker.days = [...others, { date, flow, color, ghusl }];
    }),

  deleteDay: signedInProcedure
    .input(z.object({ date: z.string() }))
    .mutation(({ ctx: { records, account }, input: { date } }) => {
      const tracker = cycles(records, account);
      tracker.days = tracker.days.filter((day) => day.date !== date);
    }),

  /** Turns the tracker on, or changes what is given of its settings. */
  saveSettings: signedInProcedure
    .input(z.union([z.strictObject({ enabled: z.literal(true) }), settingsInput]))
    .mutation(({ ctx: { records, account }, input }) => {
      if ("enabled" in input) {
        cycles(records, account).enabled = true;
        return;
      }
      const tracker = openTracker(records, account);
      const { habitLength, cycleLength, gestationDays, pregnantSince, birthDate, miscarriageDate } = input;
      for (const length of [habitLength, cycleLength, gestationDays]) {
        if (length != null && !isLength(length)) throw refuse(account, "noLength");
      }
      for (const date of [pregnantSince, birthDate, miscarriageDate]) checkDate(account, date);
      tracker.settings = { ...tracker.settings, ...input };
    }),

  disable: signedInProcedure.mutation(({ ctx: { records, account } }) => {
    Object.assign(cycles(records, account), { enabled: false, days: [], settings: undefined });
  }),
};
