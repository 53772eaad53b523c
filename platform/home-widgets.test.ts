/*
 * Calls the `renderWidget` callback that `redrawWidget` hands to the mocked widget library and
 * checks the props of the element it builds.
 */
import type { ReactElement } from "react";
import { requestWidgetUpdate, type WidgetInfo } from "react-native-android-widget";

jest.mock("react-native-android-widget", () => ({
  requestWidgetUpdate: jest.fn(),
  FlexWidget: "box",
  TextWidget: "text",
}));

// The phone's own module, not the browser's twin.
const { redrawWidget } = jest.requireActual<typeof import("./home-widgets")>("./home-widgets");

test("a widget's letters follow its own setting, not the larger ones of the phone", async () => {
  await redrawWidget("HijriWidget", () => ({ children: [{ text: "Thursday", size: 14, color: "#111111" }] }));
  const [{ renderWidget }] = jest.mocked(requestWidgetUpdate).mock.calls[0];
  // This render ignores its size, so an empty info is enough. A lone child is the `children` prop
  // itself, not an array.
  const box = (await renderWidget({} as WidgetInfo)) as ReactElement<{ children: ReactElement }>;
  expect(box.props.children.props).toMatchObject({ text: "Thursday", allowFontScaling: false });
});
