import { router } from "expo-router";
import { Button } from "@/components/ui/button";
import { Dialog } from "@/components/ui/dialog";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useTileStyle } from "@/components/ui/use-tile-style";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";
import { WifeCycleStatus } from "./wife-cycle-status";

type Person = { id: number; name?: string | null };

type Props = {
  /** Whom the card is about. */
  cp: Person;
  /** The viewer's links to spouses. */
  partners: readonly { id: number; confirmed: boolean }[];
  viewerGender: string;
};

/** Below the card of a confirmed spouse: her state for a husband, and the way to the profile. */
export function WifeCardActions({ cp, partners, viewerGender }: Props) {
  const { tx } = useTexts();
  const dialog = useDialog();
  const button = useTileStyle(BUTTON_WIDTH);
  if (!partners.some(({ id, confirmed }) => confirmed && id === cp.id)) return null;

  const about = (title: string) => ({ title, accessibilityLabel: cp.name ? `${title}: ${cp.name}` : title });
  const openProfile = () => router.navigate({ pathname: "/spouse-profile", params: { partnerId: String(cp.id) } });
  return (
    <Row gap={8} align="stretch" wrap>
      {viewerGender === "man" && (
        <Button
          kind="danger"
          {...about(tx("Menstruatie", "Menses", "الحيض وأثره"))}
          style={button}
          onPress={dialog.open}
        />
      )}
      <Button
        kind="secondary"
        {...about(tx("Profiel", "Profile", viewerGender === "vrouw" ? "ملفه" : "ملفها"))}
        style={button}
        onPress={openProfile}
      />
      <StateDialog wife={cp} visible={dialog.visible} onClose={dialog.close} />
    </Row>
  );
}

/** For "Menstruatie". */
const BUTTON_WIDTH = 136;

type DialogProps = { wife: Person; visible: boolean; onClose: () => void };

/** Her days are asked for when he opens it, not before. */
function StateDialog({ wife, visible, onClose }: DialogProps) {
  const { tx } = useTexts();
  const title = tx("Menstruatie en gevolg", "Menses & ruling", "الحيض وأثره");
  return (
    <Dialog
      visible={visible}
      title={`${title} — ${wife.name || tx("Partner", "Spouse", "الزوجة")}`}
      actions={<Button kind="secondary" title={tx("Sluiten", "Close", "إغلاق")} onPress={onClose} />}
      onClose={onClose}
    >
      <WifeCycleStatus
        wifeId={wife.id}
        emptyFallback={
          <Text>{tx("Nog geen cyclusinfo gedeeld.", "No cycle info shared yet.", "لم تُشارَك معلومات الدورة بعد.")}</Text>
        }
      />
    </Dialog>
  );
}
