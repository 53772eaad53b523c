/*
 * Gives a signed-in user the counts of the service, shortcuts to other admin screens, and tabs
 * with users, content and newsletters. The sign-in state decides between the dashboard and a short
 * request to log in, so the counts are not asked for while signed out. Inside the dashboard one
 * tab state picks the body, and the counts query sits above the tabs, where all of them can
 * refresh it.
 */
import { type Href, router } from "expo-router";
import { useState } from "react";
import { View } from "react-native";
import { ContentTab, NewslettersTab, UsersTab } from "@/components/admin/dashboard/lists";
import { DashboardCounts } from "@/components/admin/dashboard-counts";
import { Chip } from "@/components/ui/chip";
import { ChipStrip } from "@/components/ui/chip-strip";
import { COLUMN } from "@/components/ui/column";
import { IconSymbol } from "@/components/ui/icon-symbol";
import { OneLanguage } from "@/components/ui/one-language";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Strip } from "@/components/ui/strip";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { useAuth } from "@/lib/auth/auth-provider";
import { trpc } from "@/lib/server/trpc";

/**
 * The titles double as React keys, so no two may be equal. Typing the route as Href lets Expo
 * Router's typed routes, where enabled, check the addresses.
 */
const SHORTCUTS: { title: string; route: Href }[] = [
  { title: "Beheer (Gezinnen/Kinderen)", route: "/admin/management" },
  { title: "Artikelgenerator (AI)", route: "/admin/article-generator" },
  { title: "Content Editor", route: "/admin/content-editor" },
  { title: "Nieuwsbrief Editor", route: "/admin/newsletter-editor" },
];

/**
 * The keys are the tab values, the texts their titles, and the order here is the order in the
 * strip. A new tab also needs its own line in the body of Dashboard, or choosing it shows nothing
 * under the strip.
 */
const TABS = {
  overview: "Overzicht",
  users: "Gebruikers",
  content: "Content",
  newsletters: "Nieuwsbrieven",
};
type Tab = keyof typeof TABS;

/** The service at a glance. It speaks Dutch, and opens by its address alone. */
export default function AdminDashboardScreen() {
  // This chooses what to draw and nothing more: it looks at whether someone is signed in, not at
  // who it is.
  const { isAuthenticated } = useAuth();
  return (
    <OneLanguage speaks="nl">
      <ScreenContainer>{isAuthenticated ? <Dashboard /> : <SignedOut />}</ScreenContainer>
    </OneLanguage>
  );
}

/**
 * Holds no button to log in, just the request to do so. Once isAuthenticated turns true, the
 * parent swaps this for the dashboard.
 */
function SignedOut() {
  return (
    <ScreenScroll centered contentContainerStyle={{ alignItems: "center" }}>
      <IconSymbol name="chart.bar.fill" size={64} tone="muted" />
      <Text size="title">{"Admin Dashboard"}</Text>
      <Text tone="muted" align="center">
        {"Log in als admin om het dashboard te bekijken."}
      </Text>
    </ScreenScroll>
  );
}

function Dashboard() {
  const [tab, setTab] = useState<Tab>("overview");
  // Kept here and not in the overview, so the query stays mounted when the tab changes. The other
  // tabs get its refetch as onRefresh, which lets a refresh there renew the counts as well.
  const counts = trpc.admin.dashboard.useQuery();
  // Just the chosen tab is mounted; leaving one drops the local state inside it. On the overview,
  // NoAnswer stands in until there are counts, and counts fetched earlier stay visible when a
  // later refetch fails.
  return (
    <>
      <ScreenHeader title="Admin Dashboard" />
      <View style={{ ...COLUMN, paddingHorizontal: 20, gap: 4 }}>
        <Strip>
          {SHORTCUTS.map(({ title, route }) => (
            <Chip key={title} title={title} glyph="open-in-new" onPress={() => router.navigate(route)} />
          ))}
        </Strip>
        <ChipStrip
          label="Dashboard"
          options={Object.keys(TABS) as Tab[]}
          value={tab}
          onChange={setTab}
          title={(key) => TABS[key]}
        />
      </View>
      {tab === "overview" && (
        <ScreenScroll onRefresh={counts.refetch}>
          <Text size="heading">{"Platform Overzicht"}</Text>
          {counts.data ? <DashboardCounts stats={counts.data} talks="AI-gesprekken" /> : <NoAnswer of={counts} />}
        </ScreenScroll>
      )}
      {tab === "users" && <UsersTab onRefresh={counts.refetch} />}
      {tab === "content" && <ContentTab onRefresh={counts.refetch} />}
      {tab === "newsletters" && <NewslettersTab onRefresh={counts.refetch} />}
    </>
  );
}
