import type { NamesGuide } from "../types";
import { NAMES_AGE_0_2 } from "./age-0-2";
import { NAMES_AGE_3_6 } from "./age-3-6";
import { NAMES_AGE_7_9 } from "./age-7-9";
import { NAMES_AGE_10_12 } from "./age-10-12";
import { NAMES_AGE_13_15 } from "./age-13-15";
import { NAMES_AGE_16_18 } from "./age-16-18";

/** Which Names of Allaah to plant at which age. Its phases stand at the same places as those of `FITRAH_GUIDE`. */
export const NAMES_GUIDE: NamesGuide = {
  title: {
    nl: "De Namen van Allaah in de opvoeding, per leeftijdsfase",
    en: "The Names of Allaah in upbringing, by age phase",
    ar: "أسماء الله الحسنى وتطبيقاتها التربوية حسب المراحل العمرية",
  },
  description: {
    nl: "Ouders vinden hier welke Namen bij de leeftijd van hun kind passen, en hoe zij die met woorden en daden in het hart planten.",
    en: "Here parents find which Names suit their child's age, and how to plant them in the heart by word and deed.",
    ar: "يجد الوالدان هنا الأسماء التي تناسب عمر ولدهما، وكيف يغرسانها في قلبه بالقول والعمل.",
  },
  source: {
    nl: "De werkwijze volgt de Qur'aan en de Soennah: eerst zuiveren, dan laten groeien, dan oefenen.",
    en: "The method follows the Qur'aan and the Sunnah: first purify, then let grow, then practise.",
    ar: "المنهج مأخوذ من القرآن والسنة: التصفية ثم التزكية ثم التربية.",
  },
  ageGroups: [NAMES_AGE_0_2, NAMES_AGE_3_6, NAMES_AGE_7_9, NAMES_AGE_10_12, NAMES_AGE_13_15, NAMES_AGE_16_18],
};
