/*
 * Shows the challenges for the child's age group as a list of checkboxes, under a card that counts
 * them. The outer component supplies the day as a key, and the inner one holds the ticked ids,
 * from which the count, the bar and the cheer are all worked out.
 */
import { useState } from "react";
import { Card } from "@/components/ui/card";
import { ProgressBar } from "@/components/ui/progress-bar";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { CHALLENGE_CATEGORY_ICONS, CHALLENGES_BY_AGE_GROUP } from "@/data/child-mode/challenges";
import { useToday } from "@/lib/calendar/use-today";
import { useChildMode } from "@/lib/child-mode/parameters";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";

export default function ChildChallengesScreen() {
  const { t } = useTexts();
  // The date is the key: when useToday gives a new day, React drops the old Challenges along with
  // its ticks and mounts a fresh one. Without the key the ticks would stay past midnight.
  return (
    <ScreenContainer>
      <ScreenHeader title={`🎯 ${t("child_challenges.title")}`} />
      <Challenges key={useToday()} />
    </ScreenContainer>
  );
}

/** Good deeds to tick off, all open again each day and at each visit. */
function Challenges() {
  const { t, tx } = useTexts();
  const { success } = useColors();
  const { ageGroup } = useChildMode();
  // An age group that is not in the data gets the list for 12-14. Object.hasOwn looks at the
  // entries of the object itself, so an inherited name such as "constructor" does not count as a
  // group.
  const challenges = Object.hasOwn(CHALLENGES_BY_AGE_GROUP, ageGroup)
    ? CHALLENGES_BY_AGE_GROUP[ageGroup]
    : CHALLENGES_BY_AGE_GROUP["12-14"];
  // Holds ids without duplicates, since toggleChallenge adds one only when it is absent. They come
  // from the cards below, so comparing lengths is enough to know that all are done.
  const [done, setDone] = useState<string[]>([]);
  const isAllDone = done.length === challenges.length;

  // With "a" and "b" done, toggling "a" leaves "b", and toggling it again gives "b", "a". The
  // order plays no part. Working from the previous list keeps quick presses from undoing one
  // another.
  const toggleChallenge = (id: string) =>
    setDone((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  // The bar takes a fraction, so 2 of 5 gives 0.4. That division needs a list with at least one
  // challenge.
  return (
    <ScreenScroll gap={12} showsVerticalScrollIndicator={false}>
      <Card {...saidAloud}>
        <Text size="display" role="none" align="center">
          {isAllDone ? "🎉" : "💪"}
        </Text>
        <Text size="title" role="none" align="center">
          {leftToRight(`${done.length} / ${challenges.length}`)}
        </Text>
        <ProgressBar
          value={done.length / challenges.length}
          color={success}
          accessibilityLabel={t("child_challenges.title")}
        />
        {isAllDone && (
          <Text strong tone="success" align="center">
            {t("child_challenges.all_done")}
          </Text>
        )}
      </Card>
      {challenges.map(({ id, title, category }) => {
        // Drives all signs of the state on the card. The label holds the title alone, as
        // aria-checked already tells a screen reader whether it is ticked.
        const isDone = done.includes(id);
        return (
          <Card
            key={id}
            role="checkbox"
            aria-checked={isDone}
            accessibilityLabel={tx(...title)}
            tone={isDone ? "success" : undefined}
            onPress={() => toggleChallenge(id)}
          >
            <Row>
              <Text size="heading" role="none">
                {isDone ? "✅" : (CHALLENGE_CATEGORY_ICONS[category] ?? "⬜")}
              </Text>
              <Text style={[{ flex: 1 }, isDone && { textDecorationLine: "line-through", opacity: 0.7 }]}>
                {tx(...title)}
              </Text>
            </Row>
          </Card>
        );
      })}
    </ScreenScroll>
  );
}
