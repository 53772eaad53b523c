/*
 * Tests the widgets from the stored data to the drawn tree, using the web versions of the home
 * screen, the scheduler and the store. Most of the checks either call a reader directly or send an
 * event as the phone would and then read the words from homeScreen.shown. Store, home screen and
 * clock are shared by all tests, so beforeEach puts them back to a fixed Thursday afternoon with
 * English texts and cached March times. Expected strings contain exact times and therefore depend
 * on that clock and on the time zone of the test run.
 */
import { LANGUAGE_KEY } from "@/lib/i18n/choices";
import { PRAYER_LOCATION_KEY } from "@/lib/prayer/place";
import { scheduler } from "@/platform/background-task.web";
import { homeScreen, sendWidgetEvent, type WidgetElement } from "@/platform/home-widgets.web";
import { getAllKeys, getItem, removeItem, setItem } from "@/platform/store";
import { getWidgetBackgroundStatus, refreshWidgetsOnAdhan, registerWidgetBackgroundTask } from "./background";
import { getTimeContext } from "./dhikr-of-moment";
import { getDynamicFontSize, isWide } from "./look";
import { getWidgetGoalData, getWidgetPrayerData } from "./readers";
import { refreshAllWidgets } from "./refresh";
import { registerWidgets } from "./register";
import { changeWidgetSettings, DEFAULT_APPEARANCE, widgetSettings } from "./settings";

/**
 * Tests that store this place get times calculated from its coordinates; without a place the
 * cached times count.
 */
const ROTTERDAM = { country: "Nederland", city: "Rotterdam", lat: 51.9225, lng: 4.4792, tz: "Europe/Amsterdam" };
const MARCH = { fajr: "05:10", sunrise: "07:00", dhuhr: "13:40", asr: "17:20", maghrib: "20:45", isha: "22:30" };
/** In June isha comes after midnight. */
const WHITE_NIGHT = { ...MARCH, fajr: "02:50", sunrise: "05:20", maghrib: "22:05", isha: "00:18" };

/**
 * Collects the texts depth first, in the order in which they are drawn. A widget that was never
 * drawn gives an empty list, and so an empty string in drawn.
 */
const wordsOf = (element?: WidgetElement): string[] =>
  !element ? [] : "text" in element ? [element.text] : element.children.flatMap(wordsOf);
const drawn = (name: string) => wordsOf(homeScreen.shown.get(name)).join(" | ");

/** The phone's clock, in Amsterdam. */
const setClock = (time: string, day = "2026-03-05") => jest.setSystemTime(new Date(`${day}T${time}`));

// The store is emptied before the language and the times are written, as the loop would otherwise
// remove them again. Settings, tip positions and places left by an earlier test go with it.
beforeEach(async () => {
  jest.useFakeTimers({ now: new Date("2026-03-05T14:05") });
  for (const key of await getAllKeys()) await removeItem(key);
  await setItem(LANGUAGE_KEY, "en");
  await setItem("@cached_prayer_times", JSON.stringify(MARCH));
  homeScreen.shown.clear();
  homeScreen.placed = [];
  registerWidgets(async () => {});
});

describe("the next prayer", () => {
  // The clock and the expected words belong together: 23:00 to 05:10 is one hour to midnight plus
  // 5h 10m, so 6h 10m. At exactly 17:20 asr no longer counts as next. JSON.stringify drops the
  // undefined asr, so that record really lacks the key. Without any times the countdown is empty,
  // which leaves the space at the end of the last string.
  test.each([
    ["is the next one of the day", MARCH, "14:05", "Asr 17:20 In 3h 15m"],
    ["isn't the one that has just begun", MARCH, "17:20", "Maghrib 20:45 In 3h 25m"],
    ["after isha is fajr of the next day", MARCH, "23:00", "Fajr 05:10 In 6h 10m"],
    ["on a white night is isha, although it comes after midnight", WHITE_NIGHT, "23:00", "Ishaa' 00:18 In 1h 18m"],
    ["is never one without a time", { ...MARCH, asr: undefined }, "14:05", "Maghrib 20:45 In 6h 40m"],
    ["without any times is fajr, and no time is counted", {}, "14:05", "Fajr --:-- "],
  ])("%s", async (_what, times, clock, expected) => {
    await setItem("@cached_prayer_times", JSON.stringify(times));
    setClock(clock);
    const { nextPrayerAr, nextPrayerTime, countdown } = await getWidgetPrayerData();
    expect(`${nextPrayerAr} ${nextPrayerTime} ${countdown}`).toBe(expected);
  });

  // In March Istanbul is two hours ahead of Amsterdam. At 15:30 on the phone it is 17:30 there, so
  // asr at 17:20 is over and maghrib at 20:45 is 3h 15m away.
  test("goes by the clock of the place, wherever the phone is", async () => {
    const istanbul = { ...ROTTERDAM, city: "Istanbul", tz: "Europe/Istanbul" };
    await setItem(PRAYER_LOCATION_KEY, JSON.stringify(istanbul));
    setClock("15:30");
    expect(await getWidgetPrayerData()).toMatchObject({ nextPrayer: "maghrib", countdown: "In 3h 15m" });
  });
});

// The cached fajr of 05:10 moves with the clock, but the real wait stays the same. In March 23:00
// to 06:10 looks like 7h 10m, less the hour that is skipped; in October 23:00 to 04:10 looks like
// 5h 10m, plus the hour that comes twice. Both give 6h 10m.
test.each([
  ["an hour later once summer time has begun", "2026-03-28", "Fajr 06:10 In 6h 10m"],
  ["an hour earlier once it has ended", "2026-10-24", "Fajr 04:10 In 6h 10m"],
])("on the eve of a clock change tomorrow's fajr is %s", async (_when, day, expected) => {
  setClock("23:00", day);
  const { nextPrayerAr, countdown, prayers } = await getWidgetPrayerData();
  expect(`${nextPrayerAr} ${prayers[0].time} ${countdown}`).toBe(expected);
});

// The clock starts 40 seconds past the minute on purpose: adding 3h 15m to it would give 17:20:40,
// while the drawing is due at 17:20 sharp.
test("the phone asks for new drawings when the next prayer begins", async () => {
  jest.setSystemTime(new Date("2026-03-05T14:05:40"));
  await sendWidgetEvent("PrayerWidget", "WIDGET_RESIZED");
  expect(homeScreen.asksAt).toEqual(new Date("2026-03-05T17:20"));
});

describe("the adhkar of the moment", () => {
  // Expects two digits for the hour, as the minutes are cut off at a fixed place: "04:30" becomes
  // 270.
  const minutes = (clock: string) => Number(clock.slice(0, 2)) * 60 + Number(clock.slice(3));

  // The clocks lie on both sides of each boundary. Morning runs from 04:30, half an hour before
  // fajr, up to but not including 07:15, half an hour after sunrise. The time after dhuhr has
  // ended by 14:00, and asr gives way to the evening at 17:40. After isha the general adhkar start
  // at 23:30, and those for sleep at midnight.
  test.each([
    ["04:30 07:14 07:15", "الصباح الصباح عامة"],
    ["13:45 14:00 17:39 17:40", "بعد_الصلاة عامة بعد_الصلاة المساء"],
    ["21:50 23:29 23:30 00:00 04:29", "المساء بعد_الصلاة عامة النوم النوم"],
  ])("by the prayers at %s", (clocks, expected) => {
    const times = { fajr: "05:00", sunrise: "06:45", dhuhr: "13:30", asr: "17:10", maghrib: "21:15", isha: "23:00" };
    const contexts = clocks.split(" ").map((clock) => getTimeContext(minutes(clock), times));
    expect(contexts.join(" ").replaceAll("أذكار_", "")).toBe(expected);
  });

  // On a white night isha is at 00:18, a smaller number of minutes than noon. Compared as plain
  // numbers, 12:00 would lie long after isha and count as night, so the last line expects the
  // general adhkar.
  test("by the hour alone without prayer times, and no sleep all day on white nights", () => {
    const byHour = ["05:30", "14:59", "15:00", "22:00", "03:59"].map((clock) => getTimeContext(minutes(clock)));
    expect(byHour.join(" ").replaceAll("أذكار_", "")).toBe("الصباح عامة المساء النوم النوم");
    expect(getTimeContext(minutes("12:00"), WHITE_NIGHT)).toBe("أذكار_عامة");
  });
});

// The last call has a height of 0 and leaves out the final argument; the size of 12 comes back
// unchanged. For isWide the two widths surround the limit: 260 by 200 isn't wide yet, 261 by 200
// is.
test("letters follow the widget's smaller side and the user's choice", () => {
  expect([
    getDynamicFontSize(17, "auto", 250, 400, 100),
    getDynamicFontSize(17, "large", 400, 400, 150),
    getDynamicFontSize(18, "small", 100, 300, 80),
    getDynamicFontSize(12, "medium", 300, 0),
  ]).toEqual([21, 41, 11, 12]);
  expect([260, 261].map((width) => isWide({ width, height: 200 }))).toEqual([false, true]);
});

describe("the goal", () => {
  // An empty goal text is replaced by an invitation to open the app, while the child's name is
  // kept. The category is stored in Arabic and comes back in English, since beforeEach has set
  // that language.
  test("shows a missing category in the widget's language, and keeps its progress", async () => {
    await setItem("@widget_daily_goal", JSON.stringify({ text: "", childName: "Yusuf", category: "تربية" }));
    await setItem("@widget_goal_progress", '{"completed":3,"total":16}');
    expect(await getWidgetGoalData()).toEqual({
      goalText: "Open the app to view today's goal",
      childName: "Yusuf",
      category: "education",
      dayName: "Thursday",
      progressText: "3/16 goals completed",
    });
  });
});

describe("what a tap on a widget does", () => {
  // The two taps are sent without waiting for each other. From the first of 11, two steps back go
  // through 11 to 10; if one tap overwrote the other, 11/11 would be shown. The tip goes from the
  // first back to 30/30, so stepping wraps around.
  test("the arrows step through adhkar and tips, and of two quick taps both count", async () => {
    await Promise.all([sendWidgetEvent("DhikrWidget", "PREV_DHIKR"), sendWidgetEvent("DhikrWidget", "PREV_DHIKR")]);
    await sendWidgetEvent("DhikrWidget", "PREV_TIP");
    expect(drawn("DhikrWidget")).toContain("→ | 10/11 | ← | ↻ | → | 30/30 | ←");
  });

  // Both changes read and write the same record at once, the tap setting prayerShowAll and the
  // callback prayerShowCountdown. Each has to build on the other's result, or one of the two would
  // be back at its old value.
  test("a change of the settings at the same moment isn't lost", async () => {
    await Promise.all([
      sendWidgetEvent("PrayerWidget", "TOGGLE_PRAYER_VIEW"),
      changeWidgetSettings((settings) => ({
        ...settings,
        content: { ...settings.content, prayerShowCountdown: false },
      })),
    ]);
    expect((await widgetSettings.load()).content).toMatchObject({ prayerShowAll: false, prayerShowCountdown: false });
    // Draws again after both changes are stored, so the words checked next come from the complete
    // settings: the card with the next prayer, without a countdown.
    await sendWidgetEvent("PrayerWidget", "WIDGET_RESIZED");
    expect(drawn("PrayerWidget")).toBe("↻ | Next prayer | Asr | 17:20 | → | ←");
  });

  // The stored null takes the place of a list of sections, which makes the drawing fail. The
  // widget then shows a card with a message instead of staying empty.
  test("what can't be drawn is a card, and a tap on it opens the app", async () => {
    await setItem(widgetSettings.key, '{"content":{"combinedSections":null}}');
    await sendWidgetEvent("CombinedWidget", "WIDGET_UPDATE");
    expect(drawn("CombinedWidget")).toBe("Open the app to update data");
    expect(homeScreen.shown.get("CombinedWidget")?.action).toBe("OPEN_APP");
  });

  test("a deleted widget and one of another name draw nothing", async () => {
    await sendWidgetEvent("PrayerWidget", "WIDGET_DELETED");
    await sendWidgetEvent("ClockWidget", "WIDGET_UPDATE");
    expect(homeScreen.shown.size).toBe(0);
  });
});

// The cache still holds dhuhr at 13:40 from March. Seeing 13:44 proves that the times were
// calculated anew for the place and the day, and 12:00 to 13:44 is the 1h 44m shown.
test("with the app closed for days the next update has today's times and date", async () => {
  await setItem(PRAYER_LOCATION_KEY, JSON.stringify(ROTTERDAM));
  setClock("12:00", "2026-06-21");
  await sendWidgetEvent("HijriWidget", "WIDGET_UPDATE");
  expect(drawn("HijriWidget")).toContain("In 1h 44m | Dhuhr 13:44 | Sunday | 5 Muharram 1448 | 21 June 2026");
});

// 320 by 150 is wide, so the Hijri widget is a row. 200 by 300 isn't, and the stacked goal passes
// no row option, hence undefined. The colour is set for hijri alone, so the goal keeps the general
// white.
test("the app's own drawings fit the size that each widget has, and only one widget takes its own colour", async () => {
  homeScreen.placed = [
    { name: "HijriWidget", width: 320, height: 150 },
    { name: "GoalWidget", width: 200, height: 300 },
  ];
  const backgroundColor = "#1A237E";
  await changeWidgetSettings((settings) => ({
    ...settings,
    appearanceByType: { hijri: { ...DEFAULT_APPEARANCE, backgroundColor } },
  }));
  await refreshAllWidgets();
  const { HijriWidget, GoalWidget } = Object.fromEntries(homeScreen.shown);
  expect([HijriWidget.row, HijriWidget.background]).toEqual([true, backgroundColor]);
  expect([GoalWidget.row, GoalWidget.background]).toEqual([undefined, "#FFFFFF"]);
});

describe("in the background", () => {
  // Registering twice must leave one task with the latest interval, not two that run side by side.
  test("the chosen interval replaces the former one and is kept", async () => {
    await registerWidgetBackgroundTask();
    await registerWidgetBackgroundTask(120);
    expect([...scheduler.registered]).toEqual([["WIDGET_BACKGROUND_UPDATE", 120]]);
    expect(await getWidgetBackgroundStatus()).toEqual({ isRegistered: true, intervalMinutes: 120 });
  });

  // With the setting off, the cached March times must survive although a place is stored that
  // would give others. Removing the record brings back the defaults, under which the same call
  // does its work; the Hijri date, absent until then, shows that it ran.
  test("a call to prayer changes nothing once the user has switched that off", async () => {
    await setItem(PRAYER_LOCATION_KEY, JSON.stringify(ROTTERDAM));
    await setItem(widgetSettings.key, '{"timing":{"updateOnAdhan":false}}');
    await refreshWidgetsOnAdhan();
    expect(JSON.parse((await getItem("@cached_prayer_times"))!)).toEqual(MARCH);
    await removeItem(widgetSettings.key);
    await refreshWidgetsOnAdhan();
    expect(await getItem("@hijri_date_cache")).toBe("16 Ramadan 1447");
  });
});

// Fields that the record lacks are filled from the defaults, also within the appearance of a
// single widget. The entry for calendar doesn't come through, and the chosen list of sections
// stays as it was instead of being merged with the default one.
test("an earlier record of the settings is completed", () => {
  const parsed = widgetSettings.parse(
    '{"appearance":{"fontSize":"medium"},"appearanceByType":{"hijri":{"backgroundColor":"#1A237E"},"calendar":{}},"content":{"combinedSections":["dhikr"]}}',
  );
  expect(parsed.appearance).toEqual(DEFAULT_APPEARANCE);
  expect(parsed.appearanceByType).toEqual({ hijri: { ...DEFAULT_APPEARANCE, backgroundColor: "#1A237E" } });
  expect(parsed.content.combinedSections).toEqual(["dhikr"]);
});
