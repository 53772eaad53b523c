import { LoadingNotice } from "@/components/ui/notices";
import type { ChatPerson } from "@/lib/network/direct-chat";
import type { CoParent } from "@/lib/network/types";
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
  coParents: CoParent[];
  /** They were never read yet. */
  loading: boolean;
  linking: PartnerLinking;
  onChat: (person: ChatPerson) => void;
};

/** The user's own household: who is linked, who may see what, and the children. */
export function FamilySection({ coParents, loading, linking, onChat }: Props) {
  const { gender, isKnownMan } = useViewer();
  const mayLink = coParents.length === 0 || (gender === "man" && coParents.length < MOST_WIVES);

  return (
    <>
      <LinkRequests />
      <LinkedSpouses coParents={coParents} onChat={onChat} />
      {mayLink && !loading && <LinkPartnerCard linking={linking} />}
      {coParents.length > 0 && <FamilyPermissions onChat={onChat} />}
      {isKnownMan && <CoWifeSwitches />}
      {gender === "vrouw" && <CoWives onChat={onChat} />}
      <OwnChildren />
      {loading && <LoadingNotice />}
    </>
  );
}
