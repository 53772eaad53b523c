/*
 * Supplies the wording about the night prayer as plain constants, with no functions and no state.
 * Text that a reader needs in their own language is keyed by `Language`, so a caller indexes it
 * with the current language. The hadith itself and the phrases taken from it exist in Arabic
 * alone, and just its explanation is translated.
 */
import type { Language } from "@/lib/i18n/tx";

/**
 * `Record` requires a string for every member of `Language`. A language added to that union
 * therefore breaks the build at these constants until its text is written, instead of showing
 * `undefined` at run time.
 */
type Texts = Record<Language, string>;

/**
 * The source stands inside each string here, while `QIYAM_HADITH` keeps it in a field of its own.
 * A view that prints a source next to this text would show it twice. The Arabic entry writes the
 * number in Arabic-Indic digits, ١١٤٥ for 1145, so a correction has to be made in both notations.
 */
export const NIGHT_DESCENT: Texts = {
  ar: "يَنْزِلُ رَبُّنَا تَبَارَكَ وَتَعَالَى كُلَّ لَيْلَةٍ إِلَى السَّمَاءِ الدُّنْيَا حِينَ يَبْقَى ثُلُثُ اللَّيْلِ الآخِرُ (صحيح البخاري ١١٤٥)",
  nl: "Onze Heer daalt elke nacht neer naar de laagste hemel, wanneer het laatste derde deel van de nacht overblijft (Sahih al-Bukhari 1145).",
  en: "Our Lord descends to the lowest heaven every night, when the last third of the night remains (Sahih al-Bukhari 1145).",
};

/**
 * `satisfies` checks that `explanation` covers all languages while the object keeps its inferred
 * type. The word explained is the second one of `text`. `WAKING_WORDS` repeats phrases of `text`
 * literally and leaves out the narration between them, so a change of spelling or vowel signs here
 * has to be made there too.
 */
export const QIYAM_HADITH = {
  text: "مَنْ تَعَارَّ مِنَ اللَّيْلِ فَقَالَ لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ، لَهُ الْمُلْكُ، وَلَهُ الْحَمْدُ، وَهُوَ عَلَى كُلِّ شَىْءٍ قَدِيرٌ. الْحَمْدُ لِلَّهِ، وَسُبْحَانَ اللَّهِ، وَلاَ إِلَهَ إِلاَّ اللَّهُ، وَاللَّهُ أَكْبَرُ، وَلاَ حَوْلَ وَلاَ قُوَّةَ إِلاَّ بِاللَّهِ. ثُمَّ قَالَ اللَّهُمَّ اغْفِرْ لِي. أَوْ دَعَا اسْتُجِيبَ، فَإِنْ تَوَضَّأَ وَصَلَّى قُبِلَتْ صَلاَتُهُ",
  source: "صحيح البخاري ١١٥٤",
  explanation: {
    ar: "«تَعَارَّ» معناها: استيقظ من نومه ليلًا",
    nl: "«Ta'arra» betekent: 's nachts wakker worden uit de slaap",
    en: "«Ta'arra» means: to wake up from sleep at night",
  } satisfies Texts,
};

/** The words that this hadith teaches. */
export const WAKING_WORDS = [
  "لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ، لَهُ الْمُلْكُ، وَلَهُ الْحَمْدُ، وَهُوَ عَلَى كُلِّ شَىْءٍ قَدِيرٌ",
  "الْحَمْدُ لِلَّهِ، وَسُبْحَانَ اللَّهِ، وَلاَ إِلَهَ إِلاَّ اللَّهُ، وَاللَّهُ أَكْبَرُ، وَلاَ حَوْلَ وَلاَ قُوَّةَ إِلاَّ بِاللَّهِ",
  "اللَّهُمَّ اغْفِرْ لِي",
];

/**
 * The numbers are part of the step strings ("1. " to "7. "), so a numbered list around them would
 * count twice, and a step put in the middle means renumbering the rest in each language.
 * `string[]` does not make the compiler compare lengths: that all three languages have the same
 * seven steps in the same order is kept by hand. `duaSource` is separate from `dua`, so it can be
 * shown apart from it.
 */
export type QiyamInstructions = { title: string; steps: string[]; dua: string; duaSource: string };

/**
 * The steps follow Sahih al-Bukhari 1154 (the words on waking, wudu), Muslim 768 (two short rak'ahs), al-Bukhari 990
 * (two at a time), Muslim 482 (asking in sujood), al-Bukhari 998 (witr as the last) and Quran 51:18 (forgiveness).
 */
export const QIYAM_INSTRUCTIONS: Record<Language, QiyamInstructions> = {
  ar: {
    title: "كيفية صلاة قيام الليل",
    steps: [
      "1. اذكر الله حين تستيقظ",
      "2. توضّأ",
      "3. ابدأ بركعتين خفيفتين",
      "4. ثم صلِّ ركعتين ركعتين ما استطعت",
      "5. أكثِر من الدعاء في السجود",
      "6. اختم صلاتك بالوتر",
      "7. استغفر الله في السَّحَر قبل الفجر",
    ],
    dua: "اللَّهُمَّ رَبَّ جِبْرَائِيلَ وَمِيكَائِيلَ وَإِسْرَافِيلَ فَاطِرَ السَّمَوَاتِ وَالأَرْضِ عَالِمَ الْغَيْبِ وَالشَّهَادَةِ أَنْتَ تَحْكُمُ بَيْنَ عِبَادِكَ فِيمَا كَانُوا فِيهِ يَخْتَلِفُونَ اهْدِنِي لِمَا اخْتُلِفَ فِيهِ مِنَ الْحَقِّ بِإِذْنِكَ إِنَّكَ تَهْدِي مَنْ تَشَاءُ إِلَى صِرَاطٍ مُسْتَقِيمٍ",
    duaSource: "صحيح مسلم ٧٧٠",
  },
  nl: {
    title: "Hoe verricht u het nachtgebed",
    steps: [
      "1. Gedenk Allaah zodra u wakker wordt",
      "2. Verricht de wassing (woedoe')",
      "3. Begin met twee korte rak'ahs",
      "4. Bid daarna steeds twee rak'ahs, zoveel als u kunt",
      "5. Vraag Allaah veel tijdens de soedjoed (neerknieling)",
      "6. Sluit af met witr, een oneven aantal rak'ahs",
      "7. Vraag om vergeving in de laatste uren voor Fajr",
    ],
    dua: "O Allaah, Heer van Djibriel, Miekaa'iel en Israafiel, Schepper van de hemelen en de aarde, Kenner van het verborgene en het zichtbare: U oordeelt tussen Uw dienaren over dat waarover zij verschillen; leid mij met Uw toestemming naar de waarheid daarin, want U leidt wie U wilt naar een recht pad.",
    duaSource: "Sahih Muslim 770",
  },
  en: {
    title: "How to perform the night prayer",
    steps: [
      "1. Remember Allaah as soon as you wake up",
      "2. Make wudu (ablution)",
      "3. Begin with two short rak'ahs",
      "4. Then pray two rak'ahs at a time, as many as you can",
      "5. Ask Allaah for much during sujood (prostration)",
      "6. End with witr, an odd number of rak'ahs",
      "7. Ask for forgiveness in the last hours before Fajr",
    ],
    dua: "O Allaah, Lord of Jibreel, Meekaa'eel and Israafeel, Creator of the heavens and the earth, Knower of the unseen and the seen: You judge between Your servants in what they differ about, so guide me by Your leave to the truth in it, for You guide whom You will to a straight path.",
    duaSource: "Sahih Muslim 770",
  },
};

/** Quran 32:16. */
export const NIGHT_VERSE: Texts = {
  ar: "قال الله تعالى: ﴿تَتَجَافَىٰ جُنُوبُهُمۡ عَنِ ٱلۡمَضَاجِعِ يَدۡعُونَ رَبَّهُمۡ خَوۡفࣰا وَطَمَعࣰا وَمِمَّا رَزَقۡنَٰهُمۡ يُنفِقُونَ﴾ [السجدة: ١٦]",
  nl: "Allaah zegt: “Zij komen overeind uit hun bedden en roepen hun Heer aan in vrees en hoop, en zij geven uit van wat Wij hun hebben geschonken.” [32:16]",
  en: "Allaah says: “They rise from their beds and call on their Lord in fear and hope, and they give out of what We have provided for them.” [32:16]",
};
