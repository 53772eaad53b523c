/*
 * Shows the planner's settings in a bottom sheet, in two parts that keep their values differently.
 * AlarmSound reads the sound from the store itself and plans the reminders again after a change.
 * PrayerWarnings shows the prefs it is given and sends changes to prayerConflictPrefs. Neither
 * keeps a draft, so closing the sheet has nothing to save or undo.
 */
import { BottomSheet } from "@/components/ui/bottom-sheet";
import { CheckMark } from "@/components/ui/check-mark";
import { LabelledField } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { StepperRow } from "@/components/ui/stepper";
import { SwitchRow } from "@/components/ui/switch-row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import {
  CALENDAR_SOUND_KEY,
  CALENDAR_SOUND_OPTIONS,
  parseCalendarSound,
  rescheduleEventReminders,
  saveCalendarSound,
} from "@/lib/planner/appointment-alarms";
import { type PrayerConflictPrefs, prayerConflictPrefs } from "@/lib/planner/prayer-conflicts";
import { useStored } from "@/lib/store/use-stored";

/**
 * The switches and steppers show prefs as passed in, so they move once the caller hands down the
 * changed ones.
 */
type Props = { visible: boolean; onClose: () => void; prefs: PrayerConflictPrefs };

/** How appointments sound, and of which prayers the planner warns. Every change holds at once. */
export function PlannerSettings({ visible, onClose, prefs }: Props) {
  const { tx } = useTexts();
  return (
    <BottomSheet
      visible={visible}
      onClose={onClose}
      title={tx("Kalenderinstellingen", "Calendar settings", "إعدادات التقويم")}
    >
      <AlarmSound />
      <PrayerWarnings prefs={prefs} />
    </BottomSheet>
  );
}

function AlarmSound() {
  const { language, tx } = useTexts();
  // Compared with the id of each option below; an id that matches none would leave every radio
  // empty.
  const sound = useStored(CALENDAR_SOUND_KEY, parseCalendarSound);
  const label = tx("Alarmgeluid afspraak", "Appointment alarm sound", "صوت منبّه الموعد");

  // The order matters: rescheduling is given the language but not the sound, so the new choice has
  // to be stored first. When rescheduling fails, that is swallowed and the choice stays saved.
  async function choose(id: string) {
    await saveCalendarSound(id);
    await rescheduleEventReminders(language).catch(() => {});
  }

  return (
    <LabelledField label={label}>
      <Hint>
        {tx(
          "De herinnering verschijnt schermvullend en klinkt tot je hem sluit.",
          "The reminder appears full-screen and rings until you dismiss it.",
          "يظهر التنبيه بملء الشاشة ويرنّ حتى تُغلقه.",
        )}
      </Hint>
      {CALENDAR_SOUND_OPTIONS.map(({ id, nameNl, nameEn, nameAr }) => (
        <Tappable key={id} role="radio" aria-checked={id === sound} onPress={() => choose(id)}>
          <Row>
            <CheckMark shape="radio" checked={id === sound} />
            <Text style={{ flex: 1 }}>{tx(nameNl, nameEn, nameAr)}</Text>
          </Row>
        </Tappable>
      ))}
    </LabelledField>
  );
}

/**
 * Each control sends just its own field, such as { enabled: false }, and leaves joining it with
 * the other prefs to prayerConflictPrefs.
 */
function PrayerWarnings({ prefs }: Pick<Props, "prefs">) {
  const { tx } = useTexts();
  // What can't be kept holds no longer than it shows.
  const change = (changes: Partial<PrayerConflictPrefs>) => prayerConflictPrefs.change(changes).catch(() => {});
  // A stepper shows only while its switch is on. Switching off sends no minutes, so the length of
  // the window isn't part of that change. The Friday block has a switch of its own and can be set
  // while the daily warnings are off. Both ranges come out evenly in their steps: 5 to 60 by 5,
  // and 30 to 180 by 15, which is ten steps from end to end.
  return (
    <>
      <SectionTitle title={tx("Gebedstijden", "Prayer times", "أوقات الصلاة")} />
      <SwitchRow
        title={tx("Waarschuwen bij gebedstijd", "Warn at prayer time", "التنبيه عند وقت الصلاة")}
        value={prefs.enabled}
        onChange={(enabled) => change({ enabled })}
      />
      {prefs.enabled && (
        <StepperRow
          label={tx("Gebedsvenster (min)", "Prayer window (min)", "نافذة الصلاة (دقائق)")}
          value={prefs.dailyWindowMinutes}
          onChange={(dailyWindowMinutes) => change({ dailyWindowMinutes })}
          min={5}
          max={60}
          step={5}
        />
      )}
      <SwitchRow
        title={tx(
          "Afspraken blokkeren tijdens Jumu'ah",
          "Block appointments during Jumu'ah",
          "منع المواعيد وقت الجمعة",
        )}
        value={prefs.blockJumuah}
        onChange={(blockJumuah) => change({ blockJumuah })}
      />
      {prefs.blockJumuah && (
        <StepperRow
          label={tx("Jumu'ah-venster (min)", "Jumu'ah window (min)", "نافذة الجمعة (دقائق)")}
          value={prefs.jumuahWindowMinutes}
          onChange={(jumuahWindowMinutes) => change({ jumuahWindowMinutes })}
          min={30}
          max={180}
          step={15}
        />
      )}
    </>
  );
}
