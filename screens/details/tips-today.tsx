import { TipSection } from "@/components/daily-tips/tip-section";
import { Card } from "@/components/ui/card";
import { ProgressBar } from "@/components/ui/progress-bar";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Hint, Text } from "@/components/ui/text";
import { getCityAR } from "@/data/places";
import { useAppState } from "@/lib/app-state/app-provider";
import { isoDate, utcDate } from "@/lib/calendar/dates";
import { useNow } from "@/lib/calendar/use-now";
import { type DailyTip, SEASON_NAMES, seasonOf, tipsOfDay } from "@/lib/daily-tips/daily-tips";
import { useTexts } from "@/lib/i18n/use-texts";
import { useFamily } from "@/lib/notifications/family";
import { useExcusedDays } from "@/lib/prayer/use-excused-days";
import { usePrayerDay } from "@/lib/prayer/use-prayer-day";
import { giveHaptic } from "@/platform/haptics";

/** Small deeds for today, to tick off. */
export default function TipsTodayScreen() {
  const { language, tx, dig } = useTexts();
  const { state, markTipCompleted, unmarkTipCompleted } = useAppState();
  const now = useNow();
  const { place, hijri } = usePrayerDay();
  const city = place?.city || state.locationSettings?.city;
  const isExcused = useExcusedDays()(isoDate(now));
  const tips = tipsOfDay({ now, hijri, city, isExcused, family: useFamily() });

  // Ticks count by the UTC day, as in the family's record.
  const today = utcDate(now);
  const done = new Set((state.dailyTipCompletions ?? []).flatMap(({ date, tipId }) => (date === today ? tipId : [])));
  const isDone = ({ id }: DailyTip) => done.has(id);
  function toggle(tip: DailyTip) {
    giveHaptic("light");
    if (isDone(tip)) unmarkTipCompleted(tip.id);
    else markTipCompleted(tip.id);
  }

  const month = language === "ar" ? hijri.monthNameAR : hijri.monthName;
  const cityName = city && (language === "ar" ? getCityAR(city) : city);
  const sections = {
    islamic: `${tx("Islamitische dag", "Islamic Day", "اليوم الإسلامي")} — ${dig(hijri.day)} ${month}`,
    parenting: tx("Opvoedtips", "Parenting Tips", "نصائح تربوية"),
    place: `${tx("Plaatsadvies", "Place Tips", "نصائح المكان")} — ${cityName}`,
    season: `${tx("Seizoensadvies", "Season Tips", "نصائح الموسم")} — ${tx(...SEASON_NAMES[seasonOf(now)])}`,
  };

  return (
    <ScrollScreen title={tx("Dagelijkse tips", "Daily Tips", "نصائح اليوم")}>
      <Progress done={tips.filter(isDone).length} total={tips.length} />
      {(Object.keys(sections) as (keyof typeof sections)[]).map((category) => (
        <TipSection
          key={category}
          category={category}
          title={sections[category]}
          tips={tips.filter((tip) => tip.category === category)}
          isDone={isDone}
          onToggle={toggle}
        />
      ))}
    </ScrollScreen>
  );
}

function Progress({ done, total }: { done: number; total: number }) {
  const { tx } = useTexts();
  const title = tx("Voortgang vandaag", "Today's Progress", "تقدم اليوم");
  return (
    <Card>
      <Row style={{ justifyContent: "space-between" }}>
        <Text strong>{title}</Text>
        <Text strong tone="primary">{`${Math.round((done / total) * 100)}%`}</Text>
      </Row>
      <ProgressBar value={done / total} accessibilityLabel={title} />
      <Hint>{`${done}/${total} ${tx("voltooid", "completed", "مكتمل")}`}</Hint>
    </Card>
  );
}
