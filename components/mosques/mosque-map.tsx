/*
 * Draws the mosques as a header with their count and a row for each, where a tap on the whole row
 * opens the route. The row builds the link with routeLink, hands it to openLink, and leaves a
 * failure to useOpening, which tells the user.
 */
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { routeLink } from "@/lib/mosques/links";
import { formatDistance, type Mosque, mosqueName } from "@/lib/mosques/mosques";
import { openLink } from "@/platform/links";
import { useOpening } from "./use-opening";

/** Begins with a mark that keeps the arrow at the outer end. */
const LEFTWARDS = "\u200E← انتقل";

/** Stands above the rows that each open a route on the map. */
export function MosqueMapHeader({ count }: { count: number }) {
  const { tx, dig } = useTexts();
  return (
    <Card style={{ gap: 2 }}>
      <Text strong>{`📍 ${dig(count)} ${tx("moskeeën gevonden", "mosques found", "مسجد تم العثور عليه")}`}</Text>
      <Hint>
        {tx("Tik om te navigeren via Google Maps", "Tap to navigate via Google Maps", "اضغط للتنقل عبر خرائط جوجل")}
      </Hint>
    </Card>
  );
}

/**
 * The mosque's own name goes first; mosqueName steps in when that is empty or missing. A distance
 * of 0 still shows, since its type is tested and not its truth.
 */
export function MosqueMapRow({ mosque }: { mosque: Mosque }) {
  const { tx, dig, language } = useTexts();
  const open = useOpening();
  // The arrow points the way the text runs: to the right after the Dutch and English words, to the
  // left in Arabic.
  return (
    <Card onPress={() => open(openLink(routeLink(mosque)))}>
      <Row>
        <View style={{ flex: 1 }}>
          <Text strong>{mosque.name || mosqueName(mosque)}</Text>
          {mosque.address && <Hint numberOfLines={1}>{mosque.address}</Hint>}
        </View>
        <View>
          {typeof mosque.distance_m === "number" && (
            <Text size="small" strong align="end">
              {dig(formatDistance(mosque.distance_m, language))}
            </Text>
          )}
          <Text size="small" tone="primary" align="end">
            {tx("Navigeer →", "Navigate →", LEFTWARDS)}
          </Text>
        </View>
      </Row>
    </Card>
  );
}
