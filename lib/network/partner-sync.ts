import { useAppState } from "@/lib/app-state/app-provider";
import { syncRefusedMessage } from "@/lib/app-state/cloud-sync";
import { addSyncReport, type MergedCounts, totalOf } from "@/lib/app-state/sync-reports";
import { type Language, tx } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";

/** How a sync with a spouse has ended, and what to tell the user. */
export type SyncOutcome = {
  /** "refused": the server gave a reason, or what was changed here couldn't be sent. "failed": it didn't answer. */
  state: "merged" | "unchanged" | "refused" | "failed";
  text: string;
};

/**
 * Brings the spouse's data of the family into the user's record, and what the user changed here to the server first.
 * With several spouses `partnerId` says whose. Never fails.
 */
export function usePartnerSync() {
  const { language } = useTexts();
  const { sendUnsentChanges, rehydrateFromServer } = useAppState();
  const { mutateAsync } = trpc.links.syncWithPartner.useMutation();

  async function sync(partnerId?: number): Promise<SyncOutcome> {
    // The server merges into its own copy, which then replaces the phone's.
    if (!(await sendUnsentChanges())) return { state: "refused", text: syncRefusedMessage(language) };
    const answer = await mutateAsync(partnerId === undefined ? undefined : { partnerId });
    if (!answer.success) return { state: "refused", text: syncRefusedMessage(language, answer.message) };
    await rehydrateFromServer({ isAfterPartnerSync: true });
    await addSyncReport(answer.merged);
    return { state: totalOf(answer.merged) > 0 ? "merged" : "unchanged", text: syncedText(answer.merged, language) };
  }

  return (partnerId?: number) =>
    sync(partnerId).catch((): SyncOutcome => ({ state: "failed", text: syncRefusedMessage(language) }));
}

function syncedText({ children, environments, issues, actionPlans }: MergedCounts = {}, language: Language) {
  const parts = [
    children && tx(language, `${children} kind(eren)`, `${children} child(ren)`, `${children} طفل`),
    environments &&
      tx(language, `${environments} omgeving(en)`, `${environments} environment(s)`, `${environments} بيئة`),
    issues && tx(language, `${issues} probleem/problemen`, `${issues} issue(s)`, `${issues} مشكلة`),
    actionPlans && tx(language, `${actionPlans} actieplan(nen)`, `${actionPlans} plan(s)`, `${actionPlans} خطة علاج`),
  ].filter(Boolean);
  if (parts.length === 0) return tx(language, "Alles is up-to-date", "Everything is up-to-date", "كل شيء محدّث");
  return `${tx(language, "Gesynchroniseerd", "Synced", "تمت المزامنة")}: ${parts.join(" + ")}`;
}
