/*
 * Lists the published content of one section, with a strip of chips to narrow it to one type. The
 * section comes from the route and the type from local state; both go into useCmsContent, and the
 * result feeds ScreenList, which also gets the whole query object and the notice for an empty
 * list. Pressing a card opens the detail screen for that item's id.
 */
import { router, useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { ChipStrip } from "@/components/ui/chip-strip";
import { IconTile } from "@/components/ui/list-row";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenList } from "@/components/ui/screen-list";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { CONTENT_TYPES, type ContentType, categoryName, sectionTitle, typeIcon, typeTitle } from "@/lib/content/kinds";
import { useCmsContent } from "@/lib/content/use-content";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * "all" exists for the chips only and is not a content type, which is why it is taken out again
 * before the query and before typeTitle.
 */
const TYPES = ["all", ...CONTENT_TYPES] as const;

/**
 * Derived from the hook, so the card follows the shape of the query's answer. NonNullable removes
 * the undefined that items can be while there is no answer, and [number] picks the type of one
 * entry.
 */
type Item = NonNullable<ReturnType<typeof useCmsContent>["items"]>[number];

/** What the service publishes for a section of the app. */
export default function ContentSectionScreen() {
  const { section: asked } = useLocalSearchParams<{ section: string }>();
  // The || covers an empty section as well as a missing one. The result is used for both the title
  // and the query, so the two can't disagree.
  const section = asked || "general";
  const { tx, language } = useTexts();
  const [type, setType] = useState<ContentType | "all">("all");
  // Undefined stands for no filter: the chip "all" asks for the section as a whole, any other chip
  // passes its own type. A change of chip changes the arguments and so the list being asked for.
  const content = useCmsContent(section, type === "all" ? undefined : type);

  return (
    <ScreenContainer>
      <ScreenHeader title={sectionTitle(section, language)} />
      <ScreenList
        items={content.items}
        of={content}
        keyExtractor={({ id }) => String(id)}
        header={
          <ChipStrip
            label={tx("Soort", "Type", "النوع")}
            options={TYPES}
            value={type}
            onChange={setType}
            title={(option) => (option === "all" ? tx("Alles", "All", "الكل") : typeTitle(option, language))}
          />
        }
        empty={
          <EmptyNotice
            emoji="📚"
            title={tx("Nog geen content beschikbaar", "No content available yet", "لا يوجد محتوى بعد")}
            hint={tx("Content wordt binnenkort toegevoegd", "Content will be added soon", "سيتم إضافة محتوى قريباً")}
          />
        }
        renderItem={(item) => <ItemCard item={item} />}
      />
    </ScreenContainer>
  );
}

/**
 * Summary and category may be missing, and their parts are then left out, while the type badge
 * stays. The summary is cut to two lines here; the detail screen shows it in full.
 */
function ItemCard({ item: { id, contentType, title, summary, category } }: { item: Item }) {
  const { language } = useTexts();
  return (
    <Card onPress={() => router.navigate({ pathname: "/content/detail/[id]", params: { id } })}>
      <Row align="flex-start">
        <IconTile emoji={typeIcon(contentType)} />
        <View style={{ flex: 1, gap: 4 }}>
          <Text strong>{title}</Text>
          {summary && <Hint numberOfLines={2}>{summary}</Hint>}
        </View>
      </Row>
      <Row gap={8} wrap>
        {category && <StatusBadge title={categoryName(category, language)} tone="primary" />}
        <StatusBadge title={typeTitle(contentType, language)} />
      </Row>
    </Card>
  );
}
