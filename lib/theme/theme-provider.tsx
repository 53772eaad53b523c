import { colorScheme as stylingScheme, vars } from "nativewind";
import { createContext, type ReactNode, use, useEffect, useState } from "react";
import { Appearance, View } from "react-native";
import { type ColorScheme, Colors, type Palette, readableColors, SchemeColors, type SchemePalette } from "./colors";

type ThemeContextValue = { colorScheme: ColorScheme; setColorScheme: (scheme: ColorScheme) => void };

const ThemeContext = createContext<ThemeContextValue | null>(null);

/** "#1B4332" as "27 67 50", the form to which the styling layer can add an opacity. */
const channels = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16)).join(" ");

const buildVariables = (palette: SchemePalette) =>
  vars(
    Object.fromEntries(
      Object.entries(palette).flatMap(([token, color]) => [
        [`color-${token}`, color],
        [`channels-${token}`, channels(color)],
      ]),
    ),
  );

const styleVariables = { light: buildVariables(SchemeColors.light), dark: buildVariables(SchemeColors.dark) };

const startingScheme = (): ColorScheme => (Appearance.getColorScheme() === "dark" ? "dark" : "light");

/** The phone's appearance decides at the start only; afterwards the user does, for as long as the app runs. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [colorScheme, setColorScheme] = useState(startingScheme);

  // On a phone this sets the app's own appearance as well.
  useEffect(() => stylingScheme.set(colorScheme), [colorScheme]);

  return (
    <ThemeContext value={{ colorScheme, setColorScheme }}>
      <ThemeVariables>{children}</ThemeVariables>
    </ThemeContext>
  );
}

/** Gives colour class names their values. A browser draws a modal outside the provider's view, so modals need their own. */
export function ThemeVariables({ children }: { children: ReactNode }) {
  return <View style={[{ flex: 1 }, styleVariables[useSchemeOrLight()]]}>{children}</View>;
}

/** Keeps what it holds light, whatever scheme the app has. */
export const LightScheme = ({ children }: { children: ReactNode }) => (
  <OwnScheme scheme="light">
    <ThemeVariables>{children}</ThemeVariables>
  </OwnScheme>
);

/** Gives a dialog the scheme of what it belongs to, where that isn't the app's. */
export const OwnScheme = ({ scheme, children }: { scheme: ColorScheme; children: ReactNode }) => (
  <ThemeContext value={{ ...useThemeContext(), colorScheme: scheme }}>{children}</ThemeContext>
);

export function useThemeContext(): ThemeContextValue {
  const theme = use(ThemeContext);
  if (!theme) throw new Error("useThemeContext must be used within ThemeProvider");
  return theme;
}

export const useColorScheme = (): ColorScheme => useThemeContext().colorScheme;

/** The palette of a scheme; without one, of the current scheme. */
export function useColors(scheme?: ColorScheme): Palette {
  const current = useSchemeOrLight();
  return Colors[scheme ?? current];
}

export const useReadableColors = () => readableColors[useSchemeOrLight()];

const useSchemeOrLight = () => use(ThemeContext)?.colorScheme ?? "light";
