/*
 * Frames a form with a header, a scrolling body and a row of buttons below it. It keeps no state:
 * the caller passes the fields as children and decides when the sheet shows and when saving is
 * possible.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { SheetFrame, SheetHeader } from "@/components/ui/bottom-sheet";
import { Button } from "@/components/ui/button";
import { Row } from "@/components/ui/row";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = {
  visible: boolean;
  title: string;
  /**
   * Reached from the header's close button and from the frame's onBack alike.
   */
  onClose: () => void;
  /**
   * Saving doesn't close the sheet from here; the caller does that through visible.
   */
  onSave: () => void;
  canSave: boolean;
  isSaving: boolean;
  /** Only of what is kept already. */
  onDelete?: () => void;
  children: ReactNode;
};

/** A form over the planner. Its buttons stay in sight, and a tap beside it loses nothing. */
export function EditorSheet({ visible, title, onClose, onSave, canSave, isSaving, onDelete, children }: Props) {
  const { t } = useTexts();
  // Without growing but with shrinking, a short form keeps its own height and a long one scrolls
  // within the 90%. "handled" lets a tap on a button in the form work at once while the keyboard
  // is up, instead of being spent on closing it.
  return (
    <SheetFrame title={title} visible={visible} maxHeight="90%" onBack={onClose}>
      <SheetHeader title={title} onClose={onClose} />
      <ScrollView
        style={{ flexGrow: 0, flexShrink: 1 }}
        contentContainerStyle={{ gap: 16, paddingBottom: 4 }}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
      <Row gap={8}>
        {onDelete && <Button kind="danger" glyph="delete-outline" title={t("settings.delete")} onPress={onDelete} />}
        <Button title={t("settings.save")} disabled={!canSave} busy={isSaving} onPress={onSave} style={{ flex: 1 }} />
      </Row>
    </SheetFrame>
  );
}
