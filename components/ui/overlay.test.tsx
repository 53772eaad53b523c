import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Pressable, StyleSheet, Text } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { ThemeProvider } from "@/lib/theme/theme-provider";
import { Overlay } from "./overlay";
import { TapShield } from "./tap-shield";

const leave = jest.fn();

function ScreenWithSheet() {
  const [visible, setVisible] = useState(true);
  return (
    <TapShield>
      <Pressable onPress={leave}>
        <Text>Home</Text>
      </Pressable>
      <Overlay place="bottom" visible={visible}>
        <Pressable onPress={() => setVisible(false)}>
          <Text>Save</Text>
        </Pressable>
      </Overlay>
    </TapShield>
  );
}

test("the second tap on a button that closed its sheet presses nothing beneath", async () => {
  jest.useFakeTimers();
  render(<ScreenWithSheet />, { wrapper: ThemeProvider });
  fireEvent.press(screen.getByText("Save"));
  fireEvent.press(screen.getByText("Home"));
  expect(leave).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByText("Home"));
  expect(leave).toHaveBeenCalledTimes(1);
});

test("the second tap on what opened a sheet doesn't close it again", async () => {
  jest.useFakeTimers();
  const close = jest.fn();
  render(<Overlay place="bottom" visible onTapOutside={close} />, { wrapper: ThemeProvider });
  const tapOutside = () => fireEvent.press(screen.UNSAFE_getAllByProps({ tabIndex: -1 })[0]);
  tapOutside();
  expect(close).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(1000));
  tapOutside();
  expect(close).toHaveBeenCalledTimes(1);
});

test("a tall dialog ends above the phone's lower bar, and a sheet goes on behind it", () => {
  const bars = { top: 24, bottom: 48, left: 0, right: 0 };
  /** What lies between its content and the edge of the screen. */
  const roomBelow = (place: "middle" | "bottom") => {
    render(
      <SafeAreaInsetsContext value={bars}>
        <Overlay place={place} visible>
          <Text>Save</Text>
        </Overlay>
      </SafeAreaInsetsContext>,
      { wrapper: ThemeProvider },
    );
    let room = 0;
    for (let box = screen.getByText("Save").parent; box; box = box.parent) {
      const {
        margin,
        padding = 0,
        marginBottom = margin ?? 0,
        paddingBottom = padding,
      } = StyleSheet.flatten(box.props.style) ?? {};
      if (typeof box.type === "string") room += marginBottom + paddingBottom;
    }
    return room;
  };
  expect([roomBelow("middle"), roomBelow("bottom")]).toEqual([68, 0]);
});
