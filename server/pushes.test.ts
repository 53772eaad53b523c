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

test("a noted day of the cycle is only written over on purpose, and nobody else reads it", async () => {
  const mother = await server.clientFor("mother@veltari.test");
  const noteBlood = { date: "2026-03-05", flow: "blood" } as const;
  await mother.cycle.upsertDay.mutate({ date: "2026-03-05", flow: "dry" });
  await mother.cycle.upsertDay.mutate({ ...noteBlood, ifAbsent: true });
  const dayOf = async () => (await mother.cycle.getMine.query()).days?.find(({ date }) => date === "2026-03-05")?.flow;
  expect(await dayOf()).toBe("dry");
  await mother.cycle.upsertDay.mutate(noteBlood);
  expect(await dayOf()).toBe("blood");
  await expect(mother.cycle.upsertDay.mutate({ ...noteBlood, date: "2026-02-30" })).rejects.toThrow("date");
  expect(await (await server.clientFor("first.wife@veltari.test")).cycle.getMine.query()).toEqual({ enabled: false });
});
