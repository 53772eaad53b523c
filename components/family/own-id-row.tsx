/*
 * Holds two cards, of which the page shows one: a prompt to sign in, or the user's own code. The
 * code's card leads to the network screen and has a button for the QR code. It doesn't draw that
 * code itself but hands a title and the value to onShowQr, so the caller owns the dialog.
 */
import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import type { QrSubject } from "@/components/network/qr-dialog";
import { Card } from "@/components/ui/card";
import { CodeText } from "@/components/ui/code-text";
import { IconButton } from "@/components/ui/icon-button";
import { ListRow } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useOwnCode } from "@/lib/network/use-own-code";

/**
 * Takes the place of the code's row for a user who isn't signed in; the whole row leads to the
 * login screen.
 */
export function SignInPrompt() {
  const { tx } = useTexts();
  return (
    <Card tone="primary" style={styles.card}>
      <ListRow
        glyph="login"
        title={tx("Inloggen voor synchronisatie", "Sign in for sync", "تسجيل الدخول للمزامنة")}
        hint={tx(
          "Log in om gegevens te delen met uw partner",
          "Sign in to share data with your partner",
          "سجّل الدخول لمشاركة البيانات مع شريكك",
        )}
        onPress={() => router.navigate("/login")}
      />
    </Card>
  );
}

/** The code by which others find the user. Without one there is no row. */
export function OwnIdRow({ onShowQr }: { onShowQr: (subject: QrSubject) => void }) {
  const { tx } = useTexts();
  const { code } = useOwnCode();
  // An empty code counts as none, so the dialog never gets an empty value from here.
  if (!code) return null;

  // Used twice: as the button's label and as the title of the dialog that it opens.
  const title = tx("Mijn QR-code", "My QR Code", "رمز QR الخاص بي");
  // The QR button stands beside the link and not within it, so that a press on it doesn't also go
  // to the network screen.
  return (
    <Card style={styles.card}>
      <Row gap={4}>
        <Tappable role="link" onPress={() => router.navigate("/network")} style={styles.fill}>
          <Row wrap gap={8}>
            <Text>🪪</Text>
            <View style={styles.code}>
              <Hint>{tx("Mijn ID", "My ID", "هويتي")}</Hint>
              <CodeText>{code}</CodeText>
            </View>
            <Text size="small" strong tone="primary">
              {tx("Netwerk →", "Network →", "الشبكة →")}
            </Text>
          </Row>
        </Tappable>
        <IconButton label={title} glyph="qr-code-2" tone="primary" onPress={() => onShowQr({ title, value: code })} />
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 8 },
  fill: { flex: 1 },
  // A code stays in one line: what follows it goes below when there is no room.
  code: { flexGrow: 1 },
});
