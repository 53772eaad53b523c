/*
 * Shows attachments before and after they are sent, and offers the ways to add one. The menu and
 * the pending strip work on the same Attachments object: the menu calls its picking functions, the
 * strip reads its pending list and calls remove. The tiles are apart from that: they take the
 * plain list stored with a message and change nothing.
 */
import { Image, StyleSheet, View } from "react-native";
import { COLUMN } from "@/components/ui/column";
import { Glyph } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { ListRow } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Strip } from "@/components/ui/strip";
import { Text } from "@/components/ui/text";
import type { AdvisorAttachment } from "@/lib/advisor/conversation";
import type { Attachments } from "@/lib/advisor/use-attachments";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";

/** What was sent along with a question. Later only the names are left of it. */
export function AttachmentTiles({ attachments }: { attachments: AdvisorAttachment[] }) {
  // A picture is drawn only when the type is "image" and there is a uri. An image that has lost
  // its uri falls through to the file row and shows its name, as any other type does. The place
  // serves as key because a uri can be missing and a name can occur twice.
  return (
    <Row wrap gap={8}>
      {attachments.map(({ uri, name, type }, place) =>
        type === "image" && uri ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: what was sent doesn't change
          <Image key={place} source={{ uri }} accessibilityLabel={name} style={styles.picture} />
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: what was sent doesn't change
          <Row key={place} gap={6} style={styles.file}>
            <Glyph name="description" size={18} color="#FFFFFF" />
            <Text size="small" tone="onPrimary" numberOfLines={1} style={styles.shrink}>
              {name}
            </Text>
          </Row>
        ),
      )}
    </Row>
  );
}

/** What will go along with the next question. */
export function PendingAttachments({ attachments: { pending, remove } }: { attachments: Attachments }) {
  const { tx } = useTexts();
  const colors = useColors();
  // This return stands below the hooks, which React needs called in the same order on every
  // render. With nothing pending, even the padding of the strip is gone.
  if (pending.length === 0) return null;
  // Rows are keyed by uri, since entries can leave the middle of this list; the uris have to
  // differ from one another. Removal goes by place instead: with three entries, the button on the
  // second calls remove(1). The name is part of the button's label, so that a screen reader can
  // tell the buttons apart.
  return (
    <View style={styles.strip}>
      <Strip>
        {pending.map(({ uri, name, type }, place) => (
          <Row key={uri} gap={8} style={[styles.pending, { borderColor: colors.border }]}>
            {type === "image" ? (
              <Image source={{ uri }} style={styles.preview} />
            ) : (
              <Glyph name="description" color={colors.muted} />
            )}
            <Text size="small" numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <IconButton
              label={`${tx("Verwijderen", "Remove", "إزالة")}: ${name}`}
              glyph="cancel"
              size={20}
              tone="muted"
              onPress={() => remove(place)}
            />
          </Row>
        ))}
      </Strip>
    </View>
  );
}

/** Where an attachment comes from; a choice closes the menu first. */
export function AttachMenu({ attachments, onClose }: { attachments: Attachments; onClose: () => void }) {
  const { tx } = useTexts();
  // Wraps a picking function into a press handler. The menu is told to close before the picking
  // starts, and the promise isn't awaited, so closing never depends on how the picking ends. The
  // functions are handed over detached from their object, so they mustn't rely on "this".
  const choosing = (pick: () => Promise<void>) => () => {
    onClose();
    pick();
  };
  return (
    <View style={styles.menu}>
      <ListRow
        glyph="photo"
        title={tx("Foto uit galerij", "Photo from gallery", "صورة من المعرض")}
        onPress={choosing(attachments.pickImage)}
      />
      <ListRow
        glyph="camera-alt"
        title={tx("Foto maken", "Take photo", "التقاط صورة")}
        onPress={choosing(attachments.takePhoto)}
      />
      <ListRow
        glyph="insert-drive-file"
        title={tx("Bestand (PDF/Word)", "File (PDF/Word)", "ملف (PDF/Word)")}
        onPress={choosing(attachments.pickDocument)}
      />
    </View>
  );
}

/**
 * The file background is white at about 15 percent (hex 26 is 38 of 255), so the bubble's colour
 * shows through. Text doesn't shrink by default in React Native; "shrink" lets a long name give
 * way and be cut to one line. COLUMN is spread first, so the padding written after it wins.
 */
const styles = StyleSheet.create({
  picture: { width: 80, height: 80, borderRadius: 12 },
  file: { maxWidth: "100%", paddingHorizontal: 10, paddingVertical: 6, borderRadius: 12, backgroundColor: "#FFFFFF26" },
  shrink: { flexShrink: 1 },
  strip: { ...COLUMN, paddingHorizontal: 20 },
  pending: { paddingLeft: 10, borderWidth: 1, borderRadius: 14 },
  preview: { width: 28, height: 28, borderRadius: 6 },
  name: { maxWidth: 140 },
  menu: { ...COLUMN, paddingHorizontal: 20 },
});
