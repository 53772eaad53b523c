import type { ReactNode } from "react";
import { ActivityIndicator, View } from "react-native";
import { ReportAiContent } from "@/components/advisor/report-ai-content";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { Text } from "@/components/ui/text";
import type { FamilyAdvice } from "@/lib/advice/family-advice";
import type { SpouseAdvice } from "@/lib/advice/spouse-advice";
import { useTexts } from "@/lib/i18n/use-texts";
import { groupIntoSections, type PlanBlock, parsePlanText } from "@/lib/plans/plan-text";
import { useReadableColors } from "@/lib/theme/theme-provider";

type Section = { title: string; content: string };

export function FamilyAdviceSection({ advice, loading }: { advice: FamilyAdvice | null; loading: boolean }) {
  const { tx } = useTexts();
  return (
    <ExpandableSection
      startsOpen
      glyph="psychology"
      title={tx("Persoonlijk advies per kind", "Personal advice per child", "نصائح شخصية لكل ابن")}
    >
      {loading ? (
        <Waiting title={tx("Even geduld...", "Please wait...", "جارٍ إعداد نصيحتك...")} />
      ) : advice ? (
        <FamilyAdviceBody {...advice} />
      ) : (
        <Text tone="muted">
          {tx("Tik Vernieuw voor advies.", "Tap Refresh for advice.", "اضغط تحديث للحصول على نصيحة.")}
        </Text>
      )}
    </ExpandableSection>
  );
}

function FamilyAdviceBody({ advice, sections }: FamilyAdvice) {
  if (sections.length === 0) {
    return (
      <>
        <Text>{advice}</Text>
        <ReportAiContent content={advice ?? ""} surface="family-parent-advice" />
      </>
    );
  }
  const content = sections.map((section) => `${section.title}\n${section.content}`).join("\n\n");
  return (
    <>
      <Sections list={sections} />
      <ReportAiContent content={content} surface="family-parent-advice-sections" />
    </>
  );
}

export function SpouseAdviceSection({ advice, loading }: { advice: SpouseAdvice | null; loading: boolean }) {
  const { tx } = useTexts();
  return (
    <ExpandableSection
      glyph="favorite"
      title={tx("Acties voor uw partner", "Actions for your spouse", "اقتراحات لشريك حياتك")}
    >
      {loading ? (
        <Waiting title={tx("Even geduld...", "Please wait...", "جارٍ التحليل...")} />
      ) : advice ? (
        <SpouseAdviceBody {...advice} />
      ) : (
        <Text tone="muted">
          {tx(
            "Tik Vernieuw voor suggesties die u met uw partner kunt doen.",
            "Tap Refresh for direct actions you can do with your spouse.",
            "اضغط تحديث للحصول على اقتراحات عملية مع شريكك.",
          )}
        </Text>
      )}
    </ExpandableSection>
  );
}

function SpouseAdviceBody({ advice, tips }: SpouseAdvice) {
  return (
    <>
      {advice !== "" && <SpouseAdviceSections advice={advice} />}
      {tips.map((tip) => (
        <Row key={tip} gap={8} align="flex-start">
          <Text strong tone="primary">
            •
          </Text>
          <Text style={{ flex: 1 }}>{tip}</Text>
        </Row>
      ))}
      <ReportAiContent content={[advice, ...tips].filter(Boolean).join("\n")} surface="family-spouse-advice" />
    </>
  );
}

/** By its headings; a text without any stays as it is. */
function SpouseAdviceSections({ advice }: { advice: string }) {
  const { language } = useTexts();
  const sections = groupIntoSections(parsePlanText(advice), language);
  if (sections.length === 1 && sections[0].synthetic) return <Text>{advice}</Text>;
  return <Sections list={sections.map(({ title, blocks }) => ({ title, content: asText(blocks) }))} />;
}

const asText = (blocks: PlanBlock[]) =>
  blocks.flatMap(({ type, text }) => (text ? (type === "task" ? `• ${text}` : text) : [])).join("\n");

function Sections({ list }: { list: Section[] }): ReactNode {
  return list.map(({ title, content }, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two children may have the same name
    <ExpandableSection key={`${place} ${title}`} title={title}>
      <Text>{content}</Text>
    </ExpandableSection>
  ));
}

function Waiting({ title }: { title: string }) {
  const { primary } = useReadableColors();
  return (
    <View {...saidAloud}>
      <Row>
        <ActivityIndicator color={primary} />
        <Text tone="muted">{title}</Text>
      </Row>
    </View>
  );
}
