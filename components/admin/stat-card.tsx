import { StyleSheet } from "react-native";
import { Card, type Tint } from "@/components/ui/card";
import type { GlyphName } from "@/components/ui/glyph";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { useTileStyle } from "@/components/ui/use-tile-style";

type Props = { label: string; count?: number; glyph: GlyphName; tint: Tint };

/** What the longest Dutch label takes. */
const LABEL_WIDTH = 150;

/** A count of the whole service. Several of them share a `Row wrap`, two in a line unless the letters are large. */
export function StatCard({ label, count = 0, glyph, tint }: Props) {
  const tile = useTileStyle(LABEL_WIDTH);
  return (
    <Card style={[styles.card, tile]} accessible accessibilityLabel={`${label}: ${count}`}>
      <Row>
        <IconTile glyph={glyph} tint={tint} />
      </Row>
      <Text size="display" role="none">
        {String(count)}
      </Text>
      <Hint>{label}</Hint>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, paddingHorizontal: 8 },
});
