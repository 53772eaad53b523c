import { useState } from "react";
import { StyleSheet } from "react-native";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useTileStyle } from "@/components/ui/use-tile-style";
import { useReviewDay } from "@/lib/daily-review/use-daily-cards";
import { useMyCycle } from "@/lib/haid/use-my-cycle";
import { useTexts } from "@/lib/i18n/use-texts";
import { DailyDeedsCard } from "./daily-deeds-card";
import { DailyDiagnosticCard } from "./daily-diagnostic-card";

type Panel = "review" | "deeds";

/**
 * The day's review and deeds, one open at a time. The review opens by itself as long as it waits for answers; each day
 * gets a row of its own.
 */
export function DailyDuoRow() {
  const { tx } = useTexts();
  const { isSettled, isAnswered } = useReviewDay();
  // Undecided until the server has answered once; later answers open or close nothing.
  const [panel, setPanel] = useState<Panel | null>();
  if (panel === undefined && isSettled) setPanel(isAnswered ? null : "review");
  // An answer of the review can enter a day: her reminders follow it also when the card has closed by then.
  useMyCycle();

  const button = (name: Panel, title: string) => (
    <PanelButton title={title} isOpen={panel === name} onPress={() => setPanel(panel === name ? null : name)} />
  );
  return (
    <>
      <Row gap={8} wrap align="stretch">
        {button("review", tx("Persoonlijke evaluatie", "Personal review", "المراجعة الشخصية"))}
        {button("deeds", tx("Dagelijkse daden", "Daily deeds", "الأعمال اليومية"))}
      </Row>
      {panel === "review" && <DailyDiagnosticCard onSubmitted={() => setPanel("deeds")} />}
      {panel === "deeds" && <DailyDeedsCard />}
    </>
  );
}

function PanelButton({ title, isOpen, onPress }: { title: string; isOpen: boolean; onPress: () => void }) {
  const look = [styles.button, useTileStyle(TITLE_WIDTH)];
  return (
    <Card chosen={isOpen} aria-expanded={isOpen} accessibilityLabel={title} onPress={onPress} style={look}>
      <Row gap={6}>
        <Glyph name="check-circle" size={20} tone="primary" />
        <Text size="small" strong numberOfLines={2} style={styles.words}>
          {title}
        </Text>
        <Glyph name={isOpen ? "keyboard-arrow-up" : "keyboard-arrow-down"} size={20} tone="muted" />
      </Row>
    </Card>
  );
}

const TITLE_WIDTH = 150;

const styles = StyleSheet.create({
  button: { paddingVertical: 10, paddingHorizontal: 12, borderRadius: 16 },
  words: { flex: 1 },
});
