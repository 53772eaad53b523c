/*
 * Draws a wrapping row of three small cards: a count of notifications, the number of children, and
 * a mark for whether a place is known. The planning and the place settings come in as props, while
 * the children and the count of prayer notifications are read here through hooks. All three cards
 * go through one helper, which takes text, so numbers are turned into strings first.
 */
import { StyleSheet } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Hint, Room, Text, type TextTone } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { scheduledPrayerCount } from "@/lib/notifier/initialize";
import type { Planning } from "@/lib/notifier/use-planning";
import type { PlaceSettings } from "@/lib/place-settings/use-place-settings";
import { useSharedState } from "@/lib/store/shared-state";

/** How many notifications and children there are, and whether the prayer times have a place. */
export function Counters({ planning, places }: { planning: Planning; places: PlaceSettings }) {
  const { t, tx } = useTexts();
  const { children } = useAppState().state;
  // Read on each render, since a hook can't be called conditionally. It is shown once
  // places.hasChanged is true; until then the card shows planning.count.
  const prayerCount = useSharedState(scheduledPrayerCount);
  return (
    <Row wrap gap={8} align="stretch">
      <Counter
        value={String(places.hasChanged ? prayerCount : planning.count)}
        label={tx("Gepland", "Scheduled", "إشعارات مجدولة")}
      />
      <Counter value={String(children.length)} label={tx("Kinderen", "Children", "أطفال")} />
      <Counter
        value={places.place ? "✓" : "!"}
        tone={places.place ? "success" : "warning"}
        label={t("settings.location")}
      />
    </Row>
  );
}

type CounterProps = { value: string; label: string; tone?: TextTone };

/**
 * A screen reader gets the card as one element with the label first, as in "Children: 3", although
 * the value is drawn above its label.
 */
const Counter = ({ value, label, tone = "primary" }: CounterProps) => (
  <Card accessible accessibilityLabel={`${label}: ${value}`} style={styles.counter}>
    <Room value={NARROWEST - 10}>
      <Text size="title" role="none" align="center" tone={tone}>
        {value}
      </Text>
      <Hint align="center">{label}</Hint>
    </Room>
  </Card>
);

/** Three stand side by side on a narrow phone. */
const NARROWEST = 100;

/**
 * Three cards of at least 100 with two gaps of 8 need a row of 316; in a narrower one the last
 * card wraps and grows.
 */
const styles = StyleSheet.create({
  counter: { flexGrow: 1, flexBasis: NARROWEST, minWidth: NARROWEST, gap: 2, padding: 12, alignItems: "center" },
});
