/*
 * Holds the colour themes of the mushaf reader and its display settings. The preference store is
 * created with a key, a full set of defaults and `complete`, which builds a whole record out of a
 * partial one. A theme is stored by name only, so colours are looked up in MUSHAF_THEMES, from
 * which `chromeOf` takes just the darkness.
 */
import type { Texts } from "@/lib/i18n/tx";
import { createPreferences } from "@/lib/store/preferences";

export type MushafThemeName = "white" | "sepia" | "green" | "dark";
export type MushafTheme = { background: string; text: string; isDark: boolean; title: Texts };

export const MUSHAF_THEMES: Record<MushafThemeName, MushafTheme> = {
  white: { background: "#FFFFF5", text: "#1B1B1B", isDark: false, title: ["Wit", "White", "أبيض"] },
  sepia: { background: "#F5ECD8", text: "#3A2E1A", isDark: false, title: ["Sepia", "Sepia", "بنّي فاتح"] },
  green: { background: "#E8F5EC", text: "#14341F", isDark: false, title: ["Groen", "Green", "أخضر"] },
  dark: { background: "#1A1A2E", text: "#E8E8D0", isDark: true, title: ["Nacht", "Night", "ليلي"] },
};

/** What the reader's own controls are drawn with, above the page. */
export const chromeOf = ({ isDark }: MushafTheme) =>
  isDark
    ? { toolbar: "#0F0F1F", spinner: "#C4A35A", dialog: "#1A1A2E", frame: "#C4A35A30" }
    : { toolbar: "#1B4332", spinner: "#1B4332", dialog: "#FFFFFF", frame: "#D4AF3720" };

export type MushafSettings = {
  theme: MushafThemeName;
  /** In pixels. A page with longer lines has smaller letters. */
  fontSize: number;
  keepAwake: boolean;
  autoTurnSec: number;
  hideListen: boolean;
  twoPageLandscape: boolean;
};

const MUSHAF_SETTINGS_KEY = "quran_mushaf_settings";

const DEFAULTS: MushafSettings = {
  theme: "white",
  fontSize: 28,
  keepAwake: false,
  autoTurnSec: 30,
  hideListen: false,
  twoPageLandscape: false,
};

/** Takes from a stored record what has the right type. */
function complete(stored: Partial<MushafSettings>): MushafSettings {
  // Walking over DEFAULTS drops unknown names and fills in absent ones: { fontSize: "30",
  // keepAwake: true } gives fontSize 28 and keepAwake true.
  const fits = ([name, standard]: [string, unknown]) => {
    const value = stored[name as keyof MushafSettings];
    return [name, typeof value === typeof standard ? value : standard];
  };
  const settings = Object.fromEntries(Object.entries(DEFAULTS).map(fits)) as MushafSettings;
  // Any string passes the type check, so the name itself is looked up too. `hasOwn` also turns
  // down inherited names such as "toString", which would yield no colours.
  return Object.hasOwn(MUSHAF_THEMES, settings.theme) ? settings : { ...settings, theme: DEFAULTS.theme };
}

export const mushafSettings = createPreferences(MUSHAF_SETTINGS_KEY, DEFAULTS, complete);
