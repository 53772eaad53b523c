/*
 * Decides which view of the family's permissions the user gets, and draws it. It reads the first
 * family, then its members, and goes by role: a father sees a block per confirmed wife, another
 * member sees her own rights as badges, and a family without a father's account gets a plain
 * statement of full access. Changes are left to WifePermissions.
 */
import { skipToken } from "@tanstack/react-query";
import { Card } from "@/components/ui/card";
import { ListRow } from "@/components/ui/list-row";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import type { ChatPerson } from "@/lib/network/direct-chat";
import type { FamilyMember } from "@/lib/network/types";
import { usePartners } from "@/lib/network/use-partners";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { isAllowed, PermissionBadge, usePermissionTitles } from "./permission";
import { WifePermissions } from "./wife-permissions";

/** What a wife may change in the family's data: she reads it, her husband decides it. */
export function FamilyPermissions({ onChat }: { onChat: (person: ChatPerson) => void }) {
  const { tx } = useTexts();
  const live = useLive();
  // Just the first family in the list is used; further ones have no effect here.
  const family = trpc.family.list.useQuery(undefined, live).data?.[0];
  // The members can be asked for once the family's id is known. Until then skipToken holds the
  // query back, while the hook itself still runs on each render as React requires.
  const members = trpc.family.members.useQuery(family ? { familyId: family.id } : skipToken, live).data;
  // Covers loading as well as a user without a family: in both cases nothing is drawn, instead of
  // a wrong statement about access.
  if (!family || !members) return null;

  // A father entered as a stub account does not count. A family whose one "vader" is a stub
  // therefore gets the text about full access.
  const hasFather = members.some(({ role, stubAccount }) => role === "vader" && !stubAccount);
  if (!hasFather) {
    return (
      <Card>
        <Text>
          {tx(
            "U heeft volledige toegang tot de gezinsgegevens.",
            "You have full access to the family data.",
            "لديك صلاحية كاملة للوصول إلى بيانات الأسرة.",
          )}
        </Text>
      </Card>
    );
  }
  // Without a membership both values are undefined, which leads to the read-only view, not to the
  // father's.
  const { role, userId } = family.membership ?? {};
  return role === "vader" ? (
    <PermissionsOfWives members={members} onChat={onChat} />
  ) : (
    <OwnPermissions member={members.find((member) => member.userId === userId)} />
  );
}

function PermissionsOfWives({ members, onChat }: { members: FamilyMember[]; onChat: (person: ChatPerson) => void }) {
  const { tx } = useTexts();
  const partners = usePartners() ?? [];
  // Partners who have not confirmed are left out. Each remaining wife is matched to a member by
  // user id, and one who is not among the members goes on with `member` undefined.
  const wives = partners.filter(({ confirmed }) => confirmed);
  if (wives.length === 0) return null;
  return (
    <>
      <SectionTitle title={tx("Rechten per partner", "Permissions per partner", "صلاحيات كلّ زوجة")} />
      {wives.map((wife) => (
        <WifePermissions
          key={wife.partnershipId}
          wife={wife}
          member={members.find(({ userId }) => userId === wife.id)}
          onChat={onChat}
        />
      ))}
    </>
  );
}

function OwnPermissions({ member }: { member?: FamilyMember }) {
  const { tx } = useTexts();
  // This list sets which rights are shown and in what order. The member is optional, so isAllowed
  // has to give an answer for undefined too.
  const permissions = usePermissionTitles();
  return (
    <Card style={{ gap: 0, paddingVertical: 8 }}>
      <SectionTitle title={tx("Mijn rechten", "My permissions", "صلاحياتي")} />
      {permissions.map(({ key, title }) => (
        <ListRow key={key} title={title} trailing={<PermissionBadge allowed={isAllowed(member, key)} />} />
      ))}
    </Card>
  );
}
