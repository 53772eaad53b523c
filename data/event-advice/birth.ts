/*
 * Holds the guidance given after a birth as one plain data object in Arabic, Dutch and English.
 * Its questions gather answers under an id, and its advice items point back to those answers
 * through when, while gender narrows an item or a question to the man or the woman. Nothing is
 * computed here, so the links rest on matching strings: the q and value of a condition have to be
 * spelled like the id and option value of a question above it. Each advice item pairs a body, the
 * advice itself, with a daleel, the quoted text and its source.
 */
import type { EventAdvice } from "./types";

/**
 * Every advice item has a gender, a when or both, so none is addressed to all readers alike. Boy
 * and girl each have two items, one on the name and one on the ‘aqeeqah, because the wording and
 * the number of sheep differ. Read as filters, a mother with a girl who answers yes to nursing
 * gets four: name, one sheep, the days after birth, and breastfeeding. A father with a boy gets
 * three: name, two sheep, maintenance. Answering no to nursing selects no item. The nursing item
 * repeats gender "woman", in line with its question. Keep the three languages in step when
 * editing.
 */
export const BIRTH: EventAdvice = {
  type: "birth",
  intro: {
    ar: "مُبَارَكٌ لَكُمْ! لِلْمَوْلُودِ حَقٌّ فِي اسْمٍ حَسَنٍ وَعَقِيقَةٍ وَرِعَايَةٍ، وَلِأُمِّهِ حَقٌّ فِي الرَّاحَةِ.",
    nl: "Gefeliciteerd! Uw kind heeft recht op een goede naam, een ‘aqiqah en zorg, en de moeder op rust.",
    en: "Congratulations! Your child has a right to a good name, an ‘aqeeqah and care, and the mother to rest.",
  },
  questions: [
    {
      id: "child",
      text: { ar: "أَذَكَرٌ أَمْ أُنْثَى؟", nl: "Is het een jongen of een meisje?", en: "Is it a boy or a girl?" },
      options: [
        { value: "boy", label: { ar: "ذَكَرٌ", nl: "Een jongen", en: "A boy" } },
        { value: "girl", label: { ar: "أُنْثَى", nl: "Een meisje", en: "A girl" } },
      ],
    },
    {
      id: "nursing",
      gender: "woman",
      text: { ar: "هَلْ تُرْضِعِينَ؟", nl: "Geeft u borstvoeding?", en: "Are you breastfeeding?" },
      options: [
        { value: "yes", label: { ar: "نَعَمْ", nl: "Ja", en: "Yes" } },
        { value: "no", label: { ar: "لَا", nl: "Nee", en: "No" } },
      ],
    },
  ],
  advice: [
    {
      when: [{ q: "child", value: "boy" }],
      body: {
        ar: "اخْتَارُوا لَهُ اسْمًا حَسَنًا.",
        nl: "Kies een naam met een goede betekenis.",
        en: "Choose a name with a good meaning.",
      },
      daleel: {
        ar: "«إِنَّ أَحَبَّ أَسْمَائِكُمْ إِلَى اللَّهِ عَبْدُ اللَّهِ وَعَبْدُ الرَّحْمَنِ» [صحيح مسلم، كتاب الآداب]",
        nl: "“De namen die Allaah het liefst heeft, zijn ‘Abdullaah en ‘Abdurrahmaan.” (Sahih Muslim)",
        en: "“The names dearest to Allaah are ‘Abdullaah and ‘Abdurrahmaan.” (Sahih Muslim)",
      },
    },
    {
      when: [{ q: "child", value: "girl" }],
      body: {
        ar: "اخْتَارُوا لَهَا اسْمًا حَسَنًا، وَأَبْشِرُوا: فَتَرْبِيَةُ الْبَنَاتِ قُرْبٌ مِنَ النَّبِيِّ ﷺ.",
        nl: "Kies een naam met een goede betekenis, en wees blij: dochters opvoeden brengt dicht bij de Profeet ﷺ.",
        en: "Choose a name with a good meaning, and rejoice: raising daughters brings one close to the Prophet ﷺ.",
      },
      daleel: {
        ar: "«مَنْ عَالَ جَارِيَتَيْنِ حَتَّى تَبْلُغَا جَاءَ يَوْمَ الْقِيَامَةِ أَنَا وَهُوَ» وَضَمَّ أَصَابِعَهُ [صحيح مسلم، كتاب البر والصلة]",
        nl: "“Wie twee meisjes grootbrengt tot zij volwassen zijn, komt op de Dag der Opstanding zo met mij”, en hij hield zijn vingers tegen elkaar. (Sahih Muslim)",
        en: "“Whoever brings up two girls until they are grown comes on the Day of Resurrection like this with me”, and he joined his fingers. (Sahih Muslim)",
      },
    },
    {
      when: [{ q: "child", value: "boy" }],
      body: {
        ar: "الْعَقِيقَةُ فِي الْيَوْمِ السَّابِعِ، وَهِيَ عَنِ الْغُلَامِ شَاتَانِ.",
        nl: "De ‘aqiqah is op de zevende dag: twee schapen voor een jongen.",
        en: "The ‘aqeeqah is on the seventh day: two sheep for a boy.",
      },
      daleel: {
        ar: "«كُلُّ غُلاَمٍ رَهِينَةٌ بِعَقِيقَتِهِ تُذْبَحُ عَنْهُ يَوْمَ سَابِعِهِ وَيُحْلَقُ وَيُسَمَّى» [سنن أبي داود، كتاب الضحايا]",
        nl: "“Elke jongen is verpand voor zijn ‘aqiqah: op zijn zevende dag wordt die geslacht, wordt zijn hoofd geschoren en krijgt hij zijn naam.” (Sunan Abi Dawud)",
        en: "“Every boy is held in pledge for his ‘aqeeqah: on his seventh day it is slaughtered, his head is shaved and he is named.” (Sunan Abi Dawud)",
      },
    },
    {
      when: [{ q: "child", value: "girl" }],
      body: {
        ar: "الْعَقِيقَةُ عَنِ الْجَارِيَةِ شَاةٌ.",
        nl: "De ‘aqiqah voor een meisje is één schaap.",
        en: "The ‘aqeeqah for a girl is one sheep.",
      },
      daleel: {
        ar: "«عَنِ الْغُلاَمِ شَاتَانِ وَعَنِ الْجَارِيَةِ شَاةٌ» [سنن أبي داود، كتاب الضحايا]",
        nl: "“Voor een jongen twee schapen, en voor een meisje één.” (Sunan Abi Dawud)",
        en: "“Two sheep for a boy, and one for a girl.” (Sunan Abi Dawud)",
      },
    },
    {
      gender: "man",
      body: {
        ar: "عَلَيْكَ نَفَقَةُ الْأُمِّ وَوَلَدِهَا. وَأَعِنْهَا لِتَسْتَرِيحَ.",
        nl: "U draagt de zorg voor het onderhoud van moeder en kind. Help haar ook om te rusten.",
        en: "The maintenance of mother and child is upon you. Help her to rest, too.",
      },
      daleel: {
        ar: "﴿وَعَلَى ٱلۡمَوۡلُودِ لَهُۥ رِزۡقُهُنَّ وَكِسۡوَتُهُنَّ بِٱلۡمَعۡرُوفِ﴾ [البقرة: ٢٣٣]",
        nl: "“Op de vader rust hun levensonderhoud en hun kleding, naar wat billijk is.” (Qur'aan 2:233)",
        en: "“Upon the father is their provision and their clothing, according to what is acceptable.” (Qur'aan 2:233)",
      },
    },
    {
      gender: "woman",
      body: {
        ar: "فِي النِّفَاسِ، وَأَكْثَرُهُ أَرْبَعُونَ يَوْمًا، لَا تُصَلِّينَ وَلَا تَصُومِينَ حَتَّى تَطْهُرِي. وَلَكِ أَنْ تُسَجِّلِي أَيَّامَهُ فِي التَّطْبِيقِ.",
        nl: "Zolang het bloed van de bevalling duurt, tot hoogstens veertig dagen, bidt en vast u niet. U kunt deze dagen in de app bijhouden.",
        en: "While the bleeding after the birth lasts, for forty days at most, you don't pray or fast. You can keep track of these days in the app.",
      },
      daleel: {
        ar: "«تَقْعُدُ بَعْدَ نِفَاسِهَا أَرْبَعِينَ يَوْمًا أَوْ أَرْبَعِينَ لَيْلَةً» [سنن أبي داود، كتاب الطهارة]",
        nl: "“Na haar bevalling bleef een vrouw veertig dagen of veertig nachten zitten”, dus zonder te bidden. (Sunan Abi Dawud)",
        en: "“After her childbirth a woman would sit for forty days or forty nights”, that is, without praying. (Sunan Abi Dawud)",
      },
    },
    {
      gender: "woman",
      when: [{ q: "nursing", value: "yes" }],
      body: {
        ar: "الرَّضَاعَةُ حَوْلَانِ كَامِلَانِ لِمَنْ أَرَادَ إِتْمَامَهَا. وَالْفِطَامُ قَبْلَهُمَا بِتَرَاضِيكُمَا.",
        nl: "Borstvoeding duurt twee volle jaren voor wie dat wil. Eerder stoppen doet u in overleg met elkaar.",
        en: "Breastfeeding lasts two whole years for whoever wishes. Stopping earlier is for you both to agree on.",
      },
      daleel: {
        ar: "﴿يُرۡضِعۡنَ أَوۡلَٰدَهُنَّ حَوۡلَيۡنِ كَامِلَيۡنِۖ لِمَنۡ أَرَادَ أَن يُتِمَّ ٱلرَّضَاعَةَ﴾ [البقرة: ٢٣٣]",
        nl: "“Moeders zogen hun kinderen twee volle jaren, voor wie de zoging wil voltooien.” (Qur'aan 2:233)",
        en: "“Mothers may breastfeed their children two complete years for whoever wishes to complete the nursing.” (Qur'aan 2:233)",
      },
    },
  ],
};
