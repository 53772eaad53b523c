import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useColorScheme, useColors } from "@/lib/theme/theme-provider";
import { passedByTab } from "@/platform/control-keys";
import { type Tint, useSurface, useTint } from "./card";
import { Glyph, type GlyphName } from "./glyph";
import { Row } from "./row";
import { Tappable } from "./tappable";
import { largestScale, Text, type TextTone, useTone } from "./text";

type Props = {
  title: string;
  /** Whom it concerns, for screen readers, where the same stands for several people. */
  about?: string;
  /** Left out where it does something, and holds nothing. */
  selected?: boolean;
  onPress?: () => void;
  glyph?: GlyphName;
  /** A colour that belongs to the choice, such as a category's. */
  tint?: Tint;
  /** When selected, it is filled with that colour. */
  solid?: boolean;
  /** A longer title ends in "…", with large letters on a second line. */
  maxWidth?: number;
  disabled?: boolean;
  /** Where one of several holds. */
  role?: "radio";
  /** Of many choices the Tab key reaches one. */
  passed?: boolean;
};

/** A short choice or label; without `onPress` it only tells. */
export function Chip({
  title,
  about,
  selected,
  onPress,
  glyph,
  tint,
  solid = !tint,
  maxWidth,
  disabled,
  role,
  passed = false,
}: Props) {
  const colors = useColors();
  const { fontScale } = useWindowDimensions();
  const isDark = useColorScheme() === "dark";
  const isFilled = selected && solid;
  const tone: TextTone = isFilled ? "onPrimary" : "text";
  const wordColor = useTone(tone);
  const ownColor = useTint(tint ?? "primary");
  // A colour of its own may be too dark to be seen on a dark ground.
  const isVisible = tint && !isFilled && !(isDark && tint.startsWith("#"));
  const iconColor = isVisible ? ownColor : wordColor;
  const tinted = useSurface({ chosen: selected, tone: selected ? tint : undefined });
  const fill = tint ? ownColor : colors.primary;
  const look = isFilled ? { backgroundColor: fill, borderColor: fill } : tinted;
  const content = (
    <Row gap={6}>
      {glyph && <Glyph name={glyph} size={16} color={iconColor} />}
      <Text
        size="small"
        strong
        tone={tone}
        numberOfLines={maxWidth && (fontScale > 1.1 ? 2 : 1)}
        maxFontSizeMultiplier={maxWidth && largestScale(title, maxWidth - BESIDE_WORDS, "small")}
        style={{ flexShrink: 1 }}
      >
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
    <Tappable
      {...state}
      {...(passed && passedByTab)}
      accessibilityLabel={about && `${title}: ${about}`}
      onPress={onPress}
      disabled={disabled}
      style={[styles.place, maxWidth ? { maxWidth } : null]}
    >
      <View style={[styles.chip, look]}>{content}</View>
    </Tappable>
  );
}

/** The edges and an icon. */
const BESIDE_WORDS = 56;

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
