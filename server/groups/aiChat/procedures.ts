import { z } from "zod";
import { type Account, keep, keepPerAccount, type Records } from "../../records";
import { Refusal } from "../../refusal";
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
/** A phone with two accounts keeps the talks of both, so their numbers differ. */
const lastNumber = keep("lastConsultation", { dbId: 0 });
/** How many questions each talk has had, by its id. */
const talksOf = keepPerAccount<Record<string, number>>("advisorTalks", {});

function findConsultation(records: Records, account: Account, { dbId, deviceId }: { dbId: number; deviceId: string }) {
  return consultationsOf(records, account).find((talk) => talk.dbId === dbId && talk.deviceId === deviceId);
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
function questionsIn(records: Records, account: Account, conversationId: string): number {
  const known = talksOf(records, account)[conversationId];
  if (known !== undefined) return known;
  const saved = consultationsOf(records, account).find(({ dbId }) => conversationId === `db_${dbId}`);
  return saved?.messages.filter(({ role }) => role === "user").length ?? 0;
}

export const procedures = {
  startConversation: signedInProcedure
    .input(
      z.object({ ...about, childId: z.string().optional(), type: z.literal("freeform"), initialMessage: z.string() }),
    )
    .mutation(({ ctx: { service, account }, input: { language, consultationType } }) =>
      service.store.change((records) => {
        const talks = talksOf(records, account);
        const conversationId = `talk_${account.id}_${Object.keys(talks).length + 1}`;
        talks[conversationId] = 1;
        return { conversationId, response: answerTo(1, language, consultationType) };
      }),
    ),

  sendMessage: signedInProcedure
    .input(z.object({ ...about, conversationId: z.string(), message: z.string() }))
    .mutation(({ ctx: { service, account }, input: { conversationId, language, consultationType } }) =>
      service.store.change((records) => {
        const question = questionsIn(records, account, conversationId) + 1;
        talksOf(records, account)[conversationId] = question;
        return { response: answerTo(question, language, consultationType) };
      }),
    ),

  /** Into the row of `dbId` or of `conversationId`; without one, or when that row is gone, into a new one. */
  saveConversationToDb: signedInProcedure
    .input(savedTalk.extend({ dbId: z.number().int().optional() }))
    .mutation(({ ctx: { service, account }, input: { dbId, ...talk } }) =>
      service.store.change((records) => {
        const known = consultationsOf(records, account).find(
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
        consultationsOf(records, account).push({ ...talk, ...number, createdAt: service.now().toISOString() });
        return { ...number };
      }),
    ),

  /** Newest first. */
  listConversationsFromDb: signedInProcedure
    .input(z.object({ deviceId: z.string().min(1) }))
    .query(({ ctx: { service, account }, input: { deviceId } }) =>
      consultationsOf(service.store.records, account)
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
    const talk = findConsultation(service.store.records, account, input);
    if (!talk) throw new Refusal(404, "There is no such conversation.");
    const { messages, childId, childName, consultationType } = talk;
    return { messages, childId, childName, consultationType };
  }),

  deleteConversationFromDb: signedInProcedure.input(row).mutation(({ ctx: { service, account }, input }) =>
    service.store.change((records) => {
      const talks = consultationsOf(records, account);
      const talk = findConsultation(records, account, input);
      if (talk) talks.splice(talks.indexOf(talk), 1);
      return { success: true };
    }),
  ),
};
