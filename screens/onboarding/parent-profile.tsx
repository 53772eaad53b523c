/*
 * Leads a parent through a questionnaire in phases, once the app state has loaded. The hook holds
 * the answers, the step and the marked questions; this screen only reacts to it. A new step
 * scrolls to the top, while a refused one scrolls to the first unanswered question and tells how
 * many are left. The list, the body and the button bar all work from the same questionnaire
 * object.
 */
import { View } from "react-native";
import { HonestyBanner, SpouseVisibilityNotice } from "@/components/form/banners";
import { QuestionList, QuestionnaireBody } from "@/components/form/questionnaire";
import { useScrollTo } from "@/components/form/use-scroll-to";
import { BottomBar } from "@/components/ui/bottom-bar";
import { Button } from "@/components/ui/button";
import { LoadingNotice } from "@/components/ui/notices";
import { ProgressBar } from "@/components/ui/progress-bar";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { ScreenContainer } from "@/components/ui/screen-container";
import { Hint, Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { useQuestionnaire } from "@/lib/onboarding/use-questionnaire";
import type { QuestionKey } from "@/lib/profile/phases";
import { showAlert } from "@/platform/alert";

export default function ParentProfileScreen() {
  const { loading } = useAppState();
  return <ScreenContainer>{loading ? <LoadingNotice /> : <Questionnaire />}</ScreenContainer>;
}

function Questionnaire() {
  const { tx } = useTexts();
  const scroll = useScrollTo<QuestionKey>();
  const tellUnanswered = useUnansweredAlert();
  // The hook decides whether a step may be left; these callbacks only show the outcome. The scroll
  // comes before the alert, so the question is already being brought into view behind it.
  const questionnaire = useQuestionnaire({
    onStep: scroll.toTop,
    onRefused: (unanswered) => {
      scroll.to(unanswered[0]);
      tellUnanswered(unanswered.length);
    },
  });
  // Steps count from zero, hence the 1 added for the progress bar: with 4 steps the first shows
  // 0.25 and the last is full. The gender is compared with a Dutch word whatever language the app
  // is in, so that value must not be translated.
  const { answers, phase, marked, step, steps, count } = questionnaire;

  // Asks for the unanswered questions at the moment of the tap instead of using the marked ones,
  // so a question answered since then is passed over. With none left it does nothing.
  function handleGoToFirstError() {
    const [first] = questionnaire.unanswered();
    if (first) scroll.to(first);
  }

  return (
    <>
      <ProgressBar value={(step + 1) / steps} height={4} accessibilityLabel={tx("Voortgang", "Progress", "التقدّم")} />
      <QuestionnaireBody scroll={scroll} count={count} missing={marked.length} onGoToFirst={handleGoToFirstError}>
        <HonestyBanner />
        {answers.gender === "vrouw" && <SpouseVisibilityNotice />}
        {step === 0 && <TimeNote />}
        <PhaseHeading title={phase.title} subtitle={phase.subtitle} step={step} steps={steps} />
        <QuestionList
          questions={questionnaire.questions}
          answers={answers}
          marked={marked}
          onAnswer={questionnaire.answer}
          scroll={scroll}
        />
      </QuestionnaireBody>
      <ButtonBar questionnaire={questionnaire} />
    </>
  );
}

function TimeNote() {
  const { tx } = useTexts();
  return (
    <Row gap={8}>
      <Text aria-hidden>⏱</Text>
      <Hint>{tx("Dit duurt ongeveer 5 minuten", "This takes about 5 minutes", "يستغرق هذا حوالي ٥ دقائق")}</Hint>
    </Row>
  );
}

/**
 * Takes the step counted from zero and shows it from one: step 0 of 4 reads "Step 1 of 4". Both
 * numbers go through dig before they enter the texts.
 */
function PhaseHeading(props: { title: string; subtitle: string; step: number; steps: number }) {
  const { tx, dig } = useTexts();
  const n = dig(props.step + 1);
  const m = dig(props.steps);
  return (
    <View style={{ gap: 4 }} {...saidAloud}>
      <Hint strong>{tx(`Stap ${n} van ${m}`, `Step ${n} of ${m}`, `الخطوة ${n} من ${m}`)}</Hint>
      <Text size="title">{props.title}</Text>
      <Text tone="muted">{props.subtitle}</Text>
    </View>
  );
}

/**
 * The type is taken from the hook itself, so the bar follows any change to what the hook returns.
 */
function ButtonBar({ questionnaire }: { questionnaire: ReturnType<typeof useQuestionnaire> }) {
  const { tx } = useTexts();
  // On the first step there is no way back, and the main button fills the bar; after that the two
  // share it one to two. While busy, going back is disabled too, so the step can't change under a
  // running save or check.
  const { step, isLast, busy, handleNext, handlePrevious } = questionnaire;

  return (
    <BottomBar>
      {step > 0 && (
        <Button
          kind="secondary"
          title={tx("Vorige", "Previous", "السابق")}
          countsEach
          onPress={handlePrevious}
          disabled={busy}
          style={{ flex: 1 }}
        />
      )}
      <Button
        // Who has answered already goes on quickly. A second tap neither complains of questions that just came, nor ends it.
        countsEach={!isLast && questionnaire.unanswered().length === 0}
        title={
          isLast
            ? tx("Voltooien en starten", "Complete and start", "إتمام والبدء")
            : tx("Volgende stap", "Next step", "الخطوة التالية")
        }
        onPress={handleNext}
        busy={busy}
        style={{ flex: 2 }}
      />
    </BottomBar>
  );
}

/**
 * Texts can be read only through a hook, so this returns a function that may be called later,
 * outside rendering.
 */
function useUnansweredAlert() {
  const { tx, dig } = useTexts();
  return (count: number) => {
    const n = dig(count);
    // Chooses the verb and noun for one or for several: 1 gives "is still 1 question", 3 gives
    // "are still 3 questions".
    const one = count === 1;
    showAlert(
      tx("Niet alle vragen beantwoord", "Not all questions answered", "لم تُجَب جميع الأسئلة"),
      tx(
        `Er ${one ? "is" : "zijn"} nog ${n} ${one ? "vraag" : "vragen"} niet beantwoord. U kunt niet doorgaan zonder alle vragen te beantwoorden.`,
        `There ${one ? "is" : "are"} still ${n} ${one ? "question" : "questions"} unanswered. You cannot proceed without answering all questions.`,
        `لا يزال هناك ${n} ${one ? "سؤال" : "أسئلة"} بدون إجابة. لا يمكنك المتابعة دون الإجابة على جميع الأسئلة.`,
      ),
    );
  };
}
