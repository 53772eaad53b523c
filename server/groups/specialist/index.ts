/*
 * Joins the procedures of four modules into one flat group, where a later spread would replace an
 * earlier procedure of the same name.
 */
import type { Group } from "../../group";
import { conversationProcedures } from "./conversations";
import { findingProcedures } from "./finding";
import { phoneProcedures } from "./phone";
import { addSamples } from "./samples";
import { workProcedures } from "./work";

export const specialist = {
  procedures: { ...phoneProcedures, ...findingProcedures, ...conversationProcedures, ...workProcedures },
  addSamples,
} satisfies Group;
