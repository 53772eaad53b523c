/*
 * Lists the children held in the app's state, oldest first, with a link to each child's page and a
 * button to the page that monitors it. Nothing is fetched here: name, gender and age are derived
 * from the child's record, and the age also from the clock. A call for help is handed to its own
 * component at the foot of the card.
 */
import { router } from "expo-router";
import { StyleSheet } from "react-native";
import { CallForHelp } from "@/components/child-monitor/call-for-help";
import { Card } from "@/components/ui/card";
import { IconButton } from "@/components/ui/icon-button";
import { Chevron, IconTile } from "@/components/ui/list-row";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { StatusBadge } from "@/components/ui/status-badge";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import { DAY_MS } from "@/constants/time";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { useClock } from "@/lib/calendar/use-now";
import { oldestFirst } from "@/lib/children/order";
import { childRoutes, monitorRoute } from "@/lib/children/routes";
import { useTexts } from "@/lib/i18n/use-texts";

/** The family's children, with the way to each and to what it does on its own account. */
export function OwnChildren() {
  const { tx } = useTexts();
  const { children } = useAppState().state;
  // The number is the child's place in the sorted list, counted from 1, and serves children
  // without a name. Adding an older child therefore moves the numbers of the younger ones.
  return (
    <>
      <SectionTitle capitals title={tx("Mijn kinderen", "My Children", "أبنائي")} />
      {oldestFirst(children).map((child, index) => (
        <ChildCard key={child.id} child={child} number={index + 1} />
      ))}
      {children.length === 0 && (
        <EmptyNotice
          glyph="child-care"
          title={tx(
            "Voeg kinderen toe via het tabblad 'Kinderen'",
            "Add children via the 'Children' tab",
            "أضف أبناءك من تبويب 'الأبناء'",
          )}
        />
      )}
    </>
  );
}

/**
 * The average length with leap days spread out, so an age is a quotient of elapsed time, not a
 * comparison of calendar dates.
 */
const YEAR_MS = 365.25 * DAY_MS;
/**
 * Born 2020-01-01 and seen on 2026-03-05, about 2255 days have passed; divided by 365.25 that is
 * 6.17, so 6. A birth date in the future gives 0 instead of a negative age. An empty date gives
 * NaN, which the card never shows because it leaves the age out.
 */
const ageInYears = (birthDate: string, now: Date) =>
  Math.max(0, Math.floor((now.getTime() - Date.parse(birthDate)) / YEAR_MS));

function ChildCard({ child, number }: { child: Child; number: number }) {
  const { t, tx, dig } = useTexts();
  const years = useClock((now) => ageInYears(child.birthDate, now));
  // A nameless second child is called "Child 2", with the digits passed through `dig`.
  const name = child.name || `${tx("Kind", "Child", "طفل")} ${dig(number)}`;
  // Whatever isn't "meisje" becomes "Boy", the empty string included; the badge below is left out
  // for an empty gender, so that case isn't seen.
  const gender = child.gender === "meisje" ? tx("Meisje", "Girl", "بنت") : tx("Jongen", "Boy", "ولد");

  return (
    <Card style={styles.card}>
      <Row gap={4}>
        <Tappable role="link" onPress={() => router.navigate(childRoutes.detail(child.id))} style={{ flex: 1 }}>
          <Row>
            <IconTile glyph="face" />
            <Words style={styles.words}>
              <Text strong>{name}</Text>
              <Row gap={8} wrap>
                {child.gender !== "" && <StatusBadge title={gender} />}
                {child.birthDate !== "" && <Hint>{`${dig(years)} ${t("family.age")}`}</Hint>}
              </Row>
            </Words>
            <Chevron />
          </Row>
        </Tappable>
        <IconButton
          label={`${tx("Volgen", "Monitor", "المتابعة")}: ${name}`}
          glyph="monitor-heart"
          tone="primary"
          onPress={() => router.navigate(monitorRoute(child))}
        />
      </Row>
      <CallForHelp child={child} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 12 },
  words: { flex: 1, gap: 4 },
});
