export type ColorScheme = "light" | "dark";

/** Screens append two alpha digits to a value for a translucent variant, so each is "#" and six digits. */
export const themeColors = {
  primary: { light: "#1B4332", dark: "#2D6A4F" },
  background: { light: "#FFFFFF", dark: "#0F1A14" },
  surface: { light: "#F8FAF9", dark: "#1A2E23" },
  foreground: { light: "#1B4332", dark: "#E8F0EC" },
  muted: { light: "#6B7B72", dark: "#9BA6A0" },
  border: { light: "#E2E8E5", dark: "#2D4A3A" },
  success: { light: "#16A34A", dark: "#4ADE80" },
  warning: { light: "#C4A35A", dark: "#D4B96A" },
  error: { light: "#DC2626", dark: "#F87171" },
};

export type ThemeColors = typeof themeColors;
export type ColorToken = keyof ThemeColors;
export type SchemePalette = Record<ColorToken, string>;

const buildSchemePalette = (scheme: ColorScheme) =>
  Object.fromEntries(Object.entries(themeColors).map(([token, pair]) => [token, pair[scheme]])) as SchemePalette;

export const SchemeColors = { light: buildSchemePalette("light"), dark: buildSchemePalette("dark") };

const buildRuntimePalette = (scheme: ColorScheme) => {
  const palette = SchemeColors[scheme];
  return {
    ...palette,
    text: palette.foreground,
    tint: palette.primary,
    icon: palette.muted,
    tabIconDefault: palette.muted,
    tabIconSelected: palette.primary,
  };
};

export const Colors = { light: buildRuntimePalette("light"), dark: buildRuntimePalette("dark") };
export type Palette = typeof Colors.light;

/** Text and icons that have to be read: the tokens themselves are too faint on some backgrounds. Accent fills small marks. */
export const readableColors = {
  light: {
    accent: "#2D6A4F",
    primary: "#1B4332",
    muted: "#5B6A62",
    success: "#15803D",
    warning: "#82651D",
    error: "#C81E1E",
  },
  dark: {
    accent: "#52B788",
    primary: "#8FD0B0",
    muted: "#A9B5AE",
    success: "#4ADE80",
    warning: "#D4B96A",
    error: "#FCA5A5",
  },
};

/** On a surface filled with the primary colour, in both schemes. */
export const ON_PRIMARY = "#FFFFFF";
