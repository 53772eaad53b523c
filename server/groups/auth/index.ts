import type { Group } from "../../group";
import { procedures } from "./procedures";

export const auth = { procedures } satisfies Group;
