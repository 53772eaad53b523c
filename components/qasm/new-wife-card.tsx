/*
 * Asks whether a new wife was married before and offers one button for each answer. Either one
 * adds her to the rotation with that kind. The card keeps no state and doesn't hide itself:
 * whether it is shown is up to the parent.
 */
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { addWife, initialStayNights, type Wife, type WifeKind } from "@/lib/qasm/rotation";
import type { RotationProps } from "./rotation-props";

/** How many nights a newly married wife is welcomed with: before he has said so she has no turn. */
export function NewWifeCard({ wife, act }: Pick<RotationProps, "act"> & { wife: Wife }) {
  const { tx } = useTexts();
  const { id, name } = wife;
  // Wife and kind are both part of the control's name, such as mark-3-bikr, so act can tell the
  // buttons of different wives apart.
  const welcome = (kind: WifeKind) => act(`mark-${id}-${kind}`, (state) => addWife(state, wife, kind));
  // The labels take their numbers from the rotation's own rule, so the two can't drift apart.
  const [bikr, thayyib] = [initialStayNights("bikr"), initialStayNights("thayyib")];
  return (
    <Card tone="warning">
      <Text strong>
        {tx(
          `Nieuwe echtgenote: ${name} — is zij nog maagd (bikr) of eerder gehuwd (thayyib)?`,
          `New wife: ${name} — is she previously unmarried (bikr) or previously married (thayyib)?`,
          `زوجة جديدة: ${name} — هل هي بِكر أم ثيّب؟`,
        )}
      </Text>
      <Button
        kind="secondary"
        title={tx(`Maagd — ${bikr} nachten`, `Bikr — ${bikr} nights`, `بِكر — ${bikr} ليالٍ`)}
        onPress={() => welcome("bikr")}
      />
      <Button
        kind="secondary"
        title={tx(`Eerder gehuwd — ${thayyib} nachten`, `Thayyib — ${thayyib} nights`, `ثيّب — ${thayyib} ليالٍ`)}
        onPress={() => welcome("thayyib")}
      />
    </Card>
  );
}
