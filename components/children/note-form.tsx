import { ScrollView, View } from "react-native";
import { SheetFrame, SheetHeader } from "@/components/ui/bottom-sheet";
import { Button } from "@/components/ui/button";
import { ChoiceRow } from "@/components/ui/choice-row";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild } from "@/lib/app-state/child-ids";
import { useBusy } from "@/lib/async/use-jobs";
import { addNote, type ChatNote, changeNote, NOTE_CATEGORIES, type NoteEntry } from "@/lib/children/chat-notes";
import { useNameAmong } from "@/lib/children/use-name-among";
import { useTexts } from "@/lib/i18n/use-texts";
import { useEdits } from "@/lib/questionnaire/use-edits";
import { showAlert } from "@/platform/alert";
import { giveHaptic } from "@/platform/haptics";
import { useNoteCategories } from "./note-categories";

type Props = {
  visible: boolean;
  /** The note that is edited; without one a note is added. */
  note?: ChatNote;
  onClose: () => void;
};

/** What a parent writes stays until they save or close the form: a tap beside it does nothing. */
export function NoteForm({ visible, note, onClose }: Props) {
  const { t, tx } = useTexts();
  const title = note ? t("settings.edit_btn") : tx("Nieuwe notitie", "New note", "ملاحظة جديدة");
  return (
    <SheetFrame title={title} visible={visible} onBack={onClose} maxHeight="85%">
      <SheetHeader title={title} onClose={onClose} />
      <ScrollView
        style={{ flexGrow: 0, flexShrink: 1 }}
        contentContainerStyle={{ gap: 12 }}
        keyboardShouldPersistTaps="handled"
      >
        <Fields key={note?.id} note={note} onClose={onClose} />
      </ScrollView>
    </SheetFrame>
  );
}

const NEW_NOTE = { childId: "", title: "", content: "", category: "decision" } as const;

function Fields({ note, onClose }: Omit<Props, "visible">) {
  const { t, tx } = useTexts();
  const { state } = useAppState();
  const nameOf = useNameAmong(state.children);
  const { busy, run } = useBusy();
  const categories = useNoteCategories();
  const { form: entry, edits, edit: change } = useEdits<Omit<NoteEntry, "childName">>(note ?? NEW_NOTE);
  const labels = { child: tx("Kind", "Child", "الطفل"), category: tx("Categorie", "Category", "الفئة") };

  function handleSave() {
    const { childId } = entry;
    if (!entry.title.trim() || !entry.content.trim() || !childId) {
      return showAlert(
        tx("Vul alles in", "Fill in all fields", "أكمل جميع الحقول"),
        tx(
          "Titel, inhoud en kind zijn verplicht",
          "Title, content and child are required",
          "العنوان والمحتوى والطفل مطلوبون",
        ),
      );
    }
    const childName = findChild(state.children, childId)?.name ?? note?.childName ?? "";
    const save = () => (note ? changeNote(note.id, { ...edits, childName }) : addNote({ ...entry, childName }));
    run(async () => {
      try {
        await save();
      } catch (error) {
        // The form stays, so that the parent can press again.
        return console.error("Failed to save a note:", error);
      }
      giveHaptic("success");
      onClose();
    });
  }

  return (
    <View style={{ gap: 16 }}>
      <LabelledField
        label={labels.child}
        hint={
          state.children.length === 0
            ? tx("Voeg eerst een kind toe.", "Add a child first.", "أضف طفلًا أولًا.")
            : undefined
        }
      >
        <ChoiceRow
          solid
          label={labels.child}
          options={state.children.map((child) => ({ value: child.id, title: nameOf(child) }))}
          value={entry.childId}
          onChange={(childId) => change({ childId })}
        />
      </LabelledField>
      <LabelledField label={labels.category}>
        <ChoiceRow
          label={labels.category}
          options={NOTE_CATEGORIES.map((value) => ({ value, ...categories[value] }))}
          value={entry.category}
          onChange={(category) => change({ category })}
        />
      </LabelledField>
      <LabelledInput
        label={tx("Titel", "Title", "العنوان")}
        placeholder={tx("Bijv. Afspraak over bedtijd", "E.g. Agreement about bedtime", "مثال: اتفاق حول وقت النوم")}
        value={entry.title}
        onChangeText={(title) => change({ title })}
      />
      <LabelledInput
        label={tx("Inhoud", "Content", "المحتوى")}
        placeholder={tx(
          "Beschrijf de afspraak of beslissing...",
          "Describe the agreement or decision...",
          "اوصف الاتفاق أو القرار...",
        )}
        lines={4}
        value={entry.content}
        onChangeText={(content) => change({ content })}
      />
      <Button title={note ? tx("Bijwerken", "Update", "تحديث") : t("settings.save")} busy={busy} onPress={handleSave} />
    </View>
  );
}
