import { BarRows } from "@/components/admin/analytics/bar-rows";
import { DashboardCounts } from "@/components/admin/dashboard-counts";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { barsOf } from "@/lib/admin/analytics";
import { trpc } from "@/lib/server/trpc";

/** How many families there are, how large, and who joined lately. */
export function AnalyticsTab() {
  const { data: stats } = trpc.admin.dashboard.useQuery();
  const { data: ages = [] } = trpc.admin.childrenByAgeGroup.useQuery();
  const { data: sizes = [] } = trpc.admin.familiesBySize.useQuery();
  const { data: days = [] } = trpc.admin.registrationAnalytics.useQuery({ days: 30 });
  const byAge = ages.map(({ group, count }) => ({ key: group, count }));
  const bySize = sizes.map(({ size, count }) => ({ key: size === "1" ? "1 kind" : `${size} kinderen`, count }));
  return (
    <ScreenScroll>
      <Text size="heading">{"Overzicht"}</Text>
      <DashboardCounts stats={stats} talks="AI Gesprekken" />
      <Card>
        <Text size="heading">{"Leeftijdsverdeling kinderen"}</Text>
        {/* As the server orders them. */}
        <BarRows bars={barsOf(byAge, true)} />
      </Card>
      <Card>
        <Text size="heading">{"Gezinsgrootte"}</Text>
        <BarRows bars={barsOf(bySize, true)} />
      </Card>
      <Card>
        <Text size="heading">{"Registraties (30 dagen)"}</Text>
        {days.length === 0 && <Text tone="muted">{"Geen registratiedata beschikbaar"}</Text>}
        {days.map(({ date, count }) => (
          <Row key={date}>
            <Text style={{ flex: 1 }}>{date}</Text>
            <Text tone="muted">{`${count} nieuwe gebruikers`}</Text>
          </Row>
        ))}
      </Card>
    </ScreenScroll>
  );
}
