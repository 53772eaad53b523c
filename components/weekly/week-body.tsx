/*
 * Lays out a week's advice: goals by stage, advice on the surroundings, sources and activities. It
 * first deals with a programme that is loading, has failed or has no such week, and only then
 * reads the week's content. Which sections are open is one list of names held here, handed to each
 * section as a pair of `open` and `onToggle`. The goals themselves are ticked further down,
 * through `shown`.
 */
import { useState } from "react";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { EmptyNotice, FailedNotice, LoadingNotice } from "@/components/ui/notices";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import type { ShownWeek } from "@/lib/weekly/use-shown-week";
import { STAGE_LABELS, type Stage, type WeeklyWeekView } from "@/lib/weekly/year-view";
import { ActivityItem } from "./activity-item";
import { EnvironmentAdvice } from "./environment-advice";
import { Foundations } from "./foundations";
import { StageSection } from "./stage-section";

/**
 * The three stages and the two other sections share one set of names, so a single list can say
 * what is open.
 */
type Section = Stage | "foundations" | "activities";

/** The week's goals, what they stand on, and what to do together. */
export function WeekBody({ shown }: { shown: ShownWeek }) {
  const { tx } = useTexts();
  // Here, so that another child's week opens at the same places.
  const [opened, setOpened] = useState<Section[]>([]);
  // Gives the props that tie a section to the list. With ["tazkiyah"] open, opening "activities"
  // gives ["tazkiyah", "activities"], and closing "tazkiyah" then leaves ["activities"].
  const section = (name: Section) => ({
    open: opened.includes(name),
    onToggle: (open: boolean) => setOpened(open ? [...opened, name] : opened.filter((each) => each !== name)),
  });

  // Loading and failure come before the look at the week, so the notice that there is no advice
  // shows only when neither holds.
  if (shown.loading) {
    return (
      <LoadingNotice title={tx("Weekadvies laden...", "Loading weekly advice...", "جاري تحميل النصائح الأسبوعية...")} />
    );
  }
  if (shown.failed) return <FailedNotice onRetry={shown.retry} />;
  const { week } = shown;
  if (!week) {
    return (
      <EmptyNotice
        glyph="date-range"
        title={tx("Geen weekadvies beschikbaar", "No weekly advice available", "لا توجد نصائح أسبوعية متاحة")}
      />
    );
  }
  const { foundations, activities } = week;

  return (
    <>
      {STAGES.map(({ stage, emoji, title }) => (
        <StageSection
          key={stage}
          emoji={emoji}
          title={tx(...title)}
          goals={goalsOf(week, stage)}
          shown={shown}
          {...section(stage)}
        />
      ))}
      <EnvironmentAdvice child={shown.child} />
      {foundations.length > 0 && (
        <ExpandableSection
          emoji="📜"
          title={tx("Bronnen — Qur'aan & Hadieth", "Sources — Qur'aan & Hadieth", "المنطلقات — آية وحديث")}
          {...section("foundations")}
        >
          <Foundations list={foundations} />
        </ExpandableSection>
      )}
      {activities.length > 0 && (
        <ExpandableSection
          emoji="🎯"
          title={tx("Activiteiten", "Activities", "الأنشطة العملية")}
          {...section("activities")}
        >
          {activities.map((activity, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a week's activities don't move
            <ActivityItem key={`${shown.year} ${shown.number} ${index}`} activity={activity} />
          ))}
        </ExpandableSection>
      )}
    </>
  );
}

/**
 * The order here is the order on the screen. The third text of each title is the very label by
 * which goals are matched to their stage.
 */
const STAGES: { stage: Stage; emoji: string; title: Texts }[] = [
  {
    stage: "tasfiyah",
    emoji: "🧠",
    title: ["Tasfiyah — Zuivering van de geest", "Tasfiyah — Purifying the mind", STAGE_LABELS.tasfiyah],
  },
  {
    stage: "tazkiyah",
    emoji: "💚",
    title: ["Tazkiyah — Zuivering van het hart", "Tazkiyah — Purifying the heart", STAGE_LABELS.tazkiyah],
  },
  {
    stage: "tarbiyah",
    emoji: "🤲",
    title: ["Tarbiyah — Opvoeding in daden", "Tarbiyah — Education in actions", STAGE_LABELS.tarbiyah],
  },
];

/**
 * A goal carries its stage's label, not its key, so the key is translated first. A goal whose
 * stage equals none of the labels appears in no section.
 */
const goalsOf = (week: WeeklyWeekView, stage: Stage) => week.goals.filter((goal) => goal.stage === STAGE_LABELS[stage]);
