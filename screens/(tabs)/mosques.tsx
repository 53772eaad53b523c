/*
 * Lists nearby mosques, as cards or as rows under a map. The finder hook supplies the results, the
 * flags for what is missing or failed, and the refresh; the screen itself keeps the filter text
 * and the chosen view. What was found goes through shownMosques with the filter, and that one
 * shorter list feeds the cards, the map rows and the counts. Whether there is a map or a choice of
 * view at all depends on the unfiltered list.
 */
import { router } from "expo-router";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { MosqueCard } from "@/components/mosques/mosque-card";
import { MosqueMapHeader, MosqueMapRow } from "@/components/mosques/mosque-map";
import { SearchFilters } from "@/components/mosques/search-filters";
import { SearchState } from "@/components/mosques/search-state";
import { COLUMN } from "@/components/ui/column";
import { IconButton } from "@/components/ui/icon-button";
import { Message } from "@/components/ui/message";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenList } from "@/components/ui/screen-list";
import { Segments } from "@/components/ui/segments";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { shownMosques } from "@/lib/mosques/mosques";
import { useMosqueFinder } from "@/lib/mosques/use-mosque-finder";

/**
 * The literal names give ViewMode its two values, so a view added here needs a title in ViewChoice
 * too.
 */
const VIEWS = ["list", "map"] as const;
type ViewMode = (typeof VIEWS)[number];

export default function MosquesScreen() {
  const finder = useMosqueFinder();
  const [filter, setFilter] = useState("");
  const [mode, setMode] = useState<ViewMode>("list");
  // While something is missing, the finder's mosques are left aside. That case and "no answer yet"
  // both end as an empty array, so the lines below can read its length without a check.
  const found = (!finder.missing && finder.mosques) || [];
  const shown = shownMosques(found, filter);
  // Measured by the unfiltered list: a filter that hides everything leaves the map standing. With
  // nothing found the list view takes over, though mode stays "map", so the map is back with the
  // next results.
  const asMap = mode === "map" && found.length > 0;
  // Says whether a count means something. Ten mosques still count after a failure, and an empty
  // array counts as a true zero if nothing is missing or failed. Without an answer, or with an
  // empty one after a failure, the count stays away and SearchState does the telling.
  const isAnswered = found.length > 0 || (finder.mosques && !finder.missing && !finder.failed);

  return (
    <ScreenContainer>
      <Header locating={finder.locating} onLocate={finder.refresh} />
      <ScreenList
        items={shown}
        keyExtractor={(_mosque, index) => String(index)}
        renderItem={(mosque, index) =>
          asMap ? <MosqueMapRow mosque={mosque} /> : <MosqueCard mosque={mosque} number={index + 1} />
        }
        header={
          <>
            <SearchFilters finder={finder} filter={filter} onFilter={setFilter} />
            {found.length > 0 && <ViewChoice mode={mode} onChange={setMode} />}
            {found.length > 0 && finder.failed && <EarlierAnswersNote />}
            {asMap && <MosqueMapHeader count={shown.length} />}
            {!asMap && isAnswered && <Count count={shown.length} filtered={filter.trim() !== ""} />}
          </>
        }
        empty={asMap ? null : <SearchState finder={finder} filtered={found.length > 0} />}
        onRefresh={finder.refresh}
      />
    </ScreenContainer>
  );
}

/**
 * Its locate button calls the same refresh as pulling down the list, and shows as busy for as long
 * as the finder is locating.
 */
function Header({ locating, onLocate }: { locating: boolean; onLocate: () => void }) {
  const { tx } = useTexts();
  return (
    <Row gap={4} style={styles.header}>
      <IconButton
        label={tx("Start", "Home", "الرئيسية")}
        glyph="home"
        tone="primary"
        onPress={() => router.navigate("/(tabs)")}
      />
      <Text size="title" align="center" style={{ flex: 1 }}>
        {tx("Moskeeën in de buurt", "Nearby Mosques", "المساجد القريبة")}
      </Text>
      <IconButton
        label={tx("Locatie bepalen", "Find my location", "تحديد موقعي")}
        glyph="my-location"
        tone="primary"
        busy={locating}
        onPress={onLocate}
      />
    </Row>
  );
}

function ViewChoice({ mode, onChange }: { mode: ViewMode; onChange: (mode: ViewMode) => void }) {
  const { tx } = useTexts();
  // Keyed by view, so that the title callback can look its text up by the option it is given.
  const titles = { list: tx("Lijst", "List", "قائمة"), map: tx("Kaart", "Map", "خريطة") };
  return (
    <Segments
      label={tx("Weergave", "View", "طريقة العرض")}
      options={VIEWS}
      value={mode}
      onChange={onChange}
      title={(option) => titles[option]}
    />
  );
}

/**
 * Three mosques under a filter read "3 mosques found (filtered)" in English. The caller trims the
 * filter first, so one of mere spaces doesn't add the mark.
 */
function Count({ count, filtered }: { count: number; filtered: boolean }) {
  const { tx, dig } = useTexts();
  const found = tx("moskeeën gevonden", "mosques found", "مسجد تم العثور عليه");
  const mark = filtered ? ` (${tx("gefilterd", "filtered", "مفلتر")})` : "";
  return <Hint>{`${dig(count)} ${found}${mark}`}</Hint>;
}

/**
 * Goes with a failed search that still has mosques to show, so that nobody takes them for fresh
 * results.
 */
function EarlierAnswersNote() {
  const { tx } = useTexts();
  return (
    <Message
      kind="info"
      text={tx(
        "Geen verbinding: dit zijn moskeeën die eerder zijn gevonden.",
        "No connection: these are mosques that were found before.",
        "لا يوجد اتصال: هذه مساجد عُثر عليها من قبل.",
      )}
    />
  );
}

const styles = StyleSheet.create({
  header: { ...COLUMN, minHeight: 60, paddingVertical: 4, paddingHorizontal: 8 },
});
