import { router } from "expo-router";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { SpouseVisibilityNotice } from "@/components/form/banners";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { MONOSPACE } from "@/components/ui/code-text";
import { InputBox } from "@/components/ui/input-box";
import { Message } from "@/components/ui/message";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { useTexts } from "@/lib/i18n/use-texts";
import type { PartnerLinking } from "@/lib/network/use-link-partner";
import { useViewer } from "@/lib/profile/use-viewer";
import { InvitePartnerForm } from "./invite-partner-form";

/** Asks a spouse to be linked: by their code, typed or scanned, or by an invitation to make an account. */
export function LinkPartnerCard({ linking }: { linking: PartnerLinking }) {
  const { tx } = useTexts();
  const { isKnownMan } = useViewer();
  const [isInviting, setInviting] = useState(false);
  const placeholder = tx("Partner-ID", "Partner ID", "رقم هوية الشريك");

  return (
    <Card>
      <Text size="heading">{tx("Partner koppelen", "Link Spouse", "ربط الزوج / الزوجة")}</Text>
      <Text size="small" tone="muted">
        {tx(
          "Voer het ID van uw partner in of scan hun QR-code.",
          "Enter your partner's ID or scan their QR code.",
          "أدخل رقم هوية شريكك أو امسح رمز QR.",
        )}
      </Text>
      {!isKnownMan && <SpouseVisibilityNotice />}
      <InputBox
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        value={linking.code}
        onChangeText={linking.setCode}
        onSubmitEditing={linking.link}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="done"
        style={{ fontFamily: MONOSPACE }}
      />
      <Row gap={8} align="stretch">
        <Button
          title={tx("Koppelen", "Link", "ربط")}
          busy={linking.busy}
          onPress={linking.link}
          style={styles.button}
        />
        <Button
          kind="secondary"
          glyph="qr-code-scanner"
          title="QR"
          onPress={() => router.push("/qr-scanner")}
          style={styles.button}
        />
      </Row>
      <TextLink
        title={
          isInviting
            ? tx("Ik heb toch een ID", "I have an ID after all", "لديّ معرّف في الواقع")
            : tx("Partner heeft nog geen account?", "Partner doesn't have an account yet?", "الشريك ليس لديه حساب بعد؟")
        }
        onPress={() => setInviting(!isInviting)}
      />
      {isInviting && <InvitePartnerForm />}
      <Message kind={linking.outcome?.kind} text={linking.outcome?.text} />
    </Card>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
