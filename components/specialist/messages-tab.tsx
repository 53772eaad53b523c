import { Card } from "@/components/ui/card";
import { ListRow } from "@/components/ui/list-row";
import { EmptyNotice, LoadingNotice } from "@/components/ui/notices";
import { StatusBadge } from "@/components/ui/status-badge";
import { useAuth } from "@/lib/auth/auth-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { openParentChat } from "@/lib/specialist/open-chat";

/** Older entries name the sender of the last message only. */
type Conversation = {
  otherUserId?: number;
  senderId?: number;
  otherUserName?: string;
  senderName?: string;
  lastMessage?: string;
  content?: string;
  unreadCount?: number;
};

export function MessagesTab() {
  const { tx, dig } = useTexts();
  const { user } = useAuth();
  const { data, isLoading } = trpc.specialist.getMessages.useQuery(
    { specialistId: 0 },
    { ...useLive(), enabled: user !== null },
  );
  const conversations: Conversation[] = data ?? [];
  if (isLoading) return <LoadingNotice />;
  if (conversations.length === 0) {
    return (
      <EmptyNotice
        glyph="chat-bubble-outline"
        title={tx(
          "Nog geen berichten. Ouders kunnen je berichten sturen nadat ze je selecteren.",
          "No messages yet. Parents can message you after selecting you.",
          "لا توجد رسائل بعد. يمكن للآباء مراسلتك بعد اختيارك.",
        )}
      />
    );
  }
  return conversations.map((conversation) => {
    const id = conversation.otherUserId ?? conversation.senderId;
    const name = conversation.otherUserName || conversation.senderName || "Ouder";
    const { unreadCount = 0 } = conversation;
    return (
      <Card key={id} style={{ paddingVertical: 4 }}>
        <ListRow
          glyph="person"
          title={name}
          hint={conversation.lastMessage || conversation.content || "..."}
          hintLines={1}
          trailing={unreadCount > 0 ? <StatusBadge tone="success" title={dig(unreadCount)} /> : undefined}
          onPress={() => openParentChat(id, name)}
        />
      </Card>
    );
  });
}
