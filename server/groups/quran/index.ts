import type { Group } from "../../group";
import { textService } from "./text-service";

export const quran = { procedures: {}, endpoints: textService } satisfies Group;
