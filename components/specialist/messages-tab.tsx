/*
 * Lists a specialist's conversations as cards, or passes the query and an empty notice to NoAnswer
 * when there is nothing to list. The cards themselves open the chats.
 */
import { EmptyNotice } from "@/components/ui/notices";
import { NoAnswer } from "@/components/ui/with-answer";
import { useAuth } from "@/lib/auth/auth-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { type Conversation, ConversationCard } from "./conversation-card";

export function MessagesTab() {
  const { tx } = useTexts();
  const { user } = useAuth();
  // The query waits until a user is present. enabled comes after the spread so that it wins over
  // any value among the live options.
  const reading = trpc.specialist.getMessages.useQuery({ specialistId: 0 }, { ...useLive(), enabled: user !== null });
  const conversations: Conversation[] = reading.data ?? [];
  if (conversations.length === 0) {
    const empty = (
      <EmptyNotice
        glyph="chat-bubble-outline"
        title={tx(
          "Nog geen berichten. Ouders kunnen je berichten sturen nadat ze je selecteren.",
          "No messages yet. Parents can message you after selecting you.",
          "لا توجد رسائل بعد. يمكن للآباء مراسلتك بعد اختيارك.",
        )}
      />
    );
    return <NoAnswer of={reading} empty={empty} />;
  }
  // The key picks the id in the same order as the card does when it opens the chat.
  return conversations.map((conversation) => (
    <ConversationCard key={conversation.otherUserId ?? conversation.senderId} conversation={conversation} />
  ));
}
