import { z } from "zod";
import { newCode } from "../../codes";
import type { Group } from "../../group";
import { type Account, keep, keepPerAccount, nextId, type Records } from "../../records";
import { entryOf, notFound } from "../../refusal";
import { verifiedProcedure } from "../../trpc";
import { familyOf } from "../family/procedures";

const title = z.string().trim().min(1);
const description = z.string().trim().optional();
const ofFamily = z.object({ familyId: z.int().positive() });

type Reminder = { id: number; title: string; reminderType: string; scheduledAt?: string };
type Activity = {
  id: number;
  title: string;
  description?: string;
  activityType: string;
  /** The last one of each person counts. */
  votes: Record<string, "yes" | "no">;
};

const remindersBy = keepPerAccount<Reminder[]>("familyReminders", []);
const activitiesBy = keepPerAccount<Activity[]>("familyActivities", []);
const numbering = keep("familyActivityNumbers", { last: 0 });

/** Whose entries a person may see: a wife doesn't learn here of one whom their husband keeps to himself. */
function membersKnownTo(records: Records, account: Account, familyId?: number): { id: number }[] {
  const family = familyOf(records, account);
  if (!family || (familyId !== undefined && family.id !== familyId)) throw notFound();
  return family.members.flatMap(({ userId }) => (userId === null ? [] : { id: userId }));
}

const newestFirst = <T extends { id: number }>(list: T[]) => list.sort((one, other) => other.id - one.id);

/** What a family plans together. */
export const familyActivities = {
  procedures: {
    reminders: verifiedProcedure
      .input(ofFamily)
      .query(({ ctx: { records, account }, input }) =>
        newestFirst(membersKnownTo(records, account, input.familyId).flatMap((member) => remindersBy(records, member))),
      ),

    activities: verifiedProcedure
      .input(ofFamily)
      .query(({ ctx: { records, account }, input }) =>
        newestFirst(
          membersKnownTo(records, account, input.familyId).flatMap((member) => activitiesBy(records, member)),
        ).map(({ votes: _, ...activity }) => activity),
      ),

    createReminder: verifiedProcedure
      .input(ofFamily.extend({ title, reminderType: z.enum(["prayer", "activity", "meeting", "other"]) }))
      .mutation(({ ctx: { records, account }, input: { familyId, ...reminder } }) => {
        membersKnownTo(records, account, familyId);
        remindersBy(records, account).push({ ...reminder, id: ++numbering(records).last });
      }),

    proposeActivity: verifiedProcedure
      .input(
        ofFamily.extend({
          title,
          description,
          activityType: z.enum(["outing", "lesson", "game", "worship", "sport"]),
        }),
      )
      .mutation(({ ctx: { records, account }, input: { familyId, ...activity } }) => {
        membersKnownTo(records, account, familyId);
        activitiesBy(records, account).push({ ...activity, id: ++numbering(records).last, votes: {} });
      }),

    vote: verifiedProcedure
      .input(z.object({ activityId: z.int(), vote: z.enum(["yes", "no"]) }))
      .mutation(({ ctx: { records, account }, input: { activityId, vote } }) => {
        const known = membersKnownTo(records, account).flatMap((member) => activitiesBy(records, member));
        entryOf(known, activityId).votes[account.id] = vote;
      }),
  },
} satisfies Group;

type Circle = { id: number; name: string; inviteCode: string; members: number[] };

const neighborhoods = keep<Circle[]>("neighborhoods", []);
const peerCircles = keep<Circle[]>("peerGroups", []);

function found(list: Circle[], account: Account, fields: { name: string }) {
  const circle = { ...fields, id: nextId(list), inviteCode: newCode(), members: [account.id] };
  list.push(circle);
  return { inviteCode: circle.inviteCode };
}

export const neighborhood = {
  procedures: {
    join: verifiedProcedure
      .input(z.object({ inviteCode: z.string() }))
      .mutation(({ ctx: { records, account }, input }) => {
        const group = neighborhoods(records).find(({ inviteCode }) => inviteCode === input.inviteCode);
        if (group && !group.members.includes(account.id)) group.members.push(account.id);
        return { success: group !== undefined };
      }),

    create: verifiedProcedure
      .input(z.object({ name: title, description }))
      .mutation(({ ctx: { records, account }, input }) => found(neighborhoods(records), account, input)),
  },
} satisfies Group;

export const peerGroups = {
  procedures: {
    create: verifiedProcedure
      .input(
        z.object({
          name: title,
          ageRange: z.enum(["12-14", "15-17", "18+"]),
          gender: z.enum(["male", "female"]),
          parentApproval: z.literal(true),
        }),
      )
      .mutation(({ ctx: { records, account }, input }) => found(peerCircles(records), account, input)),
  },
} satisfies Group;
