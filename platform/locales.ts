import { getLocales } from "expo-localization";

/** The codes of the languages that the user prefers, the best one first; null for one without a code. */
export const preferredLanguages = (): (string | null)[] => getLocales().map(({ languageCode }) => languageCode);
