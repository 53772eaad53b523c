/*
 * Takes a book and a chapter from the route, waits for the book and shows the chapter's sections
 * with buttons to its neighbours. A section appears in the reader's language where the book has
 * that text itself, and otherwise through a translation that is asked for after the first render.
 * The neighbour buttons only change the route's parameter; the new index gives the chapter another
 * key, so it mounts afresh and asks for its own translations.
 */
import { router, useLocalSearchParams } from "expo-router";
import { useEffect } from "react";
import { ActivityIndicator, View } from "react-native";
import { SectionText } from "@/components/library/section-text";
import { Button } from "@/components/ui/button";
import { FailedNotice, LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Hint, Text, useTone } from "@/components/ui/text";
import type { Book, BookChapter, BookSection } from "@/data/books/types";
import { useTexts } from "@/lib/i18n/use-texts";
import { chapterTitle, listedChapters, neighboursOf, ownText, showsTitle } from "@/lib/library/reading";
import { useBook } from "@/lib/library/use-book";
import { useContentTranslations } from "@/lib/translation/use-content-translations";

/** A chapter of a book, in the reader's language. */
export default function ReadScreen() {
  // Parameters are strings. Without them the route opens the first chapter of book 1, as
  // chapterIdx counts from zero.
  const { bookId = "1", chapterIdx = "0" } = useLocalSearchParams<{ bookId: string; chapterIdx: string }>();
  const { tx, language } = useTexts();
  const index = Number.parseInt(chapterIdx, 10);
  const { book, failed, retry } = useBook(Number.parseInt(bookId, 10));
  // An index that is out of range or not a number gives undefined here, as does a book still on
  // its way. The branches below tell these apart: a failure comes first, then an undefined book
  // means loading, and whatever remains means that the chapter doesn't exist.
  const chapter = book?.chapters?.[index];

  return (
    <ScreenContainer>
      <ScreenHeader title={chapter ? chapterTitle(chapter, language) : ""} lines={1} />
      {chapter && book ? (
        // Each chapter begins anew: at its top, with its own translations.
        <Chapter key={`${bookId}_${index}`} book={book} chapter={chapter} index={index} />
      ) : (
        <ScreenScroll centered>
          {failed ? (
            <FailedNotice onRetry={retry} />
          ) : book === undefined ? (
            <LoadingNotice />
          ) : (
            <Text align="center">{tx("Hoofdstuk niet gevonden", "Chapter not found", "الفصل غير موجود")}</Text>
          )}
        </ScreenScroll>
      )}
    </ScreenContainer>
  );
}

type Props = { book: Book; chapter: BookChapter; index: number };

function Chapter({ book, chapter, index }: Props) {
  const { tx, language } = useTexts();
  const translations = useContentTranslations({
    context: "Islamic parenting education book",
    onFailure: (error) => console.warn("Library translation failed:", error),
  });
  const spinner = useTone("primary");
  const sections = chapter.sections ?? [];
  // Tries the book's own text, then a translation, then the original. The original therefore stays
  // readable while a translation runs or after it has failed. An empty string falls through just
  // like a missing value.
  const shown = (section: BookSection, field: "title" | "content") =>
    ownText(section, field, language) || translations.of(section[field]) || section[field] || "";

  // biome-ignore lint/correctness/useExhaustiveDependencies: a failed run is tried again only for another text.
  useEffect(() => {
    // Two entries per section, title and content, so 3 sections give 6. A field that the book
    // already has in this language goes in as an empty string instead of its text.
    const missing = sections.flatMap((section) =>
      (["title", "content"] as const).map((field) => (ownText(section, field, language) ? "" : section[field])),
    );
    translations.fetch("chapter", missing);
  }, [language, chapter]);

  return (
    <ScreenScroll gap={24}>
      <Text size="display" align="center">
        {chapterTitle(chapter, language)}
      </Text>
      {translations.translating && language !== "ar" && (
        <Row gap={8} style={{ justifyContent: "center" }}>
          <ActivityIndicator size="small" color={spinner} />
          <Hint>{tx("Vertalen...", "Translating...", "جاري الترجمة...")}</Hint>
        </Row>
      )}
      {sections.map((section, place) => {
        // The text is worked out before the title, because showsTitle judges the section by the
        // text that is really shown, translated or not.
        const text = shown(section, "content");
        const title = showsTitle(section, text) ? shown(section, "title") : "";
        // biome-ignore lint/suspicious/noArrayIndexKey: a section has its place alone
        return <SectionText key={place} title={title} text={text} />;
      })}
      <Neighbours book={book} index={index} />
    </ScreenScroll>
  );
}

function Neighbours({ book, index }: { book: Book; index: number }) {
  const { t, tx, isRTL } = useTexts();
  // At either end of the listed chapters a neighbour is undefined, which disables its button. The
  // default of 0 in go would otherwise lead to the first chapter.
  const { previous, next } = neighboursOf(listedChapters(book), index);
  // The same screen, so that a server's book isn't asked for again.
  const go = (chapterIdx = 0) => router.setParams({ chapterIdx });
  // Back points to where reading began, so the arrows change sides in a language written from
  // right to left.
  const [back, on] = isRTL ? ["→", "←"] : ["←", "→"];
  return (
    <Row>
      <View style={{ flex: 1 }}>
        <Button
          kind="secondary"
          title={`${back} ${tx("Vorige", "Previous", "السابق")}`}
          disabled={previous === undefined}
          onPress={() => go(previous)}
        />
      </View>
      <View style={{ flex: 1 }}>
        <Button
          kind="secondary"
          title={`${t("auth.next")} ${on}`}
          disabled={next === undefined}
          onPress={() => go(next)}
        />
      </View>
    </Row>
  );
}
