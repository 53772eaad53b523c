/*
 * Draws the section in which the user turns the phone's location on or off, refreshes it, or types
 * a city. It keeps no state of its own: the settings, the busy flag, the typed text and the
 * actions all come from the places prop, which is handed on to the smaller parts. Which buttons
 * appear depends on settings.gpsEnabled, while the search state and the manual entry are there in
 * both cases.
 */
import { StyleSheet } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";
import { formatPlace } from "@/lib/location/places";
import type { PlaceSettings } from "@/lib/place-settings/use-place-settings";
import { SearchState } from "./search-state";

/** What the account's settings know of the place, and the ways to let the phone find it or to type it. */
export function LocationCard({ places }: { places: PlaceSettings }) {
  const { t, tx } = useTexts();
  // busy holds back the buttons that start a search, refresh and enable, and changes their titles.
  // The one that disables the location stays usable during a search.
  const { settings, busy } = places;

  return (
    <ExpandableSection glyph="location-on" title={t("settings.location")}>
      <Hint>{t("settings.gps_desc_full")}</Hint>
      <SearchState places={places} />
      {settings.gpsEnabled ? (
        <>
          <KnownPlace places={places} />
          <Row gap={8} wrap align="stretch">
            <Button
              kind="secondary"
              disabled={busy}
              title={busy ? t("settings.gps_refreshing_btn") : t("settings.gps_refresh_btn")}
              onPress={places.refresh}
              style={styles.button}
            />
            <Button
              kind="secondary"
              title={t("settings.gps_disable_btn")}
              onPress={places.disable}
              style={styles.button}
            />
          </Row>
        </>
      ) : (
        <>
          <Button
            disabled={busy}
            title={busy ? tx("Bezig...", "Loading...", "جاري التحميل...") : t("settings.gps_enable")}
            onPress={places.enable}
          />
          <Hint align="center">{t("settings.or")}</Hint>
        </>
      )}
      <ManualEntry places={places} />
    </ExpandableSection>
  );
}

/**
 * Shown only while gpsEnabled is true, which doesn't mean that a city is known: with an empty one
 * the card says so in place of the pin and the name.
 */
function KnownPlace({ places: { place, settings } }: { places: PlaceSettings }) {
  const { t, language } = useTexts();
  const { words } = useDateWords();
  // Chosen on another phone, it isn't yet where this one prays.
  const { city, lastUpdated } = place ? settings : { city: "", lastUpdated: "" };
  // Without "as const" the values would widen to string and no longer fit literal types such as
  // "numeric" and "2-digit".
  const moment = { day: "numeric", month: "numeric", year: "numeric", hour: "2-digit", minute: "2-digit" } as const;
  return (
    <Card tone="success" style={{ gap: 4 }}>
      <Text strong>{t("settings.gps_is_enabled")}</Text>
      <Text>{city ? `📍 ${formatPlace(settings, language)}` : t("settings.gps_city_unknown")}</Text>
      {lastUpdated !== "" && (
        <Hint>
          {t("settings.gps_last_updated")}: {words(lastUpdated, moment)}
        </Hint>
      )}
    </Card>
  );
}

/**
 * Whether the field is open and what is typed in it live in places.manual, not here, so the text
 * doesn't depend on this component staying mounted. The link's title speaks of changing the place
 * while gpsEnabled is true and of entering one otherwise.
 */
function ManualEntry({ places: { settings, manual } }: { places: PlaceSettings }) {
  const { t } = useTexts();
  // Text made up of nothing but spaces counts as empty and keeps the save button disabled.
  const isEmpty = manual.typed.trim() === "";
  return (
    <>
      <TextLink
        aria-expanded={manual.isOpen}
        title={t(settings.gpsEnabled ? "settings.gps_manual_change" : "settings.gps_manual_enter")}
        onPress={manual.toggle}
      />
      {manual.isOpen && (
        <>
          <InputBox
            accessibilityLabel={t("settings.gps_city")}
            placeholder={t("settings.gps_placeholder")}
            value={manual.typed}
            onChangeText={manual.setTyped}
            returnKeyType="done"
            onSubmitEditing={manual.apply}
          />
          <Button title={t("settings.save")} disabled={isEmpty} onPress={manual.apply} />
        </>
      )}
    </>
  );
}

/**
 * Two buttons of 130 and the gap of 8 fit side by side from a width of 268; in a narrower row they
 * stand below each other, each grown to the full width.
 */
const styles = StyleSheet.create({ button: { flexGrow: 1, flexBasis: 130 } });
