/*
 * Shows one of four bodies under a fixed title and search field: search results, the adhkar of one
 * context, the list of all contexts, or the grid of sections. Which one follows from three pieces
 * of state, the query, the context and showsAll, that body checks in that order. Choosing in the
 * grid or in the full list sets the context.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ContextChips } from "@/components/adhkar/context-chips";
import { ContextList } from "@/components/adhkar/context-list";
import { useOneOpen } from "@/components/adhkar/reading-card";
import { SearchResults } from "@/components/adhkar/search-results";
import { SectionGrid } from "@/components/adhkar/section-grid";
import { COLUMN } from "@/components/ui/column";
import { PageTitle } from "@/components/ui/page-title";
import { ScreenContainer } from "@/components/ui/screen-container";
import { SearchField } from "@/components/ui/search-field";
import { type ServerAdhkarItem, useServerAdhkar } from "@/lib/adhkar/server-adhkar";
import { useTexts } from "@/lib/i18n/use-texts";

/** The way to the Quran, the adhkar of every occasion, and a search through all of them. */
export default function DhikriScreen() {
  const { t, tx } = useTexts();
  const [query, setQuery] = useState("");
  const [context, setContext] = useState<string | null>(null);
  const [showsAll, setShowsAll] = useState(false);
  const adhkar = useServerAdhkar(context);
  // Lists and results each keep their own opened card, so opening one among the results leaves the
  // one in the list alone.
  const openedItem = useOneOpen<ServerAdhkarItem["id"]>();
  const openedResult = useOneOpen<string>();

  // The full list is closed as well, so going back from a context leads to the grid: with showsAll
  // still true, it would lead to the list again.
  function choose(id: string) {
    setContext(id);
    setShowsAll(false);
  }

  // A query goes before all else but leaves the context as it was, so clearing it brings the
  // reader back to the same list. One of only spaces counts as none.
  function body() {
    if (query.trim()) return <SearchResults query={query} opened={openedResult} />;
    if (context) {
      return <ContextList context={context} adhkar={adhkar} opened={openedItem} onBack={() => setContext(null)} />;
    }
    if (showsAll) return <ContextChips onChoose={choose} onBack={() => setShowsAll(false)} />;
    return <SectionGrid onChoose={choose} onShowAll={() => setShowsAll(true)} />;
  }

  return (
    <ScreenContainer>
      <View style={styles.head}>
        <PageTitle
          title={t("tab.dhikri")}
          hint={tx(
            "Qur'aan & Adhkaar van dag en nacht",
            "Qur'aan & Adhkaar of day and night",
            "القرآن وأذكار اليوم والليلة",
          )}
        />
        <SearchField
          value={query}
          onChangeText={setQuery}
          placeholder={tx("Zoek in de adhkaar…", "Search the adhkaar…", "ابحث في الأذكار…")}
        />
      </View>
      {body()}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  head: { ...COLUMN, gap: 12, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 8 },
});
