/*
 * Shows the messages and suggestions sent in from the website and the app, and lets an admin mark
 * each new one as handled. The screen runs the list query and gives every message a card. A card
 * sends its own mark-as-read call and then invalidates the list query, so the refetched list, not
 * local state, is what takes away the new look and the button.
 */
import type { inferRouterOutputs } from "@trpc/server";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import { DirectionOf } from "@/components/ui/direction-of";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenList } from "@/components/ui/screen-list";
import { Hint, Text } from "@/components/ui/text";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { sideBySide } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import type { AppRouter } from "@/server/router";

/**
 * Taken from the router's output, so a field that changes on the server shows up here as a type
 * error. The [number] picks one element of the returned array.
 */
type FeedbackMessage = inferRouterOutputs<AppRouter>["admin"]["feedbackList"][number];

/** What users and visitors of the website write to the people behind the app. */
export default function AdminFeedbackScreen() {
  const { tx } = useTexts();
  // With a staleTime of 0 the cached messages count as old at once, so coming back to the screen
  // fetches again while the cached ones can already show. The undefined fills the place of the
  // input, which comes before the options.
  const messages = trpc.admin.feedbackList.useQuery(undefined, { staleTime: 0 });
  return (
    <ScreenContainer>
      <ScreenHeader
        title={tx("Berichten & suggesties", "Messages & suggestions", "الرسائل والاقتراحات")}
        action={
          <Text tone="muted" style={{ paddingHorizontal: 12 }}>
            {messages.data?.length}
          </Text>
        }
      />
      <ScreenList
        items={messages.data}
        of={messages}
        keyExtractor={({ id }) => String(id)}
        renderItem={(message) => <MessageCard message={message} />}
        empty={
          <Text tone="muted" align="center">
            {tx("Nog geen berichten.", "No messages yet.", "لا توجد رسائل بعد.")}
          </Text>
        }
        onRefresh={messages.refetch}
      />
    </ScreenContainer>
  );
}

function MessageCard({ message }: { message: FeedbackMessage }) {
  const { tx } = useTexts();
  const { words } = useDateWords();
  const utils = trpc.useUtils();
  // The card changes nothing by itself: it keeps its button until the invalidated list has come in
  // with the new status. If the call fails, the message simply stays new.
  const handling = trpc.admin.feedbackMarkRead.useMutation({
    onSuccess: () => utils.admin.feedbackList.invalidate(),
  });
  // Drives the card's tone, the extra chip and the button together. Any status other than "new"
  // counts as handled.
  const isNew = message.status === "new";
  // Only "web" is named as the website; every other value reads as the app.
  const source = message.source === "web" ? tx("Website", "Website", "الموقع") : tx("App", "App", "التطبيق");
  // Name and e-mail may each be missing or empty, and the filter drops those, so the separator
  // does not stand next to a gap. The type predicate tells TypeScript that just strings remain.
  const sender = sideBySide(
    [message.name, message.email].filter((known): known is string => Boolean(known)),
    " · ",
  );
  // A kind other than "suggestion" gets the contact chip. A missing language becomes an empty
  // string, where calling toUpperCase on null would throw; "nl" shows as "NL". The message takes
  // its writing direction from its own text, so an Arabic message reads correctly on a Dutch
  // screen.
  return (
    <Card tone={isNew ? "primary" : undefined}>
      <Row wrap gap={8}>
        {message.kind === "suggestion" ? (
          <Chip title={tx("Suggestie", "Suggestion", "اقتراح")} tint="#7C3AED" solid selected />
        ) : (
          <Chip title={tx("Contact", "Contact", "تواصل")} tint="#0891B2" solid selected />
        )}
        <Hint>{`${source} · ${(message.language ?? "").toUpperCase()}`}</Hint>
        {isNew && <Chip title={tx("Nieuw", "New", "جديد")} selected />}
        <Hint align="end" style={{ flex: 1, minWidth: 170 }}>
          {words(message.createdAt, { dateStyle: "medium", timeStyle: "short" })}
        </Hint>
      </Row>
      {sender && <Hint selectable>{sender}</Hint>}
      <DirectionOf text={message.message}>
        <Text selectable>{message.message}</Text>
      </DirectionOf>
      {isNew && (
        <Button
          kind="secondary"
          glyph="done"
          title={tx("Afgehandeld", "Mark handled", "تمّت المعالجة")}
          onPress={() => handling.mutate({ id: message.id })}
        />
      )}
    </Card>
  );
}
