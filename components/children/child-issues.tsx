/*
 * Splits a child's issues into two titled lists, the partner's first and then one's own. Both
 * share the one openId, so opening a card in one list closes the card in the other. Reopening is
 * passed up to the caller, while deleting goes to the app's state.
 */
import { useState } from "react";
import { SectionTitle } from "@/components/ui/section-title";
import { useAppState } from "@/lib/app-state/app-provider";
import type { ChildIssue } from "@/lib/app-state/types";
import { useTexts } from "@/lib/i18n/use-texts";
import { StructuredIssueCard } from "./structured-issue-card";

type Props = { issues: ChildIssue[]; onReopen: (issue: ChildIssue) => void };

/** A child's worries: the partner's, which can only be read, and one's own. One is open at a time. */
export function ChildIssues({ issues, onReopen }: Props) {
  const { tx } = useTexts();
  const { state, removeIssue } = useAppState();
  const [openId, setOpenId] = useState<string | null>(null);
  const isFather = state.parentProfile.gender === "man";

  const list = (title: string, isPartners: boolean) => {
    // An issue without the flag counts as one's own, since Boolean(undefined) is false.
    const shown = issues.filter(({ syncedFromPartner }) => Boolean(syncedFromPartner) === isPartners);
    // With no issues the expression is false, which React draws as nothing, so the title goes too.
    return (
      shown.length > 0 && (
        <>
          <SectionTitle title={title} />
          {shown.map((issue) => (
            <StructuredIssueCard
              key={issue.id}
              issue={issue}
              expanded={issue.id === openId}
              onToggle={() => setOpenId(issue.id === openId ? null : issue.id)}
              isFather={isFather && !isPartners}
              onDelete={() => removeIssue(issue.id)}
              onReopen={isPartners ? undefined : () => onReopen(issue)}
            />
          ))}
        </>
      )
    );
  };

  return (
    <>
      {list(tx("Issues van partner", "Partner's Issues", "مشكلات الشريك"), true)}
      {list(tx("Mijn issues", "My Issues", "مشكلاتي"), false)}
    </>
  );
}
