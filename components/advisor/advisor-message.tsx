/*
 * Draws one message of a talk with the advisor. A message with the role "user" becomes a bubble
 * with its attachments above the text; every other role takes the answer path, with an author
 * line, the body, and the notice that lets the reader report it. Whether the content counts as a
 * plan decides the bubble's width, which renderer gets the body, and whether the save button
 * appears.
 */
import { StyleSheet, View } from "react-native";
import { ChatBubble } from "@/components/chat/chat-bubble";
import { TreatmentPlanRenderer } from "@/components/plans/treatment-plan-renderer";
import { TranslationBanner } from "@/components/translation/translation-banner";
import { Button } from "@/components/ui/button";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { detectActionPlan } from "@/lib/advisor/action-plan";
import type { AdvisorMessage } from "@/lib/advisor/conversation";
import { formatAIResponse } from "@/lib/ai/formatted-text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useReplyTranslation } from "@/lib/translation/use-translation";
import { AttachmentTiles } from "./attachments";
import { FormattedLines } from "./formatted-lines";
import { ReportAiContent } from "./report-ai-content";

type Props = { message: AdvisorMessage; onSavePlan: () => void };

/** A question of the parent's, or an answer: as a plan to tick off when it has steps, else as formatted text. */
export function AdvisorMessageBubble({ message, onSavePlan }: Props) {
  const { tx } = useTexts();
  // The default covers a message without the field, so the length can be read below without a
  // check.
  const { id, role, content, attachments = [] } = message;
  if (role === "user") {
    // For an empty list this is false, not a row without tiles.
    const tiles = attachments.length > 0 && <AttachmentTiles attachments={attachments} />;
    return <ChatBubble own above={tiles} text={content} />;
  }
  // The flag on the message comes first; the text is examined only when that flag is missing or
  // false. So an answer without the flag can still become a plan through its wording.
  const isPlan = message.hasActionPlan || detectActionPlan(content);
  return (
    <ChatBubble wide={isPlan}>
      <View style={styles.answer}>
        <Author />
        {isPlan ? <TreatmentPlanRenderer planText={content} issueId={id} /> : <AdvisorBody content={content} />}
        <ReportAiContent content={content} surface="ai-chat" />
        {isPlan && (
          <Button
            kind="secondary"
            glyph="check-circle"
            title={tx("Plan opslaan in wekelijkse tips", "Save plan to weekly tips", "نقل الخطة للنصائح الأسبوعية")}
            onPress={onSavePlan}
          />
        )}
      </View>
    </ChatBubble>
  );
}

function Author() {
  const { tx } = useTexts();
  return (
    <Row gap={6}>
      <Glyph name="lightbulb" size={16} tone="primary" />
      <Text size="small" strong tone="primary">
        {tx("Opvoedadviseur", "Parenting Advisor", "المستشار التربوي")}
      </Text>
    </Row>
  );
}

/** An answer in the reader's language, with the way to the original. */
function AdvisorBody({ content }: { content: string }) {
  const { language } = useTexts();
  // Formatting comes after translation, so headings and bullets are worked out from the text on
  // show. The hook sits in this component because hooks can't be called conditionally: a plan
  // answer never mounts it and so asks for no translation here.
  const translation = useReplyTranslation(content, language);
  return (
    <>
      <TranslationBanner translation={translation} />
      <FormattedLines lines={formatAIResponse(translation.effectiveText)} />
    </>
  );
}

const styles = StyleSheet.create({ answer: { gap: 10, alignSelf: "stretch" } });
