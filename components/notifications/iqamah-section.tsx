import { Fragment } from "react";
import { PermissionButton } from "@/components/permissions/permission-button";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { StepperRow } from "@/components/ui/stepper";
import { SwitchRow } from "@/components/ui/switch-row";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import {
  type IqamahSilencePrefs,
  iqamahSilencePrefs,
  LONGEST_SILENCE_MINUTES,
  SILENCED_PRAYERS,
  scheduleIqamahSilence,
} from "@/lib/notifications/iqamah-silence";
import { type Planning, usePlannedPreferences } from "@/lib/notifier/use-planning";
import { usePermissions } from "@/lib/permissions/use-permissions";
import { giveHaptic } from "@/platform/haptics";

type Chosen = { chosen: IqamahSilencePrefs; change: (changes: Partial<IqamahSilencePrefs>) => void };

export function IqamahSection({ planning }: { planning: Planning }) {
  const { tx } = useTexts();
  const [chosen, change] = usePlannedPreferences(iqamahSilencePrefs, scheduleIqamahSilence, planning);

  const turn = async (enabled: boolean) => {
    await change({ enabled }, { asks: enabled });
    giveHaptic("light");
  };
  return (
    <ExpandableSection
      glyph="do-not-disturb-on"
      title={tx("Automatisch stil bij iqamah", "Iqamah Auto-Silence", "الإسكات التلقائي عند الإقامة")}
    >
      <Hint>
        {tx(
          "Dempt uw telefoon automatisch bij de iqamah en herstelt het geluid na de ingestelde tijd.",
          "Automatically silences your phone at Iqamah time and restores it after the set duration.",
          "يُسكت هاتفك تلقائيًا عند الإقامة ويعيد الصوت بعد المدة المحددة.",
        )}
      </Hint>
      <SwitchRow
        title={tx("Stil bij iqamah inschakelen", "Enable Iqamah Silence", "تفعيل الإسكات عند الإقامة")}
        value={chosen.enabled}
        onChange={turn}
      />
      {chosen.enabled && (
        <>
          <MissingRights />
          <Lengths chosen={chosen} change={change} />
          <Prayers chosen={chosen} change={change} />
          <Jumuah chosen={chosen} change={change} />
        </>
      )}
    </ExpandableSection>
  );
}

/** Without these the phone keeps ringing, or falls silent only while the app is open. */
function MissingRights() {
  const { rows, change } = usePermissions();
  const missing = rows?.filter(({ id, status }) => (id === "dnd" || id === "exact_alarm") && status === "denied");
  return missing?.map((row) => <PermissionButton key={row.id} permission={row} onPress={() => change(row)} />);
}

function Lengths({ chosen, change }: Chosen) {
  const { tx } = useTexts();
  return (
    <>
      <StepperRow
        label={tx(
          "Stilte na de adhan (minuten)",
          "Start silence after Adhan (minutes)",
          "بدء الإسكات بعد الأذان (دقائق)",
        )}
        value={chosen.minutesAfterAdhan}
        max={60}
        onChange={(minutesAfterAdhan) => change({ minutesAfterAdhan })}
      />
      <StepperRow
        label={tx("Standaardduur (minuten)", "Default duration (minutes)", "المدة الافتراضية (دقائق)")}
        value={chosen.silenceDurationMinutes}
        min={1}
        max={60}
        onChange={(silenceDurationMinutes) => change({ silenceDurationMinutes })}
      />
    </>
  );
}

function Prayers({ chosen, change }: Chosen) {
  const { t, tx } = useTexts();
  const { prayers, perPrayerDuration, silenceDurationMinutes } = chosen;
  return (
    <>
      <Text strong tone="muted">
        {tx("Gebeden en de duur van elk", "Prayers & each duration", "الصلوات ومدة كل منها")}
      </Text>
      {SILENCED_PRAYERS.map((prayer) => (
        <Fragment key={prayer}>
          <SwitchRow
            title={t(`prayer.${prayer}`)}
            value={prayers[prayer]}
            onChange={(isSilent) => change({ prayers: { ...prayers, [prayer]: isSilent } })}
          />
          {prayers[prayer] && (
            <StepperRow
              label={tx("Stilte (min)", "Silence (min)", "الإسكات (د)")}
              value={perPrayerDuration[prayer] ?? silenceDurationMinutes}
              min={1}
              max={60}
              onChange={(minutes) => change({ perPrayerDuration: { ...perPrayerDuration, [prayer]: minutes } })}
            />
          )}
        </Fragment>
      ))}
    </>
  );
}

function Jumuah({ chosen: { jumuah }, change }: Chosen) {
  const { tx } = useTexts();
  return (
    <>
      <SwitchRow
        title={tx("Eigen tijd voor Joemoea", "Special Jumu'ah time", "وقت خاص للجمعة")}
        value={jumuah.enabled}
        onChange={(enabled) => change({ jumuah: { ...jumuah, enabled } })}
      />
      {jumuah.enabled && (
        <StepperRow
          label={tx("Stilte bij Joemoea (min)", "Jumu'ah silence (min)", "الإسكات للجمعة (د)")}
          hint={tx(
            "Op vrijdag geldt voor dhuhr deze duur (khutbah en gebed).",
            "On Fridays, Dhuhr uses this duration instead (khutbah + prayer).",
            "يوم الجمعة تُستخدم هذه المدة للظهر (الخطبة والصلاة).",
          )}
          value={jumuah.durationMinutes}
          min={1}
          max={LONGEST_SILENCE_MINUTES}
          onChange={(durationMinutes) => change({ jumuah: { ...jumuah, durationMinutes } })}
        />
      )}
    </>
  );
}
