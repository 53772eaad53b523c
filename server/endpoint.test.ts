import { z } from "zod";
import { signedInEndpoint } from "./endpoint";
import * as groups from "./groups";
import { startServer, stopServers } from "./testing";

afterEach(stopServers);

test("a group's endpoint gets who asks and a checked input, from address and body", async () => {
  const say = signedInEndpoint("POST /api/say/:to", z.object({ to: z.string(), text: z.string() }), (call) => ({
    said: `${call.account.firstName} to ${call.input.to}: ${call.input.text}`,
  }));
  Object.assign(groups.messages, { endpoints: [say] });
  const server = await startServer();
  const Authorization = `Bearer ${await server.signIn("father@veltari.test")}`;

  const answer = await server.post("/api/say/all", { text: "Salaam" }, { Authorization });
  expect(answer).toEqual({ status: 200, body: { said: "Yassin to all: Salaam" } });
  expect(server.controls.received).toEqual([
    { name: "/api/say/:to", input: { text: "Salaam" }, email: "father@veltari.test" },
  ]);
  expect(await server.post("/api/say/all", {}, { Authorization })).toMatchObject({
    status: 400,
    body: { error: expect.stringMatching(/^text: /) },
  });
  expect(await server.post("/api/say/all", {})).toMatchObject({ status: 401 });
});
