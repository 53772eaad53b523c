/*
 * Draws a card for each linked child: name, birth date, a button for its QR code and the parents
 * linked to it. The children come from the caller, but each card fetches its own parents by the
 * child's id. Pressing the code button hands a title and the code up through `onShowQr`, so the
 * dialog itself belongs to the caller.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { CodeText } from "@/components/ui/code-text";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import type { LinkedChild } from "@/lib/network/types";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { useColors } from "@/lib/theme/theme-provider";
import type { QrSubject } from "./qr-dialog";

type Props = { onShowQr: (subject: QrSubject) => void };

/** The children linked to the user, each with its code and its parents, in all languages at once. */
export const LinkedChildren = ({ family, onShowQr }: { family: LinkedChild[] } & Props) => (
  <>
    <Text size="heading" role="heading">
      {"Mijn kinderen / My Children / أطفالي"}
    </Text>
    {family.map((child) => (
      <ChildCard key={child.id} child={child} onShowQr={onShowQr} />
    ))}
    {family.length === 0 && (
      <Text tone="muted" align="center">
        {"Nog geen kinderen gekoppeld\nNo children linked yet\nلم يتم ربط أطفال بعد"}
      </Text>
    )}
  </>
);

/**
 * A child without a `publicId` has no button, since there would be nothing to encode. An empty
 * birth date is replaced by a fixed Dutch text.
 */
function ChildCard({ child, onShowQr }: { child: LinkedChild } & Props) {
  const { name, birthDate, publicId } = child;
  return (
    <Card>
      <Row wrap>
        <View style={styles.name}>
          <Text strong>{name}</Text>
          <Hint>{birthDate || "Geen geboortedatum"}</Hint>
        </View>
        {publicId && (
          <Button
            kind="secondary"
            title={`${publicId} QR`}
            onPress={() => onShowQr({ title: `${name} - QR`, value: publicId })}
          />
        )}
      </Row>
      <Parents childId={child.id} />
    </Card>
  );
}

function Parents({ childId }: { childId: string }) {
  const colors = useColors();
  // One query per card, keyed by the child's id, so the parents of one child can arrive before
  // those of another.
  const { data: parents } = trpc.links.childParents.useQuery({ childId }, useLive());
  // Covers loading and failure as well as an empty list, so the heading never stands above
  // nothing.
  if (!parents?.length) return null;
  // The dot has the success colour only if `link.confirmed` is true; a parent with no link at all
  // counts as unconfirmed. With neither name nor relationship the line reads "Onbekend (ouder)".
  return (
    <View style={[styles.parents, { borderColor: colors.border }]}>
      <Text size="small" strong>
        {"Gekoppelde ouders / Linked parents / الوالدان المرتبطان:"}
      </Text>
      {parents.map(({ id, name, publicId, link }) => (
        <Row key={id} gap={8}>
          <View style={[styles.dot, { backgroundColor: link?.confirmed ? colors.success : colors.warning }]} />
          <View style={{ flex: 1 }}>
            <Text size="small">{`${name || "Onbekend"} (${link?.relationship || "ouder"})`}</Text>
            {publicId && (
              <CodeText size="small" tone="muted">
                {publicId}
              </CodeText>
            )}
          </View>
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  name: { flexGrow: 1, flexShrink: 1 },
  parents: { gap: 8, paddingTop: 12, borderTopWidth: 1 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
