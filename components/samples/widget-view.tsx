import { useLayoutEffect, useRef } from "react";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import type { WidgetBox, WidgetElement, WidgetText } from "@/platform/home-widgets";

/** A widget as the phone's home screen lays it out. */
export function WidgetView({ tree }: { tree: WidgetBox }) {
  const widget = useRef<View>(null);
  useLayoutEffect(() => {
    const drawn = widget.current as unknown as HTMLElement | null;
    if (drawn?.querySelectorAll) shrinkTexts(drawn);
  });
  return (
    <View ref={widget} style={{ flex: 1 }}>
      <Box element={tree} />
    </View>
  );
}

/** The phone gives each part its place first, and only then the letters that fit into it. */
function shrinkTexts(widget: HTMLElement) {
  const parts = [...widget.querySelectorAll<HTMLElement>("*")];
  const places = parts.map((part) => part.getBoundingClientRect());
  parts.forEach((part, at) => {
    const { width, height } = places[at];
    Object.assign(part.style, { flex: "none", width: `${width}px`, height: `${height}px` });
  });
  for (const text of widget.querySelectorAll<HTMLElement>("[data-shrinks]")) {
    const overflows = () => text.scrollHeight > text.clientHeight + 1 || text.scrollWidth > text.clientWidth + 1;
    for (let size = Number.parseFloat(text.style.fontSize); size > 1 && overflows(); size--) {
      Object.assign(text.style, { fontSize: `${size - 1}px`, lineHeight: `${(size - 1) * LINE_HEIGHT}px` });
    }
  }
}

const Part = ({ element }: { element: WidgetElement }) =>
  "text" in element ? <Words element={element} /> : <Box element={element} />;

const SPREADS = { center: "center", between: "space-between", evenly: "space-evenly" } as const;
const SIDES = { top: "Top", bottom: "Bottom", left: "Left", right: "Right" } as const;

const lineAt = ({ side, color }: NonNullable<WidgetBox["divider"]>): ViewStyle => ({
  [`border${SIDES[side]}Width`]: 1,
  [`border${SIDES[side]}Color`]: color,
});

function Box({ element }: { element: WidgetBox }) {
  const { row, fills, width, grows, spread, align, gap, padding, background, radius, border, divider, action } =
    element;
  const { x, y } = typeof padding === "object" ? padding : { x: padding, y: padding };
  const style: ViewStyle = {
    flexDirection: row ? "row" : "column",
    alignItems: align === "end" ? "flex-end" : (align ?? "flex-start"),
    justifyContent: spread && SPREADS[spread],
    gap,
    paddingHorizontal: x,
    paddingVertical: y,
    backgroundColor: background,
    borderRadius: radius,
    overflow: "hidden",
    minWidth: 0,
    minHeight: 0,
    maxWidth: "100%",
    maxHeight: "100%",
    ...((fills === "width" || fills === "both") && { width: "100%" }),
    ...(width && { width, flexShrink: 0 }),
    ...((fills === "height" || fills === "both") && { height: "100%" }),
    // What is too much is taken from it alone.
    ...(grows && { flexGrow: 1, flexShrink: 10_000, flexBasis: "auto" }),
    ...(border && { borderWidth: border.width, borderColor: border.color }),
    ...(divider && lineAt(divider)),
  };
  return (
    <View style={style} accessibilityHint={action}>
      {element.children.map((child, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a drawing's parts stay where they are
        <Part key={index} element={child} />
      ))}
    </View>
  );
}

const ONE_LINE = { whiteSpace: "nowrap" } as unknown as TextStyle;

/** Android's lines are higher than a browser's. */
const LINE_HEIGHT = 1.3;

/** As high as its lines, and no higher than what holds it. */
const highest = (lines: number | undefined, size: number) =>
  (lines ? `min(100%, ${lines * size * LINE_HEIGHT}px)` : "100%") as "100%";

function Words({ element: { text, size, color, bold, align, lines, shrinks } }: { element: WidgetText }) {
  const style: TextStyle = {
    color,
    fontSize: size,
    lineHeight: size * LINE_HEIGHT,
    fontWeight: bold ? "bold" : "normal",
    textAlign: align ?? "auto",
    ...(shrinks && {
      flexShrink: 1,
      minHeight: 0,
      maxHeight: highest(lines, size),
      maxWidth: "100%",
      overflow: "hidden",
    }),
  };
  return (
    <Text
      style={[style, lines === 1 && ONE_LINE]}
      numberOfLines={shrinks ? undefined : lines}
      {...(shrinks && { dataSet: { shrinks: true } })}
    >
      {text}
    </Text>
  );
}
