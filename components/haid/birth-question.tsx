import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { noonOf } from "@/lib/calendar/dates";
import { useDateWords } from "@/lib/calendar/use-date-words";
import type { HaidSettings } from "@/lib/haid/cycle-data";
import { useUnknownBirth } from "@/lib/haid/use-unknown-birth";
import { useTexts } from "@/lib/i18n/use-texts";
import { useReadableColors } from "@/lib/theme/theme-provider";

/** Whether a child that has just been born is hers: the bleeding after a birth has rules of its own. */
export function BirthQuestion({ settings }: { settings: HaidSettings }) {
  const { t, tx } = useTexts();
  const { words } = useDateWords();
  const { primary } = useReadableColors();
  const birth = useUnknownBirth(settings);
  if (!birth) return null;

  const date = words(noonOf(birth.date), { day: "numeric", month: "long" });
  return (
    <Card style={{ borderColor: primary }}>
      <View style={{ gap: 4 }}>
        <Text size="heading">
          {tx(`Bent u op ${date} bevallen?`, `Did you give birth on ${date}?`, `هل وضعتِ مولودكِ في ${date}؟`)}
        </Text>
        <Text size="small" tone="muted">
          {tx(
            "Uw bloeding telt dan als kraambloeding (nifaas), tot hoogstens 40 dagen.",
            "Your bleeding then counts as postpartum bleeding (nifaas), for 40 days at most.",
            "يُحسب الدم عندئذٍ نفاسًا، إلى أربعين يومًا على الأكثر.",
          )}
        </Text>
      </View>
      <Row gap={8} align="stretch">
        <Button title={t("family.vote_yes")} busy={birth.isSaving} style={{ flex: 1 }} onPress={birth.takeOver} />
        <Button kind="secondary" title={t("family.vote_no")} style={{ flex: 1 }} onPress={birth.decline} />
      </Row>
    </Card>
  );
}
