import { StyleSheet, type ViewStyle } from "react-native";
import { Passage } from "@/components/guides/passage";
import { Card, type Tint, useInk, useTint } from "@/components/ui/card";
import { CheckRow } from "@/components/ui/check-row";
import { Glyph } from "@/components/ui/glyph";
import { IconTile } from "@/components/ui/list-row";
import { useOpenedInSight } from "@/components/ui/opened-in-sight";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import { swing } from "@/constants/motion";
import type { EmotionPathDomain, EmotionPathWeek } from "@/data/emotion-path";
import { getWeekCompletion, type Progress, type Side } from "@/lib/emotion-path/progress";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { type CSSStyle, MovingView } from "@/platform/moving-view";

const DOMAINS: Record<EmotionPathDomain, { label: Texts; tint: Tint }> = {
  tasfiya: { label: ["Tasfiya (Verstand)", "Tasfiya (Mind)", "التصفية"], tint: "#2196F3" },
  tazkiya: { label: ["Tazkiya (Hart)", "Tazkiya (Heart)", "التزكية"], tint: "#9C27B0" },
  tarbiya: { label: ["Tarbiya (Gedrag)", "Tarbiya (Behavior)", "التربية"], tint: "#4CAF50" },
};

export const DONE = "#4CAF50";

type Props = {
  week: EmotionPathWeek;
  progress: Progress;
  locked: boolean;
  open: boolean;
  onToggle: () => void;
  onTick: (side: Side, index: number) => void;
};

/** A week of the path: its theme, and below it the tasks of parent and child. */
export function WeekCard({ week, progress, locked, open, onToggle, onTick }: Props) {
  const { language, tx } = useTexts();
  const { toggle, onLayout } = useOpenedInSight(open, onToggle);
  const { label, tint } = DOMAINS[week.domain];
  const frame = useTint(tint);
  const completion = getWeekCompletion(progress, week.week);
  const isDone = completion === 100;

  return (
    <Card style={[styles.card, open && { borderColor: frame }, locked && styles.locked]} onLayout={onLayout}>
      <Tappable aria-expanded={open} disabled={locked} onPress={toggle} style={styles.head}>
        <Row>
          {isDone ? <IconTile glyph="check" tint={DONE} /> : <IconTile number={week.week} tint={tint} />}
          <Words style={styles.words}>
            <Text strong>{week.title[language]}</Text>
            <Row wrap gap={8}>
              <StatusBadge title={tx(...label)} tone={tint} />
              {completion > 0 && <Hint>{`${completion}%`}</Hint>}
            </Row>
          </Words>
          <Glyph name={open ? "expand-less" : "expand-more"} tone="muted" />
        </Row>
      </Tappable>
      {open && <WeekBody week={week} progress={progress} tint={tint} onTick={onTick} />}
    </Card>
  );
}

type BodyProps = Pick<Props, "week" | "progress" | "onTick"> & { tint: Tint };

function WeekBody({ week, progress, tint, onTick }: BodyProps) {
  const { language, tx } = useTexts();
  const ink = useInk(tint);
  const done = progress[week.week];
  return (
    <MovingView style={[styles.body, appear]}>
      <Card tone={tint} style={styles.box}>
        <Text style={{ color: ink }}>{week.focus[language]}</Text>
      </Card>
      <Card tone="warning" stripe="warning" style={styles.box}>
        <Text style={language !== "ar" && styles.quoted}>{week.evidence[language]}</Text>
      </Card>
      <Passage title={tx("Taken voor de ouder:", "Parent tasks:", "مهام الوالد:")} tint="primary">
        {week.parent_tasks.map((task, index) => (
          <CheckRow
            key={task.en}
            title={task[language]}
            checked={done?.parentDone[index] ?? false}
            onChange={() => onTick("parent", index)}
            strike
          />
        ))}
      </Passage>
      <Passage title={tx("Taken voor het kind:", "Child tasks:", "مهام الطفل:")} tint="#1565C0">
        {week.child_tasks.map((task, index) => (
          <CheckRow
            key={task.en}
            title={task[language]}
            checked={done?.childDone[index] ?? false}
            onChange={() => onTick("child", index)}
            strike
          />
        ))}
      </Passage>
      <Card tone="success" style={styles.box}>
        <Hint align="center">{tx("Dhikr van de week", "Weekly dhikr", "ذكر الأسبوع")}</Hint>
        <Text strong align="center">
          {week.dhikr[language]}
        </Text>
      </Card>
    </MovingView>
  );
}

const appear: CSSStyle<ViewStyle> = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 250,
  animationTimingFunction: swing,
};

const styles = StyleSheet.create({
  card: { paddingVertical: 8 },
  locked: { opacity: 0.5 },
  // A locked card fades as a whole, not its head once more.
  head: { paddingVertical: 8, opacity: 1 },
  body: { gap: 12, paddingBottom: 8 },
  words: { flex: 1, gap: 6 },
  box: { padding: 14, gap: 4, borderRadius: 14 },
  quoted: { fontStyle: "italic" },
});
