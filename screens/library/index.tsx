/*
 * Lays a catalogue of books out as one list whose items are already cut to screen width: a heading
 * line per section, then lines of cards. On each render the bundled index and the fetched one are
 * joined, put into sections and sliced by the column count that the window allows. The fetched
 * list starts out empty, so the first render waits for no network, and a later answer simply makes
 * the lines anew.
 */
import { router } from "expo-router";
import { useEffect, useState } from "react";
import { FlatList, StyleSheet, useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BookCard, BookOfTheWeek } from "@/components/library/book-cards";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { Text } from "@/components/ui/text";
import { BOOK_INDEX } from "@/data/books/heads";
import type { BookIndexEntry } from "@/data/books/types";
import { useUtcToday } from "@/lib/calendar/use-today";
import { useTexts } from "@/lib/i18n/use-texts";
import { bookOfTheWeek, gridFor, librarySections } from "@/lib/library/catalogue";
import { fetchServerBookIndex } from "@/lib/library/server-books";

const EDGE = 16;

/** All books by subject: the built-in ones at once, the server's as soon as they are known. */
export default function LibraryScreen() {
  const { tx, language } = useTexts();
  const serverBooks = useServerBooks();
  const today = useUtcToday();
  const { columns, cardWidth, gap } = useGrid();

  const books = [...BOOK_INDEX, ...serverBooks];
  const weekly = bookOfTheWeek(books, today);
  // Flattens each section into a heading line followed by its rows. renderItem tells the two kinds
  // apart by the heading alone, so a row must keep it empty. With 3 columns, a section of 7 books
  // gives a heading and rows of 3, 3 and 1.
  const lines = librarySections(books, language).flatMap(({ category, heading, books: group }) => [
    { key: category, heading, books: [] },
    ...rowsOf(group, columns).map((row, place) => ({ key: `${category} ${place}`, heading: "", books: row })),
  ]);

  return (
    <ScreenContainer>
      <ScreenHeader
        wide
        title={tx("Bibliotheek", "Library", "المكتبة")}
        action={
          <IconButton
            label={tx("Zoeken in bibliotheek", "Search Library", "البحث في المكتبة")}
            glyph="search"
            onPress={() => router.navigate("/library/search")}
          />
        }
      />
      <FlatList
        data={lines}
        renderItem={({ item }) =>
          item.heading ? (
            <Text size="title" style={styles.heading}>
              {item.heading}
            </Text>
          ) : (
            <Row gap={gap} align="flex-start">
              {item.books.map((book, place) => (
                // A server's book may have the id of a built-in one.
                // biome-ignore lint/suspicious/noArrayIndexKey: a row keeps its places
                <BookCard key={place} book={book} width={cardWidth} />
              ))}
            </Row>
          )
        }
        ListHeaderComponent={weekly && <BookOfTheWeek book={weekly} />}
        contentContainerStyle={styles.list}
        initialNumToRender={6}
      />
    </ScreenContainer>
  );
}

/**
 * Fetches once per mount. Unmounting lowers the flag, so an answer that comes later sets no state.
 */
function useServerBooks() {
  const [books, setBooks] = useState<BookIndexEntry[]>([]);
  useEffect(() => {
    let isOpen = true;
    fetchServerBookIndex().then((list) => isOpen && setBooks(list));
    return () => {
      isOpen = false;
    };
  }, []);
  return books;
}

/**
 * The EDGE taken off at both sides is the list's own horizontal padding, so both must change
 * together. A window 390 wide without insets leaves 358 for cards.
 */
function useGrid() {
  const { width, height } = useWindowDimensions();
  const { left, right } = useSafeAreaInsets();
  return gridFor(width - left - right - 2 * EDGE, height);
}

/**
 * The last row holds what is left over, and no books give no rows. The division needs at least one
 * column.
 */
const rowsOf = (books: BookIndexEntry[], columns: number) =>
  Array.from({ length: Math.ceil(books.length / columns) }, (_, row) =>
    books.slice(row * columns, (row + 1) * columns),
  );

const styles = StyleSheet.create({
  list: { paddingHorizontal: EDGE, paddingBottom: 32, gap: 16 },
  heading: { paddingTop: 12 },
});
