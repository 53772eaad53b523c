/*
 * Shows the calendar by day, week, month, year or program, with the means to move through it. One
 * planner object from usePlanner holds the chosen day, the view and the open editors, and the
 * parts of the page read and change that same object. The page is mounted only after the prayer
 * settings have been read, since the planner is built from their place and method. The settings
 * sheet is the exception: its visibility is kept in a dialog of the page itself.
 */
import { useLocalSearchParams } from "expo-router";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { AppointmentEditorSheet } from "@/components/planner/appointment-editor";
import { DayDetail } from "@/components/planner/day-detail";
import { MonthView } from "@/components/planner/month-view";
import { PlannerSettings } from "@/components/planner/planner-settings";
import { ProgramEditorSheet } from "@/components/planner/program-editor";
import { ProgramView } from "@/components/planner/program-view";
import { WeekView } from "@/components/planner/week-view";
import { YearView } from "@/components/planner/year-view";
import { COLUMN } from "@/components/ui/column";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Segments } from "@/components/ui/segments";
import { Hint, Text } from "@/components/ui/text";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { ensureCalendarAlarmChannels } from "@/lib/planner/appointment-alarms";
import { gregorianLabel, hijriLabel } from "@/lib/planner/calendar-labels";
import { PLANNER_VIEWS, type Planner, usePlanner } from "@/lib/planner/use-planner";
import type { CalcMethod } from "@/lib/prayer/methods";
import type { PrayerLocation } from "@/lib/prayer/place";
import { usePrayerSettings } from "@/lib/prayer/use-prayer-day";

export default function RoznamaScreen() {
  // The place may be null even after loading, when none was chosen. What has to be awaited is
  // loaded, not the place.
  const { place, method, loaded } = usePrayerSettings();
  // The planner opens on the day that it is at the user's place.
  return <ScreenContainer>{loaded && <PlannerPage place={place} method={method} />}</ScreenContainer>;
}

function PlannerPage({ place, method }: { place: PrayerLocation | null; method: CalcMethod }) {
  const { t, tx } = useTexts();
  // A link can open the calendar on a certain day or view. Both are optional and arrive as text,
  // which is passed on to the planner as it is.
  const route = useLocalSearchParams<{ date?: string; view?: string }>();
  // Call this once for the page and pass the result down. A second call in a child would not be
  // the planner that the other parts use.
  const planner = usePlanner({ place, method, ...route });
  const settings = useDialog();

  // Runs once when the page is mounted. A failure is swallowed, because the calendar can be shown
  // without the alarm channels.
  useEffect(() => {
    ensureCalendarAlarmChannels().catch(() => {});
  }, []);

  // The scroll area has the view as its key, so another view mounts a new one that starts at the
  // top, instead of keeping the old position. The sheets stand outside it and survive that change.
  // Nothing is drawn in the area until the planner has been read.
  return (
    <>
      <ScreenHeader
        title={tx("Kalender", "Calendar", "التقويم")}
        action={
          <Row gap={0}>
            <IconButton glyph="today" label={t("home.today")} onPress={() => planner.select(planner.effectiveToday)} />
            <IconButton
              glyph="settings"
              label={tx("Kalenderinstellingen", "Calendar settings", "إعدادات التقويم")}
              onPress={settings.open}
            />
          </Row>
        }
      />
      <View style={styles.steering}>
        <ViewSwitch planner={planner} />
        <Navigation planner={planner} />
      </View>
      <ScreenScroll key={planner.view}>{planner.isRead && <PresentView planner={planner} />}</ScreenScroll>
      <PlannerSettings visible={settings.visible} onClose={settings.close} prefs={planner.conflictPrefs} />
      <AppointmentEditorSheet editor={planner.appointment} place={place} />
      <ProgramEditorSheet planner={planner} />
    </>
  );
}

/**
 * Each view name that the planner can hold needs an entry here, and each component must manage
 * with the planner as its only property.
 */
const VIEWS = { day: DayDetail, week: WeekView, month: MonthView, year: YearView, program: ProgramView };

function PresentView({ planner }: { planner: Planner }) {
  // The capital letter is needed: JSX takes a lower-case name for a built-in element. The
  // components come from a constant, so a new render of the same view keeps its state.
  const Present = VIEWS[planner.view];
  return <Present planner={planner} />;
}

function ViewSwitch({ planner }: { planner: Planner }) {
  const { tx } = useTexts();
  // The keys must cover PLANNER_VIEWS, which decides the order of the segments. These titles only
  // supply the words.
  const titles = {
    day: tx("Dag", "Day", "يوم"),
    week: tx("Week", "Week", "أسبوع"),
    month: tx("Maand", "Month", "شهر"),
    year: tx("Jaar", "Year", "سنة"),
    program: tx("Programma", "Program", "البرنامج"),
  };
  // The switch keeps no choice of its own. A tap goes to planner.show, and the new value comes
  // back through planner.view.
  return (
    <Segments
      uneven
      label={tx("Weergave", "View", "طريقة العرض")}
      options={PLANNER_VIEWS}
      value={planner.view}
      onChange={planner.show}
      title={(view) => titles[view]}
    />
  );
}

/** What is in sight, by both calendars, between the ways back and on. */
function Navigation({ planner }: { planner: Planner }) {
  // The labels need the numeral system besides the language, because the two are separate
  // settings.
  const { language, numeralSystem, isRTL } = useI18n();
  const { t, tx } = useTexts();
  // shift takes a direction, -1 or 1. The planner itself knows the day and the span that is in
  // sight.
  const { selectedDate, span, shift } = planner;
  // Only the drawings are swapped for a right-to-left language. The first button still goes back
  // with shift(-1), but then with a chevron that points right.
  const [back, on] = isRTL
    ? (["chevron-right", "chevron-left"] as const)
    : (["chevron-left", "chevron-right"] as const);
  return (
    <Row gap={4}>
      <IconButton glyph={back} label={tx("Vorige", "Previous", "السابق")} countsEach onPress={() => shift(-1)} />
      <View style={{ flex: 1 }}>
        <Text strong align="center">
          {hijriLabel(selectedDate, span, language, numeralSystem)}
        </Text>
        <Hint align="center">{gregorianLabel(selectedDate, span, language, numeralSystem)}</Hint>
      </View>
      <IconButton glyph={on} label={t("auth.next")} countsEach onPress={() => shift(1)} />
    </Row>
  );
}

/**
 * Uses the column measure of the other pages, so that the switch and the navigation line up within
 * it.
 */
const styles = StyleSheet.create({
  steering: { ...COLUMN, paddingHorizontal: 12, gap: 4 },
});
