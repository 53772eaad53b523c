import { useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";

/** So near to the end, the reader counts as being there. */
const NEAR = 60;

/**
 * Keeps the end of a list in sight while messages come, unless the reader has scrolled up. They are known by their keys:
 * a list that shows only the newest doesn't get longer.
 */
export function useFollowEnd(keys: string) {
  const ref = useRef<ScrollView>(null);
  const following = useRef(true);
  const offset = useRef(0);
  const touched = useRef(false);

  const follow = () => {
    if (following.current && !touched.current) ref.current?.scrollToEnd({ animated: false });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another message is worth going to
  useEffect(() => {
    touched.current = false;
    follow();
  }, [keys]);

  return {
    /** For what the list holds: what grows under the reader's finger, such as a section that opens, stays in place. */
    onStartShouldSetResponderCapture: () => {
      touched.current = true;
      return false;
    },
    /** For the list. */
    scroll: {
      ref,
      scrollEventThrottle: 50,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
        const left = contentSize.height - layoutMeasurement.height - contentOffset.y;
        // Growth alone also takes the end out of sight: only a way up shows that the reader has left it.
        if (left < NEAR) following.current = true;
        else if (contentOffset.y < offset.current) following.current = false;
        offset.current = contentOffset.y;
      },
      onContentSizeChange: follow,
      // The keyboard takes room from the list.
      onLayout: follow,
    },
    toEnd: () => {
      touched.current = false;
      following.current = true;
      follow();
    },
  };
}
