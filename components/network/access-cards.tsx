/*
 * Shows the user where the spouse's access to their profile stands, as one card or none. A waiting
 * request can be allowed or declined, and an access already given can be withdrawn. Both declining
 * and withdrawing go through revoke, and while an answer is under way the buttons are disabled, so
 * it can't be given twice.
 */
import { StyleSheet } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import type { SpouseProfile } from "@/lib/network/use-spouse-profile";

/** Whether the spouse asks to read the user's own profile, or may read it already. */
export function AccessCards({ spouse, name }: { spouse: SpouseProfile; name: string }) {
  const { tx } = useTexts();
  const { profile, answering, grant, revoke } = spouse;

  // Comes before the test for access, so a waiting question is shown first if both hold.
  if (profile?.incomingRequestPending) {
    return (
      <Card tone="warning">
        <Text>
          {tx(
            `${name} vraagt toestemming om uw profiel te bekijken.`,
            `${name} is asking permission to view your profile.`,
            `تطلب ${name} إذنك للاطلاع على ملفك الشخصي.`,
          )}
        </Text>
        <Row gap={8} align="stretch">
          <Button
            title={tx("Toestaan", "Allow", "السماح")}
            disabled={answering}
            onPress={grant}
            style={styles.button}
          />
          <Button
            kind="danger"
            title={tx("Weigeren", "Decline", "رفض")}
            disabled={answering}
            onPress={revoke}
            style={styles.button}
          />
        </Row>
      </Card>
    );
  }
  // Also covers a profile that isn't there yet, as the optional chain then gives undefined.
  if (!profile?.grantedToPartner) return null;
  return (
    <Card tone="success">
      <Text>
        {tx(
          `${name} heeft toegang tot uw profiel.`,
          `${name} has access to your profile.`,
          `لدى ${name} إذن للاطلاع على ملفك الشخصي.`,
        )}
      </Text>
      <Button kind="danger" title={tx("Intrekken", "Revoke", "سحب")} disabled={answering} onPress={revoke} />
    </Card>
  );
}

/**
 * Gives the two answers an equal share of the row, however long their words are.
 */
const styles = StyleSheet.create({ button: { flex: 1, paddingHorizontal: 8 } });
