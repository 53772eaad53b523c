/*
 * Shows the conversation with one person: a header with a way back, the messages and the box to
 * write in. useDirectChat supplies the messages and the function to send, while the unfinished
 * text comes in as `draft` from the caller. ChatHeader derives a label for the relationship from
 * the person and the viewer's gender.
 */
import { StyleSheet, View } from "react-native";
import { Chat } from "@/components/chat/chat";
import { IconTile } from "@/components/ui/list-row";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { BackButton } from "@/components/ui/screen-header";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { useAuth } from "@/lib/auth/auth-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { type ChatPerson, useDirectChat, type useDrafts } from "@/lib/network/direct-chat";
import { getRelationshipLabel } from "@/lib/network/relationship";
import { useViewer } from "@/lib/profile/use-viewer";
import { ChatMessage } from "./chat-message";

/**
 * useDrafts returns a function, and that function returns the draft for one conversation, hence
 * the double ReturnType. Because the caller owns the draft, it does not depend on this screen
 * staying open.
 */
type Props = { person: ChatPerson; draft: ReturnType<ReturnType<typeof useDrafts>>; onBack: () => void };

/** The conversation between the user and one other. */
export function DirectChat({ person, draft, onBack }: Props) {
  const { tx } = useTexts();
  const { user } = useAuth();
  const { reading, messages, send } = useDirectChat(person);
  // Goes to NoAnswer together with the reading, not straight to Chat, so that the state of the
  // reading can count before this invitation to write is shown.
  const empty = (
    <EmptyNotice
      glyph="chat-bubble-outline"
      title={tx(
        "Nog geen berichten. Stuur het eerste bericht!",
        "No messages yet. Send the first message!",
        "لا توجد رسائل بعد. أرسل أول رسالة!",
      )}
    />
  );
  // A message is the user's own when its senderId equals the signed-in user's id. As long as no
  // user is known, messages with a sender are drawn as the other person's.
  return (
    <>
      <ChatHeader person={person} onBack={onBack} />
      <Chat returnSends maxLength={2000} draft={draft} onSend={send} empty={<NoAnswer of={reading} empty={empty} />}>
        {messages.map((message) => (
          <ChatMessage key={message.id} message={message} isOwn={message.senderId === user?.id} other={person.name} />
        ))}
      </Chat>
    </>
  );
}

function ChatHeader({ person, onBack }: Pick<Props, "person" | "onBack">) {
  const { language } = useTexts();
  const { gender } = useViewer();
  // The default covers a person passed without sharedChildren, as the co-wives list does, so the
  // map below has an array to work on.
  const { name, relationship, wasDivorced, sharedChildren = [] } = person;
  // A person without a relationship is labelled as "partner".
  const label = getRelationshipLabel(relationship || "partner", language, gender, wasDivorced);
  // With two shared children the line reads the label, a dot and both names with a comma between
  // them. Without children the string is empty, and the label stands alone.
  const children = sharedChildren.map((child) => child.name).join(", ");

  return (
    <Row gap={8} style={styles.header}>
      <BackButton onPress={onBack} />
      <IconTile glyph="person" />
      <View style={{ flex: 1 }}>
        <Text strong role="heading">
          {name}
        </Text>
        <Text size="small" tone="primary">
          {children ? `${label} • ${children}` : label}
        </Text>
      </View>
    </Row>
  );
}

/**
 * A minimum height instead of a fixed one lets the header grow when the name or the children's
 * names need more lines.
 */
const styles = StyleSheet.create({ header: { minHeight: 60, paddingVertical: 6, paddingHorizontal: 8 } });
