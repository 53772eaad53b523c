import type { FitrahAgeGroup } from "../types";
import { FITRAH_AGE_0_2 } from "./age-0-2";
import { FITRAH_AGE_3_6 } from "./age-3-6";
import { FITRAH_AGE_7_9 } from "./age-7-9";
import { FITRAH_AGE_10_12 } from "./age-10-12";
import { FITRAH_AGE_13_15 } from "./age-13-15";
import { FITRAH_AGE_16_18 } from "./age-16-18";

/** What grows in a child, by age. The Names of the same phase stand at the same place in `NAMES_GUIDE`. */
export const FITRAH_GUIDE: { ageGroups: readonly FitrahAgeGroup[] } = {
  ageGroups: [FITRAH_AGE_0_2, FITRAH_AGE_3_6, FITRAH_AGE_7_9, FITRAH_AGE_10_12, FITRAH_AGE_13_15, FITRAH_AGE_16_18],
};
