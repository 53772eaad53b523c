import { StyleSheet, View } from "react-native";
import { useBoxStyle } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { ON_PRIMARY } from "@/lib/theme/colors";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";

export type Option = { value: string; label: string };

type Props = {
  options: readonly Option[];
  isSelected: (value: string) => boolean;
  onPress: (value: string) => void;
  /** Round marks for one answer, square ones for several. */
  mark: "radio" | "checkbox";
  error?: boolean;
};

export function OptionList({ options, isSelected, onPress, mark, error = false }: Props) {
  const { dig } = useTexts();
  const { accent } = useReadableColors();
  const box = useBoxStyle(error);

  return (
    <View role={mark === "radio" ? "radiogroup" : "group"} style={[box, styles.list]}>
      {options.map(({ value, label }) => {
        const selected = isSelected(value);
        return (
          <Tappable
            key={value}
            role={mark}
            aria-checked={selected}
            onPress={() => onPress(value)}
            style={[styles.option, selected && { backgroundColor: `${accent}1F` }]}
          >
            <Row>
              <OptionMark shape={mark} selected={selected} />
              <Text strong={selected} tone={selected ? "primary" : "text"} style={{ flex: 1 }}>
                {dig(label)}
              </Text>
            </Row>
          </Tappable>
        );
      })}
    </View>
  );
}

function OptionMark({ shape, selected }: { shape: Props["mark"]; selected: boolean }) {
  const colors = useColors();
  const { accent } = useReadableColors();
  const look = selected
    ? { backgroundColor: colors.primary, borderColor: accent }
    : { backgroundColor: colors.background, borderColor: colors.muted };
  return (
    <View aria-hidden style={[styles.mark, { borderRadius: shape === "radio" ? 12 : 7 }, look]}>
      {selected && shape === "checkbox" && (
        <Text tone="onPrimary" style={styles.tick} allowFontScaling={false}>
          ✓
        </Text>
      )}
      {selected && shape === "radio" && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 4, gap: 2 },
  option: { minHeight: 52, paddingHorizontal: 12, paddingVertical: 10, borderRadius: 10 },
  mark: { width: 24, height: 24, borderWidth: 1.5, alignItems: "center", justifyContent: "center" },
  tick: { fontSize: 15, lineHeight: 20, fontWeight: "700" },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: ON_PRIMARY },
});
