import { z } from "zod";
import { DAY_MS } from "@/constants/time";
import { type Texts, tx } from "@/lib/i18n/tx";
import type { Group } from "../../group";
import { keepPerAccount } from "../../records";
import { refusalFor } from "../../refusal";
import { signedInProcedure } from "../../trpc";
import { dayInput, isPresent, requireCards } from "../dailyDiagnostic/day";

const DEEDS: Record<string, Texts> = {
  "morning-adhkar": ["De ochtend-adhkaar gelezen", "Read the morning adhkaar", "قراءة أذكار الصباح"],
  quran: ["Een bladzijde Qur'aan gelezen", "Read a page of the Quran", "قراءة صفحة من القرآن"],
  duaa: ["Du'aa gemaakt voor uw gezin", "Made du'aa for your family", "الدعاء للأهل"],
  parents: ["Uw ouders gebeld of bezocht", "Called or visited your parents", "الاتصال بالوالدين أو زيارتهما"],
  sadaqah: ["Iets weggegeven", "Gave something away", "التصدّق بشيء"],
  story: ["Een kind een verhaal verteld", "Told a child a story", "حكاية قصة لأحد الأبناء"],
  thanks: ["Uw partner bedankt", "Thanked your spouse", "شكر شريك الحياة"],
};

const DEEDS_A_DAY = 5;

function deedsOf(date: string): string[] {
  const names = Object.keys(DEEDS);
  const first = Math.floor(Date.parse(date) / DAY_MS) % names.length;
  return [...names, ...names].slice(first, first + DEEDS_A_DAY);
}

/** A tick tells no date, so the id names the day, too. */
const idOf = (date: string, name: string) => `${date}_${name}`;

const doneDeeds = keepPerAccount<string[]>("doneDeeds", []);

const UNKNOWN: Texts = ["Deze daad is niet van vandaag.", "This deed isn't one of today's.", "ليس هذا من أعمال اليوم."];

const procedures = {
  getToday: signedInProcedure.input(dayInput).query(({ ctx: { records, account }, input: { lang, date } }) => {
    requireCards(records, account);
    const done = doneDeeds(records, account);
    return {
      date,
      deeds: deedsOf(date).map((name) => {
        const id = idOf(date, name);
        return { id, label: tx(lang, ...DEEDS[name]), done: done.includes(id) };
      }),
    };
  }),

  toggle: signedInProcedure
    .input(z.object({ deedId: z.string(), done: z.boolean() }))
    .mutation(({ ctx: { service, records, account }, input: { deedId, done } }) => {
      const date = deedId.slice(0, 10);
      const isKnown = isPresent(date, service.now()) && deedsOf(date).some((name) => idOf(date, name) === deedId);
      if (!isKnown) throw refusalFor(account, UNKNOWN);
      const deeds = doneDeeds(records, account);
      const place = deeds.indexOf(deedId);
      if (done && place < 0) deeds.push(deedId);
      if (!done && place >= 0) deeds.splice(place, 1);
    }),
};

export const dailyDeeds = { procedures } satisfies Group;
