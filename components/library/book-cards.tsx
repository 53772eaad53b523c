/*
 * Draws a book in two shapes: a wide card for the book of the week, and a narrow cover with its
 * title underneath. Both take a BookIndexEntry, choose its title by the user's language and open
 * the book's page by id when tapped. They word the chapter count through one shared hook, so it
 * reads alike in both.
 */
import { router } from "expo-router";
import { StyleSheet } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import type { BookIndexEntry } from "@/data/books/types";
import { useTexts } from "@/lib/i18n/use-texts";
import { seriesTitle } from "@/lib/library/catalogue";
import { bookTitle } from "@/lib/library/reading";
import { BookCover } from "./book-cover";

/** Once, however often it is tapped before it shows. */
const openBook = (bookId: number) => router.navigate({ pathname: "/library/[bookId]", params: { bookId } });

/**
 * Gives back a function, since a hook must run at the top of a component while the count comes
 * from the book. In English, 3 becomes "3 chapters".
 */
export function useChapterCount() {
  const { tx } = useTexts();
  return (count: number) => `${count} ${tx("hoofdstukken", "chapters", "فصلاً")}`;
}

export function BookOfTheWeek({ book }: { book: BookIndexEntry }) {
  const { tx, language } = useTexts();
  const chapterCount = useChapterCount();
  const title = bookTitle(book, language);
  const series = seriesTitle(book, language);
  // A book without a series puts a falsy entry here, which filter(Boolean) drops before the join,
  // so no loose "•" trails behind the chapter count.
  const facts = [chapterCount(book.total_chapters), series && `${tx("Serie:", "Series:", "السلسلة:")} ${series}`];
  return (
    <Card onPress={() => openBook(book.id)} tone="primary">
      <Row gap={16}>
        <BookCover bookId={book.id} width={80} height={110} />
        <Words style={styles.words}>
          <Text size="small" strong tone="primary">
            {tx("Boek van de week", "Book of the week", "كتاب الأسبوع")}
          </Text>
          <Text size="heading">{title}</Text>
          <Hint>{facts.filter(Boolean).join(" • ")}</Hint>
        </Words>
      </Row>
    </Card>
  );
}

/**
 * The cover's height follows from the width: 100 gives a cover of 100 by 130.
 */
export function BookCard({ book, width }: { book: BookIndexEntry; width: number }) {
  const { language } = useTexts();
  const chapterCount = useChapterCount();
  const title = bookTitle(book, language);
  return (
    <Tappable onPress={() => openBook(book.id)} style={[styles.card, { width }]}>
      <BookCover bookId={book.id} width={width} height={width * 1.3} />
      <Words style={styles.below}>
        <Text strong numberOfLines={2}>
          {title}
        </Text>
        <Hint>{chapterCount(book.total_chapters)}</Hint>
      </Words>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1, gap: 4 },
  card: { gap: 6, justifyContent: "flex-start" },
  below: { gap: 6 },
});
