/*
 * Lets the user settle a clash field by field when a colleague has saved the same record first.
 * ClashDialog takes the user's form and the latest stored version, and draws one Versions block
 * for each clashing name. A tap on a card adds that field's value to the local state chosen; the
 * save button hands the collected values to onChoose. Saving them is left to the caller.
 */
import { useState } from "react";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Dialog } from "@/components/ui/dialog";
import { SectionTitle } from "@/components/ui/section-title";
import { Hint, Text } from "@/components/ui/text";
import { describeValue, FIELD_LABELS, type FieldName } from "@/lib/admin/field-labels";
import type { Clash } from "@/lib/admin/use-record-form";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * Form is the type of the record being edited. onChoose gets the clashing fields alone, not a
 * whole form.
 */
type Props<Form> = {
  form: Form;
  clash: Clash<Form>;
  onChoose: (chosen: Partial<Form>) => void;
  /** Back to the form; nothing has been saved. */
  onClose: () => void;
};

/** Shows what the user and a colleague made of the same fields; the user says what is to stay. */
export function ClashDialog<Form extends Partial<Record<FieldName, unknown>>>(props: Props<Form>) {
  const { form, clash, onChoose, onClose } = props;
  const { t, tx } = useTexts();
  // A field counts as decided once its name is a key in here, whatever its value, so an empty text
  // can be chosen as well. With two clashing names and one tapped, the save button stays disabled.
  const [chosen, setChosen] = useState<Partial<Form>>({});
  const versions = [
    { title: tx("Uw versie", "Your version", "نسختك"), from: form },
    { title: tx("Versie van een collega", "A colleague's version", "نسخة زميلك"), from: clash.latest },
  ];
  return (
    <Dialog
      visible
      onClose={onClose}
      title={tx("Een collega was u voor", "A colleague got there first", "سبقك زميل")}
      actions={
        <Button
          title={t("settings.save")}
          disabled={!clash.names.every((name) => name in chosen)}
          onPress={() => onChoose(chosen)}
        />
      }
    >
      <Text tone="muted">
        {tx(
          "Dit is intussen ook door een ander gewijzigd. Tik op wat moet blijven.",
          "Somebody else has changed this in the meantime. Tap the version to keep.",
          "غيّر شخص آخر هذا أيضًا في هذه الأثناء. اضغط على ما تريد إبقاءه.",
        )}
      </Text>
      {(clash.names as (keyof Form & FieldName)[]).map((name) => (
        <Versions
          key={name}
          name={name}
          versions={versions.map(({ title, from }) => ({ title, value: from[name] }))}
          isChosen={(value) => name in chosen && chosen[name] === value}
          onChoose={(value) => setChosen((now) => ({ ...now, [name]: value }))}
        />
      ))}
    </Dialog>
  );
}

type VersionsProps = {
  name: FieldName;
  versions: { title: string; value: unknown }[];
  /**
   * The dialog answers this with ===, so objects and arrays match by reference, not by content.
   */
  isChosen: (value: unknown) => boolean;
  onChoose: (value: unknown) => void;
};

function Versions({ name, versions, isChosen, onChoose }: VersionsProps) {
  const { tx, language } = useTexts();
  // An empty description falls back to the text for "empty"; otherwise the card of a cleared field
  // would show a title with nothing below it.
  return (
    <>
      <SectionTitle title={tx(...FIELD_LABELS[name])} />
      {versions.map(({ title, value }) => (
        <Card key={title} role="radio" chosen={isChosen(value)} onPress={() => onChoose(value)}>
          <Hint strong>{title}</Hint>
          <Text>{describeValue(name, value, language) || tx("(leeg)", "(empty)", "(فارغ)")}</Text>
        </Card>
      ))}
    </>
  );
}
