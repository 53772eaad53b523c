/*
 * Sends the user's yes or no to one sender's link request and keeps the outcome for the screen.
 * Both answers take the same path: a success goes through `conclude`, which stores the outcome,
 * refreshes the lists and gives a haptic, while a failure goes through `tellFailure`, which leaves
 * the outcome as it was.
 */
import { useState } from "react";
import { isEmailNotVerifiedError } from "@/lib/auth/email-verification";
import { useTexts } from "@/lib/i18n/use-texts";
import { refusalText } from "@/lib/server/refusal-text";
import { trpc } from "@/lib/server/trpc";
import { showAlert } from "@/platform/alert";
import { giveHaptic } from "@/platform/haptics";

/** The answer to somebody's request to be linked. It may carry a child and a marriage, of which one can fail. */
export function useLinkAnswer(senderId: number) {
  const { tx } = useTexts();
  const { links, family } = trpc.useUtils();
  // Null until the server has taken an answer. A failed attempt doesn't set it, so the request
  // still counts as unanswered.
  const [outcome, setOutcome] = useState<"accepted" | "rejected" | null>(null);

  function renew() {
    // `family` is a whole router, so all queries under it are invalidated; the others are single
    // queries.
    const shown = [links.incomingLinkRequests, links.directMessages, links.coParents, links.listPartners, family];
    for (const query of shown) query.invalidate();
  }

  function conclude(chosen: "accepted" | "rejected") {
    setOutcome(chosen);
    renew();
    giveHaptic(chosen === "accepted" ? "success" : "warning");
  }

  /** A request that was withdrawn meanwhile goes from the screen, too. */
  function tellFailure(error: unknown, otherwise: string) {
    // The app leads to that by itself.
    if (isEmailNotVerifiedError(error)) return;
    // The reason drawn from the error comes first; `otherwise` is shown only when there is none.
    showAlert(tx("Mislukt", "Failed", "فشلت العملية"), refusalText(error) ?? otherwise);
    renew();
  }

  const accepting = trpc.links.confirmLink.useMutation({
    onSuccess({ partnershipBlocked }) {
      // This comes before the check on the partnership, because the child link holds even when the
      // marriage was blocked. The outcome is then "accepted" as well, and the alert explains which
      // half failed.
      conclude("accepted");
      if (!partnershipBlocked) return;
      showAlert(
        tx("Gedeeltelijk bevestigd", "Partly confirmed", "تم التأكيد جزئيًا"),
        partnershipBlocked === "not_found"
          ? tx(
              "De kinderkoppeling is bevestigd, maar het partnerverzoek bestaat niet meer.",
              "The child link was confirmed, but the partner request no longer exists.",
              "تم تأكيد ارتباط الطفل، لكن طلب الشريك لم يعد موجودًا.",
            )
          : tx(
              "De kinderkoppeling is bevestigd. Het partnerverzoek niet: een van u beiden heeft al een bevestigde partner.",
              "The child link was confirmed. The partner request was not: one of you already has a confirmed partner.",
              "تم تأكيد ارتباط الطفل. أما طلب الشريك فلا: أحدكما لديه شريك مؤكَّد بالفعل.",
            ),
      );
    },
    onError: (error) =>
      tellFailure(error, tx("Kon het verzoek niet bevestigen.", "Could not confirm the request.", "تعذّر تأكيد الطلب.")),
  });
  const rejecting = trpc.links.removeLink.useMutation({
    onSuccess: () => conclude("rejected"),
    onError: (error) =>
      tellFailure(error, tx("Kon het verzoek niet weigeren.", "Could not reject the request.", "تعذّر رفض الطلب.")),
  });

  return {
    outcome,
    accepting: accepting.isPending,
    rejecting: rejecting.isPending,
    accept: () => accepting.mutate({ senderId }),
    reject: () => rejecting.mutate({ senderId }),
  };
}
