import type { Group } from "../../group";
import { procedures } from "./procedures";

export const aiChat = { procedures } satisfies Group;
