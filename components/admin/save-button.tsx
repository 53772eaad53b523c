import { Button } from "@/components/ui/button";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = {
  record: { isNew: boolean; isSaving: boolean; canSave: boolean; save: () => void };
  /** What it says while the record is a new one. */
  add: string;
};

export function SaveButton({ record: { isNew, isSaving, canSave, save }, add }: Props) {
  const { tx } = useTexts();
  const title = isNew ? add : tx("Wijzigingen opslaan", "Save changes", "حفظ التعديلات");
  return <Button title={title} busy={isSaving} disabled={!canSave} onPress={save} />;
}
