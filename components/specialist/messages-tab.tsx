import { EmptyNotice, LoadingNotice } from "@/components/ui/notices";
import { useAuth } from "@/lib/auth/auth-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { type Conversation, ConversationCard } from "./conversation-card";

export function MessagesTab() {
  const { tx } = useTexts();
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
  return conversations.map((conversation) => (
    <ConversationCard key={conversation.otherUserId ?? conversation.senderId} conversation={conversation} />
  ));
}
