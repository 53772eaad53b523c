/*
 * Draws one card with a row per child, and hands a child's code up to the parent when its button
 * is pressed. ChildCodesCard walks `family` and passes each child on with its position, from which
 * ChildCode has childCode work out the code. Nothing is stored here, and the QR code itself is
 * shown by whoever supplied onShowQr.
 */
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { CodeText } from "@/components/ui/code-text";
import { IconButton } from "@/components/ui/icon-button";
import { ListRow } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import type { Child } from "@/lib/app-state/types";
import { useTexts } from "@/lib/i18n/use-texts";
import { childCode } from "@/lib/network/child-codes";
import type { QrSubject } from "./qr-dialog";

type Props = {
  /** In the screen's own order, from which the phone's codes take their number. */
  family: readonly Child[];
  onShowQr: (subject: QrSubject) => void;
};

/** The codes by which others find the family's children. */
export function ChildCodesCard({ family, onShowQr }: Props) {
  const { t } = useTexts();
  return (
    <Card>
      <ListRow glyph="child-care" title={t("network.child_id")} />
      {family.length === 0 && <Text tone="muted">{t("family.no_children")}</Text>}
      {family.map((child, index) => (
        <ChildCode key={child.id} child={child} index={index} onShowQr={onShowQr} />
      ))}
    </Card>
  );
}

function ChildCode({ child, index, onShowQr }: { child: Child; index: number } & Pick<Props, "onShowQr">) {
  const { tx } = useTexts();
  // The index counts from zero here, while the name shown in the row counts from one. Without a
  // code, both the text and the button are left out, so onShowQr gets a code that is also on
  // screen.
  const code = childCode(child, index);
  // Serves as the button's label and as the title given to onShowQr. A nameless child at index 1
  // is "Kind 2" in the row, but "Kind - QR" here.
  const title = `${child.name || "Kind"} - QR`;
  return (
    <Row>
      <View style={{ flex: 1, gap: 2 }}>
        <Text strong>{child.name || `Kind ${index + 1}`}</Text>
        <Hint>{child.birthDate || tx("Geen geboortedatum", "No birth date", "لا تاريخ ميلاد")}</Hint>
        {code && (
          <CodeText size="small" tone="primary">
            {code}
          </CodeText>
        )}
      </View>
      {code && (
        <IconButton label={title} glyph="qr-code" tone="primary" onPress={() => onShowQr({ title, value: code })} />
      )}
    </Row>
  );
}
