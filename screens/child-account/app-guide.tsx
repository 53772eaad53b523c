/*
 * Groups the entries of the app guide under their categories and draws a card with a ruling for
 * each app. Everything comes from fixed data, and the grouping is worked out anew at each render
 * in the language of the moment.
 */
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Text } from "@/components/ui/text";
import { APP_GUIDE_ENTRIES, APP_RULING_STYLES, type AppGuideEntry } from "@/data/child-mode/app-guide";
import { useTexts } from "@/lib/i18n/use-texts";

/** Which well-known apps are good for a child, and what to use instead of the others. */
export default function AppGuideScreen() {
  const { t, tx } = useTexts();
  // Compares the translated names, because the categories themselves are arrays, which a Set would
  // tell apart even with equal words. A Set keeps the order of first appearance, so the headings
  // follow the data. The same name then picks the entries below and serves as the key.
  const categories = [...new Set(APP_GUIDE_ENTRIES.map(({ category }) => tx(...category)))];
  return (
    <ScrollScreen title={`📱 ${t("child_appguide.title")}`} showsVerticalScrollIndicator={false}>
      <Card>
        <Text>{t("child_appguide.info")}</Text>
      </Card>
      {categories.map((name) => (
        <View key={name} style={{ gap: 8 }}>
          <Text size="heading">{name}</Text>
          {APP_GUIDE_ENTRIES.filter(({ category }) => tx(...category) === name).map((entry) => (
            <AppCard key={entry.name} entry={entry} />
          ))}
        </View>
      ))}
    </ScrollScreen>
  );
}

function AppCard({ entry: { name, ruling, reason, alternative } }: { entry: AppGuideEntry }) {
  const { t, tx } = useTexts();
  const { color, label } = APP_RULING_STYLES[ruling];
  // Gives the word of the ruling its tone, while the card takes its colour from APP_RULING_STYLES.
  // A new ruling needs an entry in both.
  const tone = { halal: "success", haram: "error", caution: "warning" } as const;
  return (
    <Card tone={color} style={{ gap: 4 }}>
      <Row wrap gap={8} style={{ justifyContent: "space-between" }}>
        <Text strong>{name}</Text>
        <Text strong tone={tone[ruling]}>
          {tx(...label)}
        </Text>
      </Row>
      <Text tone="muted">{tx(...reason)}</Text>
      {alternative && <Text tone="success">{`${t("child_appguide.alternative")}: ${tx(...alternative)}`}</Text>}
    </Card>
  );
}
