import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Glyph } from "@/components/ui/glyph";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { useTileStyle } from "@/components/ui/use-tile-style";
import { WeekGoalsBar } from "@/components/weekly/week-goals-bar";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { childDisplayName } from "@/lib/children/child";
import { oldestFirst } from "@/lib/children/order";
import { childRoutes } from "@/lib/children/routes";
import { tipForAge } from "@/lib/children/tips-by-age";
import { useAgeInWeeks, useCalendarAge } from "@/lib/children/use-age";
import { RIGHT_TO_LEFT_MARK } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { openTab } from "@/lib/navigation/open-tab";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { useWeekGoals } from "@/lib/weekly/use-week-goals";
import type { GoalCount } from "@/lib/weekly/week-goals";

/** How each child's week in the programme goes. */
export function ChildrenWeek() {
  const { tx } = useTexts();
  const { children } = useAppState().state;
  return (
    <ExpandableSection
      glyph="child-care"
      title={tx("Uw kinderen", "Your Children", "أبناؤك")}
      count={children.length > 0 ? String(children.length) : undefined}
    >
      <Cards list={oldestFirst(children)} />
    </ExpandableSection>
  );
}

/** Exists only while the section is open: the programme isn't asked for before. */
function Cards({ list }: { list: Child[] }) {
  const { t } = useTexts();
  const { primary } = useReadableColors();
  const goals = useWeekGoals(list);
  const tile = [styles.tile, useTileStyle(TILE_WIDTH)];
  return (
    <Row wrap align="stretch">
      {list.map((child, place) => (
        <ChildCard key={child.id} child={child} goals={goals[place]} />
      ))}
      <Card
        role="link"
        onPress={() => router.navigate("/add-child")}
        style={[tile, styles.add, { borderColor: primary }]}
      >
        <Glyph name="add-circle-outline" size={32} tone="primary" />
        <Text strong tone="primary" align="center">
          {t("family.add_child")}
        </Text>
      </Card>
    </Row>
  );
}

function ChildCard({ child, goals }: { child: Child; goals?: GoalCount }) {
  const { t, tx, language, isRTL } = useTexts();
  const tile = [styles.tile, useTileStyle(TILE_WIDTH)];
  const { birthDate } = child;
  const age = useCalendarAge(birthDate);
  const { years } = useAgeInWeeks(birthDate);
  const isGirl = child.gender === "meisje";
  const name = childDisplayName(child.name, language, { anyCase: true });

  return (
    <Card style={tile}>
      <Tappable role="link" accessibilityLabel={name} onPress={() => router.navigate(childRoutes.detail(child.id))}>
        <View style={styles.about}>
          <Text strong numberOfLines={2}>
            {name}
          </Text>
          <Row gap={8}>
            <IconTile glyph={isGirl ? "face-3" : "face-6"} tint={isGirl ? "#EC4899" : "#3B82F6"} />
            <Hint style={styles.age}>
              {birthDate
                ? `${age.years} ${t("family.age")}`
                : tx("Leeftijd onbekend", "Age unknown", "العمر غير معروف")}
            </Hint>
          </Row>
          <WeekGoalsBar goals={goals} />
          {birthDate && (
            <Text tone="muted" numberOfLines={2} style={styles.tip}>
              {isRTL && RIGHT_TO_LEFT_MARK}
              <Glyph name="tips-and-updates" size={14} tone="muted" /> {tx(...tipForAge(years))}
            </Text>
          )}
        </View>
      </Tappable>
      <Chip
        glyph="checklist"
        title={tx("Weekplan", "Week plan", "خطة الأسبوع")}
        onPress={() => openTab("/(tabs)/weekly")}
      />
    </Card>
  );
}

const TILE_WIDTH = 132;

const styles = StyleSheet.create({
  tile: { justifyContent: "space-between", padding: 10 },
  add: { minHeight: 120, alignItems: "center", justifyContent: "center", borderStyle: "dashed" },
  about: { gap: 8 },
  age: { flex: 1 },
  tip: { fontSize: 13, lineHeight: 18 },
});
