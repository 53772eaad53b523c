import { StyleSheet, View } from "react-native";
import { CalculatedDate } from "@/components/calendar/calculated-date";
import { Card } from "@/components/ui/card";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { Hint, Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { WEEKDAYS } from "@/lib/calendar/date-lines";
import { noonOf } from "@/lib/calendar/dates";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { weekdayOf } from "@/lib/planner/calendar-grid";
import { gregorianLabel, hijriLabel } from "@/lib/planner/calendar-labels";
import { occasionsToShow } from "@/lib/planner/day-occasions";
import { PRAYERS } from "@/lib/planner/programme";
import type { Planner } from "@/lib/planner/use-planner";
import { AppointmentRow } from "./appointment-row";
import { OccasionCard } from "./occasion-card";

/** All of a day: its dates, prayers, occasions and appointments. */
export function DayDetail({ planner }: { planner: Planner }) {
  const { tx } = useTexts();
  return (
    <>
      <DayTitle day={planner.selectedDate} />
      <PrayerTimesCard times={planner.times} />
      <Occasions day={planner.selectedDate} isExcused={planner.isExcused(planner.selectedDate)} />
      <CalculatedDate days={[planner.selectedDate]} />
      <SectionTitle
        title={tx("Mijn afspraken", "My appointments", "مواعيدي")}
        action={
          <IconButton
            glyph="add"
            tone="primary"
            label={tx("Afspraak toevoegen", "Add appointment", "إضافة موعد")}
            onPress={() => planner.appointment.open()}
          />
        }
      />
      {planner.dayEvents.length === 0 && (
        <Text tone="muted">
          {tx("Geen afspraken op deze dag", "No appointments on this day", "لا توجد مواعيد في هذا اليوم")}
        </Text>
      )}
      {planner.dayEvents.map((event) => (
        <AppointmentRow key={event.id} event={event} editor={planner.appointment} />
      ))}
    </>
  );
}

function DayTitle({ day }: { day: string }) {
  const { language, numeralSystem } = useI18n();
  return (
    <View style={{ gap: 2 }}>
      <Text tone="muted" align="center">
        {WEEKDAYS[language][weekdayOf(day)]}
      </Text>
      <Text size="title" align="center">
        {hijriLabel(day, "day", language, numeralSystem)}
      </Text>
      <Hint align="center">{gregorianLabel(day, "day", language, numeralSystem)}</Hint>
    </View>
  );
}

function PrayerTimesCard({ times }: Pick<Planner, "times">) {
  const { t, tx, dig } = useTexts();
  return (
    <Card style={{ gap: 8 }}>
      <Hint strong>{tx("Gebedstijden", "Prayer times", "أوقات الصلاة")}</Hint>
      {times ? (
        <Row wrap gap={4} style={{ justifyContent: "space-between" }}>
          {PRAYERS.map((prayer) => (
            <View key={prayer} style={styles.prayer}>
              <Text align="center" tone="muted" style={styles.name}>
                {t(`prayer.${prayer}`)}
              </Text>
              <Text strong align="center">
                {dig(times[prayer])}
              </Text>
            </View>
          ))}
        </Row>
      ) : (
        <Text tone="muted">{t("prayer.no_location")}</Text>
      )}
    </Card>
  );
}

function Occasions({ day, isExcused }: { day: string; isExcused: boolean }) {
  const { t } = useTexts();
  const { children } = useAppState().state;
  const occasions = occasionsToShow(noonOf(day), isExcused, children.length > 0);
  if (occasions.length === 0) {
    return (
      <Card style={{ gap: 4 }}>
        <Text size="heading">{t("home.no_special_today")}</Text>
        <Text tone="muted">{t("home.regular_day")}</Text>
      </Card>
    );
  }
  const ofKind = (kind: string) => occasions.filter((occasion) => occasion.kind === kind);
  return [...ofKind("fadila"), ...ofKind("bidah")].map((occasion) => (
    <OccasionCard key={occasion.id} occasion={occasion} />
  ));
}

const styles = StyleSheet.create({
  prayer: { flexGrow: 1 },
  name: { fontSize: 13, lineHeight: 18 },
});
