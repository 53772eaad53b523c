/*
 * Shows the family's open issues child by child, and the resolved ones together below them.
 * Children and issues are read from the app state, and nothing here changes them. Two checks come
 * first: while loading, or without a finished onboarding, there is a loading notice, and without a
 * finished parent profile a card that leads to that form. After that the one list of issues is
 * split by its resolved flag between ChildTreatments and SolvedIssues.
 */
import { router } from "expo-router";
import { DateTimeHeader } from "@/components/calendar/date-time-header";
import { ChildTreatments } from "@/components/plans/child-treatments";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { RowCard } from "@/components/ui/list-row";
import { EmptyNotice, LoadingNotice } from "@/components/ui/notices";
import { PageTitle } from "@/components/ui/page-title";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SectionTitle } from "@/components/ui/section-title";
import { StatusBadge } from "@/components/ui/status-badge";
import { Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild } from "@/lib/app-state/child-ids";
import { isOnboardingDone } from "@/lib/app-state/completeness";
import type { Child, ChildIssue } from "@/lib/app-state/types";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * The longest description shown whole, in the units that length and slice count in. One of 80
 * stays as it is; one of 81 is cut to its first 80 and gets three dots.
 */
const LONGEST = 80;

export default function TreatmentsScreen() {
  const { state, loading } = useAppState();
  const { t } = useTexts();
  const { children, issues } = state;
  // Without the first run's answers the gate leads elsewhere.
  const isWaiting = loading || !isOnboardingDone(state);
  // Waiting is looked at before the profile. While the state is still loading, its
  // parentProfileCompleted says nothing yet, and a parent who filled in the profile long ago would
  // be asked for it again.
  if (isWaiting || !state.parentProfileCompleted) {
    return <ScreenContainer>{isWaiting ? <LoadingNotice /> : <FillProfileFirst />}</ScreenContainer>;
  }

  return (
    <ScreenContainer>
      <DateTimeHeader />
      <ScreenScroll>
        <PageTitle title={t("treatments.title")} hint={t("treatments.subtitle")} />
        <ArticlesCard />
        {children.map((child) => (
          <ChildTreatments
            key={child.id}
            child={child}
            issues={issues.filter(({ childId, resolved }) => childId === child.id && !resolved)}
          />
        ))}
        <SolvedIssues issues={issues.filter(({ resolved }) => resolved)} family={children} />
        {children.length === 0 && <EmptyNotice glyph="child-care" title={t("treatments.no_children")} />}
      </ScreenScroll>
    </ScreenContainer>
  );
}

/**
 * Takes the place of the whole page, date header included, until parentProfileCompleted is set.
 */
function FillProfileFirst() {
  const { t } = useTexts();
  return (
    <ScreenScroll centered>
      <Card>
        <Text size="heading">{t("treatments.fill_profile")}</Text>
        <Text>{t("treatments.fill_profile_desc")}</Text>
        <Button title={t("treatments.go_profile")} onPress={() => router.navigate("/onboarding/parent-profile")} />
      </Card>
    </ScreenScroll>
  );
}

/**
 * Leads to the general content screen, which learns from the section parameter that it is to show
 * "treatments".
 */
function ArticlesCard() {
  const { tx } = useTexts();
  return (
    <RowCard
      emoji="📝"
      title={tx("Artikelen & Tips", "Articles & Tips", "مقالات ونصائح")}
      hint={tx(
        "Bekijk content over behandelingen",
        "View content related to treatments",
        "اطلع على المحتوى المتعلق بالعلاجات",
      )}
      onPress={() => router.navigate({ pathname: "/content/[section]", params: { section: "treatments" } })}
    />
  );
}

/**
 * Expects issues that are resolved already, as it marks them so without looking at the flag. The
 * family is there for the names: an issue whose child isn't found still shows, with the name left
 * blank.
 */
function SolvedIssues({ issues, family }: { issues: ChildIssue[]; family: Child[] }) {
  const { t, dig } = useTexts();
  // Without this a family with nothing resolved would see a bare heading with a zero behind it.
  if (issues.length === 0) return null;
  return (
    <>
      <SectionTitle title={`${t("treatments.resolved_section")} (${dig(issues.length)})`} />
      {issues.map(({ id, childId, description }) => (
        <Card key={id} style={{ gap: 8 }}>
          <Row wrap gap={8}>
            <StatusBadge title={t("treatments.resolved")} tone="success" glyph="check" />
            <Text strong>{findChild(family, childId)?.name}</Text>
          </Row>
          <Text tone="muted">{description.length > LONGEST ? `${description.slice(0, LONGEST)}...` : description}</Text>
        </Card>
      ))}
    </>
  );
}
