import { DEFAULT_UNIFIED_NOTIF_PREFS, type DisplayMode, unifiedNotifPrefs } from "@/lib/notifications/unified-prefs";
import { resolveShouldShowPopup } from "./popup-decision";

const { displayModes } = DEFAULT_UNIFIED_NOTIF_PREFS;

describe("the card in the middle of the screen", () => {
  test.each([
    ["prayer", true],
    ["morning_adhkar_reminder", false],
    ["friday_salat_prophet", true],
    ["qiyam_reminder", true],
    ["iqamah_silence", false],
    ["calendar_event", false],
    ["", false],
  ])("comes up by itself for %s: %s", (type, shown) => {
    expect(resolveShouldShowPopup({ type }, displayModes)).toBe(shown);
  });

  test.each<[string, string]>([
    ["spouse_advice", "tarbiya"],
    ["morning_adhkar_reminder", "adhkar"],
    ["goals_incomplete_3days", "weekly"],
    ["haid_purity_check", "reminders"],
  ])("%s follows the choice for %s", (type, category) => {
    const quiet = Object.fromEntries(Object.keys(displayModes).map((each) => [each, "off"]));
    const modes = { ...quiet, [category]: "popup" } as Record<string, DisplayMode>;
    expect([quiet, modes].map((chosen) => resolveShouldShowPopup({ type }, chosen))).toEqual([false, true]);
  });

  test("no prayer calls a woman who is excused, but a test always shows", () => {
    const calls = ["prayer", "qiyam_reminder", "khushoo_reminder", "friday_salat_prophet"];
    expect(calls.filter((type) => resolveShouldShowPopup({ type }, displayModes, true))).toEqual([calls[3]]);
    expect(resolveShouldShowPopup({ type: "test_reminder" }, {}, true)).toBe(true);
  });
});

test("what an earlier version stored of the display modes leaves the others as they were", () => {
  const prefs = unifiedNotifPrefs.parse('{"displayModes":{"prayer":"off"},"later":1}');
  expect(prefs.displayModes).toEqual({ ...displayModes, prayer: "off" });
  expect(prefs).toMatchObject({ later: 1, tarbiya: DEFAULT_UNIFIED_NOTIF_PREFS.tarbiya });
});
