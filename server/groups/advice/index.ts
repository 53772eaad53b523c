import type { Group } from "../../group";
import { personalAdvice } from "./personal-advice";
import { translate } from "./translate";
import { treatment } from "./treatment";

export const advice = { procedures: {}, endpoints: [...personalAdvice, translate, treatment] } satisfies Group;
