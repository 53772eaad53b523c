/*
 * Lets parents who raise a child together write updates about that child and read each other's. An
 * update is kept once, with its author, under the number that the author's record gives the child.
 * Reading translates that number into the reader's own, and both the list and the marking as read
 * go through this step, so they agree on who may see what.
 */
import { z } from "zod";
import { childProfileNumber } from "@/lib/children/child";
import { type Account, keepPerAccount, type Records } from "../../records";
import { notFound } from "../../refusal";
import { signedInProcedure } from "../../trpc";
import { childrenOf, twinOf } from "../links/children";
import { childOfNumber, othersRaising } from "./access";
import { nextNumber } from "./records";

const UPDATE_TYPES = ["daily_report", "achievement", "concern", "wird", "behavior", "health"] as const;

type SharedUpdate = {
  id: number;
  /** The child's number in the record of who wrote it. */
  childNumber: number;
  updateType: (typeof UPDATE_TYPES)[number];
  content: string;
  createdAt: string;
  /**
   * Ids of the accounts that marked it as read. The author needs no entry, since the list shows
   * their own updates as read.
   */
  readBy: number[];
};

/** What a parent wrote about the children whom they share with another one. */
export const updatesBy = keepPerAccount<SharedUpdate[]>("sharedUpdates", []);

/** All updates that an account may read, with the number that its own record gives to the child. */
const readable = (records: Records, viewer: Account) =>
  [viewer, ...othersRaising(records, viewer)].flatMap((author) =>
    updatesBy(records, author).flatMap((update) => {
      const isOwn = author.id === viewer.id;
      if (isOwn) return { update, childId: update.childNumber, isOwn };
      // Numbers differ between records: what the author wrote under 5 may be the viewer's 9, so
      // the child is found at the author's first and then matched. Without a match the empty array
      // makes flatMap drop the update.
      const child = childOfNumber(childrenOf(records, author), update.childNumber);
      const twin = child && twinOf(records, viewer, author, child);
      return twin ? { update, childId: childProfileNumber(twin), isOwn } : [];
    }),
  );

export const sharedUpdates = {
  list: signedInProcedure
    .input(z.object({ childId: z.int().min(0), limit: z.int().positive() }))
    .query(({ ctx: { records, account }, input }) =>
      readable(records, account)
        .filter(({ childId }) => childId === input.childId)
        .sort((one, other) => other.update.id - one.update.id)
        .slice(0, input.limit)
        .map(({ update: { id, updateType, content, createdAt, readBy }, isOwn }) => ({
          id,
          updateType,
          content,
          createdAt,
          isRead: isOwn || readBy.includes(account.id),
        })),
    ),

  create: signedInProcedure
    .input(
      z.object({
        childId: z.int().min(0),
        updateType: z.enum(UPDATE_TYPES),
        content: z.string().trim().min(1),
      }),
    )
    .mutation(({ ctx: { service, records, account }, input: { childId, ...update } }) => {
      // The number has to exist in the writer's own record, since readers later look it up there.
      if (!childOfNumber(childrenOf(records, account), childId)) throw notFound();
      updatesBy(records, account).push({
        ...update,
        id: nextNumber(records),
        childNumber: childId,
        createdAt: service.now().toISOString(),
        readBy: [],
      });
    }),

  markRead: signedInProcedure
    .input(z.object({ updateId: z.int() }))
    .mutation(({ ctx: { records, account }, input }) => {
      // An update that the caller may not read is refused just like one that doesn't exist.
      const found = readable(records, account).find(({ update }) => update.id === input.updateId);
      if (!found) throw notFound();
      // This is the stored array itself, so the push below changes the record. Marking twice adds
      // nothing.
      const { readBy } = found.update;
      if (!readBy.includes(account.id)) readBy.push(account.id);
    }),
};
