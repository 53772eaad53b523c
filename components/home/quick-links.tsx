/*
 * Lays out the shortcuts of the home screen as a grid of tiles in a section that starts open, and
 * offers a separate card for personal advice. `LINKS` is the table behind the grid: its order is
 * the order on the screen, and `QuickLinks` turns each entry into a `LinkTile`. A tile picks its
 * title by language and hands its route to `openRoute`. A new shortcut therefore needs no more
 * than a new entry.
 */
import type { Href } from "expo-router";
import { StyleSheet, useWindowDimensions } from "react-native";
import { Card, type Tint } from "@/components/ui/card";
import { ExpandableSection } from "@/components/ui/expandable-section";
import type { GlyphName } from "@/components/ui/glyph";
import { IconTile, ListRow } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { openRoute, openTab } from "@/lib/navigation/open-tab";

/**
 * The tile spreads `title` into `tx`, so its texts must stand in the order that call takes: Dutch,
 * English, Arabic.
 */
type Link = { title: Texts; route: Href; glyph: GlyphName; tint: Tint };

/**
 * The English title, at index 1, also serves as the React key and so must differ between entries.
 * Routes may point to a tab, to another page or to a page with a query, as `/roznama?view=day`
 * does.
 */
const LINKS: Link[] = [
  { title: ["Soennah", "Sunnah", "رفيق السنّة"], route: "/sunnah", glyph: "auto-stories", tint: "#15803D" },
  { title: ["Afspraken", "Appointments", "المواعيد"], route: "/roznama?view=day", glyph: "event", tint: "#2563EB" },
  {
    title: ["Gebeurtenissen", "Events", "أحداث الأسرة"],
    route: "/family-events",
    glyph: "event-note",
    tint: "#B45309",
  },
  { title: ["Weekplan", "Week Plan", "الأسبوعي"], route: "/(tabs)/weekly", glyph: "checklist", tint: "#0F766E" },
  { title: ["Fitrah", "Fitrah", "الفطرة"], route: "/(tabs)/fitrah", glyph: "auto-awesome", tint: "#7C3AED" },
  {
    title: ["Gebedstijden", "Prayer Times", "الصلاة"],
    route: "/(tabs)/prayer-times",
    glyph: "schedule",
    tint: "#1B4332",
  },
  { title: ["Mijn Dhikr", "My Dhikr", "ذِكري"], route: "/(tabs)/dhikri", glyph: "menu-book", tint: "#15803D" },
  { title: ["Gezin", "Family", "العائلة"], route: "/(tabs)/family", glyph: "family-restroom", tint: "#BE185D" },
  { title: ["Behandeling", "Treatment", "العلاجات"], route: "/(tabs)/treatments", glyph: "healing", tint: "#C2410C" },
  { title: ["AI Adviseur", "AI Advisor", "المستشار"], route: "/ai-chat", glyph: "chat", tint: "#2563EB" },
  { title: ["Moskeeën", "Mosques", "المساجد"], route: "/(tabs)/mosques", glyph: "mosque", tint: "#0F766E" },
  { title: ["Bibliotheek", "Library", "المكتبة"], route: "/library", glyph: "menu-book", tint: "#7C3AED" },
  {
    title: ["Dagtips", "Daily Tips", "نصائح يومية"],
    route: "/details/tips-today",
    glyph: "lightbulb",
    tint: "#B45309",
  },
  { title: ["Emotiepad", "Emotion Path", "ضبط النفس"], route: "/emotion-path", glyph: "favorite", tint: "#BE185D" },
];

export function QuickLinks() {
  const { tx } = useTexts();
  return (
    <ExpandableSection
      startsOpen
      glyph="apps"
      tint="#2563EB"
      title={tx("Snelle acties", "Quick Actions", "إجراءات سريعة")}
    >
      <Row wrap gap={4} align="flex-start">
        {LINKS.map((link) => (
          <LinkTile key={link.title[1]} {...link} />
        ))}
      </Row>
    </ExpandableSection>
  );
}

function LinkTile({ title, route, glyph, tint }: Link) {
  const { tx } = useTexts();
  // With large letters a word needs more than a third of the width.
  const { fontScale } = useWindowDimensions();
  // At a scale of 1.1 or less three tiles fill a row: 3 × 32% is 96%, and the other 4% has to hold
  // two gaps of 4. In a row 360 wide that is 14.4 for 8. Above 1.1 there are two tiles of 48% and
  // one gap. A wider tile or gap could push the last one to the next line.
  const width = fontScale > 1.1 ? "48%" : "32%";
  return (
    <Tappable role="link" onPress={() => openRoute(route)} style={[styles.tile, { width }]}>
      <IconTile glyph={glyph} tint={tint} size={48} />
      <Text size="small" align="center" maxFontSizeMultiplier={1.3}>
        {tx(...title)}
      </Text>
    </Tappable>
  );
}

/**
 * Stands outside `LINKS` because it has a hint and a full row of its own; its target is a tab, so
 * it goes through `openTab` directly.
 */
export function PersonalAdviceCard() {
  const { tx } = useTexts();
  return (
    <Card tone="primary" style={styles.advice}>
      <ListRow
        glyph="psychology"
        title={tx("Persoonlijk advies", "Personal Advice", "نصيحة شخصية")}
        hint={tx("Op basis van uw situatie en gezin", "Based on your situation and family", "بناءً على أحوالك وأسرتك")}
        onPress={() => openTab("/(tabs)/personal-advice")}
      />
    </Card>
  );
}

/**
 * Tiles start at the top, as does the row, so icons stay level when one title takes two lines and
 * its neighbour one.
 */
const styles = StyleSheet.create({
  tile: { alignItems: "center", justifyContent: "flex-start", gap: 6, paddingVertical: 8 },
  advice: { paddingVertical: 4 },
});
