import { StatusBar } from "expo-status-bar";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { DONE, WeekCard } from "@/components/emotion-path/week-card";
import { COLUMN } from "@/components/ui/column";
import { CardsPage, useScrolledPage } from "@/components/ui/opened-in-sight";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { BackButton } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { EMOTION_PATH } from "@/data/emotion-path";
import { getWeekCompletion, isLocked, type Progress, WEEKS } from "@/lib/emotion-path/progress";
import { useEmotionPath } from "@/lib/emotion-path/use-emotion-path";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";

const GREEN = "#1B4332";
const GOLD = "#C4A35A";

/** The header stays where it is, and leaves room for the weeks. */
const LARGEST = 1.3;

/** Seven weeks with tasks for parent and child, to learn to master anger together. */
export default function EmotionPathScreen() {
  const { progress, current, toggle } = useEmotionPath();
  const { page, scroll } = useScrolledPage();
  const [openWeek, setOpenWeek] = useState<number | null>(null);

  return (
    <ScreenContainer edges={["left", "right"]}>
      <Header />
      <ScreenScroll {...scroll} showsVerticalScrollIndicator={false}>
        <WeekMarkers progress={progress} current={current} />
        <CardsPage value={page}>
          {EMOTION_PATH.weeks.map((week) => (
            <WeekCard
              key={week.week}
              week={week}
              progress={progress}
              locked={isLocked(week.week, current)}
              open={week.week === openWeek}
              onToggle={() => setOpenWeek(week.week === openWeek ? null : week.week)}
              onTick={(side, index) => toggle(week.week, side, index)}
            />
          ))}
        </CardsPage>
      </ScreenScroll>
    </ScreenContainer>
  );
}

function Header() {
  const { language } = useTexts();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + 12 }]}>
      <StatusBar style="light" />
      <Row gap={4} style={styles.line}>
        <BackButton tone="onPrimary" />
        <View style={styles.titles}>
          <Text size="title" tone="onPrimary" maxFontSizeMultiplier={LARGEST}>
            {EMOTION_PATH.title[language]}
          </Text>
          <Text size="small" style={{ color: GOLD }} maxFontSizeMultiplier={LARGEST}>
            {EMOTION_PATH.methodology[language]}
          </Text>
        </View>
        <View style={styles.edge} />
      </Row>
    </View>
  );
}

/** The current week, and which of the seven are done. */
function WeekMarkers({ progress, current }: { progress: Progress; current: number }) {
  const { tx } = useTexts();
  const { border } = useColors();
  return (
    <Row wrap gap={8}>
      <Text strong style={styles.where}>
        {tx(`Week ${current} van ${WEEKS}`, `Week ${current} of ${WEEKS}`, `الأسبوع ${current} من ${WEEKS}`)}
      </Text>
      <Row gap={6} aria-hidden>
        {EMOTION_PATH.weeks.map(({ week }) => {
          const isDone = getWeekCompletion(progress, week) === 100;
          const isMarked = isDone || week === current;
          return (
            <View key={week} style={[styles.marker, { backgroundColor: isDone ? DONE : isMarked ? GOLD : border }]}>
              <Text size="small" strong align="center" tone={isMarked ? "onPrimary" : "muted"} allowFontScaling={false}>
                {week}
              </Text>
            </View>
          );
        })}
      </Row>
    </Row>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: GREEN, paddingBottom: 16 },
  line: { ...COLUMN, paddingHorizontal: 8 },
  // In line with the cards below, like the arrow at the other end.
  edge: { width: 8 },
  titles: { flex: 1, gap: 4 },
  where: { flexGrow: 1 },
  marker: { width: 26, height: 26, borderRadius: 13, justifyContent: "center" },
});
