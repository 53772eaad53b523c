import { StyleSheet, View } from "react-native";
import { Card, useSurface } from "@/components/ui/card";
import { CheckRow } from "@/components/ui/check-row";
import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Hint, Text, useTone } from "@/components/ui/text";
import type { TipCategory } from "@/data/daily-tips";
import type { DailyTip } from "@/lib/daily-tips/daily-tips";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColorScheme } from "@/lib/theme/theme-provider";

const LOOKS: Record<TipCategory, { glyph: GlyphName; color: string; fill: string }> = {
  islamic: { glyph: "date-range", color: "#1B4332", fill: "#E8F5E9" },
  parenting: { glyph: "family-restroom", color: "#F57F17", fill: "#FFF8E1" },
  place: { glyph: "place", color: "#1565C0", fill: "#E3F2FD" },
  season: { glyph: "wb-sunny", color: "#E65100", fill: "#FFF3E0" },
};

type Props = {
  category: TipCategory;
  title: string;
  tips: DailyTip[];
  isDone: (tip: DailyTip) => boolean;
  onToggle: (tip: DailyTip) => void;
};

/** The tips of one kind, below a head in its colour. */
export function TipSection({ category, title, tips, isDone, onToggle }: Props) {
  if (tips.length === 0) return null;
  return (
    <Card style={styles.card}>
      <Head title={title} {...LOOKS[category]} />
      {tips.map((tip) => (
        <TipRow key={tip.id} tip={tip} done={isDone(tip)} onToggle={() => onToggle(tip)} />
      ))}
    </Card>
  );
}

function Head({ title, glyph, color, fill }: { title: string; glyph: GlyphName; color: string; fill: string }) {
  // Pale colours would glare on a dark screen.
  const isDark = useColorScheme() === "dark";
  const light = useTone("text");
  const ink = isDark ? light : color;
  return (
    <Row gap={8} style={[styles.head, { backgroundColor: isDark ? `${color}66` : fill }]}>
      <Glyph name={glyph} size={20} color={ink} />
      <Text strong role="heading" aria-level={2} style={{ flex: 1, color: ink }}>
        {title}
      </Text>
    </Row>
  );
}

function TipRow({ tip, done, onToggle }: { tip: DailyTip; done: boolean; onToggle: () => void }) {
  const { tx, isRTL } = useTexts();
  const { backgroundColor } = useSurface({ tone: "success" });
  return (
    <View style={[styles.tip, done && { backgroundColor }]}>
      <CheckRow title={tx(...tip.title)} hint={tx(...tip.detail)} checked={done} strike onChange={onToggle} />
      {tip.evidence && <Hint style={[styles.evidence, !isRTL && { fontStyle: "italic" }]}>{tx(...tip.evidence)}</Hint>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, gap: 0, overflow: "hidden" },
  head: { paddingHorizontal: 16, paddingVertical: 10 },
  tip: { paddingHorizontal: 16, paddingVertical: 4 },
  evidence: { paddingBottom: 10 },
});
