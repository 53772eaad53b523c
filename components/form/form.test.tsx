/*
 * Tests the choice fields, the progress bar and the validation banner through what a user sees and
 * presses. The Question helper holds the answer in state as a screen would, so each press or typed
 * text comes back to the field as its new value. The texts looked up are the English ones, which
 * is why speakEnglish runs before each test.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { type ComponentProps, useState } from "react";
import { speakEnglish } from "@/tests/english";
import { ValidationBanner } from "./banners";
import { HybridField, SelectField } from "./choice-field";
import { HasanaatProgressBar } from "./hasanaat-progress-bar";

beforeEach(speakEnglish);

const options = [
  { value: "ja", label: "Yes" },
  { value: "nee", label: "No" },
];
/**
 * A function and not a stored element, since the input is removed and mounted again when the mode
 * changes.
 */
const ownInput = () => screen.getByPlaceholderText("Type your answer here...");
/**
 * The queryAll form returns an empty list instead of throwing, so 0 can be an expected outcome.
 */
const selected = () => screen.queryAllByRole("radio", { checked: true }).length;

function Question({ answer, Field }: { answer: string; Field: typeof SelectField | typeof HybridField }) {
  const [value, setValue] = useState(answer);
  // SelectField is left without onChangeText, which tests that typed text then goes to onSelect.
  const typing = Field === HybridField ? { onChangeText: setValue } : {};
  return <Field {...({ value, options, onSelect: setValue, ...typing } as ComponentProps<typeof HybridField>)} />;
}

describe("a choice with room for an own answer", () => {
  test.each([
    ["an open question starts with the options", "", 0],
    ["a chosen option is marked", "nee", 1],
  ])("%s", (_why, answer, marked) => {
    render(<Question answer={answer} Field={SelectField} />);
    screen.getByText("Yes");
    expect(selected()).toBe(marked);
  });

  test.each([SelectField, HybridField])("an own answer is shown, changed, and replaced by an option", (Field) => {
    render(<Question answer="sometimes" Field={Field} />);
    expect(ownInput().props.value).toBe("sometimes");
    fireEvent.changeText(ownInput(), "on Fridays");
    expect(ownInput().props.value).toBe("on Fridays");

    fireEvent.press(screen.getByText("Choose"));
    // "on Fridays" is no option's value, so none of the radios is checked.
    expect(selected()).toBe(0);
    fireEvent.press(screen.getByText("Yes"));
    expect(selected()).toBe(1);
    fireEvent.press(screen.getByText("Open answer"));
    // The answer is now "ja", which belongs to an option, so it doesn't count as the user's own
    // and the input starts empty.
    expect(ownInput().props.value).toBe("");
  });

  test("an option's value on the way to a longer answer stays in sight", () => {
    render(<Question answer="" Field={SelectField} />);
    fireEvent.press(screen.getByText("Open answer"));
    // The second and the last text equal an option's value. Without the memory of what was typed,
    // the input would go blank at "ja" and the user couldn't get on to "jazeker".
    for (const text of ["j", "ja", "jazeker", "ja"]) {
      fireEvent.changeText(ownInput(), text);
      expect(ownInput().props.value).toBe(text);
    }
    fireEvent.press(screen.getByText("Choose"));
    expect(selected()).toBe(1);
    fireEvent.press(screen.getByText("Open answer"));
    // Opening the input again mounts it anew with nothing typed, so the "ja" from before now
    // counts only as the chosen option.
    expect(ownInput().props.value).toBe("");
  });
});

// The rows cover an empty questionnaire, rounding up from 12.5 and 87.5, the exact boundary at 25
// and the full score.
test.each([
  [0, 0, "0%", "Start answering to earn hasanaat"],
  [1, 8, "13%", "Good start! Every honest answer is a hasanah"],
  [2, 8, "25%", "Maa shaa Allaah! You are on the right path"],
  [7, 8, "88%", "Almost there! Honesty multiplies the reward"],
  [8, 8, "100%", "Complete! Jazaakallaahu khayran for your honesty"],
])("%i answers of %i are %s", (answered, total, percent, message) => {
  render(<HasanaatProgressBar answeredCount={answered} totalCount={total} />);
  screen.getByText(percent);
  screen.getByText(message);
});

test("the banner counts the open questions and leads to the first", () => {
  const onGoToFirst = jest.fn();
  render(<ValidationBanner unansweredCount={0} onGoToFirst={onGoToFirst} />);
  // With no open questions the banner renders nothing at all, not an empty box.
  expect(screen.toJSON()).toBeNull();
  screen.rerender(<ValidationBanner unansweredCount={1} onGoToFirst={onGoToFirst} />);
  fireEvent.press(screen.getByText("1 question not answered"));
  expect(onGoToFirst).toHaveBeenCalled();
});
