/*
 * Draws the bar with the reader's place in the middle and the buttons for index, recitation and
 * settings around it. It keeps no state: the surah's name is looked up from the page number on
 * each render, and every press goes straight to a callback from the caller.
 */
import { StyleSheet, View } from "react-native";
import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { getSurahForPage, TOTAL_PAGES } from "@/lib/quran/tables";

/**
 * The color fills the bar behind white glyphs, so it has to be dark enough to read them on.
 */
type Props = {
  page: number;
  color: string;
  /** Left out when the user doesn't want to listen. */
  recitation?: { isPlaying: boolean; toggle: () => void };
  onIndex: () => void;
  onSettings: () => void;
};

/** Where the reader is, and the way to everything beside the page. */
export function ReaderToolbar({ page, color, recitation, onIndex, onSettings }: Props) {
  const { tx, dig } = useTexts();
  // Without recitation there is no listen button at all. With it, the same toggle serves both
  // states, and isPlaying only decides whether the button offers pause or play.
  return (
    <Row gap={0} role="toolbar" style={[styles.bar, { backgroundColor: color }]}>
      <ToolButton glyph="list" title={tx("Index", "Index", "فهرس")} onPress={onIndex} />
      {recitation &&
        (recitation.isPlaying ? (
          <ToolButton glyph="pause" title={tx("Pauze", "Pause", "إيقاف")} onPress={recitation.toggle} />
        ) : (
          <ToolButton glyph="play-arrow" title={tx("Luister", "Listen", "استماع")} onPress={recitation.toggle} />
        ))}
      <View style={styles.place}>
        <Text size="heading" tone="onPrimary" align="center" lang="ar" numberOfLines={1}>
          {getSurahForPage(page).name}
        </Text>
        <Text size="small" tone="onPrimary" align="center" numberOfLines={1} style={styles.page}>
          {`${tx("Pagina", "Page", "صفحة")} ${dig(page)} / ${dig(TOTAL_PAGES)}`}
        </Text>
      </View>
      <ToolButton glyph="settings" title={tx("Inst.", "Set.", "ضبط")} onPress={onSettings} />
    </Row>
  );
}

type ButtonProps = { glyph: GlyphName; title: string; onPress: () => void };

/**
 * The title is both the caption and the spoken label. The caption is held to one line and may be
 * cut short, but a screen reader still gets it whole.
 */
const ToolButton = ({ glyph, title, onPress }: ButtonProps) => (
  <Tappable onPress={onPress} accessibilityLabel={title} style={styles.button}>
    <Glyph name={glyph} size={24} color="#FFFFFF" />
    <Text size="small" tone="onPrimary" align="center" numberOfLines={1} style={styles.caption}>
      {title}
    </Text>
  </Tappable>
);

/**
 * The place takes the width that the buttons leave, and its zero minWidth lets a long name be cut
 * instead of pushing the settings button away.
 */
const styles = StyleSheet.create({
  bar: { minHeight: 56, paddingHorizontal: 4 },
  place: { flex: 1, minWidth: 0 },
  page: { opacity: 0.85 },
  button: { minWidth: 60, alignItems: "center", paddingVertical: 4 },
  caption: { fontSize: 12, lineHeight: 16 },
});
