/*
 * Tries out shared pieces of the interface: toasts, confirmations, folding sections, answers of
 * the server, lists and large letters. Most of it is about what happens between two moments, so
 * the tests steer time, promises and layout by hand and look at the screen in between.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useEffect } from "react";
import { RefreshControl } from "react-native";
import { showToast } from "@/lib/dialogs/toast";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { speakEnglish } from "@/tests/english";
import { answerAlert, openScreen, press } from "@/tests/screen";
import { Button } from "./button";
import { ExpandableSection } from "./expandable-section";
import { ScreenList } from "./screen-list";
import { Text } from "./text";
import { ToastHost } from "./toast-host";
import { type Asked, NoAnswer, WithAnswer } from "./with-answer";
import { Words } from "./words";

beforeEach(speakEnglish);

test("the same toast again has its full time again", () => {
  jest.useFakeTimers();
  render(<ToastHost />);
  act(() => showToast("Saved"));
  act(() => jest.advanceTimersByTime(3000));
  act(() => showToast("Saved"));
  // By now 6000 ms have passed since the first toast but 3000 since the second. A clock still
  // running from the first would have removed it; at 4000 after the second it is gone.
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.getByText("Saved")).toBeTruthy();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText("Saved")).toBeNull();
  jest.useRealTimers();
});

/**
 * The hook needs a component to live in; this one passes on what the promise of `confirm` resolves
 * to.
 */
function Asker({ onAnswer }: { onAnswer: (answer: boolean) => void }) {
  const confirm = useConfirm();
  const ask = () => confirm({ title: "Delete goal?", action: "Delete", destructive: true }).then(onAnswer);
  return <Button title="Delete goal" onPress={ask} />;
}

test.each([
  ["Cancel", false],
  ["Delete", true],
])("the answer %s is %s", async (button, answer) => {
  const onAnswer = jest.fn();
  await openScreen(<Asker onAnswer={onAnswer} />, { language: "en" });
  await press("Delete goal");
  await answerAlert(button);
  expect(onAnswer).toHaveBeenCalledWith(answer);
});

function Contents({ onStart }: { onStart: () => void }) {
  // `onStart` has to be the same function at each render, or the effect would run again without a
  // new mount.
  useEffect(() => onStart(), [onStart]);
  return null;
}

test("a section starts its contents afresh each time it opens", () => {
  const load = jest.fn();
  render(
    <ExpandableSection title="Goals" count={3}>
      <Contents onStart={load} />
    </ExpandableSection>,
  );
  const head = screen.getByLabelText("Goals, 3");
  expect(load).not.toHaveBeenCalled();
  fireEvent.press(head);
  expect(load).toHaveBeenCalledTimes(1);
  // Closes and opens again. The second call of `load` shows that closing unmounts the contents
  // instead of hiding them.
  fireEvent.press(head);
  fireEvent.press(head);
  expect(load).toHaveBeenCalledTimes(2);
});

describe("an answer of the server", () => {
  // Three states of a query without data: loading for the first time, failed, and loading again
  // after a failure. The last differs from the first only by `errorUpdatedAt`.
  const loading = { isLoading: true, isError: false, refetch: async () => {} };
  const failed = { ...loading, isLoading: false, isError: true, errorUpdatedAt: 7 };
  const askedAgain = { ...loading, errorUpdatedAt: 7 };
  const shown = (of: Asked<string[]>) => (
    <WithAnswer of={of} empty={<Text>Nobody yet</Text>}>
      {(names) => <Text>{names.join()}</Text>}
    </WithAnswer>
  );
  // The words of whichever notice or answer is on the screen, or undefined when there is none.
  const words = () => screen.queryByText(/Nobody yet|Maryam|Loading|could not/)?.props.children;

  test("isn't taken for empty before it is there, and stays when news can't be read", () => {
    render(shown(loading));
    const seen = [words()];
    // Still carries the time of the earlier failure, which must not matter once there is data,
    // even an empty list.
    const empty = { ...failed, isError: false, data: [] };
    // Another query takes the place of the one that failed.
    for (const of of [failed, askedAgain, loading, empty, { ...failed, data: ["Maryam"] }]) {
      screen.rerender(shown(of));
      seen.push(words());
    }
    const unknown = "This could not be loaded.";
    // A new attempt of its own doesn't let the notice blink.
    expect(seen).toEqual(["Loading...", unknown, unknown, "Loading...", "Nobody yet", "Maryam"]);
  });

  // The second query failed too but still has data. One press on the button has to ask for both
  // again.
  test("is asked for again with all that the page waits for: it may hang on what another one left out", async () => {
    const ask = jest.fn(async () => {});
    render(
      <NoAnswer
        of={[
          { ...failed, refetch: ask },
          { ...failed, data: 4, refetch: ask },
        ]}
      />,
    );
    await act(async () => fireEvent.press(screen.getByRole("button")));
    expect(ask).toHaveBeenCalledTimes(2);
  });
});

describe("a long list", () => {
  const list = (props: { items?: string[]; onRefresh?: () => Promise<unknown> }) => (
    <ScreenList renderItem={(name) => <Text>{name}</Text>} {...props} />
  );

  test("its spinner stays until the news is there", async () => {
    // The executor puts the promise's own `resolve` in `arrive`, so the test decides when the
    // refresh ends.
    let arrive = () => {};
    render(list({ items: ["Maryam"], onRefresh: () => new Promise<void>((resolve) => (arrive = resolve)) }));
    const spinner = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;
    // `void` keeps `act` synchronous whatever the handler returns; waiting here would hang on a
    // promise that is still open.
    act(() => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    expect(spinner()).toBe(true);
    await act(async () => arrive());
    expect(spinner()).toBe(false);
  });
});

// The longest word sets the limit, not the whole title: "Wat is er nieuw" may grow to 2 where
// "Abdurrahman" stops at 1.7, and at 1.2 when the width shrinks from 280 to 190.
test.each([
  ["display", "Bibliotheek", 280, 1.2],
  ["display", "Berekeningsmethode", 280, 1],
  ["title", "Wat is er nieuw", 280, 2],
  ["title", "Abdurrahman", 280, 1.7],
  ["title", "Abdurrahman", 190, 1.2],
  ["body", "Gebedsinstellingen", 180, 1.1],
] as const)("with very large letters no word of a %s breaks in two: %s in %i", (size, title, width, largest) => {
  render(
    <Words testID="words">
      <Text size={size}>{title}</Text>
    </Words>,
  );
  // Nothing is laid out in a test, so the width is reported by hand. The comparison below allows a
  // difference of less than 0.05.
  fireEvent(screen.getByTestId("words"), "layout", { nativeEvent: { layout: { width } } });
  expect(screen.getByText(title).props.maxFontSizeMultiplier).toBeCloseTo(largest, 1);
});
