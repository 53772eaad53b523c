/*
 * Measures how much room an `Overlay` leaves below its content, by adding up the bottom margins
 * and paddings around a text, once for a dialog and once for a sheet.
 */
import { render, screen } from "@testing-library/react-native";
import { StyleSheet, Text } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { ThemeProvider } from "@/lib/theme/theme-provider";
import { speakEnglish } from "@/tests/english";
import { Overlay } from "./overlay";

beforeEach(speakEnglish);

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
    // Climbs from the text to the root. Each call renders anew, and `screen` looks at the latest
    // render.
    for (let box = screen.getByText("Save").parent; box; box = box.parent) {
      const {
        margin,
        padding = 0,
        marginBottom = margin ?? 0,
        paddingBottom = padding,
      } = StyleSheet.flatten(box.props.style) ?? {};
      // Only host elements count: a component hands its style down to one, which would add the
      // same room twice.
      if (typeof box.type === "string") room += marginBottom + paddingBottom;
    }
    return room;
  };
  // The dialog has its own padding of 20 plus the bar's 48; the sheet has neither.
  expect([roomBelow("middle"), roomBelow("bottom")]).toEqual([68, 0]);
});
