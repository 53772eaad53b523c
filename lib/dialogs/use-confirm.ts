import { useStillInView } from "@/lib/async/use-in-view";
import { useTexts } from "@/lib/i18n/use-texts";
import { showAlert } from "@/platform/alert";

export type Question = {
  title: string;
  message?: string;
  /** The button that goes on, named after what it does: "Delete". */
  action?: string;
  cancel?: string;
  /** What the action takes away doesn't come back. */
  destructive?: boolean;
};

/**
 * Asks before something is done: `if (await confirm({ title, action, destructive: true })) remove()`. A question that was
 * slow to come isn't asked on another screen, where a child may have the phone by then: nothing is done.
 */
export function useConfirm() {
  const { t, tx } = useTexts();
  const isStillInView = useStillInView();
  return ({ title, message, action, cancel, destructive = false }: Question) =>
    new Promise<boolean>((answer) => {
      if (!isStillInView()) return answer(false);
      showAlert(title, message, [
        { text: cancel ?? t("settings.cancel"), style: "cancel", onPress: () => answer(false) },
        {
          text: action ?? tx("Doorgaan", "Continue", "متابعة"),
          style: destructive ? "destructive" : "default",
          onPress: () => answer(true),
        },
      ]);
    });
}
