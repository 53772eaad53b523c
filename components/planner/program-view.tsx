/*
 * Draws the programme that returns each week in one of two modes, chosen with the segments on top
 * and kept in planner.programMode. The daily mode resolves the programme for the selected date and
 * merges it with that day's prayers into one timeline; the weekly mode resolves it once per day of
 * the week and draws a card for each. The components declare no state of their own: they read from
 * the planner that is handed down and call it to change something. A tap on a day card changes
 * both the selected date and the mode, and so leads into the daily timeline.
 */
import { StyleSheet, View } from "react-native";
import { Card, useSurface } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { Chevron } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { Segments } from "@/components/ui/segments";
import { Hint, Text } from "@/components/ui/text";
import { MONTHS, WEEKDAYS } from "@/lib/calendar/date-lines";
import { useTexts } from "@/lib/i18n/use-texts";
import { partsOf, weekDatesFor, weekdayOf } from "@/lib/planner/calendar-grid";
import { PLAN_TYPES } from "@/lib/planner/choices";
import {
  buildDailyTimeline,
  clockAt,
  type Prayer,
  programForDay,
  type ResolvedProgramItem,
} from "@/lib/planner/programme";
import { type Planner, PROGRAM_MODES } from "@/lib/planner/use-planner";
import { useMeanings, usePlanColor } from "./colors";
import { ConflictLine } from "./conflict-line";
import { useClockText } from "./use-clock-text";
import { useDayOffsetLabel } from "./use-day-offset-label";

/** What comes back each week, around the prayers. */
export function ProgramView({ planner }: { planner: Planner }) {
  const { tx } = useTexts();
  // Segments asks for a title per option of PROGRAM_MODES, so each mode in that list needs an
  // entry here.
  const titles = { daily: tx("Dagelijks", "Daily", "يومي"), weekly: tx("Wekelijks", "Weekly", "أسبوعي") };
  // Without a place only the muted line is added; both modes are still drawn below it, so they
  // have to cope with a planner that has no location.
  return (
    <>
      <Segments
        label={tx("Programma", "Program", "البرنامج")}
        options={PROGRAM_MODES}
        value={planner.programMode}
        onChange={planner.setProgramMode}
        title={(mode) => titles[mode]}
      />
      {!planner.hasPlace && (
        <Text tone="muted">
          {tx(
            "Stel uw locatie in bij Instellingen om activiteiten rond de gebedstijden te plaatsen.",
            "Set your location in Settings to anchor activities to prayer times.",
            "قم بتعيين موقعك في الإعدادات لترتيب الأنشطة حول أوقات الصلاة.",
          )}
        </Text>
      )}
      {planner.programMode === "daily" ? <DailyProgramme planner={planner} /> : <WeekOverview planner={planner} />}
    </>
  );
}

function DailyProgramme({ planner }: { planner: Planner }) {
  const { tx } = useTexts();
  const { programme, selectedDate, times } = planner;
  // An empty result has two causes, told apart below by the length of the whole programme: with 0
  // items the text invites the user to add a first one, while with, say, 3 items of which none
  // falls on this weekday it says that nothing is planned.
  const resolved = programForDay(programme, weekdayOf(selectedDate), times);

  // The timeline is built even when no activity falls on this day, so that the prayers still get
  // their rows under the message. The add button calls open without an item, whereas a tap on an
  // activity passes the one to edit.
  return (
    <>
      <SectionTitle
        title={tx("Programma van de dag", "Today's program", "برنامج اليوم")}
        action={
          <IconButton
            glyph="add"
            tone="primary"
            label={tx("Activiteit toevoegen", "Add activity", "إضافة نشاط")}
            onPress={() => planner.activity.open()}
          />
        }
      />
      {resolved.length === 0 && (
        <Text tone="muted">
          {programme.length === 0
            ? tx(
                "Nog geen activiteiten. Voeg je eerste activiteit toe.",
                "No activities yet. Add your first activity.",
                "لا توجد أنشطة بعد. أضف نشاطك الأول.",
              )
            : tx("Niets gepland voor deze dag.", "Nothing planned for this day.", "لا شيء مُقرَّر في هذا اليوم.")}
        </Text>
      )}
      <View style={{ gap: 8 }}>
        {buildDailyTimeline(times, resolved).map((entry) =>
          entry.kind === "prayer" ? (
            <PrayerRow key={entry.prayer} prayer={entry.prayer} minutes={entry.minutes} />
          ) : (
            <ActivityRow key={entry.resolved.item.id} resolved={entry.resolved} planner={planner} />
          ),
        )}
      </View>
    </>
  );
}

/**
 * Takes the prayer's time as a number of minutes, which clockAt turns into the hour and minute
 * that the formatter wants. Unlike an activity the row has no press handler.
 */
function PrayerRow({ prayer, minutes }: { prayer: Prayer; minutes: number }) {
  const { t } = useTexts();
  const clock = useClockText();
  const { gold } = useMeanings();
  return (
    <Row style={[styles.prayer, useSurface({ tone: gold })]}>
      <Text strong style={styles.time}>
        {clock(clockAt(minutes))}
      </Text>
      <Glyph name="mosque" size={20} color={gold} />
      <Text strong style={{ flex: 1 }}>
        {t(`prayer.${prayer}`)}
      </Text>
    </Row>
  );
}

/**
 * Works with two layers of one activity: item is what was stored, while hour, minute and dayOffset
 * were resolved for the day on show. The clock shows the resolved time, but a tap opens the stored
 * item, so that editing doesn't start from a time that holds for one day only.
 */
function ActivityRow({ resolved, planner }: { resolved: ResolvedProgramItem; planner: Planner }) {
  const { tx, dig } = useTexts();
  const clock = useClockText();
  const offset = useDayOffsetLabel(resolved.dayOffset);
  const { item, hour, minute } = resolved;
  // The resolved time is tested, together with the anchor, which has to be added by hand because
  // it sits on the item. Date and times must belong to the same day: here both are those of the
  // selected date.
  const collides = planner.collides(planner.selectedDate, { hour, minute, anchor: item.anchor }, planner.times);
  // An item whose type isn't in the list gets the glyph of the first entry; without that fallback,
  // taking glyph from undefined would throw.
  const { glyph } = PLAN_TYPES.find(({ value }) => value === item.type) ?? PLAN_TYPES[0];

  // The duration below uses a ternary because a value of 0 with && would leave a bare 0 inside a
  // View, and React Native accepts text only within a Text.
  return (
    <Card stripe={usePlanColor(item.color)} onPress={() => planner.activity.open(item)} style={styles.activity}>
      <Row align="flex-start">
        <View style={styles.time}>
          <Text strong tone="primary">
            {clock(resolved)}
          </Text>
        </View>
        <View style={{ flex: 1, gap: 2 }}>
          <Row gap={6} align="flex-start">
            <Glyph name={glyph} size={20} tone="muted" style={{ marginTop: 2 }} />
            <Text strong style={{ flex: 1 }}>
              {item.title}
            </Text>
          </Row>
          {offset && <Hint>{offset}</Hint>}
          {item.durationMinutes ? <Hint>{`${dig(item.durationMinutes)} ${tx("min", "min", "دقيقة")}`}</Hint> : null}
          {item.note && <Text size="small">{item.note}</Text>}
          {collides && (
            <ConflictLine title={tx("Botst met gebedstijd", "Collides with prayer time", "يتعارض مع وقت الصلاة")} />
          )}
        </View>
        <Chevron />
      </Row>
    </Card>
  );
}

/**
 * The week is derived from the selected date, so the cards change to other days only when a date
 * in another week is selected.
 */
function WeekOverview({ planner }: { planner: Planner }) {
  const { tx } = useTexts();
  return (
    <>
      <SectionTitle
        title={tx("Week overzicht", "Week overview", "نظرة أسبوعية")}
        hint={tx(
          "Tik op een dag voor het dagprogramma.",
          "Tap a day for its daily program.",
          "اضغط على يوم لعرض برنامجه اليومي.",
        )}
      />
      {weekDatesFor(planner.selectedDate).map((day) => (
        <DayCard key={day} day={day} planner={planner} />
      ))}
    </>
  );
}

function DayCard({ day, planner }: { day: string; planner: Planner }) {
  const { language, tx, dig } = useTexts();
  const { date, month0 } = partsOf(day);
  // Activities anchored to a prayer need the times of this very day, not planner.times, which the
  // daily view pairs with the selected date. The same value goes to programForDay and to collides,
  // so the time shown and its warning rest on the same prayer times.
  const times = planner.timesOn(day);
  const resolved = programForDay(planner.programme, weekdayOf(day), times);

  // Both calls are needed: the daily view reads planner.selectedDate, so changing the mode alone
  // would show the day that was selected before, and selecting alone would only move the highlight
  // to this card.
  function open() {
    planner.select(day);
    planner.setProgramMode("daily");
  }

  // Days are compared as strings, so selectedDate must be written the same way as the dates from
  // weekDatesFor. The month is an index from zero: month0 of 0 picks the first name in MONTHS.
  return (
    <Card chosen={day === planner.selectedDate} onPress={open} style={{ gap: 8 }}>
      <Text strong>{`${WEEKDAYS[language][weekdayOf(day)]} · ${dig(date)} ${MONTHS[language][month0]}`}</Text>
      {resolved.length === 0 && <Hint>{tx("Geen activiteiten", "No activities", "لا نشاطات")}</Hint>}
      {resolved.map((each) => (
        <ShortRow
          key={each.item.id}
          resolved={each}
          collides={planner.collides(day, { ...each, anchor: each.item.anchor }, times)}
        />
      ))}
    </Card>
  );
}

/**
 * Gets collides ready-made, since the test needs the day and its prayer times, which DayCard has
 * and this row doesn't. A long title is cut to one line, and the warning glyph carries a label
 * because no words stand beside it as they do in the daily view.
 */
function ShortRow({ resolved, collides }: { resolved: ResolvedProgramItem; collides: boolean }) {
  const { tx } = useTexts();
  const clock = useClockText();
  const { warning } = useMeanings();
  const offset = useDayOffsetLabel(resolved.dayOffset);
  return (
    <Row gap={8}>
      <Text size="small" strong tone="primary">
        {clock(resolved)}
      </Text>
      {offset && <Hint>{offset}</Hint>}
      <Text size="small" numberOfLines={1} style={{ flex: 1 }}>
        {resolved.item.title}
      </Text>
      {collides && (
        <Glyph
          name="warning"
          size={18}
          color={warning.words}
          label={tx("Botst met gebedstijd", "Collides with prayer time", "يتعارض مع وقت الصلاة")}
        />
      )}
    </Row>
  );
}

/**
 * The time style is shared by prayer and activity rows, and both have the same side padding, so
 * the clock times form one column. Its width is a minimum: longer or enlarged text can still push
 * it wider.
 */
const styles = StyleSheet.create({
  prayer: { minHeight: 48, paddingHorizontal: 14, borderRadius: 14, borderWidth: 1 },
  activity: { paddingVertical: 10, paddingHorizontal: 14 },
  time: { minWidth: 46 },
});
