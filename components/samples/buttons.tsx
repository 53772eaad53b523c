/*
 * Shows the kinds and states of the buttons side by side, with a text link and an icon button.
 * Whatever can be pressed answers with the same toast, so a press can be seen to arrive; the busy
 * and the disabled button have no handler.
 */
import { Button } from "@/components/ui/button";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { TextLink } from "@/components/ui/text-link";
import { showToast } from "@/lib/dialogs/toast";
import { useTexts } from "@/lib/i18n/use-texts";

export function ButtonSample() {
  const { t, tx } = useTexts();
  // Looked up once, since it serves both as a title and as the text of the toast.
  const save = t("settings.save");
  const press = () => showToast(save);
  return (
    <>
      <Button title={save} glyph="check" onPress={press} />
      <Button kind="secondary" title={t("monitor.share")} glyph="share" onPress={press} />
      <Button kind="danger" title={t("settings.delete")} glyph="delete" onPress={press} />
      <Row>
        <Button busy title={save} style={{ flex: 1 }} />
        <Button disabled title={save} style={{ flex: 1 }} />
      </Row>
      <Row style={{ justifyContent: "space-between" }}>
        <TextLink title={tx("Later", "Later", "لاحقًا")} onPress={press} />
        <IconButton label={tx("Wijzigen", "Edit", "تعديل")} glyph="edit" tone="primary" onPress={press} />
      </Row>
    </>
  );
}
