/*
 * Maps a numeric weather code to one of six kinds, and that to a label and an icon.
 */
import type { Language } from "@/lib/i18n/tx";

const KINDS = {
  clear: { en: "Clear", nl: "Helder", ar: "صحو", icon: "wb-sunny" },
  cloud: { en: "Cloudy", nl: "Bewolkt", ar: "غائم", icon: "cloud" },
  fog: { en: "Fog", nl: "Mist", ar: "ضباب", icon: "cloud" },
  rain: { en: "Rain", nl: "Regen", ar: "مطر", icon: "grain" },
  snow: { en: "Snow", nl: "Sneeuw", ar: "ثلج", icon: "ac-unit" },
  storm: { en: "Thunderstorm", nl: "Onweer", ar: "عاصفة رعدية", icon: "flash-on" },
} as const;

/**
 * The order matters, since each upper bound relies on the lines before it: 71 passes the rain
 * test's 67 and lands in snow. Codes in the gaps, such as 79 or 90, end as "clear".
 */
function kindOf(code: number): keyof typeof KINDS {
  if (code === 0) return "clear";
  if (code <= 3) return "cloud";
  if (code <= 48) return "fog";
  if (code <= 67 || (code >= 80 && code <= 82)) return "rain";
  if (code <= 77 || code === 85 || code === 86) return "snow";
  return code >= 95 ? "storm" : "clear";
}

/** The kind of weather that a code stands for, in words and as an icon of the icon font. */
export function weatherLabel(code: number, language: Language) {
  const kind = KINDS[kindOf(code)];
  return { label: kind[language], icon: kind.icon };
}
