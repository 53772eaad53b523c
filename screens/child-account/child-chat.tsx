/*
 * Shows the messages between a child and its parents, and sends new ones. useFamilyChat does the
 * reading and sending for the account in the child mode; the screen turns each message into a
 * bubble and keeps no state of its own.
 */
import { Chat } from "@/components/chat/chat";
import { ChatBubble } from "@/components/chat/chat-bubble";
import { EmptyNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { NoAnswer } from "@/components/ui/with-answer";
import { SECOND_MS } from "@/constants/time";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useFamilyChat } from "@/lib/child-mode/family-chat";
import { useChildMode } from "@/lib/child-mode/parameters";
import { useScreenTime } from "@/lib/child-mode/use-screen-time";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * Sets how often useFamilyChat asks for messages: every ten seconds, against thirty for the tasks.
 */
const ASK_EVERY_MS = 10 * SECOND_MS;

/** A child writes with its parents, who read and answer on their own phones. */
export default function ChildChatScreen() {
  const { tx } = useTexts();
  const { clock } = useDateWords();
  const { childAccountId } = useChildMode();
  // Takes the child's side of the talk. The bubbles below compare senderType with the same word to
  // know which are its own.
  const { reading, messages, send } = useFamilyChat("child", { childAccountId, limit: 50, everyMs: ASK_EVERY_MS });
  useScreenTime("child-chat");

  // Goes to NoAnswer along with the reading, because an empty list of messages does not tell by
  // itself whether nothing was written or no answer has come yet.
  const empty = (
    <EmptyNotice
      glyph="chat-bubble-outline"
      title={tx("Nog geen berichten.", "No messages yet.", "لا توجد رسائل بعد.")}
      hint={tx("Stuur een bericht naar je ouders!", "Send a message to your parents!", "أرسل رسالة لوالديك!")}
    />
  );
  // Stands after the time in the note of a parent's message. The child's own bubbles show just the
  // time.
  const parent = tx("Ouder", "Ouder", "الوالد");
  return (
    <ScreenContainer>
      <ScreenHeader title={`💬 ${tx("Ouders chat", "Parents chat", "رسائل الوالدين")}`} />
      <Chat
        returnSends
        onSend={send}
        empty={<NoAnswer of={reading} empty={empty} />}
        placeholder={tx("Schrijf je bericht...", "Schrijf je bericht...", "اكتب رسالتك...")}
      >
        {messages.map(({ id, senderType, content, createdAt }) => (
          <ChatBubble
            key={id}
            own={senderType === "child"}
            text={content}
            note={senderType === "parent" ? `${clock(createdAt)} ${parent}` : clock(createdAt)}
          />
        ))}
      </Chat>
    </ScreenContainer>
  );
}
