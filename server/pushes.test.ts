import { startServer, stopServers, type TestServer } from "./testing";

let server: TestServer;
beforeEach(async () => {
  server = await startServer();
});
afterEach(stopServers);

test("a message reaches the phone on which its reader is signed in, until they sign out there", async () => {
  const writer = await server.clientFor("former.husband@veltari.test");
  const reader = await (await server.clientFor("former.wife@veltari.test")).auth.me.query();
  const write = (content: string) => writer.links.sendDirectMessage.mutate({ recipientId: reader!.id, content });
  const bodies = () => server.pushesTo("former.wife@veltari.test").map(({ body }) => body);

  await write("before she takes notifications");
  const Authorization = `Bearer ${await server.signIn("former.wife@veltari.test")}`;
  const register = (headers: Record<string, string>) =>
    server.post("/api/trpc/specialist.registerPushToken", { json: { token: "her phone" } }, headers);
  await register({ Authorization });
  await write("hello");
  expect(bodies()).toEqual(["hello"]);
  expect(server.pushesTo("former.wife@veltari.test")[0].data.type).toBe("message");

  await server.post("/api/auth/logout", undefined, { Authorization });
  await write("after her sign-out");
  expect(bodies()).toEqual(["hello"]);

  await register({ Authorization: `Bearer ${await server.signIn("former.wife@veltari.test")}` });
  await register({ Authorization: `Bearer ${await server.signIn("father@veltari.test")}` });
  await write("on a phone that somebody else uses now");
  expect(bodies()).toEqual(["hello"]);
});
