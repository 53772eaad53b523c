import { z } from "zod";
import { displayName, placeOf } from "../../accounts";
import { type Account, keep, keepOnly, keepPerAccount, type Records } from "../../records";
import { rolesOf, setRoles } from "../../roles";

export const EXPERTISE = ["tarbiya", "tazkiya", "tasfiya", "psychology", "family", "education", "quran"] as const;
const LANGUAGES = ["nl", "ar", "en", "fr", "tr"] as const;
export const STATUSES = ["active", "paused", "completed", "archived"] as const;
export const NOTE_TYPES = ["feedback", "progress", "guidance", "observation", "milestone", "concern"] as const;

export const text = z.string().trim().min(1);
const day = z.iso.date();

/** What a supervisor says of themselves. */
export const newProfile = z.object({
  displayName: text,
  bio: text.optional(),
  expertise: z.array(z.enum(EXPERTISE)).min(1),
  languages: z.array(z.enum(LANGUAGES)).min(1),
  country: text.optional(),
  city: text.optional(),
  phone: text.optional(),
});

export type Profile = z.infer<typeof newProfile> & {
  isAvailable: boolean;
  maxFamilies?: number;
  rating?: number;
  verified?: boolean;
  functionRoles?: string[];
  /** Entries from before supervisors had numbers of their own name the account only. */
  namesAccountOnly?: boolean;
  /** When the dashboard was last open. */
  lastSeenAt?: string;
};

export const isSpecialist = (account: Account) => rolesOf(account).includes("specialist");

/** Empty for who never was a supervisor. `lastMessage` is the newest one from before a dismissal. */
const profiles = keepPerAccount<{ profile?: Profile; lastMessage?: number }>("specialistProfile", {});

/** None for who is no supervisor, or no longer. */
export const profileOf = (records: Records, account: Account) =>
  isSpecialist(account) && records.keptPerAccount[account.id]?.specialistProfile
    ? profiles(records, account).profile
    : undefined;

/** Gives an account the role of a supervisor, and the public profile that goes with it. */
export function makeSpecialist(records: Records, account: Account, profile: z.infer<typeof newProfile>) {
  setRoles(account, [...rolesOf(account), "specialist"]);
  profiles(records, account).profile = { isAvailable: true, ...profile };
}

/** For who becomes a supervisor without having said anything of themselves: the public profile of before, or a first one. */
export function giveProfile(records: Records, account: Account) {
  const kept = profiles(records, account);
  const { city, country } = placeOf(records, account);
  kept.profile ??= {
    isAvailable: true,
    displayName: displayName(account),
    expertise: ["tarbiya"],
    languages: [account.language],
    city: city || undefined,
    country: country || undefined,
  };
}

/** A parent who asks for a supervisor, and one who is entrusted to them: "active" once the supervisor has accepted. */
export type Assignment = {
  id: number;
  specialistId: number;
  parentId: number;
  status: "pending" | "active";
  /** Of a request: the parents of the family then. It isn't about who joins later. */
  askedFor?: number[];
  expertise?: string;
  assignmentNotes?: string;
  assignedAt: string;
};
const keptAssignments = keep<(Assignment & { familyId?: number })[]>("specialistAssignments", []);

export function assignments(records: Records): Assignment[] {
  const all = keptAssignments(records);
  // Older ones name a family by its father alone.
  for (const each of all) each.parentId ??= each.familyId ?? 0;
  return all;
}

/** With the role all families go, and what their parents wrote: who becomes a supervisor anew begins without any. */
export function dismiss(records: Records, account: Account) {
  keepOnly(assignments(records), ({ specialistId }) => specialistId !== account.id);
  const kept = profiles(records, account);
  if (kept.profile) kept.lastMessage = conversations(records).at(-1)?.id;
}

/** Whatever else a goal carries stays with it. */
const goal = z.looseObject({ text, completed: z.boolean() });
export const goals = z.array(goal);

export const newPlan = z.object({
  familyId: z.int().positive(),
  childId: z.int().positive(),
  title: text,
  issueDescription: text.optional(),
  planContent: text.optional(),
  priority: z.enum(["low", "medium", "high", "urgent"]),
  category: z.enum(["behavior", "emotional", "social", "academic", "faith", "health"]).optional(),
  goals: goals.optional(),
  startDate: day.optional(),
  targetEndDate: day.optional(),
});

export type Plan = Omit<z.infer<typeof newPlan>, "goals"> & {
  id: number;
  specialistId: number;
  /** All by which the child went when the plan was made. */
  childNumbers?: number[];
  /** Older plans keep them as the JSON text of a list. */
  goals?: z.infer<typeof goals> | string;
  status: (typeof STATUSES)[number];
  updatedAt: string;
};
export const plans = keep<Plan[]>("specialistPlans", []);

export type Note = {
  id: number;
  treatmentPlanId: number;
  type: (typeof NOTE_TYPES)[number];
  content: string;
  visibleToParents: boolean;
  pinned?: boolean;
  createdAt: string;
};
export const notes = keep<Note[]>("specialistNotes", []);

export type SpecialistMessage = {
  id: number;
  senderId: number;
  recipientId: number;
  content: string;
  createdAt: string;
  isRead: boolean;
};
export const conversations = keep<SpecialistMessage[]>("specialistMessages", []);

/** What an account may read: nothing of who has gone, nor of what it wrote with parents before a dismissal. */
export function messagesOf(records: Records, account: Account): SpecialistMessage[] {
  const { lastMessage = 0 } = profiles(records, account);
  const people = new Map(records.accounts.map((each) => [each.id, each]));
  return conversations(records).filter(({ id, senderId, recipientId }) => {
    const other = people.get(senderId === account.id ? recipientId : senderId);
    const isOwn = senderId === account.id || recipientId === account.id;
    return isOwn && other !== undefined && (id > lastMessage || isSpecialist(other));
  });
}

/** With which somebody becomes a supervisor, once. */
export const invitationCodes = keep<{ code: string; usedBy?: number }[]>("specialistInvitations", []);
