/*
 * Tests the chat through what a user does: typing, sending, scrolling and receiving. The first
 * tests follow the text in the field while a message is under way, sent twice or refused. The
 * others follow the list: which bubbles are said aloud, and when the end is scrolled into sight.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { ScrollView } from "react-native";
import { speakEnglish } from "@/tests/english";
import { isSaidAloud } from "@/tests/screen";
import { Chat } from "./chat";
import { ChatBubble } from "./chat-bubble";

beforeEach(speakEnglish);

/**
 * The labels are the English ones, which is why `speakEnglish` runs before each test.
 */
const field = () => screen.getByLabelText("Message");
const type = (text: string) => fireEvent.changeText(field(), text);
const send = () => fireEvent.press(screen.getByLabelText("Send"));
/**
 * The text serves as key, so a text that returns in a rerender is the same bubble, and a new text
 * is a new message.
 */
const chatOf = (...texts: string[]) => (
  <Chat onSend={() => {}}>
    {texts.map((text) => (
      <ChatBubble key={text} text={text} />
    ))}
  </Chat>
);

test("a message leaves the field once it is sent; what was typed meanwhile stays", async () => {
  // Holds the promise's `resolve`, so the test decides when the sending is done.
  let arrive = () => {};
  const onSend = jest.fn(() => new Promise<void>((resolve) => (arrive = resolve)));
  render(<Chat onSend={onSend} />);
  type("   ");
  send();
  expect(onSend).not.toHaveBeenCalled();

  type(" Salaam ");
  send();
  // The first message is still under way, so this press must not reach `onSend`.
  send();
  type(" Salaam  and");
  await act(async () => arrive());
  expect(onSend.mock.calls).toEqual([["Salaam"]]);
  // The sent draft was " Salaam ", eight characters. Cut from " Salaam  and" it leaves " and",
  // which is trimmed to "and".
  expect(field().props.value).toBe("and");
});

test("a second press just after a message has gone, before the field is drawn empty, doesn't send it again", async () => {
  const onSend = jest.fn().mockResolvedValue(undefined);
  render(<Chat onSend={onSend} returnSends />);
  type("Salaam");
  // This handler belongs to the render in which the draft is still "Salaam"; calling it again
  // later imitates a press before the redraw.
  const pressReturn = field().props.onSubmitEditing;
  await act(async () => {
    pressReturn();
    // Lets the pending promises settle while still inside `act`, so the sending is over but the
    // field isn't yet drawn again.
    for (let turn = 0; turn < 10; turn++) await null;
    pressReturn();
  });
  expect(onSend).toHaveBeenCalledTimes(1);
  // The same text typed anew is a new message and must go out.
  type("Salaam");
  await act(async () => send());
  expect(onSend).toHaveBeenCalledTimes(2);
});

test("a message that couldn't be sent stays, and can be sent again", async () => {
  const onSend = jest.fn().mockRejectedValueOnce(new Error("offline")).mockResolvedValue(undefined);
  render(<Chat onSend={onSend} />);
  type("Salaam");
  await act(async () => send());
  expect(field().props.value).toBe("Salaam");
  await act(async () => send());
  expect(field().props.value).toBe("");
});

test("of a conversation Android says what arrives, and once", () => {
  jest.useFakeTimers();
  render(chatOf("Salaam"));
  screen.rerender(chatOf("Salaam", "Is Ahmad home?"));
  expect(["Salaam", "Is Ahmad home?"].map(isSaidAloud)).toEqual([false, true]);
  // A bubble counts as an arrival for two seconds; three are enough to pass that.
  act(() => jest.advanceTimersByTime(3000));
  expect(isSaidAloud("Is Ahmad home?")).toBe(false);
  jest.useRealTimers();
});

test("the end stays in sight until the reader scrolls up, and again after a message of their own", async () => {
  const toEnd = jest.spyOn(ScrollView.prototype, "scrollToEnd").mockImplementation(() => {});
  render(chatOf("Salaam"));
  const list = screen.UNSAFE_getByType(ScrollView);
  const scroll = (y: number, height: number) =>
    fireEvent.scroll(list, {
      nativeEvent: { contentOffset: { y }, contentSize: { height }, layoutMeasurement: { height: 500 } },
    });
  // Reports whether a change in the list's size makes it scroll to its end now.
  const follows = () => {
    toEnd.mockClear();
    fireEvent(list, "contentSizeChange");
    return toEnd.mock.calls.length > 0;
  };

  expect(follows()).toBe(true);
  // A section that opens under the finger stays where it is.
  fireEvent(screen.getByText("Salaam"), "startShouldSetResponderCapture");
  expect(follows()).toBe(false);
  // A new message lifts the hold that the touch put on following.
  screen.rerender(chatOf("Salaam", "Is Ahmad home?"));
  expect(follows()).toBe(true);
  // 1000 - 500 - 500 leaves 0 below the view: at the end. When the height grows to 1800, 800 is
  // left, but the offset hasn't gone down, so it keeps following. Only the move from 500 to 400 is
  // a way up.
  scroll(500, 1000);
  scroll(500, 1800);
  expect(follows()).toBe(true);
  scroll(400, 1800);
  expect(follows()).toBe(false);
  type("Wa 3alaykum as-salaam");
  await act(async () => send());
  expect(follows()).toBe(true);
});

test("a chat that shows only its newest messages goes to one that comes", () => {
  const toEnd = jest.spyOn(ScrollView.prototype, "scrollToEnd").mockImplementation(() => {});
  render(chatOf("Salaam", "Is Ahmad home?"));
  toEnd.mockClear();
  // Still two messages, but with other keys.
  screen.rerender(chatOf("Is Ahmad home?", "He is"));
  expect(toEnd).toHaveBeenCalled();
});
