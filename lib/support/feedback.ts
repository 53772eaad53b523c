import { authedFetch } from "@/lib/server/requests";

export type FeedbackKind = "suggestion" | "contact";

type FeedbackMessage = {
  kind: FeedbackKind;
  language: string;
  message: string;
  name: string;
  email: string;
  /** Left out when nobody is signed in. */
  userId?: number;
};

/** Whether the server has kept the message. Fails without an answer of ours. */
export async function sendFeedback({ kind, language, userId, ...texts }: FeedbackMessage): Promise<boolean> {
  const [message, name, email] = [texts.message, texts.name, texts.email].map((text) => text.trim());
  const response = await authedFetch("/api/feedback", {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ kind, source: "app", language, message, name, email, userId }),
  });
  const answer = await response.json();
  return answer?.ok === true;
}
