import type { Group } from "../../group";
import { explanations } from "./explanations";
import { textService } from "./text-service";

export const quran = { procedures: {}, endpoints: [...textService, ...explanations] } satisfies Group;
