/*
 * Shows the weekly programme for one child at a time. The outer screen waits for the app state and
 * a finished onboarding, then shows a notice if there are no children, or else Programme with the
 * children sorted oldest first. Programme gets one shown object from useShownWeek and hands it to
 * the parts for the child, the progress and the week, so that they agree on what is shown. The
 * advisor's plans appear in both cases, with a child's id if there is one.
 */
import { router } from "expo-router";
import { DateTimeHeader } from "@/components/calendar/date-time-header";
import { ChipStrip } from "@/components/ui/chip-strip";
import { EmptyNotice, LoadingNotice } from "@/components/ui/notices";
import { PageTitle } from "@/components/ui/page-title";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { TextLink } from "@/components/ui/text-link";
import { AdvisorPlans } from "@/components/weekly/advisor-plans";
import { ShownChild } from "@/components/weekly/shown-child";
import { WeekBody } from "@/components/weekly/week-body";
import { WeekProgress } from "@/components/weekly/week-progress";
import { useAppState } from "@/lib/app-state/app-provider";
import { isOnboardingDone } from "@/lib/app-state/completeness";
import type { Child } from "@/lib/app-state/types";
import { oldestFirst } from "@/lib/children/order";
import { useNameAmong } from "@/lib/children/use-name-among";
import { useTexts } from "@/lib/i18n/use-texts";
import { useShownWeek } from "@/lib/weekly/use-shown-week";

export default function WeeklyScreen() {
  const { t } = useTexts();
  const { state, loading } = useAppState();
  // While loading, an empty list of children may just not have been read yet, so the notice for a
  // family without children has to wait for this.
  const isReady = !loading && isOnboardingDone(state);

  return (
    <ScreenContainer>
      {!isReady ? (
        <LoadingNotice />
      ) : state.children.length === 0 ? (
        <ScreenScroll>
          <EmptyNotice glyph="child-care" title={t("weekly.no_children")} />
          <AdvisorPlans />
        </ScreenScroll>
      ) : (
        <Programme list={oldestFirst(state.children)} />
      )}
    </ScreenContainer>
  );
}

/** The weekly programme of one child at a time. */
function Programme({ list }: { list: Child[] }) {
  const { t, tx } = useTexts();
  // The list must hold a child, as shown.child.id is read below without a check; WeeklyScreen sees
  // to that by leaving Programme out when there are none. Chips are told apart by their place in
  // this list: three children give 0, 1 and 2, and place 1 is named after list[1]. So the hooks
  // and the chips have to get the list in the same order.
  const shown = useShownWeek(list);
  const nameOf = useNameAmong(list);

  return (
    <>
      <DateTimeHeader />
      <ScreenScroll>
        <PageTitle
          title={t("weekly.title")}
          action={
            <TextLink title={tx("Bibliotheek", "Library", "المكتبة")} onPress={() => router.navigate("/library")} />
          }
        />
        {list.length > 1 && (
          <ChipStrip
            label={tx("Kind", "Child", "الطفل")}
            options={list.map((_, place) => place)}
            value={shown.place}
            onChange={shown.choose}
            title={(place) => nameOf(list[place])}
          />
        )}
        <ShownChild shown={shown} />
        <WeekProgress shown={shown} />
        <WeekBody shown={shown} />
        <AdvisorPlans childId={shown.child.id} />
      </ScreenScroll>
    </>
  );
}
