/*
 * Lists a button for each confirmed partner and ends that partnership on the server once the user
 * has agreed. A press takes one of two ways: a plain confirmation, or, if a question about the
 * children is open for that spouse, a dialog that has it answered first. Both ways end in the same
 * mutation, which on success refreshes the links and the family's record. The dialog gets its
 * texts and ids from the press that opened it.
 */
import { useState } from "react";
import { SharedChildren } from "@/components/family/parent-question";
import { Button } from "@/components/ui/button";
import { Dialog } from "@/components/ui/dialog";
import { Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { useBusy } from "@/lib/async/use-jobs";
import { useAuth } from "@/lib/auth/auth-provider";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";
import { type ParentQuestion, useParentQuestions } from "@/lib/network/parent-questions";
import { usePartners } from "@/lib/network/use-partners";
import { refusalText } from "@/lib/server/refusal-text";
import { trpc } from "@/lib/server/trpc";
import { showAlert } from "@/platform/alert";

/** A button for each marriage, to end it. */
export function EndPartnerships() {
  const { tx } = useTexts();
  const { isAuthenticated } = useAuth();
  const { rehydrateFromServer } = useAppState();
  const confirm = useConfirm();
  // While the partners aren't known the list counts as empty, so no button is drawn.
  const partners = usePartners() ?? [];
  const { questions, answer } = useParentQuestions();
  const asking = useDialog<Ending>();
  const { links } = trpc.useUtils();
  // One mutation serves all the buttons, so isPending disables each of them while any partnership
  // is being ended.
  const { mutate, isPending } = trpc.links.dissolvePartner.useMutation({
    onSuccess() {
      // What else shows them asks anew too, and the family's record names them.
      links.invalidate();
      rehydrateFromServer();
    },
    // The general sentence is shown only when refusalText gives null or undefined for the error.
    onError: (error) =>
      showAlert(
        tx("Mislukt", "Failed", "فشلت العملية"),
        refusalText(error) ??
          tx("Kon de verbintenis niet verbreken.", "Could not end the partnership.", "تعذّر إنهاء هذه الشراكة."),
      ),
  });

  // With a question this only opens the dialog and returns; the mutation then follows from
  // LastQuestion. Without one it waits for the confirmation, and a refusal there changes nothing.
  // The same title, message and action serve both ways.
  async function end(partnershipId: number, name: string, question?: ParentQuestion) {
    const warning = {
      title: tx("Verbintenis verbreken?", "End partnership?", "هل تريد إنهاء هذه الشراكة؟"),
      message: tx(
        `Dit beëindigt de verbintenis met ${name}. Deze persoon verliest toegang tot uw profiel en dit kan niet eenvoudig ongedaan worden gemaakt.`,
        `This ends the partnership with ${name}. They will lose access to your profile, and this cannot be easily undone.`,
        `سينهي هذا الشراكة مع ${name}. سيفقد هذا الشخص إمكانية الاطلاع على ملفك، ولا يمكن التراجع عن ذلك بسهولة.`,
      ),
      action: tx("Verbreken", "End it", "إنهاء"),
    };
    if (question) asking.open({ ...warning, question, partnershipId });
    else if (await confirm({ ...warning, destructive: true })) mutate({ partnershipId });
  }

  // This stands below the hooks because React needs them called in the same order on every render,
  // signed in or not.
  if (!isAuthenticated) return null;
  return (
    <>
      {partners
        .filter(({ confirmed }) => confirmed)
        .map(({ id, partnershipId, name, gender }) => {
          // An empty name falls back too, hence || and not ??. Any gender other than "man" gives
          // the word for wife.
          const shownName = name || (gender === "man" ? tx("man", "husband", "الزوج") : tx("vrouw", "wife", "الزوجة"));
          // Matched on the partner's own id, not on partnershipId, which names the marriage. No
          // match leaves undefined, and end() then takes the plain confirmation.
          const question = questions.find(({ spouseId }) => spouseId === id);
          return (
            <Button
              key={partnershipId}
              kind="danger"
              disabled={isPending}
              title={tx(
                `Verbintenis met ${shownName} verbreken`,
                `End partnership with ${shownName}`,
                `إنهاء الشراكة مع ${shownName}`,
              )}
              onPress={() => end(partnershipId, shownName, question)}
            />
          );
        })}
      {asking.subject && (
        <LastQuestion
          key={asking.subject.partnershipId}
          ending={asking.subject}
          visible={asking.visible}
          onClose={asking.close}
          onAnswer={answer}
          onEnd={mutate}
        />
      )}
    </>
  );
}

/**
 * Keeps the texts as they were made at the press, so the dialog names the partner whose button was
 * used even if the list changes meanwhile.
 */
type Ending = { title: string; message: string; action: string; question: ParentQuestion; partnershipId: number };

type Props = {
  ending: Ending;
  visible: boolean;
  onClose: () => void;
  onAnswer: ReturnType<typeof useParentQuestions>["answer"];
  onEnd: (marriage: { partnershipId: number }) => void;
};

/** Whose the children are is asked before anything ends: afterwards only their parents still follow them. */
function LastQuestion({ ending, visible, onClose, onAnswer, onEnd }: Props) {
  const { t } = useTexts();
  const { sendUnsentChanges } = useAppState();
  const { busy, run } = useBusy();
  // Starts empty for each partnership, because the dialog is keyed by partnershipId and another id
  // mounts a new one.
  const [theirs, setTheirs] = useState<string[]>([]);
  const { title, message, action, question, partnershipId } = ending;

  // The order matters: the answer about the children is given and the unsent changes go out while
  // the partnership still exists, and only then is it ended. If either of the awaited steps
  // throws, the lines after it are skipped, so the dialog stays open and nothing is ended.
  const end = () =>
    run(async () => {
      await onAnswer(question, theirs);
      await sendUnsentChanges();
      onClose();
      // The mutation belongs to EndPartnerships, so its handlers for success and failure don't
      // depend on this dialog, which has just been closed.
      onEnd({ partnershipId });
    });

  return (
    <Dialog
      visible={visible}
      onClose={onClose}
      title={title}
      actions={
        <>
          <Button kind="secondary" title={t("settings.cancel")} disabled={busy} onPress={onClose} />
          <Button kind="danger" title={action} busy={busy} onPress={end} />
        </>
      }
    >
      <Text>{message}</Text>
      <SharedChildren question={question} theirs={theirs} onChange={setTheirs} />
    </Dialog>
  );
}
