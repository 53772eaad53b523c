import { z } from "zod";
import { keep, nextId } from "../../records";
import { entryOf } from "../../refusal";
import { consoleProcedure } from "../../trpc";
import { LETTERS, type Newsletter, type NewsletterElement } from "./letters";

export const lettersOf = keep<Newsletter[]>("newsletters", LETTERS);

const text = z.string().optional();
const texts = { titleNl: text, titleEn: text, titleAr: text, contentNl: text, contentEn: text, contentAr: text };

const options = z.array(z.string());
const KNOWN = ["poll", "quiz", "reflection"];
const element = z.union([
  z.looseObject({ type: z.literal("poll"), question: z.string(), options }),
  z.looseObject({ type: z.literal("quiz"), question: z.string(), options, correctIndex: z.int().min(0).optional() }),
  z.looseObject({ type: z.literal("reflection"), prompt: z.string() }),
  // A later version may know more of them.
  z.looseObject({ type: z.string().refine((type) => !KNOWN.includes(type)) }),
]) as unknown as z.ZodType<NewsletterElement, NewsletterElement>;

const letter = z.strictObject({
  ...texts,
  audience: z.enum(["all", "parents", "teachers", "specialists"]),
  interactiveElements: z.array(element).optional(),
});

const id = z.int();

export const writingProcedures = {
  create: consoleProcedure.input(letter).mutation(({ ctx: { service, records }, input }) => {
    const all = lettersOf(records);
    all.push({ ...input, id: nextId(all), status: "draft", createdAt: service.now().toISOString() });
  }),

  /** Saves what is given, and keeps the rest; or sends what is stored, as it stands. */
  update: consoleProcedure
    .input(z.union([letter.extend({ id }), z.strictObject({ id, status: z.literal("sent") })]))
    .mutation(({ ctx: { service, records }, input }) => {
      const letter = entryOf(lettersOf(records), input.id);
      if ("audience" in input) Object.assign(letter, input);
      else if (letter.status !== "sent") {
        Object.assign(letter, { status: "sent", sentAt: service.now().toISOString() });
      }
    }),
};
