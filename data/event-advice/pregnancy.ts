/*
 * Holds the pregnancy content as plain data in Arabic, Dutch and English: an opening text, short
 * multiple-choice questions, and advice that depends on the reader's gender and answers. Questions
 * and advice are joined only by strings: a condition in an advice item's `when` names a question's
 * `id` and one of its option values. Nothing here evaluates those conditions; the object only
 * states them. Both sides are typed as plain strings, so renaming an id or value on one side still
 * compiles, but the condition then matches no answer and its advice no longer applies.
 */
import type { EventAdvice } from "./types";

/**
 * An item without `gender` or `when` is meant for everyone, so the opening thanks to Allaah
 * applies whatever is answered. A woman answering `w_state` "hard" and `fasting` "yes" matches
 * three items: that one, the hardship one and the fasting one. A man answering `m_state` "hard"
 * also matches three: the general one, the household one and the one on patience. "well" and "no"
 * appear in no condition, so they add nothing. `w_state` and `m_state` share option values but are
 * put to different genders, so an item's `gender` must agree with the question it tests. Labels
 * are translated, values are not.
 */
export const PREGNANCY: EventAdvice = {
  type: "pregnancy",
  intro: {
    ar: "الْوَلَدُ هِبَةٌ مِنَ اللهِ. وَالْحَمْلُ شَاقٌّ عَلَى الْأُمِّ، فَلَهَا فِيهِ الْعَوْنُ وَالرِّفْقُ.",
    nl: "Een kind is een geschenk van Allaah. Zwanger zijn is zwaar: de moeder heeft recht op hulp en zachtheid.",
    en: "A child is a gift from Allaah. Carrying it is hard: the mother has a right to help and gentleness.",
  },
  questions: [
    {
      id: "w_state",
      gender: "woman",
      text: { ar: "كَيْفَ حَالُكِ مَعَ الْحَمْلِ؟", nl: "Hoe gaat het met u?", en: "How are you?" },
      options: [
        { value: "well", label: { ar: "بِخَيْرٍ", nl: "Goed", en: "Well" } },
        { value: "hard", label: { ar: "مُتْعَبَةٌ", nl: "Het valt me zwaar", en: "It is hard on me" } },
      ],
    },
    {
      id: "fasting",
      gender: "woman",
      text: {
        ar: "هَلْ يَأْتِي رَمَضَانُ أَثْنَاءَ الْحَمْلِ؟",
        nl: "Valt Ramadhaan in uw zwangerschap?",
        en: "Does Ramadhaan fall in your pregnancy?",
      },
      options: [
        { value: "yes", label: { ar: "نَعَمْ", nl: "Ja", en: "Yes" } },
        { value: "no", label: { ar: "لَا", nl: "Nee", en: "No" } },
      ],
    },
    {
      id: "m_state",
      gender: "man",
      text: { ar: "كَيْفَ حَالُ زَوْجَتِكَ؟", nl: "Hoe gaat het met uw vrouw?", en: "How is your wife?" },
      options: [
        { value: "well", label: { ar: "بِخَيْرٍ", nl: "Goed", en: "Well" } },
        { value: "hard", label: { ar: "مُتْعَبَةٌ", nl: "Het valt haar zwaar", en: "It is hard on her" } },
      ],
    },
  ],
  advice: [
    {
      body: {
        ar: "اشْكُرُوا اللهَ، ذَكَرًا كَانَ أَوْ أُنْثَى، وَادْعُوا بِذُرِّيَّةٍ طَيِّبَةٍ.",
        nl: "Dank Allaah, of het nu een jongen of een meisje wordt, en vraag Hem om een goed nageslacht.",
        en: "Thank Allaah, whether it will be a boy or a girl, and ask Him for good offspring.",
      },
      daleel: {
        ar: "﴿رَبِّ هَبۡ لِي مِن لَّدُنكَ ذُرِّيَّةࣰ طَيِّبَةً﴾ [آل عمران: ٣٨]",
        nl: "“Mijn Heer, schenk mij van Uw kant een goed nageslacht.” (Qur'aan 3:38)",
        en: "“My Lord, grant me from Yourself a good offspring.” (Qur'aan 3:38)",
      },
    },
    {
      gender: "man",
      body: {
        ar: "خُذْ عَنْهَا مِنْ أَعْمَالِ الْبَيْتِ مَا اسْتَطَعْتَ، وَرَافِقْهَا إِلَى الطَّبِيبَةِ.",
        nl: "Neem thuis zoveel mogelijk van haar over, en ga mee naar de verloskundige.",
        en: "Take over as much as you can at home, and go with her to the midwife.",
      },
      daleel: {
        ar: "﴿حَمَلَتۡهُ أُمُّهُۥ وَهۡنًا عَلَىٰ وَهۡنࣲ﴾ [لقمان: ١٤]",
        nl: "“Zijn moeder droeg hem in zwakte op zwakte.” (Qur'aan 31:14)",
        en: "“His mother carried him in weakness upon weakness.” (Qur'aan 31:14)",
      },
    },
    {
      gender: "man",
      when: [{ q: "m_state", value: "hard" }],
      body: {
        ar: "اصْبِرْ عَلَيْهَا وَأَسْمِعْهَا كَلِمَةً طَيِّبَةً. وَإِنْ طَالَ تَعَبُهَا فَاسْأَلَا الطَّبِيبَةَ.",
        nl: "Heb geduld en zeg haar iets liefs. Blijft het zwaar, vraag dan samen de verloskundige of arts om raad.",
        en: "Be patient with her and say something kind. If it stays hard, ask the midwife or doctor together.",
      },
      daleel: {
        ar: "«خَيْرُكُمْ خَيْرُكُمْ لأَهْلِهِ» [جامع الترمذي]",
        nl: "“De beste van jullie is wie het beste is voor zijn gezin.” (Jami' at-Tirmidhi)",
        en: "“The best of you is the best to his family.” (Jami' at-Tirmidhi)",
      },
    },
    {
      gender: "woman",
      when: [{ q: "w_state", value: "hard" }],
      body: {
        ar: "تَعَبُكِ لَا يَضِيعُ عِنْدَ اللهِ. اطْلُبِي الْعَوْنَ، وَاسْأَلِي الطَّبِيبَةَ إِنْ طَالَ.",
        nl: "Uw moeite gaat bij Allaah niet verloren. Vraag om hulp, en ga naar de verloskundige of arts als het aanhoudt.",
        en: "Your hardship isn't lost with Allaah. Ask for help, and see the midwife or doctor if it goes on.",
      },
      daleel: {
        ar: "«مَا يُصِيبُ الْمُسْلِمَ مِنْ نَصَبٍ وَلاَ وَصَبٍ وَلاَ هَمٍّ وَلاَ حُزْنٍ وَلاَ أَذًى وَلاَ غَمٍّ حَتَّى الشَّوْكَةِ يُشَاكُهَا، إِلاَّ كَفَّرَ اللَّهُ بِهَا مِنْ خَطَايَاهُ» [صحيح البخاري، كتاب المرضى]",
        nl: "“Geen vermoeidheid, ziekte, zorg, verdriet, last of kommer treft de moslim, al was het maar de prik van een doorn, of Allaah wist er fouten van hem mee uit.” (Sahih al-Bukhari)",
        en: "“No fatigue, illness, worry, grief, hurt or distress befalls a Muslim, not even the prick of a thorn, but Allaah expiates some of his sins for it.” (Sahih al-Bukhari)",
      },
    },
    {
      gender: "woman",
      when: [{ q: "fasting", value: "yes" }],
      body: {
        ar: "لِلْحَامِلِ رُخْصَةٌ فِي الصِّيَامِ. فَاسْأَلِي الطَّبِيبَةَ عَنْ صِحَّتِكِ، وَاسْأَلِي عَالِمًا عَنِ الْقَضَاءِ.",
        nl: "Voor een zwangere vrouw is er verlichting bij het vasten. Vraag uw arts wat kan, en een geleerde hoe u de dagen inhaalt.",
        en: "A pregnant woman has a concession in fasting. Ask your doctor what you can bear, and a scholar how to make up the days.",
      },
      daleel: {
        ar: "«وَضَعَ عَنِ الْمُسَافِرِ الصَّوْمَ وَشَطْرَ الصَّلاَةِ وَعَنِ الْحَامِلِ أَوِ الْمُرْضِعِ الصَّوْمَ» [جامع الترمذي، كتاب الصوم]",
        nl: "“Allaah ontsloeg de reiziger van het vasten en van de helft van het gebed, en de zwangere of zogende vrouw van het vasten.” (Jami' at-Tirmidhi)",
        en: "“Allaah relieved the traveller of fasting and of half the prayer, and the pregnant or nursing woman of fasting.” (Jami' at-Tirmidhi)",
      },
    },
  ],
};
