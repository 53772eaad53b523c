/*
 * Shows one message of a conversation in the form that its type asks for: a bubble, a card or a
 * centred line. ChatMessage decides this from the type and, for link requests, from who sent it;
 * the other components only draw. A type that none of the tests knows ends up as an ordinary
 * bubble with its content.
 */
import { StyleSheet } from "react-native";
import { ChatBubble } from "@/components/chat/chat-bubble";
import { Card } from "@/components/ui/card";
import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { type Texts, tx } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import type { DirectMessage } from "@/lib/network/types";
import { LinkRequestActions } from "./link-request-actions";

type Props = {
  message: DirectMessage;
  isOwn: boolean;
  /** The name of the one with whom the user writes. */
  other: string;
};

/** What one parent wrote to the other, or what the app told them. */
export function ChatMessage({ message, isOwn, other }: Props) {
  const texts = useTexts();
  const { clock } = useDateWords();
  const { type, content, createdAt, isRead } = message;

  // The same request looks different to each side: the receiver gets a card with actions, while
  // the sender falls through to the next test and gets just a line that it was sent.
  if (type === "link_request" && !isOwn) return <AskedLink message={message} senderName={other} />;
  if (type === "link_request") {
    return <Notice text={texts.tx("Koppelverzoek verstuurd.", "Link request sent.", "تم إرسال طلب الربط.")} />;
  }
  if (type === "notification") return <Notice text={content} />;
  if (isUpdate(type)) return <Update type={type} message={message} />;
  // Own messages carry one tick, or two once they are read. Those of the other show the time
  // alone.
  return (
    <ChatBubble
      own={isOwn}
      text={content}
      note={isOwn ? `${clock(createdAt)} ${isRead ? "✓✓" : "✓"}` : clock(createdAt)}
    />
  );
}

/**
 * The actions need the sender's id, which the message carries, while the name comes from the
 * conversation.
 */
function AskedLink({ message, senderName }: { message: DirectMessage; senderName: string }) {
  const { tx } = useTexts();
  return (
    <Card tone="warning" style={styles.card}>
      <Row>
        <IconTile glyph="person-add" tint="warning" />
        <Text strong style={{ flex: 1 }}>
          {tx("Koppelverzoek", "Link Request", "طلب ربط")}
        </Text>
      </Row>
      <Text>{message.content}</Text>
      <LinkRequestActions senderId={message.senderId} senderName={senderName} />
    </Card>
  );
}

function Notice({ text }: { text: string }) {
  return (
    <Text size="small" tone="warning" align="center" style={styles.notice}>
      {text}
    </Text>
  );
}

/**
 * The keys are the message types that get an update card, so a new entry here is enough to give
 * another type its card. With satisfies each entry is checked while the exact keys are kept; a
 * Record annotation would widen them to string.
 */
const UPDATES = {
  activity_update: { glyph: "check-circle", label: ["Activiteit bijgewerkt", "Activity updated", "تحديث نشاط"] },
  environment_update: { glyph: "edit-note", label: ["Omgeving bijgewerkt", "Environment updated", "تحديث البيئة"] },
  consultation_share: {
    glyph: "help-outline",
    label: ["Consultatie gedeeld", "Consultation shared", "استشارة مشتركة"],
  },
} satisfies Record<string, { glyph: GlyphName; label: Texts }>;

/**
 * Object.hasOwn looks at the table's own keys alone. The "in" operator would also accept an
 * inherited name such as "toString", for which there is no glyph or label.
 */
const isUpdate = (type: string): type is keyof typeof UPDATES => Object.hasOwn(UPDATES, type);

const MOMENT = { day: "2-digit", month: "short", hour: "2-digit", minute: "2-digit" } as const;

/**
 * The imported tx takes the language as its first argument, with the label's three texts spread
 * behind it in the order Dutch, English, Arabic. The tx that useTexts gives is called without a
 * language.
 */
function Update({ type, message }: { type: keyof typeof UPDATES; message: DirectMessage }) {
  const { language } = useTexts();
  const { words } = useDateWords();
  const { glyph, label } = UPDATES[type];
  return (
    <Card tone="success" style={styles.card}>
      <Row gap={8}>
        <Glyph name={glyph} size={20} tone="success" />
        <Text size="small" strong tone="success" style={{ flex: 1 }}>
          {tx(language, ...label)}
        </Text>
      </Row>
      <Text>{message.content}</Text>
      <Hint align="end">{words(message.createdAt, MOMENT)}</Hint>
    </Card>
  );
}

/**
 * Cards and notices are centred, as they belong to neither side of the conversation.
 */
const styles = StyleSheet.create({
  card: { alignSelf: "center", width: "90%", gap: 8 },
  notice: { alignSelf: "center", maxWidth: "90%", paddingVertical: 4 },
});
