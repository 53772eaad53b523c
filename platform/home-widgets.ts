import { requireOptionalNativeModule } from "expo";
import { createElement, type JSX } from "react";
import {
  type ColorProp,
  FlexWidget,
  type FlexWidgetStyle,
  registerWidgetTaskHandler,
  requestWidgetUpdate,
  TextWidget,
} from "react-native-android-widget";

/** A container: its children stand below each other, or in a row from left to right. */
export type WidgetBox = {
  children: WidgetElement[];
  row?: boolean;
  fills?: "width" | "height" | "both";
  /** Takes what its siblings leave of their parent, in so many shares, or gives as many where there is too little. */
  grows?: number;
  /** Where the children stand along the line of them; without it at its start. Beside one that grows nothing is left to spread. */
  spread?: "center" | "between" | "evenly";
  /** Where they stand across that line; without it at its start. */
  align?: "center" | "end";
  /** As wide as this and no wider. */
  width?: number;
  gap?: number;
  padding?: number | { x: number; y: number };
  /** Colours are "#RRGGBB", with two more digits when one shines through. */
  background?: string;
  radius?: number;
  border?: { width: number; color: string };
  /** A thin line on one side. */
  divider?: { side: "top" | "bottom" | "left" | "right"; color: string };
  /** What a tap on it does. */
  action?: string;
};

export type WidgetText = {
  text: string;
  size: number;
  color: string;
  bold?: boolean;
  align?: "center" | "right";
  lines?: number;
  /** Takes smaller letters until it fits into its lines. Whoever draws leaves something out before they get below this size. */
  shrinksTo?: number;
};

/** What a widget on the phone's home screen is made of. */
export type WidgetElement = WidgetBox | WidgetText;

/** In the host's units; 0 when it doesn't know. */
export type WidgetSize = { width: number; height: number };

export type WidgetEvent = WidgetSize & {
  /** The name by which the host knows the widget. */
  name: string;
  /** The tapped element's, or the host's own: "WIDGET_ADDED", "WIDGET_UPDATE", "WIDGET_RESIZED" or "WIDGET_DELETED". */
  action: string;
  draw: (tree: WidgetBox) => void;
};

/** Draws each widget of this name that stands on the home screen. */
export const redrawWidget = (name: string, render: (size: WidgetSize) => WidgetBox): Promise<void> =>
  requestWidgetUpdate({ widgetName: name, renderWidget: (info) => elementOf(render(info)) });

/** To be called once, when the app's code starts: the host asks for a drawing at any time, without any screen. */
export const onWidgetEvent = (handler: (event: WidgetEvent) => Promise<void>) =>
  registerWidgetTaskHandler(({ widgetInfo, widgetAction, clickAction, renderWidget }) =>
    handler({
      name: widgetInfo.widgetName,
      width: widgetInfo.width || 0,
      height: widgetInfo.height || 0,
      action: clickAction || widgetAction,
      draw: (tree) => renderWidget(elementOf(tree)),
    }),
  );

const clock = requireOptionalNativeModule<{ redrawAt: (time: number) => Promise<void> }>("WidgetClock");

/** Has the phone ask for new drawings at this moment too, in place of an earlier one. */
export async function askForDrawingsAt(moment: Date) {
  await clock?.redrawAt(moment.getTime());
}

const isText = (element: WidgetElement): element is WidgetText => "text" in element;

/** The host turns a widget into a picture: a screen reader finds only what is said here. */
const wordsOf = (element: WidgetElement): string =>
  isText(element) ? element.text : element.children.map(wordsOf).filter(Boolean).join(", ");

function elementOf(element: WidgetElement): JSX.Element {
  if (isText(element)) {
    const { text, size, color, bold, align, lines, shrinksTo } = element;
    return createElement(TextWidget, {
      text,
      maxLines: lines,
      // They follow the widget's size and its own setting.
      allowFontScaling: false,
      ...(lines && { truncate: "END" as const }),
      style: {
        fontSize: size,
        color: color as ColorProp,
        fontWeight: bold ? "bold" : "normal",
        ...(align && { textAlign: align }),
        ...(shrinksTo && { adjustsFontSizeToFit: true }),
      },
    });
  }
  const { action, children } = element;
  return createElement(
    FlexWidget,
    { style: styleOf(element), ...(action && { clickAction: action }), accessibilityLabel: wordsOf(element) },
    ...children.map(elementOf),
  );
}

const SPREADS = { center: "center", between: "space-between", evenly: "space-evenly" } as const;
const SIDES = { top: "Top", bottom: "Bottom", left: "Left", right: "Right" } as const;

function styleOf({ row, fills, width, grows, spread, align, gap, padding, ...look }: WidgetBox): FlexWidgetStyle {
  const { background, radius, border, divider } = look;
  const { x, y } = typeof padding === "object" ? padding : { x: padding ?? 0, y: padding ?? 0 };
  return {
    flexDirection: row ? "row" : "column",
    ...((fills === "width" || fills === "both") && { width: "match_parent" }),
    ...(width && { width }),
    ...((fills === "height" || fills === "both") && { height: "match_parent" }),
    ...(grows && { flex: grows }),
    ...(spread && { justifyContent: SPREADS[spread] }),
    ...(align && { alignItems: align === "end" ? "flex-end" : "center" }),
    ...(gap && { flexGap: gap }),
    paddingHorizontal: x,
    paddingVertical: y,
    ...(background && { backgroundColor: background as ColorProp }),
    ...(radius && { borderRadius: radius }),
    ...(border && { borderWidth: border.width, borderColor: border.color as ColorProp }),
    ...(divider && {
      [`border${SIDES[divider.side]}Width`]: 1,
      [`border${SIDES[divider.side]}Color`]: divider.color,
    }),
  };
}
