/*
 * Draws the card that heads a child's week, with the name and year, a short text on the age, a bar
 * for the year, two ways onward and a call for help. What it draws comes from `shown` and the
 * language in use, and it keeps no state of its own. The buttons and the link only navigate. The
 * link to the child's details is there only while no birth date is known.
 */
import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { CallForHelp } from "@/components/child-monitor/call-for-help";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { DirectionOf } from "@/components/ui/direction-of";
import { ProgressBar } from "@/components/ui/progress-bar";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { childDisplayName } from "@/lib/children/child";
import { childRoutes, monitorRoute } from "@/lib/children/routes";
import { useTexts } from "@/lib/i18n/use-texts";
import { characteristicsText, yearLabel } from "@/lib/weekly/texts";
import type { ShownWeek } from "@/lib/weekly/use-shown-week";

/** Whose week it is, what children of this age are like, and how far the year has come. */
export function ShownChild({ shown }: { shown: ShownWeek }) {
  const { tx, dig, language } = useTexts();
  const { child, view } = shown;
  // No view gives an empty string, and the card then leaves the whole block out instead of keeping
  // an empty line.
  const characteristics = view ? characteristicsText(view, language) : "";

  // The bar takes a fraction: week 13 of 52 gives 0.25. The week shown counts as reached, so week
  // 1 already gives 1/52 and the last week fills the bar.
  return (
    <Card>
      <View>
        <Text size="title">{`👶 ${childDisplayName(child.name, language)}`}</Text>
        <Text tone="muted">{dig(yearLabel(shown.yearName, shown.year, language))}</Text>
      </View>
      {characteristics !== "" && (
        <DirectionOf text={characteristics}>
          <Text size="small" numberOfLines={2}>
            {characteristics}
          </Text>
        </DirectionOf>
      )}
      <ProgressBar
        value={shown.number / shown.total}
        height={6}
        accessibilityLabel={tx("Deel van het jaar", "Part of the year", "ما مضى من السنة")}
      />
      <Row gap={8} wrap>
        <Button
          kind="secondary"
          glyph="person"
          title={tx("Profiel", "Profile", "ملف")}
          onPress={() => router.navigate(childRoutes.profile(child.id))}
          style={styles.way}
        />
        <Button
          kind="secondary"
          glyph="visibility"
          title={tx("Monitoren", "Monitor", "متابعة")}
          onPress={() => router.navigate(monitorRoute(child))}
          style={styles.way}
        />
      </Row>
      <CallForHelp child={child} />
      {!shown.hasBirthDate && (
        <TextLink
          title={tx(
            "Geboortedatum invullen voor nauwkeurig advies",
            "Fill in birthdate for accurate advice",
            "أدخل تاريخ الميلاد للحصول على نصائح دقيقة",
          )}
          onPress={() => router.navigate(childRoutes.detail(child.id))}
        />
      )}
    </Card>
  );
}

/**
 * Both buttons grow to fill their row, which may wrap when the titles are too wide to stand side
 * by side.
 */
const styles = StyleSheet.create({ way: { flexGrow: 1, minHeight: 48, paddingVertical: 8, paddingHorizontal: 8 } });
