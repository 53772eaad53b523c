/*
 * Offers the procedures for children as one server group.
 */
import type { Group } from "../../group";
import { procedures } from "./procedures";

export const children = { procedures } satisfies Group;
