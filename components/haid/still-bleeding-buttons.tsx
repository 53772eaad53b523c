import { Button } from "@/components/ui/button";
import { Row } from "@/components/ui/row";
import type { HaidDay } from "@/lib/haid/cycle-data";
import type { HaidText } from "@/lib/haid/texts";
import { HAID_STATUS_COLORS } from "./status-colors";

type Props = { texts: HaidText; disabled?: boolean; onAnswer: (flow: HaidDay["flow"]) => void };

/** The two answers to "Still bleeding?". */
export function StillBleedingButtons({ texts, disabled, onAnswer }: Props) {
  return (
    <Row gap={8} align="stretch">
      <Button disabled={disabled} title={texts.log.yesStill} style={onRed} onPress={() => onAnswer("blood")} />
      <Button
        kind="secondary"
        disabled={disabled}
        title={texts.log.stopped}
        style={{ flex: 1 }}
        onPress={() => onAnswer("dry")}
      />
    </Row>
  );
}

/** White letters stay readable on it in both schemes. */
export const bleedingButton = { backgroundColor: HAID_STATUS_COLORS.haid, borderColor: HAID_STATUS_COLORS.haid };
const onRed = { flex: 1, ...bleedingButton };
