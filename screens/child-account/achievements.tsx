/*
 * Draws a count of earned badges above a wrapping grid of all badges. Both come from the fixed
 * CHILD_ACHIEVEMENTS list, whose entries carry their own earned flag, so the screen reads no
 * progress and keeps no state.
 */
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Hint, Text } from "@/components/ui/text";
import { CHILD_ACHIEVEMENTS, type ChildAchievement } from "@/data/child-mode/challenges";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";

/** The badges that there are, the same for every child. */
export default function ChildAchievementsScreen() {
  const { t } = useTexts();
  // Taken from the same list as the grid, so the two agree: 3 earned out of 8 shows as "3 / 8".
  // Without leftToRight, a line in Arabic could show the two numbers the other way round.
  const earned = CHILD_ACHIEVEMENTS.filter((badge) => badge.earned).length;
  return (
    <ScrollScreen title={`🏆 ${t("child_achievements.title")}`} showsVerticalScrollIndicator={false}>
      <Card>
        <Text size="display" role="none" align="center">
          {"🏆"}
        </Text>
        <Text size="title" role="none" align="center">
          {leftToRight(`${earned} / ${CHILD_ACHIEVEMENTS.length}`)}
        </Text>
        <Text tone="muted" align="center">
          {t("child_achievements.earned")}
        </Text>
      </Card>
      <Row wrap align="stretch">
        {CHILD_ACHIEVEMENTS.map((badge) => (
          <Badge key={badge.id} badge={badge} />
        ))}
      </Row>
    </ScrollScreen>
  );
}

/**
 * The outer View takes its share of the row, and the Card inside fills it. An unearned badge stays
 * readable but faded, and lacks the line with the check mark.
 */
function Badge({ badge: { icon, title, description, earned } }: { badge: ChildAchievement }) {
  const { t, tx } = useTexts();
  const { success, background } = useColors();
  return (
    <View style={styles.place}>
      <Card
        accessible
        style={[styles.badge, earned ? { borderColor: success } : { backgroundColor: background, opacity: 0.5 }]}
      >
        <Text size="display" role="none" align="center">
          {icon}
        </Text>
        {/* Larger letters would make a long word wider than its card. */}
        <Text strong align="center" maxFontSizeMultiplier={1.1}>
          {tx(...title)}
        </Text>
        <Hint align="center">{tx(...description)}</Hint>
        {earned && (
          <Text size="small" tone="success" align="center">
            {`✅ ${t("child_achievements.earned")}`}
          </Text>
        )}
      </Card>
    </View>
  );
}

/**
 * Two places of 40% fit in a row and a third would make 120%, so it wraps. Growing then fills the
 * rest of the width, which also makes a single last badge as wide as the row. The flex of the
 * badge makes cards in one row equally high, together with the stretch of the Row.
 */
const styles = StyleSheet.create({
  place: { flexBasis: "40%", flexGrow: 1 },
  badge: { flex: 1, alignItems: "center", gap: 6, paddingHorizontal: 6 },
});
