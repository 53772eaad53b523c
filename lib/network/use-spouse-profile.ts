import { useState } from "react";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { refusalText } from "@/lib/server/refusal-text";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { showAlert } from "@/platform/alert";
import { partnerInUse } from "./partner-in-use";
import { NOT_SENT } from "./use-link-partner";
import { usePartnerList } from "./use-partners";

const NOT_GRANTED: Texts = ["Kon de toegang niet worden verleend.", "Could not grant access.", "تعذّر منح الإذن."];
const NOT_DONE: Texts = [
  "Kon deze actie niet worden voltooid.",
  "Could not complete this action.",
  "تعذّر إتمام هذا الإجراء.",
];

/** The profile of the spouse in use, or what stands between the two, and every way to change that. */
export function useSpouseProfile(routeId: number) {
  const { tx } = useTexts();
  const { partners, reading: list } = usePartnerList();
  const [chosen, setChosen] = useState<number>();
  const inUse = partnerInUse(partners, chosen, routeId);
  const reading = trpc.links.getPartnerProfile.useQuery(inUse, useLive());
  const { links } = trpc.useUtils();
  // Other pages ask for the same profile by the spouse's id.
  const renew = () => links.getPartnerProfile.invalidate();

  const changing = (otherwise: Texts) => ({
    onSuccess: renew,
    onError: (error: unknown) =>
      showAlert(tx("Mislukt", "Failed", "فشلت العملية"), refusalText(error) ?? tx(...otherwise)),
  });
  const request = trpc.links.requestPartnerProfileAccess.useMutation(changing(NOT_SENT));
  const grant = trpc.links.grantPartnerProfileAccess.useMutation(changing(NOT_GRANTED));
  const revoke = trpc.links.revokePartnerProfileAccess.useMutation(changing(NOT_DONE));
  const setGender = trpc.links.setMyGender.useMutation({ onSuccess: renew });

  return {
    partners: partners ?? [],
    partnerId: inUse?.partnerId,
    choose: setChosen,
    /** All that the page waits for: whose profile it is depends on the list. */
    readings: [list, reading],
    profile: reading.data,
    request: { busy: request.isPending, run: () => request.mutate() },
    // Until the list is there, nobody knows whom an answer would reach.
    answering: list.isLoading || grant.isPending || revoke.isPending,
    grant: () => grant.mutate(inUse),
    revoke: () => revoke.mutate(inUse),
    setGender: { busy: setGender.isPending, run: (gender: "man" | "vrouw") => setGender.mutate({ gender }) },
  };
}

export type SpouseProfile = ReturnType<typeof useSpouseProfile>;
