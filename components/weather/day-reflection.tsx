import { StyleSheet } from "react-native";
import { ArabicText } from "@/components/ui/arabic-text";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useReadableColors } from "@/lib/theme/theme-provider";
import type { WeatherDay } from "@/lib/weather/forecast";
import { weatherLabel } from "@/lib/weather/kinds";
import { ghaybNote, weatherReflection } from "@/lib/weather/reflections";
import { useDegrees } from "./use-degrees";

/** What a day's weather gives to think of. */
export function DayReflection({ day }: { day: WeatherDay }) {
  const { language } = useTexts();
  const { range } = useDegrees();
  const { note, dua, trans, source, targheeb, tarheeb } = weatherReflection(day.code, day.max, language);
  return (
    <>
      <Card style={styles.reflection}>
        <Text strong tone="primary" align="center">
          {weatherLabel(day.code, language).label} · {range(day.max, day.min)}
        </Text>
        <Text tone="muted" align="center">
          {note}
        </Text>
        <ArabicText style={styles.dua}>{dua}</ArabicText>
        {trans ? <Text align="center">{trans}</Text> : null}
        <Hint align="center">{source}</Hint>
      </Card>
      <Counsel kind="success" title="ترغيب" text={targheeb} />
      <Counsel kind="error" title="ترهيب" text={tarheeb} />
      <GhaybNote text={ghaybNote(language)} />
    </>
  );
}

function Counsel({ kind, title, text }: { kind: "success" | "error"; title: string; text: string }) {
  return (
    <Card tone={kind} style={styles.counsel}>
      <Text strong tone={kind}>
        {title}
      </Text>
      <Text>{text}</Text>
    </Card>
  );
}

function GhaybNote({ text }: { text: string }) {
  const { error } = useReadableColors();
  return (
    <Card tone="error" style={{ borderColor: error }}>
      <Row>
        <Glyph name="warning-amber" tone="error" />
        <Text strong tone="error" style={{ flex: 1 }}>
          {text}
        </Text>
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  reflection: { gap: 10, alignItems: "center" },
  dua: { fontSize: 24, lineHeight: 46, fontWeight: "700", textAlign: "center" },
  counsel: { gap: 4 },
});
