/*
 * Draws one form for both adding and changing a child, depending on whether a child is given. What
 * is typed, whether a save is busy and the saving itself live in the form hook; a field sends its
 * new value to the hook, and the button calls the hook's handler. Once the hook reports a save,
 * the form leaves through goBackOr with "/" as its argument.
 */
import { Button } from "@/components/ui/button";
import { DatePicker } from "@/components/ui/date-picker";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import type { Child } from "@/lib/app-state/types";
import { NAME_LENGTH } from "@/lib/children/child";
import { useChildForm } from "@/lib/children/use-child-form";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { GenderField } from "./gender-field";
import { OtherParentField } from "./other-parent-field";

type Props = {
  /** Without one a child is added. */
  child?: Child;
  /**
   * Handed on to the form hook as it is; nothing drawn directly here depends on it.
   */
  isFirstRun?: boolean;
};

/** Adds a child, or changes what is known of one. */
export function ChildForm({ child, isFirstRun = false }: Props) {
  const { t, tx } = useTexts();
  const form = useChildForm({ child, isFirstRun, onSaved: () => goBackOr("/") });
  // change takes just the fields that differ, as in change({ name }), so a field needn't know the
  // rest of the entry.
  const { entry, change } = form;
  const add = tx("Kind toevoegen", "Add Child", "إضافة طفل");
  // Adding uses the same words for the screen's title and its button, while editing has a text for
  // each.
  const save = child ? tx("Wijzigingen opslaan", "Save changes", "حفظ التغييرات") : add;

  return (
    <>
      <ScreenHeader title={child ? tx("Kind bewerken", "Edit Child", "تعديل الطفل") : add} />
      <ScreenScroll>
        <LabelledInput
          label={`${tx("Naam van het kind", "Child's name", "اسم الطفل")} *`}
          placeholder={tx("Bijv. Ahmed", "E.g. Ahmed", "مثال: أحمد")}
          maxLength={NAME_LENGTH}
          value={entry.name}
          onChangeText={(name) => change({ name })}
        />
        <GenderField
          label={t("settings.gender")}
          boy={tx("Jongen", "Boy", "ولد")}
          girl={tx("Meisje", "Girl", "بنت")}
          value={entry.gender}
          onChange={(gender) => change({ gender })}
        />
        <BirthDateField value={entry.birthDate} onChange={(birthDate) => change({ birthDate })} />
        <OtherParentField form={form} child={child} />
        {!child && <PublicIdField value={form.publicId} onChange={form.setPublicId} />}
        <Button
          title={save}
          busy={form.busy}
          busyTitle={tx("Opslaan...", "Saving...", "جاري الحفظ...")}
          onPress={form.handleSave}
        />
      </ScreenScroll>
    </>
  );
}

/**
 * Both fields below take and give plain strings, so an empty one means that nothing was filled in.
 */
type FieldProps = { value: string; onChange: (value: string) => void };

function BirthDateField(props: FieldProps) {
  const { tx } = useTexts();
  // Used twice: as the text above the picker and as its accessible name, which a screen reader
  // speaks.
  const label = tx("Geboortedatum", "Date of birth", "تاريخ الميلاد");
  return (
    <LabelledField label={label}>
      <DatePicker
        accessibilityLabel={label}
        placeholder={tx("Selecteer datum", "Select date", "اختر التاريخ")}
        {...props}
      />
    </LabelledField>
  );
}

/** A child's code holds letters and lines: the keyboard is the ordinary one. */
function PublicIdField({ value, onChange }: FieldProps) {
  // Drawn for a new child alone, and its value is kept beside the entry in the form hook, not
  // inside it.
  const { tx } = useTexts();
  return (
    <LabelledInput
      label={tx("BSN / ID-nummer", "BSN / ID number", "رقم الهوية / BSN")}
      placeholder={tx("Optioneel", "Optional", "اختياري")}
      hint={tx(
        "Bij het invullen van het BSN wordt het kind automatisch gekoppeld aan uw netwerk",
        "When BSN is entered, the child will be automatically linked to your network",
        "عند إدخال رقم الهوية سيتم ربط الطفل تلقائياً بشبكتك",
      )}
      code
      value={value}
      onChangeText={onChange}
    />
  );
}
