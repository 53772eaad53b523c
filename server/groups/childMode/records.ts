import { z } from "zod";
import { newCode } from "../../codes";
import { keep, type Records } from "../../records";

export const dayKey = z.iso.date();
const count = z.int().min(0);

export const newAccount = z.object({
  childProfileId: z.int().positive(),
  ageGroup: z.enum(["12-14", "15-17", "18+"]),
  gender: z.enum(["male", "female"]),
  language: z.enum(["nl", "en", "ar"]),
});

/** What the phone reports of a day in the child mode: always the whole day so far. */
export const dayReport = z.object({
  childAccountId: z.int().positive(),
  date: dayKey,
  appUsageMinutes: count,
  dhikrCompleted: count,
  tasksCompleted: count,
  aiQuestionsAsked: count,
  screensVisited: z.array(z.string()),
  totalScreenTime: count,
});

export const appUsage = z.object({
  packageName: z.string().min(1),
  appName: z.string(),
  usageSeconds: count,
  category: z.string(),
  openCount: count,
});

export type CustomTask = {
  id: number;
  title: string;
  description?: string;
  category: string;
  priority: string;
  dueDate?: string;
  status: "pending" | "completed";
  childNote?: string;
  createdAt: string;
  completedAt?: string;
};

export type FamilyChatMessage = { id: number; senderType: "parent" | "child"; content: string; createdAt: string };

export type Conversation = {
  id: number;
  title?: string;
  parentReviewed: boolean;
  questions: { text: string; askedAt: string }[];
  createdAt: string;
  updatedAt?: string;
};

export type AppOfDay = z.infer<typeof appUsage> & { date: string };

export type ChildAccount = z.infer<typeof newAccount> & {
  id: number;
  /** The public code of its child, once the server knows the child. Whoever made the account has no more of it. */
  childCode?: string;
  madeBy: number;
  accessCode: string;
  reports: z.infer<typeof dayReport>[];
  apps: AppOfDay[];
  tasks: CustomTask[];
  messages: FamilyChatMessage[];
  conversations: Conversation[];
  /** No screen of the app reports these: only the sample child has them. */
  activityLog: { activityType: string; createdAt: string }[];
  achievements: { id: number; earnedAt: string }[];
  challenges: { id: number; status: string; completedAt?: string }[];
  adhkar: { date: string; morning: boolean; evening: boolean }[];
};

export const childAccounts = keep<ChildAccount[]>("childAccounts", []);

const numbering = keep("childModeNumbers", { last: 0 });

/** One count for all that the child mode keeps, so a number names one thing only, whoever asks. */
export const nextNumber = (records: Records) => ++numbering(records).last;

export function addAccount(
  records: Records,
  parent: { id: number },
  fields: z.infer<typeof newAccount>,
  accessCode = newCode(),
): ChildAccount {
  const account: ChildAccount = {
    ...fields,
    id: nextNumber(records),
    madeBy: parent.id,
    accessCode,
    reports: [],
    apps: [],
    tasks: [],
    messages: [],
    conversations: [],
    activityLog: [],
    achievements: [],
    challenges: [],
    adhkar: [],
  };
  childAccounts(records).push(account);
  return account;
}
