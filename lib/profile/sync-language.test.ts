import { LANGUAGE_KEY } from "@/lib/i18n/choices";
import { removeSessionToken, setSessionToken } from "@/lib/session/session-store";
import { removeItem, setItem } from "@/platform/store";
import { syncLanguageToServer } from "./sync-language";

const sent = jest.fn();

beforeEach(async () => {
  global.fetch = sent.mockReset().mockResolvedValue(new Response("{}"));
  await removeSessionToken();
  await removeItem(LANGUAGE_KEY);
});

const reported = () => sent.mock.calls.map(([address, { body }]) => [new URL(address).pathname, JSON.parse(body)]);

test("the server hears the stored language when none is given", async () => {
  await setSessionToken("a.b.c");
  await setItem(LANGUAGE_KEY, "en");
  await syncLanguageToServer();
  await syncLanguageToServer("nl");
  expect(reported()).toEqual([
    ["/api/trpc/profile.updateLanguage", { json: { language: "en" } }],
    ["/api/trpc/profile.updateLanguage", { json: { language: "nl" } }],
  ]);
});

test("nothing is sent without a session, without a language and without a network", async () => {
  await syncLanguageToServer("nl");
  await setSessionToken("a.b.c");
  await syncLanguageToServer();
  expect(reported()).toEqual([]);
  sent.mockRejectedValue(new TypeError("Network request failed"));
  await expect(syncLanguageToServer("nl")).resolves.toBeUndefined();
});
