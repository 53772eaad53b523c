import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { COLUMN } from "@/components/ui/column";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import type { Answer, Question } from "@/lib/questionnaire/questions";
import { ValidationBanner } from "./banners";
import { HasanaatProgressBar } from "./hasanaat-progress-bar";
import { QuestionField } from "./question-field";
import type { ScrollTo } from "./use-scroll-to";

/** On a lower screen, or with larger letters, the progress scrolls away to leave room for the questions. */
const ROOMY_HEIGHT = 700;

type BodyProps = {
  scroll: Pick<ScrollTo<string>, "ref">;
  count: { answered: number; total: number };
  /** How many questions were found open when the user wanted to go on: while there are any, they replace the progress. */
  missing: number;
  onGoToFirst: () => void;
  children: ReactNode;
};

/** The scrolling body of a questionnaire, below how far the user is or how much is missing. */
export function QuestionnaireBody({ scroll: { ref }, count, missing, onGoToFirst, children }: BodyProps) {
  const { height, fontScale } = useWindowDimensions();
  const isRoomy = height / fontScale >= ROOMY_HEIGHT;
  const progress = <HasanaatProgressBar answeredCount={count.answered} totalCount={count.total} />;

  return (
    <>
      {missing > 0 ? (
        <View style={styles.top}>
          <ValidationBanner unansweredCount={missing} onGoToFirst={onGoToFirst} />
        </View>
      ) : (
        isRoomy && <View style={styles.top}>{progress}</View>
      )}
      <ScreenScroll ref={ref} contentContainerStyle={{ paddingBottom: 100 }}>
        {!isRoomy && progress}
        {children}
      </ScreenScroll>
    </>
  );
}

type ListProps<Key extends string, All> = {
  questions: Question<Key, All>[];
  answers: { [K in Key]?: Answer };
  marked: Key[];
  onAnswer: (key: Key, value: Answer) => void;
  scroll: Pick<ScrollTo<Key>, "place">;
};

/** Questions one below the other. Stands directly in the body, so that each can be scrolled to. */
export function QuestionList<Key extends string, All>(props: ListProps<Key, All>) {
  const { questions, answers, marked, onAnswer, scroll } = props;
  return questions.map((question) => (
    <View key={question.key} onLayout={scroll.place(question.key)}>
      <QuestionField
        question={question}
        value={answers[question.key]}
        error={marked.includes(question.key)}
        onAnswer={(value) => onAnswer(question.key, value)}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  top: { ...COLUMN, paddingHorizontal: 20, paddingVertical: 10 },
});
