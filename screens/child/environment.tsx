/*
 * Shows the environment questionnaire of one child and stores its answers, finished or not.
 * EnvironmentScreen waits for the app state and then hands a child id to Analysis, which starts
 * from the answers already stored for that id. The answers decide which questions are visible, and
 * the visible ones decide the sections, the progress count and whether a submit goes through.
 * useSaving does the writing for both buttons: the environment record first, then the flags on the
 * child, then the way back.
 */
import { useLocalSearchParams } from "expo-router";
import { Fragment } from "react";
import { MissingChild } from "@/components/children/missing-child";
import { HonestyBanner } from "@/components/form/banners";
import { QuestionList, QuestionnaireBody } from "@/components/form/questionnaire";
import { useScrollTo } from "@/components/form/use-scroll-to";
import { Button } from "@/components/ui/button";
import { LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild } from "@/lib/app-state/child-ids";
import { useJobs } from "@/lib/async/use-jobs";
import {
  type AnswerKey,
  answersOf,
  type EnvironmentAnswers,
  findEnvironment,
  getEnvQuestions,
} from "@/lib/children/environment";
import { childRoutes } from "@/lib/children/routes";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { openQuestions, visible } from "@/lib/questionnaire/questions";
import { useAnswers } from "@/lib/questionnaire/use-answers";
import { showAlert } from "@/platform/alert";

export default function EnvironmentScreen() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  const { state, loading } = useAppState();
  // A child that isn't found does not stop the form: Analysis then works with the id from the
  // route. Only a missing or empty id leads to MissingChild. The key on Analysis gives another id
  // a fresh form, so answers typed for one child don't carry over to the next.
  const child = findChild(state.children, id);
  return (
    <ScreenContainer>
      {loading ? (
        <LoadingNotice />
      ) : id ? (
        <Analysis key={id} childId={child?.id ?? id} />
      ) : (
        <>
          <ScreenHeader title="" />
          <MissingChild />
        </>
      )}
    </ScreenContainer>
  );
}

function Analysis({ childId }: { childId: string }) {
  const { t, tx, language } = useTexts();
  const { state } = useAppState();
  const scroll = useScrollTo<AnswerKey>();
  const save = useSaving(childId);
  // Analysis is mounted only once loading is over, so the first call here already gets the stored
  // answers of this child.
  const { answers, answer, marked, setMarked } = useAnswers<AnswerKey, EnvironmentAnswers>(
    answersOf(findEnvironment(state.environments, childId)),
  );

  // Recomputed on each render, because an answer can show or hide other questions. Everything
  // below works on this list, so a hidden question neither counts towards the total nor blocks a
  // submit.
  const questions = visible(getEnvQuestions(language), answers);
  // The visible questions that still lack an answer. With 12 visible and 3 open, the count handed
  // to QuestionnaireBody is 9 of 12.
  const open = openQuestions(questions, answers);
  // A Set keeps the order of first appearance, so questions in sections A, A, B, A give the
  // headings A, B, and the third A question joins the first two.
  const sections = [...new Set(questions.map(({ section }) => section))];
  // The || also replaces an empty name, not just a missing child, so the title doesn't end in a
  // bare dash.
  const name = findChild(state.children, childId)?.name || tx("Kind", "Child", "طفل");

  function handleSubmit() {
    // Runs before the check, so a submit with nothing open also clears the marks of an earlier
    // attempt. The number of marks is what the body shows as missing, which is why it can differ
    // from the open count until the next submit.
    setMarked(open);
    if (open.length > 0) scroll.to(open[0]);
    else save.complete(answers);
  }

  return (
    <>
      <ScreenHeader title={`${tx("Omgevingsanalyse", "Environment analysis", "تحليل البيئة")} — ${name}`} />
      <QuestionnaireBody
        scroll={scroll}
        count={{ answered: questions.length - open.length, total: questions.length }}
        missing={marked.length}
        onGoToFirst={() => open.length > 0 && scroll.to(open[0])}
      >
        <HonestyBanner />
        <Text tone="muted">
          {tx(
            "Per vraag kunt u kiezen: meerkeuze of open antwoord. Alle vragen zijn verplicht.",
            "For each question you can choose: multiple choice or open answer. All questions are required.",
            "لكل سؤال يمكنك: اختيار من الخيارات أو كتابة إجابة مفتوحة. جميع الأسئلة إلزامية.",
          )}
        </Text>
        {sections.map((section) => (
          <Fragment key={section}>
            <SectionTitle title={section} />
            <QuestionList
              questions={questions.filter((question) => question.section === section)}
              answers={answers}
              marked={marked}
              onAnswer={answer}
              scroll={scroll}
            />
          </Fragment>
        ))}
        <Button title={t("settings.save")} onPress={handleSubmit} busy={save.isRunning("complete")} />
        <Button
          kind="secondary"
          title={t("family.fill_later")}
          onPress={() => save.forLater(answers)}
          busy={save.isRunning("later")}
        />
      </QuestionnaireBody>
    </>
  );
}

/** Both ways out that keep the answers. */
function useSaving(childId: string) {
  const { tx } = useTexts();
  const { updateEnvironment, updateChild } = useAppState();
  // The two names keep the jobs apart, so each button shows busy for its own job only.
  const { run, isRunning } = useJobs<"complete" | "later">();
  const leave = () => goBackOr(childRoutes.detail(childId));

  // Expects answers without open questions; handleSubmit checks that, this function doesn't.
  const complete = (answers: EnvironmentAnswers) =>
    run("complete", async () => {
      // Awaited first: if this write rejects, the child is not flagged as completed and no success
      // message appears.
      await updateEnvironment({ childId, ...answers, completed: true });
      await updateChild(childId, { profileCompleted: true, laterInvullen: false });
      // The screen is left from the button of the message, so the reader sees the confirmation
      // before the form goes away.
      showAlert(
        tx("Opgeslagen", "Saved", "تم الحفظ"),
        tx(
          "De omgevingsanalyse is opgeslagen.",
          "The environment analysis has been saved.",
          "تم حفظ تحليل بيئة الطفل بنجاح.",
        ),
        [{ text: tx("OK", "OK", "حسنًا"), onPress: leave }],
      );
    });

  // Skips the check for open questions, so a half-filled form can be stored. The record gets
  // completed: false even when every question happens to be answered, and profileCompleted on the
  // child is not touched.
  const forLater = (answers: EnvironmentAnswers) =>
    run("later", async () => {
      await updateEnvironment({ childId, ...answers, completed: false });
      await updateChild(childId, { laterInvullen: true });
      leave();
    });

  return { complete, forLater, isRunning };
}
