import { useEffect, useState } from "react";
import { useInView } from "@/lib/async/use-in-view";
import { useBusy } from "@/lib/async/use-jobs";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { refusalText } from "@/lib/server/refusal-text";
import { trpc } from "@/lib/server/trpc";
import { showAlert } from "@/platform/alert";
import { useLinkQuestions } from "./use-link-questions";

/** For when the server gave no reason. */
export const NOT_SENT: Texts = [
  "Kon het verzoek niet worden verstuurd.",
  "Could not send the request.",
  "تعذّر إرسال الطلب.",
];

type Options = {
  /** For when no code was typed. */
  missing: Texts;
  /** In place of a name that the server doesn't give. */
  nameless: Texts;
  /** Leaves the code in the field after it was sent. */
  keepsCode?: boolean;
};

const OPTIONS: Options = {
  missing: ["Voer partner-ID in", "Enter partner ID", "أدخل رقم هوية الشريك"],
  nameless: ["partner", "partner", "الشريك"],
};

/** Asks somebody to be linked as a spouse, by their code. Nothing is shared before they have accepted. */
export function useLinkPartner({ missing, nameless, keepsCode }: Options = OPTIONS) {
  const { tx } = useTexts();
  const { links } = trpc.useUtils();
  const { mutateAsync } = trpc.links.linkPartnerByPublicId.useMutation({
    // The request can be withdrawn where the spouses are listed.
    onSuccess: () => void links.listPartners.invalidate(),
  });
  const { askIfSpouse } = useLinkQuestions();
  const { busy, run } = useBusy();
  const [code, setCode] = useState("");
  const [outcome, setOutcome] = useState<{ kind: "success" | "error"; text: string } | null>(null);

  // By the time the user returns, the request may have been answered.
  const inView = useInView();
  useEffect(() => {
    if (!inView) setOutcome(null);
  }, [inView]);

  function link() {
    const partnerPublicId = code.trim();
    if (!partnerPublicId) {
      showAlert(tx("Verplicht", "Required", "مطلوب"), tx(...missing));
      return;
    }
    run(async () => {
      try {
        // The server says why it refuses a code that nobody has.
        if ((await askIfSpouse(partnerPublicId)) === false) return;
        tellSent(await mutateAsync({ partnerPublicId, relationship: "partner" }));
      } catch (error) {
        setOutcome({ kind: "error", text: refusalText(error) ?? tx(...NOT_SENT) });
      }
    });
  }

  function tellSent({ partnerName }: { partnerName?: string }) {
    const name = partnerName || tx(...nameless);
    const text = tx(
      `Koppelverzoek verstuurd naar ${name}. Er worden pas gegevens gedeeld na bevestiging.`,
      `Link request sent to ${name}. No data is shared until they confirm.`,
      `تم إرسال طلب الربط إلى ${name}. لن تتم مشاركة البيانات حتى يتم التأكيد.`,
    );
    setOutcome({ kind: "success", text });
    if (!keepsCode) setCode("");
  }

  return { code, setCode, link, busy, outcome };
}

export type PartnerLinking = ReturnType<typeof useLinkPartner>;
