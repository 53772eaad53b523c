/*
 * Shows the two ways to open a dialog: one that is drawn here and opened through useDialog, and
 * one that is asked for in code through useConfirm and awaited. Nothing is saved or deleted; the
 * toast is the only result.
 */
import { Button } from "@/components/ui/button";
import { Dialog } from "@/components/ui/dialog";
import { LabelledInput } from "@/components/ui/labelled-field";
import { Text } from "@/components/ui/text";
import { showToast } from "@/lib/dialogs/toast";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";

export function DialogSample() {
  const { t, tx } = useTexts();
  // Holds whether the dialog is open. Both of its buttons and its own way of closing go through
  // the same close, so saving and cancelling end alike here.
  const naming = useDialog();
  const confirm = useConfirm();

  async function remove() {
    // Waits here until the user has answered. The toast comes only after a yes.
    const sure = await confirm({
      title: tx("Doel verwijderen?", "Delete goal?", "حذف الهدف؟"),
      message: tx("Dit kan niet ongedaan worden gemaakt.", "This can't be undone.", "لا يمكن التراجع عن ذلك."),
      action: t("settings.delete"),
      destructive: true,
    });
    if (sure) showToast(tx("Verwijderd", "Deleted", "تم الحذف"));
  }

  return (
    <>
      <Button title={tx("Dialoog openen", "Open a dialog", "فتح نافذة")} onPress={naming.open} />
      <Button kind="danger" title={tx("Iets verwijderen", "Delete something", "حذف شيء")} onPress={remove} />
      <Dialog
        visible={naming.visible}
        onClose={naming.close}
        title={tx("Nieuw doel", "New goal", "هدف جديد")}
        actions={
          <>
            <Button kind="secondary" title={t("settings.cancel")} onPress={naming.close} />
            <Button title={t("settings.save")} onPress={naming.close} />
          </>
        }
      >
        <Text tone="muted">
          {tx("Kies iets dat haalbaar is.", "Choose something within reach.", "اختر شيئًا يمكن بلوغه.")}
        </Text>
        <LabelledInput label={t("network.name")} />
      </Dialog>
    </>
  );
}
