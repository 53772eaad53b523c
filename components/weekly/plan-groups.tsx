import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { DirectionOf } from "@/components/ui/direction-of";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { RowLabel } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { cleanWeekplanText, parsePlanIntoGroups, type WeekPlanTopic, withoutStars } from "@/lib/weekly/plan-groups";

/** A week's plan as cards for the parent and for the child; the first of each is open. */
export function PlanGroups({ plan, childName }: { plan: string; childName: string }) {
  const { language } = useTexts();
  const groups = parsePlanIntoGroups(plan, language, childName);
  if (groups.length === 0) {
    return (
      <Card>
        <Text>{withoutStars(plan)}</Text>
      </Card>
    );
  }
  return groups.map(({ type, icon, title, color, cards }) => (
    <View key={type} style={styles.group}>
      <Card tone={color} style={styles.title}>
        <RowLabel emoji={icon} tint={color} title={title} />
      </Card>
      {cards.map((card, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a plan's cards don't move
        <CardAccordion key={index} card={card} groupColor={color} startsOpen={index === 0} />
      ))}
    </View>
  ));
}

type CardProps = { card: WeekPlanTopic; groupColor: `#${string}`; startsOpen: boolean };

function CardAccordion({ card, groupColor, startsOpen }: CardProps) {
  const { language } = useTexts();
  const title = cleanWeekplanText(card.title, language);
  return (
    <DirectionOf text={title}>
      <ExpandableSection emoji={card.icon} title={title} stripe={groupColor} startsOpen={startsOpen}>
        {card.content.map((line, index) => {
          const text = cleanWeekplanText(line, language);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a card's lines don't move
            <DirectionOf key={index} text={text}>
              <Row align="flex-start" gap={10}>
                <View style={[styles.dot, { backgroundColor: groupColor }]} />
                <Text style={{ flex: 1 }}>{text}</Text>
              </Row>
            </DirectionOf>
          );
        })}
      </ExpandableSection>
    </DirectionOf>
  );
}

const styles = StyleSheet.create({
  group: { gap: 12 },
  title: { paddingVertical: 10 },
  // Beside the middle of the first line.
  dot: { width: 6, height: 6, borderRadius: 3, marginTop: 9 },
});
