/*
 * Puts the household's parts in order on one screen and decides which of them this user sees. The
 * co-parents read here steer most of that: they fill the spouse cards, bring in the permissions
 * and settle whether another partner may be linked.
 */
import { NoAnswer } from "@/components/ui/with-answer";
import type { ChatPerson } from "@/lib/network/direct-chat";
import { useCoParents } from "@/lib/network/use-co-parents";
import type { PartnerLinking } from "@/lib/network/use-link-partner";
import { useViewer } from "@/lib/profile/use-viewer";
import { CoWifeSwitches, CoWives } from "./co-wives";
import { FamilyPermissions } from "./family-permissions";
import { LinkPartnerCard } from "./link-partner-card";
import { LinkRequests } from "./link-requests";
import { LinkedSpouses } from "./linked-spouses";
import { OwnChildren } from "./own-children";

const MOST_WIVES = 4;

type Props = {
  linking: PartnerLinking;
  onChat: (person: ChatPerson) => void;
};

/** The user's own household: who is linked, who may see what, and the children. */
export function FamilySection({ linking, onChat }: Props) {
  const { gender, isKnownMan } = useViewer();
  const reading = useCoParents();
  const coParents = reading.data ?? [];
  // A man may link while he has fewer than four: with three the card is offered, with four it is
  // not. Anybody else may link just with an empty list. While the reading has no data the list
  // counts as empty, so the card goes through NoAnswer, which knows the reading.
  const mayLink = coParents.length === 0 || (gender === "man" && coParents.length < MOST_WIVES);
  const linkCard = mayLink ? <LinkPartnerCard linking={linking} /> : null;

  return (
    <>
      <LinkRequests />
      <LinkedSpouses coParents={coParents} onChat={onChat} />
      <NoAnswer of={reading} empty={linkCard} />
      {coParents.length > 0 && <FamilyPermissions onChat={onChat} />}
      {isKnownMan && <CoWifeSwitches />}
      {gender === "vrouw" && <CoWives onChat={onChat} />}
      <OwnChildren />
    </>
  );
}
