/*
 * Checks what goes over the line for queries and mutations, and what counts as an answer. A mocked
 * `fetch` records each request, while the token comes from the real session store.
 */
import { setSessionToken } from "@/lib/session/session-store";
import { callProcedure, queryProcedure } from "./call-procedure";

const server = jest.fn();

beforeEach(async () => {
  global.fetch = server.mockReset();
  // Makes a new Response for each call, since a body can be read only once.
  server.mockImplementation(async () => new Response('{"result":{"data":{"json":4}}}'));
  await setSessionToken("my.token");
});

test("a query's input travels in the address, a change's in the body", async () => {
  const mosques = { lat: 52.1, lon: 4.3, radius_m: 5000, limit: 20 as const };
  expect(await queryProcedure("mosques.nearby", mosques)).toMatchObject({ ok: true, status: 200, output: 4 });
  await queryProcedure("messages.totalUnread", undefined, { withToken: false });
  await callProcedure("profile.updateLanguage", { language: "ar" });
  // Without input, `JSON.stringify` leaves out the undefined `json`, so the body is "{}"; a query
  // leaves out the whole `input` parameter.
  await callProcedure("links.syncWithPartner");

  const requests = server.mock.calls.map(([address, { method, body, headers }]) => [
    method,
    decodeURIComponent(address.split("/api/trpc/")[1]),
    body,
    headers.get("Authorization"),
  ]);
  expect(requests).toEqual([
    ["GET", `mosques.nearby?input=${JSON.stringify({ json: mosques })}`, undefined, "Bearer my.token"],
    ["GET", "messages.totalUnread", undefined, null],
    ["POST", "profile.updateLanguage", '{"json":{"language":"ar"}}', "Bearer my.token"],
    ["POST", "links.syncWithPartner", "{}", "Bearer my.token"],
  ]);
});

test("the sign-in page of a public network is no answer, though it says that all is well", async () => {
  // The status is 200, so only the unparseable body can make the call fail.
  server.mockImplementation(async () => new Response("<html>Welcome</html>"));
  await expect(callProcedure("cycle.disable")).rejects.toThrow();
  await expect(queryProcedure("cycle.getMine")).rejects.toThrow();
});
