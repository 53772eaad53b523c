/*
 * Draws a moment as a card that folds open in place to show its intention, supplications, deeds
 * and advice, with a button to share it. Whether it is open is decided by the parent, through
 * `open` and `onToggle`; the card keeps no state. The body is mounted while the card is open and
 * leaves out sections that have no items. Texts come in several languages and are picked at the
 * moment of drawing, so a change of language needs no new data.
 */
import { StyleSheet, View } from "react-native";
import { ArabicText } from "@/components/ui/arabic-text";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import type { SunnahDua, SunnahMoment } from "@/data/sunnah/types";
import type { Trilingual } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { ADVICE_HEADINGS, inWords, momentMessage, topicOf } from "@/lib/sunnah/moments";
import { useColors } from "@/lib/theme/theme-provider";
import { shareText } from "@/platform/share";

type Props = {
  moment: SunnahMoment;
  open: boolean;
  onToggle: () => void;
  /** It suits this hour. */
  isNow?: boolean;
  /** Also names its topic. */
  withTopic?: boolean;
};

/** A moment, that opens in place to tell all that belongs to it. */
export function MomentCard({ moment, open, onToggle, isNow = false, withTopic = false }: Props) {
  const { language, tx } = useTexts();
  const { primary } = useColors();
  // False unless the parent asks for it, and the topic is drawn only when one is found.
  const topic = withTopic && topicOf(moment);
  return (
    <Card style={[styles.card, isNow && { borderColor: primary, borderWidth: 2 }]}>
      <Tappable accessibilityLabel={inWords(moment.title, language)} aria-expanded={open} onPress={onToggle}>
        <Row style={styles.head}>
          <Words style={styles.words}>
            {isNow && <StatusBadge glyph="schedule" tone="primary" title={tx("Nu", "Now", "الآن")} />}
            <Text strong>{inWords(moment.title, language)}</Text>
            <Hint>{inWords(moment.hint, language)}</Hint>
            {topic && (
              <Text size="small" strong tone="primary">
                {inWords(topic, language)}
              </Text>
            )}
          </Words>
          <Glyph name={open ? "expand-less" : "expand-more"} tone="muted" />
        </Row>
      </Tappable>
      {open && <Content moment={moment} isNow={isNow} />}
    </Card>
  );
}

/**
 * Sincerity comes first and is always there; the other sections depend on the moment. The share
 * button is primary for the moment that suits this hour and secondary otherwise. A share that is
 * rejected ends silently: the catch keeps it from becoming an unhandled rejection.
 */
function Content({ moment, isNow }: { moment: SunnahMoment; isNow: boolean }) {
  const { language, tx } = useTexts();
  // Missing lists become empty ones, so a length check is enough to drop a heading together with
  // its section. The duas are keyed by their Arabic text, which therefore has to differ within one
  // moment.
  const { ikhlas, duas = [], deeds = [], advice } = moment;
  return (
    <View style={styles.content}>
      <Card tone={GOLD} style={styles.box}>
        <Heading glyph="favorite" title={tx("Ikhlaas & intentie", "Sincerity & intention", "تذكيرُ الإخلاص والنيّة")} />
        <Text>{inWords(ikhlas, language)}</Text>
      </Card>
      {duas.length > 0 && (
        <>
          <Heading
            glyph="menu-book"
            title={tx("De doe'aa's (met uitspraak)", "The du'as (with pronunciation)", "الأدعيةُ الثابتة")}
          />
          {duas.map((dua, place) => (
            <Dua key={dua.text} dua={dua} first={place === 0} />
          ))}
        </>
      )}
      {deeds.length > 0 && (
        <>
          <Heading glyph="done-all" title={tx("Bijbehorende daden", "Accompanying deeds", "أعمالٌ مصاحبة")} />
          <Lines items={deeds} />
        </>
      )}
      {advice && <Advice advice={advice} />}
      <Button
        kind={isNow ? "primary" : "secondary"}
        glyph="share"
        title={tx("Herinner je gezin", "Remind your family", "ذكّر أهلك")}
        onPress={() => void shareText(momentMessage(moment, language)).catch(() => {})}
      />
    </View>
  );
}

/**
 * Serves for the sections and for the kinds of advice within them; both are announced as level 3
 * headings.
 */
function Heading({ glyph, title }: { glyph: GlyphName; title: string }) {
  return (
    <Row gap={8}>
      <Glyph name={glyph} size={20} tone="primary" />
      <Text strong tone="primary" role="heading" aria-level={3} style={{ flex: 1 }}>
        {title}
      </Text>
    </Row>
  );
}

/**
 * `first` leaves out the line and the space above, so the border separates duas from one another
 * and doesn't stand under the section's heading.
 */
function Dua({ dua, first }: { dua: SunnahDua; first: boolean }) {
  const { language, tx } = useTexts();
  const { border } = useColors();
  // Null in Arabic, where the original needs neither pronunciation nor translation, so both lines
  // fall away. In another language it is also the key of the translation: "nl" reads dua.nl, and a
  // dua without that text shows no line for it.
  const translated = language === "ar" ? null : language;
  return (
    <View style={[styles.dua, !first && { borderTopWidth: 1, borderColor: border, paddingTop: 12 }]}>
      <ArabicText>{dua.text}</ArabicText>
      {translated && dua.translit && <Text style={{ fontStyle: "italic" }}>{dua.translit}</Text>}
      {translated && dua[translated] && <Text>{dua[translated]}</Text>}
      {dua.reward && (
        <Card tone="success" style={styles.box}>
          <Row gap={8} align="flex-start">
            <Glyph name="workspace-premium" size={20} tone="success" />
            <Text size="small" strong style={{ flex: 1 }}>
              {tx("Beloning: ", "Reward: ", "الأجرُ الثابت: ") + inWords(dua.reward, language)}
            </Text>
          </Row>
        </Card>
      )}
      {dua.reflect && (
        <Text size="small">{tx("Overdenk: ", "Reflect: ", "تفكّر: ") + inWords(dua.reflect, language)}</Text>
      )}
      <Hint>{inWords(dua.source, language)}</Hint>
    </View>
  );
}

/**
 * Keyed by the kinds in ADVICE_HEADINGS; a kind added there needs its glyph here. `as const` keeps
 * the names literal, so they fit the type that Heading asks for.
 */
const ADVICE_GLYPHS = {
  think: "lightbulb-outline",
  feel: "favorite-border",
  speak: "campaign",
  act: "bolt",
} as const;

/**
 * The order of the kinds comes from ADVICE_HEADINGS and not from the moment's data.
 */
function Advice({ advice }: { advice: NonNullable<SunnahMoment["advice"]> }) {
  const { tx } = useTexts();
  return (
    <>
      <Heading
        glyph="tips-and-updates"
        title={tx(
          "Adviezen (denken · voelen · spreken · handelen)",
          "Advice (think · feel · speak · act)",
          "نصائح: تفكيرًا وإحساسًا وخطابًا وجوارح",
        )}
      />
      {ADVICE_HEADINGS.map(({ kind, title }) => {
        // A kind may be absent or have an empty list; both end in null, so no heading stands above
        // nothing.
        const items = advice[kind] ?? [];
        if (items.length === 0) return null;
        return (
          <View key={kind} style={{ gap: 4 }}>
            <Heading glyph={ADVICE_GLYPHS[kind]} title={tx(...title)} />
            <Lines items={items} />
          </View>
        );
      })}
    </>
  );
}

/**
 * The Arabic text is the key whatever language is shown, so two items of one list can't share it.
 */
function Lines({ items }: { items: readonly Trilingual[] }) {
  const { language } = useTexts();
  return (
    <View style={{ gap: 4 }}>
      {items.map((item) => (
        <Text key={item.ar}>{`• ${inWords(item, language)}`}</Text>
      ))}
    </View>
  );
}

/**
 * Stands below the component that uses it, which works because Content reads it while rendering,
 * after the whole module has run.
 */
const GOLD = "#D4A72C";

/**
 * The card has no gap of its own, since head and content bring their own padding; a closed card
 * thus stays compact.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 4, gap: 0 },
  head: { paddingVertical: 10 },
  words: { flex: 1, gap: 4 },
  content: { gap: 14, paddingTop: 4, paddingBottom: 12 },
  box: { padding: 12, gap: 6, borderRadius: 14 },
  dua: { gap: 8 },
});
