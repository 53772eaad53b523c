import { ExpoRoot } from "expo-router";
import type { ComponentType } from "react";
import { createLargeContent } from "@/lib/store/large-content";
import { ScreenOnDemand } from "./screen-on-demand";

// The router asks every layout for its settings before it draws anything.
const layouts = require.context("../../screens", true, /\/_layout\.tsx$/);
const screens = require.context("../../screens", true, /^(?!.*\/_layout\.tsx$).*\.tsx$/, "lazy");

const onDemand = Object.fromEntries(screens.keys().map((file) => [file, { default: screenOf(file) }]));

function screenOf(file: string) {
  const code = createLargeContent(async () => (await screens<Promise<{ default: ComponentType }>>(file)).default);
  return () => <ScreenOnDemand code={code} />;
}

const routes = Object.assign((file: string) => onDemand[file] ?? layouts(file), {
  keys: () => [...layouts.keys(), ...screens.keys()],
  resolve: (file: string) => file,
  id: "screens",
});

/** The app in a browser, which fetches the code of a screen when the screen is first opened. */
export const PageRoot = () => <ExpoRoot context={routes} />;
