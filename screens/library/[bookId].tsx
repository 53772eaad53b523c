/*
 * Shows a book's cover, title and chapters, and opens the reader at the chapter pressed. The id
 * from the route is looked up twice: in the index for the heading, and through useBook for the
 * contents. The heading can therefore stand while the chapters are still loading or have failed to
 * load.
 */
import { router, useLocalSearchParams } from "expo-router";
import { StyleSheet, View } from "react-native";
import { useChapterCount } from "@/components/library/book-cards";
import { BookCover } from "@/components/library/book-cover";
import { ListRow } from "@/components/ui/list-row";
import { FailedNotice, LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import { BOOK_INDEX } from "@/data/books/heads";
import { useTexts } from "@/lib/i18n/use-texts";
import { bookTitle, chapterTitle, listedChapters } from "@/lib/library/reading";
import { useBook } from "@/lib/library/use-book";

/** A book's table of contents. */
export default function BookDetailScreen() {
  const { bookId = "1" } = useLocalSearchParams<{ bookId: string }>();
  const { tx, language } = useTexts();
  const chapterCount = useChapterCount();
  // Route parameters are strings while the index is keyed by number: "12" becomes 12. Text without
  // leading digits becomes NaN, which equals nothing, so no index entry matches.
  const id = Number.parseInt(bookId, 10);
  const { book, failed, retry } = useBook(id);
  // The index comes first because it needs no loading; the loaded book serves for ids the index
  // doesn't have. Until either is there, title and series are empty strings.
  const head = BOOK_INDEX.find((entry) => entry.id === id) ?? book;
  const chapters = listedChapters(book);
  // Tells a book that isn't loaded from one that has no chapters to list, since both give an empty
  // list. The first shows a loading or failure notice, the second just the heading with its count.
  const isThere = book !== undefined;

  // Two numbers are in play: place is the row's position in the list, index the chapter's own
  // number that the reader receives. If the listed chapters had index 0 and 2, the rows would read
  // 1 and 2, and the second would open chapterIdx 2. Passing place instead would then open the
  // wrong chapter.
  return (
    <ScreenContainer>
      <ScreenHeader title={tx("Bibliotheek", "Library", "المكتبة")} lines={1} />
      <ScreenList
        items={isThere ? chapters : []}
        keyExtractor={({ index }) => String(index)}
        gap={4}
        header={
          <View style={styles.head}>
            <Row gap={16}>
              <BookCover bookId={id} width={90} height={120} />
              <Words style={styles.words}>
                <Text size="title">{head ? bookTitle(head, language) : ""}</Text>
                <Text tone="muted">{head?.series ?? ""}</Text>
                {isThere && <Text tone="muted">{chapterCount(chapters.length)}</Text>}
              </Words>
            </Row>
            <Text size="heading" role="heading">
              {tx("Inhoudsopgave", "Table of Contents", "الفهرس")}
            </Text>
          </View>
        }
        empty={isThere ? null : failed ? <FailedNotice onRetry={retry} /> : <LoadingNotice />}
        renderItem={({ chapter, index }, place) => (
          <ListRow
            number={place + 1}
            title={chapterTitle(chapter, language)}
            titleLines={2}
            hint={`${chapter.sections.length} ${tx("secties", "sections", "أقسام")}`}
            onPress={() => router.navigate({ pathname: "/library/read", params: { bookId: id, chapterIdx: index } })}
          />
        )}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  head: { gap: 20 },
  words: { flex: 1, gap: 4 },
});
