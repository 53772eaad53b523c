import { useRef, useState } from "react";
import { inAllLanguages } from "@/lib/i18n/bidi";
import { trpc } from "@/lib/server/trpc";
import { EMPTY_CODE } from "./child-codes";
import { useLinkQuestions } from "./use-link-questions";

type Outcome = { failed: boolean; text: string };

const failure = (error: unknown, otherwise: string): Outcome => {
  const reason = (error instanceof Error && error.message) || otherwise;
  return { failed: true, text: `Fout / Error: ${reason}` };
};

/**
 * What becomes of a scanned code: a person is asked to be linked, and anything else is taken for a child's code. Either
 * once the user has said that it is their spouse, or a child whom they raise.
 */
export function useCodeScan() {
  const { askIfSpouse, askIfRaisedChild } = useLinkQuestions();
  const asking = trpc.links.linkPartnerByPublicId.useMutation();
  const linking = trpc.links.linkChildByPublicId.useMutation();
  const [scanned, setScanned] = useState(false);
  const [outcome, setOutcome] = useState<Outcome | null>(null);
  // The camera goes on reporting the code until the screen has been drawn anew.
  const present = useRef<object>(null);

  async function handle(code: string, isPresent: () => boolean): Promise<Outcome> {
    if (!code || code === EMPTY_CODE) {
      return { failed: true, text: `Ongeldig ID: "${code}"\nInvalid ID\nمعرّف غير صالح` };
    }
    let isPartner: boolean | null;
    try {
      isPartner = await askIfSpouse(code, isPresent);
    } catch (error) {
      return failure(error, "lookup");
    }
    if (!(isPartner ?? (await askIfRaisedChild()))) {
      return { failed: true, text: inAllLanguages("Er is niets verstuurd.", "Nothing was sent.", "لم يُرسَل شيء.") };
    }
    const link = isPartner ? askPartner : linkChild;
    try {
      return { failed: false, text: await link(code) };
    } catch (error) {
      return failure(error, "link");
    }
  }

  async function askPartner(partnerPublicId: string) {
    const { partnerName } = await asking.mutateAsync({ partnerPublicId, relationship: "partner" });
    const name = partnerName || "Partner";
    return inAllLanguages(
      `Koppelverzoek verstuurd naar ${name}; gegevens worden pas na bevestiging gedeeld.`,
      `Link request sent to ${name}; data is shared only after confirmation.`,
      `تم إرسال طلب الربط إلى ${partnerName || "الشريك"}؛ لن تتم مشاركة البيانات إلا بعد التأكيد.`,
    );
  }

  async function linkChild(childPublicId: string) {
    const { childName = childPublicId } = await linking.mutateAsync({ childPublicId, relationship: "parent" });
    return inAllLanguages(`Gekoppeld aan: ${childName}`, `Linked to: ${childName}`, `تم الربط بـ: ${childName}`);
  }

  return {
    scanned,
    outcome,
    async read(text: string) {
      if (present.current) return;
      const mine = {};
      present.current = mine;
      setScanned(true);
      // The user may go on to the next code.
      const isPresent = () => present.current === mine;
      const found = await handle(text.trim(), isPresent);
      if (isPresent()) setOutcome(found);
    },
    scanAgain() {
      present.current = null;
      setScanned(false);
      setOutcome(null);
    },
  };
}
