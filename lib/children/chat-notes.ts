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

const tidy = (note: ChatNote): ChatNote => ({ ...note, title: note.title.trim(), content: note.content.trim() });

/** Adds a note in front. */
export function addNote(entry: NoteEntry, now = new Date()) {
  const createdAt = now.toISOString();
  const id = `note_${now.getTime()}_${Math.random().toString(36).slice(2, 8)}`;
  return updateList<ChatNote>(CHAT_NOTES_KEY, (notes) => [
    tidy({ id, ...entry, createdAt, updatedAt: createdAt }),
    ...notes,
  ]);
}

export const changeNote = (noteId: string, changes: Partial<NoteEntry>, now = new Date()) =>
  updateList<ChatNote>(CHAT_NOTES_KEY, (notes) =>
    notes.map((note) => (note.id === noteId ? tidy({ ...note, ...changes, updatedAt: now.toISOString() }) : note)),
  );

export const deleteNote = (noteId: string) =>
  updateList<ChatNote>(CHAT_NOTES_KEY, (notes) => notes.filter(({ id }) => id !== noteId));
