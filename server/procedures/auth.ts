import { displayName } from "../accounts";
import { openProcedure, router } from "../trpc";

export const authProcedures = router({
  me: openProcedure.query(({ ctx: { account } }) => {
    if (!account) return null;
    const { id, openId, email, loginMethod, lastSignedIn } = account;
    return { id, openId, name: displayName(account), email, loginMethod, lastSignedIn };
  }),
});
