import type { AdhkarItem } from "./types";

// Short lists outside the library's table, for the reminders of faith. Each reward ends in its source.

/** It asks for sincerity and for one's children alike. */
const KEEP_UP_THE_PRAYER = {
  text: "رَبِّ ٱجۡعَلۡنِي مُقِيمَ ٱلصَّلَوٰةِ وَمِن ذُرِّيَّتِيۚ رَبَّنَا وَتَقَبَّلۡ دُعَآءِ",
  textNL:
    "Mijn Heer, maak mij iemand die het gebed onderhoudt, en ook mijn nageslacht. Onze Heer, en verhoor mijn smeekbede.",
  textEN: "My Lord, make me one who keeps up the prayer, and my offspring too. Our Lord, and accept my supplication.",
  count: 1,
  reward: "دعاء إبراهيم عليه السلام [إبراهيم: ٤٠]",
  rewardNL: "De smeekbede van Ibraahiem, vrede zij met hem [14:40]",
  rewardEN: "The supplication of Ibraaheem, peace be upon him [14:40]",
};

/** That Allaah watches and knows. */
export const MURAQABA_ADHKAR: readonly AdhkarItem[] = [
  { id: "muraqaba_1", text: "إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا", count: 1, reward: "الله رقيب عليك في كل حال [النساء: ١]" },
  { id: "muraqaba_2", text: "وَهُوَ مَعَكُمۡ أَيۡنَ مَا كُنتُمۡ", count: 1, reward: "الله معك بعلمه أينما كنت [الحديد: ٤]" },
  { id: "muraqaba_3", text: "أَلَمۡ يَعۡلَم بِأَنَّ ٱللَّهَ يَرَىٰ", count: 1, reward: "الله يراك في كل عمل [العلق: ١٤]" },
  {
    id: "muraqaba_4",
    text: "يَعۡلَمُ خَآئِنَةَ ٱلۡأَعۡيُنِ وَمَا تُخۡفِي ٱلصُّدُورُ",
    count: 1,
    reward: "يعلم الله خفيّ النظر وما في القلب [غافر: ١٩]",
  },
  { id: "muraqaba_5", text: "وَنَحۡنُ أَقۡرَبُ إِلَيۡهِ مِنۡ حَبۡلِ ٱلۡوَرِيدِ", count: 1, reward: "الله أقرب إليك مما تظن [ق: ١٦]" },
];

/** Sincerity: a supplication against hidden shirk, whom one's deeds are for, and a Quranic supplication. */
export const IKHLAS_ADHKAR: readonly AdhkarItem[] = [
  {
    id: "ikhlas_1",
    text: "اللَّهُمَّ إِنِّي أَعُوذُ بِكَ أَنْ أُشْرِكَ بِكَ وَأَنَا أَعْلَمُ، وَأَسْتَغْفِرُكَ لِمَا لا أَعْلَمُ",
    textNL:
      "O Allaah, ik zoek toevlucht bij U tegen bewust een deelgenoot aan U toekennen, en ik vraag U om vergeving voor wat ik niet weet.",
    textEN:
      "O Allaah, I seek refuge with You from knowingly associating anything with You, and I ask Your forgiveness for what I do not know.",
    count: 3,
    reward: "علّمها النبي ﷺ أبا بكر رضي الله عنه، وقال إنها تُذهب قليل الشرك وكثيره [الأدب المفرد ٧١٦]",
    rewardNL:
      "De Profeet ﷺ leerde Aboe Bakr dit en zei dat het shirk wegneemt, of het nu weinig is of veel [al-Adab al-Mufrad 716]",
    rewardEN:
      "The Prophet ﷺ taught Abu Bakr this and said that it removes shirk, little or much [al-Adab al-Mufrad 716]",
  },
  {
    id: "ikhlas_2",
    text: "إِنَّ صَلَاتِي وَنُسُكِي وَمَحۡيَايَ وَمَمَاتِي لِلَّهِ رَبِّ ٱلۡعَٰلَمِينَ",
    textNL: "Mijn gebed, mijn offer, mijn leven en mijn sterven zijn voor Allaah, de Heer van de werelden.",
    textEN: "My prayer, my sacrifice, my life and my death are for Allaah, the Lord of the worlds.",
    count: 1,
    reward: "إخلاص العمل كله لله [الأنعام: ١٦٢]",
    rewardNL: "Alles wat wij doen is voor Allaah alleen [6:162]",
    rewardEN: "All that we do is for Allaah alone [6:162]",
  },
  { id: "ikhlas_3", ...KEEP_UP_THE_PRAYER },
];

/** Humility in prayer. */
export const KHUSHOO_ADHKAR: readonly AdhkarItem[] = [
  {
    id: "khushoo_1",
    text: "قَدۡ أَفۡلَحَ ٱلۡمُؤۡمِنُونَ ٱلَّذِينَ هُمۡ فِي صَلَاتِهِمۡ خَٰشِعُونَ",
    textNL: "Geslaagd zijn de gelovigen, die in hun gebed nederig zijn.",
    textEN: "Successful are the believers, who are humble in their prayer.",
    count: 1,
    reward: "الخشوع في الصلاة من الفلاح [المؤمنون: ١-٢]",
    rewardNL: "Nederigheid in het gebed leidt tot slagen [23:1-2]",
    rewardEN: "Humility in prayer leads to success [23:1-2]",
  },
  {
    id: "khushoo_2",
    text: "وَٱسۡتَعِينُواْ بِٱلصَّبۡرِ وَٱلصَّلَوٰةِۚ وَإِنَّهَا لَكَبِيرَةٌ إِلَّا عَلَى ٱلۡخَٰشِعِينَ",
    textNL: "Zoek hulp in geduld en gebed. Dat valt zwaar, behalve voor de nederigen.",
    textEN: "Seek help in patience and prayer. It is hard, except for the humble.",
    count: 1,
    reward: "الصلاة عون، وتسهل على الخاشعين [البقرة: ٤٥]",
    rewardNL: "Het gebed is een steun en valt de nederigen licht [2:45]",
    rewardEN: "Prayer is a help, and is light for the humble [2:45]",
  },
  {
    id: "khushoo_3",
    text: "اللَّهُمَّ أَعِنِّي عَلَى ذِكْرِكَ وَشُكْرِكَ وَحُسْنِ عِبَادَتِكَ",
    textNL: "O Allaah, help mij U te gedenken, U te danken en U goed te aanbidden.",
    textEN: "O Allaah, help me to remember You, to thank You and to worship You well.",
    count: 1,
    reward: "أوصى النبي ﷺ معاذًا رضي الله عنه ألا يدعها دبر كل صلاة [سنن أبي داود ١٥٢٢]",
    rewardNL: "De Profeet ﷺ droeg Moe3aadh op dit na elk gebed te zeggen [Soenan Abi Dawoed 1522]",
    rewardEN: "The Prophet ﷺ told Mu3aadh to say this after every prayer [Sunan Abi Dawud 1522]",
  },
];

/** Quranic supplications for one's offspring. */
export const DUA_FOR_CHILDREN: readonly AdhkarItem[] = [
  {
    id: "dua_child_1",
    text: "رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا",
    textNL:
      "Onze Heer, schenk ons echtgenoten en nageslacht die een vreugde voor onze ogen zijn, en maak ons een voorbeeld voor de godvrezenden.",
    textEN:
      "Our Lord, grant us spouses and offspring who are a joy to our eyes, and make us an example for those who fear You.",
    count: 1,
    reward: "من دعاء عباد الرحمن [الفرقان: ٧٤]",
    rewardNL: "Een smeekbede van de dienaren van de Erbarmer [25:74]",
    rewardEN: "A supplication of the servants of the Most Merciful [25:74]",
  },
  {
    id: "dua_child_2",
    text: "رَبِّ هَبۡ لِي مِن لَّدُنكَ ذُرِّيَّةࣰ طَيِّبَةًۖ إِنَّكَ سَمِيعُ ٱلدُّعَآءِ",
    textNL: "Mijn Heer, schenk mij van U uit een goed nageslacht. U hoort de smeekbede.",
    textEN: "My Lord, grant me from Yourself good offspring. You hear the supplication.",
    count: 1,
    reward: "دعاء زكريا عليه السلام [آل عمران: ٣٨]",
    rewardNL: "De smeekbede van Zakariyya, vrede zij met hem [3:38]",
    rewardEN: "The supplication of Zakariyya, peace be upon him [3:38]",
  },
  { id: "dua_child_3", ...KEEP_UP_THE_PRAYER },
  {
    id: "dua_child_4",
    text: "رَبِّ هَبۡ لِي مِنَ ٱلصَّـٰلِحِينَ",
    textNL: "Mijn Heer, schenk mij een kind dat tot de oprechten behoort.",
    textEN: "My Lord, grant me a child who is one of the righteous.",
    count: 1,
    reward: "دعاء إبراهيم عليه السلام [الصافات: ١٠٠]",
    rewardNL: "De smeekbede van Ibraahiem, vrede zij met hem [37:100]",
    rewardEN: "The supplication of Ibraaheem, peace be upon him [37:100]",
  },
];
