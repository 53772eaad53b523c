/*
 * Tests the settings screen as a user meets it: texts are pressed and typed into, and the results
 * are read from the phone's storage, the planned notifications, the alerts and a local server. One
 * helper opens the screen together with the notification lifecycle and a hidden component for
 * signing in. A restart of the app is imitated by opening the screen again with the same server
 * and the items that were kept. Many tests cut the connection or hold back an answer to check what
 * happens in between.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { SECOND_MS } from "@/constants/time";
import { useAppState } from "@/lib/app-state/app-provider";
import { useAuthContext } from "@/lib/auth/auth-provider";
import { cycleDataOf } from "@/lib/haid/cycle-data";
import { syncHaidNotifications } from "@/lib/haid/cycle-reminders";
import { plannedTimes } from "@/lib/notifications/testing";
import { NotificationLifecycle } from "@/lib/notifier/notification-lifecycle";
import { loadPrayerLocation, PRAYER_LOCATION_KEY } from "@/lib/prayer/place";
import { advance, createQasmState } from "@/lib/qasm/rotation";
import { getDeviceId } from "@/lib/server/device-id";
import { getUserInfo as keptSession, SESSION_TOKEN_KEY, USER_INFO_KEY } from "@/lib/session/session-store";
import { alarmClock } from "@/platform/alarms.web";
import { shownAlerts } from "@/platform/alert.web";
import { clipboard } from "@/platform/clipboard.web";
import { saveDocument, savedDocuments } from "@/platform/files.web";
import { openedLinks } from "@/platform/links.web";
import * as notifications from "@/platform/notifications.web";
import { answerPermission } from "@/platform/permissions.web";
import * as position from "@/platform/position";
import { getSecret } from "@/platform/secure-store";
import * as store from "@/platform/store";
import SettingsScreen from "@/screens/(tabs)/settings";
import { startLocalServer } from "@/server/testing";
import { AMSTERDAM } from "@/tests/entries";
import { answerAlert, keptItems, openScreen, press, settle, stopTimers, type } from "@/tests/screen";

/** Signs somebody in as the login screen does. */
let signIn: (token: string) => Promise<void>;

/**
 * Draws nothing and exists to get at hooks from outside the tree. Each render assigns signIn anew,
 * so it can be called only after openSettings has rendered, and it always uses the latest
 * functions. The record is fetched after the token is accepted, as it depends on who is signed in.
 */
function NextUser() {
  const { completeTokenSignIn } = useAuthContext();
  const { rehydrateFromServer } = useAppState();
  signIn = async (token) => {
    await completeTokenSignIn(token);
    await rehydrateFromServer();
  };
  return null;
}

/**
 * Opens the screen for a test. The options are spread last and replace a default as a whole: a
 * test that passes its own stored items loses Amsterdam as the place unless it adds that itself.
 */
const openSettings = async (options: Parameters<typeof openScreen>[1] = {}) => {
  // Notifications planned by an earlier opening would otherwise be counted along with the new
  // ones.
  await notifications.clearNotifications();
  answerPermission("notifications", "granted");
  const phone = await openScreen(
    <>
      <NotificationLifecycle />
      <SettingsScreen />
      <NextUser />
    </>,
    {
      at: "2026-01-14T12:00",
      route: "/settings",
      language: "en",
      stored: { [PRAYER_LOCATION_KEY]: JSON.stringify(AMSTERDAM) },
      ...options,
    },
  );
  await settle();
  return phone;
};

/** What the secure store of a phone holds whose session the server has forgotten. */
const endedSession = async () => ({
  [SESSION_TOKEN_KEY]: "ended",
  [USER_INFO_KEY]: JSON.stringify(await keptSession()),
});

/**
 * Missing entries are left out rather than passed on as null, so the result can be used as the
 * secrets of a next start.
 */
const keptSecrets = async () => {
  const entries = await Promise.all([SESSION_TOKEN_KEY, USER_INFO_KEY].map(async (key) => [key, await getSecret(key)]));
  return Object.fromEntries(entries.filter(([, text]) => text !== null));
};

const lastAlert = () => shownAlerts.at(-1)?.title;
/**
 * Gives the first planned time for this prayer, or undefined if none is planned.
 */
const maghrib = () => plannedTimes("prayer", ({ prayer }) => prayer === "maghrib")[0];

// Spies on the position, the store and the notifications would otherwise carry over into the next
// test.
beforeEach(() => jest.restoreAllMocks());

describe("the place to pray by", () => {
  test("one chosen from the list counts everywhere at once, for the notifications too", async () => {
    const { record } = await openSettings();
    // Read before the choice, since the last check compares it with the time planned for the new
    // place.
    const atHome = maghrib();
    await press("Prayer Settings");
    await press(/Amsterdam, Nederland/);
    await press(/^Marokko/);
    await press(/^Fes/);
    await settle();
    expect(await loadPrayerLocation()).toEqual({
      country: "Marokko",
      city: "Fes",
      lat: 34.0181,
      lng: -5.0078,
      tz: "Africa/Casablanca",
    });
    // The family's record follows as well, and gpsEnabled is true there although the place was
    // picked by hand.
    expect(record().locationSettings).toMatchObject({ gpsEnabled: true, city: "Fes", latitude: 34.0181 });
    expect(maghrib()).not.toBe(atHome);
  });

  test("a list to choose it from that was left open is closed on the way back", async () => {
    await openSettings();
    await press("Prayer Settings");
    await press(/Amsterdam, Nederland/);
    // Leaves the screen while the list of countries is still open. That the section's button is
    // found afterwards shows that the page, and not the list, is drawn again.
    act(() => router.navigate("/weather"));
    await settle();
    act(() => router.back());
    await settle();
    expect(screen.getByRole("button", { name: "Prayer Settings" })).toBeTruthy();
  });

  // The same field is used twice. The first name isn't recognised, so the place stays Amsterdam
  // and the field stays open; the second is accepted despite its spaces and small letters, and the
  // field closes.
  test("a typed one that no city fits leaves all as it was and says so", async () => {
    await openSettings();
    await press("Location");
    await press("✏️ Enter city manually", "link");
    await type("City", "Leidschendam");
    await press("Save");
    expect(lastAlert()).toBe("City not recognized");
    expect(await loadPrayerLocation()).toEqual(AMSTERDAM);
    await type("City", " den haag ");
    await press("Save");
    // The spaces are gone and the first letter is a capital, but the rest stays as typed: " den
    // haag " becomes "Den haag".
    expect(await loadPrayerLocation()).toMatchObject({ city: "Den haag" });
    expect(screen.queryByLabelText("City")).toBeNull();
    expect(screen.getByText("📍 Den haag, Nederland")).toBeTruthy();
  });

  test.each([
    [
      "switched off",
      /Location services are disabled/,
      () => jest.spyOn(position, "isLocationOn").mockResolvedValue(false),
    ],
    ["refused", /Location access denied/, () => answerPermission("location", "never")],
    [
      "silent",
      /Could not fetch location/,
      () => jest.spyOn(position, "getCurrentPosition").mockRejectedValue(new Error("no satellites")),
    ],
  ])("a location that is %s is told, and the prayer times stay", async (_how, words, happen) => {
    // Everything is first set to work, and happen() then spoils just the one thing that its row is
    // about. Spying again on a function that is already mocked changes the same mock, so the later
    // value wins.
    answerPermission("location", "granted");
    jest.spyOn(position, "isLocationOn").mockResolvedValue(true);
    // With no last position to fall back on, the search has to ask for the current one, which is
    // where the third row fails.
    jest.spyOn(position, "getLastPosition").mockResolvedValue(null);
    happen();
    const { record } = await openSettings();
    // Kept for comparison, because a failed search mustn't pass for an update.
    const { lastUpdated } = record().locationSettings;
    await press("Location");
    await press("📍 Enable GPS");
    expect(screen.getByText(words)).toBeTruthy();
    expect(await loadPrayerLocation()).toEqual(AMSTERDAM);
    expect(record().locationSettings.lastUpdated).toBe(lastUpdated);
  });

  test("one that the phone finds but can't name goes by its coordinates", async () => {
    answerPermission("location", "granted");
    jest.spyOn(position, "isLocationOn").mockResolvedValue(true);
    // A last position is enough here, so no current one has to be mocked. Since naming it fails,
    // the city becomes the coordinates rounded to two decimals: 48.8566 and 2.3522 give "48.86,
    // 2.35". The stored latitude keeps all its decimals.
    jest.spyOn(position, "getLastPosition").mockResolvedValue({ lat: 48.8566, lng: 2.3522 });
    jest.spyOn(position, "namePlace").mockRejectedValue(new Error("offline"));
    // Starts without any place, so what is stored at the end can come only from this search.
    await openSettings({ stored: {} });
    await press("Location");
    await press("📍 Enable GPS");
    expect(await loadPrayerLocation()).toMatchObject({ city: "48.86, 2.35", country: "Unknown", lat: 48.8566 });
  });
});

describe("leaving", () => {
  test("who logs out with changes that can't be sent may stay, or finds and sends them later", async () => {
    const phone = await openSettings();
    const [child] = phone.record().children;
    // From here on nothing reaches the server, so the correction below remains an unsent change
    // that logging out has to ask about.
    phone.offline = true;
    // The added then() makes the promise resolve to undefined, so act gets no value back from its
    // callback.
    await act(() => phone.actions.updateChild(child.id, { name: "Corrected" }).then(() => {}));
    await press("Log out");
    expect(lastAlert()).toBe("Not everything has been sent yet");
    await answerAlert("Stay signed in");
    expect(phone.record().children[0].name).toBe("Corrected");
    await press("Log out");
    await answerAlert("Log out anyway");
    expect(phone.route()).toBe("/login");
    phone.offline = false;
    await act(async () => signIn(await phone.server.signIn("father@veltari.test")));
    await settle();
    // Checked before anything is sent: the change must have outlasted the sign-out on the phone,
    // and fetching the record from the server mustn't have overwritten it.
    expect(phone.record().children[0].name).toBe("Corrected");
    await act(() => phone.actions.sendUnsentChanges().then(() => {}));
    // A separate client reads what the server itself holds, independent of the phone's copy.
    const server = await phone.server.clientFor("father@veltari.test");
    expect((await server.profile.get.query())!.children[0].name).toBe("Corrected");
  });

  test("who can't be signed out, as on a full phone, goes on with the family", async () => {
    const phone = await openSettings();
    // Every write through setItem fails while the button is pressed. The mock is lifted again
    // before the checks.
    const isFull = jest.spyOn(store, "setItem").mockRejectedValue(new Error("The disk is full"));
    await press("Log out");
    isFull.mockRestore();
    expect([lastAlert(), phone.route(), phone.record().children.length]).toEqual(["Could not log out", "/settings", 3]);
  });

  test("cleared data doesn't come back with the next start", async () => {
    const phone = await openSettings();
    await press("Clear all data");
    await answerAlert("Delete");
    await settle();
    expect(phone.route()).toBe("/onboarding");
    // Stands for the next start: the same server and whatever storage kept. If clearing had left
    // either of them untouched, the children would be back.
    const again = await openSettings({ server: phone.server, stored: await keptItems() });
    expect(again.record()).toMatchObject({ children: [], onboardingCompleted: false });
  });

  test("cleared data goes from the server, too, as soon as that can be reached", async () => {
    const account = "mother@veltari.test";
    const server = await startLocalServer({ at: "2026-01-14T11:00" });
    const client = await server.clientFor(account);
    const deviceId = await getDeviceId();
    const talk = { deviceId, consultationType: "general", language: "en", title: "Zaynab" } as const;
    await client.aiChat.saveConversationToDb.mutate({ ...talk, messages: [] });
    // Gives two numbers, the days of the cycle and the conversations on the server, asked anew at
    // each call. They begin at 31 and 1, so the zeros at the end prove a deletion.
    const kept = async () => [
      (await client.cycle.getMine.query()).days?.length ?? 0,
      (await client.aiChat.listConversationsFromDb.query({ deviceId })).length,
    ];
    expect(await kept()).toEqual([31, 1]);

    const phone = await openSettings({ server, account });
    phone.offline = true;
    await press("Clear all data");
    await answerAlert("Delete");
    await settle();
    // Being offline doesn't hold up clearing the phone, but the server still has everything. The
    // next start, with a connection, must finish the work from what storage kept.
    expect([phone.route(), await kept()]).toEqual(["/onboarding", [31, 1]]);
    await openSettings({ server, account, stored: await keptItems() });
    expect(await kept()).toEqual([0, 0]);
  });

  test("no reminder of her cycle outlives its days", async () => {
    const account = "mother@veltari.test";
    const { server } = await openSettings({ account });
    const client = await server.clientFor(account);
    const { id: userId } = (await client.auth.me.query())!;
    const { days, settings } = cycleDataOf(await client.cycle.getMine.query());
    // The reminders are planned here directly from the server's data, so the test doesn't depend
    // on the screen planning them. Both kinds are checked to be there before they are checked to
    // be gone.
    await syncHaidNotifications({ userId, days, settings, language: "en" });
    const planned = () => ["haid_purity_check", "haid_ghusl_reminder"].map((kind) => plannedTimes(kind).length > 0);
    expect(planned()).toEqual([true, true]);
    await press("Clear all data");
    await answerAlert("Delete");
    await settle();
    expect(planned()).toEqual([false, false]);
  });

  // Each row names a button and the storage key at whose first write the phone is taken to die, so
  // that the work is broken off at different stages.
  test.each([
    ["Clear all data", "@calendar_events"],
    ["Clear all data", "tovrendel_app_state_1"],
    ["Delete account", "@account_data_1"],
  ])('"%s" is finished by the next start when the phone dies on the way, at %s', async (button, lastKey) => {
    const server = await startLocalServer({ at: "2026-01-14T11:00" });
    const father = await server.clientFor("father@veltari.test");
    const deviceId = await getDeviceId();
    const talk = { deviceId, consultationType: "general", language: "en", title: "Zaynab" } as const;
    const { dbId } = await father.aiChat.saveConversationToDb.mutate({ ...talk, messages: [] });
    // The phone's index ties its local conversation to the server's dbId. The title carries the
    // name that is searched for at the end.
    const copies = JSON.stringify([{ id: "local_1", dbId, title: "Zaynab", messageCount: 1 }]);
    const stored = { ...LEFT, ai_chat_history_index: copies };
    const phone = await openSettings({ server, stored });

    /** What the phone holds then. What comes of it after that reaches nobody. */
    let left: { stored: Record<string, string>; secrets: Record<string, string> } | undefined;
    // A copy of the real functions, made before they are mocked. Calling them through the module
    // inside the mock would call the mock again without end.
    const working = { ...store };
    const writes = (["setItem", "removeItem", "updateItem"] as const).map((name) => {
      const write = working[name] as (key: string, input: unknown) => Promise<unknown>;
      return jest.spyOn(store, name).mockImplementation((async (key: string, input: unknown) => {
        // Only the first write to this key counts. The picture of storage is taken before that
        // write is carried out, and the connection is cut first, so nothing done later reaches the
        // server.
        if (key === lastKey && !left) {
          phone.offline = true;
          left = { stored: await keptItems(), secrets: await keptSecrets() };
        }
        // The running app still gets its write, so it goes on undisturbed; the picture that
        // matters has already been taken.
        return write(key, input);
      }) as never);
    });
    await press(button);
    await answerAlert("Delete");
    for (const write of writes) write.mockRestore();
    // If the key were never written, there would have been no interruption and the checks below
    // would prove nothing.
    expect(left).toBeTruthy();

    screen.unmount();
    // The picture replaces both the storage and the secrets, as though the phone had stopped at
    // that very write. The first screen is unmounted before this, so that two apps don't run at
    // once.
    await openSettings({ server, ...left });
    await settle();
    expect(JSON.stringify(await keptItems())).not.toMatch(/Zaynab|Ibrahim/);
    // Deleting the account must end the session. Clearing the data keeps the account, so there the
    // server is asked whether the conversations and children are gone.
    if (button === "Delete account") expect(await keptSession()).toBeNull();
    else {
      expect(await father.aiChat.listConversationsFromDb.query({ deviceId })).toEqual([]);
      expect((await father.profile.get.query())?.children).toEqual([]);
    }
  });

  test("no message for whoever has left reaches the phone, however late it can give up its address", async () => {
    const { server } = await openSettings();
    // Lists the push tokens that the server has been sent so far, in order; calls of other names
    // add nothing to it.
    const addresses = () =>
      server.controls.received.flatMap(({ name, input }) =>
        name === "specialist.registerPushToken" ? (input as { token: string }).token : [],
      );
    // Fails once only: the first sign-out can't drop the token, so the phone keeps it. The next
    // user must then get another one, which is why two different tokens are expected.
    jest.spyOn(notifications, "dropPushToken").mockRejectedValueOnce(new Error("offline"));
    await press("Log out");
    expect(addresses()).toEqual([await notifications.getPushToken()]);

    await openSettings({ server, account: "husband@veltari.test", stored: await keptItems() });
    expect(new Set(addresses()).size).toBe(2);
    await press("Log out");
    // After the second sign-out dropping does work, and the token that the phone has now is one
    // the server was never told.
    expect(addresses()).not.toContain(await notifications.getPushToken());
  });

  test("an account is only gone once the server has said so", async () => {
    const phone = await openSettings();
    // Without a connection the deletion must fail and leave all three children in place. The same
    // presses succeed once the connection is back.
    phone.offline = true;
    await press("Delete account");
    await answerAlert("Delete");
    expect(lastAlert()).toBe("Deletion failed");
    expect(phone.record().children).toHaveLength(3);
    phone.offline = false;
    await press("Delete account");
    await answerAlert("Delete");
    await settle();
    expect(phone.route()).toBe("/login");
    await expect(phone.server.signIn("father@veltari.test")).rejects.toThrow("no account");
  });

  test("a husband is asked before his nights go, which only his phone has", async () => {
    const phone = await openSettings({ account: "husband@veltari.test" });
    const { id } = (await keptSession())!;
    // One step is taken in a new rotation, so that there is something to lose. It is stored under
    // the user's id, the key that must be gone at the end.
    const rotation = { ...createQasmState([{ id: 1, name: "Hafsah" }]), undoStack: [] };
    await store.setItem(`@qasm_state_${id}`, JSON.stringify(advance(rotation)));
    await press("Log out");
    expect(lastAlert()).toBe("Your rotation will be deleted");
    await answerAlert("Stay signed in");
    // Staying is tried first: the warning alone mustn't sign anybody out.
    expect(phone.route()).toBe("/settings");
    await press("Log out");
    await answerAlert("Log out anyway");
    expect(phone.route()).toBe("/login");
    expect(await keptItems()).not.toHaveProperty(`@qasm_state_${id}`);
  });

  test("an account that was deleted although no answer came leaves nothing on the phone", async () => {
    // Leaves the app in the state in question. The call is held, the connection is set to lose
    // everything, and only then is the call let go, so the user sees a failure. The connection
    // works again when this returns.
    const lose = async () => {
      const phone = await openSettings();
      const { id } = (await keptSession())!;
      const answer = phone.server.controls.hold("profile.deleteAccount");
      await press("Delete account");
      await answerAlert("Delete");
      phone.loses = "all";
      answer();
      await settle();
      expect(lastAlert()).toBe("Deletion failed");
      phone.loses = "none";
      return { phone, id };
    };
    // Something is left if there is a session or any stored key that ends in the user's id.
    const isThere = async (id: number) =>
      (await keptSession()) !== null || Object.keys(await keptItems()).some((key) => key.endsWith(`_${id}`));

    const { id } = await lose();
    // The first way out: the user simply tries again in the app that is still open.
    await press("Delete account");
    await answerAlert("Delete");
    expect(await isThere(id)).toBe(false);

    // The app is closed, and opened again the next day.
    const { phone } = await lose();
    // Makes sure that the data is still there before the restart, which is the second way out and
    // needs no button. The session comes back with a token that the server doesn't know.
    expect(await isThere(id)).toBe(true);
    await openSettings({ server: phone.server, stored: await keptItems(), secrets: await endedSession() });
    expect(await isThere(id)).toBe(false);
  });

  test("an account that a slow server deletes after all leaves the phone by itself", async () => {
    const { server } = await openSettings();
    // The clock has to stand still from here, so that the test alone decides how much time passes.
    stopTimers();
    const letGo = server.controls.hold("profile.deleteAccount");
    await press("Delete account");
    await answerAlert("Delete");
    // After 21 seconds the app has given up waiting and reported a failure, while the call is
    // still held at the server.
    await act(() => jest.advanceTimersByTimeAsync(21 * SECOND_MS));
    await settle();
    expect(lastAlert()).toBe("Deletion failed");
    // The call goes through only now. The session is still kept right afterwards; within the next
    // 61 seconds the phone must find out without any press.
    letGo();
    await settle();
    expect(await keptSession()).not.toBeNull();
    await act(() => jest.advanceTimersByTimeAsync(61 * SECOND_MS));
    await settle();
    expect(await keptSession()).toBeNull();
  });

  test("a session that merely ended, as by a new password, costs nobody what only the phone has", async () => {
    const { server } = await openSettings();
    // Taken while the first session is still kept. The account itself goes on existing here,
    // unlike in the tests above, so an unknown token mustn't be read as a deleted account.
    const secrets = await endedSession();
    const phone = await openSettings({ server, secrets, stored: { "@chat_notes": "[]" } });
    phone.loses = "changes";
    await press("Delete account");
    await answerAlert("Delete");
    expect(shownAlerts.at(-1)?.message).toMatch("Please sign in again");
    await openSettings({ server, secrets, stored: await keptItems() });
    // The notes were only on this phone and have to outlast both the failed deletion and the
    // restart.
    expect(await keptItems()).toHaveProperty("@chat_notes");
  });

  test("whoever signs in while the server is slow isn't deleted in place of the one who left", async () => {
    const { server } = await openSettings();
    // The deletion gets stuck on the question of who is signed in. Meanwhile that user leaves and
    // another signs in, so the answer arrives in somebody else's session.
    const answer = server.controls.hold("auth.me");
    await press("Delete account");
    await answerAlert("Delete");
    await press("Log out");
    await act(async () => signIn(await server.signIn("husband@veltari.test")));
    answer();
    await settle();
    // Signing in again proves that this account still exists, for a deleted one would be refused.
    await expect(server.signIn("husband@veltari.test")).resolves.toBeTruthy();
  });

  test("what comes late, a deletion or a position, leaves the next one on this phone alone", async () => {
    answerPermission("location", "granted");
    jest.spyOn(position, "isLocationOn").mockResolvedValue(true);
    jest.spyOn(position, "getLastPosition").mockResolvedValue(null);
    // Replaced by the promise's own resolve below, so the test can deliver the position whenever
    // it likes.
    let find = (_place: position.Coordinates) => {};
    jest.spyOn(position, "getCurrentPosition").mockReturnValue(new Promise((resolve) => (find = resolve)));
    const phone = await openSettings();
    const father = (await keptSession())?.id;
    await press("Location");
    await press("📍 Enable GPS");
    // Both the position and the deletion are now pending for the first user, who then signs out.
    const answer = phone.server.controls.hold("profile.deleteAccount");
    await press("Delete account");
    await answerAlert("Delete");
    await press("Log out");
    expect(phone.route()).toBe("/login");

    await act(async () => signIn(await phone.server.signIn("husband@veltari.test")));
    await settle();
    // Noted after the second user's record has arrived and before the late answers come; it must
    // be the same afterwards.
    const { locationSettings } = phone.record();
    find({ lat: 48.8566, lng: 2.3522 });
    answer();
    await settle();
    expect(phone.record()).toMatchObject({ locationSettings, onboardingCompleted: true });
    expect((await keptSession())?.email).toBe("husband@veltari.test");
    // The deletion still has to clear what was stored under the first user's id, although somebody
    // else is signed in by then.
    expect(Object.keys(await keptItems()).filter((key) => key.endsWith(`_${father}`))).toEqual([]);
  });
});

/** What an earlier version left, of which nobody had noted whose it was. */
const LEFT = {
  "@calendar_events":
    '[{"id":"e1","title":"Notary with Zaynab","dateISO":"2026-01-15","hour":10,"minute":0,"reminderMinutesBefore":15}]',
  "@program_items": '[{"id":"p1","title":"Call Zaynab","anchor":"fajr","offsetMinutes":10,"days":[]}]',
  "@chat_notes": '[{"id":"note_1","childId":"sara","childName":"Sara","title":"About Zaynab","content":""}]',
  "@network_contacts": '[{"id":"NP-1","category":"doctors","name":"Zaynab"}]',
  "@family_events": '[{"id":"f1","type":"marriage","dateISO":"2025-12-01","note":"Zaynab"}]',
  "@advisor_action_plans": '[{"id":"plan_1","content":"Talk to Zaynab"}]',
  "@advice_favorites": '[{"id":"2026-01-01_0","title":"Zaynab"}]',
  "@issue_consultation_5": "12",
  ai_chat_conv_local_1: '{"id":"local_1","title":"Zaynab","messages":[{"role":"user","content":"Zaynab"}]}',
};

describe("a phone that several people use", () => {
  // The place is added again because stored items passed in replace the default ones.
  const openFilled = () => openSettings({ stored: { ...LEFT, [PRAYER_LOCATION_KEY]: JSON.stringify(AMSTERDAM) } });
  const alarms = () => alarmClock.planned.map(({ title }) => title);

  test("gives what an earlier version left to its first user, and to nobody who comes after", async () => {
    const { server } = await openFilled();
    // Opens the app on the same phone for another account, with whatever storage holds at that
    // moment.
    const next = async (account: string) => openSettings({ server, account, stored: await keptItems() });
    expect(alarms()).toEqual(["Notary with Zaynab"]);
    await press("Log out");
    expect(alarms()).toEqual([]);

    await next("husband@veltari.test");
    expect(alarms()).toEqual([]);
    // Under their plain names the items would belong to whoever is signed in, so none of those
    // keys may be present for the second user.
    expect(Object.keys(await keptItems()).filter((key) => key in LEFT)).toEqual([]);

    // Without a sign-out in between.
    await next("father@veltari.test");
    expect(alarms()).toEqual(["Notary with Zaynab"]);
    // They come back under the same names and with the same contents, so they were put away rather
    // than deleted.
    expect(await keptItems()).toMatchObject(LEFT);
  });

  test("puts away all of a user whose session has ended when somebody else signs in, until they return", async () => {
    const { server, record, actions } = await openFilled();
    // Noted now to show later that the next user of the phone gets another one.
    const address = await notifications.getPushToken();
    /** In a single `act`, nothing would be drawn before the end. */
    const changeTo = async (account: string) => {
      const signedIn = signIn(await server.signIn(account));
      await settle();
      await signedIn;
      await settle();
    };
    // Saving fails from here, so the correction can't reach the server before the users change.
    server.controls.fail("profile.save", 1000);
    await act(() => actions.updateChild(record().children[0].id, { name: "Corrected" }).then(() => {}));
    await changeTo("husband@veltari.test");
    expect([alarms(), (await notifications.getPushToken()) === address]).toEqual([[], false]);
    expect(Object.keys(await keptItems()).filter((key) => key in LEFT)).toEqual([]);
    expect(record().children.map(({ name }) => name)).not.toContain("Corrected");

    // Saving works again before the first user returns, so the kept change can be sent and then
    // read from the server.
    server.controls.fail("profile.save", 0);
    await changeTo("father@veltari.test");
    expect([alarms(), await keptItems()]).toEqual([["Notary with Zaynab"], expect.objectContaining(LEFT)]);
    await act(() => actions.sendUnsentChanges().then(() => {}));
    const father = await server.clientFor("father@veltari.test");
    expect((await father.profile.get.query())!.children[0].name).toBe("Corrected");
  });

  test("keeps nothing of what is cleared, and rings for none of it", async () => {
    await openFilled();
    // A saved document lies outside the storage items, so it is checked separately below; the name
    // searched for is in its file name.
    await saveDocument("Zaynab_1.docx", "");
    await press("Clear all data");
    await answerAlert("Delete");
    await settle();
    expect(alarms()).toEqual([]);
    expect(JSON.stringify([await keptItems(), ...savedDocuments])).not.toContain("Zaynab");
  });
});

test("the daily advice comes at the chosen hour, and not at all once it is switched off", async () => {
  await openSettings();
  await press("Personal Advice");
  await press("Time: 07:00");
  await press("18:00", "radio");
  await settle();
  // The plan must hold the new hour alone, so the one for 07:00 has been replaced and not added
  // to.
  expect(plannedTimes("daily_advice")).toEqual(["daily 18:00"]);
  await press("Daily advice notification", "switch");
  await settle();
  expect(plannedTimes("daily_advice")).toEqual([]);
});

test("an hour can be cleared to type another one; what is no hour stores nothing", async () => {
  await openSettings();
  await press("Personal Advice");
  // Follows the planned time while the hour is typed. An empty field and "24" leave it at 08:30.
  // "٩x" counts as 9, since the Arabic digit is understood and the letter dropped, and the minutes
  // stay, which gives 09:30.
  const planned = () => plannedTimes("weekly_goals_reminder");
  await type("Hour", "");
  expect(screen.getByLabelText("Hour").props.value).toBe("");
  await type("Hour", "24");
  expect(planned()).toEqual(["daily 08:30"]);
  await type("Hour", "٩x");
  await settle();
  expect(planned()).toEqual(["daily 09:30"]);
  act(() => fireEvent(screen.getByLabelText("Hour"), "blur"));
  // On leaving the field the text is replaced by the hour as it was understood, in Western digits.
  expect(screen.getByLabelText("Hour").props.value).toBe("9");
});

test("a husband asks a further wife until he has four, and ends a marriage after a question", async () => {
  const server = await startLocalServer();
  const other = await server.clientFor("unverified@veltari.test");
  const { publicId } = await other.links.getMyId.query();
  const phone = await openSettings({ server, account: "father@veltari.test" });
  expect(phone.record().parentProfile.partnerName).toBe("Samira Haddad");
  const own = await (await server.clientFor("father@veltari.test")).links.getMyId.query();
  // Typed in small letters, the own code must still be recognised. The refusal appears on the
  // page, so no alert is expected.
  await type("Partner ID", own.publicId!.toLowerCase());
  await press("Link");
  expect(shownAlerts).toEqual([]);
  // The lookup is itself the check, as getByText throws when nothing matches.
  screen.getByText("This is your own code.");
  await type("Partner ID", ` ${publicId} `);
  await press("Link");
  await answerAlert("Yes, send the request");
  expect(screen.getByText(/^Link request sent to/)).toBeTruthy();
  expect(screen.getByRole("button", { name: /^Withdraw the link request/ })).toBeTruthy();
  // The request that was just sent adds no second button, for only confirmed partners get one.
  expect(screen.getAllByRole("button", { name: /^End partnership/ })).toHaveLength(1);
  await press(/^End partnership/);
  await answerAlert("End it");
  expect(screen.queryByRole("button", { name: /^End partnership/ })).toBeNull();
  // Nor does a phone on which he signs in later learn her name.
  await settle();
  const record = await (await server.clientFor("father@veltari.test")).profile.get.query();
  // Both the phone's record and the server's are checked, since a name left on the server would
  // come back with the next sign-in.
  for (const { parentProfile } of [phone.record(), record!]) expect(parentProfile.partnerName).toBe("");
  // Nor does his next wife read what he said of her.
  expect(phone.record().parentProfile.partnerRelationQuality).toBe("");
});

test("who is signed out sees nothing of an account; the code is copied, and the pages open in a known language", async () => {
  await openSettings({ language: "ar" });
  await press(/انقر للنسخ/);
  expect([clipboard.text, shownAlerts.at(-1)?.message]).toEqual(["V0001-19860412", "V0001-19860412"]);
  await press("سياسة الخصوصيّة", "link");
  // With the app in Arabic the page is asked for in English.
  expect(openedLinks.at(-1)).toMatch(/\/privacy\?lang=en$/);
  await openSettings({ account: null });
  // None of the things that belong to an account may be offered. Clearing the data stays, because
  // it also concerns what is on the phone.
  for (const name of ["Log out", "Delete account", /My ID/, "Link"]) {
    expect(screen.queryByRole("button", { name })).toBeNull();
  }
  expect(screen.getByRole("button", { name: "Clear all data" })).toBeTruthy();
});
