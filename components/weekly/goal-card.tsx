import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { CheckMark } from "@/components/ui/check-mark";
import { DirectionOf } from "@/components/ui/direction-of";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { goalTexts } from "@/lib/weekly/texts";
import type { WeeklyGoal } from "@/lib/weekly/types";
import { DetailBox } from "./detail-box";

type Props = { goal: WeeklyGoal; isDone: boolean; onChange: (isDone: boolean) => void };

/** A goal of the week: its box ticks it, the rest opens how to go about it. */
export function GoalCard({ goal, isDone, onChange }: Props) {
  const { tx, dig, language } = useTexts();
  const { muted } = useReadableColors();
  const [isOpen, setOpen] = useState(false);
  const texts = goalTexts(goal, language);

  return (
    <Card style={styles.card}>
      <Row gap={0} align="flex-start">
        <Tappable
          role="checkbox"
          accessibilityLabel={texts.goal}
          aria-checked={isDone}
          onPress={() => onChange(!isDone)}
          style={styles.mark}
        >
          <CheckMark checked={isDone} />
        </Tappable>
        <Tappable
          accessibilityLabel={texts.goal}
          accessibilityHint={tx("Toont hoe", "Shows how", "يعرض الطريقة")}
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
          style={styles.head}
        >
          <Row gap={4} align="flex-start">
            <View style={styles.words}>
              {texts.type !== "" && <Hint>{dig(texts.type)}</Hint>}
              <DirectionOf text={texts.goal}>
                <Text
                  strong
                  tone={isDone ? "muted" : "text"}
                  numberOfLines={isOpen ? undefined : 3}
                  style={isDone && styles.struck}
                >
                  {texts.goal}
                </Text>
              </DirectionOf>
            </View>
            <Glyph name={isOpen ? "expand-less" : "expand-more"} color={muted} />
          </Row>
        </Tappable>
      </Row>
      {isOpen && (
        <View style={styles.details}>
          <DetailBox label={tx("📋 Methode:", "📋 Method:", "📋 الوسيلة:")} text={texts.method} />
          <DetailBox
            label={tx("🛠 Praktische stappen:", "🛠 Practical steps:", "🛠 الخطوات العملية:")}
            text={texts.steps}
          />
          <DetailBox label={tx("📜 Bron:", "📜 Source:", "📜 المصدر:")} text={texts.source} tone="warning" />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 4, paddingHorizontal: 4, gap: 0 },
  mark: { alignItems: "center" },
  head: { flex: 1, paddingVertical: 8, paddingHorizontal: 4 },
  words: { flex: 1, gap: 2 },
  struck: { textDecorationLine: "line-through" },
  details: { gap: 8, padding: 8 },
});
