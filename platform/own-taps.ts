import { useLayoutEffect, useRef } from "react";
import type { GestureResponderEvent } from "react-native";
import { followTouch, noteGone, takeTap } from "./second-tap";

type Press = (event: GestureResponderEvent) => void;

/**
 * For the `onPress` of every control: the second tap of a finger does nothing, whatever has come under it since the
 * first. Only on what `countsEach`, such as a stepper, it is one more.
 */
export function useOwnTaps(onPress?: Press | null, countsEach = false) {
  const since = useRef(0);
  useLayoutEffect(() => {
    since.current = performance.now();
    return () => noteGone((control) => control === since);
  }, []);

  if (!onPress) return;
  return (event: GestureResponderEvent) => {
    // Both the phone's touches and `performance` count from when it was switched on.
    const { pageX: x, pageY: y, timestamp: at } = event.nativeEvent;
    // Keys and screen readers press without a place.
    const isTap = x !== undefined;
    if (!isTap || takeTap({ control: since, place: { x, y }, at }, since.current, countsEach)) {
      onPress(event);
    }
  };
}

/** For the root of the app, which hears every touch. */
export const followTouches = {
  onTouchEnd: ({ nativeEvent: { pageX: x, pageY: y, timestamp: at } }: GestureResponderEvent) =>
    followTouch({ place: { x, y }, at }),
};
