import { useEffect, useRef, useState } from "react";
import { Easing, useSharedValue, withTiming } from "react-native-reanimated";
import { followHeading } from "./follow-heading";
import { turnTowards } from "./heading";

const TURN = { duration: 150, easing: Easing.out(Easing.quad) };

const LOW_ACCURACY = 1;

/** Where the phone points while the screen is open, as an angle that moves smoothly without drawing anything anew. */
export function useHeading() {
  const heading = useSharedValue(0);
  const target = useRef(0);
  const [accuracy, setAccuracy] = useState(3);
  const [available, setAvailable] = useState(true);

  useEffect(
    () =>
      followHeading({
        onHeading: (degrees) => {
          target.current = turnTowards(target.current, degrees);
          heading.set(withTiming(target.current, TURN));
        },
        onAccuracy: setAccuracy,
        onMissing: () => setAvailable(false),
      }),
    [heading],
  );

  return { heading, available, inaccurate: available && accuracy <= LOW_ACCURACY };
}
