/*
 * Lets her edit the settings that the cycle is reckoned with, and hands the parent only what she
 * changed. Dates and switches go straight into the edits, while the three lengths are kept as
 * typed text and turned into numbers on saving. If one length can't be read, nothing is saved and
 * that field gets the focus. Closing and disabling are left to the parent.
 */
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
import { type CycleForm, changedForm, formOf, readLength, WRONG_LENGTH } from "@/lib/haid/settings-form";
import { useTexts } from "@/lib/i18n/use-texts";
import { useEdits } from "@/lib/questionnaire/use-edits";

type Props = {
  /** Fills the fields, also with what comes in later. What she changes stays. */
  settings: HaidSettings;
  isSaving: boolean;
  /** Takes only what she changed. */
  onSave: (changes: Partial<CycleForm>) => void;
  onDisable: () => void;
  onClose: () => void;
};

/**
 * These names are keys of the form as well as of the typed texts and the input refs, so save can
 * copy a length across under the same name.
 */
type Length = "habitLength" | "cycleLength" | "gestationDays";
type EventDate = "pregnantSince" | "birthDate" | "miscarriageDate";

/** Her habit, her pregnancies, and what else the reckoning goes by. */
export function SettingsCard({ settings, isSaving, onSave, onDisable, onClose }: Props) {
  const { t, tx } = useTexts();
  const saved = formOf(settings);
  const { edits, edit } = useEdits(saved);
  // The saved values with her edits on top. The date fields and switches read this, so they show a
  // change before it is saved.
  const form = changedForm(saved, edits);
  // As they are typed: not every text is a length.
  const lengths = useEdits<Record<Length, string>>({
    habitLength: String(form.habitLength ?? ""),
    cycleLength: String(form.cycleLength ?? ""),
    gestationDays: String(form.gestationDays ?? ""),
  });
  // Errors stay hidden until the first attempt to save. After that each field is judged anew while
  // she types.
  const [isChecked, setChecked] = useState(false);
  const inputs = useRef<Partial<Record<Length, TextInput | null>>>({});

  // A plain function that returns an element, not a component. A component declared in here would
  // be a new type on each render, and its input would be mounted again and lose focus while
  // typing.
  const lengthField = (name: Length, label: string, example: number) => (
    <LabelledInput
      ref={(input) => {
        inputs.current[name] = input;
      }}
      label={label}
      value={lengths.form[name]}
      placeholder={String(example)}
      keyboardType="number-pad"
      error={isChecked && readLength(lengths.form[name]) === undefined ? tx(...WRONG_LENGTH) : null}
      onChangeText={(text) => lengths.edit({ [name]: text })}
    />
  );
  // The picker works with an empty string for no date and the form with null, so both directions
  // are converted here.
  const dateField = (name: EventDate, label: string) => (
    <ClearableDate label={label} value={form[name] ?? ""} onChange={(date) => edit({ [name]: date || null })} />
  );

  function save() {
    setChecked(true);
    // A copy, so that adding the lengths doesn't alter the edits held in state.
    const changes = { ...edits };
    // Only lengths that she touched are read, so an untouched one can't block saving and isn't
    // sent.
    for (const name of Object.keys(lengths.edits) as Length[]) {
      const length = readLength(lengths.form[name]);
      // The button stands a screen below the field that it refuses.
      if (length === undefined) return inputs.current[name]?.focus();
      // Only undefined means refused; other results are stored as they are. If the habit reads as
      // 7 but the cycle length is refused, the 7 isn't saved either, because onSave comes after
      // the loop.
      changes[name] = length;
    }
    onSave(changes);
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
          value={form.contraception}
          onChange={(contraception) => edit({ contraception })}
        />
        <SwitchRow
          title={tx("Herinnering aan ghusl", "Ghusl reminder", "تذكير بالغسل")}
          value={form.ghuslReminder}
          onChange={(ghuslReminder) => edit({ ghuslReminder })}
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

/**
 * An empty value means that no date is set, and then there is nothing to clear and no link. The
 * link's spoken label names the field, since several of these stand below each other.
 */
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
