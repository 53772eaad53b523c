import { authProcedures } from "./procedures/auth";
import { childrenProcedures } from "./procedures/children";
import { linksProcedures } from "./procedures/links";
import { messagesProcedures } from "./procedures/messages";
import { mosquesProcedures } from "./procedures/mosques";
import { profileProcedures } from "./procedures/profile";
import { specialistProcedures } from "./procedures/specialist";
import { router } from "./trpc";

/** The contract between app and server. Dates travel as ISO texts in all of it, so a restored answer equals a live one. */
export const appRouter = router({
  auth: authProcedures,
  children: childrenProcedures,
  links: linksProcedures,
  messages: messagesProcedures,
  mosques: mosquesProcedures,
  profile: profileProcedures,
  specialist: specialistProcedures,
});

export type AppRouter = typeof appRouter;
