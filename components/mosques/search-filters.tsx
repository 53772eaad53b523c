/*
 * Lays out the controls that decide which mosques are shown. It keeps none of their values itself:
 * the name filter goes to the caller through onFilter, while radius, limit, city and refresh go
 * straight to the finder. Each change thus comes back as a new prop, and the fields show what is
 * really in force.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Row } from "@/components/ui/row";
import { SearchField } from "@/components/ui/search-field";
import { Segments } from "@/components/ui/segments";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { formatDistance, formatRadius, LIMITS, RADII_METRES } from "@/lib/mosques/mosques";
import type { MosqueFinder } from "@/lib/mosques/use-mosque-finder";
import { CityAutocomplete } from "./city-autocomplete";

type Props = { finder: MosqueFinder; filter: string; onFilter: (text: string) => void };

/** Where, how far and for which name to search. */
export function SearchFilters({ finder, filter, onFilter }: Props) {
  const { tx, dig, language } = useTexts();
  const { radius, setRadius, limit, setLimit, locating, refresh, searchCity } = finder;
  // The name field's basis grows with the phone's letter size: 140 points at a scale of 1, and 210
  // at 1.5. When that and the button no longer fit side by side, the row wraps. NAME_WIDTH may
  // stand below the component, because it is read only on rendering, after the whole module has
  // run.
  const { fontScale } = useWindowDimensions();
  const radiusTitle = tx("Zoekradius", "Search radius", "نطاق البحث");
  // Serves as both the visible heading and the label of the segments, so the two can't name
  // different limits.
  const limitTitle = dig(tx(`Max. ${limit} resultaten`, `Max ${limit} results`, `بحد أقصى ${limit} نتيجة`));

  return (
    <View style={{ gap: 12 }}>
      <Row gap={8} wrap>
        <View style={[styles.name, { flexBasis: NAME_WIDTH * fontScale }]}>
          <SearchField
            value={filter}
            onChangeText={onFilter}
            placeholder={tx("Zoek op naam...", "Search mosque by name...", "ابحث عن مسجد بالاسم...")}
            autoCapitalize="none"
          />
        </View>
        <Button
          kind="secondary"
          glyph="my-location"
          title={tx("Vernieuwen", "Refresh", "تحديث")}
          busy={locating}
          onPress={refresh}
          style={styles.refresh}
        />
      </Row>
      <View style={{ gap: 6 }}>
        <Row style={{ justifyContent: "space-between" }}>
          <Text size="small" strong>
            {radiusTitle}
          </Text>
          <Hint>{dig(formatDistance(radius, language))}</Hint>
        </Row>
        <Segments
          label={radiusTitle}
          options={RADII_METRES}
          value={radius}
          onChange={setRadius}
          title={(metres) => dig(formatRadius(metres, language))}
        />
      </View>
      <CityAutocomplete onSearch={searchCity} />
      <Row>
        <Text size="small" strong style={{ flex: 2 }}>
          {limitTitle}
        </Text>
        <View style={{ flex: 3 }}>
          <Segments label={limitTitle} options={LIMITS} value={limit} onChange={setLimit} title={dig} />
        </View>
      </Row>
    </View>
  );
}

/** With larger letters the button goes below, before it leaves no room to read what is typed. */
const NAME_WIDTH = 140;

/**
 * On a shared row the field takes nearly all the spare room: of 42 points, 40 go to the field and
 * 2 to the button. Once wrapped, the button is alone on its row, and its flexGrow of 1 stretches
 * it over the full width.
 */
const styles = StyleSheet.create({
  name: { flexGrow: 20, flexShrink: 1 },
  refresh: { flexGrow: 1, paddingHorizontal: 10 },
});
