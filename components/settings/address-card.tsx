/*
 * Lets a parent edit the address in their profile. The inputs start from the profile in the app
 * state, useEdits keeps track of what is typed, and nothing reaches the profile until the button
 * is pressed. After a successful save the button turns into a confirmation for a moment.
 */
import { useEffect, useState } from "react";
import { Button } from "@/components/ui/button";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { LabelledInput } from "@/components/ui/labelled-field";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { useEdits } from "@/lib/questionnaire/use-edits";

/**
 * How long the confirmation stays, in milliseconds.
 */
const SAVED_MS = 2000;

/**
 * Each key names a field of the parent profile; it picks the value to show and the field that
 * typing changes.
 */
const FIELDS = [
  {
    key: "streetHouseNumber",
    label: ["Straat & Huisnummer", "Street & House number", "الشارع ورقم البيت"],
    example: ["bijv. Hoofdstraat 12", "e.g. Main Street 12", "مثال: شارع النور 12"],
  },
  {
    key: "postalCodeCity",
    label: ["Postcode & Stad", "Postal code & City", "الرمز البريدي والمدينة"],
    example: ["bijv. 1234 AB Amsterdam", "e.g. 1234 AB Amsterdam", "مثال: 1234 AB أمستردام"],
  },
  {
    key: "country",
    label: ["Land", "Country", "البلد"],
    example: ["bijv. Nederland", "e.g. Netherlands", "مثال: هولندا"],
  },
] satisfies { key: string; label: Texts; example: Texts }[];

type Address = Record<(typeof FIELDS)[number]["key"], string>;

export function AddressCard() {
  const { t } = useTexts();
  return (
    <ExpandableSection glyph="location-on" title={t("auth.step_address")}>
      <AddressEditor />
    </ExpandableSection>
  );
}

function AddressEditor() {
  const { tx } = useTexts();
  const { state, updateParentProfile } = useAppState();
  const { streetHouseNumber, postalCodeCity, country } = state.parentProfile;
  const { form, edits, edit, clear } = useEdits<Address>({ streetHouseNumber, postalCodeCity, country });
  /** Counts the saves, so that each shows for its whole time. */
  const [saves, setSaves] = useState(0);
  const [isSaved, setSaved] = useState(false);

  // Zero means that nothing has been saved since mounting, so no confirmation shows. With a save
  // at 0 ms and another at 1500 ms, the count goes from 1 to 2, the cleanup stops the first timer,
  // and the confirmation ends at 3500 ms instead of 2000. The cleanup also stops the timer on
  // unmounting.
  useEffect(() => {
    if (saves === 0) return;
    setSaved(true);
    const timer = setTimeout(() => setSaved(false), SAVED_MS);
    return () => clearTimeout(timer);
  }, [saves]);

  // The order matters: the edits are cleared and the save counted only once the update has
  // succeeded. If it rejects, both are skipped, and no confirmation appears.
  async function save() {
    await updateParentProfile(edits);
    clear();
    setSaves((count) => count + 1);
  }

  return (
    <>
      {FIELDS.map(({ key, label, example }) => (
        <LabelledInput
          key={key}
          label={tx(...label)}
          placeholder={tx(...example)}
          value={form[key]}
          onChangeText={(text) => edit({ [key]: text })}
        />
      ))}
      <Button
        kind={isSaved ? "success" : "primary"}
        title={
          isSaved ? tx("✓ Opgeslagen", "✓ Saved", "✓ تم الحفظ") : tx("Adres opslaan", "Save Address", "حفظ العنوان")
        }
        onPress={save}
      />
    </>
  );
}
