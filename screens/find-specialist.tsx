/*
 * Brings a family into contact with a specialist by chat or phone. Two independent reads feed the
 * screen: the user's existing conversations, and a search that yields specialists, the city
 * searched in and fallback phone numbers. Conversations stand on top whatever the search does;
 * below them the search shows as loading, as a list of matches, as a failure, or as a card of
 * numbers to call with a button to search again. Both the specialist cards and that card dial
 * through the same helper.
 */
import { type Conversation, ConversationCard } from "@/components/specialist/conversation-card";
import { SpecialistCard } from "@/components/specialist/specialist-card";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ListRow } from "@/components/ui/list-row";
import { LoadingNotice } from "@/components/ui/notices";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { SectionTitle } from "@/components/ui/section-title";
import { StatusBadge } from "@/components/ui/status-badge";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { useAuth } from "@/lib/auth/auth-provider";
import { isEmailNotVerifiedError } from "@/lib/auth/email-verification";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { formatPlace } from "@/lib/location/places";
import { BESIDE } from "@/lib/server/query-client";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { openChat } from "@/lib/specialist/open-chat";
import { type SpecialistListing, useSpecialists } from "@/lib/specialist/use-specialists";
import { giveHaptic } from "@/platform/haptics";
import { openLink } from "@/platform/links";

/**
 * A rejected openLink, say on a device that can't place calls, is swallowed here, so callers can
 * fire this from a press handler without awaiting it or leaving an unhandled rejection.
 */
const call = (phone: string) => openLink(`tel:${phone}`).catch(() => {});

/** Somebody near the family who can guide it. */
export default function FindSpecialistScreen() {
  const { tx, language } = useTexts();
  // Only data and error are used from this query, so the search below never waits for it.
  const conversations = useConversations();
  // Whoever hasn't confirmed the address has none, and may search all the same.
  const maySeeTalks = !isEmailNotVerifiedError(conversations.error);
  const { city, specialists, fallbackPhones, isInCity, reading, isSearching, searchAgain } = useSpecialists();

  // A listing may carry its person directly or in a nested user, and the direct fields win.
  function write({ userId, user, displayName, functionRoles }: SpecialistListing) {
    giveHaptic("light");
    // The id falls back only on null or undefined, the name also on an empty string: displayName
    // "" with user.name "Amina" opens the chat as "Amina", and with neither the fixed English
    // title is used.
    openChat(userId ?? user?.id, displayName || user?.name || "Educational Supervisor", functionRoles);
  }

  // The "nobody near" card needs three things at once: loading done, no error, and zero
  // specialists. Dropping the error check would tell a family that nobody is available when the
  // search merely failed. NoAnswer waits for loading to end as well, and leaves the conversations
  // out when their error is just an unconfirmed address. A card gets onCall only if the listing
  // has a phone; the ?? "" inside is there for the type, since the check doesn't carry into the
  // closure.
  return (
    <ScrollScreen title={tx("Persoon met kennis", "Person of knowledge", "أهل العلم")}>
      <Introduction />
      <Conversations list={conversations.data ?? []} />
      {city !== "" && (
        <StatusBadge
          tone="success"
          glyph="place"
          title={`${tx("Zoeken in: ", "Searching in: ", "البحث في: ")}${formatPlace({ city }, language)}`}
        />
      )}
      {reading.isLoading && (
        <LoadingNotice
          title={tx(
            "Pedagogisch begeleider zoeken...",
            "Finding educational supervisor...",
            "جاري البحث عن مشرف تربوي...",
          )}
        />
      )}
      {specialists.length > 0 && <KindOfMatch isInCity={isInCity} />}
      {specialists.map((listing, place) => (
        <SpecialistCard
          key={listing.id ?? place}
          listing={listing}
          onWrite={() => write(listing)}
          onCall={listing.phone ? () => call(listing.phone ?? "") : undefined}
        />
      ))}
      {!reading.isLoading && <NoAnswer of={maySeeTalks ? [reading, conversations] : reading} />}
      {!reading.isLoading && !reading.isError && specialists.length === 0 && (
        <>
          <NobodyNear phones={fallbackPhones} />
          <Button
            kind="secondary"
            glyph="refresh"
            title={tx("Opnieuw zoeken", "Search again", "البحث مجدداً")}
            busy={isSearching}
            onPress={searchAgain}
          />
        </>
      )}
    </ScrollScreen>
  );
}

function Introduction() {
  const { tx } = useTexts();
  return (
    <Card tone="primary">
      <Text>
        {`📖 ${tx(
          "Hier kun je contact opnemen met een persoon van kennis die jouw analyse en die van je kinderen kan inzien en je kan begeleiden.",
          "Here you can contact a person of knowledge who can view your analysis and your children's analysis and guide you.",
          "هنا يمكنك التواصل مع أهل العلم الذين يمكنهم الاطلاع على تحليلك وتحليل أطفالك وإرشادك.",
        )}`}
      </Text>
    </Card>
  );
}

/** Who has written with the user, or looks after the family, wherever they live and also while they take nobody new. */
function useConversations() {
  const { isAuthenticated } = useAuth();
  // The order of the spreads matters: enabled comes last, so neither set of shared options can
  // override it. While nobody is signed in the query doesn't run, data stays undefined, and the
  // screen falls back to an empty list.
  const options = { ...useLive(), ...BESIDE, enabled: isAuthenticated };
  return trpc.specialist.getMessages.useQuery({ specialistId: 0 }, options);
}

function Conversations({ list }: { list: Conversation[] }) {
  const { tx } = useTexts();
  // Leaves out the heading too, so somebody without conversations sees no empty section. The same
  // happens while they load or after they failed, because the screen then passes [].
  if (list.length === 0) return null;
  return (
    <>
      <SectionTitle title={tx("Uw gesprekken", "Your conversations", "محادثاتك")} />
      {list.map((conversation) => (
        <ConversationCard
          key={conversation.otherUserId ?? conversation.senderId}
          conversation={conversation}
          nameless={tx("Pedagogisch begeleider", "Educational Supervisor", "مشرف تربوي")}
          unwritten={tx("Begeleidt uw gezin", "Looks after your family", "يرافق عائلتك")}
        />
      ))}
    </>
  );
}

/**
 * Rendered only when at least one specialist was found, so the second badge means "found, but not
 * in your city" and not "found nobody".
 */
function KindOfMatch({ isInCity }: { isInCity: boolean }) {
  const { tx } = useTexts();
  return isInCity ? (
    <StatusBadge
      tone="success"
      glyph="location-city"
      title={tx("Gevonden in jouw stad", "Found in your city", "تم العثور في مدينتك")}
    />
  ) : (
    <StatusBadge
      tone="warning"
      glyph="near-me"
      title={tx("Dichtstbijzijnde pedagogisch begeleider", "Nearest educational supervisor", "أقرب مشرف تربوي")}
    />
  );
}

/**
 * Only phone is required: it is what the row dials and also its React key, so it has to be unique
 * within the list. A missing name gets a fixed title.
 */
type Phone = { name?: string; city?: string; country?: string; phone: string };

function NobodyNear({ phones }: { phones: Phone[] }) {
  const { tx, language } = useTexts();
  // The hint puts place and number on separate lines. An empty place is filtered out before
  // joining, so the hint is then the number alone, without a blank line above it. With no phones
  // at all, the muted text takes the place of the rows.
  return (
    <Card tone="warning">
      <Text size="heading">
        {tx(
          "Geen pedagogisch begeleider beschikbaar in jouw regio",
          "No educational supervisor available in your region",
          "لا يوجد مشرف تربوي متاح في منطقتك",
        )}
      </Text>
      <Text>
        {tx(
          "Je kunt contact opnemen met een van de volgende personen van kennis:",
          "You can contact one of the following persons of knowledge:",
          "يمكنك التواصل مع أحد أهل العلم التاليين:",
        )}
      </Text>
      {phones.map(({ name, city, country, phone }) => (
        <ListRow
          key={phone}
          glyph="call"
          title={name || "Educational Supervisor"}
          hint={[formatPlace({ city, country }, language), leftToRight(phone)].filter(Boolean).join("\n")}
          onPress={() => call(phone)}
        />
      ))}
      {phones.length === 0 && (
        <Text tone="muted">
          {tx(
            "Er zijn momenteel geen pedagogisch begeleiders geregistreerd. Probeer het later opnieuw.",
            "There are currently no educational supervisors registered. Please try again later.",
            "لا يوجد مشرفون تربويّون مسجلون حالياً. يرجى المحاولة لاحقاً.",
          )}
        </Text>
      )}
    </Card>
  );
}
