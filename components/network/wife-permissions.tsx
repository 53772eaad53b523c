/*
 * Shows for one wife what she is allowed, in an expandable section with a button for a chat. The
 * family rights come from the member that the caller passes, the profile right from a query by her
 * id. No right is kept in local state: a successful change invalidates the cached answers, and the
 * badges follow when new data comes in, not at the press.
 */
import { View } from "react-native";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { IconButton } from "@/components/ui/icon-button";
import { ListRow } from "@/components/ui/list-row";
import { StatusBadge } from "@/components/ui/status-badge";
import { useTexts } from "@/lib/i18n/use-texts";
import type { ChatPerson } from "@/lib/network/direct-chat";
import { toggleProfileAccess } from "@/lib/network/profile-access";
import type { FamilyMember, PartnerLink } from "@/lib/network/types";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { useColors } from "@/lib/theme/theme-provider";
import { isAllowed, PermissionBadge, usePermissionTitles } from "./permission";

type Props = { wife: PartnerLink; member?: FamilyMember; onChat: (person: ChatPerson) => void };

/** What a husband lets one of his wives do and see. */
export function WifePermissions({ wife, member, onChat }: Props) {
  const { tx } = useTexts();
  // An empty name gets the general word as well, and the chat is opened under that same word.
  const name = wife.name || tx("Partner", "Partner", "الزوجة");
  return (
    <ExpandableSection
      title={name}
      action={
        <IconButton
          label={`${tx("Bericht sturen", "Message", "مراسلة")}: ${name}`}
          glyph="chat"
          tone="primary"
          onPress={() => onChat({ id: wife.id, name })}
        />
      }
    >
      <View>
        {member && <FamilyRights member={member} />}
        <ProfileRight wifeId={wife.id} />
      </View>
    </ExpandableSection>
  );
}

function FamilyRights({ member }: { member: FamilyMember }) {
  const permissions = usePermissionTitles();
  const { family } = trpc.useUtils();
  // One mutation serves all the rows, so a pending change disables them together and no second
  // press starts from rights that are about to change.
  const { mutate, isPending } = trpc.family.updatePermissions.useMutation({
    onSuccess: () => family.members.invalidate(),
  });
  return permissions.map(({ key, title }) => {
    // A right that was never set reads as allowed, so the first press on it sends false, for
    // instance canManageGoals: false.
    const allowed = isAllowed(member, key);
    return (
      <ListRow
        key={key}
        title={title}
        trailing={<PermissionBadge allowed={allowed} />}
        disabled={isPending}
        onPress={() => mutate({ memberId: member.id, [key]: !allowed })}
      />
    );
  });
}

/** Whether she may read his own profile and daily activity. */
function ProfileRight({ wifeId }: { wifeId: number }) {
  const { tx } = useTexts();
  const colors = useColors();
  const { links } = trpc.useUtils();
  // Until data arrives the row shows "…" and can't be pressed, so no toggle starts from an unknown
  // state.
  const { data } = trpc.links.getPartnerProfile.useQuery({ partnerId: wifeId }, useLive());
  // Other pages ask for the same profile without her id.
  const renewing = { onSuccess: () => links.getPartnerProfile.invalidate() };
  const grant = trpc.links.grantPartnerProfileAccess.useMutation(renewing);
  const revoke = trpc.links.revokePartnerProfileAccess.useMutation(renewing);
  // Here only an explicit true grants access; a missing value counts as restricted. That is the
  // reverse of isAllowed, where a missing value permits.
  const isGranted = data?.grantedToPartner === true;

  return (
    <View style={{ borderTopWidth: 1, borderColor: colors.border }}>
      <ListRow
        title={tx(
          "Toegang tot mijn profiel en mijn dagelijkse activiteit",
          "Access to my profile and my daily activity",
          "الاطّلاع على ملفي الشخصي وتفاعلي اليومي",
        )}
        trailing={data ? <PermissionBadge allowed={isGranted} /> : <StatusBadge title="…" />}
        disabled={!data || grant.isPending || revoke.isPending}
        onPress={() => toggleProfileAccess(isGranted, wifeId, { grant, revoke })}
      />
    </View>
  );
}
