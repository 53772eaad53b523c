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

/** A refusal that the app shows as it comes, so a sentence in the account's language. */
export const refusalFor = (account: Account, texts: Texts, status = 400) =>
  new Refusal(status, textFor(account, texts));
