import { AUTH } from "./auth";
import { CHILD } from "./child";
import { COMMUNITY } from "./community";
import { FAMILY } from "./family";
import { GENERAL } from "./general";
import { HOME } from "./home";
import { MONITOR } from "./monitor";
import { NETWORK } from "./network";
import { PRAYER } from "./prayer";
import { SETTINGS } from "./settings";
import { SPECIAL_DAYS } from "./special-days";
import { UPBRINGING } from "./upbringing";

/** The texts that the app looks up by key, each in Dutch, English and Arabic. */
export const DICTIONARY = {
  ...GENERAL,
  ...AUTH,
  ...HOME,
  ...SPECIAL_DAYS,
  ...PRAYER,
  ...SETTINGS,
  ...FAMILY,
  ...UPBRINGING,
  ...NETWORK,
  ...CHILD,
  ...MONITOR,
  ...COMMUNITY,
};

export type DictionaryKey = keyof typeof DICTIONARY;
