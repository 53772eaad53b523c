import type { Group } from "../../group";
import { childProcedures } from "./child-procedures";
import { coWifeProcedures } from "./co-wife-procedures";
import { messageProcedures } from "./message-procedures";
import { partnerProcedures } from "./partner-procedures";
import { profileProcedures } from "./profile-procedures";
import { addSamples } from "./samples";

export const links = {
  procedures: {
    ...partnerProcedures,
    ...childProcedures,
    ...messageProcedures,
    ...coWifeProcedures,
    ...profileProcedures,
  },
  addSamples,
} satisfies Group;
