import type { Group } from "../../group";
import { procedures } from "./procedures";

export const profile = { procedures } satisfies Group;
