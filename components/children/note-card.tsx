import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild } from "@/lib/app-state/child-ids";
import { useDateWords } from "@/lib/calendar/use-date-words";
import type { ChatNote } from "@/lib/children/chat-notes";
import { useNoteCategories } from "./note-categories";

type Props = { note: ChatNote; onPress: () => void; onLongPress: () => void };

export function NoteCard({ note, onPress, onLongPress }: Props) {
  const { words } = useDateWords();
  const { state } = useAppState();
  const { title, glyph, tint } = useNoteCategories()[note.category];
  return (
    <Card stripe={tint} onPress={onPress} onLongPress={onLongPress} style={{ gap: 6 }}>
      <Row wrap gap={8} style={{ justifyContent: "space-between" }}>
        <StatusBadge title={title} glyph={glyph} tone={tint} />
        <Hint style={{ flexShrink: 1 }}>{findChild(state.children, note.childId)?.name ?? note.childName}</Hint>
      </Row>
      <Text strong>{note.title}</Text>
      <Text numberOfLines={2}>{note.content}</Text>
      <Hint>
        {words(note.updatedAt, {
          day: "numeric",
          month: "short",
          year: "numeric",
          hour: "2-digit",
          minute: "2-digit",
        })}
      </Hint>
    </Card>
  );
}
