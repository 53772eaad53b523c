/*
 * Reads seven queries about one child account and lays the answers out as a summary of today, the
 * week's charts, three count tiles, the access code and the latest activities. The queries are
 * independent: a section appears or fills in when its own data arrives, while NoAnswer is handed
 * the whole set. TodayCard and WeekCard wait for data, whereas the tiles and the code card show
 * dots in the meantime. Texts go through tx and numbers through dig or fraction, so wording and
 * digits follow the same language setting.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { CodeText } from "@/components/ui/code-text";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { CHILD_MONITORING_ENABLED } from "@/constants/build";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useNow } from "@/lib/calendar/use-now";
import { useUtcToday } from "@/lib/calendar/use-today";
import { type DaySummary, formatTime, weekColumns } from "@/lib/child-monitor/week";
import { useFigures } from "@/lib/i18n/figures";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { shareText } from "@/platform/share";
import { WeekCard } from "./week-card";

type Props = { childAccountId: number };

export function OverviewTab({ childAccountId }: Props) {
  // Handed to each query below, so they run with the same query options.
  const live = useLive();
  const endDate = useUtcToday();
  // The first column's day opens the weekly range, which keeps the query in step with the columns
  // WeekCard draws. Only the day keys matter here, hence the empty list; the destructuring needs
  // weekColumns to return at least one column even then.
  const [{ dayKey: startDate }] = weekColumns(useNow(), []);
  // A fresh object on each render is harmless, because queries are cached by the content of their
  // input. The tasks tab asks for its list with an equal input and so shares the cached tasks.
  const ofAccount = { childAccountId };
  const today = trpc.childSummary.getDaily.useQuery({ childAccountId, date: endDate }, live);
  const week = trpc.childSummary.getWeekly.useQuery({ childAccountId, startDate, endDate }, live);
  const tasks = trpc.customTasks.list.useQuery(ofAccount, live);
  const account = trpc.childAccount.getAccount.useQuery(ofAccount, live);
  // The activity tile counts the entries in this answer, so it is no lifetime total.
  // RecentActivities gets the first ten in the order received.
  const activities = trpc.childAccount.getActivityLog.useQuery({ childAccountId, limit: 50 }, live);
  const achievements = trpc.childAccount.getAchievements.useQuery(ofAccount, live);
  const challenges = trpc.childAccount.getChallenges.useQuery(ofAccount, live);

  const { tx } = useTexts();
  // Tasks with a status other than these two are left out. Before the list arrives this stays
  // undefined rather than 0, and TodayCard relies on that difference.
  const known = tasks.data?.filter(({ status }) => status === "pending" || status === "completed").length;
  return (
    <>
      <NoAnswer of={[today, week, tasks, account, activities, achievements, challenges]} />
      {today.data !== undefined && <TodayCard summary={today.data} knownTasks={known} />}
      {week.data && <WeekCard summaries={week.data} />}
      <Row gap={8} align="stretch">
        <Tile
          sign="🎯"
          count={challenges.data?.filter(({ status }) => status === "completed").length}
          label={tx("Uitdagingen", "Uitdagingen", "تحديات منجزة")}
        />
        <Tile sign="🏆" count={achievements.data?.length} label={tx("Prestaties", "Prestaties", "إنجازات")} />
        <Tile sign="📊" count={activities.data?.length} label={tx("Activiteiten", "Activiteiten", "أنشطة")} />
      </Row>
      <AccessCode code={account.data?.accessCode} />
      {activities.data && <RecentActivities activities={activities.data.slice(0, 10)} />}
    </>
  );
}

/**
 * A null summary is an answer too: the caller holds the card back only for undefined. With null
 * the marks become crosses and the counts 0, so a day without a record still gets a card.
 */
function TodayCard({ summary, knownTasks }: { summary: DaySummary | null; knownTasks?: number }) {
  const { tx, dig, language } = useTexts();
  const { fraction } = useFigures();
  // A missing flag counts as not done.
  const mark = (isDone?: boolean) => (isDone ? "✅" : "❌");
  // Undefined until the tasks are known.
  const total = summary?.customTasksTotal || knownTasks;
  // The seconds are first worded for the language, then dig converts the digits in that text.
  const usage = dig(formatTime(summary?.totalAppUsageSeconds ?? 0, language));
  return (
    <Card>
      <Text size="heading">{tx("Samenvatting vandaag", "Today's Summary", "ملخص اليوم")}</Text>
      <Row gap={4} align="stretch">
        <Figure
          value={mark(summary?.morningAdhkarDone)}
          label={tx("Ochtend adhkaar", "Ochtend adhkaar", "أذكار الصباح")}
        />
        <Figure value={mark(summary?.eveningAdhkarDone)} label={tx("Avond adhkaar", "Avond adhkaar", "أذكار المساء")} />
        {CHILD_MONITORING_ENABLED && (
          <Figure sign="⏱️" value={usage} label={tx("Gebruikstijd", "Gebruikstijd", "وقت الاستخدام")} />
        )}
      </Row>
      <Row gap={4} align="stretch">
        <Figure
          sign="📋"
          value={total === undefined ? "–" : fraction(summary?.customTasksCompleted ?? 0, total)}
          label={tx("Taken voltooid", "Taken voltooid", "مهام منجزة")}
        />
        <Figure
          sign="❓"
          value={dig(summary?.aiQuestionsAsked ?? 0)}
          label={tx("AI vragen", "AI vragen", "أسئلة AI")}
        />
        <Figure
          sign="🎯"
          value={dig(summary?.challengesCompleted ?? 0)}
          label={tx("Uitdagingen", "Uitdagingen", "تحديات")}
        />
      </Row>
    </Card>
  );
}

/**
 * The view is a single accessibility element, read as label then value; the sign is left out of
 * that reading. Content is packed to the bottom, so in a stretched row a figure without a sign
 * still lines up with its neighbours.
 */
function Figure({ sign, value, label }: { sign?: string; value: string; label: string }) {
  return (
    <View accessible accessibilityLabel={`${label}: ${value}`} style={styles.figure}>
      {sign && <Text align="center">{sign}</Text>}
      <Text strong align="center">
        {value}
      </Text>
      {/* Larger letters would break a word in its middle. */}
      <Hint align="center" maxFontSizeMultiplier={1.05}>
        {label}
      </Hint>
    </View>
  );
}

/**
 * An undefined count shows dots, while a real 0 is shown as a number. Testing for falsiness
 * instead would make an empty list look as if it were still loading.
 */
function Tile({ sign, count, label }: { sign: string; count?: number; label: string }) {
  const { dig } = useTexts();
  return (
    <Card style={styles.tile}>
      <Figure sign={sign} value={count === undefined ? "…" : dig(count)} label={label} />
    </Card>
  );
}

/**
 * Until the account is read, the code shows as dots and pressing the button does nothing.
 */
function AccessCode({ code }: { code?: string }) {
  const { tx } = useTexts();
  // Shares the name and the code as one line of text. The rejection is caught here, so a share
  // that fails leaves the screen as it is and raises no unhandled rejection.
  const share = () => {
    const name = tx("Toegangscode", "Toegangscode", "كود الدخول");
    if (code) shareText(`${name}: ${code}`).catch(() => {});
  };
  return (
    <Card style={{ alignItems: "center" }}>
      <Hint align="center">{tx("Toegangscode kind", "Child access code", "كود الدخول للطفل")}</Hint>
      <CodeText size="title" align="center" style={{ letterSpacing: 2 }}>
        {code ?? "..."}
      </CodeText>
      <Button kind="secondary" glyph="share" title={tx("Code delen", "Code delen", "مشاركة الكود")} onPress={share} />
    </Card>
  );
}

/**
 * Labels are in the order Dutch, English, Arabic, because they are spread straight into tx. The
 * keys are matched against activityType, and a type without an entry still gets a row.
 */
const ACTIVITIES: Record<string, { sign: string; label: Texts }> = {
  advisor_chat: { sign: "💬", label: ["Gesprek met adviseur", "Advisor chat", "محادثة مع المستشار"] },
  challenge_complete: { sign: "✅", label: ["Uitdaging voltooid", "Challenge completed", "إكمال تحدي"] },
  wird_complete: { sign: "📖", label: ["Wird voltooid", "Wird completed", "إكمال الورد"] },
  emergency: { sign: "🆘", label: ["Noodknop", "Emergency button", "زر الطوارئ"] },
  app_guide_view: { sign: "📱", label: ["App-gids bekeken", "App guide viewed", "مراجعة دليل التطبيقات"] },
};

function RecentActivities({ activities }: { activities: { activityType: string; createdAt: string }[] }) {
  const { tx } = useTexts();
  const { words } = useDateWords();
  return (
    <Card>
      <Text size="heading">{tx("Recente activiteiten", "Recente activiteiten", "آخر النشاطات")}</Text>
      {activities.length === 0 && (
        <Text tone="muted">{tx("Nog geen activiteiten", "Nog geen activiteiten", "لا توجد نشاطات بعد")}</Text>
      )}
      {activities.map(({ activityType, createdAt }) => {
        // An own-property test keeps a type such as "constructor" from finding something inherited
        // from Object.prototype. An unknown type falls back to the 📝 sign and its raw name.
        const known = Object.hasOwn(ACTIVITIES, activityType) ? ACTIVITIES[activityType] : undefined;
        return (
          <Row key={`${activityType} ${createdAt}`}>
            <Text>{known?.sign ?? "📝"}</Text>
            <Text style={{ flex: 1 }}>{known ? tx(...known.label) : activityType}</Text>
            <Hint>{words(createdAt, { dateStyle: "short" })}</Hint>
          </Row>
        );
      })}
    </Card>
  );
}

/**
 * Equal flex gives the figures, and likewise the tiles, the same share of their row whatever the
 * length of their labels.
 */
const styles = StyleSheet.create({
  figure: { flex: 1, gap: 2, justifyContent: "flex-end" },
  tile: { flex: 1, paddingHorizontal: 4 },
});
