import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Pressable, Text } from "react-native";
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
