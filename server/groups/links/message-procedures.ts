import { z } from "zod";
import type { Texts } from "@/lib/i18n/tx";
import { textFor } from "../../accounts";
import { addMessage, MOST_MESSAGES } from "../../messages";
import type { Account, ChatMessage, Records } from "../../records";
import { verifiedProcedure } from "../../trpc";
import { contactsOf, coParentsOf } from "./co-parents";
import { refuse } from "./refusals";

export type DirectMessage = {
  id: number;
  senderId: number;
  type: ChatMessage["type"];
  content: string;
  createdAt: string;
  isRead: boolean;
};

function findContact(records: Records, account: Account, otherId: number): Account {
  const other = records.accounts.find(({ id }) => id === otherId);
  if (!other || !contactsOf(records, account).includes(otherId)) throw refuse(account, "noContact", 403);
  return other;
}

type Week = { childName: string; weekNumber: number; completedGoals: number; totalGoals: number };

const describeWeek = ({ childName, weekNumber, completedGoals, totalGoals }: Week): Texts => [
  `${childName}, week ${weekNumber}: ${completedGoals} van de ${totalGoals} doelen behaald.`,
  `${childName}, week ${weekNumber}: ${completedGoals} of ${totalGoals} goals reached.`,
  `${childName}، الأسبوع ${weekNumber}: تحقق ${completedGoals} من ${totalGoals} أهداف.`,
];

const count = z.number().int().min(0);

export const messageProcedures = {
  directMessages: verifiedProcedure
    .input(z.object({ otherParentId: z.number() }))
    .query(({ ctx: { records, account }, input }): DirectMessage[] => {
      const other = findContact(records, account, input.otherParentId);
      const pair = [account.id, other.id];
      return records.messages
        .filter(({ senderId, recipientId }) => pair.includes(senderId) && pair.includes(recipientId))
        .slice(-MOST_MESSAGES)
        .reverse()
        .map(({ id, senderId, type, content, createdAt, isRead }) => {
          const text = typeof content === "string" ? content : textFor(account, content);
          return { id, senderId, type, content: text, createdAt, isRead };
        });
    }),

  sendDirectMessage: verifiedProcedure
    .input(
      z.object({
        recipientId: z.number(),
        content: z.string().trim().min(1).max(2000),
        childId: z.string().optional(),
      }),
    )
    .mutation(({ ctx: { service, records, account }, input: { recipientId, content } }) => {
      const to = findContact(records, account, recipientId);
      addMessage(records, { from: account, to, type: "text", content }, service.now());
    }),

  /** For an only co-parent, else for all who share a child of that name. */
  shareWeeklyProgress: verifiedProcedure
    .input(
      z.object({
        childName: z.string(),
        weekNumber: z.number().int(),
        completedGoals: count,
        totalGoals: count,
        progressPercent: z.number(),
        summary: z.string().optional(),
      }),
    )
    .mutation(({ ctx: { service, records, account }, input: { summary, ...week } }) => {
      const coParents = coParentsOf(records, account);
      const receivers = coParents.filter(
        ({ sharedChildren }) => coParents.length === 1 || sharedChildren.some(({ name }) => name === week.childName),
      );
      if (receivers.length === 0) throw refuse(account, "nobodySharesChild", 403);
      for (const to of records.accounts.filter(({ id }) => receivers.some((receiver) => receiver.id === id))) {
        const shared = summary
          ? ({ type: "consultation_share", content: summary } as const)
          : ({ type: "activity_update", content: describeWeek(week) } as const);
        addMessage(records, { from: account, to, ...shared }, service.now());
      }
    }),
};
