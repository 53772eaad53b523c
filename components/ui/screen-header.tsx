import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import type { Tint } from "./card";
import type { GlyphName } from "./glyph";
import { IconButton } from "./icon-button";
import { IconTile } from "./list-row";
import { Row } from "./row";
import { Text, type TextTone } from "./text";
import { TextLink, type TextLinkProps } from "./text-link";
import { useDirection } from "./use-direction";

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
};

export function ScreenHeader({ title, subtitle, glyph, tint, lines, back = true, onBack, action }: Props) {
  return (
    <Row gap={glyph ? 8 : 4} style={styles.header}>
      {back && <BackButton onPress={onBack} />}
      {glyph && <IconTile glyph={glyph} tint={tint} size={36} />}
      <View style={[styles.title, !back && styles.atEdge]}>
        <Text size={lines ? "heading" : "title"} role="heading" numberOfLines={lines}>
          {title}
        </Text>
        {subtitle && (
          <Text size="small" tone="muted">
            {subtitle}
          </Text>
        )}
      </View>
      {action}
    </Row>
  );
}

/** An action in words, in line with the cards below. */
export const HeaderLink = (link: TextLinkProps) => <TextLink role="button" style={styles.link} {...link} />;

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

const styles = StyleSheet.create({
  header: { minHeight: 60, paddingVertical: 6, paddingHorizontal: 8 },
  title: { flex: 1 },
  atEdge: { paddingHorizontal: 12 },
  link: { paddingHorizontal: 12 },
});
