import type { WidgetBox, WidgetElement, WidgetEvent, WidgetSize, WidgetText } from "./home-widgets";

export type { WidgetBox, WidgetElement, WidgetEvent, WidgetSize, WidgetText };

/** The home screen that a browser lacks: which widgets stand there, and what each shows. Tests set and read it. */
export const homeScreen = {
  placed: [] as (WidgetSize & { name: string })[],
  shown: new Map<string, WidgetBox>(),
  /** When it asks for new drawings, beside its usual times. */
  asksAt: null as Date | null,
};

export async function askForDrawingsAt(moment: Date) {
  homeScreen.asksAt = moment;
}

let answer = async (_event: WidgetEvent) => {};

export async function redrawWidget(name: string, render: (size: WidgetSize) => WidgetBox) {
  for (const widget of homeScreen.placed) if (widget.name === name) homeScreen.shown.set(name, render(widget));
}

export function onWidgetEvent(handler: typeof answer) {
  answer = handler;
}

/** Asks the app for a drawing or taps an element, as the home screen does. */
export const sendWidgetEvent = (name: string, action: string, size: WidgetSize = { width: 0, height: 0 }) =>
  answer({ name, action, ...size, draw: (tree) => void homeScreen.shown.set(name, tree) });
