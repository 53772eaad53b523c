/*
 * Counts and clears the unread messages of the signed-in account, by reading and changing isRead
 * on the shared records.
 */
import { z } from "zod";
import { signedInProcedure } from "../../trpc";
import { contactsOf } from "../links/co-parents";

export const procedures = {
  /** Counts only what the account can open. */
  totalUnread: signedInProcedure.query(({ ctx: { records, account } }) => {
    const contacts = contactsOf(records, account);
    // Messages from senders who are no longer contacts stay in the records but aren't counted.
    return records.messages.filter(
      ({ recipientId, senderId, isRead }) => recipientId === account.id && !isRead && contacts.includes(senderId),
    ).length;
  }),

  markDirectRead: signedInProcedure
    .input(z.object({ senderId: z.number() }))
    .mutation(({ ctx: { records, account }, input }) => {
      for (const message of records.messages) {
        // The recipient check keeps a caller from marking messages sent to others.
        if (message.recipientId === account.id && message.senderId === input.senderId) message.isRead = true;
      }
    }),
};
