/*
 * Holds the state behind the form for one activity of the weekly programme, from opening to saving
 * or deleting. What is shown is a base form, built from the opened item or an empty one, with the
 * user's edits on top. Saving and deleting go to the stored programme, and the form closes only
 * once that has succeeded.
 */
import { useState } from "react";
import { useBusy } from "@/lib/async/use-jobs";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { useEdits } from "@/lib/questionnaire/use-edits";
import { showAlert } from "@/platform/alert";
import { isDeleted, isSaved } from "./failure-alert";
import { activityOf, emptyActivity, formOfActivity } from "./program-form";
import { addProgramItem, deleteProgramItem, type ProgramItem, updateProgramItem } from "./programme";

/** Without an item, a new one. */
type Opened = { item?: ProgramItem; openedAt: Date };

/** The activity of the weekly programme that is being planned or changed. */
export function useActivityEditor() {
  const { t, language, tx } = useTexts();
  const confirm = useConfirm();
  const { busy, run } = useBusy();
  const [isOpen, setOpen] = useState(false);
  // The moment of opening is kept with the item, so that a clock time taken from now stays the
  // same at each render.
  const [{ item, openedAt }, setOpened] = useState<Opened>(() => ({ openedAt: new Date() }));
  const {
    form,
    edits,
    edit: change,
    clear,
  } = useEdits(item ? formOfActivity(item, openedAt) : emptyActivity(openedAt));

  const close = () => setOpen(false);

  function open(item?: ProgramItem) {
    // Edits left from an earlier opening would otherwise lie over the newly opened activity.
    clear();
    setOpened({ item, openedAt: new Date() });
    setOpen(true);
  }

  const save = () =>
    run(async () => {
      if (!form.title.trim()) {
        return showAlert(
          tx("Titel vereist", "Title required", "العنوان مطلوب"),
          tx("Voer een titel in voor de activiteit.", "Enter a title for the activity.", "أدخل عنوانًا للنشاط."),
        );
      }
      // A kept activity is built anew from what is stored at that moment, with the edits on top,
      // so fields that the user didn't touch keep their stored value. A new one is stored from the
      // whole form.
      const saving = form.id
        ? updateProgramItem(form.id, (item) => activityOf({ ...formOfActivity(item, openedAt), ...edits }))
        : addProgramItem(activityOf(form));
      if (await isSaved(saving, language)) close();
    });

  async function remove(id: string) {
    const isMeant = await confirm({
      title: tx("Activiteit verwijderen?", "Delete activity?", "حذف النشاط؟"),
      message: form.title,
      action: t("settings.delete"),
      destructive: true,
    });
    if (isMeant && (await isDeleted(deleteProgramItem(id), language))) close();
  }

  return { isOpen, form, change, open, close, save, isSaving: busy, remove };
}
