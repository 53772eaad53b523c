import { router } from "expo-router";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { DatePicker } from "@/components/ui/date-picker";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { useBusy } from "@/lib/async/use-jobs";
import { NAME_LENGTH } from "@/lib/children/child";
import { type Correction, correctionOf } from "@/lib/children/correct-child";
import { ALREADY_ADDED } from "@/lib/children/problems";
import { useNamesake } from "@/lib/children/use-namesake";
import { useTexts } from "@/lib/i18n/use-texts";
import { useEdits } from "@/lib/questionnaire/use-edits";
import { showAlert } from "@/platform/alert";
import { GenderField } from "./gender-field";

const EARLIEST = new Date(2000, 0, 1);

/** What a parent types here while the form is closed and opened again. */
export const useCorrection = ({ name, birthDate, gender }: Child) => useEdits<Correction>({ name, birthDate, gender });

type Props = { child: Child; correction: ReturnType<typeof useCorrection>; onSaved: () => void };

/** Corrects a child's name, birth date and gender. */
export function CorrectionForm({ child, correction: { form, edit, clear }, onSaved }: Props) {
  const { t, tx } = useTexts();
  const { state, updateChild } = useAppState();
  const joinNamesake = useNamesake();
  const { busy, run } = useBusy();
  const birthDate = tx("Geboortedatum", "Date of birth", "تاريخ الميلاد");

  const save = () =>
    run(async () => {
      const changes = correctionOf(child, form, state.children, state.parentProfile.firstName);
      const joined = changes ? null : await joinNamesake(child, { ...form, name: form.name.trim() || child.name });
      if (joined === false) return;
      if (!joined && !(changes && (await updateChild(child.id, changes)))) {
        return showAlert(tx(...ALREADY_ADDED.title), tx(...ALREADY_ADDED.message));
      }
      clear();
      onSaved();
      const id = joined?.id ?? changes?.id;
      if (id !== child.id) router.setParams({ id });
    });

  return (
    <Card>
      <LabelledInput
        label={t("network.name")}
        placeholder={tx("Naam van het kind", "Child's name", "اسم الطفل")}
        maxLength={NAME_LENGTH}
        value={form.name}
        onChangeText={(name) => edit({ name })}
      />
      <LabelledField label={birthDate}>
        <DatePicker
          accessibilityLabel={birthDate}
          placeholder={tx("Kies een datum", "Choose a date", "اختر تاريخًا")}
          minDate={EARLIEST}
          value={form.birthDate}
          onChange={(date) => edit({ birthDate: date })}
        />
      </LabelledField>
      <GenderField
        label={t("settings.gender")}
        boy={tx("Jongen", "Boy", "ذكر")}
        girl={tx("Meisje", "Girl", "أنثى")}
        value={form.gender}
        onChange={(gender) => edit({ gender })}
      />
      <Button title={t("settings.save")} busy={busy} onPress={save} />
    </Card>
  );
}
