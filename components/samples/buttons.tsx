import { Button } from "@/components/ui/button";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { TextLink } from "@/components/ui/text-link";
import { showToast } from "@/lib/dialogs/toast";
import { useTexts } from "@/lib/i18n/use-texts";

export function ButtonSample() {
  const { tx } = useTexts();
  const save = tx("Opslaan", "Save", "حفظ");
  const press = () => showToast(save);
  return (
    <>
      <Button title={save} icon="checkmark" onPress={press} />
      <Button kind="secondary" title={tx("Delen", "Share", "مشاركة")} icon="square.and.arrow.up" onPress={press} />
      <Button kind="danger" title={tx("Verwijderen", "Delete", "حذف")} icon="trash.fill" onPress={press} />
      <Row>
        <Button busy title={save} style={{ flex: 1 }} />
        <Button disabled title={save} style={{ flex: 1 }} />
      </Row>
      <Row style={{ justifyContent: "space-between" }}>
        <TextLink title={tx("Later", "Later", "لاحقًا")} onPress={press} />
        <IconButton label={tx("Wijzigen", "Edit", "تعديل")} icon="pencil" tone="primary" onPress={press} />
      </Row>
    </>
  );
}
