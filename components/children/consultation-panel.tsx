import { Keyboard, View } from "react-native";
import { FormattedLines } from "@/components/advisor/formatted-lines";
import { ReportAiContent } from "@/components/advisor/report-ai-content";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { DirectionOf } from "@/components/ui/direction-of";
import { InputBox } from "@/components/ui/input-box";
import { ProgressBar } from "@/components/ui/progress-bar";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { formatAIResponse } from "@/lib/ai/formatted-text";
import type { QuestionAndAnswer } from "@/lib/app-state/types";
import { QUESTION_LIMIT } from "@/lib/consultation/consultation";
import type { ConsultationOnScreen } from "@/lib/consultation/use-consultation";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = { consultation: ConsultationOnScreen };

/** A worry about a child, from the parent's story to the plan. */
export function ConsultationPanel({ consultation }: Props) {
  const { tx } = useTexts();
  if (!consultation.isOpen) {
    return (
      <Button
        title={tx("+ Nieuw issue melden", "+ Report new issue", "+ اطرح مشكلة جديدة")}
        onPress={consultation.open}
      />
    );
  }
  const Stage = { describe: DescribeStage, questions: QuestionStage, result: ResultStage }[consultation.stage];
  return (
    <Card stripe="primary">
      <Stage consultation={consultation} />
    </Card>
  );
}

function DescribeStage({ consultation }: Props) {
  const { t, tx } = useTexts();
  const { reopened, description, busy } = consultation;
  const title = reopened
    ? tx("Beschrijf de verandering", "Describe the change", "صف التغيير الذي حدث")
    : tx("Beschrijf het probleem", "Describe the problem", "صف المشكلة بالتفصيل");

  return (
    <>
      {reopened && reopened.analyticalQA?.length > 0 && <PreviousDiagnosis pairs={reopened.analyticalQA} />}
      <Text size="heading">{title}</Text>
      <Text tone="muted">
        {tx(
          "Vertel kort het verhaal: wat is er aan de hand met uw kind? Wees specifiek.",
          "Briefly tell the story: what is going on with your child? Be specific.",
          "اروِ ما يحدث مع طفلك باختصار ووضوح.",
        )}
      </Text>
      <InputBox
        accessibilityLabel={title}
        placeholder={tx("Beschrijf het probleem hier...", "Describe the problem here...", "اكتب وصفًا للمشكلة هنا...")}
        lines={5}
        value={description}
        onChangeText={consultation.describe}
      />
      <Buttons>
        <Button
          kind="secondary"
          title={t("settings.cancel")}
          onPress={consultation.resetAdvisor}
          style={{ flexGrow: 1 }}
        />
        <Button
          title={t("auth.next")}
          busy={busy}
          onPress={consultation.handleGenerateQuestions}
          style={{ flexGrow: 1 }}
        />
      </Buttons>
    </>
  );
}

function PreviousDiagnosis({ pairs }: { pairs: QuestionAndAnswer[] }) {
  const { tx, dig } = useTexts();
  return (
    <Card tone="primary" style={{ gap: 8 }}>
      <Text strong>{tx("Vorige diagnose", "Previous diagnosis", "التشخيص السابق")}</Text>
      {pairs.map(({ question, answer }, place) => {
        const n = dig(place + 1);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: they don't change
          <View key={place}>
            <Text size="small" strong>
              {tx(`V ${n}: ${question}`, `Q ${n}: ${question}`, `س ${n}: ${question}`)}
            </Text>
            <Text size="small">{tx(`A: ${answer}`, `A: ${answer}`, `ج: ${answer}`)}</Text>
          </View>
        );
      })}
      <Hint>
        {tx(
          "U kunt het probleem bijwerken of direct doorgaan met nieuwe vragen.",
          "You can update the description or proceed directly with new questions.",
          "يمكنك تحديث الوصف أو المتابعة مباشرة بأسئلة جديدة.",
        )}
      </Hint>
    </Card>
  );
}

function QuestionStage({ consultation }: Props) {
  const { t, tx, dig } = useTexts();
  const { questions, answers, index, isDiagnosed, rootCause, checking, busy } = consultation;
  const question = questions[index];
  const answer = answers[index];
  const [n, limit] = [dig(index + 1), dig(QUESTION_LIMIT)];
  const place = tx(`Vraag ${n} (max ${limit})`, `Question ${n} (max ${limit})`, `السؤال ${n} (الحد الأقصى ${limit})`);

  function withoutKeyboard(action: () => void) {
    Keyboard.dismiss();
    action();
  }

  return (
    <>
      <Row wrap>
        <Hint>{place}</Hint>
        <View style={{ flexGrow: 1, minWidth: 100 }}>
          <ProgressBar value={(index + 1) / QUESTION_LIMIT} accessibilityLabel={place} />
        </View>
      </Row>
      <DirectionOf text={question}>
        <Text size="heading">{question}</Text>
      </DirectionOf>
      <ReportAiContent content={question} surface="child-treatment-question" />
      <InputBox
        accessibilityLabel={question}
        placeholder={tx("Uw antwoord...", "Your answer...", "إجابتك...")}
        lines={3}
        value={answer}
        onChangeText={consultation.answer}
      />
      {isDiagnosed && rootCause && (
        <Card tone="success" style={{ gap: 6 }}>
          <Text strong tone="success">
            {tx("Grondoorzaak geïdentificeerd:", "Root cause identified:", "تم تحديد جذر المشكلة:")}
          </Text>
          <DirectionOf text={rootCause}>
            <Text>{rootCause}</Text>
          </DirectionOf>
          <ReportAiContent content={rootCause} surface="child-treatment-root-cause" />
        </Card>
      )}
      <Buttons>
        <Button
          kind="secondary"
          title={t("auth.back")}
          onPress={() => withoutKeyboard(consultation.handleBack)}
          style={{ flexGrow: 1 }}
        />
        {isDiagnosed ? (
          <Button
            title={tx("Behandelplan", "Treatment plan", "إعداد خطة العلاج")}
            busy={busy}
            onPress={consultation.handleSubmit}
            style={{ flexGrow: 1 }}
          />
        ) : (
          <Button
            title={t("auth.next")}
            busy={checking}
            disabled={!answer?.trim()}
            onPress={() => withoutKeyboard(consultation.handleNext)}
            style={{ flexGrow: 1 }}
          />
        )}
      </Buttons>
    </>
  );
}

function ResultStage({ consultation: { plan, resetAdvisor } }: Props) {
  const { tx } = useTexts();
  return (
    <>
      <Text size="heading" tone="success">
        {tx("Behandelplan gegenereerd", "Treatment plan generated", "تم إعداد خطة العلاج")}
      </Text>
      {plan && (
        <>
          <FormattedLines lines={formatAIResponse(plan)} />
          <ReportAiContent content={plan} surface="child-treatment-plan" />
        </>
      )}
      <Button title={tx("Sluiten", "Close", "إغلاق")} onPress={resetAdvisor} />
    </>
  );
}

const Buttons = ({ children }: { children: React.ReactNode }) => (
  <Row gap={8} wrap>
    {children}
  </Row>
);
