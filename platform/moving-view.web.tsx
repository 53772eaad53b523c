/*
 * Renders animated styles with a plain `View` by putting them into the browser's own terms.
 * `MovingView` takes the keyframes out of the flattened style and has `animationOf` make a style
 * of them, once for each frames object; `inCss` writes the other animation and transition settings
 * as CSS text.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";
import type * as Reanimated from "react-native-reanimated";

export type CSSStyle<Style extends ViewStyle> = Reanimated.CSSStyle<Style>;

/**
 * At runtime this is only text, which `inCss` passes on unchanged; the cast satisfies the phone's
 * type.
 */
export const cubicBezier = (...points: [x1: number, y1: number, x2: number, y2: number]) =>
  `cubic-bezier(${points.join(", ")})` as unknown as ReturnType<typeof Reanimated.cubicBezier>;

type Props = Omit<ViewProps, "style"> & { style?: StyleProp<CSSStyle<ViewStyle>> };

/** A browser moves boxes by itself: the start waits for none of the code that does it on a phone. */
export function MovingView({ style, ...view }: Props) {
  const { animationName, ...declared } = StyleSheet.flatten(style as StyleProp<Record<string, unknown>>) ?? {};
  return <View style={[animationName ? animationOf(animationName) : null, inCss(declared)]} {...view} />;
}

const inCss = (style: Record<string, unknown>): ViewStyle =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => {
      if (!/^(animation|transition)/.test(name)) return [name, value];
      const unit = /(Delay|Duration)$/.test(name) ? "ms" : "";
      // Lists become one text: a duration of [200, 400] gives "200ms, 400ms", while an iteration
      // count of 2 gives "2".
      const written = [value].flat().map((each) => (typeof each === "number" ? each + unit : each));
      return [name, written.join(", ")];
    }),
  );

type Change = Record<string, string | number>;
type Frames = Record<string, { transform?: Change[] }>;

/** By the frames, which are constants: each becomes a rule of the page. */
const known = new WeakMap<object, ViewStyle>();

function animationOf(frames: object): ViewStyle {
  // Found by identity, not by content: frames written inside a render would be a new object, and a
  // new style, each time.
  const made = known.get(frames);
  if (made) return made;
  const animationKeyframes = [frames as Frames].flat().map(framesInCss);
  const { animation } = StyleSheet.create({ animation: { animationKeyframes } as ViewStyle });
  known.set(frames, animation);
  return animation;
}

const framesInCss = (frames: Frames) =>
  Object.fromEntries(
    Object.entries(frames).map(([step, { transform, ...frame }]) => [
      step,
      transform ? { ...frame, transform: transform.map(asFunction).join(" ") } : frame,
    ]),
  );

/** `{ translateY: 20 }` as "translateY(20px)". */
function asFunction(change: Change): string {
  // Only the first entry is read, so each object must hold one change. Values without "translate"
  // get no unit: `{ scale: 1.1 }` gives "scale(1.1)", and an angle must bring its own.
  const [[name, value]] = Object.entries(change);
  return `${name}(${value}${name.startsWith("translate") ? "px" : ""})`;
}
