import type { ComponentProps } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { ChatLog } from "@/components/chat/chat";
import { ChatBubble } from "@/components/chat/chat-bubble";
import { Composer } from "@/components/chat/composer";
import { Card } from "@/components/ui/card";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { FAMILY_CHAT_LIMIT, useFamilyChat } from "@/lib/child-mode/family-chat";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = { childAccountId: number; draft: ComponentProps<typeof Composer>["draft"] };

/** What a parent and the child write, the newest on top. */
export function ChatTab({ childAccountId, draft }: Props) {
  const { tx } = useTexts();
  const { clock } = useDateWords();
  const { reading, messages, send } = useFamilyChat("parent", { childAccountId, limit: FAMILY_CHAT_LIMIT });
  const empty = (
    <Text tone="muted" align="center">
      {tx("Begin een gesprek met je kind", "Begin een gesprek met je kind", "ابدأ محادثة مع طفلك")}
    </Text>
  );

  return (
    <>
      <Card style={styles.card}>
        <ScrollView nestedScrollEnabled style={{ maxHeight: 366 }}>
          {messages.length === 0 ? (
            <NoAnswer of={reading} empty={empty} />
          ) : (
            <ChatLog style={{ gap: 8 }}>
              {[...messages].reverse().map(({ id, senderType, content, createdAt }) => (
                <ChatBubble key={id} own={senderType === "parent"} text={content} note={clock(createdAt)} />
              ))}
            </ChatLog>
          )}
        </ScrollView>
      </Card>
      <Composer
        returnSends
        draft={draft}
        onSend={send}
        placeholder={tx("Schrijf een bericht...", "Schrijf een bericht...", "اكتب رسالة...")}
      />
    </>
  );
}

const styles = StyleSheet.create({ card: { maxHeight: 400 } });
