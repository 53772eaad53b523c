/*
 * Gives each link request waiting for the signed-in user a warning card, with a sentence on who
 * asks and the buttons to answer it. The list comes from one query that takes its options from
 * `useLive` and stays off while nobody is signed in. Loading, failure without data and an empty
 * list all look the same: nothing is drawn, not even the title.
 */
import { Card } from "@/components/ui/card";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { useAuth } from "@/lib/auth/auth-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { useMarriageNews } from "@/lib/network/marital-status";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { LinkRequestActions } from "./link-request-actions";

/** Who waits for the user's answer. */
export function LinkRequests() {
  const { tx } = useTexts();
  const { isAuthenticated } = useAuth();
  // `enabled` stands after the spread so that it wins over a value of the same name from
  // `useLive`.
  const options = { ...useLive(), enabled: isAuthenticated };
  // What was said of the last spouse ends before the next one is accepted.
  useMarriageNews();
  const { data: requests } = trpc.links.incomingLinkRequests.useQuery(undefined, options);
  if (!requests?.length) return null;

  return (
    <>
      <SectionTitle capitals title={tx("Koppelverzoeken", "Link requests", "طلبات الربط")} />
      {requests.map(({ partnershipId, senderId, senderName }) => (
        <Card key={partnershipId} tone="warning">
          <Row>
            <IconTile glyph="person-add" tint="warning" />
            <Text style={{ flex: 1 }}>{describeRequest(senderName, tx)}</Text>
          </Row>
          <LinkRequestActions senderId={senderId} senderName={senderName} />
        </Card>
      ))}
    </>
  );
}

/**
 * Takes `tx` as an argument and calls no hook itself, so it can run inside the `map`. A nameless
 * sender becomes "Someone" here, while the buttons get the raw empty name and leave the sender out
 * of their dialog.
 */
function describeRequest(senderName: string, tx: ReturnType<typeof useTexts>["tx"]) {
  const name = senderName || tx("Iemand", "Someone", "أحدهم");
  return tx(
    `${name} wil met u koppelen. Uw gegevens worden pas na bevestiging gedeeld.`,
    `${name} wants to link with you. No data is shared until you confirm.`,
    `${name} يريد الارتباط بك. لن تتم مشاركة بياناتك إلا بعد التأكيد.`,
  );
}
