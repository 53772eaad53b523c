import type { Group } from "../../group";
import { procedures } from "./procedures";

export const mosques = { procedures } satisfies Group;
