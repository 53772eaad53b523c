/*
 * Manages messages that repeat weekly: existing schedules are changed in place on their cards, and
 * a form below adds one for an audience category that has none. A change on a card goes through
 * `useScheduleChanges` as a function of the schedule, so that quick taps and colleagues' edits add
 * up. Creating and deleting are mutations that invalidate `listSchedules`. The new form keeps its
 * own draft until the server has accepted it.
 */
import { useState } from "react";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import { ChoiceRow } from "@/components/ui/choice-row";
import { IconButton } from "@/components/ui/icon-button";
import { InputBox } from "@/components/ui/input-box";
import { LabelledField } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { Stepper } from "@/components/ui/stepper";
import { Hint, Text } from "@/components/ui/text";
import { BROADCAST_CATEGORIES, type BroadcastCategory, categoryLabel } from "@/lib/admin/broadcast-categories";
import { parseDaysCsv, toggleDayInCsv } from "@/lib/admin/schedule-days";
import { useFailureAlert, useNotice } from "@/lib/admin/use-failure-alert";
import { type Schedule, useScheduleChanges } from "@/lib/admin/use-schedule-changes";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { DayChips } from "./day-chips";

/** Ready-made messages that go out every week by themselves. */
export function Schedules({ schedules }: { schedules: readonly Schedule[] }) {
  const { tx } = useTexts();
  // A category has at most one schedule, so those in use aren't offered again. When this list is
  // empty, a text takes the place of the form; deleting a schedule frees its category.
  const free = BROADCAST_CATEGORIES.filter(({ key }) => !schedules.some(({ category }) => category === key));
  return (
    <>
      <SectionTitle
        title={tx("Automatische terugkerende berichten", "Recurring automatic messages", "الرسائل التلقائية المتكررة")}
        hint={tx(
          "Worden automatisch per doelgroep verstuurd op de gekozen dagen — een planning werkt pas na activering.",
          "Sent automatically per audience category on the chosen days — a schedule only runs once activated.",
          "تُرسل تلقائيًا حسب فئة الجمهور بمعدل تكرار محدد بالأيام — لا تعمل الجدولة إلا بعد تفعيلها.",
        )}
      />
      {schedules.length === 0 && (
        <Text tone="muted">{tx("Nog geen planningen.", "No schedules yet.", "لا توجد جدولات بعد.")}</Text>
      )}
      <ScheduleCards schedules={schedules} />
      <Text strong>{tx("Nieuwe planning toevoegen", "Add a new schedule", "إضافة جدولة جديدة")}</Text>
      {free.length > 0 ? (
        <NewSchedule free={free} />
      ) : (
        <Text tone="muted">
          {tx(
            "Elke categorie heeft al een planning — pas de bestaande aan in plaats van een nieuwe toe te voegen.",
            "Every category already has a schedule — edit the existing one instead of adding a new one.",
            "لكل فئة جدولة بالفعل — عدّل الجدولة الحالية بدل إضافة جديدة.",
          )}
        </Text>
      )}
    </>
  );
}

function ScheduleCards({ schedules }: { schedules: readonly Schedule[] }) {
  const { tx } = useTexts();
  // Takes the schedule as shown and a function that gets its current state and returns the fields
  // to change, or null to change nothing.
  const change = useScheduleChanges();
  const confirm = useConfirm();
  const tellFailure = useFailureAlert();
  const utils = trpc.useUtils();
  // The card disappears through the refetched list and not before, so after a failed deletion it
  // is still there beside the message.
  const deletion = trpc.admin.deleteSchedule.useMutation({
    onSuccess: () => utils.admin.listSchedules.invalidate(),
    onError: (error) =>
      tellFailure(error, ["Kon de planning niet verwijderen.", "Could not delete the schedule.", "تعذّر حذف الجدولة."]),
  });

  // Deletes after a yes; any other answer leaves the schedule as it was.
  async function remove({ id }: Schedule) {
    const isSure = await confirm({
      title: tx("Planning verwijderen", "Delete schedule", "حذف الجدولة"),
      message: tx(
        "Weet u zeker dat u dit terugkerende bericht wilt verwijderen?",
        "Are you sure you want to delete this recurring message?",
        "هل أنت متأكد من حذف هذه الرسالة المتكررة؟",
      ),
      action: tx("Verwijderen", "Delete", "حذف"),
      destructive: true,
    });
    if (isSure) deletion.mutate({ id });
  }

  // The changes combine what is on screen with the current state. The hour takes just the
  // direction from the screen: up from 23 gives (23 + 1) % 24 = 0, down from 0 gives (0 + 23) % 24
  // = 23, and `min={-1}` is what lets the stepper go below 0. `active` is set to the opposite of
  // what is shown, so two people who both press pause end up with a paused schedule instead of
  // undoing each other.
  return schedules.map((schedule) => (
    <Card key={schedule.id}>
      <Row>
        <Text strong style={{ flex: 1 }}>
          {tx(...categoryLabel(schedule.category))}
        </Text>
        <IconButton
          label={tx("Planning verwijderen", "Delete schedule", "حذف الجدولة")}
          glyph="delete-outline"
          tone="error"
          onPress={() => remove(schedule)}
        />
      </Row>
      <DayChips
        daysOfWeek={schedule.daysOfWeek}
        onToggle={(day) =>
          change(schedule, ({ daysOfWeek }) =>
            // A colleague may have done so already.
            hasDay(daysOfWeek, day) === hasDay(schedule.daysOfWeek, day)
              ? { daysOfWeek: toggleDayInCsv(daysOfWeek, day) }
              : null,
          )
        }
      />
      <Row wrap>
        {schedule.sendHour !== undefined && (
          <Stepper
            label={tx("Uur", "Hour", "الساعة")}
            value={schedule.sendHour}
            title={tx(`Om ${schedule.sendHour}:00`, `At ${schedule.sendHour}:00`, `الساعة ${schedule.sendHour}:00`)}
            // After 23 comes 0: the button says which way, the hour where it leads.
            min={-1}
            onChange={(hour) =>
              change(schedule, ({ sendHour }) => ({ sendHour: (sendHour + (hour > schedule.sendHour ? 1 : 23)) % 24 }))
            }
          />
        )}
        <ActiveToggle
          isActive={schedule.active}
          onPress={() => change(schedule, () => ({ active: !schedule.active }))}
        />
      </Row>
    </Card>
  ));
}

/**
 * Lets a card compare a day in the current state with the same day on screen. If the screen shows
 * "0,4" and a colleague has made it "0,4,6", a tap on 6 finds the two different and changes
 * nothing; a plain toggle would have removed the day that both wanted.
 */
const hasDay = (daysOfWeek: string, day: string) => parseDaysCsv(daysOfWeek).includes(day);

/**
 * Shared by the cards, where a press changes the schedule, and by the new form, where it changes
 * the draft.
 */
function ActiveToggle({ isActive, onPress }: { isActive: boolean; onPress: () => void }) {
  const { tx } = useTexts();
  return (
    <Chip
      title={isActive ? tx("Actief", "Active", "نشطة") : tx("Gestopt", "Paused", "متوقفة")}
      glyph={isActive ? "check-box" : "check-box-outline-blank"}
      selected={isActive}
      onPress={onPress}
    />
  );
}

/**
 * `hour` is the text of the input and not a number, since it can be empty or half typed; `add`
 * turns it into a number. A null `category` means that none is picked yet.
 */
type Draft = { category: BroadcastCategory["key"] | null; daysOfWeek: string; hour: string; active: boolean };
/**
 * Starts with all seven days at 9 o'clock and paused, so a new schedule sends nothing unless
 * somebody activates it.
 */
const EMPTY_DRAFT: Draft = { category: null, daysOfWeek: "0,1,2,3,4,5,6", hour: "9", active: false };

function NewSchedule({ free }: { free: readonly BroadcastCategory[] }) {
  const { tx } = useTexts();
  const notice = useNotice();
  const tellFailure = useFailureAlert();
  const utils = trpc.useUtils();
  const [draft, setDraft] = useState(EMPTY_DRAFT);
  // Merges into the latest draft, so changes to different fields in quick succession don't
  // overwrite each other.
  const change = (changed: Partial<Draft>) => setDraft((before) => ({ ...before, ...changed }));
  const creation = trpc.admin.createSchedule.useMutation({
    // Waits for the refetched list before clearing the draft. By then the used category has left
    // the options, and the fields don't jump back while the new card is still absent. When
    // creation fails this doesn't run, and the draft stays for another try.
    onSuccess: async () => {
      await utils.admin.listSchedules.invalidate();
      setDraft(EMPTY_DRAFT);
    },
    onError: (error) =>
      tellFailure(error, ["Kon de planning niet aanmaken.", "Could not create the schedule.", "تعذّر إنشاء الجدولة."]),
  });
  const create = useSingleCall(creation);

  // Checks the draft before anything is sent, the category first, and shows one notice at a time.
  // After the check `category` is no longer null, which the call needs.
  function add() {
    const { category, daysOfWeek, active } = draft;
    const sendHour = Number.parseInt(draft.hour, 10);
    if (!category) {
      return notice(["Kies eerst een doelgroep.", "Choose an audience category first.", "اختر فئة الجمهور أولاً."]);
    }
    // Written as a negation so that an empty input is refused too: it parses to NaN, for which
    // both comparisons are false. "09" gives 9 and passes, "24" is refused.
    if (!(sendHour >= 0 && sendHour <= 23)) {
      return notice([
        "Voer een geldig uur in (0 t/m 23).",
        "Enter a valid hour (0 to 23).",
        "أدخل ساعة صحيحة (0 إلى 23).",
      ]);
    }
    create.send({ category, daysOfWeek, sendHour, active });
  }

  // Pressing the chosen category again sets it back to null, which also removes the line about its
  // reach. The fields change the draft alone; the server hears of it when `add` runs.
  return (
    <Card>
      <ChoiceRow
        solid
        label={tx("Doelgroep", "Audience", "فئة الجمهور")}
        options={free.map(({ key, label }) => ({ value: key, title: tx(...label) }))}
        value={draft.category}
        onChange={(category) => change({ category: category === draft.category ? null : category })}
      />
      {draft.category && <CurrentReach category={draft.category} />}
      <DayChips
        daysOfWeek={draft.daysOfWeek}
        onToggle={(day) => change({ daysOfWeek: toggleDayInCsv(draft.daysOfWeek, day) })}
      />
      <Row wrap align="flex-end">
        <LabelledField label={tx("Uur", "Hour", "الساعة")}>
          <InputBox
            accessibilityLabel={tx("Uur", "Hour", "الساعة")}
            value={draft.hour}
            onChangeText={(hour) => change({ hour })}
            keyboardType="number-pad"
            maxLength={2}
            style={{ flex: undefined, width: 72, textAlign: "center" }}
          />
        </LabelledField>
        <ActiveToggle isActive={draft.active} onPress={() => change({ active: !draft.active })} />
      </Row>
      <Button
        kind="secondary"
        title={tx("Planning toevoegen", "Add schedule", "إضافة جدولة")}
        busy={create.busy}
        onPress={add}
      />
    </Card>
  );
}

/**
 * Shows how many people the picked category reaches at this moment, as a help in choosing; the
 * number isn't stored with the schedule.
 */
function CurrentReach({ category }: { category: BroadcastCategory["key"] }) {
  const { tx } = useTexts();
  // The category key doubles as the name of the audience field, so this asks for that one group. A
  // category whose key isn't such a field would break the count.
  const { data } = trpc.admin.broadcastAudience.useQuery({ [category]: true });
  // Prefers those who can be notified, then those targeted. "…" stands there while loading and
  // also when the query has failed, so no false 0 appears.
  const reach = data?.deliverable ?? data?.count ?? "…";
  return (
    <Hint>
      {tx(`Bereikt nu ${reach} gebruikers`, `Currently reaches ${reach} users`, `سيصل حاليًا إلى ${reach} مستخدم`)}
    </Hint>
  );
}
