/*
 * Gives the title, type, note and colour of a plan as controlled fields: the value comes in, a new
 * one goes out through onChange, and nothing is kept in between. The types and colours to choose
 * from come from shared lists whose titles are translation tuples, put through tx at render so
 * that they follow the language.
 */
import { ChoiceRow } from "@/components/ui/choice-row";
import { Glyph } from "@/components/ui/glyph";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { Swatch } from "@/components/ui/swatch";
import { useTexts } from "@/lib/i18n/use-texts";
import type { PlanType } from "@/lib/planner/appointments";
import { PLAN_COLORS, PLAN_TYPES } from "@/lib/planner/choices";
import { useColors } from "@/lib/theme/theme-provider";

// The fields that appointments and activities share.

type Field<T> = { value: T; onChange: (value: T) => void };

/**
 * Passes the text on as typed, spaces included; trimming is left to whoever uses it.
 */
export function TitleField({ value, onChange, example }: Field<string> & { example: string }) {
  const { tx } = useTexts();
  return (
    <LabelledInput
      label={tx("Titel", "Title", "العنوان")}
      placeholder={example}
      value={value}
      onChangeText={onChange}
      maxLength={100}
    />
  );
}

export function TypeField({ value, onChange }: Field<PlanType>) {
  const { tx } = useTexts();
  const label = tx("Type", "Type", "النوع");
  // Spreading the type first keeps its other properties, and the title after it replaces the tuple
  // by a string. In the opposite order the tuple would win.
  return (
    <LabelledField label={label}>
      <ChoiceRow
        solid
        label={label}
        options={PLAN_TYPES.map((type) => ({ ...type, title: tx(...type.title) }))}
        value={value}
        onChange={onChange}
      />
    </LabelledField>
  );
}

/**
 * An emptied note comes out as an empty string, not as null the way a colour does.
 */
export function NoteField({ value, onChange }: Field<string>) {
  const { tx } = useTexts();
  return (
    <LabelledInput
      label={tx("Notitie", "Note", "ملاحظة")}
      optional
      placeholder={tx("Extra details...", "Extra details...", "تفاصيل إضافية...")}
      value={value}
      onChangeText={onChange}
      maxLength={500}
      lines={3}
    />
  );
}

/**
 * Null stands for no colour. "None" is marked for any falsy value and the others by exact
 * equality, so a kept colour that isn't in PLAN_COLORS leaves no swatch marked.
 */
export function ColorField({ value, onChange }: Field<string | null>) {
  const { tx } = useTexts();
  const colors = useColors();
  const label = tx("Kleur", "Color", "اللون");
  // The tick follows the same test as isChosen, while the glyph of "None" stays whether it is
  // chosen or not.
  return (
    <LabelledField label={label} optional>
      <Row wrap gap={4} role="radiogroup" aria-label={label}>
        <Swatch
          name={tx("Geen", "None", "بدون")}
          color={colors.surface}
          isChosen={!value}
          onPress={() => onChange(null)}
        >
          <Glyph name="block" size={20} tone="muted" />
        </Swatch>
        {PLAN_COLORS.map((color) => (
          <Swatch
            key={color.value}
            name={tx(...color.title)}
            color={color.value}
            isChosen={color.value === value}
            onPress={() => onChange(color.value)}
          >
            {color.value === value && <Glyph name="check" size={20} tone="onPrimary" />}
          </Swatch>
        ))}
      </Row>
    </LabelledField>
  );
}
