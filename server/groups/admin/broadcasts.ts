import { z } from "zod";
import { BROADCAST_TEMPLATES } from "@/lib/admin/broadcast-templates";
import type { Texts } from "@/lib/i18n/tx";
import { displayName, textFor } from "../../accounts";
import { type Push, phonesOf, push } from "../../pushes";
import { type Account, keep, keepOnly, nextId, type Records } from "../../records";
import { entryOf, refusalFor } from "../../refusal";
import { consoleProcedure } from "../../trpc";
import { audience, CATEGORIES, type Category, incompleteChildrenOf, reachedBy } from "./audience";

export type Schedule = { id: number; category: Category; daysOfWeek: string; sendHour: number; active: boolean };
export const schedules = keep<Schedule[]>("broadcastSchedules", []);

/** What the schedules have sent, newest first. */
export const sendLog = keep<{ id: number; category: Category; sentAt: string; recipientCount: number }[]>(
  "broadcastLog",
  [],
);

const CHILD_PROFILE: Texts = ["Vul het profiel aan", "Complete the profile", "أكمل الملف"];
const YOUR_CHILD: Texts = ["uw kind", "your child", "طفلك"];
const LINK_HUSBAND: Texts = ["Koppel uw echtgenoot", "Link your husband", "اربطي ملف زوجكِ"];
const LINK_WIFE: Texts = ["Koppel uw echtgenote", "Link your wife", "اربط ملف زوجتك"];

/** A ready-made message as it reads for one of those whom it reaches. */
function compose(records: Records, to: Account, category: Category): Omit<Push, "data"> {
  if (category === "incompleteChildren") {
    const named = incompleteChildrenOf(records, to).filter(Boolean);
    const names = new Intl.ListFormat(to.language).format(named) || textFor(to, YOUR_CHILD);
    return {
      title: textFor(to, CHILD_PROFILE),
      body: textFor(to, [
        `We weten nog niet genoeg van ${names}. Open de app en vul het profiel aan, dan past het advies beter.`,
        `We don't know enough of ${names} yet. Open the app and complete the profile, so that the advice fits better.`,
        `لم يكتمل بعد ملف ${names}. افتح التطبيق وأكمله لتكون النصائح أنسب.`,
      ]),
    };
  }
  if (category === "notLinkedSpouse") {
    return {
      title: textFor(to, to.gender === "vrouw" ? LINK_HUSBAND : LINK_WIFE),
      body: textFor(to, [
        "Samen opvoeden gaat makkelijker als jullie dezelfde gegevens zien. Koppel jullie profielen in de app.",
        "Raising children together is easier when you both see the same. Link your profiles in the app.",
        to.gender === "vrouw"
          ? "التربية معًا أيسر حين تريان المعلومات نفسها. اربطي ملف زوجكِ بملفكِ في التطبيق."
          : "التربية معًا أيسر حين تريان المعلومات نفسها. اربط ملف زوجتك بملفك في التطبيق.",
      ]),
    };
  }
  const { title, body } = BROADCAST_TEMPLATES[category];
  return { title: textFor(to, title), body: textFor(to, body) };
}

const reach = { roles: z.array(z.string()), audience };
const text = z.string().trim().min(1);
const message = z.union([
  z.strictObject({ category: z.enum(CATEGORIES), ...reach }),
  z.strictObject({ subject: text, message: text, ...reach }),
]);

const days = z.string().regex(/^[0-6](,[0-6])*$/);
const sendHour = z.int().min(0).max(23);

export const broadcastProcedures = {
  broadcastAudience: consoleProcedure.input(audience).query(({ ctx: { records }, input }) => {
    const reached = reachedBy(records, input);
    return {
      count: reached.length,
      deliverable: reached.filter((account) => phonesOf(records, account) > 0).length,
      recipients: reached.map((account) => ({
        id: account.id,
        name: displayName(account),
        incompleteChildren: incompleteChildrenOf(records, account),
      })),
    };
  }),

  sendBroadcast: consoleProcedure.input(message).mutation(({ ctx: { records }, input }) => {
    let sent = 0;
    // Whoever has done meanwhile what a ready-made message asks for is left out.
    const wanted = "category" in input ? { ...input.audience, [input.category]: true } : input.audience;
    for (const account of reachedBy(records, wanted, input.roles)) {
      sent += phonesOf(records, account);
      const data: Push["data"] = { type: "admin_broadcast" };
      if ("category" in input) {
        push(records, account, {
          ...compose(records, account, input.category),
          data: { ...data, category: input.category },
        });
      } else push(records, account, { title: input.subject, body: input.message, data });
    }
    return { sent };
  }),

  listSchedules: consoleProcedure.query(({ ctx: { records } }) => schedules(records)),

  createSchedule: consoleProcedure
    .input(z.object({ category: z.enum(CATEGORIES), daysOfWeek: days, sendHour, active: z.boolean() }))
    .mutation(({ ctx: { records, account }, input }) => {
      const all = schedules(records);
      if (all.some(({ category }) => category === input.category)) {
        throw refusalFor(account, [
          "Voor deze doelgroep is er al een planning.",
          "There is a schedule for this audience already.",
          "توجد جدولة لهذه الفئة.",
        ]);
      }
      all.push({ id: nextId(all), ...input });
    }),

  updateSchedule: consoleProcedure
    .input(
      z.union([
        z.strictObject({ id: z.int(), daysOfWeek: days }),
        z.strictObject({ id: z.int(), sendHour }),
        z.strictObject({ id: z.int(), active: z.boolean() }),
      ]),
    )
    .mutation(({ ctx: { records }, input }) => {
      Object.assign(entryOf(schedules(records), input.id), input);
    }),

  deleteSchedule: consoleProcedure.input(z.object({ id: z.int() })).mutation(({ ctx: { records }, input }) => {
    keepOnly(schedules(records), ({ id }) => id !== input.id);
  }),

  sendLog: consoleProcedure.query(({ ctx: { records } }) => sendLog(records)),
};
