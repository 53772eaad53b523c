import { useAppState } from "@/lib/app-state/app-provider";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";

/**
 * Whose a code is, before its owner is asked to be linked: a stranger's is scanned or typed as easily as one's family's,
 * and whoever is linked sees the family.
 */
export function useLinkQuestions() {
  const { tx } = useTexts();
  const { gender } = useAppState().state.parentProfile;
  const { links } = trpc.useUtils();
  const confirm = useConfirm();
  const ask = (title: string, message: string) =>
    confirm({
      title,
      message,
      action: tx("Ja, verzoek versturen", "Yes, send the request", "نعم، أرسل الطلب"),
      cancel: tx("Nee", "No", "لا"),
    });
  const spouses: Record<string, string | undefined> = {
    man: tx("vrouw", "wife", "زوجتك"),
    vrouw: tx("man", "husband", "زوجك"),
  };
  const spouse = spouses[gender] ?? tx("partner", "spouse", "شريك حياتك");
  /** What a spouse reads of whoever asks or answers. */
  const seen =
    gender === "man"
      ? tx(
          "uw kinderen, en uw profiel en dagelijkse antwoorden als u dat toestaat",
          "your children, and your profile and daily answers if you allow it",
          "أبناءك، وملفك وإجاباتك اليومية أيضًا إذا سمحت بذلك",
        )
      : tx(
          "uw profiel, uw dagelijkse antwoorden, uw kinderen en de dagen van uw cyclus",
          "your profile, your daily answers, your children and the days of your cycle",
          "ملفك وإجاباتك اليومية وأبناءك وأيام دورتك",
        );

  return {
    /** Where somebody else asks. The service doesn't tell whether it is about a marriage or a child. */
    warning: tx(
      `Accepteer alleen iemand die u kent. Een partner ziet daarna ${seen}. Wie met uw kind wordt gekoppeld, leest wat het kind u schrijft, en dat kan niet ongedaan worden gemaakt.`,
      `Accept only somebody whom you know. A spouse then sees ${seen}. Whoever is linked to your child reads what the child writes to you, and that cannot be undone.`,
      `لا تقبل إلا من تعرفه. فشريك الحياة سيرى بعدها ${seen}. ومن يُربط بطفلك سيطّلع على ما يكتبه الطفل لك، ولا يمكن التراجع عن ذلك.`,
    ),

    /** Null when nobody has that code. Looking that up takes a while, after which the user may have gone on. */
    async askIfSpouse(publicId: string, isWanted = () => true): Promise<boolean | null> {
      const [user, own] = await Promise.all([
        links.lookupUser.fetch({ publicId }, { staleTime: 0 }),
        links.getMyId.fetch(),
      ]);
      if (!isWanted()) return false;
      if (!user) return null;
      // The server refuses it, and says why.
      if (user.publicId === own?.publicId) return true;
      const name = user.name || tx("deze persoon", "this person", "هذا الشخص");
      return ask(
        tx(`Is ${name} uw ${spouse}?`, `Is ${name} your ${spouse}?`, `هل ${name} ${spouse}؟`),
        tx(
          `Zodra uw verzoek is geaccepteerd, ziet deze persoon ${seen}.`,
          `Once your request is accepted, this person sees ${seen}.`,
          `بمجرد قبول طلبك سيرى هذا الشخص ${seen}.`,
        ),
      );
    },

    askIfRaisedChild: () =>
      ask(
        tx(
          "Is dit de code van een kind dat u mee opvoedt?",
          "Is this the code of a child whom you help to raise?",
          "هل هذا رمز طفل تشارك في تربيته؟",
        ),
        tx(
          "Zodra de andere ouder uw verzoek accepteert, kan die u berichten sturen, en lezen wat het kind u schrijft.",
          "Once the other parent accepts your request, they can write to you, and read what the child writes to you.",
          "بمجرد أن يقبل الوالد الآخر طلبك، يمكنه مراسلتك والاطلاع على ما يكتبه الطفل لك.",
        ),
      ),
  };
}
