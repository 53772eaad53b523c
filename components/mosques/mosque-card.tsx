/*
 * Shows one mosque as a card: who and where it is at the top, and below that chips that lead out
 * of the app. What the mosque's data lacks is left out along with its line or chip, so a bare
 * entry still has its name, its route and its map. Every tap that opens something passes its
 * promise through useOpening, which tells the user when that fails.
 */
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import { IconSymbol } from "@/components/ui/icon-symbol";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { mapLink, openNavigation } from "@/lib/mosques/links";
import { formatDistance, type Mosque, mosqueName, regionLine, streetLine, websiteLink } from "@/lib/mosques/mosques";
import { useColors } from "@/lib/theme/theme-provider";
import { openLink } from "@/platform/links";
import { useOpening } from "./use-opening";

/**
 * The number comes from the caller, as the card doesn't know its own place among the others.
 */
export function MosqueCard({ mosque, number }: { mosque: Mosque; number: number }) {
  const { tx } = useTexts();
  const open = useOpening();
  const { lat, lon, phone, opening_hours, website } = mosque;
  // An empty street or region is compared with "" below and gets no element, so it takes no line
  // and no gap.
  const street = streetLine(mosque);
  const region = regionLine(mosque);

  // The distance is tested by its type and not for truth, because 0 metres is a distance that must
  // still show. The opening hours are a chip without onPress, as they have nothing to open.
  return (
    <Card>
      <Row align="flex-start">
        <Badge number={number} />
        <View style={{ flex: 1, gap: 2 }}>
          <Text strong numberOfLines={2}>
            {mosqueName(mosque)}
          </Text>
          {street !== "" && <Hint numberOfLines={1}>{street}</Hint>}
          {region !== "" && <Hint>{region}</Hint>}
        </View>
        {typeof mosque.distance_m === "number" && <Distance metres={mosque.distance_m} />}
      </Row>
      {(phone || opening_hours) && (
        <Row wrap gap={8}>
          {phone && <Chip title={`📞 ${phone}`} onPress={() => open(openLink(`tel:${phone}`))} />}
          {opening_hours && <Chip title={`🕐 ${opening_hours}`} />}
        </Row>
      )}
      <Row wrap gap={8}>
        <Chip
          glyph="directions"
          title={tx("Route", "Directions", "الاتجاهات")}
          onPress={() => open(openNavigation(lat, lon))}
        />
        <Chip glyph="map" title={tx("Kaart", "Map", "الخريطة")} onPress={() => open(openLink(mapLink(mosque)))} />
        {website && (
          <Chip
            glyph="link"
            title={tx("Website", "Website", "الموقع الإلكتروني")}
            onPress={() => open(openLink(websiteLink(website)))}
          />
        )}
      </Row>
    </Card>
  );
}

function Badge({ number }: { number: number }) {
  const { dig } = useTexts();
  const colors = useColors();
  return (
    <View style={[styles.badge, { backgroundColor: colors.primary }]}>
      <Text size="small" strong tone="onPrimary" align="center">
        {dig(number)}
      </Text>
    </View>
  );
}

/**
 * formatDistance first words the metres in the user's language, and dig then works on that whole
 * text and not on the bare number.
 */
function Distance({ metres }: { metres: number }) {
  const { dig, language } = useTexts();
  return (
    <View style={{ alignItems: "center" }}>
      <IconSymbol name="mappin.and.ellipse" size={20} tone="primary" />
      <Text size="small" strong tone="primary">
        {dig(formatDistance(metres, language))}
      </Text>
    </View>
  );
}

/**
 * The radius is half of the 32 points of width and height, which makes the badge a circle.
 */
const styles = StyleSheet.create({
  badge: { width: 32, height: 32, borderRadius: 16, justifyContent: "center" },
});
