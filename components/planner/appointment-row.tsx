import { StyleSheet } from "react-native";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { addressLink, mapLink } from "@/lib/mosques/links";
import type { CalendarEvent } from "@/lib/planner/appointments";
import type { AppointmentEditor } from "@/lib/planner/use-appointment-editor";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { openLink } from "@/platform/links";
import { useMeanings, usePlanColor } from "./colors";
import { useClockText } from "./use-clock-text";

type Props = { event: CalendarEvent; editor: AppointmentEditor };

export function AppointmentRow({ event, editor }: Props) {
  const { t, tx } = useTexts();
  const clock = useClockText();
  const { title, allDay, endHour, endMinute, note } = event;
  const isDone = event.type === "task" && event.done === true;
  const hasEnd = !allDay && endHour !== undefined && endMinute !== undefined;

  return (
    <Card stripe={usePlanColor(event.color)} style={styles.card}>
      <Row gap={0}>
        <Text strong tone="primary" style={{ flex: 1 }}>
          {allDay ? tx("Hele dag", "All day", "طوال اليوم") : clock(event)}
        </Text>
        <IconButton
          glyph="edit"
          size={20}
          tone="muted"
          label={`${t("settings.edit_btn")}: ${title}`}
          onPress={() => editor.open(event)}
          style={styles.button}
        />
        <IconButton
          glyph="delete-outline"
          size={20}
          tone="error"
          label={`${t("settings.delete")}: ${title}`}
          onPress={() => editor.remove(event)}
          style={styles.button}
        />
      </Row>
      <Row gap={6} align="flex-start">
        <TypeSign event={event} onToggle={() => editor.toggleDone(event)} />
        <Text strong tone={isDone ? "muted" : "text"} style={[styles.title, isDone && styles.done]}>
          {title}
        </Text>
      </Row>
      {hasEnd && <Hint>{`${tx("tot", "until", "حتى")} ${clock({ hour: endHour, minute: endMinute })}`}</Hint>}
      {note && <Text size="small">{note}</Text>}
      <Place event={event} />
    </Card>
  );
}

function TypeSign({ event, onToggle }: { event: CalendarEvent; onToggle: () => void }) {
  const { muted } = useReadableColors();
  const { done } = useMeanings();
  if (event.type === "worship") return <Glyph name="mosque" size={20} tone="primary" style={styles.sign} />;
  if (event.type !== "task") return null;
  return (
    <Tappable
      role="checkbox"
      aria-checked={event.done === true}
      accessibilityLabel={event.title}
      onPress={onToggle}
      hitSlop={12}
      style={styles.check}
    >
      <Glyph name={event.done ? "check-circle" : "radio-button-unchecked"} color={event.done ? done : muted} />
    </Tappable>
  );
}

/** Opens the map at the place, or a search for what it is called. */
function Place({ event }: { event: CalendarEvent }) {
  const { location, lat, lng } = event;
  if (!location) return null;
  const link = lat === undefined || lng === undefined ? addressLink(location) : mapLink({ lat, lon: lng });
  return (
    <Tappable role="link" onPress={() => openLink(link).catch(() => {})}>
      <Row gap={4}>
        <Glyph name="place" size={18} tone="muted" />
        <Text size="small" style={{ flex: 1, textDecorationLine: "underline" }}>
          {location}
        </Text>
      </Row>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 12, paddingHorizontal: 14, gap: 4 },
  // A word longer than the card breaks.
  title: { flex: 1, minWidth: 0 },
  done: { textDecorationLine: "line-through" },
  sign: { marginTop: 2 },
  check: { minWidth: 0, minHeight: 0 },
  button: { minWidth: 40, minHeight: 40, marginVertical: -8 },
});
