import { readPermissionStatuses } from "@/lib/permissions/statuses";
import { askOrOpenSettings } from "@/lib/permissions/use-permissions";
import * as launcher from "@/platform/activity-launcher";
import { startedActivities } from "@/platform/activity-launcher.web";
import { shownAlerts } from "@/platform/alert.web";
import * as phone from "@/platform/permissions";
import { answerPermission } from "@/platform/permissions.web";

const statuses = async () => Object.fromEntries((await readPermissionStatuses()).map(({ id, status }) => [id, status]));

beforeEach(() => {
  for (const right of ["location", "notifications", "motion", "do-not-disturb", "alarms"] as const)
    answerPermission(right, null);
  startedActivities.length = 0;
});
afterEach(() => jest.restoreAllMocks());

describe("reading the states", () => {
  test("both notification rows follow the one permission", async () => {
    answerPermission("notifications", "never");
    expect(await statuses()).toMatchObject({ notifications: "denied", audio_notifications: "denied" });
  });

  test("what the phone can't tell stops no other row", async () => {
    answerPermission("location", "granted");
    for (const facility of ["getPermission", "hasDoNotDisturbAccess", "getAlarmSetting"] as const)
      jest.spyOn(phone, facility).mockRejectedValue(new Error("no such service"));
    expect(await statuses()).toEqual({
      location: "unavailable",
      notifications: "unavailable",
      audio_notifications: "unavailable",
      dnd: "undetermined",
      exact_alarm: "undetermined",
      battery: "undetermined",
      motion: "granted",
    });
  });

  test.each([
    [1, "granted"],
    [0, "denied"],
    [-1, "unavailable"],
  ])("exact alarms: %i is %s", async (setting, status) => {
    jest.spyOn(phone, "getAlarmSetting").mockResolvedValue(setting);
    expect(await statuses()).toMatchObject({ exact_alarm: status });
  });
});

describe("a tap on a permission", () => {
  const press = (answer: string) => shownAlerts.at(-1)!.buttons.find(({ text }) => text === answer)!.onPress!();

  test.each([
    ["Allow", "granted", []],
    ["Don't allow", "denied", ["android.settings.APPLICATION_DETAILS_SETTINGS"]],
  ])("answered with %s", async (answer, status, opened) => {
    const asked = askOrOpenSettings("location", "undetermined");
    press(answer);
    await asked;
    expect(await statuses()).toMatchObject({ location: status });
    expect(startedActivities.map(({ action }) => action)).toEqual(opened);
  });

  test("refused for good: the phone no longer asks, and its settings open", async () => {
    answerPermission("location", "never");
    const before = shownAlerts.length;
    await askOrOpenSettings("location", "denied");
    expect(shownAlerts).toHaveLength(before);
    expect(startedActivities).toMatchObject([{ action: "android.settings.APPLICATION_DETAILS_SETTINGS" }]);
  });

  test("a settings page that the phone lacks gives way to the app's own page", async () => {
    jest.spyOn(launcher, "startActivity").mockRejectedValue(new Error("no activity"));
    const openAppSettings = jest.spyOn(phone, "openAppSettings").mockResolvedValue();
    await askOrOpenSettings("dnd", "denied");
    expect(openAppSettings).toHaveBeenCalled();
  });
});
