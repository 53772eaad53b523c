import { View } from "react-native";
import { useTexts } from "@/lib/i18n/use-texts";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { Button } from "./button";
import { Card } from "./card";
import { Row } from "./row";
import { Hint, Text } from "./text";

type Props = {
  question: string;
  /** Why it is asked, or what follows from a yes. */
  hint: string;
  busy: boolean;
  onYes: () => void;
  onNo: () => void;
};

/** What only the user can say, asked where it matters: a yes or a no, in their own time. */
export function QuestionCard({ question, hint, busy, onYes, onNo }: Props) {
  const { t } = useTexts();
  const { primary } = useReadableColors();
  return (
    <Card style={{ borderColor: primary }}>
      <View style={{ gap: 4 }}>
        <Text size="heading">{question}</Text>
        <Hint>{hint}</Hint>
      </View>
      <Row gap={8} align="stretch">
        <Button title={t("family.vote_yes")} busy={busy} style={{ flex: 1 }} onPress={onYes} />
        <Button kind="secondary" title={t("family.vote_no")} disabled={busy} style={{ flex: 1 }} onPress={onNo} />
      </Row>
    </Card>
  );
}
