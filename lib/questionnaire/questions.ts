export type QuestionType = "select" | "hybrid" | "text" | "date" | "multiselect";
export type QuestionOption = { value: string; label: string };

/** An option's value, several of them, or the user's own words. */
export type Answer = string | string[];

/** One question in the user's language. `All` is the record that holds the answers, each under its question's key. */
export type Question<Key extends string = string, All = never> = {
  key: Key;
  label: string;
  type: QuestionType;
  /** Without it the question is always asked. */
  conditional?: (answers: All) => boolean;
  options?: QuestionOption[];
  hint?: string;
};

type AnswersTo<Key extends string> = { [K in Key]?: Answer };

export const isFilled = (answer: Answer | undefined): boolean => Boolean(answer?.length);

/** Stricter: spaces alone are no answer. */
export const hasWords = (answer: Answer | undefined): boolean =>
  typeof answer === "string" ? answer.trim() !== "" : isFilled(answer);

export const visible = <All, Item extends { conditional?: (answers: All) => boolean }>(items: Item[], answers: All) =>
  items.filter((item) => item.conditional?.(answers) ?? true);

/** The questions that are still open, in the order in which they are asked. Takes those that are visible. */
export const openQuestions = <Key extends string, All extends AnswersTo<Key>>(
  questions: Question<Key, All>[],
  answers: All,
  isAnswered: (answer: Answer | undefined, question: Question<Key, All>) => boolean = hasWords,
): Key[] => questions.filter((question) => !isAnswered(answers[question.key], question)).map(({ key }) => key);
