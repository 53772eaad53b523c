import type { FitrahAgeGroup } from "../types";
import { FITRAH_AGE_0_2 } from "./age-0-2";

/** What grows in a child, by age. The Names of the same phase stand at the same place in `NAMES_GUIDE`. */
export const FITRAH_GUIDE: { ageGroups: readonly FitrahAgeGroup[] } = { ageGroups: [FITRAH_AGE_0_2] };
