/*
 * Builds the evening list by combining shared wordings with what is particular to the evening.
 * Most entries spread a constant from the wordings module, then add a reward and a howTo trio that
 * says how often to recite. Object spread copies properties into a new object, so the shared
 * constants stay unchanged, and on a repeated key the later value wins. The finished array goes to
 * itemsOf with the key "evening" while the module loads, so the imported constants must be
 * initialised by then; a circular import back to this module could break that.
 */
import { GENERAL_MERIT, itemsOf } from "./items";
import {
  AGAINST_ONES_OWN_EVIL,
  AL_FALAQ,
  AL_IKHLAAS,
  ALLAAH_IS_ENOUGH,
  AN_NAAS,
  AYAT_AL_KURSI,
  BAQARAH_END,
  BEST_ISTIGHFAR,
  CONTENT_WITH_ALLAAH,
  HEALTH,
  LEAVE_ME_NOT_TO_MYSELF,
  NOTHING_HARMS,
  PARDON_AND_WELL_BEING,
  PERFECT_WORDS,
  SUBHAANALLAAH_WA_BIHAMDIH,
  THREE_SURAS,
} from "./wordings";

/**
 * Spread last wherever it is used, so its three howTo fields override any that came in with an
 * earlier spread. Keep the trio complete: if one language were dropped, that field would be absent
 * or would keep the value of an earlier spread, and the languages could then disagree. An edit
 * here reaches every entry that uses it, so an entry with a different time or count should spell
 * out its own howTo, as BAQARAH_END does to allow the night as well as the evening.
 */
const ONCE = { howTo: "مرة واحدة في المساء", howToNL: "Eén keer in de avond.", howToEN: "Once in the evening." };
/**
 * The count exists here only as words, so changing it means changing all three languages together.
 * The three suras share this trio, which means the count applies to each of them separately: three
 * entries recited three times make nine recitations. Counts used by a single entry, such as seven
 * for ALLAAH_IS_ENOUGH and a hundred for SUBHAANALLAAH_WA_BIHAMDIH, are written in that entry
 * instead.
 */
const THREE_TIMES = {
  howTo: "ثلاث مرات في المساء",
  howToNL: "Drie keer in de avond.",
  howToEN: "Three times in the evening.",
};

/**
 * Each entry goes from general to specific: wording, then reward, then howTo. Moving a spread
 * below the literal fields could let a shared value replace an evening one. Rewards are written
 * here where they speak of the evening, as with NOTHING_HARMS, whose protection lasts until the
 * morning; the sura entries and LEAVE_ME_NOT_TO_MYSELF spread THREE_SURAS or GENERAL_MERIT in that
 * place. Two entries carry their full text because their words are tied to the evening: one opens
 * with "We have reached the evening" and asks for the good of "this night", the other names the
 * evening before the morning.
 */
export const EVENING_ADHKAR = itemsOf("evening", [
  {
    ...AYAT_AL_KURSI,
    reward: "هي أعظم آية في كتاب الله [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
    rewardNL: "Dit is het geweldigste vers in het Boek van Allaah [Sahih Muslim]",
    rewardEN: "This is the greatest verse in the Book of Allaah [Sahih Muslim]",
    ...ONCE,
  },
  {
    ...BAQARAH_END,
    reward: "«مَنْ قَرَأَ بِالآيَتَيْنِ مِنْ آخِرِ سُورَةِ الْبَقَرَةِ فِي لَيْلَةٍ كَفَتَاهُ» [صحيح البخاري، كتاب فضائل القرآن]",
    rewardNL:
      "Wie 's nachts de laatste twee verzen van soera al-Baqarah leest, voor hem zijn ze genoeg [Sahih al-Bukhari]",
    rewardEN:
      "Whoever reads the last two verses of sura al-Baqarah at night, they are enough for him [Sahih al-Bukhari]",
    howTo: "مرة واحدة في الليل",
    howToNL: "Eén keer in de avond of de nacht.",
    howToEN: "Once in the evening or at night.",
  },
  { ...AL_IKHLAAS, ...THREE_SURAS, ...THREE_TIMES },
  { ...AL_FALAQ, ...THREE_SURAS, ...THREE_TIMES },
  { ...AN_NAAS, ...THREE_SURAS, ...THREE_TIMES },
  {
    text: "«أَمْسَيْنَا وَأَمْسَى الْمُلْكُ لِلَّهِ وَالْحَمْدُ لِلَّهِ لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ» «لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ وَهُوَ عَلَى كُلِّ شَىْءٍ قَدِيرٌ رَبِّ أَسْأَلُكَ خَيْرَ مَا فِي هَذِهِ اللَّيْلَةِ وَخَيْرَ مَا بَعْدَهَا وَأَعُوذُ بِكَ مِنْ شَرِّ مَا فِي هَذِهِ اللَّيْلَةِ وَشَرِّ مَا بَعْدَهَا رَبِّ أَعُوذُ بِكَ مِنَ الْكَسَلِ وَسُوءِ الْكِبَرِ رَبِّ أَعُوذُ بِكَ مِنْ عَذَابٍ فِي النَّارِ وَعَذَابٍ فِي الْقَبْرِ» [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    textNL:
      "Wij hebben de avond bereikt, en met ons behoort de heerschappij aan Allaah. Alle lof is voor Allaah. Niets heeft het recht aanbeden te worden behalve Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe, en Hij is tot alles in staat. Mijn Heer, ik vraag U om het goede van deze nacht en van wat erna komt, en ik zoek toevlucht bij U tegen het kwaad van deze nacht en van wat erna komt. Mijn Heer, ik zoek toevlucht bij U tegen luiheid en een slechte ouderdom. Mijn Heer, ik zoek toevlucht bij U tegen een bestraffing in het Vuur en een bestraffing in het graf.",
    textEN:
      "We have reached the evening, and with us the dominion belongs to Allaah. All praise is for Allaah. None has the right to be worshipped but Allaah alone, without partner. His is the dominion and His is the praise, and He has power over all things. My Lord, I ask You for the good of this night and of what comes after it, and I seek refuge with You from the evil of this night and of what comes after it. My Lord, I seek refuge with You from laziness and a wretched old age. My Lord, I seek refuge with You from a punishment in the Fire and a punishment in the grave.",
    translit:
      "Amsaynaa wa'amsa-l-mulku lillaah, wa-l-hamdu lillaah, laa ilaaha illa-llaahu wahdahu laa sharieka lah, lahu-l-mulku walahu-l-hamdu wahuwa 3alaa kulli shay'in qadier, rabbi as'aluka khayra maa fie haadhihi-l-laylati wakhayra maa ba3dahaa, wa'a3oedhu bika min sharri maa fie haadhihi-l-laylati washarri maa ba3dahaa, rabbi a3oedhu bika mina-l-kasali wasoe'i-l-kibar, rabbi a3oedhu bika min 3adhaabin fi-n-naari wa3adhaabin fi-l-qabr",
    reward: "كان النبي ﷺ يقولها إذا أمسى [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    rewardNL: "De Profeet ﷺ zei dit elke avond [Sahih Muslim]",
    rewardEN: "The Prophet ﷺ said this every evening [Sahih Muslim]",
    ...ONCE,
  },
  {
    text: "«اللَّهُمَّ بِكَ أَمْسَيْنَا وَبِكَ أَصْبَحْنَا وَبِكَ نَحْيَى وَبِكَ نَمُوتُ وَإِلَيْكَ الْمَصِيرُ» [سنن ابن ماجه، كتاب الدعاء]",
    textNL:
      "O Allaah, door U bereiken wij de avond en door U bereiken wij de ochtend, door U leven wij en door U sterven wij, en tot U is de terugkeer.",
    textEN:
      "O Allaah, by You we reach the evening and by You we reach the morning, by You we live and by You we die, and to You is the return.",
    translit: "Allaahumma bika amsaynaa wabika asbahnaa wabika nahyaa wabika namoetu wa'ilayka-l-masier",
    reward: "أمر النبي ﷺ أصحابه أن يقولوها إذا أمسوا [سنن ابن ماجه، كتاب الدعاء]",
    rewardNL: "De Profeet ﷺ droeg zijn metgezellen op dit 's avonds te zeggen [Soenan Ibn Maadjah]",
    rewardEN: "The Prophet ﷺ told his companions to say this in the evening [Sunan Ibn Majah]",
    ...ONCE,
  },
  {
    ...BEST_ISTIGHFAR,
    reward: "«وَمَنْ قَالَهَا مِنَ اللَّيْلِ وَهْوَ مُوقِنٌ بِهَا، فَمَاتَ قَبْلَ أَنْ يُصْبِحَ، فَهْوَ مِنْ أَهْلِ الْجَنَّةِ» [صحيح البخاري، كتاب الدعوات]",
    rewardNL:
      "Wie dit 's nachts met overtuiging zegt en voor de ochtend sterft, behoort tot de mensen van het Paradijs [Sahih al-Bukhari]",
    rewardEN:
      "Whoever says this at night with conviction and dies before the morning is one of the people of Paradise [Sahih al-Bukhari]",
    howTo: "هو سيد الاستغفار، يُقال مرة واحدة في المساء",
    howToNL: "Dit is de voornaamste manier om vergeving te vragen. Eén keer in de avond.",
    howToEN: "This is the best way of asking forgiveness. Once in the evening.",
  },
  {
    ...SUBHAANALLAAH_WA_BIHAMDIH,
    reward:
      "«مَنْ قَالَ حِينَ يُصْبِحُ وَحِينَ يُمْسِي سُبْحَانَ اللَّهِ وَبِحَمْدِهِ مِائَةَ مَرَّةٍ. لَمْ يَأْتِ أَحَدٌ يَوْمَ الْقِيَامَةِ بِأَفْضَلَ مِمَّا جَاءَ بِهِ إِلاَّ أَحَدٌ قَالَ مِثْلَ مَا قَالَ أَوْ زَادَ عَلَيْهِ» [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    rewardNL:
      "Wie dit 's ochtends en 's avonds honderd keer zegt, niemand komt op de Dag der Opstanding met iets beters, behalve wie hetzelfde of meer zei [Sahih Muslim]",
    rewardEN:
      "Whoever says this a hundred times morning and evening, no one comes on the Day of Resurrection with anything better, except one who said the same or more [Sahih Muslim]",
    howTo: "مائة مرة في المساء",
    howToNL: "Honderd keer in de avond.",
    howToEN: "A hundred times in the evening.",
  },
  { ...LEAVE_ME_NOT_TO_MYSELF, ...GENERAL_MERIT, ...ONCE },
  {
    ...HEALTH,
    reward: "سمعها أبو بكرة رضي الله عنه من النبي ﷺ فأحب أن يستنّ بسنته [سنن أبي داود، كتاب الأدب]",
    rewardNL: "Aboe Bakrah hoorde de Profeet ﷺ dit vragen en volgde graag zijn gewoonte [Soenan Abi Dawoed]",
    rewardEN: "Abu Bakrah heard the Prophet ﷺ ask this and loved to follow his way [Sunan Abi Dawud]",
    ...THREE_TIMES,
  },
  {
    ...ALLAAH_IS_ENOUGH,
    reward:
      "من قالها سبع مرات صباحًا ومساءً كفاه الله ما أهمّه، وهو من قول أبي الدرداء رضي الله عنه [سنن أبي داود، كتاب الأدب]",
    rewardNL:
      "Wie dit 's ochtends en 's avonds zeven keer zegt, voor hem is Allaah genoeg bij wat hem bezighoudt; dit zijn woorden van de metgezel Aboe d-Dardaa' [Soenan Abi Dawoed]",
    rewardEN:
      "Whoever says this seven times morning and evening, Allaah is enough for him in what worries him; these are words of the companion Abu d-Dardaa' [Sunan Abi Dawud]",
    howTo: "سبع مرات في المساء",
    howToNL: "Zeven keer in de avond.",
    howToEN: "Seven times in the evening.",
  },
  {
    ...PARDON_AND_WELL_BEING,
    reward: "لم يكن النبي ﷺ يدع هذه الدعوات حين يمسي وحين يصبح [سنن أبي داود، كتاب الأدب]",
    rewardNL: "De Profeet ﷺ liet deze woorden 's avonds en 's ochtends nooit achterwege [Soenan Abi Dawoed]",
    rewardEN: "The Prophet ﷺ never left out these words in the evening and in the morning [Sunan Abi Dawud]",
    ...ONCE,
  },
  {
    ...AGAINST_ONES_OWN_EVIL,
    reward: "علّمها النبي ﷺ أبا بكر رضي الله عنه ليقولها إذا أصبح وإذا أمسى وإذا أخذ مضجعه [سنن أبي داود، كتاب الأدب]",
    rewardNL:
      "De Profeet ﷺ leerde Aboe Bakr dit te zeggen in de ochtend, in de avond en bij het slapengaan [Soenan Abi Dawoed]",
    rewardEN:
      "The Prophet ﷺ taught Abu Bakr to say this in the morning, in the evening and on going to bed [Sunan Abi Dawud]",
    ...ONCE,
  },
  {
    ...NOTHING_HARMS,
    reward: "من قالها ثلاث مرات حين يمسي لم تصبه فجأة بلاء حتى يصبح [سنن أبي داود، كتاب الأدب]",
    rewardNL:
      "Wie dit 's avonds drie keer zegt, wordt tot de ochtend door geen plotselinge beproeving getroffen [Soenan Abi Dawoed]",
    rewardEN:
      "Whoever says this three times in the evening is not struck by sudden affliction until the morning [Sunan Abi Dawud]",
    ...THREE_TIMES,
  },
  {
    ...CONTENT_WITH_ALLAAH,
    reward:
      "«مَنْ قَالَ حِينَ يُمْسِي رَضِيتُ بِاللَّهِ رَبًّا وَبِالإِسْلاَمِ دِينًا وَبِمُحَمَّدٍ نَبِيًّا كَانَ حَقًّا عَلَى اللَّهِ أَنْ يُرْضِيَهُ» [جامع الترمذي، كتاب الدعوات]",
    rewardNL: "Wie dit 's avonds zegt, Allaah zal hem zeker tevreden stellen [Djaami' at-Tirmidhi]",
    rewardEN: "Whoever says this in the evening, Allaah will surely make him content [Jami' at-Tirmidhi]",
    ...THREE_TIMES,
  },
  {
    ...PERFECT_WORDS,
    reward: "قال النبي ﷺ لمن لدغته عقرب: لو قلتها حين أمسيت لم تضرك [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    rewardNL:
      "De Profeet ﷺ zei tegen iemand die door een schorpioen was gestoken: had u dit 's avonds gezegd, dan had het u niet geschaad [Sahih Muslim]",
    rewardEN:
      "The Prophet ﷺ said to someone stung by a scorpion: had you said this in the evening, it would not have harmed you [Sahih Muslim]",
    ...ONCE,
  },
]);
