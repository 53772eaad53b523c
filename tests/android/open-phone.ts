/*
 * Starts phones for the tests and remembers them, so that a rejection nobody handled lands among
 * the errors of the phone whose app made the promise. One that no phone owns is thrown instead.
 */
import type { LocalServer } from "@/server/testing";
import { AMSTERDAM, entriesOf, type StoredPhone } from "@/tests/entries";
import { type AndroidApp, startPhone } from "./phone";

export type Phone = ReturnType<typeof startPhone>;

const phones: Phone[] = [];
process.on("unhandledRejection", (error, promise) => {
  const phone = phones.find(({ isOwn }) => isOwn(promise));
  if (!phone) throw error;
  // What was thrown may not be an Error, so the value itself stands in for a missing stack.
  phone.errors.push(String((error as Error)?.stack ?? error));
});

/** A phone in Amsterdam, on which somebody has signed in. */
export async function openPhone(
  app: AndroidApp,
  server: LocalServer,
  owner: StoredPhone = {},
  state?: Parameters<typeof startPhone>[3],
): Promise<Phone> {
  const stored = { "@prayer_location": JSON.stringify(AMSTERDAM) };
  const phone = startPhone(app, await entriesOf(server, { ...owner, stored }), server.fetch, state);
  phones.push(phone);
  return phone;
}
