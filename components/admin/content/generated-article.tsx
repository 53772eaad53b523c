/*
 * Shows a generated article for reading, with no way to edit it here. The title, excerpt and body
 * share one card, the source gets a second card when there is one, and the tags follow as chips.
 * Text direction is taken from the content itself, separately for the article and for its source,
 * so a source in another script does not follow the article's direction.
 */
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import { DirectionOf } from "@/components/ui/direction-of";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import type { GeneratedArticle as Article } from "@/lib/admin/article-request";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * Caps the body alone; the title and the excerpt are not clipped.
 */
const MOST_LINES = 20;

/** The beginning of what the AI wrote, in Dutch whatever the screen's language, for the user to judge. */
export function GeneratedArticle({ article }: { article: Article }) {
  const { tx } = useTexts();
  // Without the default, an article that has no tags would break the `map` below.
  const { titleNl, excerptNl, contentNl, source, tags = [] } = article;
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle title={tx("Gegenereerd artikel", "Generated article", "المقال المُولَّد")} />
      <DirectionOf text={contentNl}>
        <Card>
          <Text size="title" tone="primary">
            {titleNl}
          </Text>
          {excerptNl && (
            <Text tone="muted" style={{ fontStyle: "italic" }}>
              {excerptNl}
            </Text>
          )}
          <Text numberOfLines={MOST_LINES}>{contentNl}</Text>
        </Card>
      </DirectionOf>
      {source && (
        <Card tone="primary">
          <Text size="small" strong>
            {tx("Bron:", "Source:", "المصدر:")}
          </Text>
          <DirectionOf text={source}>
            <Text size="small">{source}</Text>
          </DirectionOf>
        </Card>
      )}
      <Row gap={8} wrap>
        {tags.map((tag) => (
          <Chip key={tag} title={tag} />
        ))}
      </Row>
    </View>
  );
}
