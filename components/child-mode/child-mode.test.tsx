/*
 * Tests what a child can do and see on a parent's phone or its own: entering with a code, ticking
 * tasks, calling for help, and being spared what is meant for the mother. Each test opens real
 * screens against a local server, acts through labels and buttons, and then looks at the route,
 * the alerts or what the server received. The platform modules for alarms, notifications and
 * permissions are driven by the tests themselves, so they can grant, ring and tap.
 */
import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { PrayerPopupModal } from "@/components/notifications/prayer-popup-modal";
import { toArabicDigits } from "@/lib/i18n/numerals";
import { mayShowNotification, routeAlarmTap } from "@/lib/notifier/listeners";
import { NotificationLifecycle } from "@/lib/notifier/notification-lifecycle";
import { removeSessionToken } from "@/lib/session/session-store";
import { alarmClock, onAlarmTapped, tapAlarm } from "@/platform/alarms.web";
import { shownAlerts } from "@/platform/alert.web";
import { phone as notifications, receiveNotification, showNotificationsIf } from "@/platform/notifications.web";
import { answerPermission } from "@/platform/permissions.web";
import ChildChallengesScreen from "@/screens/child-account/challenges";
import ChildHomeScreen from "@/screens/child-account/home";
import ChildLoginScreen from "@/screens/child-account/login";
import { SAMPLE_ACCESS_CODES } from "@/server/groups/childMode/samples";
import { startLocalServer } from "@/server/testing";
import { answerAlert, openScreen, press, returnToApp, settle, stopTimers, type } from "@/tests/screen";

const account = { account: "husband@veltari.test", language: "nl" } as const;
/**
 * The child's screens read who the child is from the route, so tests that skip the login start
 * here.
 */
const HOME = "/child-account/home?accountId=1&ageGroup=15-17&gender=female";

test("a child enters with its code once a parent has typed over the number that stands there", async () => {
  const phone = await openScreen(<ChildLoginScreen />, { ...account, route: "/child-account/login" });
  await type("ID", "VERKEERD");
  await press("Inloggen");
  expect(shownAlerts.at(-1)?.message).toBe("ID is onjuist. Vraag het aan je ouder.");

  // The spaces around the code must not matter.
  await type("ID", ` ${SAMPLE_ACCESS_CODES.nl} `);
  await press("Inloggen");
  // The number is read from the screen, as it isn't known beforehand.
  const confirmation = screen.getByText(/^\d{4}$/).props.children;
  // The wrong number must differ from the one shown: should that be 1234, then 4321 is typed.
  await type("Voer de code in", confirmation === "1234" ? "4321" : "1234");
  await press("Bevestigen");
  expect(shownAlerts.at(-1)?.message).toBe("Onjuiste code. Probeer opnieuw.");
  // The keyboard of many a parent has these figures alone.
  await type("Voer de code in", toArabicDigits(confirmation));
  await press("Bevestigen");
  expect(phone.route()).toBe("/child-account/home?accountId=1&ageGroup=12-14&gender=female");
});

test("one scanned code is asked about once, until the child scans anew", async () => {
  answerPermission("camera", "granted");
  const phone = await openScreen(<ChildLoginScreen />, { ...account, route: "/child-account/login" });
  await press(/QR-code scannen/);
  await type("Text of the QR code", "ONBEKEND");
  await press("Scan");
  await press("Scan");
  // A function, so that each call filters what the server has received by then.
  const asked = () => phone.server.controls.received.filter(({ name }) => name === "childAccount.login");
  // Two presses with the same text amount to one request, as a camera keeps seeing the code it is
  // held before.
  expect(asked()).toHaveLength(1);
  await press("Opnieuw scannen", "link");
  await press("Scan");
  expect(asked()).toHaveLength(2);
});

test("a child who has grown since, or was called a girl by mistake, gets what belongs to it now", async () => {
  // The server starts in 2026 and the phone is opened four years later, so the child's age has to
  // be worked out at login.
  const server = await startLocalServer({ at: "2026-03-05T12:00" });
  const father = await server.clientFor(account.account);
  const profileData = (await father.profile.get.query())!;
  // The value is the Dutch word in which the profile keeps the gender; the route below carries
  // "male".
  const children = profileData.children.map((child) => ({ ...child, gender: "jongen" as const }));
  await father.profile.save.mutate({ profileData: { ...profileData, children } });
  const phone = await openScreen(<ChildLoginScreen />, { ...account, server, at: "2030-03-05T12:00" });
  await type("ID", SAMPLE_ACCESS_CODES.nl);
  await press("Inloggen");
  await type("Voer de code in", screen.getByText(/^\d{4}$/).props.children);
  await press("Bevestigen");
  // The code that gave 12-14 and female in the first test now gives 18+ and male. The plus is
  // encoded, since a bare one in a query is read as a space.
  expect(phone.route()).toContain(`ageGroup=${encodeURIComponent("18+")}&gender=male`);
});

test("nothing that arrives for a mother comes up over her child's screen", async () => {
  answerPermission("notifications", "granted");
  // Puts the app's own filter in place, so that the test covers its decision and not a default.
  showNotificationsIf(mayShowNotification);
  const screens = (
    <>
      <NotificationLifecycle />
      <ChildHomeScreen />
      <PrayerPopupModal />
    </>
  );
  // Opens the screens anew at a route, lets one prayer notification come in, and tells whether it
  // was listed and whether the popup's text is on the screen.
  const arrive = async (route: string) => {
    await openScreen(screens, { account: "first.wife@veltari.test", language: "nl", route });
    await receiveNotification({ id: "1", title: "Dhuhr", body: "", data: { type: "prayer" } });
    await settle();
    const isListed = notifications.shown.some(({ title }) => title === "Dhuhr");
    return [isListed, screen.queryByText("Ik heb menstruatie") !== null];
  };
  expect(await arrive(HOME)).toEqual([false, false]);
  // The counterpart: the same notification does come through outside the child's screens, so the
  // two times false above aren't due to a notification that never arrived.
  expect(await arrive("/")).toEqual([true, true]);
});

test("a mother's appointment rings without saying to her child what it is for, and opens once she is back", async () => {
  answerPermission("notifications", "granted");
  onAlarmTapped(routeAlarmTap);
  // A date far ahead keeps the appointment in the future, and with 0 minutes before, the reminder
  // falls on the appointment itself.
  const event = { id: "1", title: "Notary", dateISO: "2099-03-06", hour: 10, minute: 0, reminderMinutesBefore: 0 };
  const phone = await openScreen(
    <>
      <NotificationLifecycle />
      <ChildHomeScreen />
    </>,
    {
      account: "first.wife@veltari.test",
      language: "en",
      route: HOME,
      stored: { "@calendar_events": JSON.stringify([event]) },
    },
  );
  // While the child has the phone, the alarm is planned with a general title and no body, so
  // "Notary" doesn't appear.
  expect(alarmClock.planned).toMatchObject([{ title: "Reminder for your appointment", body: "" }]);

  stopTimers();
  await tapAlarm(alarmClock.planned[0]);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // The tap opens nothing yet: the child stays where it was.
  expect(phone.route()).toBe(HOME);
  // The app's frame outlasts the child's screens; here it stands among them.
  act(() => router.push("/"));
  await settle();
  // The tap was kept, and opens the day of the appointment once the route has left the child's
  // screens.
  expect(phone.route()).toBe("/roznama?date=2099-03-06");
  // The alarm has been planned again, now with the appointment's own title.
  expect(alarmClock.planned).toMatchObject([{ title: "Notary", body: "Reminder for your appointment" }]);

  // One that rang before her child gets the phone again says what it was for.
  notifications.shown = [
    { id: "7", title: "Gynaecologist", body: "", data: alarmClock.planned[0].data ?? null, date: new Date() },
  ];
  act(() => router.push(HOME));
  await settle();
  // Going to the child's screen takes away the reminder that was still listed with its title.
  expect(notifications.shown).toEqual([]);

  // A tap that is waiting must not outlive the session: after signing out, the route stays at the
  // login.
  await tapAlarm(alarmClock.planned[0]);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await removeSessionToken();
  act(() => router.push("/login"));
  await settle();
  expect(phone.route()).toBe("/login");
});

test("what a child ticked yesterday is open again today, on a screen that stayed open", async () => {
  const ticked = () => screen.queryAllByRole("checkbox", { checked: true }).length;
  // Both screens keep ticks, so both go through the same evening and morning. `replace` changes
  // the first "home" only, which is the one in the path.
  for (const [element, route] of [
    [<ChildHomeScreen key="home" />, HOME],
    [<ChildChallengesScreen key="challenges" />, HOME.replace("home", "challenges")],
  ] as const) {
    await openScreen(element, { ...account, route, at: "2026-03-05T20:00" });
    await press(/Qur'aan/, "checkbox");
    expect(ticked()).toBe(1);
    // The app comes back the next morning without the screen being opened again, so the ticks must
    // go by the date and not by a fresh mount.
    await returnToApp("2026-03-06T07:00");
    expect(ticked()).toBe(0);
  }
});

test("a call for help whose answer was lost isn't sent twice", async () => {
  const phone = await openScreen(<ChildHomeScreen />, { ...account, route: HOME });
  // Kept so that the replacement below can still reach the local server.
  const send = globalThis.fetch;
  let isLost = false;
  globalThis.fetch = async (address, request) => {
    // The request is carried out first and the error thrown after it, so the server has the
    // message while the phone believes it failed. Only the first send is treated so; the retry
    // gets its answer.
    const answer = await send(address, request);
    if (isLost || !String(address).includes("familyChat.send")) return answer;
    isLost = true;
    throw new TypeError("Network request failed");
  };
  await press(/Ik ben blootgesteld/);
  await answerAlert("Ouders informeren");
  await answerAlert("Opnieuw proberen");
  expect(shownAlerts.at(-1)?.message).toBe("Bericht verzonden naar je ouders");
  // The user asked to try again, yet the server counts one message.
  expect(phone.server.controls.received.filter(({ name }) => name === "familyChat.send")).toHaveLength(1);

  // Another call is another message.
  await press(/Ik ben blootgesteld/);
  await answerAlert("Ouders informeren");
  // Not repeating a message must not swallow a new call with the same words.
  expect(phone.server.controls.received.filter(({ name }) => name === "familyChat.send")).toHaveLength(2);
});

test("a child whose phone no longer reaches its parents reads how that can be mended", async () => {
  const phone = await openScreen(<ChildHomeScreen />, { ...account, route: HOME });
  // A 404 stands for a refusal by the server, unlike a lost connection, so trying again isn't the
  // advice expected here.
  phone.server.controls.fail("familyChat.send", 1, 404);
  await press(/Ik ben blootgesteld/);
  await answerAlert("Ouders informeren");
  expect(shownAlerts.at(-1)?.message).toContain("een koppeling aanvragen met jouw code");
});

test("a call for help reaches the parents' chat, or says that it didn't", async () => {
  const phone = await openScreen(<ChildHomeScreen />, { ...account, route: HOME });
  const parent = await phone.server.clientFor("first.wife@veltari.test");
  const messages = () => parent.familyChat.getMessages.query({ childAccountId: 1, limit: 50 });
  // The chat may already hold messages, so only what comes after this count is looked at.
  const before = (await messages()).length;

  phone.offline = true;
  await press(/Ik ben blootgesteld/);
  await answerAlert("Ouders informeren");
  expect(shownAlerts.at(-1)?.title).toBe("Niet verstuurd");

  phone.offline = false;
  // A public network's sign-in page answers with status 200 and HTML, so a good status alone must
  // not pass for a message that was sent.
  const signInPage = new Response("<html>Free wifi</html>", { status: 200 });
  const network = jest.spyOn(globalThis, "fetch").mockResolvedValue(signInPage);
  await answerAlert("Opnieuw proberen");
  // The question, the first failure and the second. The count shows that the retry gave an alert
  // of its own, as the title is the same both times.
  expect(shownAlerts).toHaveLength(3);
  expect(shownAlerts.at(-1)?.title).toBe("Niet verstuurd");
  network.mockRestore();

  await answerAlert("Opnieuw proberen");
  expect(shownAlerts.at(-1)?.message).toBe("Bericht verzonden naar je ouders");
  // The list must match in length too: after two failures and one success, exactly one message
  // stands in the parents' chat.
  expect((await messages()).slice(before)).toMatchObject([
    { senderType: "child", content: "🆘 Ik ben blootgesteld aan een fitnah" },
  ]);
});
