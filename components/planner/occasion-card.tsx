/*
 * Shows one occasion of a day as a card with its title, fasting badge and explanation. The
 * occasion holds its texts as tuples of translations; they are spread into tx here, so that
 * OccasionLines gets plain strings in the user's language. The kind decides the look: "bidah"
 * brings the warning colours and glyph, another kind just the golden edge.
 */
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import type { DayOccasion } from "@/lib/planner/day-occasions";
import { useMeanings } from "./colors";
import { FastingBadge } from "./fasting-badge";
import { OccasionLines } from "./occasion-lines";

/** A virtue of the day with a golden edge, or an innovation to stay away from. */
export function OccasionCard({ occasion }: { occasion: DayOccasion }) {
  const { tx } = useTexts();
  const { gold, warning } = useMeanings();
  const { kind, title, fasting, detail, proofs, preparation, parentAction } = occasion;
  const isInnovation = kind === "bidah";
  const look = isInnovation ? { backgroundColor: warning.ground, borderColor: warning.border } : { borderColor: gold };
  // A text that is absent stays undefined, and OccasionLines leaves its line out; spreading
  // undefined into tx would throw.
  const say = (texts?: Texts) => texts && tx(...texts);

  // The translated proofs become React keys in OccasionLines, so two equal ones within an occasion
  // would clash.
  return (
    <Card style={[look, { gap: 8 }]}>
      <Row wrap gap={8}>
        {isInnovation && <Glyph name="warning" size={20} color={warning.words} />}
        <Text size="heading" style={[{ flexShrink: 1 }, isInnovation && { color: warning.words }]}>
          {tx(...title)}
        </Text>
        <FastingBadge fasting={fasting} />
      </Row>
      <OccasionLines
        detail={say(detail)}
        proofs={proofs.map((proof) => tx(...proof))}
        preparation={say(preparation)}
        parentAction={say(parentAction)}
      />
    </Card>
  );
}
