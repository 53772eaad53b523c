import { type Href, router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import type { ChildModeParameters } from "@/lib/child-mode/parameters";
import { useTexts } from "@/lib/i18n/use-texts";

/** The ways to the other screens of the child mode, two to a line. */
export function ChildTiles({ parameters }: { parameters: ChildModeParameters }) {
  const { t, tx } = useTexts();
  const { accountId, ageGroup } = parameters;
  const tiles: { sign: string; title: string; route: Href }[] = [
    {
      sign: "🤖",
      title: tx("Vraag AI", "Ask AI", "اسأل"),
      route: { pathname: "/child-account/ask-ai", params: parameters },
    },
    {
      sign: "💬",
      title: tx("Ouders chat", "Parents chat", "رسائل الوالدين"),
      route: { pathname: "/child-account/child-chat", params: { accountId } },
    },
    {
      sign: "📋",
      title: tx("Mijn taken", "My tasks", "مهامي"),
      route: { pathname: "/child-account/my-tasks", params: { accountId } },
    },
    {
      sign: "🧑‍🏫",
      title: t("child_home.advisor"),
      route: { pathname: "/child-account/advisor", params: parameters },
    },
    {
      sign: "🎯",
      title: t("child_home.challenges"),
      route: { pathname: "/child-account/challenges", params: { accountId, ageGroup } },
    },
    {
      sign: "🏆",
      title: t("child_home.achievements"),
      route: { pathname: "/child-account/achievements", params: { accountId } },
    },
    {
      sign: "📱",
      title: t("child_home.app_guide"),
      route: { pathname: "/child-account/app-guide", params: { ageGroup } },
    },
  ];
  return (
    <Row wrap gap={12} align="stretch">
      {tiles.map(({ sign, title, route }) => (
        <View key={sign} style={styles.place}>
          <Card role="link" accessibilityLabel={title} onPress={() => router.navigate(route)} style={styles.tile}>
            <Text size="display" role="none" align="center">
              {sign}
            </Text>
            <Text strong align="center" maxFontSizeMultiplier={1.3}>
              {title}
            </Text>
          </Card>
        </View>
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  place: { flexBasis: "40%", flexGrow: 1 },
  tile: { flex: 1, alignItems: "center", justifyContent: "center", gap: 6, paddingHorizontal: 4 },
});
