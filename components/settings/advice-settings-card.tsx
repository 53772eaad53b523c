/*
 * Gathers the settings for personal advice: the animation, the daily advice and its hour, the
 * suggestion for the spouse, the advice widget, the weekly goals and a link to the saved advice.
 * The three reminders work alike: usePlannedPreferences joins their stored preferences to the
 * function that schedules them, and returns the current values with a function to change them. The
 * planning object comes in from outside and is handed down to all three. The animation and widget
 * switches read their flags straight from the store.
 */
import { router } from "expo-router";
import { useState } from "react";
import { BackLine } from "@/components/ui/back-line";
import { ChoiceRow } from "@/components/ui/choice-row";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Chevron, ListRow } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { SwitchRow } from "@/components/ui/switch-row";
import { Hint, Text } from "@/components/ui/text";
import { useFavorites } from "@/lib/advice/favorites";
import { twoDigits } from "@/lib/calendar/dates";
import { useTexts } from "@/lib/i18n/use-texts";
import {
  ADVICE_ANIMATION_KEY,
  ADVICE_WIDGET_KEY,
  parseFlag,
  saveAnimationEnabled,
  saveWidgetEnabled,
} from "@/lib/notifications/advice-store";
import {
  type DailyReminderPrefs,
  dailyAdvicePrefs,
  scheduleDailyAdviceNotification,
  scheduleSpouseAdviceNotification,
  showAdviceWidget,
  spouseAdvicePrefs,
} from "@/lib/notifications/daily-reminders";
import { type Planning, renew, usePlannedPreferences } from "@/lib/notifier/use-planning";
import { useStored } from "@/lib/store/use-stored";
import { scheduleWeeklyGoalsNotification, weeklyGoalsPrefs } from "@/lib/weekly/weekly-reminders";
import { ClockFields } from "./clock-fields";

/**
 * Both ends are included, hence the + 1: range(18, 22) has length 5 and gives 18, 19, 20, 21, 22.
 * The first number may not exceed the second by more than one, as a negative length would throw.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, step) => from + step);

/**
 * These hours limit what can be picked here, not what may be stored: a stored hour outside the
 * list simply matches none of the options.
 */
const ADVICE_HOURS = range(5, 20);
const SPOUSE_HOURS = range(18, 22);

type Props = { planning: Planning };

export function AdviceSettingsCard({ planning }: Props) {
  const { tx } = useTexts();
  return (
    <ExpandableSection glyph="auto-awesome" title={tx("Persoonlijk Advies", "Personal Advice", "النصيحة الشخصية")}>
      <PersonalAdviceSettings planning={planning} />
    </ExpandableSection>
  );
}

function PersonalAdviceSettings({ planning }: Props) {
  const { tx } = useTexts();
  // Changes are partial: a switch sends only enabled, the hour choice only hour and minute. This
  // hook and the state below must stay above the early return, since React needs the same hooks in
  // the same order on each render.
  const [advice, changeAdvice] = usePlannedPreferences(dailyAdvicePrefs, scheduleDailyAdviceNotification, planning);
  const [isChoosing, setChoosing] = useState(false);

  // While an hour is being chosen, the choice takes the place of all the other settings in the
  // card. The spouse's choice below opens under its own switch instead.
  if (isChoosing) {
    const title = tx("Kies tijdstip", "Choose time", "اختر الوقت");
    return (
      <>
        <BackLine title={tx("← Terug", "← Back", "← رجوع")} onPress={() => setChoosing(false)} />
        <Text size="heading">{title}</Text>
        <HourChoice
          label={title}
          hours={ADVICE_HOURS}
          value={advice.hour}
          onChoose={(hour) => {
            // The choice closes right away, without waiting for the new time to be stored and
            // scheduled. The minute is set to 0 because the options are whole hours; otherwise a
            // stored minute would survive and choosing 18 could yield 18:30.
            setChoosing(false);
            changeAdvice({ hour, minute: 0 });
          }}
        />
      </>
    );
  }
  // For the reminders, asks is true only when a switch is turned on; turning one off passes false.
  // The row with the time appears only while its reminder is enabled.
  return (
    <>
      <Hint>
        {tx(
          "Beheer animaties, favorieten, meldingen en widget voor persoonlijk advies.",
          "Manage animations, favorites, notifications and widget for personal advice.",
          "إدارة الرسوم المتحركة والمفضلات والإشعارات والأداة للنصيحة الشخصية.",
        )}
      </Hint>
      <AnimationSwitch />
      <SwitchRow
        title={tx("Dagelijks advies-melding", "Daily advice notification", "إشعار النصيحة اليومية")}
        value={advice.enabled}
        onChange={(enabled) => changeAdvice({ enabled }, { asks: enabled })}
      />
      {advice.enabled && <TimeRow time={advice} onPress={() => setChoosing(true)} />}
      <SpouseAdvice planning={planning} />
      <WidgetSwitch />
      <WeeklyGoals planning={planning} />
      <SavedAdvice />
    </>
  );
}

/**
 * Counts as on while the store has no value to give. A failed save is swallowed, as the switch
 * keeps no state of its own and goes on showing what the store holds.
 */
function AnimationSwitch() {
  const { tx } = useTexts();
  return (
    <SwitchRow
      title={tx("Animatie bij openklappen", "Expand animation", "حركة الفتح")}
      value={useStored(ADVICE_ANIMATION_KEY, parseFlag) ?? true}
      onChange={(enabled) => saveAnimationEnabled(enabled).catch(() => {})}
    />
  );
}

/**
 * Keeps its own isChoosing, apart from that of the daily advice, so opening one choice leaves the
 * other alone.
 */
function SpouseAdvice({ planning }: Props) {
  const { tx } = useTexts();
  const [advice, change] = usePlannedPreferences(spouseAdvicePrefs, scheduleSpouseAdviceNotification, planning);
  const [isChoosing, setChoosing] = useState(false);
  return (
    <>
      <SwitchRow
        title={tx("Dagelijkse suggestie voor uw partner", "Daily spouse suggestion", "إشعار اقتراحات الشريك اليومي")}
        value={advice.enabled}
        onChange={(enabled) => change({ enabled }, { asks: enabled })}
      />
      {advice.enabled && <TimeRow time={advice} onPress={() => setChoosing(true)} />}
      {isChoosing && (
        <HourChoice
          label={tx("Tijdstip", "Time", "الوقت")}
          hours={SPOUSE_HOURS}
          value={advice.hour}
          onChoose={(hour) => {
            setChoosing(false);
            // As with the daily advice, a whole hour is stored, so 20 means 20:00.
            change({ hour, minute: 0 });
          }}
        />
      )}
    </>
  );
}

/**
 * Unlike the animation, the widget counts as off until the store says otherwise.
 */
function WidgetSwitch() {
  const { tx } = useTexts();

  // The flag is saved before the widget is renewed, so that the renewal can go by the new choice.
  // If saving fails, the renewal is skipped; the caller swallows the error of either step.
  async function change(enabled: boolean) {
    await saveWidgetEnabled(enabled);
    await renew(showAdviceWidget);
  }
  return (
    <SwitchRow
      title={tx("Advies-widget (vast bericht)", "Advice widget (sticky notification)", "أداة النصيحة (إشعار ثابت)")}
      hint={tx(
        "Toont het advies van vandaag als vast bericht",
        "Shows today's advice as a persistent notification",
        "يعرض نصيحة اليوم كإشعار ثابت",
      )}
      value={useStored(ADVICE_WIDGET_KEY, parseFlag) ?? false}
      onChange={(enabled) => change(enabled).catch(() => {})}
    />
  );
}

function WeeklyGoals({ planning }: Props) {
  const { tx } = useTexts();
  // The change function goes straight to ClockFields as well, which sends an hour or a minute,
  // never both. The part that isn't sent has to keep its stored value.
  const [reminder, change] = usePlannedPreferences(weeklyGoalsPrefs, scheduleWeeklyGoalsNotification, planning);
  return (
    <>
      <SwitchRow
        title={tx("Wekelijkse doelen herinnering", "Weekly goals reminder", "تذكير الأهداف الأسبوعية")}
        hint={tx(
          "Dagelijkse herinnering aan je opvoeddoelen",
          "Daily reminder of your parenting goals",
          "تذكير يومي بأهدافك التربوية",
        )}
        value={reminder.enabled}
        onChange={(enabled) => change({ enabled }, { asks: enabled })}
      />
      {reminder.enabled && (
        <ClockFields
          label={tx("Kies tijd vrij", "Choose time freely", "اختر الوقت بحرية")}
          hour={reminder.hour}
          minute={reminder.minute}
          onChange={change}
        />
      )}
    </>
  );
}

/**
 * Shows the number of favourites, in the user's own numerals, and opens the advice tab. The from
 * parameter tells that screen that the visit started in the settings.
 */
function SavedAdvice() {
  const { tx, dig } = useTexts();
  const { list } = useFavorites();
  return (
    <ListRow
      glyph="bookmark"
      title={tx("Opgeslagen adviezen", "Saved advice", "النصائح المحفوظة")}
      trailing={
        <Row gap={4}>
          <StatusBadge tone="error" title={dig(list.length)} />
          <Chevron />
        </Row>
      }
      onPress={() => router.navigate({ pathname: "/(tabs)/personal-advice", params: { from: "settings" } })}
    />
  );
}

type HoursProps = { label: string; hours: number[]; value: number; onChoose: (hour: number) => void };

function HourChoice({ label, hours, value, onChoose }: HoursProps) {
  const { dig } = useTexts();
  // The value stays a plain number, so it can be compared with the stored hour and handed back
  // unchanged; only the title goes through dig for the user's numerals.
  const options = hours.map((hour) => ({ value: hour, title: dig(`${twoDigits(hour)}:00`) }));
  return <ChoiceRow solid label={label} options={options} value={value} onChange={onChoose} />;
}

/**
 * Shows the stored minute too, rather than assuming a whole hour: 18 and 30 give 18:30.
 */
function TimeRow({ time, onPress }: { time: DailyReminderPrefs; onPress: () => void }) {
  const { tx, dig } = useTexts();
  const clock = dig(`${twoDigits(time.hour)}:${twoDigits(time.minute)}`);
  return <ListRow glyph="schedule" title={`${tx("Tijdstip", "Time", "الوقت")}: ${clock}`} onPress={onPress} />;
}
