/*
 * Draws the phone's strip opened at the last of 604 slots and checks the width of the box around
 * it.
 */
import { render, screen } from "@testing-library/react-native";
import { StyleSheet, Text } from "react-native";
import { PageStrip } from "./page-strip";

test("on a phone every slot is as wide as it says, whatever is in it", () => {
  const ignore = () => {};
  render(
    <PageStrip
      slots={604}
      slotWidth={360}
      slotsPerScreen={1}
      firstSlot={603}
      takesKeys
      renderSlot={(slot) => <Text>{`slot ${slot}`}</Text>}
      onDragStart={ignore}
      onMove={ignore}
      onDragEnd={ignore}
      onFlingStart={ignore}
      onFlingEnd={ignore}
    />,
  );
  // Climbs from the text to the slot's box, so another layer between them would change whose style
  // is read.
  expect(StyleSheet.flatten(screen.getByText("slot 603").parent?.parent?.props.style)).toMatchObject({ width: 360 });
});
