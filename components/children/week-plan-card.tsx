/*
 * Explains the week plan in a card: the child's programme year in the heading, the three phases of
 * a week below it, and a button to the full plan. The year is derived from the birth date on the
 * spot; the plan itself isn't loaded here.
 */
import { router } from "expo-router";
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import type { Child } from "@/lib/app-state/types";
import { yearKeyText } from "@/lib/children/age";
import { childRoutes } from "@/lib/children/routes";
import { useProgrammePlace } from "@/lib/children/use-age";
import { useTexts } from "@/lib/i18n/use-texts";

/** What the child's week plan is, and the way to it. */
export function WeekPlanCard({ child }: { child: Child }) {
  const { tx, dig, language } = useTexts();
  // There may be no place for a birth date. The heading then says that the age is unknown, while
  // the button still works, since the route needs just the child's id.
  const place = useProgrammePlace(child.birthDate);
  // The text is made in the reader's language first; dig goes over the finished text in the
  // heading, so it also covers the digits within it.
  const year = place ? yearKeyText(place.yearKey, language) : tx("Leeftijd onbekend", "Age unknown", "العمر غير معروف");
  // Pairs of a name and its explanation, built during render because tx depends on the language.
  // The name is also the React key of its row, so the three names must differ in every language.
  const phases = [
    [tx("Tasfiyah", "Tasfiyah", "التصفية"), tx("verstand vormen", "forming the mind", "تصفية العقل")],
    [tx("Tazkiyah", "Tazkiyah", "التزكية"), tx("hart vormen", "forming the heart", "تزكية القلب")],
    [tx("Tarbiyah", "Tarbiyah", "التربية"), tx("gedrag vormen", "forming behavior", "تربية السلوك")],
  ];
  // The bullets are hidden from screen readers, and flexShrink lets a long phase wrap beside its
  // bullet instead of running out of the row.
  return (
    <Card>
      <Text size="heading">{`${tx("Weekplan", "Week plan", "الخطة الأسبوعية")} — ${dig(year)}`}</Text>
      <Text tone="muted">
        {tx(
          "Het weekplan voor uw kind wordt gegenereerd op basis van de leeftijd en het opvoedingsprogramma. Elke week bevat doelen in drie fasen:",
          "The week plan for your child is generated based on age and the parenting program. Each week contains goals in three phases:",
          "يُعَدّ البرنامج الأسبوعي لطفلك بناءً على عمره والمنهج التربوي. كل أسبوع يتضمن أهدافًا في ثلاث مراحل:",
        )}
      </Text>
      <View style={{ gap: 4 }}>
        {phases.map(([name, gloss]) => (
          <Row key={name} gap={8} align="flex-start">
            <Text tone="warning" aria-hidden>
              •
            </Text>
            <Text style={{ flexShrink: 1 }}>
              <Text strong>{name}</Text> ({gloss})
            </Text>
          </Row>
        ))}
      </View>
      <Button
        title={tx("Bekijk volledig weekplan", "View full week plan", "عرض الخطة الأسبوعية الكاملة")}
        glyph="date-range"
        onPress={() => router.navigate(childRoutes.weekPlan(child.id))}
      />
    </Card>
  );
}
