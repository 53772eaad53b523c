import { z } from "zod";
import { entryOf } from "../../refusal";
import { consoleProcedure } from "../../trpc";
import { type Feedback, feedbackOf } from "../feedback";

type InboxMessage = Pick<Feedback, "id" | "createdAt" | "message"> & {
  kind: string;
  source: string;
  status: string;
  language?: string;
  name?: string;
  email?: string;
};

export const inboxProcedures = {
  /** Newest first. */
  feedbackList: consoleProcedure.query(({ ctx: { records } }): InboxMessage[] =>
    feedbackOf(records)
      .map(({ userId: _, ...message }) => message)
      .sort((one, other) => other.createdAt.localeCompare(one.createdAt) || other.id - one.id),
  ),

  feedbackMarkRead: consoleProcedure.input(z.object({ id: z.int() })).mutation(({ ctx: { records }, input }) => {
    entryOf(feedbackOf(records), input.id).status = "handled";
  }),
};
