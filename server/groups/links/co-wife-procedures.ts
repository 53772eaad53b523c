import { z } from "zod";
import type { Account } from "../../records";
import { signedInProcedure } from "../../trpc";
import { type CoWife, coWivesOf } from "./co-parents";
import { refuse } from "./refusals";

/** What a husband lets his wives do. It is off until he switches it on. */
function change(account: Account, choice: Partial<Pick<Account, "showsCoWives" | "coWivesMayTalk">>) {
  if (account.gender !== "man") throw refuse(account, "onlyHusband", 403);
  Object.assign(account, choice);
}

export const coWifeProcedures = {
  coWivesVisibility: signedInProcedure.query(({ ctx: { account } }) => ({ visible: account.showsCoWives === true })),

  setCoWivesVisible: signedInProcedure
    .input(z.object({ visible: z.boolean() }))
    .mutation(({ ctx: { account }, input: { visible } }) => change(account, { showsCoWives: visible })),

  coWivesCanChat: signedInProcedure.query(({ ctx: { account } }) => ({ canChat: account.coWivesMayTalk === true })),

  setCoWivesCanChat: signedInProcedure
    .input(z.object({ canChat: z.boolean() }))
    .mutation(({ ctx: { account }, input: { canChat } }) => change(account, { coWivesMayTalk: canChat })),

  coWives: signedInProcedure.query(({ ctx: { records, account } }): CoWife[] => coWivesOf(records, account)),
};
