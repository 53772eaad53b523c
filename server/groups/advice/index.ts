import type { Group } from "../../group";
import { personalAdvice } from "./personal-advice";
import { translate } from "./translate";

export const advice = { procedures: {}, endpoints: [...personalAdvice, translate] } satisfies Group;
