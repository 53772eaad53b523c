/*
 * Keeps the push tokens and the last place of an account, making each change inside the store's
 * change call.
 */
import { z } from "zod";
import { signedInProcedure } from "../../trpc";

const degrees = z.string().regex(/^-?\d+(\.\d+)?$/, "must be a decimal number");

export const procedures = {
  registerPushToken: signedInProcedure
    .input(z.object({ token: z.string().min(1) }))
    .mutation(({ ctx: { service, account }, input: { token } }) =>
      service.store.change(({ accounts }) => {
        // A phone tells one account at a time: the one that signed in last.
        for (const other of accounts) other.pushTokens = other.pushTokens.filter((known) => known !== token);
        // Follows the removal, which covers this account's own tokens too, so registering the same
        // token twice leaves it there once.
        account.pushTokens.push(token);
      }),
    ),

  updateMyLocation: signedInProcedure
    .input(z.object({ lat: degrees, lng: degrees, city: z.string() }))
    .mutation(({ ctx: { service, account }, input }) =>
      service.store.change(() => {
        // Replaces the former place as a whole; the coordinates stay strings.
        account.place = input;
      }),
    ),
};
