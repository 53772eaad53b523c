import { useRef, useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { inAllLanguages } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { EMPTY_CODE } from "./child-codes";

type Outcome = { failed: boolean; text: string };

const failure = (error: unknown, otherwise: string): Outcome => {
  const reason = (error instanceof Error && error.message) || otherwise;
  return { failed: true, text: `Fout / Error: ${reason}` };
};

/**
 * What becomes of a scanned code: a person is asked to be linked, once the user has said that it is their spouse.
 * Anything else is taken for a child's code.
 */
export function useCodeScan() {
  const isSpouse = useSpouseQuestion();
  const { links } = trpc.useUtils();
  const asking = trpc.links.linkPartnerByPublicId.useMutation();
  const linking = trpc.links.linkChildByPublicId.useMutation();
  const [scanned, setScanned] = useState(false);
  const [outcome, setOutcome] = useState<Outcome | null>(null);
  // The camera goes on reporting the code until the screen has been drawn anew.
  const present = useRef<object>(null);

  async function handle(code: string): Promise<Outcome> {
    if (!code || code === EMPTY_CODE) {
      return { failed: true, text: `Ongeldig ID: "${code}"\nInvalid ID\nمعرّف غير صالح` };
    }
    let user: { name: string } | null;
    try {
      user = await links.lookupUser.fetch({ publicId: code }, { staleTime: 0 });
    } catch (error) {
      return failure(error, "lookup");
    }
    if (user && !(await isSpouse(user.name))) {
      return { failed: true, text: inAllLanguages("Er is niets verstuurd.", "Nothing was sent.", "لم يُرسَل شيء.") };
    }
    const link = user ? askPartner : linkChild;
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
      const found = await handle(text.trim());
      // The user may have gone on to the next code.
      if (present.current === mine) setOutcome(found);
    },
    scanAgain() {
      present.current = null;
      setScanned(false);
      setOutcome(null);
    },
  };
}

/** A stranger's code is scanned as easily as a spouse's, and whoever is linked sees the family. */
function useSpouseQuestion() {
  const { tx } = useTexts();
  const { gender } = useAppState().state.parentProfile;
  const confirm = useConfirm();
  const spouses: Record<string, string | undefined> = {
    man: tx("vrouw", "wife", "زوجتك"),
    vrouw: tx("man", "husband", "زوجك"),
  };
  const spouse = spouses[gender] ?? tx("partner", "spouse", "شريك حياتك");

  return (known: string) => {
    const name = known || tx("deze persoon", "this person", "هذا الشخص");
    return confirm({
      title: tx(`Is ${name} uw ${spouse}?`, `Is ${name} your ${spouse}?`, `هل ${name} ${spouse}؟`),
      message:
        gender === "man"
          ? tx(
              "Zodra uw verzoek is geaccepteerd, ziet deze persoon uw kinderen, en uw profiel als u dat toestaat.",
              "Once your request is accepted, this person sees your children, and your profile if you allow it.",
              "بمجرد قبول طلبك سيرى هذا الشخص أبناءك، وملفك أيضًا إذا سمحت بذلك.",
            )
          : tx(
              "Zodra uw verzoek is geaccepteerd, ziet deze persoon uw profiel, uw kinderen en de dagen van uw cyclus.",
              "Once your request is accepted, this person sees your profile, your children and the days of your cycle.",
              "بمجرد قبول طلبك سيرى هذا الشخص ملفك وأبناءك وأيام دورتك.",
            ),
      action: tx("Ja, verzoek versturen", "Yes, send the request", "نعم، أرسل الطلب"),
      cancel: tx("Nee", "No", "لا"),
    });
  };
}
