/*
 * Frames one question with its label and hint, and picks the input by the question's type. The
 * answer comes in as value and goes out through onAnswer; nothing is kept here, so a field shows a
 * change only once the caller passes it back. Multiselect works with an array and the other types
 * with a string.
 */
import { DatePicker } from "@/components/ui/date-picker";
import { Hint } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import type { Answer, Question } from "@/lib/questionnaire/questions";
import { HybridField, SelectField } from "./choice-field";
import { FormField } from "./form-field";
import { MultiSelectField } from "./multi-select-field";
import { TextField } from "./text-field";

type Props = {
  question: Question;
  value: Answer | undefined;
  error: boolean;
  onAnswer: (value: Answer) => void;
};

/** One question of a questionnaire in its frame, with the field that its kind needs. */
export function QuestionField({ question, value, error, onAnswer }: Props) {
  return (
    <FormField id={question.key} label={question.label} error={error}>
      {question.hint && <Hint style={{ fontStyle: "italic" }}>{question.hint}</Hint>}
      <AnswerField question={question} value={value} error={error} onAnswer={onAnswer} />
    </FormField>
  );
}

function AnswerField({ question, value, error, onAnswer }: Props) {
  const { tx } = useTexts();
  const options = question.options ?? [];

  if (question.type === "multiselect") {
    // No answer yet, or a single string, counts as nothing chosen.
    const chosen = Array.isArray(value) ? value : [];
    // Makes a new array and leaves the caller's untouched. With ["a", "b"], pressing "a" gives
    // ["b"], and pressing it again gives ["b", "a"]: the order is that of pressing, not that of
    // the options.
    const toggle = (option: string) =>
      onAnswer(chosen.includes(option) ? chosen.filter((other) => other !== option) : [...chosen, option]);
    return <MultiSelectField values={chosen} options={options} onToggle={toggle} error={error} />;
  }

  // The remaining types need a string, so a missing answer or an array is shown as an empty field.
  const text = typeof value === "string" ? value : "";
  switch (question.type) {
    case "select":
      return <SelectField value={text} options={options} onSelect={onAnswer} error={error} />;
    // Choosing and typing both go to onAnswer with one string, so the latest of the two replaces
    // the other.
    case "hybrid":
      return (
        <HybridField
          value={text}
          options={options}
          onSelect={onAnswer}
          onChangeText={onAnswer}
          placeholder={tx("Typ hier uw eigen antwoord...", "Type your own answer here...", "اكتب إجابتك الخاصة هنا...")}
          error={error}
        />
      );
    case "text":
      return (
        <TextField
          multiline
          value={text}
          onChangeText={onAnswer}
          placeholder={tx("Typ hier uw antwoord...", "Type your answer here...", "اكتب إجابتك هنا...")}
          error={error}
        />
      );
    case "date":
      return (
        <DatePicker
          value={text}
          onChange={onAnswer}
          placeholder={tx("Kies een datum", "Choose a date", "اختر تاريخًا")}
          accessibilityLabel={question.label}
          error={error}
        />
      );
  }
}
