import type { Group } from "../../group";
import { personalAdvice } from "./personal-advice";
import { spouseAdvice } from "./spouse-advice";
import { translate } from "./translate";
import { treatment } from "./treatment";
import { weekPlan } from "./weekplan";

export const advice = {
  procedures: {},
  endpoints: [...personalAdvice, spouseAdvice, translate, treatment, weekPlan],
} satisfies Group;
