/*
 * Draws an input and two buttons over state that the caller owns: the text, the busy flag and the
 * action come from linking, and the form holds nothing itself. Submitting from the keyboard and
 * pressing the first button run the same linking.link, while the second button only navigates to
 * the scanner's route.
 */
import { router } from "expo-router";
import { StyleSheet } from "react-native";
import { Button } from "@/components/ui/button";
import { MONOSPACE } from "@/components/ui/code-text";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { useTexts } from "@/lib/i18n/use-texts";
import type { PartnerLinking } from "@/lib/network/use-link-partner";

/** Somebody's code, typed or scanned, to ask them to be linked. */
export function PartnerCodeForm({ linking, placeholder }: { linking: PartnerLinking; placeholder: string }) {
  const { tx } = useTexts();
  return (
    <>
      <InputBox
        placeholder={placeholder}
        value={linking.code}
        onChangeText={linking.setCode}
        onSubmitEditing={linking.link}
        code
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
          onPress={() => router.navigate("/qr-scanner")}
          style={styles.button}
        />
      </Row>
    </>
  );
}

/**
 * Equal flex makes the two buttons share the row evenly, however long the translated title is.
 */
const styles = StyleSheet.create({ button: { flex: 1 } });
