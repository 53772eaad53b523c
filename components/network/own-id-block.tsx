/*
 * Shows a code in a card and passes that same code to the copy function on a tap. The label is
 * built once and used twice: as the visible hint and, followed by the code, as the card's
 * accessibility label.
 */
import { Card } from "@/components/ui/card";
import { CodeText } from "@/components/ui/code-text";
import { Glyph } from "@/components/ui/glyph";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Hint } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import { useTexts } from "@/lib/i18n/use-texts";
import { useCopy } from "@/lib/sharing/use-copy";

/** The code by which others find the user; a tap copies it. Without one there is nothing to show. */
export function OwnIdBlock({ code }: { code: string | null }) {
  const { tx } = useTexts();
  const copy = useCopy();
  // Stands after both hooks, because React needs the same hooks in the same order on each render,
  // also when code goes from null to a text. An empty string ends here too.
  if (!code) return null;
  const label = tx("Mijn ID (tik om te kopiëren)", "My ID (tap to copy)", "رقمي المميّز (انقر للنسخ)");

  return (
    <Card onPress={() => copy(code)} accessibilityLabel={`${label}: ${code}`} style={{ paddingVertical: 12 }}>
      <Row>
        <IconTile glyph="badge" />
        <Words style={{ flex: 1, gap: 2 }}>
          <Hint>{label}</Hint>
          <CodeText tone="primary" style={{ letterSpacing: 2 }}>
            {code}
          </CodeText>
        </Words>
        <Glyph name="content-copy" size={20} tone="muted" />
      </Row>
    </Card>
  );
}
