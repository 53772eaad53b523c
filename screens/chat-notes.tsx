/*
 * Lists the notes kept about talks, narrowed by a strip of chips to one child or to all. The notes
 * come from useChatNotes and the children from the app state; the screen itself keeps just the
 * chosen filter and the two dialogs. A press opens a note in the form, a long press asks to delete
 * it, and the header opens the same form empty.
 */
import { useState } from "react";
import { View } from "react-native";
import { NoteCard } from "@/components/children/note-card";
import { NoteForm } from "@/components/children/note-form";
import { ChipStrip } from "@/components/ui/chip-strip";
import { COLUMN } from "@/components/ui/column";
import { IconButton } from "@/components/ui/icon-button";
import { EmptyNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenList } from "@/components/ui/screen-list";
import { useAppState } from "@/lib/app-state/app-provider";
import { type ChatNote, deleteNote, useChatNotes } from "@/lib/children/chat-notes";
import { useNameAmong } from "@/lib/children/use-name-among";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";
import { giveHaptic } from "@/platform/haptics";

/**
 * Stands in one list of options with the ids of the children, so it must never equal an id.
 */
const ALL = "all";

export default function ChatNotesScreen() {
  const { t, tx } = useTexts();
  const { state } = useAppState();
  const notes = useChatNotes();
  // The subject tells what the form is for: null is a new note, a ChatNote is that note to edit.
  // NoteForm takes undefined for a new one, which is why null is turned into undefined below.
  const form = useDialog<ChatNote | null>();
  const confirm = useConfirm();
  const [filter, setFilter] = useState(ALL);
  const nameAmong = useNameAmong(state.children);
  // Serves as the title of the chips. ALL is no child's id, so it finds nothing and falls through
  // to the word for all, as would an id that has no child.
  const nameOf = (id: string) => {
    const child = state.children.find((each) => each.id === id);
    return child ? nameAmong(child) : tx("Alle", "All", "الكل");
  };
  // If notes is undefined the result is undefined too under either filter, not an empty list, so
  // ScreenList can tell the two apart. With a child chosen, notes that have another childId, or
  // none, drop out.
  const shown = filter === ALL ? notes : notes?.filter(({ childId }) => childId === filter);

  // Runs in three steps: ask, delete, then the haptic, which is felt only when the deletion did
  // not throw. The word for delete serves as both the title and the button of the question.
  async function handleDelete(note: ChatNote) {
    const title = t("settings.delete");
    const message = tx(
      "Weet u zeker dat u deze notitie wilt verwijderen?",
      "Are you sure you want to delete this note?",
      "هل أنت متأكد من حذف هذه الملاحظة؟",
    );
    // Declining ends here, before anything has changed.
    if (!(await confirm({ title, message, action: title, destructive: true }))) return;
    try {
      // The screen holds no copy of the notes to update, so the card goes away once useChatNotes
      // gives a list without it.
      await deleteNote(note.id);
      giveHaptic("warning");
    } catch (error) {
      // A failure is logged and goes no further. The press handler does not await this function,
      // so an error let through would be an unhandled rejection.
      console.error("Failed to delete a note:", error);
    }
  }

  return (
    <ScreenContainer>
      <ScreenHeader
        title={tx("Gespreksnotities", "Chat Notes", "ملاحظات المحادثة")}
        action={
          <IconButton
            label={tx("Nieuwe notitie", "New note", "ملاحظة جديدة")}
            glyph="add-circle"
            size={28}
            tone="primary"
            onPress={() => form.open(null)}
          />
        }
      />
      <View style={{ ...COLUMN, paddingHorizontal: 20 }}>
        <ChipStrip
          label={tx("Kind", "Child", "الطفل")}
          options={[ALL, ...state.children.map(({ id }) => id)]}
          value={filter}
          onChange={setFilter}
          title={nameOf}
        />
      </View>
      <ScreenList
        items={shown}
        keyExtractor={(note) => note.id}
        renderItem={(note) => (
          <NoteCard note={note} onPress={() => form.open(note)} onLongPress={() => handleDelete(note)} />
        )}
        empty={
          <EmptyNotice
            glyph="note-add"
            title={tx("Nog geen notities.", "No notes yet.", "لا توجد ملاحظات بعد.")}
            hint={tx(
              "Leg afspraken en beslissingen vast.",
              "Record agreements and decisions.",
              "سجّل الاتفاقيات والقرارات.",
            )}
          />
        }
      />
      <NoteForm visible={form.visible} note={form.subject ?? undefined} onClose={form.close} />
    </ScreenContainer>
  );
}
