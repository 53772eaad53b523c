import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Text } from "@/components/ui/text";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/** What the child talked about with the AI: the titles, not the words. */
export function AiTab({ childAccountId }: { childAccountId: number }) {
  const { tx, dig } = useTexts();
  const { words } = useDateWords();
  const { data = [] } = trpc.childAiChat.listConversations.useQuery({ childAccountId, limit: 20 }, useLive());
  return (
    <Card>
      <Text size="heading">
        {tx("AI-gesprekken van het kind", "AI-gesprekken van het kind", "محادثات الطفل مع الذكاء الاصطناعي")}
      </Text>
      {data.length === 0 && (
        <Text tone="muted">
          {tx(
            "Het kind heeft nog geen gesprekken gestart",
            "Het kind heeft nog geen gesprekken gestart",
            "لم يبدأ الطفل أي محادثة بعد",
          )}
        </Text>
      )}
      {data.map(({ id, title, parentReviewed, messageCount, createdAt, updatedAt }) => (
        <View key={id} style={{ gap: 4 }}>
          <Row align="flex-start">
            <Text strong style={{ flex: 1 }}>
              {title || "..."}
            </Text>
            <StatusBadge
              tone={parentReviewed ? "success" : "warning"}
              title={parentReviewed ? tx("Beoordeeld", "Beoordeeld", "تمت المراجعة") : tx("Nieuw", "Nieuw", "جديد")}
            />
          </Row>
          <Text size="small" tone="muted">
            {`${dig(messageCount ?? 0)} ${tx("berichten", "berichten", "رسائل")} • ${words(updatedAt ?? createdAt, { dateStyle: "short" })}`}
          </Text>
        </View>
      ))}
    </Card>
  );
}
