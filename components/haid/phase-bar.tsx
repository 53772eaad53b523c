import { StyleSheet, View } from "react-native";
import { Row } from "@/components/ui/row";
import { useDirection } from "@/components/ui/use-direction";
import type { CyclePhases } from "@/lib/haid/predict";
import { phaseColors } from "@/lib/haid/texts";
import { useColors } from "@/lib/theme/theme-provider";

type Props = Pick<CyclePhases, "phases" | "cycleLength"> & {
  /** The day of the cycle at which a line stands. */
  markedDay?: number;
};

/** The parts of a cycle side by side, each as wide as its share of the days. */
export function PhaseBar({ phases, cycleLength, markedDay }: Props) {
  const colors = useColors();
  const { start } = useDirection();
  const phaseColor = phaseColors(colors);
  return (
    <View>
      <Row gap={0} style={[styles.bar, { backgroundColor: colors.border }]}>
        {phases.map(({ key, days }) => (
          <View key={key} style={{ flex: days, height: HEIGHT, backgroundColor: phaseColor[key] }} />
        ))}
      </Row>
      {markedDay !== undefined && (
        <View
          style={[
            styles.marker,
            // A late period stays in the middle of the last day.
            { [start]: `${((Math.min(markedDay, cycleLength) - 0.5) / cycleLength) * 100}%` },
            { backgroundColor: colors.foreground },
          ]}
        />
      )}
    </View>
  );
}

const HEIGHT = 12;

const styles = StyleSheet.create({
  bar: { overflow: "hidden", borderRadius: HEIGHT / 2 },
  marker: { position: "absolute", top: -4, width: 3, height: HEIGHT + 8, borderRadius: 1.5 },
});
