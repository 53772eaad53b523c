/*
 * Draws a small mosque in green and gold from plain shapes on a grid of 100 by 100, so that `size`
 * alone scales the whole.
 */
import Svg, { Circle, Path, Rect } from "react-native-svg";
import { useColorScheme } from "@/lib/theme/theme-provider";

const GREEN = "#1B4332";
const GOLD = "#C4A35A";

/** A small mosque with two minarets. */
export function MosqueSvg({ size = 28 }: { size?: number }) {
  // Its green is too dark for a dark ground.
  const isDark = useColorScheme() === "dark";
  // Shapes are painted in the order written: the light disc must come first, or it would cover the
  // mosque.
  return (
    <Svg width={size} height={size} viewBox="0 0 100 100" aria-hidden>
      {isDark && <Circle cx={50} cy={50} r={50} fill="#D8F3DC" />}
      <Path d="M35 70 V35 C35 25 35 25 50 10 C65 25 65 25 65 35 V70 Z" fill={GREEN} />
      <Rect x={45} y={5} width={10} height={12} rx={5} fill={GREEN} />
      <Circle cx={50} cy={5} r={3} fill={GOLD} />
      <Path d="M38 90 V70 L50 60 L62 70 V90 Z" fill={GREEN} />
      <Rect x={46} y={75} width={8} height={15} rx={4} fill="#FFFFFF" />
      {[25, 67].map((x) => (
        <Rect key={x} x={x} y={45} width={8} height={45} fill={GREEN} />
      ))}
      {[29, 71].map((x) => (
        <Circle key={x} cx={x} cy={42} r={5} fill={GOLD} />
      ))}
    </Svg>
  );
}
