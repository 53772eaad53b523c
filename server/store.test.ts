import { mkdtemp, readdir, readFile, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import path from "node:path";
import { startServer, stopServers } from "./testing";

let dataFolder: string;
beforeEach(async () => {
  dataFolder = await mkdtemp(path.join(tmpdir(), "veltari-"));
});
afterEach(async () => {
  await stopServers();
  await rm(dataFolder, { recursive: true });
});

const recordsFile = () => path.join(dataFolder, "records.json");

test("a restart keeps accounts, sessions and every change, also of calls made at once", async () => {
  const first = await startServer({ dataFolder });
  const Authorization = `Bearer ${await first.signIn("father@veltari.test")}`;
  const client = await first.clientFor("father@veltari.test");
  await client.cycle.saveSettings.mutate({ enabled: true });
  const dates = Array.from({ length: 20 }, (_, day) => `2026-03-${String(day + 10)}`);
  await Promise.all(dates.map((date) => client.cycle.upsertDay.mutate({ date, flow: "dry" })));
  await client.links.setCoWivesVisible.mutate({ visible: true });
  await stopServers();

  const second = await startServer({ dataFolder });
  const stored = JSON.parse(await readFile(recordsFile(), "utf8"));
  expect(stored.keptPerAccount[1].cycle.days.map(({ date }: { date: string }) => date)).toEqual(dates);
  const answer = await fetch(`${second.address}/api/trpc/links.coWivesVisibility`, { headers: { Authorization } });
  expect((await answer.json()).result.data.json).toEqual({ visible: true });
});

test.each([
  ["half a file", '{"accounts":[{"id":1,'],
  ["something else", '{"accounts":"none"}'],
  ["a list", "[]"],
  ["nothing", ""],
])("%s in place of the records is set aside with one line, and never overwritten", async (_what, text) => {
  await writeFile(recordsFile(), text);
  const server = await startServer({ dataFolder });
  const aside = (await readdir(dataFolder)).find((name) => name.startsWith("records.json.broken-"))!;
  expect(await readFile(path.join(dataFolder, aside), "utf8")).toBe(text);
  expect(server.lines).toEqual([expect.stringContaining(aside)]);
  expect((await server.post("/auth/login", { email: "father@veltari.test", password: "veltari123" })).status).toBe(200);
});

test("records that another server has written meanwhile are not written over", async () => {
  const one = await startServer({ dataFolder });
  const other = await startServer({ dataFolder });
  const client = await one.clientFor("father@veltari.test");
  await expect(other.signIn("mother@veltari.test")).rejects.toThrow("changed by another program");
  await client.specialist.registerPushToken.mutate({ token: "kept" });
  expect(await readFile(recordsFile(), "utf8")).toContain("kept");
});
