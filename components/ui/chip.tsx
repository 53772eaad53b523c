import { StyleSheet, View } from "react-native";
import { useColors } from "@/lib/theme/theme-provider";
import { type Tint, useSurface, useTint } from "./card";
import { Glyph, type GlyphName } from "./glyph";
import { IconSymbol, type IconSymbolName } from "./icon-symbol";
import { Row } from "./row";
import { Tappable } from "./tappable";
import { Text, type TextTone, useTone } from "./text";

type Props = {
  title: string;
  selected?: boolean;
  onPress?: () => void;
  icon?: IconSymbolName;
  /** An icon without a symbol name. */
  glyph?: GlyphName;
  /** A colour that belongs to the choice, such as a category's. */
  tint?: Tint;
  disabled?: boolean;
  /** Where one of several holds. */
  role?: "radio";
};

/** A short choice or label; without `onPress` it only tells. */
export function Chip({ title, selected = false, onPress, icon, glyph, tint, disabled, role }: Props) {
  const colors = useColors();
  const tone: TextTone = selected && !tint ? "onPrimary" : "text";
  const wordColor = useTone(tone);
  const ownColor = useTint(tint ?? "primary");
  const iconColor = tint ? ownColor : wordColor;
  const tinted = useSurface({ chosen: selected, tone: selected ? tint : undefined });
  const filled = { backgroundColor: colors.primary, borderColor: colors.primary };
  const look = selected && !tint ? filled : tinted;
  const content = (
    <Row gap={6}>
      {icon && <IconSymbol name={icon} size={16} color={iconColor} />}
      {glyph && <Glyph name={glyph} size={16} color={iconColor} />}
      <Text size="small" strong tone={tone} style={{ flexShrink: 1 }}>
        {title}
      </Text>
    </Row>
  );

  if (!onPress) {
    return (
      <Row style={styles.place}>
        <View style={[styles.chip, styles.label, look]}>{content}</View>
      </Row>
    );
  }
  const state = role ? { role, "aria-checked": selected } : { "aria-selected": selected, "aria-pressed": selected };
  return (
    <Tappable {...state} onPress={onPress} disabled={disabled} style={styles.place}>
      <View style={[styles.chip, look]}>{content}</View>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  place: { maxWidth: "100%" },
  chip: {
    flexShrink: 1,
    minHeight: 40,
    justifyContent: "center",
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    borderWidth: 1,
  },
  label: { minHeight: 28, paddingHorizontal: 12, paddingVertical: 4 },
});
