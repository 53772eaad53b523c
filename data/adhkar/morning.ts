/*
 * Composes the morning list out of shared wordings, rewards and instructions on how often to say
 * each one. An entry starts from a wording constant or from text written out in place, then adds
 * its reward, then its howTo in three languages. Because later fields replace earlier ones in an
 * object literal, that order lets an entry put its own reward or instruction over whatever a
 * shared constant brings. The finished array goes through itemsOf here, so the library module uses
 * it directly and does not convert it again.
 */
import { GENERAL_MERIT, itemsOf } from "./items";
import {
  AGAINST_ONES_OWN_EVIL,
  AL_FALAQ,
  AL_IKHLAAS,
  ALLAAH_IS_ENOUGH,
  AN_NAAS,
  AYAT_AL_KURSI,
  BEST_ISTIGHFAR,
  CONTENT_WITH_ALLAAH,
  HEALTH,
  LEAVE_ME_NOT_TO_MYSELF,
  NOTHING_HARMS,
  PARDON_AND_WELL_BEING,
  SUBHAANALLAAH_WA_BIHAMDIH,
  TAHLIEL,
  THREE_SURAS,
} from "./wordings";

/**
 * ONCE and THREE_TIMES each bundle the same instruction in three languages, so that an entry
 * cannot get the count in one language and miss it in another. Both name the morning, which makes
 * them unfit for lists of another time of day. They are spread as the last part of an entry and
 * would replace howTo fields placed before them. Entries with another count or moment, such as
 * four, seven or a hundred times, or after the fajr prayer, write out all three fields themselves.
 */
const ONCE = { howTo: "مرة واحدة في الصباح", howToNL: "Eén keer in de ochtend.", howToEN: "Once in the morning." };
const THREE_TIMES = {
  howTo: "ثلاث مرات في الصباح",
  howToNL: "Drie keer in de ochtend.",
  howToEN: "Three times in the morning.",
};

/**
 * The id passed here is the same as the key under which the library module stores this list. A
 * wording may occur more than once: TAHLIEL stands in two entries, once with ONCE and a reward of
 * ten good deeds, and once for a hundred times a day with a reward of a hundred, so the text alone
 * does not identify an entry. Where a reward names a number, howTo has to agree with it: four
 * times for the testimony that frees from the Fire, seven for ALLAAH_IS_ENOUGH. Spreading copies
 * the fields, so overriding a reward here leaves the shared wording unchanged for its other users.
 */
export const MORNING_ADHKAR = itemsOf("morning", [
  {
    ...AYAT_AL_KURSI,
    reward: "هي أعظم آية في كتاب الله [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
    rewardNL: "Dit is het geweldigste vers in het Boek van Allaah [Sahih Muslim]",
    rewardEN: "This is the greatest verse in the Book of Allaah [Sahih Muslim]",
    ...ONCE,
  },
  {
    ...AL_IKHLAAS,
    ...THREE_SURAS,
    ...THREE_TIMES,
  },
  {
    ...AL_FALAQ,
    ...THREE_SURAS,
    ...THREE_TIMES,
  },
  {
    ...AN_NAAS,
    ...THREE_SURAS,
    ...THREE_TIMES,
  },
  {
    text: "«أَصْبَحْنَا وَأَصْبَحَ الْمُلْكُ لِلَّهِ، وَالْحَمْدُ لِلَّهِ، لاَ إِلَهَ إلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ، لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ وَهُوَ عَلَى كُلِّ شَيْءٍ قَدِيرٌ، رَبِّ أَسْأَلُكَ خَيْرَ مَا فِي هَذَا الْيَوْمِ وَخَيرَ مَا بَعْدَهُ، وَأَعُوذُ بِكَ مِنْ شَرِّ مَا فِي هَذَا الْيَوْمِ وَشَرِّ مَا بَعْدَهُ، رَبِّ أَعُوذُ بِكَ مِنَ الْكَسَلِ وَسُوءِ الْكِبَرِ، رَبِّ أَعُوذُ بِكَ مِنْ عَذَابٍ فِي النَّارِ وَعَذَابٍ فِي الْقَبْرِ» [حصن المسلم ٧٧]",
    textNL:
      "Wij hebben de ochtend bereikt, en met ons behoort de heerschappij aan Allaah. Alle lof is voor Allaah. Niets heeft het recht aanbeden te worden behalve Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe, en Hij is tot alles in staat. Mijn Heer, ik vraag U om het goede van deze dag en van wat erna komt, en ik zoek toevlucht bij U tegen het kwaad van deze dag en van wat erna komt. Mijn Heer, ik zoek toevlucht bij U tegen luiheid en een slechte ouderdom. Mijn Heer, ik zoek toevlucht bij U tegen een bestraffing in het Vuur en een bestraffing in het graf.",
    textEN:
      "We have reached the morning, and with us the dominion belongs to Allaah. All praise is for Allaah. None has the right to be worshipped but Allaah alone, without partner. His is the dominion and His is the praise, and He has power over all things. My Lord, I ask You for the good of this day and of what comes after it, and I seek refuge with You from the evil of this day and of what comes after it. My Lord, I seek refuge with You from laziness and a wretched old age. My Lord, I seek refuge with You from a punishment in the Fire and a punishment in the grave.",
    translit:
      "Asbahnaa wa'asbaha-l-mulku lillaah, wa-l-hamdu lillaah, laa ilaaha illa-llaahu wahdahu laa sharieka lah, lahu-l-mulku walahu-l-hamdu wahuwa 3alaa kulli shay'in qadier, rabbi as'aluka khayra maa fie haadha-l-yawmi wakhayra maa ba3dah, wa'a3oedhu bika min sharri maa fie haadha-l-yawmi washarri maa ba3dah, rabbi a3oedhu bika mina-l-kasali wasoe'i-l-kibar, rabbi a3oedhu bika min 3adhaabin fi-n-naari wa3adhaabin fi-l-qabr",
    reward: "كان النبي ﷺ يقولها إذا أمسى وإذا أصبح [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    rewardNL: "De Profeet ﷺ zei dit elke avond en elke ochtend [Sahih Muslim]",
    rewardEN: "The Prophet ﷺ said this every evening and every morning [Sahih Muslim]",
    ...ONCE,
  },
  {
    text: "«اللَّهُمَّ بِكَ أَصْبَحْنَا وَبِكَ أَمْسَيْنَا وَبِكَ نَحْيَا وَبِكَ نَمُوتُ وَإِلَيْكَ النُّشُورُ» [سنن أبي داود، كتاب الأدب]",
    textNL:
      "O Allaah, door U bereiken wij de ochtend en door U bereiken wij de avond, door U leven wij en door U sterven wij, en tot U is de opstanding.",
    textEN:
      "O Allaah, by You we reach the morning and by You we reach the evening, by You we live and by You we die, and to You is the resurrection.",
    translit: "Allaahumma bika asbahnaa wabika amsaynaa wabika nahyaa wabika namoetu wa'ilayka-n-nushoer",
    reward: "كان النبي ﷺ يقولها إذا أصبح [سنن أبي داود، كتاب الأدب]",
    rewardNL: "De Profeet ﷺ zei dit elke ochtend [Soenan Abi Dawoed]",
    rewardEN: "The Prophet ﷺ said this every morning [Sunan Abi Dawud]",
    ...ONCE,
  },
  {
    ...BEST_ISTIGHFAR,
    reward: "«وَمَنْ قَالَهَا مِنَ النَّهَارِ مُوقِنًا بِهَا، فَمَاتَ مِنْ يَوْمِهِ قَبْلَ أَنْ يُمْسِيَ، فَهُوَ مِنْ أَهْلِ الْجَنَّةِ» [صحيح البخاري، كتاب الدعوات]",
    rewardNL:
      "Wie dit overdag met overtuiging zegt en voor de avond sterft, behoort tot de mensen van het Paradijs [Sahih al-Bukhari]",
    rewardEN:
      "Whoever says this by day with conviction and dies before the evening is one of the people of Paradise [Sahih al-Bukhari]",
    howTo: "هو سيد الاستغفار، يُقال مرة واحدة في الصباح",
    howToNL: "Dit is de voornaamste manier om vergeving te vragen. Eén keer in de ochtend.",
    howToEN: "This is the best way of asking forgiveness. Once in the morning.",
  },
  {
    text: "«اللَّهُمَّ إِنِّي أَصْبَحْتُ أُشْهِدُكَ وَأُشْهِدُ حَمَلَةَ عَرْشِكَ وَمَلاَئِكَتَكَ وَجَمِيعَ خَلْقِكَ أَنَّكَ أَنْتَ اللَّهُ لاَ إِلَهَ إِلاَّ أَنْتَ وَأَنَّ مُحَمَّدًا عَبْدُكَ وَرَسُولُكَ» [سنن أبي داود، كتاب الأدب]",
    textNL:
      "O Allaah, deze ochtend roep ik U, de dragers van Uw Troon, Uw engelen en heel Uw schepping tot getuige dat U Allaah bent, dat er geen god is dan U, en dat Moehammad Uw dienaar en boodschapper is.",
    textEN:
      "O Allaah, this morning I call You, the bearers of Your Throne, Your angels and all Your creation to witness that You are Allaah, that there is no god but You, and that Muhammad is Your servant and messenger.",
    translit:
      "Allaahumma innie asbahtu ushhiduka wa'ushhidu hamalata 3arshika wamalaa'ikataka wadjamie3a khalqika annaka anta-llaahu laa ilaaha illaa anta wa'anna muhammadan 3abduka warasoeluk",
    reward: "من قالها أربع مرات أعتقه الله من النار [سنن أبي داود، كتاب الأدب]",
    rewardNL: "Wie dit vier keer zegt, wordt door Allaah van het Vuur bevrijd [Soenan Abi Dawoed]",
    rewardEN: "Whoever says this four times is freed by Allaah from the Fire [Sunan Abi Dawud]",
    howTo: "تُقال أربع مرات في الصباح",
    howToNL: "Vier keer in de ochtend.",
    howToEN: "Four times in the morning.",
  },
  {
    text: "«اللَّهُمَّ مَا أَصْبَحَ بِي مِنْ نِعْمَةٍ فَمِنْكَ وَحْدَكَ لاَ شَرِيكَ لَكَ فَلَكَ الْحَمْدُ وَلَكَ الشُّكْرُ» [سنن أبي داود، كتاب الأدب]",
    textNL:
      "O Allaah, elke gunst die mij deze ochtend ten deel valt, is van U alleen, zonder deelgenoot. U komt de lof toe en U komt de dank toe.",
    textEN:
      "O Allaah, whatever favour has come to me this morning is from You alone, without partner. Yours is the praise and Yours is the thanks.",
    translit: "Allaahumma maa asbaha bie min ni3matin faminka wahdaka laa sharieka laka falaka-l-hamdu walaka-sh-shukr",
    reward: "من قالها حين يصبح فقد أدى شكر يومه [سنن أبي داود، كتاب الأدب]",
    rewardNL: "Wie dit 's ochtends zegt, heeft de dank voor die dag betuigd [Soenan Abi Dawoed]",
    rewardEN: "Whoever says this in the morning has given the thanks due for that day [Sunan Abi Dawud]",
    ...ONCE,
  },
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
    howTo: "تُقال سبع مرات في الصباح",
    howToNL: "Zeven keer in de ochtend.",
    howToEN: "Seven times in the morning.",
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
    reward: "من قالها ثلاث مرات حين يصبح لم تصبه فجأة بلاء حتى يمسي [سنن أبي داود، كتاب الأدب]",
    rewardNL:
      "Wie dit 's ochtends drie keer zegt, wordt tot de avond door geen plotselinge beproeving getroffen [Soenan Abi Dawoed]",
    rewardEN:
      "Whoever says this three times in the morning is not struck by sudden affliction until the evening [Sunan Abi Dawud]",
    ...THREE_TIMES,
  },
  {
    ...CONTENT_WITH_ALLAAH,
    reward: "«مَنْ رَضِيَ بِاللَّهِ رَبًّا وَبِالإِسْلاَمِ دِينًا وَبِمُحَمَّدٍ نَبِيًّا وَجَبَتْ لَهُ الْجَنَّةُ» [صحيح مسلم، كتاب الإمارة]",
    rewardNL:
      "Wie tevreden is met Allaah als Heer, met de islam als godsdienst en met Moehammad als profeet, heeft recht op het Paradijs [Sahih Muslim]",
    rewardEN:
      "Whoever is content with Allaah as Lord, with Islam as religion and with Muhammad as prophet is sure of Paradise [Sahih Muslim]",
    ...THREE_TIMES,
  },
  {
    ...TAHLIEL,
    reward:
      "من قالها حين يصبح كان له عدل رقبة، وكُتب له عشر حسنات، وكان في حرز من الشيطان حتى يمسي [سنن أبي داود، كتاب الأدب]",
    rewardNL:
      "Wie dit 's ochtends zegt, krijgt een beloning als voor het bevrijden van een slaaf; er worden tien goede daden voor hem opgeschreven, en hij is tot de avond tegen de satan beschermd [Soenan Abi Dawoed]",
    rewardEN:
      "Whoever says this in the morning is rewarded as for freeing a slave; ten good deeds are written for him, and he is guarded from Satan until the evening [Sunan Abi Dawud]",
    ...ONCE,
  },
  {
    ...TAHLIEL,
    reward:
      "«كَانَتْ لَهُ عَدْلَ عَشْرِ رِقَابٍ، وَكُتِبَتْ لَهُ مِائَةُ حَسَنَةٍ، وَمُحِيَتْ عَنْهُ مِائَةُ سَيِّئَةٍ، وَكَانَتْ لَهُ حِرْزًا مِنَ الشَّيْطَانِ يَوْمَهُ ذَلِكَ حَتَّى يُمْسِيَ، وَلَمْ يَأْتِ أَحَدٌ بِأَفْضَلَ مِمَّا جَاءَ بِهِ، إِلاَّ أَحَدٌ عَمِلَ أَكْثَرَ مِنْ ذَلِكَ» [صحيح البخاري، كتاب بدء الخلق]",
    rewardNL:
      "Wie dit honderd keer per dag zegt, krijgt een beloning als voor het bevrijden van tien slaven; honderd goede daden worden opgeschreven en honderd slechte gewist, en hij is die dag tegen de satan beschermd [Sahih al-Bukhari]",
    rewardEN:
      "Whoever says this a hundred times a day is rewarded as for freeing ten slaves; a hundred good deeds are written and a hundred bad ones removed, and he is guarded from Satan that day [Sahih al-Bukhari]",
    howTo: "تُقال مائة مرة في اليوم",
    howToNL: "Honderd keer per dag.",
    howToEN: "A hundred times a day.",
  },
  { ...LEAVE_ME_NOT_TO_MYSELF, ...GENERAL_MERIT, ...ONCE },
  {
    text: "«أَصْبَحْنا عَلَى فِطْرَةِ الْإِسْلاَمِ، وَعَلَى كَلِمَةِ الْإِخْلاَصِ، وَعَلَى دِينِ نَبِيِّنَا مُحَمَّدٍ صلى الله عليه وسلم، وَعَلَى مِلَّةِ أَبِينَا إِبْرَاهِيمَ، حَنِيفاً مُسْلِماً وَمَا كَانَ مِنَ الْمُشرِكِينَ» [حصن المسلم ٩٠]",
    textNL:
      "Wij bereiken de ochtend in de natuurlijke aanleg van de islam, met het woord van oprechtheid, in de godsdienst van onze profeet Moehammad ﷺ en in de gemeenschap van onze vader Ibraahiem, die zuiver in het geloof was en zich aan Allaah overgaf. Hij behoorde niet tot wie Hem deelgenoten toekennen.",
    textEN:
      "We reach the morning in the natural disposition of Islam, with the word of sincerity, in the religion of our prophet Muhammad ﷺ and in the community of our father Ibraaheem, who was pure in faith and surrendered to Allaah. He was not one of those who associate partners with Him.",
    translit:
      "Asbahnaa 3alaa fitrati-l-islaam, wa3alaa kalimati-l-ikhlaas, wa3alaa dieni nabiyyinaa muhammadin salla-llaahu 3alayhi wasallam, wa3alaa millati abienaa ibraahiem, haniefaa musliman wamaa kaana mina-l-mushrikien",
    ...GENERAL_MERIT,
    ...ONCE,
  },
  {
    ...SUBHAANALLAAH_WA_BIHAMDIH,
    reward:
      "«مَنْ قَالَ حِينَ يُصْبِحُ وَحِينَ يُمْسِي سُبْحَانَ اللَّهِ وَبِحَمْدِهِ مِائَةَ مَرَّةٍ. لَمْ يَأْتِ أَحَدٌ يَوْمَ الْقِيَامَةِ بِأَفْضَلَ مِمَّا جَاءَ بِهِ إِلاَّ أَحَدٌ قَالَ مِثْلَ مَا قَالَ أَوْ زَادَ عَلَيْهِ» [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    rewardNL:
      "Wie dit 's ochtends en 's avonds honderd keer zegt, niemand komt op de Dag der Opstanding met iets beters, behalve wie hetzelfde of meer zei [Sahih Muslim]",
    rewardEN:
      "Whoever says this a hundred times morning and evening, no one comes on the Day of Resurrection with anything better, except one who said the same or more [Sahih Muslim]",
    howTo: "تُقال مائة مرة في الصباح",
    howToNL: "Honderd keer in de ochtend.",
    howToEN: "A hundred times in the morning.",
  },
  {
    text: "«سُبْحَانَ اللَّهِ وَبِحَمْدِهِ عَدَدَ خَلْقِهِ وَرِضَا نَفْسِهِ وَزِنَةَ عَرْشِهِ وَمِدَادَ كَلِمَاتِهِ» [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    textNL:
      "Glorie aan Allaah en Hem komt de lof toe, zo veel als Zijn schepselen, zo veel als Hem behaagt, zo zwaar als Zijn Troon en zo veel als de inkt van Zijn woorden.",
    textEN:
      "Glory be to Allaah and His is the praise, as much as His creatures, as much as pleases Him, as much as the weight of His Throne and the ink of His words.",
    translit: "Subhaana-llaahi wabihamdihi 3adada khalqihi waridaa nafsihi wazinata 3arshihi wamidaada kalimaatih",
    reward:
      "«لَقَدْ قُلْتُ بَعْدَكِ أَرْبَعَ كَلِمَاتٍ ثَلاَثَ مَرَّاتٍ لَوْ وُزِنَتْ بِمَا قُلْتِ مُنْذُ الْيَوْمِ لَوَزَنَتْهُنَّ» [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    rewardNL:
      "De Profeet ﷺ zei dat deze woorden, drie keer gezegd, opwegen tegen een hele ochtend van gedenken [Sahih Muslim]",
    rewardEN:
      "The Prophet ﷺ said that these words, said three times, outweigh a whole morning of remembrance [Sahih Muslim]",
    ...THREE_TIMES,
  },
  {
    text: "«اللَّهُمَّ إِنِّي أَسْأَلُكَ عِلْمًا نَافِعًا، وَرِزْقًا طَيِّبًا، وَعَمَلاً مُتَقَبَّلاً» [سنن ابن ماجه، كتاب إقامة الصلاة والسنة فيها]",
    textNL: "O Allaah, ik vraag U om nuttige kennis, een goede voorziening en daden die aanvaard worden.",
    textEN: "O Allaah, I ask You for beneficial knowledge, good provision and deeds that are accepted.",
    translit: "Allaahumma innie as'aluka 3ilman naafi3aa, warizqan tayyibaa, wa3amalan mutaqabbalaa",
    reward: "كان النبي ﷺ يقولها إذا صلى الصبح حين يسلّم [سنن ابن ماجه، كتاب إقامة الصلاة والسنة فيها]",
    rewardNL: "De Profeet ﷺ zei dit na het ochtendgebed, zodra hij de groet had gezegd [Soenan Ibn Maadjah]",
    rewardEN: "The Prophet ﷺ said this after the morning prayer, as soon as he had said the salaam [Sunan Ibn Majah]",
    howTo: "تُقال مرة واحدة بعد صلاة الفجر",
    howToNL: "Eén keer, na het fajr-gebed.",
    howToEN: "Once, after the fajr prayer.",
  },
]);
