import { showsSent } from "@/lib/server/sent-message";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/** As many messages as a parent's phone reads. */
export const FAMILY_CHAT_LIMIT = 100;

type Asked = { childAccountId: number; limit: number; everyMs?: number };

/** What a child and its parents write to each other, the oldest first. */
export function useFamilyChat(senderType: "parent" | "child", { childAccountId, limit, everyMs }: Asked) {
  const asked = { childAccountId, limit };
  const reading = trpc.familyChat.getMessages.useQuery(asked, useLive(everyMs));
  const { getMessages } = trpc.useUtils().familyChat;
  const { mutateAsync } = trpc.familyChat.send.useMutation();

  async function send(content: string) {
    await mutateAsync({ childAccountId, senderType, content });
    // It has arrived, however slow the server's next answer is.
    const message = { id: -Date.now(), senderType, content, createdAt: new Date().toISOString() };
    getMessages.setData(asked, (now = []) => (showsSent(content, now, reading.data) ? now : [...now, message]));
    reading.refetch();
  }
  return { reading, messages: reading.data ?? [], send };
}
