/*
 * Renders components under the theme provider with class names compiled from the app's own
 * Tailwind config, and reads the resulting styles in both schemes. `Probe` copies the context and
 * palette of its latest render into module variables, by which a test switches the scheme and sees
 * what components receive. The other tests cover the scheme at the start, the form of the colour
 * values and the theme lab screen.
 */
import { readFileSync } from "node:fs";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import postcss from "postcss";
import { Appearance, Pressable, Text, View } from "react-native";
import { registerCSS, setupAllComponents } from "react-native-css-interop/test";
import tailwind from "tailwindcss";
import "@/components/ui/pressable-rule";
import { ThemedView } from "@/components/ui/themed-view";
import ThemeLabScreen from "@/screens/dev/theme-lab";
import { openScreen } from "@/tests/screen";
import { Colors, SchemeColors } from "./colors";
import { ThemeProvider, useColors, useThemeContext } from "./theme-provider";

/** Compiles class names as the bundler does for a phone. */
async function loadClassNames(...classNames: string[]) {
  // Set before the config is required: an import at the top of the module would load the config
  // too early to see it.
  process.env.NATIVEWIND_OS = "android";
  // Tailwind generates only the classes that it finds in `content`, so a class whose style a test
  // compares has to be among the arguments.
  const config = { ...require("@/tailwind.config"), content: [{ raw: classNames.join(" ") }] };
  const { css } = await postcss([tailwind(config)]).process(readFileSync("global.css", "utf8"), { from: undefined });
  setupAllComponents();
  registerCSS(css);
}

let theme: ReturnType<typeof useThemeContext>;
let palette: ReturnType<typeof useColors>;
function Probe() {
  theme = useThemeContext();
  palette = useColors();
  return null;
}

const styleOf = (testID: string) => screen.getByTestId(testID).props.style;

test("class names and palettes follow the scheme that the user picks", async () => {
  await loadClassNames("themed", "text-foreground", "bg-surface", "bg-primary/50");
  jest.spyOn(Appearance, "getColorScheme").mockReturnValue("light");
  render(
    <ThemeProvider>
      <Probe />
      <ThemedView testID="page" />
      <ThemedView testID="card" className="bg-surface" />
      <Text testID="text" className="text-foreground" />
      <View testID="tinted" className="bg-primary/50" />
      <Pressable testID="control" className="bg-surface" style={{ margin: 1 }} />
    </ThemeProvider>,
  );

  expect(styleOf("page")).toMatchObject({ backgroundColor: "#FFFFFF" });
  expect(styleOf("text")).toMatchObject({ color: "#1B4332" });

  // `act` applies the re-render before it returns, so `palette` is already the new one. `toBe`
  // also holds `useColors` to handing out the shared object, not a copy.
  act(() => theme.setColorScheme("dark"));
  expect(palette).toBe(Colors.dark);
  expect(styleOf("page")).toMatchObject({ backgroundColor: "#0F1A14" });
  expect(styleOf("card")).toMatchObject({ backgroundColor: "#1A2E23" });
  expect(styleOf("text")).toMatchObject({ color: "#E8F0EC" });
  // The opacity is added to the channels variable: "#2D6A4F" is kept as "45 106 79" as well, and
  // `/50` makes 0.5 of it.
  expect(styleOf("tinted")).toMatchObject({ backgroundColor: "rgba(45, 106, 79, 0.5)" });
  // An exact comparison: on this Pressable `bg-surface` adds nothing to the style, while on the
  // card the same class gives a background.
  expect(styleOf("control")).toEqual({ margin: 1 });
});

test("the phone's appearance decides at the start", () => {
  // Has to come before the render, since the provider reads the appearance only for its initial
  // state.
  jest.spyOn(Appearance, "getColorScheme").mockReturnValue("dark");
  render(<Probe />, { wrapper: ThemeProvider });
  expect(theme.colorScheme).toBe("dark");
});

test("every colour takes two alpha digits", () => {
  for (const color of [...Object.values(SchemeColors.light), ...Object.values(SchemeColors.dark)]) {
    // "#1B4332" becomes "#1B433215", eight digits. A short form such as "#FFF" would fail, and so
    // would lowercase digits.
    expect(`${color}15`).toMatch(/^#[0-9A-F]{8}$/);
  }
});

test("the theme lab shows the picked scheme's values and counts what is pressed", async () => {
  jest.spyOn(Appearance, "getColorScheme").mockReturnValue("light");
  await openScreen(<ThemeLabScreen />, { route: "/dev/theme-lab" });
  fireEvent.press(screen.getByText("Dark preview"));
  // `getByText` throws when a text is absent or found more than once, so these bare calls are the
  // assertions.
  screen.getByText("Last action: Applied dark globally");
  for (const value of Object.values(SchemeColors.dark)) screen.getByText(value);

  fireEvent.press(screen.getByText("Surface"));
  fireEvent.press(screen.getByText("Error"));
  screen.getByText("Press count: 2");
  screen.getByText("Last action: Pressed Error token");
});
