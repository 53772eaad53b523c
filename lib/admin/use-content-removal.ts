/*
 * Asks for confirmation, deletes the item and then calls `onRemoved`; `isRemoving` covers the
 * call, not the time that the question is open.
 */
import { useBusy } from "@/lib/async/use-jobs";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";

/** Deletes an item once the user is sure. When that fails, all stays as it was. */
export function useContentRemoval() {
  const { t, tx } = useTexts();
  const confirm = useConfirm();
  const { busy, run } = useBusy();
  const { content } = trpc.useUtils();
  // `void` keeps the mutation from waiting until the content has been read again, which would
  // delay `onRemoved`.
  const { mutateAsync } = trpc.content.delete.useMutation({ onSuccess: () => void content.invalidate() });

  async function remove(id: number, onRemoved: () => void) {
    const isSure = await confirm({
      title: tx("Inhoud verwijderen", "Delete content", "حذف المحتوى"),
      message: tx(
        "Weet u zeker dat u dit wilt verwijderen?",
        "Are you sure you want to delete this?",
        "هل أنت متأكد من الحذف؟",
      ),
      action: t("settings.delete"),
      destructive: true,
    });
    // The second handler takes the rejection, so after a failure `onRemoved` isn't called and
    // `remove` still ends normally.
    if (isSure) await run(() => mutateAsync({ id }).then(onRemoved, () => {}));
  }
  return { remove, isRemoving: busy };
}
