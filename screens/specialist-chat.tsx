/*
 * Shows a conversation with one other person and sends messages to it. The messages come from a
 * query that is repeated while the screen is live, and are sorted and cut before they are drawn. A
 * sent message is put into that query's cache at once, after which a new reading is asked for. The
 * other person's name and roles are not fetched but come along with the route.
 */
import { useLocalSearchParams } from "expo-router";
import { Chat } from "@/components/chat/chat";
import { ChatBubble } from "@/components/chat/chat-bubble";
import { EmptyNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { NoAnswer } from "@/components/ui/with-answer";
import { SECOND_MS } from "@/constants/time";
import { useAuth } from "@/lib/auth/auth-provider";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";
import { showsSent } from "@/lib/server/sent-message";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { getFunctionRoleLabel } from "@/lib/specialist/function-roles";
import { idOf } from "@/lib/specialist/values";
import { giveHaptic } from "@/platform/haptics";

/**
 * Five times a second in milliseconds, so 5000.
 */
const ASK_EVERY_MS = 5 * SECOND_MS;
const MOST_MESSAGES = 500;

/** The conversation between a parent and a supervisor, the same on both sides. */
export default function SpecialistChatScreen() {
  const { tx } = useTexts();
  const { clock } = useDateWords();
  const { user } = useAuth();
  const params = useLocalSearchParams<{ id?: string; name?: string; roles?: string }>();
  // The id arrives as text or not at all. The query is enabled only for a number above zero, so a
  // missing id asks the server nothing.
  const specialistId = idOf(params.id);
  const reading = trpc.specialist.getMessages.useQuery(
    { specialistId },
    { ...useLive(ASK_EVERY_MS), enabled: specialistId > 0 },
  );
  const { getMessages } = trpc.useUtils().specialist;
  const { mutateAsync } = trpc.specialist.sendMessage.useMutation();
  // The list is copied first, because sort works in place and would otherwise reorder the cached
  // answer. The oldest message comes first and the cut is made from the end: of 620 messages the
  // first 120 are dropped and the latest 500 stay.
  const messages = [...(reading.data ?? [])]
    .sort((one, other) => timeOf(one.createdAt) - timeOf(other.createdAt))
    .slice(-MOST_MESSAGES);

  // When the server refuses, mutateAsync throws and the rest is skipped, so no unsent message
  // appears. The error reaches Chat, which called this function.
  async function send(content: string) {
    await mutateAsync({ specialistId, content });
    giveHaptic("light");
    // It has arrived, however slow the server's next answer is.
    const message = { id: -Date.now(), senderId: user?.id, content, createdAt: new Date().toISOString() };
    // The message is added only if showsSent does not find it in the list already, since a
    // repeated reading may have brought it in meanwhile. Its negative id serves as a temporary
    // key, apart from the positive ids of the server.
    getMessages.setData({ specialistId }, (now = []) =>
      showsSent(content, now, reading.data) ? now : [...now, message],
    );
    // Not awaited, so sending is finished without waiting for the new list.
    reading.refetch();
  }

  const empty = (
    <EmptyNotice
      glyph="chat-bubble-outline"
      title={tx(
        "Stuur een bericht om het gesprek te starten. De pedagogisch begeleider kan jouw analyse en die van je kinderen inzien.",
        "Send a message to start the conversation. The educational supervisor can view your analysis and your children's analysis.",
        "أرسل رسالة لبدء المحادثة. يمكن للمشرف التربوي الاطلاع على تحليلك وتحليل أطفالك.",
      )}
    />
  );
  // A bubble is the user's own only when somebody is signed in and the sender's id matches. The
  // check for null must come first, as user.id cannot be read without a user.
  return (
    <ScreenContainer>
      <Header name={params.name || "Educational Supervisor"} roles={params.roles} />
      <Chat returnSends maxLength={2000} onSend={send} empty={<NoAnswer of={reading} empty={empty} />}>
        {messages.map(({ id, senderId, content, createdAt }) => (
          <ChatBubble
            key={id}
            own={user !== null && senderId === user.id}
            text={content}
            note={clock(createdAt ?? "")}
          />
        ))}
      </Chat>
    </ScreenContainer>
  );
}

/**
 * A missing or unreadable moment gives NaN, which would upset the sorting. It becomes 0 instead,
 * so such a message comes first.
 */
const timeOf = (moment = "") => new Date(moment).getTime() || 0;

function Header({ name, roles }: { name: string; roles?: string }) {
  const { tx, language } = useTexts();
  // The roles come as one text with commas. Two roles become two labels with a dot between them,
  // and without roles the result is undefined.
  const labels = roles
    ?.split(",")
    .map((role) => getFunctionRoleLabel(role, language))
    .join(" • ");
  // The general description also replaces an empty text, which ?? would let through.
  const subtitle = labels || tx("Persoon met kennis", "Person of knowledge", "أهل العلم");
  return <ScreenHeader title={name} subtitle={subtitle} glyph="person" lines={1} />;
}
