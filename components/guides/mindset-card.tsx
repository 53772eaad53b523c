/*
 * Shows a rule of conduct as a card whose title and principle are in sight at all times, and adds
 * explanation, evidence and application when it is open. The caller decides whether it is open.
 * The wording comes from texts, which picks the text for each field and tells whether a
 * translation is still on its way; the mindset itself supplies the title and the original
 * description.
 */
import { StyleSheet, View } from "react-native";
import { Card, useInk } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import type { Mindset } from "@/data/guides/types";
import { type MindsetTranslations, mindsetTitle } from "@/lib/guides/mindsets";
import { useTexts } from "@/lib/i18n/use-texts";
import { GuideWords, Passage, ReadingWay } from "./passage";
import { Translating } from "./translating";

/**
 * The one colour for stripe, principle and explanation; where it colours letters it first goes
 * through useInk.
 */
export const MINDSET_TINT = "#7C3AED";

type Props = { mindset: Mindset; texts: MindsetTranslations; open: boolean; onToggle: () => void };

/** A rule of conduct for parents, with its explanation, its evidence and what to do. */
export function MindsetCard({ mindset, texts, open, onToggle }: Props) {
  const { language } = useTexts();
  const ink = useInk(MINDSET_TINT);
  // Only the head reacts to a press, and the principle is part of it. The explanation lies
  // outside, so a tap while reading doesn't close the card.
  return (
    <Card stripe={MINDSET_TINT} style={styles.card}>
      <Tappable aria-expanded={open} onPress={onToggle} style={styles.head}>
        <Row>
          <View style={styles.titles}>
            <Text size="heading">{mindsetTitle(mindset, language)}</Text>
            {language !== "ar" && <Hint>{mindset.title}</Hint>}
          </View>
          <Glyph name={open ? "keyboard-arrow-up" : "keyboard-arrow-down"} tone="muted" />
        </Row>
        <Card tone={MINDSET_TINT} style={styles.principle}>
          <Text strong style={{ color: ink }}>
            {texts.textOf(mindset, "principle")}
          </Text>
        </Card>
      </Tappable>
      {open && <Explanation mindset={mindset} texts={texts} />}
    </Card>
  );
}

/**
 * Mounted only while the card is open, so description, evidence and application aren't asked of
 * texts before that; the principle is asked for in the closed card too.
 */
function Explanation({ mindset, texts }: Pick<Props, "mindset" | "texts">) {
  const { language, t } = useTexts();
  // The notice of a running translation stands above the passages and doesn't replace them, so
  // there is something to read meanwhile. Outside Arabic the original description follows the
  // translated one; in Arabic it would be the same passage twice.
  return (
    <>
      {texts.isTranslating(mindset) && <Translating tint={MINDSET_TINT} />}
      <Passage title={t("mindsets.explanation")} tint={MINDSET_TINT}>
        <GuideWords text={texts.textOf(mindset, "description")} />
      </Passage>
      {language !== "ar" && (
        <Card style={styles.original}>
          <ReadingWay text={mindset.description}>
            <Text>{mindset.description}</Text>
          </ReadingWay>
        </Card>
      )}
      <Passage title={t("mindsets.evidence")} tint="#059669" boxed>
        <GuideWords text={texts.textOf(mindset, "evidence")} quoted />
      </Passage>
      <Passage title={t("mindsets.application")} tint="#2563EB" boxed>
        <GuideWords text={texts.textOf(mindset, "application")} />
      </Passage>
    </>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 14 },
  head: { gap: 12 },
  titles: { flex: 1, gap: 2 },
  principle: { padding: 12, borderRadius: 14 },
  original: { padding: 12, borderRadius: 14 },
});
