/*
 * Shows a plan's notes under a heading with their count, and a form that opens and closes in
 * place. The notes come from the caller, and the form's state lives here. Saving sends the form
 * through a mutation; success closes the form and marks the cached notes as outdated, so that a
 * query in use fetches them again.
 */
import { useState } from "react";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { CheckRow } from "@/components/ui/check-row";
import { ChipStrip } from "@/components/ui/chip-strip";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { capitalized, getNoteTypeColor, NOTE_TYPES } from "@/lib/specialist/values";

type Note = {
  id: number;
  type?: string;
  content: string;
  visibleToParents?: boolean;
  pinned?: boolean;
  createdAt: string;
};

/** What was written about a plan, and a form for more. The last choices stay for the next note. */
export function PlanNotes({ planId, notes }: { planId: number; notes: Note[] }) {
  const utils = trpc.useUtils();
  // Cancel changes only this flag, so an unfinished text is still there when the form is opened
  // again.
  const [isOpen, setIsOpen] = useState(false);
  const [content, setContent] = useState("");
  const [type, setType] = useState<(typeof NOTE_TYPES)[number]>("feedback");
  const [visibleToParents, setVisibleToParents] = useState(true);
  const addition = trpc.specialist.addNote.useMutation({
    // Runs only once the server has accepted the note. After a failure the form stays open with
    // its text, ready for another try.
    onSuccess: () => {
      setContent("");
      setIsOpen(false);
      // Called without an input, this covers the cached notes of every plan, not just this one.
      utils.specialist.planNotes.invalidate();
    },
  });
  const add = useSingleCall(addition);
  // Trimming matches the check on the button: "  Good week " is sent as "Good week", while a text
  // of spaces alone leaves Save disabled.
  const save = () => add.send({ treatmentPlanId: planId, type, content: content.trim(), visibleToParents });
  const placeholder = "Write your note, feedback, or guidance here...";

  return (
    <>
      <SectionTitle
        title={`Notes & Feedback (${notes.length})`}
        action={<Button kind="secondary" title={isOpen ? "Cancel" : "+ Add Note"} onPress={() => setIsOpen(!isOpen)} />}
      />
      {isOpen && (
        <Card style={{ overflow: "hidden" }}>
          <Text size="heading">{"New Note"}</Text>
          <ChipStrip label="Type" options={NOTE_TYPES} value={type} onChange={setType} title={capitalized} />
          <InputBox placeholder={placeholder} value={content} onChangeText={setContent} lines={4} />
          <CheckRow title="Visible to parents" checked={visibleToParents} onChange={setVisibleToParents} />
          <Button title="Save Note" busyTitle="Saving..." busy={add.busy} disabled={!content.trim()} onPress={save} />
        </Card>
      )}
      {notes.length === 0 && !isOpen && <Text tone="muted">{"No notes yet. Add your first note or feedback."}</Text>}
      {notes.map((note) => (
        <NoteCard key={note.id} note={note} />
      ))}
    </>
  );
}

/**
 * The Private badge requires visibleToParents to be exactly false. A note that lacks the field
 * gets no badge, since undefined doesn't say that it was hidden. A missing type becomes an empty
 * string before it reaches getNoteTypeColor, which sets both the stripe and the badge. Pinned
 * notes change tone but keep their place in the list.
 */
function NoteCard({ note: { type = "", content, visibleToParents, pinned, createdAt } }: { note: Note }) {
  const { words } = useDateWords();
  return (
    <Card stripe={getNoteTypeColor(type)} tone={pinned ? "warning" : undefined}>
      <Row wrap gap={8}>
        <StatusBadge tone={getNoteTypeColor(type)} title={type} />
        {pinned && <Text accessibilityLabel="Pinned">{"📌"}</Text>}
        {visibleToParents === false && <StatusBadge tone="error" title="Private" />}
        <Hint align="end" style={{ flexGrow: 1 }}>
          {words(createdAt, { dateStyle: "short" })}
        </Hint>
      </Row>
      <Text>{content}</Text>
    </Card>
  );
}
