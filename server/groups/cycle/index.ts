import type { Group } from "../../group";
import { procedures } from "./procedures";
import { addSamples } from "./samples";

export const cycle = { procedures, addSamples } satisfies Group;
