import type { LocalServer } from "@/server/testing";
import { entriesOf, type StoredPhone } from "@/tests/entries";
import { type AndroidApp, startPhone } from "./phone";

export type Phone = ReturnType<typeof startPhone>;

const AMSTERDAM = { country: "Nederland", city: "Amsterdam", lat: 52.3676, lng: 4.9041, tz: "Europe/Amsterdam" };

let current: Phone | undefined;
process.on("unhandledRejection", (error) => current?.errors.push(String((error as Error)?.stack ?? error)));

/** A phone in Amsterdam, on which somebody has signed in. */
export async function openPhone(
  app: AndroidApp,
  server: LocalServer,
  owner: StoredPhone = {},
  state?: Parameters<typeof startPhone>[3],
): Promise<Phone> {
  const stored = { "@prayer_location": JSON.stringify(AMSTERDAM) };
  current = startPhone(app, await entriesOf(server, { ...owner, stored }), server.fetch, state);
  return current;
}
