import { RowCard } from "@/components/ui/list-row";
import { StatusBadge } from "@/components/ui/status-badge";
import { useTexts } from "@/lib/i18n/use-texts";
import { openChat } from "@/lib/specialist/open-chat";

/** Older entries name the sender of the last message only. */
export type Conversation = {
  otherUserId?: number;
  senderId?: number;
  otherUserName?: string;
  senderName?: string;
  lastMessage?: string;
  content?: string;
  unreadCount?: number;
};

type Props = {
  conversation: Conversation;
  /** For who has no name. */
  nameless?: string;
  /** What stands there while nobody has written. */
  unwritten?: string;
};

/** A conversation between a parent and a supervisor, the same on both sides. */
export function ConversationCard({ conversation, nameless = "Ouder", unwritten = "..." }: Props) {
  const { dig } = useTexts();
  const { otherUserId, senderId, otherUserName, senderName, lastMessage, content, unreadCount = 0 } = conversation;
  const name = otherUserName || senderName || nameless;
  return (
    <RowCard
      glyph="person"
      title={name}
      hint={lastMessage || content || unwritten}
      hintLines={1}
      trailing={unreadCount > 0 ? <StatusBadge tone="success" title={dig(unreadCount)} /> : undefined}
      onPress={() => openChat(otherUserId ?? senderId, name)}
    />
  );
}
