/*
 * Runs the silences around the iqamah against a pretend phone whose clock, rights and ringer the
 * tests control. Most plan a week, move the clock and look at the ringer or at what is planned;
 * the others call the action behind a notification directly. The pretend phone is shared state, so
 * it is set back before each test.
 */
import { MINUTE_MS } from "@/constants/time";
import { silencer } from "@/platform/iqamah-alarm.web";
import { phone } from "@/platform/notifications.web";
import { answerPermission } from "@/platform/permissions.web";
import { RINGER_MODES, ringer } from "@/platform/ringer.web";
import { clearEverything } from "./clear";
import {
  handleIqamahSilenceAction,
  iqamahSilencePrefs,
  restorePhoneSound,
  scheduleIqamahSilence,
} from "./iqamah-silence";
import { plannedTimes, startPhone } from "./testing";

// A Wednesday; maghrib is at 16:55, so the phone falls silent at 17:05 for ten minutes.
const BEFORE_MAGHRIB = new Date(2026, 0, 14, 16, 0);
/**
 * The asynchronous form also lets promises settle between timers, which the work started by an
 * alarm needs.
 */
const waitMinutes = (minutes: number) => jest.advanceTimersByTimeAsync(minutes * MINUTE_MS);

beforeEach(async () => {
  await startPhone(BEFORE_MAGHRIB);
  // Both rights are needed for a phone to count as falling silent by itself.
  for (const right of ["do-not-disturb", "alarms"] as const) answerPermission(right, "granted");
  // This object outlives a test, so leftover plans or a kept ringer mode would leak into the next
  // one.
  Object.assign(silencer, { isPresent: true, planned: [], priorMode: null, silentUntil: 0 });
  // Vibrate rather than normal, so that a return to the former mode can be told from simply
  // switching the sound on.
  ringer.mode = RINGER_MODES.vibrate;
});

describe("a phone on vibrate falls silent for maghrib and vibrates again at the planned time", () => {
  // Each case does something at 17:06, in the middle of the silence, that replaces or clears the
  // plans.
  test.each<[string, () => Promise<unknown>]>([
    ["by itself", async () => {}],
    ["after another run", () => scheduleIqamahSilence("nl")],
    [
      "after the feature is switched off",
      async () => {
        await iqamahSilencePrefs.change({ enabled: false });
        await scheduleIqamahSilence("nl");
      },
    ],
    ["after a sign-out", clearEverything],
  ])("%s", async (_how, meanwhile) => {
    await scheduleIqamahSilence("nl");
    // 16:00 and 66 minutes is 17:06, a minute into the silence. The later waits lead to 17:14,
    // just before its end, and 17:16, just after it.
    await waitMinutes(66);
    expect(ringer.mode).toBe(RINGER_MODES.silent);
    await meanwhile();
    await waitMinutes(8);
    expect(ringer.mode).toBe(RINGER_MODES.silent);
    await waitMinutes(2);
    expect(ringer.mode).toBe(RINGER_MODES.vibrate);
  });
});

test("a run during a silence leaves its end announced, and nothing else of today's maghrib", async () => {
  await scheduleIqamahSilence("en");
  await waitMinutes(66);
  await scheduleIqamahSilence("en");
  // This end has a "since" of 17:05, which has passed by 17:06, so the new run leaves it in place.
  expect(plannedTimes("iqamah_restore")[0]).toBe("2026-01-14 17:15");
  // The silence of 17:05 has begun and isn't planned again, so isha's comes first.
  expect(plannedTimes("iqamah_silence")[0]).toBe("2026-01-14 19:02");
  // Today's kept end and six of later days: the second run neither loses it nor doubles it.
  expect(plannedTimes("iqamah_restore", ({ prayer }) => prayer === "maghrib")).toHaveLength(7);
});

test("without the rights to silence the phone nobody is told that it is silent", async () => {
  // One missing right is enough to make the notification invite a tap instead of claiming silence.
  answerPermission("do-not-disturb", "denied");
  await scheduleIqamahSilence("en");
  expect(phone.planned[0]).toMatchObject({ title: "🔇 Maghrib Iqamah", body: expect.stringContaining("Tap to") });
  expect(plannedTimes("iqamah_restore")).toEqual([]);
});

test("Friday's dhuhr is silent for the sermon too, also when dhuhr itself isn't", async () => {
  const { prayers } = await iqamahSilencePrefs.load();
  // With dhuhr off, the one dhuhr left in the week is the Friday's, which has a switch of its own.
  await iqamahSilencePrefs.change({ prayers: { ...prayers, dhuhr: false }, perPrayerDuration: { asr: 20 } });
  await scheduleIqamahSilence("en");
  const silences = phone.planned.filter(({ data }) => data?.type === "iqamah_silence");
  const of = (prayer: string) => silences.filter(({ data }) => data?.prayer === prayer);
  expect(of("dhuhr")).toMatchObject([{ title: "🔇 Phone silenced - Jumu'ah Iqamah", data: { durationMinutes: 45 } }]);
  expect(of("asr")[0].data).toMatchObject({ durationMinutes: 20 });
  // Stored choices without a part for Friday take its switch from dhuhr, and its length from the
  // defaults.
  expect(iqamahSilencePrefs.parse('{"prayers":{"dhuhr":false}}').jumuah).toEqual({
    enabled: false,
    durationMinutes: 45,
  });
});

test("an isha after midnight still silences the phone, under a code of its own", async () => {
  jest.setSystemTime(new Date(2026, 5, 16, 0, 30));
  await scheduleIqamahSilence("en");
  // This isha belongs to the prayer day of 15 June, though it falls on the 16th.
  expect(plannedTimes("iqamah_silence")[0]).toBe("2026-06-16 01:51");
  // The week itself takes the codes 0 to 34, five for each day. Yesterday's isha has position 4
  // and gets 39 - 4 = 35, just behind them.
  expect(silencer.planned[0].requestCode).toBe(35);
  expect(new Set(silencer.planned.map(({ requestCode }) => requestCode)).size).toBe(silencer.planned.length);
});

// Here the app itself has to store the former ringer mode and put it back.
describe("a build without the phone's own alarms", () => {
  beforeEach(() => {
    silencer.isPresent = false;
  });
  const inTenMinutes = () => Date.now() + 10 * MINUTE_MS;

  test("keeps how the phone rang before the first of two silences", async () => {
    await handleIqamahSilenceAction("silence", { until: inTenMinutes() });
    // By now the phone is silent. Were that stored as the former mode, the restore would leave it
    // mute.
    await handleIqamahSilenceAction("silence", { until: inTenMinutes() });
    await handleIqamahSilenceAction("restore");
    expect(ringer.mode).toBe(RINGER_MODES.vibrate);
  });

  test("a sign-out ends the silence, since nothing else would", async () => {
    await handleIqamahSilenceAction("silence", { until: inTenMinutes() });
    await clearEverything();
    expect(ringer.mode).toBe(RINGER_MODES.vibrate);
  });
});

test("a tap on the notification of a silence that is over leaves the phone as it is", async () => {
  // An end in the past makes the action do nothing, so the ringer isn't touched at all.
  await handleIqamahSilenceAction("silence", { until: Date.now() - MINUTE_MS });
  expect(ringer.mode).toBe(RINGER_MODES.vibrate);
});

test("no silence lasts longer than one can be chosen, whatever its notification says", async () => {
  await handleIqamahSilenceAction("silence", { until: Date.UTC(2100, 0) });
  // The length is cut to 120 minutes, so the phone is still silent at 119 and vibrates again by
  // 121.
  await waitMinutes(119);
  expect(ringer.mode).toBe(RINGER_MODES.silent);
  await waitMinutes(2);
  expect(ringer.mode).toBe(RINGER_MODES.vibrate);
});

test("the phone's sound comes back at once, if the app may change it", async () => {
  await handleIqamahSilenceAction("silence", { until: Date.now() + MINUTE_MS });
  expect(await restorePhoneSound()).toBe(true);
  expect(ringer.mode).toBe(RINGER_MODES.normal);
  // Moves past the planned end of the silence: the kept vibrate mode was dropped and must not
  // replace the sound.
  await waitMinutes(2);
  expect(ringer.mode).toBe(RINGER_MODES.normal);
});
