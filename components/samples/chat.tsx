/*
 * Shows a conversation that works without a server. Two fixed bubbles open it, what the user sends
 * is added after a short wait, and a waiting bubble closes it. The outcome of a message is passed
 * to Chat through the promise of send.
 */
import { useState } from "react";
import { View } from "react-native";
import { Chat } from "@/components/chat/chat";
import { ChatBubble } from "@/components/chat/chat-bubble";
import { WaitingBubble } from "@/components/chat/waiting-bubble";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";

/** Every second message fails, and stays in the field. */
export function ChatSample() {
  const { tx } = useTexts();
  const { clock } = useDateWords();
  const [sent, setSent] = useState<string[]>([]);
  const [tries, setTries] = useState(0);

  async function send(text: string) {
    // The tries read below are those of the render that made this function, not the raised count.
    // So the first message sees 0 and passes, the second sees 1 and throws.
    setTries(tries + 1);
    await new Promise((resolve) => setTimeout(resolve, 400));
    if (tries % 2 === 1) throw new Error("offline");
    // Adds to the newest list, not to the one from before the wait, so a message that arrived
    // meanwhile is kept.
    setSent((texts) => [...texts, text]);
  }

  return (
    <View style={{ height: 420, marginHorizontal: -20 }}>
      <Chat onSend={send}>
        <ChatBubble
          text={tx(
            "As-salaamu 3alaykum, is Ahmad al thuis?",
            "As-salaamu 3alaykum, is Ahmad home yet?",
            "السلام عليكم، هل وصل أحمد إلى البيت؟",
          )}
          note={clock("2026-01-03T14:05")}
        />
        <ChatBubble
          own
          text={tx("Ja, alhamdulillah.", "Yes, alhamdulillah.", "نعم، الحمد لله.")}
          note={`${clock("2026-01-03T14:06")} ✓✓`}
        />
        {sent.map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows
          <ChatBubble key={index} own text={text} />
        ))}
        <WaitingBubble />
      </Chat>
    </View>
  );
}
