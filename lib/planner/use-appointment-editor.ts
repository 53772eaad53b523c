/*
 * Carries an appointment from form to store and lets the user delete it or mark it as done. A save
 * checks the title, the end time and the prayers in turn, and each of them can stop it with the
 * form still open. After a change is stored the reminders are planned anew, without waiting for
 * them. The planner that uses the hook supplies the selected day, the place and the warnings
 * wanted, and is moved to the day of what was saved.
 */
import { useState } from "react";
import { getCityAR } from "@/data/places";
import { useBusy } from "@/lib/async/use-jobs";
import { noonOf } from "@/lib/calendar/dates";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { openAlarmPermission } from "@/lib/permissions/settings-pages";
import type { CalcMethod } from "@/lib/prayer/methods";
import type { PrayerLocation } from "@/lib/prayer/place";
import { calculatePrayerTimes } from "@/lib/prayer/times";
import { useEdits } from "@/lib/questionnaire/use-edits";
import { showAlert } from "@/platform/alert";
import { rescheduleEventReminders, shouldAskForExactAlarms } from "./appointment-alarms";
import { appointmentOf, emptyAppointment, endsTooEarly, formOfAppointment } from "./appointment-form";
import { addEvent, type CalendarEvent, removeEvent, updateEvent } from "./appointments";
import { isSaved } from "./failure-alert";
import { detectPrayerConflict, type PrayerConflictPrefs } from "./prayer-conflicts";
import { jumuahQuestion, prayerTimeQuestion } from "./prayer-questions";

/**
 * What the editor needs from the planner around it.
 */
type Planner = {
  selectedDate: string;
  select: (day: string) => void;
  /**
   * Null without a place to pray by; then no appointment is checked against the prayers.
   */
  place: PrayerLocation | null;
  method: CalcMethod;
  /**
   * Asked for each day apart, because on an excused day there is nothing to warn of.
   */
  conflictPrefsOn: (day: string) => PrayerConflictPrefs;
};

export type AppointmentEditor = ReturnType<typeof useAppointmentEditor>;

/** The appointment that is being planned or changed, and all that can happen to appointments. */
export function useAppointmentEditor({ selectedDate, select, place, method, conflictPrefsOn }: Planner) {
  const { t, language, tx } = useTexts();
  const confirm = useConfirm();
  const { busy, run } = useBusy();
  const [isOpen, setOpen] = useState(false);
  const [opened, setOpened] = useState(() => emptyAppointment(selectedDate, new Date()));
  const { form, edits, edit: change, clear } = useEdits(opened);

  const close = () => setOpen(false);
  // Nothing waits for the alarms: what is planned is kept, whatever becomes of them.
  const planAlarms = () => rescheduleEventReminders(language).catch(() => {});

  function open(event?: CalendarEvent) {
    // Has to go with each opening: edits are laid over the form, so old ones would show up in
    // another appointment.
    clear();
    setOpened(event ? formOfAppointment(event, selectedDate) : emptyAppointment(selectedDate, new Date()));
    setOpen(true);
  }

  /** False when the user would rather change the appointment. */
  async function staysDespitePrayer(): Promise<boolean> {
    // Without a place there are no prayer times, and an appointment for the whole day has no start
    // to compare.
    if (!place || form.allDay) return true;
    // Calculated for the date in the form, which the user may have moved away from the selected
    // day.
    const times = calculatePrayerTimes(noonOf(form.date), place.lat, place.lng, method, place.tz);
    const { hour, minute } = form.start;
    const conflict = detectPrayerConflict(form.date, hour, minute, times, conflictPrefsOn(form.date));
    if (conflict.kind === "none") return true;
    if (conflict.kind === "daily") return confirm(prayerTimeQuestion(language, t(`prayer.${conflict.prayer}`)));
    // A travel city answers Friday's question in advance. This is what lets the next save through
    // after the user has said to be elsewhere and filled one in.
    if (form.travelCity.trim()) return true;
    const city = language === "ar" ? getCityAR(place.city) : place.city;
    // Either answer ends this save. A yes only shows the field for the travel city, and a no
    // leaves the time to be changed.
    if (await confirm(jumuahQuestion(language, city))) change({ showsTravelCity: true });
    return false;
  }

  const save = () =>
    run(async () => {
      // Spaces alone are no title.
      if (!form.title.trim()) {
        return showAlert(
          tx("Titel vereist", "Title required", "العنوان مطلوب"),
          tx("Voer een titel in voor de afspraak.", "Enter a title for the appointment.", "أدخل عنوانًا للموعد."),
        );
      }
      if (endsTooEarly(form)) {
        return showAlert(
          tx("Ongeldige eindtijd", "Invalid end time", "وقت النهاية غير صالح"),
          tx(
            "De eindtijd moet na de starttijd liggen.",
            "The end time must be after the start time.",
            "يجب أن يكون وقت النهاية بعد وقت البداية.",
          ),
        );
      }
      // Comes after the checks that need no answer, so nobody is asked about a prayer for a form
      // that can't be saved yet.
      if (!(await staysDespitePrayer())) return;

      // The edits go over the appointment as it is stored now, not over the copy that was opened,
      // so a change made to other fields in the meantime isn't undone.
      const saving = form.id
        ? updateEvent(form.id, (event) => appointmentOf({ ...formOfAppointment(event, selectedDate), ...edits }))
        : addEvent(appointmentOf(form));
      // On a failure the form stays open with what was entered.
      if (!(await isSaved(saving, language))) return;
      close();
      // The appointment may have been given another date than the selected one; this brings its
      // day into view.
      select(form.date);
      planAlarms();
      // Comes last, when the appointment is already stored, and only if it has a reminder that
      // depends on the permission.
      if (form.reminder !== null) await askForExactAlarms();
    });

  async function askForExactAlarms() {
    // A check that fails counts as no need to ask.
    if (!(await shouldAskForExactAlarms().catch(() => false))) return;
    showAlert(
      tx("Alarmtoestemming", "Alarm permission", "إذن المنبّه"),
      tx(
        "Sta 'Wekkers en herinneringen' toe zodat het afspraakalarm en de gebedsoproepen op tijd komen.",
        "Allow 'Alarms & reminders' so the appointment alarm and the calls to prayer come on time.",
        "اسمح بـ«المنبّهات والتذكيرات» ليعمل منبّه الموعد والأذان في وقتهما.",
      ),
      [
        { text: tx("Later", "Later", "لاحقًا"), style: "cancel" },
        { text: t("settings.title"), onPress: openAlarmPermission },
      ],
    );
  }

  /** Asks first. One that can't be deleted stays as it was. */
  async function remove({ id, title }: Pick<CalendarEvent, "id" | "title">) {
    const isMeant = await confirm({
      title: tx("Afspraak verwijderen?", "Delete appointment?", "حذف الموعد؟"),
      message: title,
      action: t("settings.delete"),
      destructive: true,
    });
    // After a no or a failed deletion the form stays as it is and the alarms are left alone.
    if (!isMeant || !(await succeeds(removeEvent(id)))) return;
    close();
    planAlarms();
  }

  async function toggleDone({ id, done }: CalendarEvent) {
    // The new value is the opposite of the one in the event handed in, so that has to be current:
    // an outdated one would write what is already stored.
    if (await succeeds(updateEvent(id, { done: !done }))) planAlarms();
  }

  return { isOpen, form, change, open, close, save, isSaving: busy, remove, toggleDone };
}

/**
 * Turns the outcome of a change into true or false, so that callers can simply stop on a failure.
 * The error itself goes no further. Standing below the hook does no harm, as it is first called
 * when the user acts, long after the module has loaded.
 */
const succeeds = (change: Promise<unknown>) =>
  change.then(
    () => true,
    () => false,
  );
