import { z } from "zod";
import type { SurahInfo } from "@/data/quran/surahs";
import { type Language, tx } from "@/lib/i18n/tx";
import { findSurah } from "@/lib/quran/tables";
import { openEndpoint, signedInEndpoint } from "../../endpoint";
import { Refusal } from "../../refusal";
import { morphologyOf } from "./morphology";

const language = z.enum(["ar", "nl", "en"]);

/** Holds for any verse, so that nothing is said of one that isn't so. The marks are those of an AI's text. */
const guidance = signedInEndpoint(
  "POST /api/quran/hidayat",
  z.object({ verseKey: z.string().regex(/^\d+:\d+$/), text: z.string(), language }),
  ({ input: { language } }) => ({
    hidayat: tx(
      language,
      "★ Lees het vers nog eens rustig, met de betekenis ernaast.\n• Kies één ding dat je er vandaag mee doet.\n• Vraag Allah om je daarbij te helpen.",
      "★ Read the verse once more, calmly, with its meaning beside it.\n• Choose one thing to do with it today.\n• Ask Allah to help you with that.",
      "★ اقرأ الآية مرة أخرى بتمهل، ومعها معناها.\n• اختر أمرًا واحدًا تعمل به اليوم.\n• واسأل الله أن يعينك عليه.",
    ),
  }),
);

function describeSurah(
  { number, name, englishName, startPage, numberOfAyahs, revelationType }: SurahInfo,
  to: Language,
) {
  const isMeccan = revelationType === "Meccan";
  return tx(
    to,
    `✦ ${englishName} is soera ${number} van de Qur'aan.\n• Verzen: ${numberOfAyahs}\n• Een ${isMeccan ? "Mekkaanse" : "Medinensische"} soera\n• Begint op bladzijde ${startPage}`,
    `✦ ${englishName} is surah ${number} of the Quran.\n• Verses: ${numberOfAyahs}\n• A ${isMeccan ? "Meccan" : "Medinan"} surah\n• Begins on page ${startPage}`,
    `✦ سورة ${name} هي السورة رقم ${number} في المصحف.\n• عدد آياتها: ${numberOfAyahs}\n• ${isMeccan ? "مكية" : "مدنية"}\n• تبدأ في الصفحة ${startPage}`,
  );
}

const surahInfo = signedInEndpoint(
  "POST /api/quran/surah-info",
  z.object({ surahNumber: z.number().int().min(1).max(114), language }),
  ({ input }) => ({ info: describeSurah(findSurah(input.surahNumber)!, input.language) }),
);

const morphology = openEndpoint(
  "GET /downloads/morphology/:surah(^\\d+).json",
  z.object({ surah: z.coerce.number() }),
  ({ input }) => {
    const words = morphologyOf(input.surah);
    if (!words) throw new Refusal(404, "Nobody has analysed this surah.");
    return words;
  },
);

/** What our own service has to say of a surah, a verse and a word. */
export const explanations = [guidance, surahInfo, morphology];
