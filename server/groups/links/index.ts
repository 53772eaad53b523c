import type { Group } from "../../group";
import { procedures } from "./procedures";

export const links = { procedures } satisfies Group;
