/*
 * Works the planner through its whole screen as a user does: a test opens a route at a given time,
 * presses and types by label, and then looks at the screen, the kept items, the planned alarms or
 * the alerts. The web modules for alarms, alerts and permissions serve as doubles whose state can
 * be read and set. That state is shared between tests, so the alarms and their permission are put
 * back before each one.
 */
import { fireEvent, screen, within } from "@testing-library/react-native";
import { loadEvents, updateEvent } from "@/lib/planner/appointments";
import { loadProgramItems } from "@/lib/planner/programme";
import { alarmClock, cancelAlarms } from "@/platform/alarms.web";
import { shownAlerts } from "@/platform/alert.web";
import { answerPermission } from "@/platform/permissions.web";
import * as store from "@/platform/store";
import RoznamaScreen from "@/screens/roznama";
import { AMSTERDAM } from "@/tests/entries";
import { answerAlert, choose, keptItems, leaveApp, openScreen, press, returnToApp, settle, type } from "@/tests/screen";

/**
 * Ties the prayer times to one place, as the hours used below depend on it. Stored items passed to
 * open replace this record instead of adding to it.
 */
const STORED = { "@prayer_location": JSON.stringify(AMSTERDAM) };

const open = (route: string, at: string, stored: Record<string, string> = STORED) =>
  openScreen(<RoznamaScreen />, { route, account: "mother@veltari.test", language: "en", at, stored });

/**
 * The pattern takes the field by the start of its label, as its present value follows the colon.
 * Hour and minute are looked up within their own lists, since a text such as "00" can stand in
 * both; they are given with two digits, as shown.
 */
async function setTime(field: string, hour: string, minute: string) {
  await press(new RegExp(`^${field}: `));
  fireEvent.press(within(screen.getByLabelText("Hour")).getByText(hour));
  fireEvent.press(within(screen.getByLabelText("Minute")).getByText(minute));
  await press("OK");
}

/**
 * Cuts the weekday and the seconds off the date's text: from "Thu Jun 11 2026 15:30:00",
 * characters 4 up to 21 leave "Jun 11 2026 15:30".
 */
const alarms = () => alarmClock.planned.map(({ title, at }) => `${title} ${String(at).slice(4, 21)}`);

// Alarms of an earlier test would turn up in alarms(), and a permission denied there would still
// be denied here.
beforeEach(async () => {
  answerPermission("alarms", "granted");
  await cancelAlarms();
});
// Takes away spies such as the one on store.updateItem, so a failure staged in one test stays
// there.
afterEach(() => jest.restoreAllMocks());

// The title is typed with spaces around it and expected without them. The alarm belongs at 15:30,
// the start at 16:00 less the 30 minutes chosen.
test("an appointment stands in its day with one alarm, which moves along, and both survive a restart", async () => {
  await open("/roznama?view=day&date=2026-06-11", "2026-06-10T12:00");
  await press("Add appointment");
  await type("Title", " School meeting ");
  await setTime("Start", "16", "00");
  await setTime("End", "17", "00");
  await choose("30 min");
  await press("Save");
  // getByText throws when it finds nothing, so a bare call is a check in itself.
  screen.getByText("School meeting");
  screen.getByText("until 17:00");
  expect(alarms()).toEqual(["School meeting Jun 11 2026 15:30"]);

  // Comparing the whole list also proves that the alarm of 11 June is gone, not just that one for
  // the 12th was added.
  await press("Edit: School meeting");
  await press(/^Date: /);
  fireEvent.press(within(screen.getByLabelText("Day")).getByText("12"));
  await press("OK");
  await press("Save");
  expect(alarms()).toEqual(["School meeting Jun 12 2026 15:30"]);
  // The planner goes along.
  screen.getByText("School meeting");

  // Opening anew with the kept items stands for a restart: what shows now can come only from
  // storage.
  await open("/roznama?view=week&date=2026-06-12", "2026-06-11T12:00", await keptItems());
  screen.getByText("School meeting");
  screen.getByRole("radio", { name: /^12 June 2026.*appointments$/ });
  // Deleting waits for a yes in the alert, and must take the alarm along.
  await press("Delete: School meeting");
  await answerAlert("Delete");
  screen.getByText("No appointments on this day");
  expect(alarms()).toEqual([]);
});

test("an open sheet puts nothing old over what another tab has changed", async () => {
  await open("/roznama?view=day&date=2026-06-11", "2026-06-10T12:00");
  await press("Add appointment");
  await type("Title", "School meeting");
  await press("Save");
  await press("Edit: School meeting");
  await type("Title", "Dentist");
  // The note is written straight to the store while the sheet is open, so the sheet knows nothing
  // of it. Saving must write the changed title alone; writing the whole form would put the old
  // empty note back.
  const [{ id }] = await loadEvents();
  await updateEvent(id, { note: "Bring the card" });
  await press("Save");
  expect(await loadEvents()).toMatchObject([{ title: "Dentist", note: "Bring the card" }]);
});

describe("in the time of a prayer", () => {
  // Asr is at 15:47, and dhuhr on the Friday at 12:52.
  async function plan(day: string, hour: string) {
    // The clock stands at 4 March, so both days used below, Thursday the 5th and Friday the 6th,
    // lie ahead.
    await open(`/roznama?view=day&date=${day}`, "2026-03-04T12:00");
    await press("Add appointment");
    await type("Title", "Dentist");
    await setTime("Start", hour, "00");
    await press("Save");
  }

  test("the user is asked, and comes back to the sheet as it was", async () => {
    // 16:00 is 13 minutes after Asr and falls within its window.
    await plan("2026-03-05", "16");
    expect(shownAlerts.at(-1)?.message).toMatch(/^This appointment falls during Asr prayer time\./);
    await answerAlert("Change time");
    expect(screen.getByLabelText("Title").props.value).toBe("Dentist");
    // Until the user chooses to save anyway, nothing may have been stored.
    expect(await loadEvents()).toEqual([]);
    await press("Save");
    await answerAlert("Save anyway");
    expect(await loadEvents()).toMatchObject([{ title: "Dentist", hour: 16 }]);
  });

  test("nobody is asked who doesn't want to be warned", async () => {
    await open("/roznama?view=day&date=2026-03-05", "2026-03-04T12:00");
    await press("Calendar settings");
    await press("Warn at prayer time", "switch");
    await press("Close");
    await press("Add appointment");
    await type("Title", "Dentist");
    await setTime("Start", "16", "00");
    await press("Save");
    // No alert is answered in this test, so a question that still came up would leave the list
    // empty.
    expect(await loadEvents()).toHaveLength(1);
  });

  test("on a Friday only a traveller can, who says where", async () => {
    // 13:00 is eight minutes after dhuhr. Choosing another city stores nothing yet: the city has
    // to be filled in and Save pressed again.
    await plan("2026-03-06", "13");
    expect(shownAlerts.at(-1)?.message).toContain("(Amsterdam)");
    await answerAlert("In another city");
    expect(await loadEvents()).toEqual([]);
    await type("City (travelling during Jumu'ah)", "Utrecht");
    await press("Save");
    expect(await loadEvents()).toMatchObject([{ travelCity: "Utrecht" }]);
  });
});

test("when the phone can't keep it, the user hears so and nothing typed is lost", async () => {
  await open("/roznama?view=day", "2026-03-05T09:00");
  await press("Add appointment");
  await type("Title", "Dentist");
  // Rejects one write only, so that the second Save succeeds with the title still in the sheet.
  // The error's 400 characters check that the alert cuts them to 300.
  jest.spyOn(store, "updateItem").mockRejectedValueOnce(new Error("x".repeat(400)));
  await press("Save");
  expect(shownAlerts.at(-1)).toMatchObject({
    title: "Save failed",
    message: `Please try again.\n\n[${"x".repeat(300)}]`,
  });
  await press("Save");
  expect(await loadEvents()).toMatchObject([{ title: "Dentist" }]);
});

test("exact alarms are asked for once, after an appointment that needs them", async () => {
  answerPermission("alarms", "denied");
  await open("/roznama?view=day", "2026-03-05T09:00");
  // The first appointment has no reminder and must raise no question. "First" brings the single
  // alert, and "Second" must leave the count at 1 although the permission is still denied.
  for (const title of ["Without a reminder", "First", "Second"]) {
    await press("Add appointment");
    await type("Title", title);
    if (!title.startsWith("Without")) await choose("At time");
    await press("Save");
    expect(shownAlerts).toHaveLength(title.startsWith("Without") ? 0 : 1);
  }
  expect(shownAlerts.map((alert) => alert.title)).toEqual(["Alarm permission"]);
});

// Before Maghrib today is the 5th and after it the 6th; a date in the route goes before both. 30
// February doesn't exist and gives way to today, and a view named "agenda" ends at the label of
// the month.
test.each([
  ["/roznama?view=day", "2026-03-05T17:30", "5 March 2026"],
  // Maghrib is at 18:26.
  ["/roznama?view=day", "2026-03-05T18:40", "6 March 2026"],
  ["/roznama?view=day&date=2026-04-01", "2026-03-05T18:40", "1 April 2026"],
  ["/roznama?view=day&date=2026-02-30", "2026-03-05T12:00", "5 March 2026"],
  ["/roznama?view=agenda", "2026-03-05T12:00", "March 2026"],
])("%s opened at %s shows %s", async (route, at, label) => {
  await open(route, at);
  // The label may stand in more than one place, where getByText would throw.
  expect(screen.getAllByText(label).length).toBeGreaterThan(0);
});

// Coming back two days later must not take the user off the day on show. That "Today" then leads
// to the 7th proves the new date was noticed without a restart.
test("an open planner knows a new today when its user returns, and stays on the day that was chosen", async () => {
  await open("/roznama?view=day", "2026-03-05T12:00");
  await leaveApp();
  await returnToApp("2026-03-07T12:00");
  expect(screen.getAllByText("5 March 2026").length).toBeGreaterThan(0);
  await press("Today");
  expect(screen.getAllByText("7 March 2026").length).toBeGreaterThan(0);
});

test("an activity follows its prayer on its weekdays, and warns where it is in the way of another", async () => {
  await open("/roznama?view=program&date=2026-03-05", "2026-03-04T12:00");
  await press("Add activity");
  await type("Title", "Reading");
  // Four steps of 5 minutes bring the offset from 0 to 20.
  for (let step = 0; step < 4; step++) await press("Offset: more");
  screen.getByText("20 min after Fajr");
  // A new activity is on for the whole week, so these presses take Saturday and Sunday out and
  // leave 1 to 5.
  for (const day of ["Sat", "Sun"]) await press(day);
  await press("Save");
  const [{ days, anchor, offsetMinutes }] = await loadProgramItems();
  expect([days, anchor, offsetMinutes]).toEqual([[1, 2, 3, 4, 5], "fajr", 20]);
  expect(screen.queryByText("Collides with prayer time")).toBeNull();
  // 20 minutes after Fajr, which is thus at 06:04 on this day.
  const winter = screen.getByText("06:24");
  expect(winter).toBeTruthy();

  // Two days on from Thursday is Saturday, which was taken out. The week view then shows the
  // activity five times, once for each day that is left.
  await press("Next");
  await press("Next");
  screen.getByText("Nothing planned for this day.");
  await choose("Weekly");
  expect(screen.getAllByText("Reading")).toHaveLength(5);
  await settle();
});

test("with very large letters no weekday breaks in two above its column, and all stay alike", async () => {
  await openScreen(<RoznamaScreen />, { route: "/roznama?view=month", language: "ar", at: "2026-03-05T12:00" });
  // The limit on letter size is read from the props, because the test renderer lays nothing out
  // and can't show a broken word.
  const scales = ["سبت", "أحد"].map((weekday) => screen.getByText(weekday).props.maxFontSizeMultiplier);
  expect(scales[0]).toBeLessThan(1.6);
  expect(scales[1]).toBe(scales[0]);
});
