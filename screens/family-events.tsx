import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { LogEventSheet } from "@/components/family-events/log-event-sheet";
import { Card } from "@/components/ui/card";
import { IconButton } from "@/components/ui/icon-button";
import { IconTile } from "@/components/ui/list-row";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SectionTitle } from "@/components/ui/section-title";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { useTileStyle } from "@/components/ui/use-tile-style";
import type { FamilyEventType } from "@/data/event-advice/types";
import { useDialog } from "@/lib/dialogs/use-dialog";
import {
  EVENT_LOOKS,
  FAMILY_EVENTS_KEY,
  type FamilyEvent,
  parseFamilyEvents,
  removeFamilyEvent,
} from "@/lib/family-events/events";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { useStored } from "@/lib/store/use-stored";

const openAdvice = (type: FamilyEventType) => router.navigate({ pathname: "/family-event-advice", params: { type } });

/** A marriage, pregnancy, birth or divorce is noted here, and leads to what it asks of the parents. */
export default function FamilyEventsScreen() {
  const { tx } = useTexts();
  const events = useStored(FAMILY_EVENTS_KEY, parseFamilyEvents);
  const sheet = useDialog<FamilyEventType>();

  return (
    <ScreenContainer>
      <ScreenHeader title={tx("Familiegebeurtenissen", "Family events", "أحداث الأسرة")} />
      <ScreenScroll>
        <Text tone="muted" align="center">
          {tx(
            "Leg een gebeurtenis vast; de app brengt u naar wat erbij hoort.",
            "Log an event; the app takes you to what it needs.",
            "سجّل الحدث، ويَنقلك التطبيق إلى ما يناسبه.",
          )}
        </Text>
        <Row wrap align="stretch">
          {(Object.keys(EVENT_LOOKS) as FamilyEventType[]).map((type) => (
            <TypeCard key={type} type={type} onPress={() => sheet.open(type)} />
          ))}
        </Row>
        <SectionTitle title={tx("Geschiedenis", "History", "السجلّ")} />
        {events?.length === 0 && (
          <EmptyNotice glyph="event-note" title={tx("Nog geen gebeurtenissen.", "No events yet.", "لا أحداث بعد.")} />
        )}
        {events?.map((event) => (
          <EventRow key={event.id} event={event} />
        ))}
      </ScreenScroll>
      <LogEventSheet dialog={sheet} onSaved={openAdvice} />
    </ScreenContainer>
  );
}

function TypeCard({ type, onPress }: { type: FamilyEventType; onPress: () => void }) {
  const { tx } = useTexts();
  const tile = useTileStyle(TITLE_WIDTH);
  const { title, glyph, color } = EVENT_LOOKS[type];
  return (
    <Card onPress={onPress} style={[styles.type, tile]}>
      <IconTile glyph={glyph} tint={color} size={56} />
      <Text strong align="center">
        {tx(...title)}
      </Text>
    </Card>
  );
}

function EventRow({ event }: { event: FamilyEvent }) {
  const { t, tx, dig, isRTL } = useTexts();
  const { title, glyph, color } = EVENT_LOOKS[event.type];
  const label = tx(...title);
  const date = isRTL ? leftToRight(dig(event.dateISO)) : dig(event.dateISO);
  return (
    <Card style={styles.event}>
      <Row gap={4}>
        <Tappable role="link" onPress={() => openAdvice(event.type)} style={styles.fill}>
          <Row>
            <IconTile glyph={glyph} tint={color} />
            <View style={styles.fill}>
              <Text strong>{label}</Text>
              <Hint>{[date, event.note].filter(Boolean).join(" · ")}</Hint>
            </View>
          </Row>
        </Tappable>
        <IconButton
          label={`${t("settings.delete")}: ${label}, ${date}`}
          glyph="delete-outline"
          tone="muted"
          onPress={() => removeFamilyEvent(event.id).catch(() => {})}
        />
      </Row>
    </Card>
  );
}

const TITLE_WIDTH = 130;

const styles = StyleSheet.create({
  type: { alignItems: "center", paddingVertical: 16 },
  event: { paddingVertical: 8 },
  fill: { flex: 1 },
});
