import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";

type Props = { detail?: string; proofs: string[]; preparation?: string; parentAction?: string };

/** What is told of an occasion: its merit, where that stands, how to prepare, and what parents do with it. */
export function OccasionLines({ detail, proofs, preparation, parentAction }: Props) {
  return (
    <>
      {detail && <Text>{detail}</Text>}
      {proofs.map((proof) => (
        <Hint key={proof} style={{ fontStyle: "italic" }}>
          {proof}
        </Hint>
      ))}
      {preparation && <Advice glyph="checklist" text={preparation} />}
      {parentAction && <Advice glyph="family-restroom" text={parentAction} />}
    </>
  );
}

function Advice({ glyph, text }: { glyph: GlyphName; text: string }) {
  return (
    <Row gap={8} align="flex-start">
      <Glyph name={glyph} size={20} tone="primary" />
      <Text size="small" style={{ flex: 1 }}>
        {text}
      </Text>
    </Row>
  );
}
