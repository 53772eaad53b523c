import Animated from "react-native-reanimated";

export { type CSSStyle, cubicBezier } from "react-native-reanimated";

/** A box that moves as its style declares, by animations and transitions like those of CSS. */
export const MovingView = Animated.View;
