import type { AdhkarTexts } from "./items";

/** Words to ask forgiveness with, what is told of them, and by whom. One for each day of the week. */
export const ISTIGHFAR_TEXTS: readonly (AdhkarTexts & { reward: string })[] = [
  {
    text: "اللَّهُمَّ أَنْتَ رَبِّي، لاَ إِلَهَ إِلاَّ أَنْتَ، خَلَقْتَنِي وَأَنَا عَبْدُكَ، وَأَنَا عَلَى عَهْدِكَ وَوَعْدِكَ مَا اسْتَطَعْتُ، أَعُوذُ بِكَ مِنْ شَرِّ مَا صَنَعْتُ، أَبُوءُ لَكَ بِنِعْمَتِكَ عَلَىَّ وَأَبُوءُ لَكَ بِذَنْبِي، فَاغْفِرْ لِي، فَإِنَّهُ لاَ يَغْفِرُ الذُّنُوبَ إِلاَّ أَنْتَ",
    textNL:
      "O Allaah, U bent mijn Heer, er is geen god dan U. U hebt mij geschapen en ik ben Uw dienaar. Ik houd mij aan mijn verbond met U en aan mijn belofte, zo goed ik kan. Ik zoek toevlucht bij U tegen het kwaad van wat ik deed. Ik erken Uw gunst aan mij en ik erken mijn zonde. Vergeef mij dus, want niemand vergeeft de zonden dan U.",
    textEN:
      "O Allaah, You are my Lord, there is no god but You. You created me and I am Your servant. I keep my covenant with You and my promise as well as I can. I seek refuge with You from the evil of what I have done. I acknowledge Your favour to me and I acknowledge my sin. So forgive me, for none forgives sins but You.",
    translit:
      "Allaahumma anta rabbie, laa ilaaha illaa ant, khalaqtanie wa'anaa 3abduk, wa'anaa 3alaa 3ahdika wawa3dika ma-stata3t, a3oedhu bika min sharri maa sana3t, aboe'u laka bini3matika 3alayya wa'aboe'u laka bidhanbie, fa-ghfir lie, fa'innahu laa yaghfiru-dh-dhunoeba illaa ant",
    reward: "وَمَنْ قَالَهَا مِنَ النَّهَارِ مُوقِنًا بِهَا، فَمَاتَ مِنْ يَوْمِهِ قَبْلَ أَنْ يُمْسِيَ، فَهُوَ مِنْ أَهْلِ الْجَنَّةِ",
    rewardNL: "Wie dit overdag met overtuiging zegt en voor de avond sterft, behoort tot de mensen van het Paradijs",
    rewardEN: "Whoever says this by day with conviction and dies before the evening is one of the people of Paradise",
    source: "صحيح البخاري ٦٣٠٦",
  },
  {
    text: "أَسْتَغْفِرُ اللَّهَ الَّذِي لاَ إِلَهَ إِلاَّ هُوَ الْحَىُّ الْقَيُّومُ وَأَتُوبُ إِلَيْهِ",
    textNL:
      "Ik vraag om vergeving aan Allaah, buiten Wie er geen god is, de Levende, de Zelfbestaande, en ik keer mij in berouw tot Hem.",
    textEN:
      "I ask forgiveness of Allaah, besides Whom there is no god, the Ever-Living, the Sustainer, and I turn to Him in repentance.",
    translit: "Astaghfiru-llaaha-lladhie laa ilaaha illaa huwa-l-hayyu-l-qayyoemu wa'atoebu ilayh",
    reward: "من قالها غُفِرَ لَهُ وَإِنْ كَانَ فَرَّ مِنَ الزَّحْفِ",
    rewardNL: "Wie dit zegt, wordt vergeven, ook als hij uit de strijd is gevlucht",
    rewardEN: "Whoever says this is forgiven, even if he fled from battle",
    source: "سنن أبي داود ١٥١٧، جامع الترمذي",
  },
  {
    text: "رَبِّ اغْفِرْ لِي وَتُبْ عَلَىَّ إِنَّكَ أَنْتَ التَّوَّابُ الرَّحِيمُ",
    textNL: "Mijn Heer, vergeef mij en aanvaard mijn berouw. U bent de Aanvaarder van berouw, de Barmhartige.",
    textEN: "My Lord, forgive me and accept my repentance. You are the Accepter of repentance, the Merciful.",
    translit: "Rabbi-ghfir lie watub 3alayya innaka anta-t-tawwaabu-r-rahiem",
    reward: "كان النبي ﷺ يقولها في المجلس الواحد مائة مرة",
    rewardNL: "De Profeet ﷺ zei dit honderd keer in één zitting",
    rewardEN: "The Prophet ﷺ said this a hundred times in one sitting",
    source: "سنن أبي داود ١٥١٦، سنن ابن ماجه",
  },
  {
    text: "أَسْتَغْفِرُ اللَّهَ وَأَتُوبُ إِلَيْهِ",
    textNL: "Ik vraag Allaah om vergeving en keer mij in berouw tot Hem.",
    textEN: "I ask Allaah for forgiveness and turn to Him in repentance.",
    translit: "Astaghfiru-llaaha wa'atoebu ilayh",
    reward: "كان النبي ﷺ يستغفر الله ويتوب إليه في اليوم أكثر من سبعين مرة",
    rewardNL: "De Profeet ﷺ vroeg Allaah meer dan zeventig keer per dag om vergeving",
    rewardEN: "The Prophet ﷺ asked Allaah for forgiveness more than seventy times a day",
    source: "صحيح البخاري ٦٣٠٧",
  },
  {
    text: "اللَّهُمَّ إِنِّي ظَلَمْتُ نَفْسِي ظُلْمًا كَثِيرًا وَلاَ يَغْفِرُ الذُّنُوبَ إِلاَّ أَنْتَ، فَاغْفِرْ لِي مَغْفِرَةً مِنْ عِنْدِكَ، وَارْحَمْنِي إِنَّكَ أَنْتَ الْغَفُورُ الرَّحِيمُ",
    textNL:
      "O Allaah, ik heb mijzelf veel onrecht aangedaan, en niemand vergeeft de zonden dan U. Schenk mij dus vergeving van U uit en wees mij barmhartig. U bent de Vergevende, de Barmhartige.",
    textEN:
      "O Allaah, I have wronged myself greatly, and none forgives sins but You. So grant me forgiveness from Yourself and have mercy on me. You are the Forgiving, the Merciful.",
    translit:
      "Allaahumma innie dhalamtu nafsie dhulman kathieran walaa yaghfiru-dh-dhunoeba illaa ant, fa-ghfir lie maghfiratan min 3indik, wa-rhamnie innaka anta-l-ghafoeru-r-rahiem",
    reward: "علّمها النبي ﷺ أبا بكر الصديق رضي الله عنه ليدعو بها في صلاته",
    rewardNL: "De Profeet ﷺ leerde dit aan Aboe Bakr, om in zijn gebed te zeggen",
    rewardEN: "The Prophet ﷺ taught this to Abu Bakr, to say in his prayer",
    source: "صحيح البخاري ٨٣٤، صحيح مسلم",
  },
  {
    text: "سُبْحَانَ اللَّهِ وَبِحَمْدِهِ أَسْتَغْفِرُ اللَّهَ وَأَتُوبُ إِلَيْهِ",
    textNL: "Glorie aan Allaah, en Hem komt de lof toe. Ik vraag Allaah om vergeving en keer mij in berouw tot Hem.",
    textEN: "Glory be to Allaah, and His is the praise. I ask Allaah for forgiveness and turn to Him in repentance.",
    translit: "Subhaana-llaahi wabihamdihi astaghfiru-llaaha wa'atoebu ilayh",
    reward: "كان النبي ﷺ يكثر من قولها",
    rewardNL: "De Profeet ﷺ zei dit vaak",
    rewardEN: "The Prophet ﷺ said this often",
    source: "صحيح مسلم ٤٨٤",
  },
  {
    text: "اللَّهُمَّ اغْفِرْ لِي ذَنْبِي كُلَّهُ دِقَّهُ وَجِلَّهُ وَأَوَّلَهُ وَآخِرَهُ وَعَلاَنِيَتَهُ وَسِرَّهُ",
    textNL: "O Allaah, vergeef mij al mijn zonden, klein en groot, de eerste en de laatste, openlijk en verborgen.",
    textEN: "O Allaah, forgive me all my sins, small and great, the first and the last, open and hidden.",
    translit:
      "Allaahumma-ghfir lie dhanbie kullahu diqqahu wadjillahu wa'awwalahu wa'aakhirahu wa3alaaniyatahu wasirrah",
    reward: "كان النبي ﷺ يقولها في سجوده",
    rewardNL: "De Profeet ﷺ zei dit in zijn neerknieling",
    rewardEN: "The Prophet ﷺ said this in his prostration",
    source: "صحيح مسلم ٤٨٣",
  },
];
