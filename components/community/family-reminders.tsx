/*
 * Lets a family add reminders and see the ones it has. The caller holds the draft of the form, and
 * a server query holds the list. Saving runs from the form through save to the mutation; its
 * success closes the form and invalidates the query, which brings the new reminder into the list.
 */
import type { Dispatch, SetStateAction } from "react";
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { InputBox } from "@/components/ui/input-box";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { WithAnswer } from "@/components/ui/with-answer";
import { REMINDER_TYPES } from "@/data/community";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { useSingleCall } from "@/lib/server/use-single-call";
import { showAlert } from "@/platform/alert";
import { KindChips } from "./kind-chips";

/**
 * Owned by the caller, which also sets the first values. There is no field for a time: a reminder
 * made here is sent without one.
 */
export type Draft = { isOpen: boolean; title: string; type: keyof typeof REMINDER_TYPES };
type Props = { familyId?: number; draft: [Draft, Dispatch<SetStateAction<Draft>>] };

/**
 * As 0 can't be a family here, it keeps the query off and the opening button disabled until a
 * familyId is given.
 */
export function FamilyReminders({ familyId = 0, draft: [form, setForm] }: Props) {
  const { t } = useTexts();
  const utils = trpc.useUtils();
  // enabled has to follow the spread, or an option of the same name from useLive would win.
  const reminders = trpc.familyActivities.reminders.useQuery({ familyId }, { ...useLive(), enabled: familyId > 0 });
  // Nothing happens to the form when the call fails: the title stays in the draft and can be sent
  // again.
  const creation = trpc.familyActivities.createReminder.useMutation({
    onSuccess: () => {
      showAlert("✓", t("family.reminder_added"));
      // The updater form keeps whatever else is in the draft by the time the server answers. With
      // type "other" chosen, the draft ends as closed, with an empty title and still "other".
      setForm((now) => ({ ...now, isOpen: false, title: "" }));
      // Called without an input, so it reaches the cached reminders of all families.
      utils.familyActivities.reminders.invalidate();
    },
  });

  const create = useSingleCall(creation);

  // Reached from the save button and from the keyboard's done key alike, which is why the check of
  // the title sits here and not in the button. "  " is trimmed to "" and brings the alert; " Call
  // grandma " is sent as "Call grandma".
  function save() {
    const title = form.title.trim();
    if (title) create.send({ familyId, title, reminderType: form.type });
    else showAlert("✗", t("family.enter_title"));
  }

  return (
    <>
      <Button
        kind="secondary"
        title={`+ ${t("family.add_reminder")}`}
        disabled={familyId === 0}
        onPress={() => setForm({ ...form, isOpen: !form.isOpen })}
      />
      {form.isOpen && (
        <Card>
          <InputBox
            placeholder={t("family.reminder_title")}
            value={form.title}
            onChangeText={(title) => setForm({ ...form, title })}
            onSubmitEditing={save}
            returnKeyType="done"
          />
          <KindChips kinds={REMINDER_TYPES} chosen={form.type} onChange={(type) => setForm({ ...form, type })} />
          <Button title={t("family.save_reminder")} busy={create.busy} onPress={save} />
        </Card>
      )}
      <WithAnswer of={reminders} empty={<EmptyNotice glyph="notifications" title={t("family.no_reminders")} />}>
        {(known) => known.map((reminder) => <ReminderCard key={reminder.id} reminder={reminder} />)}
      </WithAnswer>
    </>
  );
}

/**
 * What the card reads; the list uses the reminder's id as key besides. scheduledAt may be missing,
 * and then no date line is drawn.
 */
type Reminder = { title: string; reminderType: string; scheduledAt?: string };

/**
 * A reminderType that REMINDER_TYPES doesn't have falls back to the icon of "other", so the lookup
 * can't fail on a kind the app doesn't know.
 */
function ReminderCard({ reminder: { title, reminderType, scheduledAt } }: { reminder: Reminder }) {
  const { words } = useDateWords();
  return (
    <Card>
      <Row align="flex-start">
        <Text size="heading" role="none">
          {(REMINDER_TYPES[reminderType as keyof typeof REMINDER_TYPES] ?? REMINDER_TYPES.other).icon}
        </Text>
        <View style={{ flex: 1 }}>
          <Text strong>{title}</Text>
          {scheduledAt && <Hint>{words(scheduledAt, { dateStyle: "short" })}</Hint>}
        </View>
      </Row>
    </Card>
  );
}
