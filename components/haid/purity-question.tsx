/*
 * Asks whether she is pure again and offers only yes, which calls onPure. The card keeps no state,
 * so it stays on screen until the parent stops rendering it.
 */
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useReadableColors } from "@/lib/theme/theme-provider";

/** What a reminder of the morning asks. */
export function PurityQuestion({ onPure }: { onPure: () => void }) {
  const { tx } = useTexts();
  const { primary } = useReadableColors();
  return (
    <Card style={{ borderColor: primary }}>
      <Text size="heading">{tx("Bent u weer rein?", "Have you become pure?", "هل طهرتِ؟")}</Text>
      <Button title={tx("Ja, ik ben rein", "Yes, I am pure", "نعم، طهرتُ")} onPress={onPure} />
    </Card>
  );
}
