/*
 * Stacks the cards of the home page, each of which gets its own data, once the state is loaded and
 * the onboarding done; before that there is only a loading notice. The screen itself reads little,
 * so that it seldom has to be drawn again as a whole.
 */
import { CallsForHelp } from "@/components/child-monitor/call-for-help";
import { DailyDuoRow } from "@/components/daily-review/daily-duo-row";
import { ChildrenWeek } from "@/components/home/children-week";
import { CoParents } from "@/components/home/co-parents";
import { HomeHeader } from "@/components/home/home-header";
import { NightPrompt } from "@/components/home/night-prompt";
import { PrayerCard } from "@/components/home/prayer-card";
import { PersonalAdviceCard, QuickLinks } from "@/components/home/quick-links";
import { DatePill, WeatherPill } from "@/components/home/today-lines";
import { LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useAppState } from "@/lib/app-state/app-provider";
import { isOnboardingDone } from "@/lib/app-state/completeness";
import { useAuth } from "@/lib/auth/auth-provider";
import { useUtcToday } from "@/lib/calendar/use-today";

/** The parent's day at a glance. What shows the time draws itself anew; the rest of the page stands still. */
export default function AlgemeenScreen() {
  const { loading, state } = useAppState();
  const { isAuthenticated } = useAuth();
  // Serves as the key of the daily row, so a new UTC day mounts that row afresh and nothing it
  // held from the day before stays. The row is left out when nobody is signed in.
  const today = useUtcToday();
  // Both cases look the same to the parent: an unfinished onboarding gets the loading notice too.
  if (loading || !isOnboardingDone(state)) {
    return (
      <ScreenContainer className="justify-center">
        <LoadingNotice />
      </ScreenContainer>
    );
  }

  return (
    <ScreenContainer>
      <ScreenScroll>
        <CallsForHelp />
        <HomeHeader />
        <NightPrompt />
        <DatePill />
        <WeatherPill />
        <PrayerCard />
        {isAuthenticated && <DailyDuoRow key={today} />}
        <CoParents />
        <ChildrenWeek />
        <QuickLinks />
        <PersonalAdviceCard />
      </ScreenScroll>
    </ScreenContainer>
  );
}
