/*
 * Checks that screens stay clear of what covers their lower edge: the phone's bar, and the
 * keyboard. For the bar it wraps a screen in the gates of its route path and reads which edges the
 * safe area got; for the keyboard it feeds in sizes and an event by hand and reads the padding
 * that follows.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { DeviceEventEmitter, KeyboardAvoidingView, StyleSheet, TextInput } from "react-native";
import { SafeAreaProvider, SafeAreaView } from "react-native-safe-area-context";
import { gatedScreen } from "@/components/shell/gated-screen";
import { GateOpenProvider } from "@/lib/gate/use-gate";
import { speakEnglish } from "@/tests/english";
import { FullScreen } from "./full-screen";
import { ScreenContainer } from "./screen-container";
import { ScreenScroll } from "./screen-scroll";

beforeEach(speakEnglish);

/** The screen as the navigators of its path draw it. */
const at = (path: string, content: ReactElement) => (
  <GateOpenProvider value={true}>
    {path.split("/").reduceRight((children, name) => gatedScreen({ route: { name }, children }), content)}
  </GateOpenProvider>
);
/**
 * Throws unless there is exactly one `SafeAreaView`, so a test can't read the edges of the wrong
 * one.
 */
const edges = () => screen.UNSAFE_getByType(SafeAreaView).props.edges;

test.each([
  ["the tabs stand below it", "qibla", false],
  ["a tab has them below, too", "(tabs)/weekly", false],
  ["they don't stand below the advisor", "ai-chat", true],
  ["nor below a group of screens that hides them", "details/adhkar", true],
])("a screen keeps clear of the phone's lower bar unless the tabs do: %s", (_why, path, clears) => {
  render(at(path, <ScreenContainer />));
  expect(edges()).toEqual(clears ? ["top", "left", "right", "bottom"] : ["top", "left", "right"]);
});

// The path is that of a tab, where the edge would be left to the tabs; only `FullScreen` around
// the content changes that.
test("what covers a tab and its bar keeps clear of the phone's", () => {
  render(at("(tabs)/concepts", <FullScreen visible>{<ScreenContainer />}</FullScreen>));
  expect(edges()).toContain("bottom");
});

const phone = { insets: { top: 40, right: 0, bottom: 48, left: 0 }, frame: { x: 0, y: 0, width: 400, height: 900 } };
const KEYBOARD_TOP = 600;

test("a field low on a screen stays above the keyboard, also below a status bar", async () => {
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <ScreenScroll>
        <TextInput accessibilityLabel="City" />
      </ScreenScroll>
    </SafeAreaProvider>,
  );
  // The outermost host view of the keyboard's component: it receives the layout event and carries
  // the padding.
  const [frame] = screen.UNSAFE_getByType(KeyboardAvoidingView).findAllByType("View" as never);
  const [header, height] = [60, 700];
  await act(async () => {
    // `KeyboardAvoidingView` calls `persist` on the event, so the stub has to be there. It must
    // know its frame before the keyboard comes, as the overlap is worked out from it.
    fireEvent(frame, "layout", { persist() {}, nativeEvent: { layout: { x: 0, y: header, width: 400, height } } });
  });
  await act(async () => {
    DeviceEventEmitter.emit("keyboardDidShow", { endCoordinates: { screenY: KEYBOARD_TOP }, duration: 0 });
  });
  // 40 + 60 + 700 - 600 = 200. The layout's `y` counts from below the status bar but the
  // keyboard's `screenY` from the top of the screen; without the 40 the padding would be 160 and
  // the field's last strip covered.
  const covered = phone.insets.top + header + height - KEYBOARD_TOP;
  expect(StyleSheet.flatten(frame.props.style).paddingBottom).toBe(covered);
});
