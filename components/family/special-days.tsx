/*
 * Tells parents what is special about today and which notable days are coming. TodayForParents
 * turns today's date into a Hijri month and day, looks up what falls on it and gives each result a
 * card that can be unfolded. ComingDays asks for the upcoming events and lists them as short rows.
 * Both take excused days into account, look up fasting marks in the same table, end with a
 * CalculatedDate for the days shown, and render nothing when there is nothing to tell.
 */
import { StyleSheet, View } from "react-native";
import { CalculatedDate } from "@/components/calendar/calculated-date";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { addDays, noonOf } from "@/lib/calendar/dates";
import { gregorianToHijri } from "@/lib/calendar/hijri";
import { useToday } from "@/lib/calendar/use-today";
import { useI18n } from "@/lib/i18n/i18n-provider";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { useExcusedDays } from "@/lib/prayer/use-excused-days";
import { getUpcomingEvents, type UpcomingEvent } from "@/lib/special-days/coming-days";
import { type Fasting, getParentDayInfo, type ParentDayInfo } from "@/lib/special-days/parent-days";

/**
 * The Record type makes the compiler ask for an entry here as soon as Fasting gains a value. The
 * cards of today use the title and tone, the rows of coming days the sign and tone.
 */
const FASTING: Record<Fasting, { title: Texts; tone: "error" | "success" | "primary"; sign: string }> = {
  prohibited: { title: ["Vasten haraam", "Fasting prohibited", "الصيام حرام"], tone: "error", sign: "⛔" },
  recommended: { title: ["Vasten soennah", "Fasting sunnah", "الصيام سنة"], tone: "success", sign: "✓" },
  obligatory: { title: ["Vasten verplicht", "Fasting obligatory", "الصيام واجب"], tone: "primary", sign: "●" },
};

/** What makes today special; an ordinary day has no card. */
export function TodayForParents() {
  const { t, language } = useTexts();
  const date = useToday();
  // The hook returns a function that judges a single date, so it is called once here and its
  // result is applied to today.
  const isExcused = useExcusedDays()(date);
  // The Hijri conversion and the weekday below both start from this one value, so they can't
  // disagree about the day.
  const today = noonOf(date);
  const { month, day } = gregorianToHijri(today);
  // The weekday matters beside the Hijri date; getDay counts from 0 for Sunday to 6 for Saturday.
  const days = getParentDayInfo(month, day, today.getDay(), language, isExcused);
  if (days.length === 0) return null;
  return (
    <>
      <SectionTitle title={`📅 ${t("family.today_parents")}`} />
      {days.map((info) => (
        <DayDetailCard key={info.name} info={info} />
      ))}
      <CalculatedDate days={[date]} />
    </>
  );
}

function DayDetailCard({ info }: { info: ParentDayInfo }) {
  const { tx } = useTexts();
  const { name, reward, reason, evidence, fasting, preparation, parentAction } = info;
  // Stays undefined on a day without a fasting rule, and the card then has neither badge nor
  // stripe.
  const mark = fasting && FASTING[fasting];
  return (
    <ExpandableSection
      title={name}
      hint={reward}
      badge={mark && <StatusBadge title={tx(...mark.title)} tone={mark.tone} />}
      stripe={mark?.tone}
    >
      <Fact label={tx("Waarom bijzonder:", "Why special:", "لماذا مميز:")} text={reason} />
      <Fact label={tx("Bewijs:", "Evidence:", "الدليل:")} text={evidence} italic />
      {preparation && <Fact label={tx("Voorbereiding:", "Preparation:", "التحضير:")} text={preparation} />}
      {parentAction && (
        <Fact label={tx("Actie voor ouders:", "Action for parents:", "إجراء للوالدين:")} text={parentAction} />
      )}
    </ExpandableSection>
  );
}

/**
 * The slant is asked for by the caller but applied only outside right-to-left languages.
 */
function Fact({ label, text, italic = false }: { label: string; text: string; italic?: boolean }) {
  const { isRTL } = useTexts();
  return (
    <View style={styles.fact}>
      <Text size="small" strong tone="primary">
        {label}
      </Text>
      {/* Arabic letters have no slanted form. */}
      <Text style={italic && !isRTL && styles.italic}>{text}</Text>
    </View>
  );
}

/** The notable days of the next ten. */
export function ComingDays() {
  const { tx, language } = useTexts();
  const { numeralSystem } = useI18n();
  const today = useToday();
  // Here the excused-days function itself is passed on, not its answer for one date, since the
  // list spans several days. The hook call sits among the arguments but still runs on every
  // render, ahead of the early return.
  const events = getUpcomingEvents(noonOf(today), language, numeralSystem, useExcusedDays());
  if (events.length === 0) return null;
  // The number of events, not of days: two events on one day count as 2.
  const count = events.length;
  return (
    <ExpandableSection
      startsOpen
      glyph="date-range"
      title={tx(`Komende 10 dagen (${count})`, `Next 10 days (${count})`, `الأيام العشر القادمة (${count})`)}
    >
      {events.map((event) => (
        <EventRow key={`${event.daysUntil} ${event.name}`} event={event} />
      ))}
      <CalculatedDate days={events.map(({ daysUntil }) => addDays(today, daysUntil))} />
    </ExpandableSection>
  );
}

/**
 * Unlike the card of today this row can't be unfolded, so the preparation stands in it directly
 * and the fasting rule shrinks to a sign after the name.
 */
function EventRow({ event }: { event: UpcomingEvent }) {
  const { isRTL } = useTexts();
  const { daysUntil, dayLabel, name, fasting, preparation } = event;
  const mark = fasting && FASTING[fasting];
  return (
    <Row align="flex-start">
      <Text strong tone="primary" style={styles.days}>{`+${daysUntil}`}</Text>
      <View style={styles.words}>
        <Text strong>
          {name}
          {mark && <Text tone={mark.tone}>{` ${mark.sign}`}</Text>}
        </Text>
        <Hint>{dayLabel}</Hint>
        {preparation && (
          <Text size="small" style={!isRTL && styles.italic}>
            {preparation}
          </Text>
        )}
      </View>
    </Row>
  );
}

/**
 * The fixed width of the "+3" column makes the names line up below each other, whatever the number
 * of digits.
 */
const styles = StyleSheet.create({
  fact: { gap: 2 },
  italic: { fontStyle: "italic" },
  days: { width: 36 },
  words: { flex: 1, gap: 2 },
});
