/*
 * Shows a child's surroundings as a titled list of cards, or a warning card with a button when
 * there is nothing to show. The wording and grouping of the answers come from
 * describeSurroundings; this component lays out the sections and lines it returns, in their order.
 */
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { SectionTitle } from "@/components/ui/section-title";
import { Hint, Text } from "@/components/ui/text";
import type { ChildEnvironment } from "@/lib/app-state/types";
import { describeSurroundings } from "@/lib/children/environment";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = {
  /** Only once it is complete. */
  environment?: ChildEnvironment;
  /**
   * Used by the warning card alone; once there is an environment, nothing here leads to the form.
   */
  onFillIn: () => void;
};

/** All that a parent told about a child's surroundings, in the reader's language. */
export function Surroundings({ environment, onFillIn }: Props) {
  const { tx, language } = useTexts();
  // This looks at presence, not at completeness: a half-filled environment would be laid out like
  // a full one, so the caller has to hold it back.
  if (!environment) {
    return (
      <Card tone="warning">
        <Text size="heading">{tx("Geen omgevingsanalyse", "No environment analysis", "لا يوجد تحليل بيئي")}</Text>
        <Text>
          {tx(
            "Vul de omgevingsanalyse in om het volledige profiel te zien",
            "Fill in the environment analysis to see the full profile",
            "أكمل تحليل البيئة لرؤية الملف الكامل",
          )}
        </Text>
        <Button title={tx("Nu invullen", "Fill in now", "أكمل الآن")} onPress={onFillIn} />
      </Card>
    );
  }
  // The ids of the sections, and the keys of the lines within a section, serve as React keys and
  // so must not repeat.
  return (
    <>
      <SectionTitle title={tx("Volledige omgevingsanalyse", "Full Environment Analysis", "التحليل البيئي الكامل")} />
      {describeSurroundings(environment, language).map(({ id, title, lines }) => (
        <Card key={id}>
          <Text size="heading">{title}</Text>
          {lines.map(({ key, label, answer }) => (
            <View key={key}>
              <Hint>{label}</Hint>
              <Text>{answer}</Text>
            </View>
          ))}
        </Card>
      ))}
    </>
  );
}
