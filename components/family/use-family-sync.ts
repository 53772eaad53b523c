/*
 * Wraps the partner sync with a busy flag and a toast for its outcome. A press while partner
 * details are loading gives only a notice and starts nothing.
 */
import { useBusy } from "@/lib/async/use-jobs";
import { showToast } from "@/lib/dialogs/toast";
import { useTexts } from "@/lib/i18n/use-texts";
import { usePartnerSync } from "@/lib/network/partner-sync";

/** The sync with a spouse as this tab tells of it. */
export function useFamilySync(arePartnersLoading: boolean) {
  const { tx } = useTexts();
  const sync = usePartnerSync();
  const { busy, run } = useBusy();

  return {
    isSyncing: busy,
    run(partnerId?: number) {
      if (arePartnersLoading) {
        const wait = tx(
          "Even geduld, partnergegevens laden nog.",
          "One moment, partner details are still loading.",
          "لحظة من فضلك، ما زالت بيانات الشريك قيد التحميل.",
        );
        return showToast(wait, "info");
      }
      // The flag in isSyncing belongs to this job, so the sync and its toast both run inside it.
      run(async () => {
        const { state, text } = await sync(partnerId);
        showToast(text, state === "merged" ? "success" : "info");
      });
    },
  };
}

export type FamilySync = ReturnType<typeof useFamilySync>;
