import { pushMessage } from "./pushes";
import { type Account, type ChatMessage, nextId, type Records } from "./records";

/** As many of a conversation as a phone gets, the newest. */
export const MOST_MESSAGES = 500;

type NewMessage = Pick<ChatMessage, "type" | "content"> & { from: Account; to: Account };

export function addMessage(records: Records, { from, to, type, content }: NewMessage, now: Date): ChatMessage {
  const { messages } = records;
  const id = nextId(messages);
  const createdAt = now.toISOString();
  const message = { id, senderId: from.id, recipientId: to.id, type, content, createdAt, isRead: false };
  messages.push(message);
  pushMessage(records, from, to, message);
  return message;
}
