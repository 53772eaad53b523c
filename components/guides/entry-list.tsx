/*
 * Shows entries of the guide outside their own page, as search results or as the parent's
 * favourites. Both lists draw an entry with the same label, which works out its colour and place
 * from the entry's type. They keep no state and don't sort: the order is that of the array they
 * get, and opening or removing goes back to the caller.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Card, useInk } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { Hint, Text } from "@/components/ui/text";
import { ENTRY_TYPES, entryTitle, type GuideEntry } from "@/lib/guides/entries";
import { conceptCategory, type Guide, SECTION_TINTS } from "@/lib/guides/guide";
import { getText } from "@/lib/guides/guide-text";
import { useTexts } from "@/lib/i18n/use-texts";
import { Heart } from "./guide-card";

/**
 * Limits the cards that are drawn, not the count above them: with 120 found, the line says 120 and
 * 50 cards follow.
 */
const MOST_RESULTS = 50;

type ResultsProps = { guide: Guide; found: GuideEntry[]; onOpen: (entry: GuideEntry) => void };

/** What a search found; a tap leads to the page where it stands. */
export function SearchResults({ guide, found, onOpen }: ResultsProps) {
  const { tx } = useTexts();
  // Returns early, so that "no results" takes the place of the count instead of a line with 0.
  if (found.length === 0) {
    return (
      <Text align="center" {...saidAloud}>
        {tx("Geen resultaten gevonden", "No results found", "لم يتم العثور على نتائج")}
      </Text>
    );
  }
  return (
    <>
      <Text size="small" tone="muted" {...saidAloud}>
        {`${found.length} ${tx("resultaten", "results", "نتيجة")}`}
      </Text>
      {found.slice(0, MOST_RESULTS).map((entry) => (
        <Card key={entry.id} onPress={() => onOpen(entry)} style={styles.card}>
          <EntryLabel guide={guide} entry={entry} withType />
        </Card>
      ))}
    </>
  );
}

type MarkedProps = { guide: Guide; marked: GuideEntry[]; onRemove: (id: string) => void };

/** What the parent marked with a heart, in the guide's own order. */
export function FavoritesList({ guide, marked, onRemove }: MarkedProps) {
  const { language } = useTexts();
  // Everything in this list is marked, so the heart is drawn as marked and a press can only
  // remove. Traits also show up to three lines of their method; the other types have just their
  // label.
  return marked.map((entry) => (
    <Card key={entry.id} style={styles.card}>
      <Row gap={4}>
        <EntryLabel guide={guide} entry={entry}>
          {entry.type === "trait" && (
            <Text size="small" numberOfLines={3}>
              {getText(entry.item.method, language)}
            </Text>
          )}
        </EntryLabel>
        <Heart title={entryTitle(entry, language)} marked onToggle={() => onRemove(entry.id)} />
      </Row>
    </Card>
  ));
}

/**
 * With withType the kind of entry follows its place, which the search needs because it mixes all
 * kinds. Children stand below that line, in the same column as the title.
 */
type LabelProps = { guide: Guide; entry: GuideEntry; withType?: boolean; children?: ReactNode };

function EntryLabel({ guide, entry, withType = false, children }: LabelProps) {
  const { language, tx } = useTexts();
  // The entry's type leads to a section, and the section to its tint, so the dot has the colour of
  // the section where the entry stands.
  const { section, label } = ENTRY_TYPES[entry.type];
  const color = useInk(SECTION_TINTS[section]);
  // Concepts are the same at every age and have no phase to name, so their category serves as the
  // place. Other entries show the title of their age group; the optional chaining keeps an unknown
  // phase from throwing at this lookup.
  const place =
    entry.type === "concept"
      ? tx(...conceptCategory(entry.item.category).label)
      : getText(guide.FITRAH_GUIDE.ageGroups[entry.phase]?.title, language);
  return (
    <Row align="flex-start" style={styles.label}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <View style={styles.words}>
        <Text strong numberOfLines={2}>
          {entryTitle(entry, language)}
        </Text>
        <Hint>{withType ? `${place} • ${tx(...label)}` : place}</Hint>
        {children}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 12 },
  label: { flex: 1 },
  dot: { width: 10, height: 10, borderRadius: 5, marginTop: 7 },
  words: { flex: 1, gap: 2 },
});
