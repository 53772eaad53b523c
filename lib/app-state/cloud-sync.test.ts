import { authedFetch } from "@/lib/server/requests";
import { markLogoutPending, setSessionToken } from "@/lib/session/session-store";
import { getItem, removeItem, setItem } from "@/platform/store";
import { autoSyncWithPartner, syncFromServer, syncRefusedMessage, syncToServer } from "./cloud-sync";
import { addSyncReport, SYNC_REPORTS_KEY } from "./sync-reports";
import { aFamily } from "./testing";
import { defaultLocationSettings } from "./types";

jest.mock("@/lib/server/requests", () => ({ authedFetch: jest.fn() }));
const fetchMock = jest.mocked(authedFetch);

const answer = (body: unknown, status = 200) =>
  fetchMock.mockResolvedValueOnce(new Response(typeof body === "string" ? body : JSON.stringify(body), { status }));
const output = (json: unknown) => ({ result: { data: { json } } });

beforeEach(async () => {
  fetchMock.mockReset();
  await setSessionToken("token");
});

test("a push carries the family's record, but neither the phone's position nor its permissions", async () => {
  answer(output({ gender: "vrouw" }));
  const location = {
    ...defaultLocationSettings,
    latitude: 52.1,
    longitude: 4.3,
    city: "52.1, -4.30",
    manualCity: "Gouda",
  };
  const onGender = jest.fn();
  const record = { ...aFamily("Adam"), permissionsSetupCompleted: true, locationSettings: location };
  expect(await syncToServer(record, onGender)).toBe(true);
  expect(onGender).toHaveBeenCalledWith("vrouw");

  const [path, options] = fetchMock.mock.calls[0];
  const { permissionsSetupCompleted: _, ...sent } = aFamily("Adam");
  const { latitude: _latitude, longitude: _longitude, ...place } = defaultLocationSettings;
  expect([path, options?.method]).toEqual(["/api/trpc/profile.save", "POST"]);
  expect(JSON.parse(String(options?.body))).toEqual({
    json: { profileData: { ...sent, locationSettings: { ...place, manualCity: "Gouda" } } },
  });
});

test("nothing is sent while a sign-out is under way", async () => {
  await markLogoutPending();
  expect(await syncToServer(aFamily("Adam"))).toBe(false);
  expect(fetchMock).not.toHaveBeenCalled();
  await removeItem("@veltari_logout_pending");
});

test.each<[string, unknown, number, unknown]>([
  ["a server that fails says nothing about the record", "Internal error", 500, "unread"],
  ["nor does the sign-in page of a hotel's network", "<html>Welcome</html>", 200, "unread"],
  ["nor another program's answer", { ok: true }, 200, "unread"],
  ["nor does a proxy that finds no server", "Not Found", 404, "unread"],
  ["an account that never saved has no record", output(null), 200, null],
  ["or the server finds none", { error: { json: { data: { code: "NOT_FOUND" } } } }, 404, null],
  [
    "a record may be unfinished",
    output({ onboardingCompleted: false }),
    200,
    expect.objectContaining({ onboardingCompleted: false }),
  ],
])("%s", async (_why, body, status, expected) => {
  answer(body, status);
  expect(await syncFromServer()).toEqual(expected);
});

test("the server's copy says nothing of what it leaves out, and has the place that only this phone knows", async () => {
  const { children } = aFamily("Adam");
  answer(output({ onboardingCompleted: true, children, locationSettings: { country: "NL" } }));
  const device = { ...defaultLocationSettings, latitude: 52.1, longitude: 4.3, city: "Gouda" };
  expect(await syncFromServer(device)).toEqual({
    onboardingCompleted: true,
    incomplete: [],
    children,
    locationSettings: { ...device, country: "NL" },
  });
});

test.each([
  ["is empty in a finished record", true, []],
  ["says nothing in one that was only begun", false, undefined],
])("a list for which the server answers null %s", async (_what, onboardingCompleted, children) => {
  answer(output({ onboardingCompleted, children: null }));
  expect(await syncFromServer()).toMatchObject({ children });
});

test("a service that refuses what it doesn't know gets the record without that, from then on", async () => {
  const corrected = { ...aFamily("Adem"), clearedAt: 1 };
  corrected.children[0] = { ...corrected.children[0], formerIds: ["adam"], profileNumber: 7 };
  for (const status of [400, 200, 200]) answer(output({}), status);
  expect([await syncToServer(corrected), await syncToServer(corrected)]).toEqual([true, true]);
  const sent = fetchMock.mock.calls.map(([, options]) => JSON.parse(String(options?.body)).json.profileData);
  expect(sent[0]).toMatchObject({ clearedAt: 1, children: corrected.children });
  for (const plain of sent.slice(1)) {
    expect(plain).not.toHaveProperty("clearedAt");
    expect(plain.children).toEqual(aFamily("Adem").children);
  }
  expect(sent).toHaveLength(3);
});

test("a partner sync is refused in words, or fails at the server, which has merged nothing then, or on the way", async () => {
  answer(output({ success: false, message: "No partner linked" }));
  expect(await autoSyncWithPartner()).toEqual({ success: false, message: "No partner linked" });
  answer({ error: { json: { message: "email_not_verified" } } }, 403);
  expect(await autoSyncWithPartner()).toEqual({ success: false, error: new Error("email_not_verified") });
  answer("Bad gateway", 502);
  await expect(autoSyncWithPartner()).rejects.toThrow("502");
});

test("the log of partner syncs begins with the newest, also when it merged nothing", async () => {
  await setItem(SYNC_REPORTS_KEY, JSON.stringify(Array(50).fill({ timestamp: "", total: 1 })));
  await addSyncReport({ children: 2, issues: 1 });
  await addSyncReport(undefined);

  const reports = JSON.parse((await getItem(SYNC_REPORTS_KEY))!);
  expect(reports.map(({ total }: { total: number }) => total).slice(0, 3)).toEqual([0, 3, 1]);
  expect(reports).toHaveLength(50);
});

test.each([
  ["fr", "No data to sync", "Niets om te synchroniseren"],
  ["en", "Something else", "Could not sync"],
  ["ar", undefined, "تعذّرت المزامنة"],
])("a refusal in %s: %s", (language, reason, expected) => {
  expect(syncRefusedMessage(language, reason)).toBe(expected);
});
