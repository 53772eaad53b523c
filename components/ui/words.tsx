import { useLayoutEffect, useRef, useState } from "react";
import { useWindowDimensions, View, type ViewProps } from "react-native";
import { Room, USUAL_ROOM } from "./text";

/**
 * A column of words beside something else: it tells them how wide it is, so that larger letters break none in two. Its
 * width has to come from what is around it, such as by `flex: 1`, and not from the words.
 */
export function Words({ children, ...view }: ViewProps) {
  const column = useRef<View>(null);
  const [room, setRoom] = useState(USUAL_ROOM);
  // Letters of the usual size break no words, so nobody waits for a second drawing there.
  const isEnlarged = useWindowDimensions().fontScale > 1;

  // A phone answers before anything is seen. Told by `onLayout` alone, the words would jump.
  useLayoutEffect(() => {
    if (isEnlarged) column.current?.measure((_x, _y, width) => setRoom(width));
  }, [isEnlarged]);

  return (
    <View
      ref={column}
      onLayout={isEnlarged ? ({ nativeEvent }) => setRoom(nativeEvent.layout.width) : undefined}
      {...view}
    >
      <Room value={room}>{children}</Room>
    </View>
  );
}
