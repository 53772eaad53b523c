/*
 * Opens the admin console with a block of counts above a list of links to its sections. Two
 * independent queries feed the counts: the dashboard totals, and the specialists list, of which
 * just the length is used. Counts chooses between a loading notice, an error hint and the cards,
 * while the links come from PANEL_ROWS and stay usable whatever the queries do. Pulling to refresh
 * asks for both queries again.
 */
import { router } from "expo-router";
import { LoadHint } from "@/components/admin/load-hint";
import { StatCard } from "@/components/admin/stat-card";
import { Card } from "@/components/ui/card";
import { ListRow } from "@/components/ui/list-row";
import { LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { PANEL_ROWS } from "@/lib/admin/panel-rows";
import type { AdminDashboardStats } from "@/lib/admin/records";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";

/** The console's front page: how the service stands, and the way to all its sections. */
export default function AdminPanelScreen() {
  const { tx } = useTexts();
  // The whole query result goes to Counts, not just its data, because Counts also needs the
  // loading and error flags.
  const stats = trpc.admin.dashboard.useQuery();
  // Before this list arrives, or if it fails, the optional chain below gives undefined and not 0,
  // so a missing answer isn't passed on as a count of zero. An empty list does give 0.
  const specialists = trpc.admin.specialists.useQuery();

  return (
    <ScrollScreen
      title={tx("Beheerpaneel", "Admin panel", "لوحة الإدارة")}
      onRefresh={() => Promise.all([stats.refetch(), specialists.refetch()])}
    >
      <SectionTitle title={tx("Rapporten & cijfers", "Reports & numbers", "التقارير والأرقام")} />
      <Counts stats={stats} specialists={specialists.data?.length} />
      <SectionTitle title={tx("Onderdelen", "Sections", "الأقسام")} />
      <Card style={{ paddingVertical: 4, gap: 0 }}>
        {PANEL_ROWS.map(({ route, glyph, title, hint }) => (
          <ListRow
            key={String(route)}
            glyph={glyph}
            title={tx(...title)}
            hint={tx(...hint)}
            onPress={() => router.navigate(route)}
          />
        ))}
      </Card>
      <Card tone="primary">
        <Text size="small">
          {tx(
            "Binnenkort: gezinnen toewijzen aan pedagogisch begeleiders, en websitebeheer.",
            "Coming soon: assigning families to educational specialists, and site management.",
            "قريبًا: إسناد العائلات للمشرفين التربويّين، وإدارة الموقع.",
          )}
        </Text>
      </Card>
    </ScrollScreen>
  );
}

/**
 * Names just the three query fields that Counts reads, so any object of that shape fits. The
 * specialists count is a bare optional number: its loading and failure have no flag here.
 */
type CountsProps = {
  stats: { data?: AdminDashboardStats; isLoading: boolean; isError: boolean };
  specialists?: number;
};

/**
 * Loading and errors are judged by the dashboard query alone. If the specialists query fails, five
 * cards still have their numbers and the sixth gets an undefined count.
 */
function Counts({ stats: { data, isLoading, isError }, specialists }: CountsProps) {
  const { tx } = useTexts();
  // True for the first load only: a refetch with data already at hand leaves the numbers on
  // screen.
  if (isLoading) return <LoadingNotice />;
  // Tested before data is used, because a failed refetch can leave older data in the query. In
  // that case the hint takes the place of the old numbers.
  if (isError) {
    return (
      <LoadHint
        text={tx(
          "Kon de cijfers niet laden. Controleer of u bent ingelogd met het eigenaarsaccount (log één keer uit en weer in).",
          "Could not load the numbers. Make sure you are signed in with the owner account (sign out and back in once).",
          "تعذّر تحميل الأرقام. تأكد أنك مسجّل الدخول بحساب المالك (سجّل الخروج ثم الدخول مرة واحدة).",
        )}
      />
    );
  }
  // The optional chains are needed because the type allows data to be absent even when neither
  // flag is set; the cards then receive undefined counts.
  return (
    <Row wrap align="stretch">
      <StatCard
        label={tx("Gebruikers", "Users", "المستخدمون")}
        count={data?.totalUsers}
        glyph="people"
        tint="#2563EB"
      />
      <StatCard
        label={tx("Gezinnen", "Families", "العائلات")}
        count={data?.totalFamilies}
        glyph="family-restroom"
        tint="#059669"
      />
      <StatCard
        label={tx("Kinderen", "Children", "الأطفال")}
        count={data?.totalChildren}
        glyph="child-care"
        tint="#D97706"
      />
      <StatCard
        label={tx("Berichten", "Messages", "الرسائل")}
        count={data?.totalMessages}
        glyph="chat"
        tint="#0891B2"
      />
      <StatCard
        label={tx("Adviseurgesprekken", "Advisor conversations", "محادثات المستشار")}
        count={data?.totalConversations}
        glyph="smart-toy"
        tint="#7C3AED"
      />
      <StatCard
        label={tx("Pedagogisch begeleiders", "Educational specialists", "المشرفون التربويّون")}
        count={specialists}
        glyph="badge"
        tint="#E65100"
      />
    </Row>
  );
}
