/*
 * Runs the schedulers other than that of the prayer calls against a simulated phone and checks
 * what ends up planned: night prayer and adhkar, faith and upbringing, weekly goals, daily and
 * spouse advice, the check-in, and the days of a period. A test starts the phone at a fixed
 * moment, sets family, account or stored state, runs a scheduler and reads `phone.planned` or
 * `plannedTimes`. Several run a scheduler again on the same phone after a change, so they also
 * show that earlier plans are taken back. The tests on sign-out and sign-in change the account
 * while a run is still going.
 */
import { adviceKey, keep } from "@/lib/advice/kept-advice";
import { loadAppState, saveAppState } from "@/lib/app-state/device-store";
import { anIssue } from "@/lib/app-state/testing";
import type { ChildIssue } from "@/lib/app-state/types";
import { addDays } from "@/lib/calendar/dates";
import { DEFAULT_SETTINGS } from "@/lib/haid/cycle-data";
import { syncHaidNotifications } from "@/lib/haid/cycle-reminders";
import type { Language } from "@/lib/i18n/tx";
import { readExcusedState, writeExcusedState } from "@/lib/prayer/excused-state";
import { PRAYER_LOCATION_KEY } from "@/lib/prayer/place";
import { removeSessionToken } from "@/lib/session/session-store";
import { bringBack } from "@/lib/store/own-data";
import { writeOwnRecord } from "@/lib/store/own-records";
import {
  scheduleInactivityReminder,
  scheduleWeeklyGoalsNotification,
  scheduleWeeklyReminder,
} from "@/lib/weekly/weekly-reminders";
import { phone } from "@/platform/notifications.web";
import { removeItem, setItem } from "@/platform/store";
import { clearEverything } from "./clear";
import {
  dailyCheckinPrefs,
  scheduleDailyAdviceNotification,
  scheduleDailyCheckinNotification,
  scheduleSpouseAdviceNotification,
} from "./daily-reminders";
import { scheduleImanNotifications } from "./faith-reminders";
import { checkNightAppOpen, scheduleIslamicReminders } from "./islamic-reminders";
import { HAID_NOTIFICATION_TYPES } from "./kinds";
import { liveAs, plannedTimes, signInAs, startPhone } from "./testing";
import { unifiedNotifPrefs } from "./unified-prefs";

// A Wednesday in winter.
const AFTERNOON = new Date(2026, 0, 14, 14, 0);

describe("the reminders of adhkar and of the night prayer", () => {
  test("follow the place's prayers for a week", async () => {
    await startPhone(AFTERNOON);
    expect(await scheduleIslamicReminders("nl")).toBe(21);
    expect(plannedTimes("istighfar_reminder")).toEqual(["daily 13:00"]);
    // At two in the afternoon this morning's adhkar are past, so six of the seven mornings remain.
    expect(plannedTimes("morning_adhkar_reminder")).toHaveLength(6);
    // Maghrib at 16:55 and fajr at 6:41: the last third begins 550 minutes after maghrib.
    expect(plannedTimes("qiyam_reminder")[0]).toBe("2026-01-15 02:05");
  });

  test("still come for the night that began yesterday, and only istighfar without a place", async () => {
    await startPhone(new Date(2026, 0, 15, 0, 30));
    await scheduleIslamicReminders("en");
    // Half an hour after midnight the night of the 14th is still running, so its reminder must
    // come from yesterday's evening and match the one above.
    expect(plannedTimes("qiyam_reminder")[0]).toBe("2026-01-15 02:05");
    await removeItem(PRAYER_LOCATION_KEY);
    expect(await scheduleIslamicReminders("en")).toBe(1);
  });
});

test("the invitation to pray at night comes once a night, before fajr", async () => {
  await startPhone(new Date(2026, 0, 14, 23, 30));
  expect(await checkNightAppOpen("en")).toBeNull();
  jest.setSystemTime(new Date(2026, 0, 15, 3, 0));
  expect(await checkNightAppOpen("en")).toMatchObject({ shouldShow: true });
  expect(await checkNightAppOpen("en")).toBeNull();
  jest.setSystemTime(new Date(2026, 0, 16, 7, 0));
  // A new night, so what was shown on the 15th no longer stands in the way; but at seven fajr has
  // begun.
  expect(await checkNightAppOpen("en")).toBeNull();
  // Not on the nights of a woman's excused days, the last one included.
  await writeExcusedState(1, { excused: true, until: "2026-01-16" });
  jest.setSystemTime(new Date(2026, 0, 17, 3, 0));
  // Three o'clock on the 17th belongs to the night of the 16th, the last excused day; the night of
  // the 17th, a day later, is free again.
  expect(await checkNightAppOpen("en")).toBeNull();
  jest.setSystemTime(new Date(2026, 0, 18, 3, 0));
  expect(await checkNightAppOpen("en")).toMatchObject({ shouldShow: true });
});

describe("the reminders of faith and upbringing", () => {
  test("come before dhuhr and after fajr for three days, and otherwise at the phone's time", async () => {
    await startPhone(new Date(2026, 0, 14, 4, 0));
    expect(await scheduleImanNotifications("en")).toBe(13);
    expect(plannedTimes("ikhlas_reminder")[0]).toBe("2026-01-14 12:44");
    // Weekdays count from Sunday as 1, which makes Friday 6.
    expect(plannedTimes("friday_salat_prophet")).toEqual(["weekday 6 10:00"]);
    await unifiedNotifPrefs.change({ masterEnabled: false });
    // Switched off, the scheduler still has to run, for it takes back the thirteen that it planned
    // before.
    expect(await scheduleImanNotifications("en")).toBe(0);
    expect(phone.planned).toEqual([]);
  });

  test("about children or a spouse come to who has them; the du'a for offspring is everybody's", async () => {
    await startPhone(AFTERNOON);
    // Plans for one family with all five schedulers and counts which kinds are there, not how many
    // notifications. The phone isn't emptied between calls, so a kind left from the family before
    // would be counted too.
    const plannedFor = async (...family: Parameters<typeof liveAs>) => {
      await liveAs(...family);
      await scheduleImanNotifications("en");
      await scheduleSpouseAdviceNotification("en");
      await scheduleWeeklyGoalsNotification("en");
      await scheduleWeeklyReminder("en");
      await scheduleInactivityReminder("en");
      const kinds = new Set(phone.planned.map(({ data }) => data?.type));
      const about = (types: string[]) => types.filter((type) => kinds.has(type)).length;
      return {
        children: about([
          "tarbiya_moment_reminder",
          "daily_goal_after_fajr",
          "weekly_goals_reminder",
          "weekly_reminder",
        ]),
        spouse: about(["spouse_moment_reminder", "spouse_advice"]),
        offspring: about(["dua_children_reminder"]),
      };
    };
    const noor = { id: "noor_20180722", name: "Noor", birthDate: "2018-07-22" };
    expect(await plannedFor("weduwnaar", [])).toEqual({ children: 0, spouse: 0, offspring: 1 });
    expect(await plannedFor("gescheiden", [noor])).toEqual({ children: 4, spouse: 0, offspring: 1 });
    // Of a grown child there are no weekly goals.
    expect(await plannedFor("gescheiden", [{ ...noor, birthDate: "2004-07-22" }])).toMatchObject({ children: 1 });
    // Without a marital status nothing about a spouse is planned, until the key that is set below
    // says otherwise.
    expect(await plannedFor("", [])).toEqual({ children: 0, spouse: 0, offspring: 1 });
    // Newly wed, and not asked again yet.
    await setItem("@was_married", "true");
    expect(await plannedFor("", [])).toEqual({ children: 0, spouse: 2, offspring: 1 });
    expect(await plannedFor("getrouwd", [])).toEqual({ children: 0, spouse: 2, offspring: 1 });
    // With a spouse and no children the texts must leave children out. A reminder that isn't
    // planned fails here as well, since `toMatch` refuses undefined.
    for (const type of ["spouse_moment_reminder", "inactivity_reminder"]) {
      expect(phone.planned.find(({ data }) => data?.type === type)?.body).not.toMatch(/children|parenting/);
    }
  });

  test("a supplication comes in Arabic with its meaning, one on Allaah's watching in Arabic alone", async () => {
    await startPhone(AFTERNOON);
    await scheduleImanNotifications("nl");
    const bodyOf = (type: string) => phone.planned.find(({ data }) => data?.type === type)?.body;
    // No small Latin letter may stand before the line break; the Dutch meaning follows it.
    expect(bodyOf("dua_children_reminder")).toMatch(/^[^a-z]+\n(Mijn|Onze) Heer/);
    expect(bodyOf("muraqaba_reminder")).not.toContain("\n");
  });
});

/** What the server advised the first account, in English. */
const advise = async (advice: string) =>
  keep(adviceKey("en"), { state: await loadAppState(1), userId: 1, language: "en", now: new Date() }, { advice });

/**
 * Plans the daily advice anew and gives the text that is then planned. Without advice that may be
 * quoted this is a general invitation to open the app.
 */
async function adviceIn(language: Language) {
  await scheduleDailyAdviceNotification(language);
  return phone.planned.find(({ data }) => data?.type === "daily_advice")?.body;
}

describe("the daily reminders", () => {
  test("the next account on the phone reads nothing of the former one's advice", async () => {
    await startPhone(AFTERNOON);
    await bringBack(1);
    await advise("Listen to your son");
    expect(await adviceIn("en")).toBe("Listen to your son");
    expect(phone.planned[0]).toMatchObject({ at: { hour: 7, minute: 0 } });
    await bringBack(2);
    await signInAs(2);
    // `advise` still writes under account 1, as an answer would that comes in after the switch;
    // the second account must not get to read it.
    await advise("Listen to your daughter");
    expect(await adviceIn("en")).toBe("Open the app to read your personal advice today");
  });

  test("advice is quoted in the user's language, and while the family is as it was", async () => {
    await startPhone(AFTERNOON);
    await advise("Listen to Noor");
    expect(await adviceIn("nl")).toBe("Open de app om je persoonlijk advies van vandaag te lezen");
    expect(await adviceIn("en")).toBe("Listen to Noor");
    await liveAs("getrouwd", []);
    expect(await adviceIn("en")).toBe("Open the app to read your personal advice today");
  });

  test("the newest advice stays after a new note and a week, until somebody whom it may name has gone", async () => {
    await startPhone(AFTERNOON);
    const state = await loadAppState(1);
    // Starts from the state as it was first loaded, so that partner name and issues are all that
    // differs from one call to the next.
    const marriedTo = (partnerName: string, issues: ChildIssue[] = []) =>
      saveAppState({ ...state, parentProfile: { ...state.parentProfile, partnerName }, issues }, 1);
    const evening = async () => {
      await scheduleSpouseAdviceNotification("en");
      return phone.planned.find(({ data }) => data?.type === "spouse_advice")?.body;
    };
    await marriedTo("Samira");
    await advise("Cook with Samira");
    await writeOwnRecord("spouse_advice_en", 1, { tips: ["Ask about her day"], partnerId: 2, timestamp: Date.now() });
    // Ten days later, so the age of the advice alone must not retire it.
    jest.setSystemTime(new Date(2026, 0, 24, 14, 0));
    await marriedTo("Samira", [anIssue("Sleeps badly", "noor_20180722")]);
    expect([await adviceIn("en"), await evening()]).toEqual(["Cook with Samira", "Ask about her day"]);
    // Another partner name does retire it, as the text may name Samira.
    await marriedTo("Maryam");
    expect(await adviceIn("en")).toBe("Open the app to read your personal advice today");
  });

  test("one that is switched off is taken back", async () => {
    await startPhone(AFTERNOON);
    expect(await scheduleDailyCheckinNotification("nl")).toBe(true);
    await dailyCheckinPrefs.change({ enabled: false });
    expect(await scheduleDailyCheckinNotification("nl")).toBe(false);
    expect(phone.planned).toEqual([]);
  });
});

describe("a woman's days", () => {
  // Gives consecutive days of blood that end on 14 January: 2 gives the 13th and 14th, 0 gives no
  // days at all.
  const period = (length: number) =>
    Array.from({ length }, (_, at) => ({
      date: addDays("2026-01-14", at - length + 1),
      flow: "blood" as const,
      ghusl: false,
    }));
  const settings = { ...DEFAULT_SETTINGS, enabled: true, habitLength: 5 };

  test("mornings ask whether she is pure again, for as long as she is excused", async () => {
    await startPhone(AFTERNOON);
    const state = await syncHaidNotifications({ userId: 1, days: period(2), settings, language: "en" });
    // With a habit of five days, a period from the 13th runs through the 17th.
    expect(state).toEqual({ excused: true, until: "2026-01-17" });
    // This morning's eight o'clock has passed, so the questions begin on the 15th.
    expect(plannedTimes(HAID_NOTIFICATION_TYPES.purityCheck)).toEqual(
      ["15", "16", "17"].map((day) => `2026-01-${day} 08:00`),
    );
    expect(plannedTimes(HAID_NOTIFICATION_TYPES.ghuslReminder)).toEqual(["2026-01-18 08:00"]);
    expect(phone.planned.find(({ data }) => data?.type === "haid_purity_check")?.title).toBe("Reminder");
  });

  test("a sign-out in the middle leaves nothing behind", async () => {
    await startPhone(AFTERNOON);
    const run = syncHaidNotifications({ userId: 1, days: period(2), settings, language: "en" });
    // Lets the run go on step by step until the first morning is planned, so that the sign-out
    // falls in its middle.
    while (plannedTimes(HAID_NOTIFICATION_TYPES.purityCheck).length === 0) await null;
    await removeSessionToken();
    // Both are awaited before the check, or something that the run plans after the clearing would
    // go unseen.
    await Promise.all([run, clearEverything()]);
    expect(phone.planned).toEqual([]);
  });

  test("somebody else who signs in meanwhile gets none of it", async () => {
    await startPhone(AFTERNOON);
    const run = syncHaidNotifications({ userId: 1, days: period(2), settings, language: "en" });
    // The run for account 1 has been started but not awaited, so the account changes underneath
    // it.
    await signInAs(2);
    await run;
    expect([await readExcusedState(1), plannedTimes(HAID_NOTIFICATION_TYPES.purityCheck)]).toEqual([
      { excused: false },
      [],
    ]);
  });

  test("of calls made together the newest counts for all, and pure days end what the others said", async () => {
    await startPhone(AFTERNOON);
    const sync = (length: number) =>
      syncHaidNotifications({ userId: 1, days: period(length), settings, language: "en" });
    // The last call has no days of blood, and its answer is the one that the earlier two get as
    // well.
    expect(await Promise.all([sync(1), sync(2), sync(0)])).toEqual(Array(3).fill({ excused: false }));
    expect(await readExcusedState(1)).toEqual({ excused: false });
    expect(plannedTimes(HAID_NOTIFICATION_TYPES.purityCheck)).toEqual([]);
  });
});
