/*
 * Searches the library and shows what it finds as cards, each with its category. The index is made
 * from the library once that has loaded; WithContent hands it to the results, which filter it by
 * the query and the user's language. Which card is open is kept by the caller, so it doesn't
 * depend on this view staying mounted.
 */
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { ScreenList } from "@/components/ui/screen-list";
import { Hint, Text } from "@/components/ui/text";
import { WithContent } from "@/components/ui/with-content";
import { categoryTitle, inLanguage } from "@/lib/adhkar/in-language";
import { ADHKAR } from "@/lib/adhkar/library";
import { type AdhkarSearchEntry, buildSearchIndex, searchAdhkar } from "@/lib/adhkar/search";
import { useTexts } from "@/lib/i18n/use-texts";
import { createLargeContent } from "@/lib/store/large-content";
import { Detail, ReadingCard, type useOneOpen } from "./reading-card";

type Props = { query: string; opened: ReturnType<typeof useOneOpen<string>> };

/** What a search finds in the library, with its category. */
export const SearchResults = ({ query, opened }: Props) => (
  <WithContent content={INDEX}>{(index) => <Results index={index} query={query} opened={opened} />}</WithContent>
);

/**
 * One for the whole module, so that every query works with the same content. It waits for the
 * library, because the index is built from its categories.
 */
const INDEX = createLargeContent(async () => buildSearchIndex((await ADHKAR.load()).ADHKAR_CATEGORIES));

function Results({ index, query, opened: { openId, toggle } }: Props & { index: AdhkarSearchEntry[] }) {
  const { language, tx } = useTexts();
  // Worked out from the query and not kept as state, so the number in the header can't differ from
  // the cards below it.
  const found = searchAdhkar(index, query, language);
  const count = found.length;
  // An item's id is the list's key and also marks the open card. Results from several categories
  // stand together here, so an id has to be unique in the whole library, not just in its category.
  return (
    <ScreenList
      items={found}
      keyExtractor={({ item }) => item.id}
      header={
        <Text size="small" tone="muted" {...saidAloud}>
          {count > 0
            ? tx(`${count} resultaten`, `${count} results`, `${count} نتيجة`)
            : tx("Geen adhkaar gevonden", "No adhkaar found", "لا توجد أذكار مطابقة")}
        </Text>
      }
      renderItem={(entry) => (
        <Result entry={entry} open={entry.item.id === openId} onToggle={() => toggle(entry.item.id)} />
      )}
    />
  );
}

/**
 * What is left in card, open and onToggle, goes on to the reading card as it is. That card shows
 * the number of times only from 2 up, and the reward only while it is open.
 */
function Result({
  entry: { item, category },
  ...card
}: {
  entry: AdhkarSearchEntry;
  open: boolean;
  onToggle: () => void;
}) {
  const { language, tx } = useTexts();
  const { translation, reward } = inLanguage(item, language);
  return (
    <ReadingCard
      text={item.text}
      sound={language === "ar" ? undefined : item.translit}
      translation={translation}
      times={item.count}
      place={
        <Row gap={6}>
          <Glyph name="label" size={16} tone="muted" />
          <Hint style={{ flex: 1 }}>{categoryTitle(category, language)}</Hint>
        </Row>
      }
      {...card}
    >
      {reward && (
        <Detail title={tx("Beloning & verdienste", "Reward & merit", "الفضل والأجر")}>
          <Text size="small">{reward}</Text>
        </Detail>
      )}
    </ReadingCard>
  );
}
