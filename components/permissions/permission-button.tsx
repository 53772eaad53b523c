import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Chevron, RowLabel } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { useTexts } from "@/lib/i18n/use-texts";
import type { PermissionRow, RowStatus } from "@/lib/permissions/statuses";
import { useColors } from "@/lib/theme/theme-provider";

/** One permission with its state; a tap asks for it or opens the phone's settings. */
export function PermissionButton({ permission, onPress }: { permission: PermissionRow; onPress: () => void }) {
  const { tx } = useTexts();
  const { icon, iconColor, status } = permission;
  const title = tx(permission.titleNl, permission.titleEn, permission.titleAr);
  const reason = tx(permission.descNl, permission.descEn, permission.descAr);
  const state = {
    granted: tx("Toegestaan", "Granted", "مسموح"),
    denied: tx("Geweigerd", "Denied", "مرفوض"),
    undetermined: "",
    unavailable: "",
  }[status];

  return (
    <Card
      onPress={onPress}
      tone={status === "granted" ? "success" : undefined}
      accessibilityLabel={[title, state].filter(Boolean).join(", ")}
      accessibilityHint={reason}
      style={styles.button}
    >
      <Row>
        <RowLabel glyph={icon} tint={iconColor} title={title} hint={reason} />
        <StatusMark status={status} />
      </Row>
    </Card>
  );
}

function StatusMark({ status }: { status: RowStatus }) {
  const colors = useColors();
  if (status === "granted")
    return (
      <View style={[styles.mark, { backgroundColor: colors.success }]}>
        <Glyph name="check" size={18} color="#FFFFFF" />
      </View>
    );
  if (status === "denied")
    return (
      <View style={[styles.mark, { backgroundColor: `${colors.error}1F` }]}>
        <Glyph name="close" size={18} color={colors.error} />
      </View>
    );
  return (
    <View style={styles.mark}>
      <Chevron />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { padding: 14 },
  mark: { width: 28, height: 28, borderRadius: 14, alignItems: "center", justifyContent: "center" },
});
