import { z } from "zod";
import { hasTrait } from "../../plain-service";
import { type Account, keep, keepPerAccount } from "../../records";
import { Refusal } from "../../refusal";
import type { Service } from "../../service";
import { signedInProcedure } from "../../trpc";
import { languages } from "../advice/texts";
import { answerTo } from "./answers";

const consultationType = z.enum(["child", "spouse", "general"]);

const message = z.object({
  id: z.string().optional(),
  role: z.enum(["user", "assistant"]),
  content: z.string(),
  createdAt: z.string().optional(),
  attachments: z
    .array(
      z.object({
        uri: z.literal(""),
        name: z.string(),
        type: z.enum(["image", "file"]),
        mimeType: z.string().optional(),
      }),
    )
    .optional(),
  hasActionPlan: z.boolean().optional(),
});

const savedTalk = z.object({
  deviceId: z.string().min(1),
  childId: z.string().optional(),
  childName: z.string().optional(),
  childAge: z.string().optional(),
  consultationType,
  language: languages,
  title: z.string().max(50),
  messages: z.array(message),
  /** The app's own name for the talk: by it a save whose answer was lost is known again. */
  conversationId: z.string().optional(),
});

type Consultation = z.infer<typeof savedTalk> & { dbId: number; createdAt: string };

/** The talks that an account has saved. */
export const consultationsOf = keepPerAccount<Consultation[]>("consultations", []);
/** The archive that answers an account; the real one may go by the phone alone. */
const archiveOf = (service: Service, account: Account) =>
  consultationsOf(service.store.records, hasTrait(service, "effects") ? { id: 0 } : account);
/** A phone with two accounts keeps the talks of both, so their numbers differ. */
const lastNumber = keep("lastConsultation", { dbId: 0 });
/** How many questions each talk has had, by its id. */
const talksOf = keepPerAccount<Record<string, number>>("advisorTalks", {});

function findConsultation(service: Service, account: Account, { dbId, deviceId }: { dbId: number; deviceId: string }) {
  return archiveOf(service, account).find((talk) => talk.dbId === dbId && talk.deviceId === deviceId);
}

const row = z.object({ dbId: z.number().int(), deviceId: z.string().min(1) });

const about = {
  language: languages,
  childName: z.string().optional(),
  childAge: z.string().optional(),
  parentContext: z.string().optional(),
  consultationType,
  parentGender: z.enum(["man", "vrouw"]).optional(),
  images: z
    .array(z.string().regex(/^data:image\/jpeg;base64,/))
    .max(3)
    .optional(),
};

/** How many questions were asked before in the talk; one that the server doesn't know starts afresh. */
function questionsIn(service: Service, account: Account, conversationId: string): number {
  const known = talksOf(service.store.records, account)[conversationId];
  if (known !== undefined) return known;
  const saved = archiveOf(service, account).find(({ dbId }) => conversationId === `db_${dbId}`);
  return saved?.messages.filter(({ role }) => role === "user").length ?? 0;
}

export const procedures = {
  startConversation: signedInProcedure
    .input(
      z.object({ ...about, childId: z.string().optional(), type: z.literal("freeform"), initialMessage: z.string() }),
    )
    .mutation(({ ctx: { records, account }, input: { language, consultationType } }) => {
      const talks = talksOf(records, account);
      const conversationId = `talk_${account.id}_${Object.keys(talks).length + 1}`;
      talks[conversationId] = 1;
      return { conversationId, response: answerTo(1, language, consultationType) };
    }),

  sendMessage: signedInProcedure
    .input(z.object({ ...about, conversationId: z.string(), message: z.string() }))
    .mutation(({ ctx: { service, records, account }, input: { conversationId, language, consultationType } }) => {
      const question = questionsIn(service, account, conversationId) + 1;
      talksOf(records, account)[conversationId] = question;
      return { response: answerTo(question, language, consultationType) };
    }),

  /** Into the row of `dbId` or of `conversationId`; without one, or when that row is gone, into a new one. */
  saveConversationToDb: signedInProcedure
    .input(savedTalk.extend({ dbId: z.number().int().optional() }))
    .mutation(({ ctx: { service, records, account }, input: { dbId, ...talk } }) => {
      const known = archiveOf(service, account).find(
        (other) =>
          other.deviceId === talk.deviceId &&
          (dbId ? other.dbId === dbId : talk.conversationId && other.conversationId === talk.conversationId),
      );
      if (known) {
        Object.assign(known, talk);
        return { dbId: known.dbId };
      }
      const number = lastNumber(records);
      number.dbId++;
      archiveOf(service, account).push({ ...talk, ...number, createdAt: service.now().toISOString() });
      return { ...number };
    }),

  /** Newest first. */
  listConversationsFromDb: signedInProcedure
    .input(z.object({ deviceId: z.string().min(1) }))
    .query(({ ctx: { service, account }, input: { deviceId } }) =>
      archiveOf(service, account)
        .filter((talk) => talk.deviceId === deviceId)
        .map(({ dbId, title, childName, consultationType, createdAt, messages }) => ({
          dbId,
          title,
          childName,
          consultationType,
          createdAt,
          messageCount: messages.length,
        }))
        .reverse(),
    ),

  getConversationFromDb: signedInProcedure.input(row).mutation(({ ctx: { service, account }, input }) => {
    const talk = findConsultation(service, account, input);
    if (!talk) throw new Refusal(404, "There is no such conversation.");
    const { messages, childId, childName, consultationType } = talk;
    return { messages, childId, childName, consultationType };
  }),

  deleteConversationFromDb: signedInProcedure.input(row).mutation(({ ctx: { service, account }, input }) => {
    const talks = archiveOf(service, account);
    const talk = findConsultation(service, account, input);
    if (talk) talks.splice(talks.indexOf(talk), 1);
    return { success: true };
  }),
};
