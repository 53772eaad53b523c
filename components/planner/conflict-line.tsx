import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useMeanings } from "./colors";

/** Something stands in the way of a prayer. */
export function ConflictLine({ title }: { title: string }) {
  const { warning } = useMeanings();
  return (
    <Row gap={6}>
      <Glyph name="warning" size={18} color={warning.words} />
      <Text size="small" strong style={{ flex: 1, color: warning.words }}>
        {title}
      </Text>
    </Row>
  );
}
