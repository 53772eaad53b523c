/*
 * Lets accounts and supervisors write to each other, and reads back what was written.
 * Conversations aren't kept as such: they are derived from one list of messages, so the code
 * relies on that list standing in order of writing. Sending appends to it once the right to write
 * is checked; opening a conversation marks its messages as read, which lowers the count that the
 * list and the total of unread messages share.
 */
import { z } from "zod";
import { displayName } from "../../accounts";
import { MOST_MESSAGES } from "../../messages";
import { type Account, nextId, type Records } from "../../records";
import { refusalFor } from "../../refusal";
import { verifiedProcedure } from "../../trpc";
import { familiesOf } from "./families";
import { conversations, messagesOf, profileOf, type SpecialistMessage } from "./records";

/** A parent may write to any supervisor; a supervisor to the parents entrusted to them, and to who wrote to them. */
function mayWrite(records: Records, from: Account, to: Account): boolean {
  if (from.id === to.id) return false;
  // Comes before the check of the sender, so that anyone may write to a supervisor, another
  // supervisor included. From here on the recipient is no supervisor, and only a supervisor may go
  // on.
  if (profileOf(records, to)) return true;
  if (!profileOf(records, from)) return false;
  const isEntrusted = familiesOf(records, from).some(({ parents }) => parents.includes(to));
  // Messages from before a dismissal don't count: messagesOf leaves out those with parents, so an
  // old letter gives no right to answer after somebody becomes a supervisor anew.
  return isEntrusted || messagesOf(records, from).some(({ senderId }) => senderId === to.id);
}

const nameOf = (records: Records, account: Account) => profileOf(records, account)?.displayName ?? displayName(account);

/** A message of one conversation, or a conversation in the list of all: one call gives both. */
type Entry = Partial<
  Pick<SpecialistMessage, "id" | "senderId" | "content" | "createdAt"> & {
    otherUserId: number;
    otherUserName: string;
    lastMessage: string;
    unreadCount: number;
  }
>;

/** Who looks after an account's family. */
const specialistsOf = (records: Records, parent: Account) =>
  records.accounts.filter((specialist) =>
    familiesOf(records, specialist).some(({ parents }) => parents.includes(parent)),
  );

/** The latest first, and last the supervisors of the family with whom nobody has written yet. */
function listConversations(records: Records, account: Account): Entry[] {
  const { id } = account;
  const all = messagesOf(records, account);
  // A Set keeps the place of the first insertion, so reversing puts the latest conversation first:
  // messages with 5, 7 and 5 again give 5, 7. The copy is needed because reverse changes the array
  // itself.
  const others = new Set([...all].reverse().map((message) => otherOf(message, id)));
  // Adding an id that is there already changes nothing, so only supervisors without messages end
  // up at the back. For them lastMessage stays undefined and unreadCount is 0.
  for (const specialist of specialistsOf(records, account)) others.add(specialist.id);
  return [...others].flatMap((otherId) => {
    const other = records.accounts.find((account) => account.id === otherId);
    if (!other) return [];
    const messages = all.filter((message) => otherOf(message, id) === otherId);
    return {
      otherUserId: otherId,
      otherUserName: nameOf(records, other),
      lastMessage: messages.at(-1)?.content,
      unreadCount: messages.filter((message) => message.recipientId === id && !message.isRead).length,
    };
  });
}

const otherOf = ({ senderId, recipientId }: SpecialistMessage, id: number) =>
  senderId === id ? recipientId : senderId;

export const unreadOf = (records: Records, account: Account) =>
  listConversations(records, account).reduce((sum, { unreadCount = 0 }) => sum + unreadCount, 0);

export const conversationProcedures = {
  /** A conversation with somebody, which counts as read then; for 0 the list of all conversations. */
  getMessages: verifiedProcedure
    .input(z.object({ specialistId: z.int().min(0) }))
    .query(async ({ ctx: { service, records, account }, input: { specialistId } }): Promise<Entry[]> => {
      if (specialistId === 0) return listConversations(records, account);
      const messages = messagesOf(records, account).filter((message) => otherOf(message, account.id) === specialistId);
      const unread = messages.filter(({ recipientId, isRead }) => recipientId === account.id && !isRead);
      // These are the kept records themselves, not copies, so the change reaches the store. It
      // covers the whole conversation, also messages older than the ones returned below.
      for (const message of unread) message.isRead = true;
      if (unread.length > 0) await service.store.save();
      return messages
        .slice(-MOST_MESSAGES)
        .map(({ id, senderId, content, createdAt }) => ({ id, senderId, content, createdAt }));
    }),

  sendMessage: verifiedProcedure
    .input(z.object({ specialistId: z.int().positive(), content: z.string().trim().min(1).max(2000) }))
    .mutation(({ ctx: { service, records, account }, input: { specialistId, content } }) => {
      // An unknown id and a forbidden one get the same refusal, so the answer doesn't tell whether
      // such an account exists.
      const to = records.accounts.find(({ id }) => id === specialistId);
      if (!to || !mayWrite(records, account, to)) {
        throw refusalFor(
          account,
          ["U kunt deze persoon niet schrijven.", "You can't write to this person.", "لا يمكنك مراسلة هذا الشخص."],
          403,
        );
      }
      const all = conversations(records);
      const createdAt = service.now().toISOString();
      // Has to go at the end: the order of the list and lastMessage both follow from the place in
      // the array.
      all.push({ id: nextId(all), senderId: account.id, recipientId: to.id, content, createdAt, isRead: false });
    }),
};
