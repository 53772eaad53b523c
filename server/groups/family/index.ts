/*
 * Bundles the family procedures into a group for the server.
 */
import type { Group } from "../../group";
import { procedures } from "./procedures";

export const family = { procedures } satisfies Group;
