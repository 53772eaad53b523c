import { StyleSheet, View } from "react-native";
import QRCode from "react-native-qrcode-svg";
import { Button } from "@/components/ui/button";
import { CodeText } from "@/components/ui/code-text";
import { Dialog } from "@/components/ui/dialog";
import { Hint } from "@/components/ui/text";
import type { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";
import { EMPTY_CODE } from "@/lib/network/child-codes";

/** What a code is for, and the code itself, bare: the scanner reads nothing else. */
export type QrSubject = { title: string; value: string };

type Props = {
  /** `useDialog<QrSubject>()` of the screen. */
  dialog: ReturnType<typeof useDialog<QrSubject>>;
  /** In place of the hint and the button in the user's language. */
  hint?: string;
  closeTitle?: string;
};

/** Shows a code of a person or a child, for another phone to scan. */
export function QrDialog({ dialog, hint, closeTitle }: Props) {
  const { tx } = useTexts();
  const { title, value = "" } = dialog.subject ?? {};
  return (
    <Dialog
      visible={dialog.visible}
      onClose={dialog.close}
      title={title}
      actions={<Button kind="secondary" title={closeTitle ?? tx("Sluiten", "Close", "إغلاق")} onPress={dialog.close} />}
    >
      <View style={styles.paper} role="img" aria-label={value}>
        <QRCode value={value || EMPTY_CODE} size={180} />
      </View>
      {value !== "" && (
        <CodeText tone="primary" align="center">
          {value}
        </CodeText>
      )}
      <Hint align="center">
        {hint ??
          tx(
            "Laat de andere persoon deze code scannen",
            "Let the other person scan this code",
            "اجعل الشخص الآخر يمسح هذا الرمز",
          )}
      </Hint>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  // White in the dark scheme, too: cameras read dark on light.
  paper: { alignSelf: "center", padding: 16, borderRadius: 16, backgroundColor: "#FFFFFF" },
});
