/*
 * Shows one linked co-parent as a card with a picture, a name, a "Connected" line and a chat
 * button. Pressing the name or the button runs the same openNetwork, and WifeCardActions below
 * gets the co-parent, the partners and the viewer's gender to work out what else to offer. The
 * card holds no state and fetches nothing itself.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { WifeCardActions } from "@/components/haid/wife-card-actions";
import { Card } from "@/components/ui/card";
import { IconButton } from "@/components/ui/icon-button";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import { useTexts } from "@/lib/i18n/use-texts";
import { openTab } from "@/lib/navigation/open-tab";
import type { CoParent, PartnerLink } from "@/lib/network/types";

/**
 * Takes no person along: it switches to the messages tab and does not pick this co-parent's
 * conversation. Being outside the component, it is the same function on every render.
 */
const openNetwork = () => openTab("/(tabs)/messages");

type Props = {
  coParent: CoParent;
  partners: PartnerLink[];
  /**
   * Chooses the picture as well: "man" gives the woman with a headscarf, and any other value, an
   * empty one too, gives the bearded man. The co-parent's own gender plays no part in that.
   */
  viewerGender: string;
  /** After "Connected". */
  note?: string;
  /** Below the name, such as a button to sync. */
  children?: ReactNode;
};

/** A spouse or another co-parent, with the way to a chat and, for a spouse, to more. */
export function CoParentCard({ coParent, partners, viewerGender, note, children }: Props) {
  const { tx } = useTexts();
  // Either sign is enough, so role "mother" with no gender still counts as the mother. Whatever
  // matches neither is called father, and this matters just for a co-parent whose name is missing
  // or empty.
  const isMother = coParent.gender === "vrouw" || coParent.role === "mother";
  const name = coParent.name || (isMother ? tx("Moeder", "Mother", "الأم") : tx("Vader", "Father", "الأب"));
  const chat = tx("Chat", "Chat", "محادثة");
  return (
    <Card style={styles.card}>
      <Row gap={4}>
        <Tappable role="link" accessibilityLabel={name} onPress={openNetwork} style={styles.fill}>
          <Row>
            <IconTile emoji={viewerGender === "man" ? "🧕" : "🧔"} size={48} />
            <Words style={styles.fill}>
              <Text strong>{name}</Text>
              <Hint>
                <Text size="small" tone="success">
                  ●{" "}
                </Text>
                {tx("Verbonden", "Connected", "متصل/ة")}
                {note && ` • ${note}`}
              </Hint>
            </Words>
          </Row>
        </Tappable>
        <IconButton label={`${chat}: ${name}`} glyph="chat-bubble-outline" tone="primary" onPress={openNetwork} />
      </Row>
      {children}
      <WifeCardActions cp={coParent} partners={partners} viewerGender={viewerGender} />
    </Card>
  );
}

/**
 * `fill` is used on the pressable part and again on the words inside it, so that the name takes
 * the width left over by the picture and the chat button.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 12 },
  fill: { flex: 1 },
});
