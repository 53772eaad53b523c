/*
 * Lists the people a share can be sent to: first the co-parents from a server query, then the
 * people of the stored network. The card keeps no state of its own. A tap on a person goes to a
 * handler of the sharing object it was given, and that same object tells whether a send to a
 * co-parent is under way. The top row is a heading that becomes tappable when there is nobody to
 * list.
 */
import { ActivityIndicator } from "react-native";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { ListRow } from "@/components/ui/list-row";
import { NoAnswer } from "@/components/ui/with-answer";
import type { Sharing } from "@/lib/children/use-sharing";
import { useTexts } from "@/lib/i18n/use-texts";
import { NETWORK_KEY, parseNetwork } from "@/lib/network/contacts";
import { trpc } from "@/lib/server/trpc";
import { useStored } from "@/lib/store/use-stored";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { showAlert } from "@/platform/alert";

/**
 * A dimmed card is drawn at 0.6 opacity, but its rows still take taps.
 */
type Props = { sharing: Sharing; isSignedIn: boolean; dimmed: boolean };

/** The other parents, whom the server reaches, and the people of the user's own list. */
export function SharePeople({ sharing, isSignedIn, dimmed }: Props) {
  const { tx } = useTexts();
  const { primary } = useReadableColors();
  // Signed out, the query doesn't run, so its data can't be counted on; isAlone therefore looks at
  // isSignedIn as well.
  const coParents = trpc.links.coParents.useQuery(undefined, { enabled: isSignedIn });
  // Nothing stored counts as an empty list. People of the category "parents" are left out, as the
  // parent rows come from the query above.
  const people = (useStored(NETWORK_KEY, parseNetwork) ?? []).filter(({ category }) => category !== "parents");
  // One flag for all co-parent rows: while a send to one runs, every co-parent row is disabled and
  // shows the spinner. The rows of the own list don't look at it.
  const isSending = sharing.isRunning("coParent");
  // True once it is certain that no row follows. Signed in with data [] and no people gives true;
  // signed in with data still undefined (loading or failed) gives false, so nobody is told too
  // early that there are no contacts. Signed out with two people also gives false.
  const isAlone = (coParents.data?.length === 0 || !isSignedIn) && people.length === 0;

  const tellAlone = () =>
    showAlert(
      tx("Geen contacten", "No contacts", "لا توجد جهات اتصال"),
      tx(
        "Voeg eerst contacten toe aan uw netwerk",
        "Add contacts to your network first",
        "أضف جهات اتصال إلى شبكتك أولاً",
      ),
    );

  return (
    <Card style={{ paddingVertical: 4, gap: 0, opacity: dimmed ? 0.6 : 1 }}>
      <ListRow
        glyph="groups"
        title={tx("Deel met iemand uit mijn netwerk", "Share with someone from my network", "مشاركة مع شخص من شبكتي")}
        hint={tx(
          "Stuur direct naar een contact in de app",
          "Send directly to a contact in the app",
          "إرسال مباشر لجهة اتصال في التطبيق",
        )}
        onPress={isAlone ? tellAlone : undefined}
      />
      <NoAnswer of={coParents} />
      {coParents.data?.map((parent, _place, all) => (
        <ListRow
          key={parent.id}
          emoji={parent.role === "mother" ? "🧕" : "🧔"}
          title={
            parent.name || (parent.role === "mother" ? tx("Moeder", "Mother", "الأم") : tx("Vader", "Father", "الأب"))
          }
          disabled={isSending}
          trailing={isSending ? <ActivityIndicator color={primary} /> : <SendSign />}
          onPress={() => sharing.handleShareWithPartner(parent, all)}
        />
      ))}
      {people.map((person) => (
        <ListRow
          key={person.id}
          glyph={person.category === "doctors" ? "nightlight-round" : "menu-book"}
          title={person.name}
          trailing={<SendSign />}
          onPress={() => sharing.handleShareWithContact(person)}
        />
      ))}
    </Card>
  );
}

/**
 * The sign is mirrored for right-to-left languages, so that it points along the reading direction.
 */
function SendSign() {
  const { isRTL } = useTexts();
  return <Glyph name="send" size={20} tone="primary" style={isRTL && { transform: [{ scaleX: -1 }] }} />;
}
