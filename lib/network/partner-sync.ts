import { useMutation } from "@tanstack/react-query";
import { useAppState } from "@/lib/app-state/app-provider";
import { syncRefusedMessage } from "@/lib/app-state/cloud-sync";
import { addSyncReport, type MergedCounts, totalOf } from "@/lib/app-state/sync-reports";
import { type Language, tx } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";

/** How a sync with a spouse has ended, and what to tell the user. */
export type SyncOutcome = {
  /** "refused": by the server. "failed": it did, or gave no answer, or lacks what was changed here. */
  state: "merged" | "unchanged" | "refused" | "failed";
  text: string;
};

/** Brings the spouse's data of the family into the user's record; with several spouses `partnerId` says whose. Never fails. */
export function usePartnerSync() {
  const { language } = useTexts();
  const { syncWithPartner, rehydrateFromServer } = useAppState();
  // As all that a user asks of the server, it leads to the page that confirms an address when that is missing.
  const { mutateAsync } = useMutation({ mutationFn: (partnerId?: number) => syncWithPartner(partnerId) });

  async function sync(partnerId?: number): Promise<SyncOutcome> {
    const { success, merged, message } = await mutateAsync(partnerId);
    if (!success) return { state: "refused", text: syncRefusedMessage(language, message) };
    // It syncs once more by itself, and logs that first: the user finds on top what the screen has told.
    await rehydrateFromServer();
    await addSyncReport(merged);
    return { state: totalOf(merged) > 0 ? "merged" : "unchanged", text: syncedText(merged, language) };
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
