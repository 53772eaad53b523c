import { z } from "zod";
import { addDays, utcDate } from "@/lib/calendar/dates";
import { type Account, keepPerAccount, type Records } from "../../records";
import { refusalFor } from "../../refusal";

/** Some accounts have no daily cards. */
export const dailyCards = keepPerAccount("dailyCards", { off: false });

export const dayInput = z.object({ lang: z.enum(["nl", "en", "ar"]), date: z.iso.date() });

export function requireCards(records: Records, account: Account) {
  if (dailyCards(records, account).off) {
    const texts = ["Hier is vandaag niets.", "There is nothing here today.", "لا شيء هنا اليوم."] as const;
    throw refusalFor(account, texts, 404);
  }
}

/** A phone's clock may run a little ahead or behind, and an answer given at midnight is still of that day. */
export const isPresent = (date: string, now: Date) => [-1, 0, 1].some((days) => addDays(utcDate(now), days) === date);
