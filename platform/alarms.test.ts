import { NOTIFICATION_ICON } from "expo-notifications/plugin/build/withNotificationsAndroid";
import notifyKit, { AlarmType } from "react-native-notify-kit";

jest.mock("react-native-notify-kit", () => jest.requireActual("react-native-notify-kit/jest-mock"));

// The phone's own module, not the browser's twin.
const { planAlarm } = jest.requireActual<typeof import("./alarms")>("./alarms");

test("a phone that refuses an alarm like its clock's gets another kind of the same alarm", async () => {
  const create = jest.mocked(notifyKit.createTriggerNotification);
  create.mockRejectedValueOnce(new Error("Refused")).mockResolvedValueOnce("cal_alarm_1");
  const at = new Date(Date.now() + 60_000);
  expect(await planAlarm({ id: "cal_alarm_1", title: "Dentist", body: "", channel: "c", at })).toBe("cal_alarm_1");
  expect(create.mock.calls.map(([{ id }, trigger]) => [id, trigger])).toEqual(
    [AlarmType.SET_ALARM_CLOCK, AlarmType.SET_EXACT_AND_ALLOW_WHILE_IDLE].map((type) => [
      "cal_alarm_1",
      expect.objectContaining({ timestamp: at.getTime(), alarmManager: { type } }),
    ]),
  );
});

test("the status bar shows the app's sign, not a solid blob", async () => {
  const display = jest.mocked(notifyKit.displayNotification);
  await planAlarm({ title: "Dentist", body: "", channel: "c", at: "now" });
  expect(display.mock.lastCall?.[0].android?.smallIcon).toBe(NOTIFICATION_ICON);
});
