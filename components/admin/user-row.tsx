import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Chevron } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import type { AdminUser } from "@/lib/admin/records";
import { roleLook } from "@/lib/admin/roles";
import { sideBySide } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";

/** An account in the list of all. */
export function UserRow({ user, onPress }: { user: AdminUser; onPress: () => void }) {
  const { tx } = useTexts();
  const { id, name, email, publicId, role, profileComplete } = user;
  const look = role ? roleLook(role) : undefined;
  const code = publicId || tx("Nog niet aangemaakt", "Not created yet", "لم يُنشأ بعد");
  return (
    <Card onPress={onPress} style={styles.card}>
      <Row>
        <View style={styles.words}>
          <Text strong>{name || "—"}</Text>
          {email && <Hint>{email}</Hint>}
          <Hint>
            {sideBySide([`${tx("Uniek nummer: ", "Unique ID: ", "الرقم المميّز: ")}${code}`, `#${id ?? "—"}`], "  ·  ")}
          </Hint>
          <Row wrap gap={6} style={styles.badges}>
            {look && <StatusBadge title={tx(...look.title)} tone={look.color} />}
            {profileComplete === false && (
              <StatusBadge title={tx("Onvolledig", "Incomplete", "غير مكتمل")} tone="error" />
            )}
          </Row>
        </View>
        <Chevron />
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 12 },
  words: { flex: 1, gap: 2 },
  badges: { paddingTop: 4 },
});
