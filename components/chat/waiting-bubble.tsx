/*
 * Shows a spinner beside a short text in a chat bubble. The text goes in as children, not as
 * `text`, so that both fit in one row. Without `own` the bubble stands on the other party's side.
 */
import { ActivityIndicator } from "react-native";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { ChatBubble } from "./chat-bubble";

/** Stands last in a chat while an answer is written. */
export function WaitingBubble() {
  const { tx } = useTexts();
  const { primary } = useReadableColors();
  return (
    <ChatBubble>
      <Row gap={10}>
        <ActivityIndicator color={primary} />
        <Text tone="muted" style={{ flexShrink: 1 }}>
          {tx("Aan het nadenken...", "Thinking...", "جارٍ التفكير...")}
        </Text>
      </Row>
    </ChatBubble>
  );
}
