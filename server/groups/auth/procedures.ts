import { displayName } from "../../accounts";
import { openProcedure } from "../../trpc";

export const procedures = {
  me: openProcedure.query(({ ctx: { account } }) => {
    if (!account) return null;
    const { id, openId, email, loginMethod, lastSignedIn } = account;
    return { id, openId, name: displayName(account), email, loginMethod, lastSignedIn };
  }),
};
