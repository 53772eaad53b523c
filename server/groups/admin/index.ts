import type { Group } from "../../group";
import { analyticsProcedures } from "./analytics";
import { articleProcedures } from "./articles";
import { bookProcedures } from "./books";
import { broadcastProcedures } from "./broadcasts";
import { digestProcedures } from "./digest";
import { familyProcedures } from "./families";
import { inboxProcedures } from "./inbox";
import { addSamples } from "./samples";
import { userProcedures } from "./users";

/** What the console for the people who run the service reads and changes. */
export const admin = {
  procedures: {
    ...userProcedures,
    ...familyProcedures,
    ...broadcastProcedures,
    ...digestProcedures,
    ...inboxProcedures,
    ...articleProcedures,
    ...bookProcedures,
    ...analyticsProcedures,
  },
  addSamples,
} satisfies Group;
