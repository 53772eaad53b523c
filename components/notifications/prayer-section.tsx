import { ExpandableSection } from "@/components/ui/expandable-section";
import { ListRow } from "@/components/ui/list-row";
import { StepperRow } from "@/components/ui/stepper";
import { SwitchRow } from "@/components/ui/switch-row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { scheduleImanNotifications } from "@/lib/notifications/faith-reminders";
import {
  MAX_MINUTES_BEFORE,
  MIN_MINUTES_BEFORE,
  notificationPrefs,
  scheduleAllNotifications,
} from "@/lib/notifications/prayer-reminders";
import { type Planning, type Scheduler, usePlannedPreferences } from "@/lib/notifier/use-planning";
import { PRAYER_KEYS } from "@/lib/prayer/times";
import { Locked } from "./locked";

/** The reminder before dhuhr follows its call, wherever that moves. */
const planCalls: Scheduler = async (language) => {
  await scheduleAllNotifications(language);
  await scheduleImanNotifications(language);
};

export function PrayerSection({ planning }: { planning: Planning }) {
  const { t, tx, dig } = useTexts();
  const [chosen, change] = usePlannedPreferences(notificationPrefs, planCalls, planning);
  const { prayers, adhkaar, minutesBefore } = chosen;

  return (
    <ExpandableSection
      startsOpen
      glyph="access-time"
      title={tx("Gebedsmeldingen", "Prayer Notifications", "إشعارات الصلاة")}
    >
      <Text strong tone="muted">
        {t("notif.prayers_section")}
      </Text>
      {PRAYER_KEYS.map((prayer) =>
        prayer === "sunrise" ? (
          <SwitchRow
            key={prayer}
            title={t("prayer.sunrise")}
            value={prayers.sunrise}
            onChange={(sunrise) => change({ prayers: { ...prayers, sunrise } })}
          />
        ) : (
          <ListRow key={prayer} title={t(`prayer.${prayer}`)} trailing={<Locked />} />
        ),
      )}
      <StepperRow
        label={t("notif.minutes_before")}
        value={minutesBefore}
        min={MIN_MINUTES_BEFORE}
        max={MAX_MINUTES_BEFORE}
        title={`${dig(minutesBefore)} ${t("ui.min")}`}
        onChange={(minutes) => change({ minutesBefore: minutes })}
      />
      <Text strong tone="muted">
        {t("notif.adhkaar_section")}
      </Text>
      <SwitchRow
        glyph="wb-sunny"
        title={t("notif.morning_adhkaar")}
        value={adhkaar.morning}
        onChange={(morning) => change({ adhkaar: { ...adhkaar, morning } })}
      />
      <SwitchRow
        glyph="nights-stay"
        title={t("notif.evening_adhkaar")}
        value={adhkaar.evening}
        onChange={(evening) => change({ adhkaar: { ...adhkaar, evening } })}
      />
    </ExpandableSection>
  );
}
