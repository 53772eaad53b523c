/*
 * Shows a specialist's workload as a grid of figures. One query fetches all the counts, and a
 * fixed table says which count each tile reads and how it looks. Until the query has data,
 * NoAnswer takes the place of the heading and the grid.
 */
import { StyleSheet, View } from "react-native";
import { Card, type Tint } from "@/components/ui/card";
import type { GlyphName } from "@/components/ui/glyph";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/**
 * These names index the server's answer, so a renamed count has to change here and in TILES
 * together.
 */
type Count =
  "totalFamilies" | "activePlans" | "totalChildren" | "unreadMessages" | "completedPlans" | "pendingAssignments";

/**
 * The order here is the order on screen. Each count may appear once only, because it also serves
 * as the React key. Labels are spread into tx, so their texts must stay in the order Dutch,
 * English, Arabic.
 */
const TILES: { count: Count; label: Texts; glyph: GlyphName; tint: Tint }[] = [
  {
    count: "totalFamilies",
    label: ["Toegewezen gezinnen", "Assigned families", "العائلات المعينة"],
    glyph: "family-restroom",
    tint: "#2E7D32",
  },
  {
    count: "activePlans",
    label: ["Actieve plannen", "Active plans", "الخطط النشطة"],
    glyph: "assignment",
    tint: "#1565C0",
  },
  { count: "totalChildren", label: ["Kinderen", "Children", "الأطفال"], glyph: "child-care", tint: "#FF8F00" },
  {
    count: "unreadMessages",
    label: ["Ongelezen berichten", "Unread messages", "رسائل غير مقروءة"],
    glyph: "mark-email-unread",
    tint: "#C62828",
  },
  {
    count: "completedPlans",
    label: ["Voltooide plannen", "Completed plans", "الخطط المكتملة"],
    glyph: "check-circle",
    tint: "#4CAF50",
  },
  {
    count: "pendingAssignments",
    label: ["Wachtende verzoeken", "Pending requests", "طلبات معلقة"],
    glyph: "pending-actions",
    tint: "#7B1FA2",
  },
];

export function CaseloadTab() {
  const { tx, dig } = useTexts();
  const stats = trpc.specialist.stats.useQuery(undefined, useLive());
  // The check is on data and not on the query's status, so figures fetched earlier stay visible
  // when a later refetch fails.
  if (!stats.data) return <NoAnswer of={stats} />;
  return (
    <>
      <Text size="heading">{tx("Caseload Overzicht", "Caseload Overview", "نظرة عامة على الحالات")}</Text>
      <Row wrap align="stretch">
        {TILES.map(({ count, label, glyph, tint }) => (
          <View key={count} style={styles.place}>
            <Card accessible style={styles.tile}>
              <IconTile glyph={glyph} tint={tint} />
              <Text size="title" role="none">
                {dig(stats.data?.[count] ?? 0)}
              </Text>
              <Hint>{tx(...label)}</Hint>
            </Card>
          </View>
        ))}
      </Row>
    </>
  );
}

/**
 * A 40% basis puts two tiles in a row, as a third would need 120%; growing then shares out the
 * remaining width. The inner flex lets a card fill its stretched place, so neighbours are equally
 * tall even if one label wraps.
 */
const styles = StyleSheet.create({ place: { flexBasis: "40%", flexGrow: 1 }, tile: { flex: 1, gap: 4 } });
