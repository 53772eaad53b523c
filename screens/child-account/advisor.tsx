/*
 * Holds a talk with a built-in advisor, starting from a greeting and adding each question together
 * with its answer. The messages live in the state of the screen alone and are gone when it
 * unmounts.
 */
import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { Chat } from "@/components/chat/chat";
import { ChatBubble } from "@/components/chat/chat-bubble";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ADVISOR_GREETINGS } from "@/data/child-mode/advisor";
import { getResponse } from "@/lib/child-mode/advisor";
import { useTexts } from "@/lib/i18n/use-texts";

type AdvisorMessage = { role: "advisor" | "user"; text: string };

/** Good advice that works without a connection. What is asked here stays here. */
export default function ChildAdvisorScreen() {
  const { t, tx, language } = useTexts();
  // A parameter of the route is text, so it is compared with "true". Any other value, or none,
  // gives the normal greeting.
  const { emergency } = useLocalSearchParams<{ emergency?: string }>();
  // The function runs at the first render only, so the greeting keeps its language if that changes
  // later.
  const [messages, setMessages] = useState<AdvisorMessage[]>(() => [
    { role: "advisor", text: tx(...ADVISOR_GREETINGS[emergency === "true" ? "emergency" : "normal"]) },
  ]);

  // getResponse answers at once, so question and answer go in as one update and no waiting state
  // is needed. Building on the previous list keeps both pairs if two sends come before a render.
  const handleSend = (text: string) =>
    setMessages((all) => [...all, { role: "user", text }, { role: "advisor", text: getResponse(text, language) }]);

  return (
    <ScreenContainer>
      <ScreenHeader title={`💬 ${t("child_advisor.title")}`} />
      <Chat returnSends onSend={handleSend} placeholder={t("child_advisor.placeholder")}>
        {messages.map(({ role, text }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: messages are only ever added at the end
          <ChatBubble key={place} own={role === "user"} text={text} />
        ))}
      </Chat>
    </ScreenContainer>
  );
}
