import { router } from "expo-router";
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { Chevron, RowLabel } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { childDisplayName } from "@/lib/children/child";
import { findEnvironment } from "@/lib/children/environment";
import { childRoutes } from "@/lib/children/routes";
import { useTexts } from "@/lib/i18n/use-texts";
import { canAdvise, countUnfilled, generateEnvironmentAdvice } from "@/lib/weekly/environment-tips";

/** Tips that follow from what the parent told about the child's surroundings, or the request to tell it. */
export function EnvironmentAdvice({ child }: { child: Child }) {
  const { tx, language } = useTexts();
  const environment = findEnvironment(useAppState().state.environments, child.id);
  if (!environment || !canAdvise(environment)) {
    return <FillIn unfilled={countUnfilled(environment)} childId={child.id} />;
  }
  const tips = generateEnvironmentAdvice(environment);
  if (tips.length === 0) return null;

  const name = childDisplayName(child.name, language);
  return (
    <>
      <SectionTitle
        title={`💡 ${tx(`Persoonlijk advies voor ${name}`, `Personalized advice for ${name}`, `نصائح خاصة بـ${name}`)}`}
      />
      {tips.map(({ icon, bgColor, title, text }) => (
        <Card key={icon} tone={bgColor}>
          <RowLabel emoji={icon} tint={bgColor} title={tx(...title)} hint={tx(...text)} />
        </Card>
      ))}
    </>
  );
}

function FillIn({ unfilled, childId }: { unfilled: number; childId: string }) {
  const { tx, dig } = useTexts();
  const count = dig(unfilled);
  return (
    <Card tone="warning" onPress={() => router.navigate(childRoutes.environment(childId))}>
      <Row>
        <View style={{ flex: 1, gap: 4 }}>
          <Text strong>
            {`⚠️ ${tx("Omgevingsanalyse invullen", "Fill in environment analysis", "أكمل تحليل بيئة الطفل")}`}
          </Text>
          <Text size="small">
            {tx(
              `Nog ${count} velden niet ingevuld — vul ze in voor persoonlijk advies`,
              `${count} fields still empty — fill them for personalized advice`,
              `${count} حقول لم تُملأ بعد — أكملها للحصول على نصائح مخصصة`,
            )}
          </Text>
          <Text size="small" tone="warning">
            {tx(
              "📅 Wekelijkse herinnering: vul dit in!",
              "📅 Weekly reminder: fill this in!",
              "📅 تذكير أسبوعي: أكمل هذا التحليل!",
            )}
          </Text>
        </View>
        <Chevron />
      </Row>
    </Card>
  );
}
