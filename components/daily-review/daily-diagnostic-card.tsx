/*
 * Shows the questions of the day in one of two forms, depending on whether the day already has
 * answers. Without answers, Questionnaire collects the choices and submits them; with answers,
 * Answered draws the same questions locked. Both use Questions, which becomes read only when it
 * gets no onChoose. After a submission the day is fetched again, and it is the new day that moves
 * the card from one form to the other.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ReportAiContent } from "@/components/advisor/report-ai-content";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { CheckMark } from "@/components/ui/check-mark";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import {
  answersOf,
  buildReviewSelections,
  type DailyDiagnosticDay,
  type DiagnosticQuestion,
  isExcused,
  questionsKey,
  type Selections,
} from "@/lib/daily-review/review";
import { useReviewDay } from "@/lib/daily-review/use-daily-cards";
import { usePeriodDay } from "@/lib/haid/use-period-day";
import { useTexts } from "@/lib/i18n/use-texts";
import { useViewer } from "@/lib/profile/use-viewer";
import { trpc } from "@/lib/server/trpc";
import { CardNotice, SendingFailed } from "./card-notice";

/**
 * onSubmitted runs after the server has accepted the answers, not on the press.
 */
type Props = { onSubmitted?: () => void };

/** The questions of the day: answered once, and from then on to be read only. */
export function DailyDiagnosticCard({ onSubmitted }: Props) {
  const { day, state, reload } = useReviewDay();
  // A ready state without a day is shown as failed: CardNotice doesn't accept "ready", and this
  // way the user gets a retry.
  if (state !== "ready" || !day) return <CardNotice state={state === "ready" ? "failed" : state} onRetry={reload} />;
  return (
    <Card>
      {day.answers ? (
        <Answered day={day} />
      ) : (
        // Choices made for other questions don't stay.
        <Questionnaire key={questionsKey(day)} day={day} onSubmitted={onSubmitted} />
      )}
    </Card>
  );
}

/**
 * The saved answers are turned into the same shape as fresh choices, so Questions needs no second
 * way to mark them.
 */
function Answered({ day }: { day: DailyDiagnosticDay }) {
  const { tx } = useTexts();
  return (
    <>
      <Row gap={8}>
        <Glyph name="check-circle" tone="success" />
        <Text size="heading" style={styles.words}>
          {tx("Uw antwoorden van vandaag", "Your answers today", "إجاباتك اليوم")}
        </Text>
      </Row>
      <Questions day={day} chosen={buildReviewSelections(day.answers)} />
      <Row gap={8}>
        <Glyph name="lock" size={18} tone="muted" />
        <Hint style={styles.words}>
          {tx(
            "Al beantwoord vandaag — kan niet meer worden gewijzigd.",
            "Already answered today — can no longer be changed.",
            "تمت الإجابة اليوم بالفعل — لا يمكن تغييرها بعد الآن.",
          )}
        </Hint>
      </Row>
    </>
  );
}

function Questionnaire({ day, onSubmitted }: { day: DailyDiagnosticDay } & Props) {
  const { tx } = useTexts();
  // Starts empty. The card gives this component a key made from the questions, so a day with other
  // questions mounts it anew and drops the old choices.
  const [chosen, setChosen] = useState<Selections>({});
  // Worked out on every render. As long as it yields nothing, the button is disabled and submit
  // does nothing.
  const answers = answersOf(day.questions, chosen);
  const period = usePeriodDay();
  const { getToday } = trpc.useUtils().dailyDiagnostic;
  // On success onSubmitted runs first, and the refetch follows. On failure the choices stay in
  // state, so they can be sent again if the day still has no answers.
  const submission = trpc.dailyDiagnostic.submitAnswers.useMutation({
    onSuccess: onSubmitted,
    // Also after a failure: the answers may have been given on another phone.
    onSettled: () => getToday.invalidate(),
  });

  // The date sent is that of the loaded day, not the phone's clock: questions opened before
  // midnight and answered after it still count for their own day.
  function submit() {
    if (!answers) return;
    // Noted on the side, for someone who tracks her period and whose choices count as excused. It
    // isn't awaited and its failure is swallowed, so it can neither delay nor stop the submission;
    // nor does it wait for the submission to succeed.
    if (period?.tracks && isExcused(day.questions, chosen)) period.noteToday().catch(() => {});
    submission.mutate({ date: day.date, answers });
  }

  // A choice replaces the earlier one of the same category and leaves the others alone. Choosing
  // "Good" and then "Bad" in one question keeps "Bad"; just the label and the tone are stored.
  return (
    <>
      <Text size="heading">{tx("Hoe was uw dag vandaag?", "How was your day today?", "كيف كان يومك اليوم؟")}</Text>
      <ReadersNotice />
      <Questions
        day={day}
        chosen={chosen}
        onChoose={({ category }, { label, tone }) => setChosen({ ...chosen, [category]: { label, tone } })}
      />
      <Button
        title={tx("Beantwoord", "Submit", "إرسال")}
        disabled={!answers}
        busy={submission.isPending}
        onPress={submit}
      />
      {submission.isError && <SendingFailed />}
    </>
  );
}

/** Who else reads the answers, for whoever is about to give them. */
function ReadersNotice() {
  const { tx } = useTexts();
  // The first text needs a viewer known to be a man; everybody else gets the second, also when
  // this isn't known.
  const { isKnownMan } = useViewer();
  return (
    <Hint>
      {isKnownMan
        ? tx(
            "Als uw vrouw uw profiel mag lezen, leest zij ook deze antwoorden. Het advies voor haar houdt er rekening mee.",
            "If you let your wife read your profile, she reads these answers, too. The advice she receives takes them into account.",
            "إذا سمحتَ لزوجتك بالاطلاع على ملفك، فستقرأ هذه الإجابات أيضًا. وتُراعى في النصيحة التي تُقدَّم لها.",
          )
        : tx(
            "Als uw man met u gekoppeld is, leest hij deze antwoorden. Het advies voor hem houdt er rekening mee.",
            "If your husband is linked with you, he reads these answers. The advice he receives takes them into account.",
            "إذا كان زوجك مرتبطًا بك في التطبيق، فسيقرأ هذه الإجابات. وتُراعى في النصيحة التي تُقدَّم له.",
          )}
    </Hint>
  );
}

/**
 * chosen has one entry per category at most, so two questions of a day can't share a category
 * without sharing their answer.
 */
type QuestionsProps = {
  day: DailyDiagnosticDay;
  chosen: Selections;
  /** Without it the answers can only be read. */
  onChoose?: (question: DiagnosticQuestion, option: DiagnosticQuestion["options"][number]) => void;
};

/**
 * Each question is a group of radio buttons named after its text. The report link appears for
 * questions whose source is "generated", and not for others.
 */
function Questions({ day: { questions, source }, chosen, onChoose }: QuestionsProps) {
  return (
    <>
      {questions.map((question) => (
        <View key={question.category} role="radiogroup" aria-label={question.text}>
          <Text strong>{question.text}</Text>
          {question.options.map((option) => {
            // Options are compared by label, as saved and fresh choices both carry it. Labels must
            // therefore differ within a question; they are the React keys, too. A question without
            // a choice gives undefined, which matches none.
            const isChosen = chosen[question.category]?.label === option.label;
            return (
              <Tappable
                key={option.label}
                role="radio"
                accessibilityLabel={option.label}
                aria-checked={isChosen}
                disabled={!onChoose}
                onPress={() => onChoose?.(question, option)}
              >
                <Row gap={10}>
                  <CheckMark shape="radio" checked={isChosen} />
                  <Text style={styles.words}>{option.label}</Text>
                </Row>
              </Tappable>
            );
          })}
        </View>
      ))}
      {source === "generated" && <ReportAiContent content={asText(questions)} surface="daily-diagnostic" />}
    </>
  );
}

/**
 * Puts the questions into one text for the report. "Slept well?" with the options Yes and No
 * becomes that question, a line break and "Yes / No"; a blank line separates it from the next
 * question.
 */
const asText = (questions: readonly DiagnosticQuestion[]) =>
  questions.map(({ text, options }) => `${text}\n${options.map(({ label }) => label).join(" / ")}`).join("\n\n");

/**
 * Gives the words the width left beside an icon, so that long texts wrap within the row.
 */
const styles = StyleSheet.create({ words: { flex: 1 } });
