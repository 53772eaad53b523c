import { scheduler } from "@/platform/background-task.web";
import { homeScreen } from "@/platform/home-widgets.web";
import { getItem } from "@/platform/store";
import { choose, openScreen, press } from "@/tests/screen";
import { registerWidgets } from "@/widgets/register";
import { DEFAULT_APPEARANCE, type WidgetSettings, widgetSettings } from "@/widgets/settings";
import { WidgetSettingsSection } from "./widget-settings-section";

/**
 * What is passed may be a part of the settings, such as one field of one group; it is stored as
 * JSON under the settings' own key. With no argument nothing is stored, and the test starts from
 * the defaults.
 */
const open = async (stored?: object) => {
  homeScreen.placed = [{ name: "HijriWidget", width: 0, height: 0 }];
  // The home screen is shared by the tests in this module. Without the clearing, the widget drawn
  // by the first test would still count in the next one, which expects none.
  homeScreen.shown.clear();
  await openScreen(<WidgetSettingsSection />, {
    language: "en",
    stored: stored && { [widgetSettings.key]: JSON.stringify(stored) },
  });
};
/**
 * Reads the stored text rather than the screen, so it proves that a change was saved. Use it only
 * once something has been stored: the "!" silences the compiler but supplies no value.
 */
const kept = async () => JSON.parse((await getItem(widgetSettings.key))!) as WidgetSettings;

test("a colour for one widget changes that one alone, and at once", async () => {
  await open();
  // Tapping the card also opens the appearance tab, so the colours can be reached without a tap on
  // that tab.
  await press(/^Hijri Widget/);
  await choose("Navy");
  expect(homeScreen.shown.get("HijriWidget")?.background).toBe("#1A237E");
  // The shared appearance must still equal the default, with the new colour only under hijri.
  expect(await kept()).toMatchObject({
    appearance: DEFAULT_APPEARANCE,
    appearanceByType: { hijri: { ...DEFAULT_APPEARANCE, backgroundColor: "#1A237E" } },
  });
});

test("without instant updates a change waits for the next drawing", async () => {
  await open({ behavior: { instantUpdate: false } });
  // The section opens on the content tab, so this switch is there at once.
  await press("Show Gregorian date", "switch");
  expect((await kept()).content.hijriShowGregorian).toBe(false);
  expect(homeScreen.shown.size).toBe(0);
  await press("Behavior", "tab");
  await press("Instant update on change", "switch");
  // Turning instant updates back on draws the one placed widget, hence a size of 1.
  expect(homeScreen.shown.size).toBe(1);
});

test("the last section of the combined widget stays", async () => {
  await open({ content: { combinedSections: ["hijri"] } });
  // Tapping the only section that is on must change nothing. The tap on Goal afterwards shows that
  // the switches still work, and that a section is added behind those already there.
  await press("Hijri Date", "switch");
  expect((await kept()).content.combinedSections).toEqual(["hijri"]);
  await press("Goal", "switch");
  expect((await kept()).content.combinedSections).toEqual(["hijri", "goal"]);
});

test("another interval is the phone's too", async () => {
  registerWidgets(async () => {});
  await open();
  await press("Timing", "tab");
  await choose("2 hours");
  expect((await kept()).timing.updateInterval).toBe(120);
  // The whole list is compared, so a second task left beside the one with 120 minutes would fail
  // the test too.
  expect([...scheduler.registered.values()]).toEqual([120]);
});
