import type { Group } from "../../group";
import { procedures } from "./procedures";

export const specialist = { procedures } satisfies Group;
