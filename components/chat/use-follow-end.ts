import { useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";

/** So near to the end, the reader counts as being there. */
const NEAR = 60;

/** Keeps the end of a list in sight while it grows, unless the reader has scrolled up. */
export function useFollowEnd() {
  const ref = useRef<ScrollView>(null);
  const following = useRef(true);
  const offset = useRef(0);

  const follow = () => {
    if (following.current) ref.current?.scrollToEnd({ animated: false });
  };

  return {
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
      following.current = true;
      follow();
    },
  };
}
