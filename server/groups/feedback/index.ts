import { z } from "zod";
import { openEndpoint } from "../../endpoint";
import type { Group } from "../../group";
import { keep, nextId } from "../../records";

export type Feedback = {
  id: number;
  kind: "suggestion" | "contact";
  source: "app" | "web";
  language: "nl" | "en" | "ar";
  message: string;
  name?: string;
  email?: string;
  userId?: number;
  status: "new" | "handled";
  createdAt: string;
};

/** What users wrote to the people behind the app, and the AI texts that they reported. */
export const feedbackOf = keep<Feedback[]>("feedback", []);

const message = z.object({
  kind: z.enum(["suggestion", "contact"]),
  source: z.enum(["app", "web"]),
  language: z.enum(["nl", "en", "ar"]),
  message: z.string().trim().min(1),
  name: z.string().optional(),
  email: z.string().optional(),
});

export const feedback = {
  procedures: {},
  endpoints: [
    openEndpoint("POST /api/feedback", message, async ({ service, account, input }) => {
      const list = feedbackOf(service.store.records);
      // Who wrote it is whoever is signed in, whatever the message says.
      const createdAt = service.now().toISOString();
      list.push({ id: nextId(list), ...input, userId: account?.id, status: "new", createdAt });
      await service.store.save();
      return { ok: true };
    }),
  ],
} satisfies Group;
