/*
 * Lets a child talk with an AI helper. useChildAiChat gets the parameters of the child mode and
 * gives back the messages, the waiting flag and the way to send, so the screen only draws what the
 * hook holds.
 */
import { ReportAiContent } from "@/components/advisor/report-ai-content";
import { Chat } from "@/components/chat/chat";
import { ChatBubble } from "@/components/chat/chat-bubble";
import { WaitingBubble } from "@/components/chat/waiting-bubble";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { useChildAiChat } from "@/lib/child-mode/ai-chat";
import { useChildMode } from "@/lib/child-mode/parameters";
import { useScreenTime } from "@/lib/child-mode/use-screen-time";
import { useTexts } from "@/lib/i18n/use-texts";

/** A child asks what it wants to know. The questions are forgotten when it leaves; its parents see their titles. */
export default function ChildAskAIScreen() {
  const { tx } = useTexts();
  const { messages, waiting, send } = useChildAiChat(useChildMode().parameters);
  // Called for its effect alone, under a key of its own; the family chat and the task list pass
  // theirs.
  useScreenTime("ask-ai");

  // The welcome is drawn while the list is empty and is never a message itself, so it disappears
  // with the first one. The waiting bubble stands last, below the question it belongs to. Only
  // answers of the assistant carry the way to report them, with the full text passed along.
  return (
    <ScreenContainer>
      <ScreenHeader title={`🤖 ${tx("Vraag AI", "Ask AI", "اسأل الذكاء الاصطناعي")}`} />
      <Chat
        returnSends
        onSend={send}
        waiting={waiting}
        placeholder={tx("Stel je vraag hier...", "Stel je vraag hier...", "اكتب سؤالك هنا...")}
      >
        {messages.length === 0 && <ChatBubble text={welcome(tx)} />}
        {messages.map(({ role, content }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: messages are only ever added at the end
          <ChatBubble key={place} own={role === "user"} text={content}>
            {role === "assistant" && <ReportAiContent content={content} surface="child-ask-ai" />}
          </ChatBubble>
        ))}
        {waiting && <WaitingBubble />}
      </Chat>
    </ScreenContainer>
  );
}

/**
 * A plain function rather than a component, so it is handed tx instead of calling the hook. Taking
 * the type from useTexts keeps the two in step.
 */
const welcome = (tx: ReturnType<typeof useTexts>["tx"]) =>
  tx(
    "Assalaamu 'alaykum! Ik ben je helper. Je kunt me alles vragen over je dien, studie of leven. Ik zal je in shaa Allaah antwoorden op een manier die bij je leeftijd past.",
    "Assalaamu 'alaykum! I'm your helper. You can ask me anything about your deen, studies or life. I will answer you in shaa Allaah in a way suitable for your age.",
    "السلام عليكم! أنا مساعدك. يمكنك أن تسألني عن أي شيء يتعلق بدينك أو دراستك أو حياتك. سأجيبك بإذن الله بما يناسب عمرك.",
  );
