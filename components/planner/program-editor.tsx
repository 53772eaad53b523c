/*
 * Edits an activity of the programme through the draft in planner.activity, which brings the form,
 * a change function and the calls to save, close and remove. The fields read that form and send
 * back partial changes, and keep no state themselves. Preview works from the same draft with the
 * planner's prayer times, so the expected time follows a change before anything is saved. Days are
 * weekday numbers with Sunday as 0, and an empty list counts as the whole week.
 */
import { StyleSheet } from "react-native";
import { ChoiceRow } from "@/components/ui/choice-row";
import { LabelledField } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { Stepper } from "@/components/ui/stepper";
import { SwitchRow } from "@/components/ui/switch-row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { TimePicker } from "@/components/ui/time-picker";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { weekdayOf } from "@/lib/planner/calendar-grid";
import { type ProgramForm, placeOf, toggleProgDay } from "@/lib/planner/program-form";
import { ANCHORS, type Anchor, clockAt, itemRecursOn, resolveItemMinutes } from "@/lib/planner/programme";
import type { Planner } from "@/lib/planner/use-planner";
import { useColors } from "@/lib/theme/theme-provider";
import { ConflictLine } from "./conflict-line";
import { EditorSheet } from "./editor-sheet";
import { ColorField, NoteField, TitleField, TypeField } from "./plan-fields";
import { useClockText } from "./use-clock-text";
import { useDayOffsetLabel } from "./use-day-offset-label";
import { useShortWeekdays } from "./use-short-weekdays";

type FormProps = { form: ProgramForm; change: (changes: Partial<ProgramForm>) => void };

/** Plans an activity of the weekly programme or changes one. */
export function ProgramEditorSheet({ planner }: { planner: Planner }) {
  const { t, tx, dig } = useTexts();
  const { form, change, ...editor } = planner.activity;
  // An id means the activity is kept already: it changes the sheet's title and brings the delete
  // button, which needs the id to remove it.
  const { id } = form;

  // A title of spaces alone can't be saved, as it is trimmed for the test. The switch for the
  // duration sends hasDuration and leaves the minutes out, so the form can hold a duration that
  // isn't in use.
  return (
    <EditorSheet
      visible={editor.isOpen}
      title={
        id
          ? tx("Activiteit bewerken", "Edit activity", "تعديل النشاط")
          : tx("Nieuwe activiteit", "New activity", "نشاط جديد")
      }
      onClose={editor.close}
      onSave={editor.save}
      canSave={form.title.trim() !== ""}
      isSaving={editor.isSaving}
      onDelete={id ? () => editor.remove(id) : undefined}
    >
      <TitleField
        value={form.title}
        onChange={(title) => change({ title })}
        example={tx("Bijv. Koranlezing", "E.g. Qur'an reading", "مثال: قراءة القرآن")}
      />
      <MomentFields form={form} change={change} />
      <Preview form={form} planner={planner} />
      <SwitchRow
        title={tx("Duur instellen", "Set duration", "تحديد المدة")}
        value={form.hasDuration}
        onChange={(hasDuration) => change({ hasDuration })}
      />
      {form.hasDuration && (
        <Stepper
          label={tx("Duur", "Duration", "المدة")}
          value={form.duration}
          onChange={(duration) => change({ duration })}
          min={5}
          max={240}
          step={5}
          title={`${dig(form.duration)} ${t("ui.min")}`}
        />
      )}
      <DaysField form={form} change={change} />
      <TypeField value={form.type} onChange={(type) => change({ type })} />
      <NoteField value={form.note} onChange={(note) => change({ note })} />
      <ColorField value={form.color} onChange={(color) => change({ color })} />
    </EditorSheet>
  );
}

/**
 * Gives back a function instead of a name, because the list of anchors needs a name for each and a
 * hook can't be called inside that map. What is neither "fixed" nor "sunrise" is looked up as a
 * prayer, "fajr" under "prayer.fajr", so a new anchor of another sort needs a branch here.
 */
function useAnchorName() {
  const { t, tx } = useTexts();
  return (anchor: Anchor) => {
    if (anchor === "fixed") return tx("Vast tijdstip", "Fixed time", "وقت ثابت");
    return anchor === "sunrise" ? tx("Zonsopkomst", "Sunrise", "الشروق") : t(`prayer.${anchor}`);
  };
}

/** A clock time, or how long before or after a prayer. */
function MomentFields({ form, change }: FormProps) {
  const { tx } = useTexts();
  const nameOf = useAnchorName();
  // Choosing another anchor sends the anchor alone. The clock time and the offset are separate
  // fields of the form, of which the anchor decides the one on show.
  const { anchor, time } = form;
  const [anchorLabel, timeLabel] = [tx("Ankerpunt", "Anchor", "المرتكز"), tx("Tijd", "Time", "الوقت")];

  return (
    <>
      <LabelledField label={anchorLabel}>
        <ChoiceRow
          solid
          label={anchorLabel}
          options={ANCHORS.map((each) => ({ value: each, title: nameOf(each) }))}
          value={anchor}
          onChange={(chosen) => change({ anchor: chosen })}
        />
      </LabelledField>
      {anchor === "fixed" ? (
        <LabelledField label={timeLabel}>
          <TimePicker label={timeLabel} value={time} onChange={(chosen) => change({ time: chosen })} />
        </LabelledField>
      ) : (
        <OffsetField form={form} change={change} />
      )}
    </>
  );
}

/**
 * In minutes and in both directions: three hours before the anchor to three hours after it.
 */
const FURTHEST = 180;

function OffsetField({ form, change }: FormProps) {
  const { tx, dig } = useTexts();
  const nameOf = useAnchorName();
  const { offset, anchor } = form;
  const label = tx("Verschuiving", "Offset", "الإزاحة");
  const name = nameOf(anchor);
  // The sign goes into the words, so the number is shown without it: -15 reads "15 min before
  // Fajr" and 20 reads "20 min after Fajr".
  const minutes = dig(Math.abs(offset));
  const hint =
    offset === 0
      ? tx(`Op het tijdstip van ${name}`, `At the time of ${name}`, `في وقت ${name}`)
      : tx(
          `${minutes} min ${offset < 0 ? "voor" : "na"} ${name}`,
          `${minutes} min ${offset < 0 ? "before" : "after"} ${name}`,
          `${minutes} دقيقة ${offset < 0 ? "قبل" : "بعد"} ${name}`,
        );

  // Here the number does keep its sign, with a plus from 0 upwards, so no offset reads "+0".
  // leftToRight holds the sign in front of the digits, where Arabic text around it could move it
  // to the other side.
  return (
    <LabelledField label={label} hint={hint}>
      <Stepper
        label={label}
        value={offset}
        onChange={(value) => change({ offset: value })}
        min={-FURTHEST}
        max={FURTHEST}
        step={5}
        title={leftToRight(dig(offset < 0 ? offset : `+${offset}`))}
      />
    </LabelledField>
  );
}

/** When it would be on the day on show, and what speaks against it. */
function Preview({ form, planner }: { form: ProgramForm; planner: Planner }) {
  const { tx } = useTexts();
  const clock = useClockText();
  const { selectedDate, times, collides } = planner;
  const minutes = resolveItemMinutes(placeOf(form), times);
  // The 0 only fills in for a missing time so that useDayOffsetLabel can still be called: hooks
  // have to run in the same order at each render, so the return for null comes after them.
  const time = clockAt(minutes ?? 0);
  // An offset can carry the time over midnight: 180 minutes after a prayer at 22:30 is 01:30 on
  // the next day, which the clock time alone wouldn't tell.
  const offset = useDayOffsetLabel(time.dayOffset);
  if (minutes === null) return null;

  // Without a label for another day the filter leaves the time alone, with no space behind it.
  const expected = [clock(time), offset].filter(Boolean).join(" ");
  // The anchor goes along to collides, so that a prayer the activity is tied to can be told from
  // another one. The time is worked out for the selected day also when the activity doesn't recur
  // on it; the hint then says so.
  return (
    <>
      <Text strong>{`${tx("Verwachte tijd:", "Expected time:", "الوقت المتوقَّع:")} ${expected}`}</Text>
      {collides(selectedDate, { ...time, anchor: form.anchor }, times) && (
        <ConflictLine title={tx("Botst met een gebedstijd", "Collides with a prayer time", "يتعارض مع وقت صلاة")} />
      )}
      {!itemRecursOn(form, weekdayOf(selectedDate)) && (
        <Hint>
          {tx(
            "Komt niet voor op de geselecteerde dag.",
            "Doesn't occur on the selected day.",
            "لا يتكرر في اليوم المحدّد.",
          )}
        </Hint>
      )}
    </>
  );
}

/** Monday first. */
const WEEK = [1, 2, 3, 4, 5, 6, 0];

/**
 * Names are taken by position, so useShortWeekdays has to start on Monday as WEEK does. The
 * numbers, not the positions, go into the form: the last button is Sunday and stands for 0.
 */
function DaysField({ form, change }: FormProps) {
  const { tx } = useTexts();
  const { weekdays, ...largest } = useShortWeekdays();
  const colors = useColors();
  const { days } = form;
  // No days and all seven come to the same, so both get the hint.
  const isEveryDay = days.length === 0 || days.length === WEEK.length;
  return (
    <LabelledField
      label={tx("Herhaling", "Repeat on", "يتكرر في")}
      hint={isEveryDay ? tx("Elke dag", "Every day", "كل يوم") : undefined}
    >
      <Row gap={4}>
        {WEEK.map((weekday, index) => {
          // Asks itemRecursOn, as Preview does, instead of looking in days: with an empty list
          // that look would show every button as off while the hint says every day.
          const isOn = itemRecursOn(form, weekday);
          return (
            <Tappable
              key={weekday}
              aria-pressed={isOn}
              onPress={() => change({ days: toggleProgDay(days, weekday) })}
              style={[
                styles.day,
                { borderColor: colors.border },
                isOn && { backgroundColor: colors.primary, borderColor: colors.primary },
              ]}
            >
              <Text
                size="small"
                strong
                align="center"
                tone={isOn ? "onPrimary" : "text"}
                numberOfLines={1}
                {...largest}
              >
                {weekdays[index]}
              </Text>
            </Tappable>
          );
        })}
      </Row>
    </LabelledField>
  );
}

/**
 * Equal shares of the row, where minWidth 0 lets a button become narrower than its text.
 */
const styles = StyleSheet.create({
  day: { flex: 1, minWidth: 0, borderWidth: 1, borderRadius: 14 },
});
