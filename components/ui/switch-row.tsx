import { StyleSheet, Switch, View } from "react-native";
import { ON_PRIMARY } from "@/lib/theme/colors";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";
import { RowLabel, type RowLabelProps } from "./list-row";
import { Row } from "./row";
import { Tappable } from "./tappable";

type Props = RowLabelProps & { value: boolean; onChange: (value: boolean) => void; disabled?: boolean };

/** A setting that is on or off. The whole row is the switch, so that it is easy to hit. */
export function SwitchRow({ value, onChange, disabled = false, ...label }: Props) {
  const colors = useColors();
  const readable = useReadableColors();
  return (
    <Tappable
      role="switch"
      accessibilityLabel={label.title}
      accessibilityHint={label.hint}
      accessibilityState={{ checked: value, disabled }}
      aria-checked={value}
      disabled={disabled}
      onPress={() => onChange(!value)}
    >
      <Row style={styles.row}>
        <RowLabel {...label} />
        <View style={{ pointerEvents: "none" }} aria-hidden importantForAccessibility="no-hide-descendants">
          <Switch
            value={value}
            thumbColor={ON_PRIMARY}
            trackColor={{ false: `${colors.muted}66`, true: readable.success }}
          />
        </View>
      </Row>
    </Tappable>
  );
}

const styles = StyleSheet.create({ row: { minHeight: 56, paddingVertical: 8 } });
