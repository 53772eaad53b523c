import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text, useTone } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

/** The way back to what this view stands in place of. */
export function BackLine({ onPress }: { onPress: () => void }) {
  const { tx, isRTL } = useTexts();
  const color = useTone("primary");
  return (
    <Row>
      <Tappable onPress={onPress}>
        <Row gap={8}>
          <Glyph name={isRTL ? "arrow-forward" : "arrow-back"} size={20} color={color} />
          <Text strong tone="primary">
            {tx("Terug", "Back", "رجوع")}
          </Text>
        </Row>
      </Tappable>
    </Row>
  );
}
