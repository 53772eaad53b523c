import type { DictionaryKey } from "@/lib/i18n/dictionary";
import type { PrayerKey } from "@/lib/prayer/times";

/** Key of each prayer's name in the dictionary. */
export const prayerName = (prayer: PrayerKey): DictionaryKey => `prayer.${prayer}`;

export const PRAYER_SIGNS: Record<PrayerKey, string> = {
  fajr: "🌅",
  sunrise: "☀️",
  dhuhr: "🌤️",
  asr: "🌇",
  maghrib: "🌆",
  isha: "🌙",
};
