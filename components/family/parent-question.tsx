import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useBusy } from "@/lib/async/use-jobs";
import { childDisplayName } from "@/lib/children/child";
import { useTexts } from "@/lib/i18n/use-texts";
import { useParentQuestion } from "@/lib/network/ended-marriages";

/** Asks after a marriage who a child's other parent is. */
export function ParentQuestion() {
  const { tx, language } = useTexts();
  const { busy, run } = useBusy();
  const question = useParentQuestion();
  if (!question) return null;

  const { isFather, answer } = question;
  const child = childDisplayName(question.child.name, language);
  const name = question.spouse.name || tx("uw vroegere partner", "your former spouse", "شريكك السابق");
  return (
    <Card tone="primary">
      <Text size="heading">
        {isFather
          ? tx(`Is ${name} de moeder van ${child}?`, `Is ${name} the mother of ${child}?`, `هل ${name} أمّ ${child}؟`)
          : tx(`Is ${name} de vader van ${child}?`, `Is ${name} the father of ${child}?`, `هل ${name} أبو ${child}؟`)}
      </Text>
      <Text>
        {tx(
          `Uw huwelijk is beëindigd. Alleen een ouder kan ${child} blijven volgen en berichten sturen.`,
          `Your marriage has ended. Only a parent can still follow ${child} and send messages.`,
          `انتهى زواجكما. لا يستطيع متابعة ${child} ومراسلته إلا أحد والديه.`,
        )}
      </Text>
      <Row gap={8}>
        <Button
          title={tx("Ja", "Yes", "نعم")}
          busy={busy}
          onPress={() => run(() => answer(true))}
          style={{ flex: 1 }}
        />
        <Button
          kind="secondary"
          title={tx("Nee", "No", "لا")}
          disabled={busy}
          onPress={() => run(() => answer(false))}
          style={{ flex: 1 }}
        />
      </Row>
    </Card>
  );
}
