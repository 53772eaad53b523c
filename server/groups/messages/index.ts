/*
 * Offers the message procedures to the server as one group.
 */
import type { Group } from "../../group";
import { procedures } from "./procedures";

export const messages = { procedures } satisfies Group;
