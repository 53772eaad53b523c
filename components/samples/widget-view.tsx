import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import type { WidgetBox, WidgetSize, WidgetText } from "@/platform/home-widgets";
import { layOut, type Placed } from "@/widgets/layout";

/** A widget as the phone's home screen lays it out. */
export function WidgetView({ tree, size }: { tree: WidgetBox; size: WidgetSize }) {
  return (
    <View style={size}>
      <Part part={layOut(tree, size)} left={0} top={0} />
    </View>
  );
}

/** Its place counts from the box around it, of which the upper left corner is given. */
function Part({ part, left, top }: { part: Placed; left: number; top: number }) {
  const { element, width, height } = part;
  const place = { position: "absolute", left: part.left - left, top: part.top - top, width, height } as const;
  if ("text" in element) return <Words part={part} element={element} place={place} />;
  return (
    <View style={[place, { overflow: "hidden" }]} accessibilityHint={element.action}>
      <View style={[{ position: "absolute", inset: 0 }, lookOf(element)]} />
      {part.children.map((child, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a drawing's parts stay where they are
        <Part key={index} part={child} left={part.left} top={part.top} />
      ))}
    </View>
  );
}

const SIDES = { top: "Top", bottom: "Bottom", left: "Left", right: "Right" } as const;

const lookOf = ({ background, radius, border, divider }: WidgetBox): ViewStyle => ({
  backgroundColor: background,
  borderRadius: radius,
  ...(border && { borderWidth: border.width, borderColor: border.color }),
  ...(divider && {
    [`border${SIDES[divider.side]}Width`]: 1,
    [`border${SIDES[divider.side]}Color`]: divider.color,
  }),
});

/** The phone breaks the lines, not the browser. */
const UNBROKEN = { whiteSpace: "pre" } as unknown as TextStyle;

function Words({ part, element, place }: { part: Placed; element: WidgetText; place: TextStyle }) {
  const { lines, size, height } = part;
  const { color, bold, align } = element;
  const look: TextStyle = {
    color,
    fontSize: size,
    lineHeight: height / lines.length,
    fontWeight: bold ? "bold" : "normal",
    textAlign: align ?? "auto",
  };
  return <Text style={[place, look, UNBROKEN]}>{lines.join("\n")}</Text>;
}
