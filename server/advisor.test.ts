import type { inferProcedureInput } from "@trpc/server";
import type { AppRouter } from "./router";
import { startServer, stopServers, type TestServer } from "./testing";

let server: TestServer;
beforeEach(async () => {
  server = await startServer();
});
afterEach(stopServers);

const as = (name: string) => server.clientFor(`${name}@veltari.test`);

type Saved = inferProcedureInput<AppRouter["aiChat"]["saveConversationToDb"]>;

const talk: Saved = {
  deviceId: "phone",
  consultationType: "child",
  language: "nl",
  title: "Bedtijd",
  messages: [{ role: "user", content: "Bedtijd" }],
};

test("a consultation is found, changed and deleted by its own account and device alone", async () => {
  const [mother, father] = [await as("mother"), await as("father")];
  const { dbId } = await mother.aiChat.saveConversationToDb.mutate(talk);
  const row = { dbId, deviceId: "phone" };
  expect(await mother.aiChat.saveConversationToDb.mutate({ ...talk, dbId, title: "Slapen" })).toEqual({ dbId });
  expect(await mother.aiChat.listConversationsFromDb.query(row)).toMatchObject([{ dbId, title: "Slapen" }]);

  expect(await father.aiChat.listConversationsFromDb.query(row)).toEqual([]);
  expect(await mother.aiChat.listConversationsFromDb.query({ deviceId: "other" })).toEqual([]);
  await expect(father.aiChat.getConversationFromDb.mutate(row)).rejects.toThrow("no such conversation");
  await father.aiChat.deleteConversationFromDb.mutate(row);
  expect((await father.aiChat.saveConversationToDb.mutate({ ...talk, dbId })).dbId).not.toBe(dbId);

  expect(await mother.aiChat.getConversationFromDb.mutate(row)).toMatchObject({ messages: talk.messages });
  await mother.aiChat.deleteConversationFromDb.mutate(row);
  expect(await mother.aiChat.listConversationsFromDb.query(row)).toEqual([]);
});

test("a talk goes on from its saved row; an unknown one starts afresh", async () => {
  const father = await as("father");
  const { dbId } = await father.aiChat.saveConversationToDb.mutate(talk);
  const ask = async (conversationId: string) => {
    const question = { conversationId, message: "En dan?", language: "nl", consultationType: "child" } as const;
    return (await father.aiChat.sendMessage.mutate(question)).response;
  };
  const first = await ask("local_1");
  expect(first).toContain("1.");
  const second = await ask(`db_${dbId}`);
  expect(second).not.toMatch(/\d/);
  const third = await ask(`db_${dbId}`);
  expect(third).toMatch(/[\u0600-\u06ff]/);

  const Authorization = `Bearer ${await server.signIn("father@veltari.test")}`;
  const translate = (text: string) =>
    server.post("/api/advice/translate", { text, targetLang: "nl" }, { Authorization });
  expect((await translate(third)).body).toEqual({ translation: second });
  expect((await translate("نص آخر")).body).toEqual({});
});
