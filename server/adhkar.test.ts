import { CONTEXT_GROUPS } from "@/data/adhkar/contexts";
import { startLocalServer, stopServers } from "./testing";

afterAll(stopServers);

test("every occasion of the app has adhkar, but for the one that nothing is known of yet", async () => {
  const server = await startLocalServer();
  const ask = async (context: string) => (await server.fetch(`http://app/api/adhkar?context=${context}`)).json();
  const ids = CONTEXT_GROUPS.flatMap(({ contexts }) => Object.keys(contexts));
  const lists = await Promise.all(ids.map(ask));
  expect(ids.filter((_, place) => lists[place].length === 0)).toEqual(["sahabah_duas"]);
  expect(await ask("nowhere")).toEqual([]);
  expect(await ask("constructor")).toEqual([]);
});
