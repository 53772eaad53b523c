/*
 * Shows a card for each co-parent the caller passes in, with a tap for the chat and, where
 * allowed, a button to the profile screen. The co-parents come as a prop, while the user's
 * partners are read here to count the confirmed ones for the title and to decide who gets the
 * profile button. Chats are opened by the caller through `onChat`; profiles are opened by
 * navigating with the partner's id.
 */
import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { StatusBadge } from "@/components/ui/status-badge";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import { spouseSectionTitle } from "@/data/parent-profile/labels";
import { useTexts } from "@/lib/i18n/use-texts";
import type { ChatPerson } from "@/lib/network/direct-chat";
import { getRelationshipLabel } from "@/lib/network/relationship";
import type { CoParent } from "@/lib/network/types";
import { usePartners } from "@/lib/network/use-partners";
import { useViewer } from "@/lib/profile/use-viewer";

type Props = { coParents: CoParent[]; onChat: (person: ChatPerson) => void };

/** The user's spouses, former ones and other co-parents, each with the way to their profile and to a chat. */
export function LinkedSpouses({ coParents, onChat }: Props) {
  const { language } = useTexts();
  const { gender } = useViewer();
  const partners = usePartners();
  // Partners not yet known count as none for the title, yet the `hasProfile` test below then gives
  // every card its button. Once they are known, say 3 confirmed and 5 not, the card with id 3
  // keeps the button and the one with id 5 loses it.
  const confirmed = (partners ?? []).filter((partner) => partner.confirmed);

  return (
    <>
      <SectionTitle capitals title={spouseSectionTitle(language, gender, confirmed.length)} />
      {coParents.map((coParent) => (
        <CoParentCard
          key={coParent.id}
          coParent={coParent}
          // That screen would show a present spouse in place of a former one.
          hasProfile={!partners || confirmed.some(({ id }) => id === coParent.id)}
          onChat={onChat}
        />
      ))}
    </>
  );
}

type CardProps = { coParent: CoParent; hasProfile: boolean; onChat: Props["onChat"] };

function CoParentCard({ coParent, hasProfile, onChat }: CardProps) {
  const { tx, language } = useTexts();
  const { gender } = useViewer();
  const { id, relationship, wasDivorced, sharedChildren } = coParent;
  // An empty relationship is labelled as "partner"; the gender passed along is the user's own, not
  // the co-parent's.
  const label = getRelationshipLabel(relationship || "partner", language, gender, wasDivorced);
  // The label stands in for a missing name, here and in the chat, which gets this same `name`.
  const name = coParent.name || label;
  // Shared by the wide tappable area and the chat button, so both open the same chat.
  const chat = () => onChat({ id, name, relationship, wasDivorced, sharedChildren });

  return (
    <Card style={styles.card}>
      <Row gap={4}>
        <Tappable accessibilityLabel={`${name}, ${label}`} onPress={chat} style={{ flex: 1 }}>
          <Row>
            <Avatar />
            <Words style={styles.words}>
              <Text strong>{name}</Text>
              <StatusBadge title={label} tone="primary" />
            </Words>
          </Row>
        </Tappable>
        {hasProfile && (
          <IconButton
            label={`${tx("Profiel", "Profile", "الملف")}: ${name}`}
            glyph="person"
            tone="primary"
            onPress={() => router.navigate({ pathname: "/spouse-profile", params: { partnerId: id } })}
          />
        )}
        <IconButton label={`${tx("Chat", "Chat", "محادثة")}: ${name}`} glyph="chat" tone="primary" onPress={chat} />
      </Row>
    </Card>
  );
}

/**
 * The heart is positioned absolutely and takes no room, so the wrapping view keeps the size of the
 * 48-wide tile and the heart hangs 4 over its lower right corner.
 */
function Avatar() {
  return (
    <View>
      <IconTile glyph="person" size={48} />
      <Glyph name="favorite" size={16} tone="error" style={styles.heart} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 12 },
  words: { flex: 1, gap: 4 },
  heart: { position: "absolute", right: -4, bottom: -4 },
});
