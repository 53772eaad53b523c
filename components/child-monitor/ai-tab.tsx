import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { WithAnswer } from "@/components/ui/with-answer";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/** What the child talked about with the AI: the titles, not the words. */
export function AiTab({ childAccountId }: { childAccountId: number }) {
  const { tx } = useTexts();
  const talks = trpc.childAiChat.listConversations.useQuery({ childAccountId, limit: 20 }, useLive());
  const empty = tx(
    "Het kind heeft nog geen gesprekken gestart",
    "Het kind heeft nog geen gesprekken gestart",
    "لم يبدأ الطفل أي محادثة بعد",
  );
  return (
    <Card>
      <Text size="heading">
        {tx("AI-gesprekken van het kind", "AI-gesprekken van het kind", "محادثات الطفل مع الذكاء الاصطناعي")}
      </Text>
      <WithAnswer of={talks} empty={<Text tone="muted">{empty}</Text>}>
        {(known) => known.map((talk) => <TalkLine key={talk.id} talk={talk} />)}
      </WithAnswer>
    </Card>
  );
}

type Talk = {
  title?: string;
  parentReviewed?: boolean;
  messageCount?: number;
  createdAt: string;
  updatedAt?: string;
};

function TalkLine({ talk: { title, parentReviewed, messageCount, createdAt, updatedAt } }: { talk: Talk }) {
  const { tx, dig } = useTexts();
  const { words } = useDateWords();
  return (
    <View style={{ gap: 4 }}>
      <Row align="flex-start">
        <Text strong style={{ flex: 1 }}>
          {title || "..."}
        </Text>
        <StatusBadge
          tone={parentReviewed ? "success" : "warning"}
          title={parentReviewed ? tx("Beoordeeld", "Beoordeeld", "تمت المراجعة") : tx("Nieuw", "Nieuw", "جديد")}
        />
      </Row>
      <Hint>
        {`${dig(messageCount ?? 0)} ${tx("berichten", "berichten", "رسائل")} • ${words(updatedAt ?? createdAt, { dateStyle: "short" })}`}
      </Hint>
    </View>
  );
}
