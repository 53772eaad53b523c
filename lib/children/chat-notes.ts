import { parseRecords, updateList } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";

/** What parents agreed, decided, saw or set out to do about their children. */
export const CHAT_NOTES_KEY = "@chat_notes";

export const NOTE_CATEGORIES = ["decision", "agreement", "observation", "action"] as const;

export type NoteCategory = (typeof NOTE_CATEGORIES)[number];

export type ChatNote = {
  id: string;
  childId: string;
  /** As it was when the note was last saved. */
  childName: string;
  title: string;
  content: string;
  category: NoteCategory;
  createdAt: string;
  updatedAt: string;
};

export type NoteEntry = Pick<ChatNote, "childId" | "childName" | "title" | "content" | "category">;

const parseNotes = parseRecords<ChatNote>;

/** Newest first; undefined until they have been read. */
export const useChatNotes = () => useStored(CHAT_NOTES_KEY, parseNotes);

/** Adds a note in front, or changes the one that is edited at its place. */
export function saveNote(entry: NoteEntry, edited?: Pick<ChatNote, "id">, now = new Date()) {
  const updatedAt = now.toISOString();
  return updateList<ChatNote>(CHAT_NOTES_KEY, (notes) => {
    if (edited) return notes.map((note) => (note.id === edited.id ? { ...note, ...entry, updatedAt } : note));
    const id = `note_${now.getTime()}_${Math.random().toString(36).slice(2, 8)}`;
    return [{ id, ...entry, createdAt: updatedAt, updatedAt }, ...notes];
  });
}

export const deleteNote = (noteId: string) =>
  updateList<ChatNote>(CHAT_NOTES_KEY, (notes) => notes.filter(({ id }) => id !== noteId));
