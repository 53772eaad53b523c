import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ON_PRIMARY } from "@/lib/theme/colors";
import { useColorScheme, useColors, useReadableColors } from "@/lib/theme/theme-provider";
import { Card, type CardProps, type Tint, useInk, useTint } from "./card";
import { Glyph, type GlyphName } from "./glyph";
import { Row } from "./row";
import { Tappable } from "./tappable";
import { Hint, Text, type TextSize } from "./text";
import { useDirection } from "./use-direction";
import { Words } from "./words";

type Sign = {
  glyph?: GlyphName;
  emoji?: string;
  /** Its place in an order, in a circle. */
  number?: number;
  tint?: Tint;
};

export type RowLabelProps = Sign & {
  title: string;
  titleSize?: TextSize;
  /** A longer title ends in "…". */
  titleLines?: number;
  /** A colour for the title, such as that of its kind. */
  ink?: Tint;
  hint?: string;
  /** A longer hint ends in "…". */
  hintLines?: number;
  /** Above the title, such as whom it is for. */
  badge?: ReactNode;
};

type Props = RowLabelProps & {
  /** What is chosen now, in muted letters at the far end, or below where there is no room. */
  value?: string;
  onPress?: () => void;
  trailing?: ReactNode;
  disabled?: boolean;
};

/** One line of a list or menu; with `onPress` it is a button and says so with an arrow. */
export function ListRow({ onPress, trailing, disabled, ...label }: Props) {
  const content = (
    <Row style={styles.row}>
      <RowLabel {...label} />
      {trailing ?? (onPress && <Chevron />)}
    </Row>
  );
  return onPress ? (
    <Tappable onPress={onPress} disabled={disabled}>
      {content}
    </Tappable>
  ) : (
    content
  );
}

/** A row that stands alone. */
export const RowCard = ({ tone, chosen, ...row }: Props & Pick<CardProps, "tone" | "chosen">) => (
  <Card tone={tone} chosen={chosen} style={{ paddingVertical: 4 }}>
    <ListRow {...row} />
  </Card>
);

/** The start of a row: its sign, its title, and a line that explains it. */
export function RowLabel({
  title,
  titleSize,
  titleLines,
  ink,
  hint,
  hintLines,
  badge,
  value,
  ...sign
}: RowLabelProps & Pick<Props, "value">) {
  return (
    <Row style={{ flex: 1 }}>
      {(sign.glyph || sign.emoji || sign.number) && <IconTile {...sign} />}
      <Words style={styles.words}>
        <View style={styles.title}>
          {badge}
          {ink ? (
            <InkTitle title={title} size={titleSize} ink={ink} />
          ) : (
            <Text size={titleSize} strong numberOfLines={titleLines}>
              {title}
            </Text>
          )}
          {hint && <Hint numberOfLines={hintLines}>{hint}</Hint>}
        </View>
        {value && <Hint style={{ flexShrink: 1 }}>{value}</Hint>}
      </Words>
    </Row>
  );
}

function InkTitle({ title, size, ink }: { title: string; size?: TextSize; ink: Tint }) {
  const color = useInk(ink);
  return (
    <Text size={size} strong style={{ color }}>
      {title}
    </Text>
  );
}

/** An icon, emoji or number on a tinted tile. */
export function IconTile({ glyph, emoji, number, tint, size = 40 }: Sign & { size?: number }) {
  const { primary } = useReadableColors();
  const fill = useTint(tint ?? "primary");
  // A colour of its own may be too dark to be seen on a dark ground.
  const isSolid = useColorScheme() === "dark" && tint?.startsWith("#");
  const color = isSolid ? ON_PRIMARY : tint ? fill : primary;
  const backgroundColor = isSolid ? fill : `${fill}1F`;
  const look = { width: size, height: size, borderRadius: size * (number ? 0.5 : 0.35), backgroundColor };
  return (
    <View style={[styles.tile, look]} aria-hidden>
      {glyph && <Glyph name={glyph} size={size * 0.55} color={color} />}
      {emoji && (
        <Text align="center" style={{ fontSize: size * 0.5, lineHeight: size * 0.7 }} allowFontScaling={false}>
          {emoji}
        </Text>
      )}
      {number && (
        <Text strong align="center" style={{ color }} allowFontScaling={false}>
          {number}
        </Text>
      )}
    </View>
  );
}

/** Points where reading goes: to what a tap opens. */
export function Chevron() {
  const colors = useColors();
  const { isRTL } = useDirection();
  return <Glyph name={isRTL ? "chevron-left" : "chevron-right"} size={22} color={colors.muted} />;
}

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingVertical: 8 },
  words: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 12, rowGap: 2 },
  title: { flexGrow: 1, flexShrink: 1, gap: 2 },
  tile: { alignItems: "center", justifyContent: "center" },
});
