/*
 * Words the two questions that the appointment editor asks when a start falls in the time of a
 * prayer. Each function just returns the title, message and button labels in one language; asking,
 * and acting on the answer, is up to the caller. The two actions lead to different things there:
 * the daily one lets the save go on, Friday's makes room for a travel city and ends that save.
 */
import type { Question } from "@/lib/dialogs/use-confirm";
import { type Language, tx } from "@/lib/i18n/tx";

/**
 * An empty line between them keeps the ruling, its evidence and the closing question apart in the
 * dialog.
 */
const paragraphs = (...lines: string[]) => lines.join("\n\n");

/** Asked of whoever plans something in the time of the Friday prayer: a traveller may. */
export function jumuahQuestion(language: Language, city: string): Question {
  // Brings its own leading space: "Utrecht" gives " (Utrecht)", and without a city the sentence
  // runs on with no empty brackets or double space.
  const place = city && ` (${city})`;
  // Each call of tx here names Dutch, English and Arabic in that order. Nothing but their place
  // tells the three apart, so a new text has to keep to it.
  return {
    title: tx(language, "Vrijdaggebed (Jumu'ah)", "Friday prayer (Jumu'ah)", "صلاة الجمعة"),
    message: paragraphs(
      tx(
        language,
        `Dit valt in de tijd van het vrijdaggebed, verplicht voor wie in zijn stad${place} woont.`,
        `This falls during the Friday prayer, obligatory for a resident of his city${place}.`,
        `هذا الموعد في وقت صلاة الجمعة، وهي واجبة على المقيم في مدينته${place}.`,
      ),
      tx(
        language,
        "«Wanneer op vrijdag tot het gebed wordt opgeroepen, haast je dan naar het gedenken van Allaah en laat de handel» [al-Djumu'ah: 9].",
        '"When the call is made for prayer on Friday, hasten to the remembrance of Allaah and leave off trade" [al-Jumu\'ah: 9].',
        "﴿إِذَا نُودِيَ لِلصَّلَاةِ مِنْ يَوْمِ الْجُمُعَةِ فَاسْعَوْا إِلَىٰ ذِكْرِ اللَّهِ وَذَرُوا الْبَيْعَ﴾ [الجمعة: ٩].",
      ),
      tx(language, "Ben je in een andere stad?", "Will you be in another city?", "أستكون في مدينة أخرى؟"),
    ),
    action: tx(language, "In een andere stad", "In another city", "نعم، في مدينة أخرى"),
    cancel: tx(language, "In mijn stad", "In my city", "لا، في مدينتي"),
  };
}

/** Asked of whoever plans something just after the call to a prayer. */
export const prayerTimeQuestion = (language: Language, prayer: string): Question => ({
  title: tx(language, "Gebedstijd", "Prayer time", "وقت صلاة"),
  message: paragraphs(
    tx(
      language,
      `Deze afspraak valt in de tijd van het ${prayer}-gebed.`,
      `This appointment falls during ${prayer} prayer time.`,
      `هذا الموعد في وقت صلاة ${prayer}.`,
    ),
    tx(
      language,
      "«Het gebed is de gelovigen voorgeschreven op vaste tijden» [an-Nisa': 103]. Wie dicht bij de moskee woont, bidt het in gemeenschap, behalve bij noodzaak.",
      '"Prayer has been decreed upon the believers at fixed times" [an-Nisa\': 103]. One living near the mosque prays it in congregation, except out of necessity.',
      "﴿إِنَّ الصَّلَاةَ كَانَتْ عَلَى الْمُؤْمِنِينَ كِتَابًا مَوْقُوتًا﴾ [النساء: ١٠٣]. ومن كان قريبًا من المسجد وجب عليه أداؤها جماعةً إلا لضرورة.",
    ),
    tx(language, "Toch opslaan?", "Save anyway?", "أتحفظه مع ذلك؟"),
  ),
  action: tx(language, "Toch opslaan", "Save anyway", "احفظ مع ذلك"),
  cancel: tx(language, "Tijd wijzigen", "Change time", "تغيير الوقت"),
});
