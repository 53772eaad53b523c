import type { UpbringingConcept } from "./types";

/** The words that upbringing turns around, in the order of the screen. */
export const UPBRINGING_CONCEPTS: readonly UpbringingConcept[] = [
  {
    id: "tawheed",
    category: "quran",
    nameAR: "التوحيد",
    nameEN: "Tawheed (Oneness of Allaah)",
    nameNL: "Tawhied (Eenheid van Allaah)",
    descriptionAR: "إفراد الله بالعبادة والمحبة والدعاء. وهو أصل التربية كلّها، فمن عرف ربّه عرف لمن يعمل وممّن يطلب.",
    descriptionEN:
      "Worshipping, loving and calling on Allaah alone. All upbringing grows from it: a child who knows the Lord knows whom to live for and whom to ask.",
    descriptionNL:
      "Alleen Allaah aanbidden, liefhebben en aanroepen. Alle opvoeding groeit hieruit: een kind dat zijn Heer kent, weet voor Wie het leeft en aan Wie het vraagt.",
    sourceAR: "﴿وَمَا خَلَقۡتُ ٱلۡجِنَّ وَٱلۡإِنسَ إِلَّا لِيَعۡبُدُونِ﴾ [الذاريات: ٥٦]",
    sourceEN: "“I created jinn and mankind only to worship Me.” (adh-Dhaariyaat: 56)",
    sourceNL: "“Ik heb de djinn en de mensen alleen geschapen om Mij te aanbidden.” (adh-Dhaariyaat: 56)",
    scholarAR:
      "قال ابن القيم في الفوائد: «والإخلاص والتوحيد شجرة في القلب فروعها الأعمال وثمرها طيب الحياة في الدنيا والنعيم المقيم في الآخرة».",
    scholarEN:
      "Ibn al-Qayyim said in al-Fawaa'id: “Sincerity and tawheed are a tree in the heart. Its branches are deeds, and its fruit is a good life in this world and lasting bliss in the next.”",
    scholarNL:
      "Ibn al-Qayyim zei in al-Fawaa'id: “Oprechtheid en tawhied zijn een boom in het hart. De takken zijn de daden, en de vrucht is een goed leven in deze wereld en blijvend geluk in het hiernamaals.”",
  },
  {
    id: "sabr",
    category: "quran",
    nameAR: "الصبر",
    nameEN: "Sabr (Patience)",
    nameNL: "Sabr (Geduld)",
    descriptionAR: "أن يثبت القلب ويسكت اللسان عن الشكوى حين يصعب الأمر. ويتعلّمه الطفل من والدين ينتظران ولا ينفجران.",
    descriptionEN:
      "Keeping the heart steady and the tongue from complaint when things are hard. Children learn patience from parents who can wait without bursting out.",
    descriptionNL:
      "Het hart vasthouden en de tong niet laten klagen als het moeilijk is. Kinderen leren geduld van ouders die kunnen wachten zonder uit te vallen.",
    sourceAR: "﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱسۡتَعِينُواْ بِٱلصَّبۡرِ وَٱلصَّلَوٰةِۚ إِنَّ ٱللَّهَ مَعَ ٱلصَّـٰبِرِينَ﴾ [البقرة: ١٥٣]",
    sourceEN: "“O you who believe, seek help in patience and prayer. Allaah is with the patient.” (al-Baqarah: 153)",
    sourceNL: "“O jullie die geloven, zoek hulp in geduld en gebed. Allaah is met de geduldigen.” (al-Baqarah: 153)",
    scholarAR:
      "قال ابن القيم في مدارج السالكين: «فالصبر: حبس النفس عن الجزع والتسخط. وحبس اللسان عن الشكوى. وحبس الجوارح عن التشويش».",
    scholarEN:
      "Ibn al-Qayyim said in Madaarij as-Saalikeen: “Patience is keeping the soul from despair and resentment, the tongue from complaint and the limbs from turmoil.”",
    scholarNL:
      "Ibn al-Qayyim zei in Madaaridj as-Saalikien: “Geduld is de ziel weerhouden van wanhoop en wrok, de tong van klagen en de ledematen van onrust.”",
  },
];
