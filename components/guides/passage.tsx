import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { QuotedText } from "@/components/adhkar/quoted-text";
import { Card, type Tint, useInk } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { OwnDirection } from "@/components/ui/use-direction";
import { isArabicText } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = {
  title?: string;
  tint: Tint;
  /** In a tinted box of its own. */
  boxed?: boolean;
  children?: ReactNode;
};

/** A part of what an open card tells, below its heading. */
export function Passage({ title, tint, boxed = false, children }: Props) {
  const color = useInk(tint);
  const content = (
    <>
      {title && (
        <Text size="small" strong style={{ color }}>
          {title}
        </Text>
      )}
      {children}
    </>
  );
  if (!boxed) return <View style={styles.passage}>{content}</View>;
  return (
    <Card tone={tint} style={styles.box}>
      {content}
    </Card>
  );
}

/** A text of the guide: where it lacks the reader's language it stands in Arabic, and runs from the right. */
export function GuideWords({ text, quoted = false }: { text: string; quoted?: boolean }) {
  const { language } = useTexts();
  if (quoted && isArabicText(text)) return <QuotedText text={text} />;
  return (
    <ReadingWay text={text}>
      <Text style={quoted && language !== "ar" && styles.quoted}>{text}</Text>
    </ReadingWay>
  );
}

/** A verse between its brackets. These aren't mirrored by the way a text runs, as others are, so we turn them to embrace it. */
export function GuideVerse({ verse }: { verse: string }) {
  const text = isArabicText(verse) ? `﴿ ${verse} ﴾` : `﴾ ${verse} ﴿`;
  return <GuideWords text={text} quoted />;
}

/** One line for each point, behind its marker. */
export const GuidePoints = ({ points, marker = "•" }: { points: string[]; marker?: string }) =>
  points.map((point) => (
    <ReadingWay key={point} text={point}>
      <Row gap={8} align="flex-start" style={styles.point}>
        <Text aria-hidden>{marker}</Text>
        <Text style={styles.words}>{point}</Text>
      </Row>
    </ReadingWay>
  ));

/** Runs what it holds from the right for whoever reads Arabic, and where the text itself is Arabic. */
export function ReadingWay({ text, children }: { text: string; children: ReactNode }) {
  const { isRTL } = useTexts();
  return <OwnDirection value={isRTL || isArabicText(text)}>{children}</OwnDirection>;
}

const styles = StyleSheet.create({
  passage: { gap: 4 },
  box: { padding: 12, gap: 4, borderRadius: 14 },
  quoted: { fontStyle: "italic" },
  point: { paddingHorizontal: 4 },
  words: { flex: 1 },
});
