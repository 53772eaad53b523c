import { StyleSheet, View } from "react-native";
import { PartnerCodeForm } from "@/components/network/partner-code-form";
import { IconTile } from "@/components/ui/list-row";
import { Message } from "@/components/ui/message";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useAuth } from "@/lib/auth/auth-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import type { PartnerLinking } from "@/lib/network/use-link-partner";
import { usePartners } from "@/lib/network/use-partners";
import { useViewer } from "@/lib/profile/use-viewer";
import { useReadableColors } from "@/lib/theme/theme-provider";

const MOST_WIVES = 4;

/** For a husband who may marry once more: asks a wife to be linked, by her code. */
export function AddWife({ linking }: { linking: PartnerLinking }) {
  const { tx } = useTexts();
  const { isAuthenticated } = useAuth();
  const { gender } = useViewer();
  const { accent } = useReadableColors();
  const wives = (usePartners() ?? []).filter(({ confirmed }) => confirmed);
  if (!isAuthenticated || gender !== "man" || wives.length >= MOST_WIVES) return null;

  return (
    <View style={[styles.frame, { borderColor: accent }]}>
      <Row>
        <IconTile glyph="person-add" />
        <Text size="heading" style={{ flex: 1 }}>
          {tx("Nog een echtgenote koppelen", "Link another wife", "أضف زوجة بالرقم المميّز")}
        </Text>
      </Row>
      <PartnerCodeForm linking={linking} placeholder={tx("Partner ID", "Partner ID", "الرقم المميّز")} />
      <Message centered kind={linking.outcome?.kind} text={linking.outcome?.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { padding: 16, gap: 12, borderWidth: 1.5, borderStyle: "dashed", borderRadius: 20 },
});
