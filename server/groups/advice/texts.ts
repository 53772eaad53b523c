import { z } from "zod";
import type { Language } from "@/lib/i18n/tx";
import { BEDTIME } from "../../sample-issues";
import { writePlan } from "../../sample-people";
import { familyTexts } from "../../sample-texts";
import { ANSWERS } from "../aiChat/answers";
import { TREATMENT } from "./treatment-texts";

export const languages = z.enum(["nl", "en", "ar"]);

const inAll = (write: (language: Language) => string): Record<Language, string> => ({
  nl: write("nl"),
  en: write("en"),
  ar: write("ar"),
});

/** Every sample text that the app may want in another language. */
export const translationsOf = (): Record<Language, string>[] => [
  ...Object.values(ANSWERS),
  inAll((language) => TREATMENT[language].plan),
  inAll((language) => writePlan(BEDTIME[language].plan)),
  ...(["fathersIssue", "mothersIssue", "schoolIssue"] as const).flatMap((name) => [
    inAll((language) => writePlan(familyTexts[language][name].plan)),
    inAll((language) => familyTexts[language][name].description),
  ]),
];
