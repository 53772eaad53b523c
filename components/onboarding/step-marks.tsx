import { StyleSheet, View } from "react-native";
import { Row } from "@/components/ui/row";
import { useTexts } from "@/lib/i18n/use-texts";
import type { Step } from "@/lib/onboarding/use-onboarding";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";

/** Whether there are children and who they are count as one step. */
const MARKS: Step[][] = [["basic"], ["gender"], ["hasChildren", "children"]];

export function StepMarks({ step }: { step: Step }) {
  const { tx } = useTexts();
  const colors = useColors();
  const { primary } = useReadableColors();
  const current = MARKS.findIndex((steps) => steps.includes(step));
  const colorAt = (index: number) => (index === current ? primary : index < current ? `${primary}60` : colors.border);

  return (
    <Row
      gap={8}
      role="progressbar"
      aria-label={tx("Voortgang", "Progress", "التقدّم")}
      aria-valuenow={current + 1}
      aria-valuemin={1}
      aria-valuemax={MARKS.length}
      style={{ justifyContent: "center" }}
    >
      {MARKS.map(([name], index) => (
        <View
          key={name}
          style={[styles.mark, { backgroundColor: colorAt(index) }, index === current && styles.current]}
        />
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  mark: { width: 10, height: 10, borderRadius: 5 },
  current: { width: 32 },
});
