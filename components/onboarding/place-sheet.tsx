import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { BottomSheet } from "@/components/ui/bottom-sheet";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useColors } from "@/lib/theme/theme-provider";

export type PlaceOption = { name: string; label: string; flag?: string };

type Props = {
  visible: boolean;
  title: string;
  options: PlaceOption[];
  chosen: string;
  onChoose: (name: string) => void;
  /** The last row, for a place that the list lacks. */
  other: string;
  onOther: () => void;
  onClose: () => void;
};

export function PlaceSheet({ visible, title, options, chosen, onChoose, other, onOther, onClose }: Props) {
  const { height } = useWindowDimensions();
  const pick = (choose: () => void) => () => {
    choose();
    onClose();
  };

  return (
    <BottomSheet visible={visible} onClose={onClose} title={title}>
      <ScrollView style={{ maxHeight: Math.min(420, height * 0.6) }} keyboardShouldPersistTaps="handled">
        {options.map(({ name, label, flag }) => (
          <PlaceRow
            key={name}
            label={label}
            flag={flag}
            selected={name === chosen}
            onPress={pick(() => onChoose(name))}
          />
        ))}
        <PlaceRow label={other} accent onPress={pick(onOther)} />
      </ScrollView>
    </BottomSheet>
  );
}

type RowProps = { label: string; flag?: string; selected?: boolean; accent?: boolean; onPress: () => void };

function PlaceRow({ label, flag, selected = false, accent = false, onPress }: RowProps) {
  const colors = useColors();
  return (
    <Tappable onPress={onPress} aria-selected={selected} style={[styles.row, { borderColor: colors.border }]}>
      <Row gap={12}>
        {flag && (
          <Text style={styles.flag} aria-hidden>
            {flag}
          </Text>
        )}
        <Text strong={selected || accent} tone={selected || accent ? "primary" : "text"} style={{ flex: 1 }}>
          {label}
        </Text>
        {selected && (
          <Text strong tone="primary" aria-hidden>
            ✓
          </Text>
        )}
      </Row>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, paddingVertical: 8, borderBottomWidth: StyleSheet.hairlineWidth },
  flag: { fontSize: 22, lineHeight: 30 },
});
