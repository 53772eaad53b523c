import type { GestureResponderEvent } from "react-native";
import { SECOND_TAP } from "@/constants/second-tap";

type Tap = { control: unknown; x: number; y: number; at: number };

let last: Tap | undefined;

const isSecond = (tap: Tap, first: Tap) =>
  tap.at - first.at < SECOND_TAP.ms && Math.hypot(tap.x - first.x, tap.y - first.y) < SECOND_TAP.reach;

/**
 * For the `onPress` of every control: the second tap of a finger does nothing, whatever has come under it since the
 * first. Only on what `countsEach`, such as a stepper, it is one more.
 */
export const ownTaps =
  (onPress: (event: GestureResponderEvent) => void, countsEach = false) =>
  (event: GestureResponderEvent) => {
    // When the finger came, however long the app was busy since.
    const { pageX: x, pageY: y, timestamp: at } = event.nativeEvent;
    const tap = { control: event.currentTarget, x, y, at };
    if (last && isSecond(tap, last) && !(countsEach && tap.control === last.control)) return;
    last = tap;
    onPress(event);
  };
