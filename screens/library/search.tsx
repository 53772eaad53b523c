/*
 * Searches chapters as the reader types and lists what matches, each hit opening its chapter.
 * Typed text passes through a deferred copy, and that copy both drives the search and decides what
 * is shown. Without a usable query there is an invitation, even if loading the index has failed;
 * only with a query do failure, results or waiting appear.
 */
import { router } from "expo-router";
import { useDeferredValue, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ReadingText } from "@/components/library/reading-text";
import { Card } from "@/components/ui/card";
import { COLUMN } from "@/components/ui/column";
import { Glyph } from "@/components/ui/glyph";
import { EmptyNotice, FailedNotice, LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenList } from "@/components/ui/screen-list";
import { SearchField } from "@/components/ui/search-field";
import { StatusBadge } from "@/components/ui/status-badge";
import { Text } from "@/components/ui/text";
import { BOOK_INDEX } from "@/data/books/heads";
import { useTexts } from "@/lib/i18n/use-texts";
import { BOOK_IDS } from "@/lib/library/all-books";
import { bookTitle } from "@/lib/library/reading";
import { countWords, type Hit, isQuery, MOST_HITS, type SearchedChapter, searchChapters } from "@/lib/library/search";
import { useSearchIndex } from "@/lib/library/use-search-index";

/** Finds the chapters of the built-in books that hold all words of a query. */
export default function LibrarySearchScreen() {
  const { tx } = useTexts();
  const { chapters, failed, retry } = useSearchIndex();
  const [text, setText] = useState("");
  // Lags behind the field while React is busy, so that typing stays smooth as a search over many
  // chapters runs. Everything below must use this value and not text, or the hits and the chosen
  // view could belong to different queries.
  const query = useDeferredValue(text);
  // Stays undefined until the chapters are there, which the last branch shows as loading. A search
  // without results is an empty array, which is truthy and so reaches Hits with its own empty
  // notice.
  const hits = chapters && searchChapters(chapters, query);

  return (
    <ScreenContainer>
      <ScreenHeader title={tx("Zoeken in bibliotheek", "Search Library", "البحث في المكتبة")} />
      <View style={styles.field}>
        <SearchField
          value={text}
          onChangeText={setText}
          placeholder={tx("Zoek op trefwoord...", "Search by keyword...", "ابحث بكلمة مفتاحية...")}
          autoCapitalize="none"
        />
      </View>
      {!isQuery(query) ? (
        <Invitation chapters={chapters} />
      ) : failed ? (
        <FailedNotice onRetry={retry} />
      ) : hits ? (
        <Hits hits={hits} />
      ) : (
        <LoadingNotice />
      )}
    </ScreenContainer>
  );
}

/**
 * The number of books is known at once, but the words can be counted only when the chapters have
 * loaded; until then the hint is left out.
 */
function Invitation({ chapters }: { chapters?: SearchedChapter[] }) {
  const { tx, language } = useTexts();
  const books = BOOK_IDS.length;
  // Decides digits and separators: 12345 words read 12.345 in Dutch and 12,345 in English.
  const locale = { nl: "nl-NL", en: "en-GB", ar: "ar-EG" }[language];
  const words = chapters && countWords(chapters).toLocaleString(locale);
  return (
    <EmptyNotice
      glyph="menu-book"
      title={tx(`Zoek in ${books} boeken`, `Search across ${books} books`, `ابحث في ${books} كتاباً`)}
      hint={words && tx(`(${words} woorden)`, `(${words} words)`, `(${words} كلمة)`)}
    />
  );
}

function Hits({ hits }: { hits: Hit[] }) {
  const { tx } = useTexts();
  // The length is the only sign of a full list, so the note appears at exactly MOST_HITS hits.
  const limit = hits.length === MOST_HITS ? ` (${tx("max weergegeven", "max shown", "الحد الأقصى")})` : "";
  return (
    <ScreenList
      items={hits}
      keyExtractor={({ bookId, index }) => `${bookId}_${index}`}
      header={
        <Text size="small" tone="muted" {...saidAloud}>
          {`${hits.length} ${tx("resultaten", "results", "نتيجة")}${limit}`}
        </Text>
      }
      empty={
        <EmptyNotice
          glyph="search-off"
          title={tx("Geen resultaten gevonden", "No results found", "لم يتم العثور على نتائج")}
        />
      }
      renderItem={(hit) => <HitCard hit={hit} />}
    />
  );
}

/**
 * Runs of white space in the snippet become single spaces, since a line break in it would use up
 * one of the two lines.
 */
function HitCard({ hit: { bookId, index, title, snippet, matchCount } }: { hit: Hit }) {
  const { tx, language } = useTexts();
  // Ids count from 1 and places from 0, so book 1 is at place 0. This holds only while BOOK_INDEX
  // is in order of id without gaps.
  const book = BOOK_INDEX[bookId - 1];
  // The index goes on counting from zero, as the reading screen expects; only the fallback title
  // adds 1.
  const open = () => router.navigate({ pathname: "/library/read", params: { bookId, chapterIdx: index } });
  return (
    <Card onPress={open} style={{ gap: 6 }}>
      <Row gap={8}>
        <Glyph name="menu-book" size={18} tone="primary" />
        <Text size="small" tone="primary" numberOfLines={1} style={{ flex: 1 }}>
          {bookTitle(book, language)}
        </Text>
        <StatusBadge title={`${matchCount}x`} />
      </Row>
      <Text strong numberOfLines={1}>
        {title || `${tx("Hoofdstuk", "Chapter", "فصل")} ${index + 1}`}
      </Text>
      <ReadingText lines={2} style={{ fontSize: 16, lineHeight: 28 }}>
        {snippet.replace(/\s+/g, " ")}
      </ReadingText>
    </Card>
  );
}

const styles = StyleSheet.create({
  field: { ...COLUMN, paddingHorizontal: 20, paddingBottom: 8 },
});
