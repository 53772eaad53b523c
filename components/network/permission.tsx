/*
 * Names two permissions in the user's language, reads whether a member has one, and shows the
 * outcome as a badge.
 */
import { StatusBadge } from "@/components/ui/status-badge";
import { useTexts } from "@/lib/i18n/use-texts";
import type { FamilyMember } from "@/lib/network/types";

export function usePermissionTitles() {
  const { tx } = useTexts();
  // The keys stay literal types through "as const", so a key taken from this list fits the second
  // parameter of isAllowed; as plain strings they would not compile there.
  return [
    { key: "canEditChildren", title: tx("Kinderen bewerken", "Edit children", "تعديل بيانات الأبناء") },
    { key: "canManageGoals", title: tx("Doelen beheren", "Manage goals", "إدارة الأهداف") },
  ] as const;
}

/** What nobody has forbidden is allowed. */
export const isAllowed = (member: FamilyMember | undefined, key: "canEditChildren" | "canManageGoals") =>
  member?.permissions?.[key] !== false;

export function PermissionBadge({ allowed }: { allowed: boolean }) {
  const { tx } = useTexts();
  return allowed ? (
    <StatusBadge tone="success" title={tx("Toegestaan", "Allowed", "مسموح")} />
  ) : (
    <StatusBadge tone="error" title={tx("Beperkt", "Restricted", "مقيّد")} />
  );
}
