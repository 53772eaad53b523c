import { mkdir, mkdtemp, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import path from "node:path";
import { startServer, stopServers } from "./testing";

afterEach(stopServers);

test("the app's routes lead to its page; a missing file or endpoint doesn't", async () => {
  const pageFolder = await mkdtemp(path.join(tmpdir(), "veltari-"));
  await writeFile(path.join(pageFolder, "index.html"), "the page");
  await mkdir(path.join(pageFolder, "assets"));
  await writeFile(path.join(pageFolder, "assets", "a.js"), "code");
  const server = await startServer({ pageFolder });

  const ask = async (address: string, accept: string) => {
    const answer = await fetch(server.address + address, { headers: { Accept: accept } });
    return [answer.status, await answer.text()];
  };
  const page = [200, "the page"];
  expect(await ask("/", "text/html")).toEqual(page);
  expect(await ask("/child/a._ali_20180722?tab=1", "text/html,*/*;q=0.8")).toEqual(page);
  expect(await ask("/assets/a.js", "*/*")).toEqual([200, "code"]);
  expect(await ask("/assets/b.js", "*/*")).toEqual([404, expect.stringContaining("There is no /assets/b.js")]);
  expect(await ask("/api/unknown", "application/json")).toEqual([404, expect.stringContaining("error")]);
  await rm(pageFolder, { recursive: true });
});

test("there is no release until one is offered, then one at the server's own address", async () => {
  const server = await startServer();
  const latest = () => fetch(`${server.address}/downloads/latest.json`);
  expect((await latest()).status).toBe(404);
  server.controls.offerRelease("1.2.0");
  const apkUrl = `${server.address}/downloads/veltari-v1.2.0.apk`;
  expect(await (await latest()).json()).toEqual({ version: "1.2.0", apkUrl });
});
