import { useRef, useState } from "react";
import { type TextInput, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { DatePicker } from "@/components/ui/date-picker";
import { IconButton } from "@/components/ui/icon-button";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { SwitchRow } from "@/components/ui/switch-row";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import {
  DEFAULT_CYCLE_LENGTH,
  DEFAULT_HAID_DAYS,
  type HaidSettings,
  MISCARRIAGE_NIFAS_MIN_GESTATION,
} from "@/lib/haid/cycle-data";
import { type CycleForm, gestationOf, readLength, WRONG_LENGTH } from "@/lib/haid/settings-form";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = {
  /** Fills the fields when the card opens; later changes of it don't touch what she types. */
  settings: HaidSettings;
  isSaving: boolean;
  onSave: (form: CycleForm) => void;
  onDisable: () => void;
  onClose: () => void;
};

type Length = "habitLength" | "cycleLength" | "gestationDays";
type EventDate = "pregnantSince" | "birthDate" | "miscarriageDate";

/** Her habit, her pregnancies, and what else the reckoning goes by. */
export function SettingsCard({ settings, isSaving, onSave, onDisable, onClose }: Props) {
  const { t, tx } = useTexts();
  const [lengths, setLengths] = useState<Record<Length, string>>({
    habitLength: String(settings.habitLength ?? ""),
    cycleLength: String(settings.cycleLength ?? ""),
    gestationDays: String(settings.gestationDays ?? gestationOf(settings) ?? ""),
  });
  const [dates, setDates] = useState<Record<EventDate, string>>({
    pregnantSince: settings.pregnantSince ?? "",
    birthDate: settings.birthDate ?? "",
    miscarriageDate: settings.miscarriageDate ?? "",
  });
  const [contraception, setContraception] = useState(settings.contraception);
  const [ghuslReminder, setGhuslReminder] = useState(settings.ghuslReminder);
  const [isChecked, setChecked] = useState(false);
  const inputs = useRef<Partial<Record<Length, TextInput | null>>>({});

  const lengthField = (name: Length, label: string, example: number) => (
    <LabelledInput
      ref={(input) => {
        inputs.current[name] = input;
      }}
      label={label}
      value={lengths[name]}
      placeholder={String(example)}
      keyboardType="number-pad"
      error={isChecked && readLength(lengths[name]) === undefined ? tx(...WRONG_LENGTH) : null}
      onChangeText={(text) => setLengths({ ...lengths, [name]: text })}
    />
  );
  const dateField = (name: EventDate, label: string) => (
    <ClearableDate label={label} value={dates[name]} onChange={(date) => changeDate(name, date)} />
  );

  function changeDate(name: EventDate, date: string) {
    const changed = { ...dates, [name]: date };
    setDates(changed);
    const gestation = gestationOf(changed);
    if (gestation) setLengths({ ...lengths, gestationDays: String(gestation) });
  }

  /** The button stands a screen below the field that it refuses. */
  function showWrong() {
    const names = Object.keys(lengths) as Length[];
    const wrong = names.find((name) => readLength(lengths[name]) === undefined);
    if (wrong) inputs.current[wrong]?.focus();
  }

  function save() {
    setChecked(true);
    const habitLength = readLength(lengths.habitLength);
    const cycleLength = readLength(lengths.cycleLength);
    const gestationDays = readLength(lengths.gestationDays);
    if (habitLength === undefined || cycleLength === undefined || gestationDays === undefined) return showWrong();
    onSave({
      habitLength,
      cycleLength,
      gestationDays,
      pregnantSince: dates.pregnantSince || null,
      birthDate: dates.birthDate || null,
      miscarriageDate: dates.miscarriageDate || null,
      contraception,
      ghuslReminder,
    });
  }

  return (
    <Card>
      <Row>
        <Text size="heading" style={{ flex: 1 }}>
          {t("settings.title")}
        </Text>
        <IconButton
          glyph="close"
          label={tx("Instellingen sluiten", "Close settings", "إغلاق الإعدادات")}
          onPress={onClose}
        />
      </Row>
      {lengthField(
        "habitLength",
        tx(
          "Gewoonte (dagen menstruatie; leeg = automatisch)",
          "Habit (menses days; empty = learned)",
          "العادة (أيام الحيض؛ فارغ = تلقائي)",
        ),
        DEFAULT_HAID_DAYS,
      )}
      {lengthField(
        "cycleLength",
        tx(
          "Cycluslengte (dagen; leeg = automatisch)",
          "Cycle length (days; empty = learned)",
          "طول الدورة (أيام؛ فارغ = تلقائي)",
        ),
        DEFAULT_CYCLE_LENGTH,
      )}
      {dateField("pregnantSince", tx("Zwanger sinds", "Pregnant since", "حامل منذ"))}
      {dateField("birthDate", tx("Bevallingsdatum", "Birth date", "تاريخ الولادة"))}
      {dateField("miscarriageDate", tx("Miskraam op", "Miscarriage on", "تاريخ الإسقاط"))}
      {lengthField(
        "gestationDays",
        tx("Zwangerschapsduur bij miskraam (dagen)", "Gestation at miscarriage (days)", "عمر الحمل عند الإسقاط (أيام)"),
        MISCARRIAGE_NIFAS_MIN_GESTATION,
      )}
      <View>
        <SwitchRow
          title={tx("Anticonceptie", "Contraception", "موانع الحمل")}
          value={contraception}
          onChange={setContraception}
        />
        <SwitchRow
          title={tx("Herinnering aan ghusl", "Ghusl reminder", "تذكير بالغسل")}
          value={ghuslReminder}
          onChange={setGhuslReminder}
        />
      </View>
      <Button title={t("settings.save")} busy={isSaving} onPress={save} />
      <TextLink
        tone="error"
        title={tx("Uitschakelen en gegevens wissen", "Disable and delete data", "إيقاف الميزة وحذف البيانات")}
        onPress={onDisable}
      />
    </Card>
  );
}

type DateProps = { label: string; value: string; onChange: (date: string) => void };

function ClearableDate({ label, value, onChange }: DateProps) {
  const { tx } = useTexts();
  return (
    <LabelledField label={label}>
      <Row gap={4}>
        <View style={{ flex: 1 }}>
          <DatePicker accessibilityLabel={label} value={value} onChange={onChange} />
        </View>
        {value !== "" && (
          <TextLink
            tone="error"
            title={tx("Wissen", "Clear", "مسح")}
            accessibilityLabel={`${tx("Wissen", "Clear", "مسح")}: ${label}`}
            onPress={() => onChange("")}
          />
        )}
      </Row>
    </LabelledField>
  );
}
