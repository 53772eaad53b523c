import type { Texts } from "@/lib/i18n/tx";
import { textFor } from "./accounts";
import type { Account } from "./records";

/** An answer other than the one hoped for: its status, and a text for the user or a machine code. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export const notFound = () => new Refusal(404, "not_found");

/** The entry of a list that a call names by its number. */
export function entryOf<T extends { id: number }>(list: T[], id: number): T {
  const entry = list.find((each) => each.id === id);
  if (!entry) throw notFound();
  return entry;
}

/** A refusal that the app shows as it comes, so a sentence in the account's language. */
export const refusalFor = (account: Account, texts: Texts, status = 400) =>
  new Refusal(status, textFor(account, texts));
