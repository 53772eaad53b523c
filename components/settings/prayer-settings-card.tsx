/*
 * Draws the section that shows the current place and calculation method and offers to change
 * either. Choosing is left to the caller: a tap on a row calls onPick with the list to open, while
 * automatic detection calls places.enable directly. Whether the section is open is also held
 * outside, in the section prop. Progress and problems of the search appear right below the button
 * that starts it.
 */
import { Button } from "@/components/ui/button";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { ListRow } from "@/components/ui/list-row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { flagOf } from "@/lib/location/places";
import type { PlaceSettings } from "@/lib/place-settings/use-place-settings";
import { SearchState } from "./search-state";
import type { PrayerSection } from "./use-prayer-section";

type Props = { places: PlaceSettings; section: PrayerSection; onPick: (picker: "country" | "method") => void };

/** Where the user prays and how the times are reckoned. */
export function PrayerSettingsCard({ places, section, onPick }: Props) {
  const { t, tx } = useTexts();
  // Without a place, or with a country that has no flag, the row falls back to the pin. Empty
  // parts are dropped before joining: "Fes" and "Marokko" give "Fes, Marokko", and a city without
  // a country stands without a comma.
  const { place, method, busy } = places;

  return (
    <ExpandableSection
      glyph="access-time"
      title={t("settings.prayer_settings")}
      open={section.isOpen}
      onToggle={section.setOpen}
    >
      <Text strong tone="muted">
        {t("settings.current_location")}
      </Text>
      <ListRow
        emoji={(place && flagOf(place.country)) ?? "📍"}
        title={place ? [place.city, place.country].filter(Boolean).join(", ") : t("settings.not_set")}
        value={t("prayer.change_location")}
        onPress={() => onPick("country")}
      />
      <Button
        kind="secondary"
        disabled={busy}
        title={
          busy
            ? tx("Zoeken...", "Locating...", "جاري التحديد...")
            : tx("📍 Locatie automatisch detecteren", "📍 Auto-detect location", "📍 تحديد الموقع تلقائياً")
        }
        onPress={places.enable}
      />
      <SearchState places={places} />
      <Text strong tone="muted">
        {t("settings.current_method")}
      </Text>
      <ListRow
        glyph="calculate"
        title={method.name}
        hint={method.nameAr}
        value={t("prayer.change_method")}
        onPress={() => onPick("method")}
      />
    </ExpandableSection>
  );
}
