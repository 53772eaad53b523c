import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useAuth } from "@/lib/auth/auth-provider";
import { showsSent } from "@/lib/server/sent-message";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { giveHaptic } from "@/platform/haptics";

/** With whom the user writes, and what is known of the two. */
export type ChatPerson = {
  id: number;
  name: string;
  /** A code; without one they are spouses. */
  relationship?: string;
  wasDivorced?: boolean;
  sharedChildren?: { id: string; name: string }[];
};

const ASK_EVERY_MS = 5000;

/** The messages between the user and one other, as they come in, and the way to send one. */
export function useDirectChat({ id, sharedChildren }: ChatPerson) {
  const reading = trpc.links.directMessages.useQuery({ otherParentId: id }, useLive(ASK_EVERY_MS));
  const { data } = reading;
  const { user } = useAuth();
  const { directMessages } = trpc.useUtils().links;
  const { mutateAsync } = trpc.links.sendDirectMessage.useMutation();
  useReadMark(id, data && (data.find(({ senderId }) => senderId === id)?.id ?? 0));

  async function send(content: string) {
    await mutateAsync({ recipientId: id, content, childId: sharedChildren?.[0]?.id });
    giveHaptic("light");
    // It has arrived, however slow the server's next answer is.
    const createdAt = new Date().toISOString();
    const message = {
      id: -Date.now(),
      senderId: user?.id ?? 0,
      type: "text" as const,
      content,
      createdAt,
      isRead: false,
    };
    directMessages.setData({ otherParentId: id }, (now = []) =>
      showsSent(content, now, data) ? now : [message, ...now],
    );
    reading.refetch();
  }
  return { reading, messages: data ? [...data].reverse() : [], send };
}

/** Tells the server that the user reads what the other wrote: at the opening, and when more comes in meanwhile. */
function useReadMark(senderId: number, newestId: number | undefined) {
  const { mutate } = trpc.messages.markDirectRead.useMutation();
  const known = useRef<number>(undefined);
  const markRead = useEffectEvent(() => mutate({ senderId }));

  useEffect(() => markRead(), []);
  useEffect(() => {
    if (newestId === undefined) return;
    if (known.current !== undefined && newestId !== known.current) markRead();
    known.current = newestId;
  }, [newestId]);
}

/** What was typed for each person and not sent yet. Nobody finds the words meant for another. */
export function useDrafts() {
  const [drafts, setDrafts] = useState<Record<number, string>>({});
  return (personId: number) => {
    const setDraft = (change: React.SetStateAction<string>) =>
      setDrafts((all) => {
        const draft = all[personId] ?? "";
        return { ...all, [personId]: typeof change === "function" ? change(draft) : change };
      });
    return [drafts[personId] ?? "", setDraft] as [string, typeof setDraft];
  };
}
