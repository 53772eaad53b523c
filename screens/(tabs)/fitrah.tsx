/*
 * Shows the guide as a list of phases, one opened phase, the marked entries or search results, all
 * below one header. The guide is large content that loads by itself, so the page has a loading and
 * a failed state, and body runs only once there is a value. useGuidePage holds which phase and
 * section are open, and an entry picked from the results moves it there.
 */
import { useState } from "react";
import { FavoritesList, SearchResults } from "@/components/guides/entry-list";
import { GuideHeader } from "@/components/guides/guide-header";
import { PhaseList } from "@/components/guides/phase-list";
import { PhasePage } from "@/components/guides/phase-page";
import { FailedNotice, LoadingNotice } from "@/components/ui/notices";
import { CardsPage, useScrolledPage } from "@/components/ui/opened-in-sight";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { ENTRY_TYPES, type GuideEntry, markedEntries, searchGuide } from "@/lib/guides/entries";
import { useFavorites } from "@/lib/guides/favorites";
import { GUIDE, type Guide } from "@/lib/guides/guide";
import { useMisconceptions } from "@/lib/guides/misconceptions";
import { useGuidePage } from "@/lib/guides/use-guide-page";
import { useNamesTranslations } from "@/lib/guides/use-names-translations";
import { useTexts } from "@/lib/i18n/use-texts";
import { useLargeContent } from "@/lib/store/large-content";

/** The guide for raising a child: what belongs to each age, to read, to search and to mark. */
export default function FitrahScreen() {
  const { language } = useTexts();
  const guide = useLargeContent(GUIDE);
  const page = useGuidePage();
  const favorites = useFavorites();
  // The flag is true only while a phase is open at its misconceptions section.
  const misconceptions = useMisconceptions(page.isPhaseOpen && page.section === "misconceptions");
  const translations = useNamesTranslations();
  const { page: cardsPage, scroll } = useScrolledPage();
  const [query, setQuery] = useState("");
  const [showsFavorites, setShowsFavorites] = useState(false);
  // Derived from the guide and the stored ids at each render. It is empty as long as the guide is
  // missing, which also closes the favorites below.
  const marked = guide.value ? markedEntries(guide.value, favorites.ids) : [];
  // The button that leaves an empty list is gone with its last heart.
  if (showsFavorites && marked.length === 0) setShowsFavorites(false);

  // Search and favorites must both be cleared, since body checks them before the phase: with the
  // query left in place, the results would go on covering the entry just opened.
  function openEntry({ type, phase }: GuideEntry) {
    setQuery("");
    setShowsFavorites(false);
    page.selectGroup(phase, ENTRY_TYPES[type].section);
  }

  // The first match wins: search, favorites, list of phases, opened phase. A search thus covers an
  // open phase without closing it, and the phase is back when the query is cleared.
  function body(content: Guide) {
    const found = searchGuide(content, query, language);
    if (found) return <SearchResults guide={content} found={found} onOpen={openEntry} />;
    if (showsFavorites) return <FavoritesList guide={content} marked={marked} onRemove={favorites.toggle} />;
    if (!page.isPhaseOpen) return <PhaseList guide={content} onOpen={page.selectGroup} />;
    return <PhasePage guide={content} {...{ page, favorites, misconceptions, translations }} scroll={cardsPage.ref} />;
  }

  return (
    <ScreenContainer>
      <ScreenScroll {...scroll}>
        <GuideHeader
          query={query}
          onSearch={setQuery}
          favorites={marked.length}
          showsFavorites={showsFavorites}
          onToggleFavorites={() => setShowsFavorites(!showsFavorites)}
        />
        {guide.failed && <FailedNotice onRetry={guide.retry} />}
        {!guide.value && !guide.failed && <LoadingNotice />}
        <CardsPage value={cardsPage}>{guide.value && body(guide.value)}</CardsPage>
      </ScreenScroll>
    </ScreenContainer>
  );
}
