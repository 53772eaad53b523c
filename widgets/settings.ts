import { createPreferences } from "@/lib/store/preferences";
import { isRecord } from "@/lib/store/records";
import { updateItem } from "@/platform/store";

/** Each has a look of its own, if the user gives it one. */
export const WIDGET_TYPES = ["prayer", "dhikr", "goal", "hijri", "combined"] as const;

export type WidgetType = (typeof WIDGET_TYPES)[number];

export const COMBINED_SECTIONS = ["prayer", "dhikr", "goal", "hijri"] as const;

export type CombinedSection = (typeof COMBINED_SECTIONS)[number];

/** How the widgets look. Some fields are only kept: where a widget doesn't follow one, a comment says so. */
export type WidgetAppearance = {
  /** Kept, but nothing follows it. */
  themeMode: "light" | "dark" | "system";
  backgroundColor: string;
  textColor: string;
  /** An earlier version knew "medium", which counts as "auto". */
  fontSize: "auto" | "small" | "large" | "medium";
  /** Percents. */
  fontScale: number;
  cornerStyle: "rounded" | "sharp";
  showBorder: boolean;
  borderColor: string;
  /** Only the settings' preview follows it. */
  opacity: number;
};

export type WidgetTiming = {
  /** Minutes. */
  updateInterval: number;
  updateOnAdhan: boolean;
  /** These three are kept, but nothing follows them. */
  activeStartHour: number;
  activeEndHour: number;
  dhikrChangeInterval: "hourly" | "every_prayer" | "daily";
};

export type WidgetContent = {
  prayerShowAll: boolean;
  prayerShowCountdown: boolean;
  prayerShowSunrise: boolean;
  /** Kept, but nothing follows it. */
  prayerShowIqamah: boolean;
  dhikrShowSource: boolean;
  dhikrShowVirtue: boolean;
  dhikrContextMode: "auto" | "manual";
  dhikrFixedContext: string;
  goalShowChildName: boolean;
  goalShowProgress: boolean;
  hijriShowGregorian: boolean;
  /** The combined widget follows it. */
  hijriShowEvent: boolean;
  /** Kept, but nothing follows it. */
  hijriShowDayName: boolean;
  /** Never empty. */
  combinedSections: CombinedSection[];
};

export type WidgetBehavior = {
  /** Kept, but a tap opens the app whatever it says. */
  tapAction: "home" | "prayer" | "dhikr" | "goals" | "calendar";
  /** Draws the widgets anew after each change of these settings. */
  instantUpdate: boolean;
  showPreview: boolean;
};

export type WidgetSettings = {
  appearance: WidgetAppearance;
  appearanceByType?: Partial<Record<WidgetType, WidgetAppearance>>;
  timing: WidgetTiming;
  content: WidgetContent;
  behavior: WidgetBehavior;
};

export const DEFAULT_APPEARANCE: WidgetAppearance = {
  themeMode: "light",
  backgroundColor: "#FFFFFF",
  textColor: "#1B4332",
  fontSize: "auto",
  fontScale: 100,
  cornerStyle: "rounded",
  showBorder: true,
  borderColor: "#E5E7EB",
  opacity: 1,
};

export const DEFAULT_TIMING: WidgetTiming = {
  updateInterval: 30,
  updateOnAdhan: true,
  activeStartHour: 4,
  activeEndHour: 0,
  dhikrChangeInterval: "every_prayer",
};

export const DEFAULT_CONTENT: WidgetContent = {
  prayerShowAll: true,
  prayerShowCountdown: true,
  prayerShowSunrise: true,
  prayerShowIqamah: false,
  dhikrShowSource: true,
  dhikrShowVirtue: true,
  dhikrContextMode: "auto",
  dhikrFixedContext: "أذكار_الصباح",
  goalShowChildName: true,
  goalShowProgress: true,
  hijriShowGregorian: true,
  hijriShowEvent: true,
  hijriShowDayName: true,
  combinedSections: [...COMBINED_SECTIONS],
};

export const DEFAULT_BEHAVIOR: WidgetBehavior = { tapAction: "home", instantUpdate: true, showPreview: true };

export const DEFAULT_WIDGET_SETTINGS: WidgetSettings = {
  appearance: DEFAULT_APPEARANCE,
  timing: DEFAULT_TIMING,
  content: DEFAULT_CONTENT,
  behavior: DEFAULT_BEHAVIOR,
};

/** For all widgets on this phone, whoever is signed in. */
export const widgetSettings = createPreferences<WidgetSettings>(
  "@widget_settings_v2",
  DEFAULT_WIDGET_SETTINGS,
  ({ appearance, appearanceByType, timing, content, behavior }) => {
    const shared = { ...DEFAULT_APPEARANCE, ...appearance };
    return {
      appearance: shared.fontSize === "medium" ? { ...shared, fontSize: "auto" } : shared,
      ...(appearanceByType && { appearanceByType: ownAppearances(appearanceByType) }),
      timing: { ...DEFAULT_TIMING, ...timing },
      content: { ...DEFAULT_CONTENT, ...content },
      behavior: { ...DEFAULT_BEHAVIOR, ...behavior },
    };
  },
);

const ownAppearances = (stored: object): WidgetSettings["appearanceByType"] =>
  Object.fromEntries(
    Object.entries(stored).flatMap(([type, own]) =>
      WIDGET_TYPES.some((each) => each === type) && isRecord(own) ? [[type, { ...DEFAULT_APPEARANCE, ...own }]] : [],
    ),
  );

export const appearanceFor = ({ appearance, appearanceByType }: WidgetSettings, type: WidgetType): WidgetAppearance =>
  appearanceByType?.[type] ?? appearance;

/** Changes them as they are at that moment: a tap on a widget may do so too. */
export const changeWidgetSettings = (change: (settings: WidgetSettings) => WidgetSettings) =>
  updateItem(widgetSettings.key, (text) => JSON.stringify(change(widgetSettings.parse(text))));
