import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import type { Tint } from "./card";
import { COLUMN } from "./column";
import type { GlyphName } from "./glyph";
import { IconButton } from "./icon-button";
import { IconTile } from "./list-row";
import { Row } from "./row";
import { Hint, Room, Text, type TextTone, useRoomFor } from "./text";
import { TextLink, type TextLinkProps } from "./text-link";
import { useDirection } from "./use-direction";
import { Words } from "./words";

type Props = {
  title: string;
  subtitle?: string;
  /** Before the title: what the screen is about. */
  glyph?: GlyphName;
  tint?: Tint;
  /** A longer title ends in "…". */
  lines?: number;
  back?: boolean;
  onBack?: () => void;
  /** At the far end, such as an icon button. */
  action?: ReactNode;
  /** What stands below is as wide as the window. */
  wide?: boolean;
};

export function ScreenHeader({ title, subtitle, glyph, tint, lines, back = true, onBack, action, wide }: Props) {
  const { start, end } = useDirection();
  const size = lines ? "heading" : "title";
  const room = Math.min(useRoomFor(title, size), WIDEST_WORD);
  const edges = { [start]: back ? BUTTON_EDGE : WORDS_EDGE, [end]: action ? BUTTON_EDGE : WORDS_EDGE };
  return (
    <Row
      gap={glyph ? 8 : 4}
      style={[styles.header, !wide && COLUMN, { paddingLeft: edges.left, paddingRight: edges.right }]}
    >
      {back && <BackButton onPress={onBack} />}
      {glyph && <IconTile glyph={glyph} tint={tint} size={36} />}
      <Words style={{ flex: 1, minWidth: room }}>
        <Text size={size} role="heading" numberOfLines={lines}>
          {title}
        </Text>
        {subtitle && <Hint>{subtitle}</Hint>}
      </Words>
      {action}
    </Row>
  );
}

/** An action in words, in line with the cards below. A long name beside it may leave a line for each of them. */
export const HeaderLink = (link: TextLinkProps) => (
  <Room value={NARROWEST_LINK}>
    <TextLink role="button" style={styles.link} {...link} />
  </Room>
);

/** Goes back, or home from a screen that a link opened with nothing beneath it. */
export function BackButton({ onPress, tone }: { onPress?: () => void; tone?: TextTone }) {
  const { t } = useTexts();
  const { isRTL } = useDirection();
  return (
    <IconButton
      label={t("auth.back")}
      glyph={isRTL ? "arrow-forward" : "arrow-back"}
      tone={tone}
      onPress={onPress ?? (() => goBackOr("/"))}
    />
  );
}

/** Words stand in line with the cards below, and so does the icon of a button, which has room around it. */
const WORDS_EDGE = 20;
const BUTTON_EDGE = 8;

/** Of a title, for which the words of an action make room: a narrow phone still has `NARROWEST_LINK` for those. */
const WIDEST_WORD = 180;
const NARROWEST_LINK = 80;

const styles = StyleSheet.create({
  header: { minHeight: 60, paddingVertical: 6 },
  link: { flexShrink: 1, paddingHorizontal: 12 },
});
