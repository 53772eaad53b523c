import * as groups from "./groups";
import { router } from "./trpc";

type Groups = typeof groups;
type Procedures = { [Name in keyof Groups]: Groups[Name]["procedures"] };

const procedures = Object.fromEntries(Object.entries(groups).map(([name, group]) => [name, group.procedures]));

/** The contract between app and server. Dates travel as ISO texts in all of it, so a restored answer equals a live one. */
export const appRouter = router(procedures as Procedures);

export type AppRouter = typeof appRouter;
