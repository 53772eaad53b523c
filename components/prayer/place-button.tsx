/*
 * Shows the flag and name of the current place in one tappable row that opens the place settings.
 */
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { flagOf, formatPlace } from "@/lib/location/places";
import { openPlaceSettings } from "@/lib/navigation/open-tab";
import type { PrayerLocation } from "@/lib/prayer/place";

/** The place that the times hold for; a tap leads to where it is chosen. */
export function PlaceButton({ place }: { place: PrayerLocation }) {
  const { t, language } = useTexts();
  // A country without a flag gets the pin. The name takes the free width and is cut after one
  // line, so a long one doesn't push the change label away.
  return (
    <Tappable onPress={openPlaceSettings} style={{ marginVertical: -6 }}>
      <Row gap={8}>
        <Text>{flagOf(place.country) ?? "📍"}</Text>
        <Text strong numberOfLines={1} style={{ flex: 1 }}>
          {formatPlace(place, language)}
        </Text>
        <Text size="small" strong tone="primary">
          {t("prayer.change_location")} ↻
        </Text>
      </Row>
    </Tappable>
  );
}
