import { useState } from "react";
import { View } from "react-native";
import { Chip } from "@/components/ui/chip";
import { DatePicker } from "@/components/ui/date-picker";
import { Glyph } from "@/components/ui/glyph";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { Stepper } from "@/components/ui/stepper";
import { SwitchRow } from "@/components/ui/switch-row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { TimePicker } from "@/components/ui/time-picker";
import { useTexts } from "@/lib/i18n/use-texts";
import type { AppointmentForm } from "@/lib/planner/appointment-form";
import { isUsualReminder, REMINDERS } from "@/lib/planner/choices";
import type { AppointmentEditor } from "@/lib/planner/use-appointment-editor";
import type { PrayerLocation } from "@/lib/prayer/place";
import { EditorSheet } from "./editor-sheet";
import { LocationPicker } from "./location-picker";
import { ColorField, NoteField, TitleField, TypeField } from "./plan-fields";

type FormProps = { form: AppointmentForm; change: (changes: Partial<AppointmentForm>) => void };

/** Plans an appointment or changes one. While a place is chosen on the map, the sheet waits as it is. */
export function AppointmentEditorSheet({ editor, place }: { editor: AppointmentEditor; place: PrayerLocation | null }) {
  const { tx } = useTexts();
  const [isOnMap, setOnMap] = useState(false);
  const { form, change } = editor;
  const { id } = form;

  return (
    <>
      <EditorSheet
        visible={editor.isOpen && !isOnMap}
        title={
          id
            ? tx("Afspraak bewerken", "Edit appointment", "تعديل الموعد")
            : tx("Nieuwe afspraak", "New appointment", "موعد جديد")
        }
        onClose={editor.close}
        onSave={editor.save}
        canSave={form.title.trim() !== ""}
        isSaving={editor.isSaving}
        onDelete={id ? () => editor.remove({ id, title: form.title }) : undefined}
      >
        <TypeField value={form.type} onChange={(type) => change({ type })} />
        <TitleField
          value={form.title}
          onChange={(title) => change({ title })}
          example={tx("Bijv. Tandarts", "E.g. Dentist", "مثال: طبيب الأسنان")}
        />
        <SwitchRow
          title={tx("Hele dag", "All day", "طوال اليوم")}
          value={form.allDay}
          onChange={(allDay) => change({ allDay })}
        />
        <TimeFields form={form} change={change} />
        <NoteField value={form.note} onChange={(note) => change({ note })} />
        <PlaceFields form={form} change={change} onMap={() => setOnMap(true)} />
        <ReminderField form={form} change={change} />
        <ColorField value={form.color} onChange={(color) => change({ color })} />
      </EditorSheet>
      <LocationPicker
        visible={isOnMap}
        centre={place}
        selection={form.point && { ...form.point, address: form.location }}
        onClose={() => setOnMap(false)}
        onPick={({ address, lat, lng }) => {
          change({ location: address, point: { lat, lng } });
          setOnMap(false);
        }}
      />
    </>
  );
}

const EARLIEST = new Date(2000, 0, 1);
const LATEST = new Date(2099, 11, 31);

function TimeFields({ form, change }: FormProps) {
  const { tx } = useTexts();
  const [date, start, end] = [
    tx("Datum", "Date", "التاريخ"),
    tx("Van", "Start", "البداية"),
    tx("Tot", "End", "النهاية"),
  ];
  return (
    <>
      <LabelledField label={date}>
        <DatePicker
          accessibilityLabel={date}
          value={form.date}
          onChange={(day) => change({ date: day })}
          format={(day) => day}
          minDate={EARLIEST}
          maxDate={LATEST}
        />
      </LabelledField>
      {!form.allDay && (
        <Row gap={8} align="flex-start">
          <View style={{ flex: 1 }}>
            <LabelledField label={start}>
              <TimePicker label={start} value={form.start} onChange={(time) => change({ start: time })} />
            </LabelledField>
          </View>
          <View style={{ flex: 1 }}>
            <LabelledField label={end}>
              <TimePicker
                label={end}
                value={form.end}
                startsAt={form.start}
                onChange={(time) => change({ end: time })}
                onClear={() => change({ end: null })}
              />
            </LabelledField>
          </View>
        </Row>
      )}
    </>
  );
}

function PlaceFields({ form, change, onMap }: FormProps & { onMap: () => void }) {
  const { t, tx } = useTexts();
  return (
    <>
      <LabelledInput
        label={t("settings.location")}
        optional
        placeholder={tx("Plaats of adres...", "Place or address...", "المكان أو العنوان...")}
        value={form.location}
        // What is typed is no longer the point on the map.
        onChangeText={(location) => change({ location, point: null })}
        maxLength={120}
        trailing={<MapButton onPress={onMap} />}
      />
      {form.showsTravelCity && (
        <LabelledInput
          label={tx(
            "Stad (je reist tijdens Jumu'ah)",
            "City (travelling during Jumu'ah)",
            "المدينة (مسافر وقت الجمعة)",
          )}
          placeholder={tx("Naam van de stad", "City name", "اسم المدينة")}
          value={form.travelCity}
          onChangeText={(travelCity) => change({ travelCity })}
          maxLength={80}
          autoFocus={form.travelCity === ""}
        />
      )}
    </>
  );
}

function MapButton({ onPress }: { onPress: () => void }) {
  const { tx } = useTexts();
  return (
    <Tappable onPress={onPress} style={{ paddingHorizontal: 14 }}>
      <Row gap={6}>
        <Glyph name="map" size={20} tone="primary" />
        <Text size="small" strong tone="primary">
          {tx("Kies", "Pick", "تحديد")}
        </Text>
      </Row>
    </Tappable>
  );
}

const CUSTOM_REMINDER = 120;

function ReminderField({ form, change }: FormProps) {
  const { tx, dig } = useTexts();
  const { reminder, hasCustomReminder } = form;
  const label = tx("Herinnering", "Reminder", "التذكير");
  const minutes = reminder ?? CUSTOM_REMINDER;
  const ownReminder = isUsualReminder(reminder) ? CUSTOM_REMINDER : reminder;

  return (
    <LabelledField label={label}>
      <Row wrap gap={8} role="radiogroup" aria-label={label}>
        {REMINDERS.map(({ value, title }) => (
          <Chip
            key={value}
            role="radio"
            title={tx(...title)}
            selected={!hasCustomReminder && value === reminder}
            onPress={() => change({ hasCustomReminder: false, reminder: value })}
          />
        ))}
        <Chip
          role="radio"
          title={tx("Aangepast", "Custom", "مخصّص")}
          selected={hasCustomReminder}
          onPress={() => change({ hasCustomReminder: true, reminder: ownReminder })}
        />
      </Row>
      {hasCustomReminder && (
        <Stepper
          label={label}
          value={minutes}
          onChange={(value) => change({ reminder: value })}
          min={5}
          max={720}
          step={5}
          title={tx(
            `${dig(minutes)} min ervoor`,
            `${dig(minutes)} min before`,
            `قبل بـ ${dig(minutes)} ${minutes <= 10 ? "دقائق" : "دقيقة"}`,
          )}
        />
      )}
    </LabelledField>
  );
}
