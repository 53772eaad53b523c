/*
 * Draws a compass with north at the top and a needle turned clockwise by the bearing. TurningDial
 * rotates the whole drawing against the phone's heading, and StillDial leaves it as it is; both
 * build on Dial. The turns flag also decides how much detail there is, such as the inner ring and
 * the letters besides north. The heading is a shared value read in an animated style, so the dial
 * can turn without React rendering it again.
 */
import { type TextStyle, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import Svg, { Circle, G, Line, Polygon, Text as SvgText } from "react-native-svg";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";

export const GOLD = "#C4A35A";
export const KAABA = "🕋";

const SIZE = 280;
const CENTRE = SIZE / 2;
/**
 * Leaves a margin of 20 between the ring and the edge of the drawing.
 */
const RING = 120;
const TICKS_FROM = 118;

type Props = { bearing: number; label: string };

/** A dial that turns against the phone's heading, so that its needle points to the Kaaba. */
export function TurningDial({ heading, ...dial }: Props & { heading: SharedValue<number> }) {
  // With heading 90 and bearing 120 the dial turns back by 90 degrees, which leaves the needle 30
  // degrees to the right of the phone's top.
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${0 - heading.get()}deg` }] }));
  return (
    <Animated.View style={turned} role="img" aria-label={dial.label}>
      <Dial {...dial} turns />
    </Animated.View>
  );
}

/** A dial with north at the top, for a phone that doesn't know how it is held. */
export function StillDial(dial: Props) {
  return (
    <View role="img" aria-label={dial.label}>
      <Dial {...dial} turns={false} />
    </View>
  );
}

function Dial({ bearing, turns }: { bearing: number; turns: boolean }) {
  const colors = useColors();
  // In an SVG later shapes cover earlier ones, so the hub has to follow the needle to hide where
  // it starts.
  return (
    <>
      <Letters turns={turns} />
      <View>
        <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`}>
          <Circle cx={CENTRE} cy={CENTRE} r={RING} stroke={colors.border} strokeWidth={2} fill="none" />
          {turns && <Circle cx={CENTRE} cy={CENTRE} r={110} stroke={colors.border} strokeWidth={1} fill="none" />}
          <Ticks turns={turns} />
          <Needle bearing={bearing} />
          <Circle cx={CENTRE} cy={CENTRE} r={6} fill={colors.primary} />
          {turns && <Circle cx={CENTRE} cy={CENTRE} r={3} fill="#FFFFFF" />}
        </Svg>
      </View>
    </>
  );
}

function Ticks({ turns }: { turns: boolean }) {
  const colors = useColors();
  // 72 steps of 5 degrees go round exactly once, so each angle is unique and can be the key.
  return Array.from({ length: 72 }, (_, index) => {
    const angle = index * 5;
    const cardinal = angle % 90 === 0;
    // On a turning dial 90 gives 12, 45 gives 8 and 40 gives 4; on a still one 45 gives 4 as well.
    // The tick is drawn at the top, inwards from the ring, and then rotated into place.
    const length = cardinal ? 12 : turns && angle % 45 === 0 ? 8 : 4;
    return (
      <Line
        key={angle}
        x1={CENTRE}
        y1={CENTRE - TICKS_FROM}
        x2={CENTRE}
        y2={CENTRE - TICKS_FROM + length}
        stroke={cardinal ? colors.foreground : colors.muted}
        strokeWidth={cardinal ? 2 : 1}
        transform={`rotate(${angle} ${CENTRE} ${CENTRE})`}
      />
    );
  });
}

/** Around the ring, where no needle covers them. They are no part of the drawing: Android would not join Arabic letters there. */
function Letters({ turns }: { turns: boolean }) {
  const { isRTL } = useTexts();
  // North, east, south, west: the order has to match letterStyles, which is read by the same
  // index.
  const names = isRTL ? ["شمال", "شرق", "جنوب", "غرب"] : ["N", "E", "S", "W"];
  // A fixed font size keeps the letters in their places beside the ring, whatever text size the
  // phone is set to.
  return (turns ? names : ["N"]).map((name, at) => (
    <Text key={name} strong tone={at === 0 ? "primary" : "muted"} allowFontScaling={false} style={letterStyles[at]}>
      {name}
    </Text>
  ));
}

function Needle({ bearing }: { bearing: number }) {
  // Drawn pointing straight up and then rotated about the centre. The literal 140 is CENTRE, so
  // another SIZE means changing these points too.
  return (
    <G transform={`rotate(${bearing} ${CENTRE} ${CENTRE})`}>
      <Line x1={CENTRE} y1={CENTRE} x2={140} y2={50} stroke={GOLD} strokeWidth={3} strokeLinecap="round" />
      <Polygon points="140,45 132,65 148,65" fill={GOLD} />
      <Circle cx={140} cy={40} r={10} fill={GOLD} />
      <SvgText x={140} y={45} fontSize={12} textAnchor="middle">
        {KAABA}
      </SvgText>
    </G>
  );
}

const letter: TextStyle = { position: "absolute", fontSize: 14, lineHeight: 24 };
const across: TextStyle = { ...letter, left: 0, right: 0, textAlign: "center" };
/**
 * 140 + 120 + 4 = 264, measured from the opposite edge. The ring's top lies 260 above the bottom,
 * so north ends up 4 clear of it.
 */
const OUTSIDE = CENTRE + RING + 4;
/**
 * East and west start 12 above the centre, half their line height of 24, which puts them level
 * with it.
 */
const letterStyles: TextStyle[] = [
  { ...across, bottom: OUTSIDE, fontSize: 18, fontWeight: "700" },
  { ...letter, top: CENTRE - 12, left: OUTSIDE },
  { ...across, top: OUTSIDE },
  { ...letter, top: CENTRE - 12, right: OUTSIDE },
];
