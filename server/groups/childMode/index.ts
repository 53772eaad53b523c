import type { Group } from "../../group";
import * as procedures from "./procedures";
import { addSamples } from "./samples";
import { sharedUpdates as sharedUpdateProcedures } from "./shared-updates";

/** The accounts with which children enter the child mode, and what they and their parents do there. */
export const childAccount = { procedures: procedures.childAccount, addSamples } satisfies Group;
export const childActivity = { procedures: procedures.childActivity } satisfies Group;
export const childAiChat = { procedures: procedures.childAiChat } satisfies Group;
export const childAppUsage = { procedures: procedures.childAppUsage } satisfies Group;
export const childSummary = { procedures: procedures.childSummary } satisfies Group;
export const customTasks = { procedures: procedures.customTasks } satisfies Group;
export const familyChat = { procedures: procedures.familyChat } satisfies Group;
export const sharedUpdates = { procedures: sharedUpdateProcedures } satisfies Group;
