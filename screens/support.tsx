/*
 * Draws the conversation with technical support and, above it, a button that leads to the team on
 * WhatsApp. The messages and the waiting state live in useSupportChat; this screen only shows them
 * and hands typed text to its send function. When that hook reports needsHuman, the button changes
 * from an outline to a filled one. A press on it passes the user's latest question along.
 */
import { StyleSheet, View } from "react-native";
import { Chat } from "@/components/chat/chat";
import { ChatBubble } from "@/components/chat/chat-bubble";
import { WaitingBubble } from "@/components/chat/waiting-bubble";
import { COLUMN } from "@/components/ui/column";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { useSupportChat } from "@/lib/support/support-chat";
import { useSupportChatLink } from "@/lib/support/whatsapp";
import { useColorScheme } from "@/lib/theme/theme-provider";

/**
 * In the order Dutch, English, Arabic, like the arguments of tx on this screen.
 */
const NO_NUMBER: Texts = [
  "Direct contact via WhatsApp komt binnenkort, in shaa Allaah.",
  "Direct WhatsApp contact will be available soon, in shaa Allaah.",
  "سيُفعَّل التواصل المباشر عبر واتساب قريبًا إن شاء الله.",
];

/** Help with the app itself, also for who can't sign in. */
export default function SupportScreen() {
  const { tx } = useTexts();
  const { messages, waiting, needsHuman, send } = useSupportChat();
  const openChat = useSupportChatLink(NO_NUMBER);
  // Searches from the end and passes over replies: after question A, reply, question B, reply,
  // this is B. Before the first question it is undefined, and openChat then gets a full stop
  // instead of a colon, a line break and the question.
  const lastQuestion = messages.findLast(({ role }) => role === "user")?.content;

  // WaitingBubble comes after the mapped messages, so it stands below the newest one.
  return (
    <ScreenContainer>
      <ScreenHeader
        title={tx("Technische support", "Technical support", "الدعم التقنيّ")}
        onBack={() => goBackOr("/login")}
      />
      <Chat
        // The text leaves the field at once: it stands in the conversation, answered or not.
        onSend={(text) => void send(text)}
        waiting={waiting}
        placeholder={tx("Typ uw technische vraag…", "Type your technical question…", "اكتب سؤالك التقنيّ…")}
        above={<TeamButton isUrgent={needsHuman} onPress={() => openChat(lastQuestion ? `:\n${lastQuestion}` : ".")} />}
      >
        {messages.map(({ role, content }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: messages are only ever added at the end
          <ChatBubble key={place} own={role === "user"} text={content} />
        ))}
        {waiting && <WaitingBubble />}
      </Chat>
    </ScreenContainer>
  );
}

/** The colours by which people know the messaging service, dark enough for letters. */
const GREEN = "#128C7E";
const LIGHT_GREEN = "#25D366";

function TeamButton({ isUrgent, onPress }: { isUrgent: boolean; onPress: () => void }) {
  const { tx } = useTexts();
  const isDark = useColorScheme() === "dark";
  // Urgent letters stand on the GREEN fill in both schemes, so they are white. Otherwise there is
  // no fill and the letters must show against the screen: the light green on dark, the darker one
  // on light.
  const color = isUrgent ? "#FFFFFF" : isDark ? LIGHT_GREEN : GREEN;
  return (
    <View style={styles.place}>
      <Tappable
        onPress={onPress}
        style={[styles.team, { borderColor: LIGHT_GREEN }, isUrgent && { backgroundColor: GREEN }]}
      >
        <Row gap={8}>
          <Glyph name="chat" size={20} color={color} />
          <Text strong align="center" style={{ color, flexShrink: 1 }}>
            {tx(
              "Direct contact met het team (WhatsApp)",
              "Contact the team directly (WhatsApp)",
              "التواصل مع الفريق مباشرةً (واتساب)",
            )}
          </Text>
        </Row>
      </Tappable>
    </View>
  );
}

/**
 * COLUMN is spread first, so the padding written after it wins if both set one.
 */
const styles = StyleSheet.create({
  place: { ...COLUMN, paddingHorizontal: 12 },
  team: {
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 16,
    borderWidth: 1.5,
  },
});
