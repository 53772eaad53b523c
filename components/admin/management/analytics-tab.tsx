/*
 * Reads four statistics with separate queries and turns them into cards on one scrolling screen.
 * Each section appears as soon as its own data is there, so a slow or failed query does not hold
 * back the others. `NoAnswer` is given all four queries together and stands in one place for those
 * without data. The two distributions are first reshaped to `key` and `count` for `barsOf`, while
 * registrations are listed by day.
 */
import { BarRows } from "@/components/admin/analytics/bar-rows";
import { DashboardCounts } from "@/components/admin/dashboard-counts";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { barsOf } from "@/lib/admin/analytics";
import { trpc } from "@/lib/server/trpc";

/** How many families there are, how large, and who joined lately. */
export function AnalyticsTab() {
  const stats = trpc.admin.dashboard.useQuery();
  const ages = trpc.admin.childrenByAgeGroup.useQuery();
  const sizes = trpc.admin.familiesBySize.useQuery();
  // The heading of the registrations card also says 30 days, so change both together.
  const days = trpc.admin.registrationAnalytics.useQuery({ days: 30 });
  const byAge = ages.data?.map(({ group, count }) => ({ key: group, count }));
  // The size is compared as a string, because that is how it is delivered: "1" becomes "1 kind"
  // and "3" becomes "3 kinderen". These labels also serve as the keys of the bars.
  const bySize = sizes.data?.map(({ size, count }) => ({ key: size === "1" ? "1 kind" : `${size} kinderen`, count }));
  return (
    <ScreenScroll>
      <Text size="heading">{"Overzicht"}</Text>
      {stats.data && <DashboardCounts stats={stats.data} talks="AI Gesprekken" />}
      <NoAnswer of={[stats, ages, sizes, days]} />
      {byAge && (
        <Card>
          <Text size="heading">{"Leeftijdsverdeling kinderen"}</Text>
          {/* As the server orders them. */}
          <BarRows bars={barsOf(byAge, true)} />
        </Card>
      )}
      {bySize && (
        <Card>
          <Text size="heading">{"Gezinsgrootte"}</Text>
          <BarRows bars={barsOf(bySize, true)} />
        </Card>
      )}
      {days.data && (
        <Card>
          <Text size="heading">{"Registraties (30 dagen)"}</Text>
          {days.data.length === 0 && <Text tone="muted">{"Geen registratiedata beschikbaar"}</Text>}
          {days.data.map(({ date, count }) => (
            <Row key={date}>
              <Text style={{ flex: 1 }}>{date}</Text>
              <Text tone="muted">{`${count} nieuwe gebruikers`}</Text>
            </Row>
          ))}
        </Card>
      )}
    </ScreenScroll>
  );
}
