import { StyleSheet } from "react-native";
import { Card, type Tint } from "@/components/ui/card";
import type { GlyphName } from "@/components/ui/glyph";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";

type Props = { label: string; count?: number; glyph: GlyphName; tint: Tint };

/** A count of the whole service. Several of them share a `Row wrap`, two in a line. */
export const StatCard = ({ label, count = 0, glyph, tint }: Props) => (
  <Card style={styles.card} accessible accessibilityLabel={`${label}: ${count}`}>
    <Row>
      <IconTile glyph={glyph} tint={tint} />
    </Row>
    <Text size="display" role="none">
      {String(count)}
    </Text>
    <Text size="small" tone="muted">
      {label}
    </Text>
  </Card>
);

const styles = StyleSheet.create({
  // Room for the longest Dutch label on a narrow phone.
  card: { flexGrow: 1, flexBasis: "45%", gap: 4, paddingHorizontal: 10 },
});
