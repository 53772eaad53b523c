/*
 * Holds the shared texts as plain constants, which a category spreads into an entry before adding
 * its own keys, as the waking list does with WOKEN_AT_NIGHT. A spread copies the strings, so those
 * additions leave the constant unchanged, while an edit here reaches each entry that spreads it.
 * Quran verses stand in ﴿ ﴾, and their translations open with "Vertaling van de betekenis:" or
 * "Meaning:" and name the sura; other wordings stand in « » and name their source in the Arabic
 * alone. satisfies checks the keys without widening the constant's type, and the type-only import
 * loads nothing at run time.
 */
import type { AdhkarTexts } from "./items";

// Wordings that several categories hold, each with a merit and a moment of its own.

export const AYAT_AL_KURSI = {
  text: "﴿ٱللَّهُ لَآ إِلَٰهَ إِلَّا هُوَ ٱلۡحَيُّ ٱلۡقَيُّومُۚ لَا تَأۡخُذُهُۥ سِنَةࣱ وَلَا نَوۡمࣱۚ لَّهُۥ مَا فِي ٱلسَّمَٰوَٰتِ وَمَا فِي ٱلۡأَرۡضِۗ مَن ذَا ٱلَّذِي يَشۡفَعُ عِندَهُۥٓ إِلَّا بِإِذۡنِهِۦۚ يَعۡلَمُ مَا بَيۡنَ أَيۡدِيهِمۡ وَمَا خَلۡفَهُمۡۖ وَلَا يُحِيطُونَ بِشَيۡءࣲ مِّنۡ عِلۡمِهِۦٓ إِلَّا بِمَا شَآءَۚ وَسِعَ كُرۡسِيُّهُ ٱلسَّمَٰوَٰتِ وَٱلۡأَرۡضَۖ وَلَا يَـُٔودُهُۥ حِفۡظُهُمَاۚ وَهُوَ ٱلۡعَلِيُّ ٱلۡعَظِيمُ﴾ [البقرة: ٢٥٥] (آية الكرسي)",
  textNL:
    "Vertaling van de betekenis: Allaah, er is geen god dan Hij, de Levende, de Zelfbestaande door Wie alles bestaat. Sluimer noch slaap overvalt Hem. Aan Hem behoort wat in de hemelen en op de aarde is. Wie kan bij Hem bemiddelen zonder Zijn toestemming? Hij weet wat voor hen en wat achter hen ligt, en zij omvatten niets van Zijn kennis, behalve wat Hij wil. Zijn Zetel omvat de hemelen en de aarde, en het behoud ervan valt Hem niet zwaar. Hij is de Verhevene, de Geweldige. [al-Baqarah: 255] — Aayat al-Koersie, het vers van de Zetel",
  textEN:
    "Meaning: Allaah, there is no god but He, the Ever-Living, the Sustainer of all. Neither drowsiness nor sleep overtakes Him. To Him belongs what is in the heavens and on the earth. Who can intercede with Him without His permission? He knows what is before them and what is behind them, and they encompass nothing of His knowledge except what He wills. His Seat extends over the heavens and the earth, and keeping them does not weary Him. He is the Most High, the Most Great. [al-Baqarah: 255] — Aayat al-Kursi, the verse of the Seat",
  translit:
    "Allaahu laa ilaaha illaa huwa-l-hayyu-l-qayyoem, laa ta'khudhuhoe sinatun walaa nawm, lahoe maa fi-s-samaawaati wamaa fi-l-ard, man dha-lladhie yashfa3u 3indahoe illaa bi'idhnih, ya3lamu maa bayna aydiehim wamaa khalfahum, walaa yuhietoena bishay'in min 3ilmihie illaa bimaa shaa', wasi3a kursiyyuhu-s-samaawaati wa-l-ard, walaa ya'oeduhoe hifdhuhumaa, wahuwa-l-3aliyyu-l-3adhiem",
} satisfies AdhkarTexts;

/**
 * The reference is part of the string in all three languages, with Arabic-Indic digits in the
 * Arabic (١-٤) and Western ones in the translations (1-4). The verse numbers inside the text, (١)
 * to (٤), appear in the Arabic alone. LAST_SURAS writes this sura out again in full, so a
 * correction here has to be made there too.
 */
export const AL_IKHLAAS = {
  text: "﴿قُلۡ هُوَ ٱللَّهُ أَحَدٌ (١) ٱللَّهُ ٱلصَّمَدُ (٢) لَمۡ يَلِدۡ وَلَمۡ يُولَدۡ (٣) وَلَمۡ يَكُن لَّهُۥ كُفُوًا أَحَدُۢ (٤)﴾ [الإخلاص: ١-٤]",
  textNL:
    "Vertaling van de betekenis: Zeg: Hij is Allaah, de Ene. Allaah, van Wie alles afhankelijk is. Hij verwekte niet en werd niet verwekt, en niets is aan Hem gelijk. [al-Ikhlaas: 1-4]",
  textEN:
    "Meaning: Say: He is Allaah, the One. Allaah, on Whom all depend. He did not beget and was not begotten, and nothing is equal to Him. [al-Ikhlaas: 1-4]",
  translit: "Qul huwa-llaahu ahad, Allaahu-s-samad, lam yalid walam yoelad, walam yakun lahoe kufuwan ahad",
} satisfies AdhkarTexts;

/**
 * Five verses, of which the last four each name an evil; the translations join them with commas
 * into one sentence, so the verse breaks show just in the Arabic. The transliteration follows the
 * pause at the end of each verse: ٱلۡفَلَقِ becomes "l-falaq" without its final vowel. LAST_SURAS
 * repeats these strings, so both places need the same edit.
 */
export const AL_FALAQ = {
  text: "﴿قُلۡ أَعُوذُ بِرَبِّ ٱلۡفَلَقِ (١) مِن شَرِّ مَا خَلَقَ (٢) وَمِن شَرِّ غَاسِقٍ إِذَا وَقَبَ (٣) وَمِن شَرِّ ٱلنَّفَّـٰثَٰتِ فِي ٱلۡعُقَدِ (٤) وَمِن شَرِّ حَاسِدٍ إِذَا حَسَدَ (٥)﴾ [الفلق: ١-٥]",
  textNL:
    "Vertaling van de betekenis: Zeg: ik zoek toevlucht bij de Heer van de dageraad, tegen het kwaad van wat Hij schiep, tegen het kwaad van de duisternis wanneer die invalt, tegen het kwaad van wie op knopen blazen, en tegen het kwaad van een afgunstige wanneer hij afgunstig is. [al-Falaq: 1-5]",
  textEN:
    "Meaning: Say: I seek refuge with the Lord of the daybreak, from the evil of what He created, from the evil of darkness when it settles, from the evil of those who blow on knots, and from the evil of an envier when he envies. [al-Falaq: 1-5]",
  translit:
    "Qul a3oedhu birabbi-l-falaq, min sharri maa khalaq, wamin sharri ghaasiqin idhaa waqab, wamin sharri-n-naffaathaati fi-l-3uqad, wamin sharri haasidin idhaa hasad",
} satisfies AdhkarTexts;

/**
 * The word for mankind closes five of the six verses, and both translations repeat it five times
 * instead of using a pronoun, so the refrain stays audible. The fourth verse ends on the
 * whisperer, whom the fifth and sixth go on to describe; that is why the translation cannot be
 * split there into separate sentences. LAST_SURAS holds a second copy of these strings.
 */
export const AN_NAAS = {
  text: "﴿قُلۡ أَعُوذُ بِرَبِّ ٱلنَّاسِ (١) مَلِكِ ٱلنَّاسِ (٢) إِلَٰهِ ٱلنَّاسِ (٣) مِن شَرِّ ٱلۡوَسۡوَاسِ ٱلۡخَنَّاسِ (٤) ٱلَّذِي يُوَسۡوِسُ فِي صُدُورِ ٱلنَّاسِ (٥) مِنَ ٱلۡجِنَّةِ وَٱلنَّاسِ (٦)﴾ [الناس: ١-٦]",
  textNL:
    "Vertaling van de betekenis: Zeg: ik zoek toevlucht bij de Heer van de mensen, de Koning van de mensen, de God van de mensen, tegen het kwaad van de influisteraar die zich terugtrekt, die in de harten van de mensen fluistert, van de djinn en de mensen. [an-Naas: 1-6]",
  textEN:
    "Meaning: Say: I seek refuge with the Lord of mankind, the King of mankind, the God of mankind, from the evil of the retreating whisperer, who whispers in the hearts of mankind, from the jinn and mankind. [an-Naas: 1-6]",
  translit:
    "Qul a3oedhu birabbi-n-naas, maliki-n-naas, ilaahi-n-naas, min sharri-l-waswaasi-l-khannaas, alladhie yuwaswisu fie sudoeri-n-naas, mina-l-djinnati wa-n-naas",
} satisfies AdhkarTexts;

/**
 * The same word is transliterated in two ways, depending on whether the reciter pauses. أَنْتَ is
 * "anta" in "anta rabbie", where the phrase runs on, but "ant" in "laa ilaaha illaa ant", where a
 * comma or the end follows. Commas in the transliteration therefore go together with the endings:
 * removing one means restoring the vowel before it, and adding one means dropping it.
 */
export const BEST_ISTIGHFAR = {
  text: "«اللَّهُمَّ أَنْتَ رَبِّي، لاَ إِلَهَ إِلاَّ أَنْتَ، خَلَقْتَنِي وَأَنَا عَبْدُكَ، وَأَنَا عَلَى عَهْدِكَ وَوَعْدِكَ مَا اسْتَطَعْتُ، أَعُوذُ بِكَ مِنْ شَرِّ مَا صَنَعْتُ، أَبُوءُ لَكَ بِنِعْمَتِكَ عَلَىَّ وَأَبُوءُ لَكَ بِذَنْبِي، فَاغْفِرْ لِي، فَإِنَّهُ لاَ يَغْفِرُ الذُّنُوبَ إِلاَّ أَنْتَ» [صحيح البخاري، كتاب الدعوات]",
  textNL:
    "O Allaah, U bent mijn Heer, er is geen god dan U. U hebt mij geschapen en ik ben Uw dienaar. Ik houd mij aan mijn verbond met U en aan mijn belofte, zo goed ik kan. Ik zoek toevlucht bij U tegen het kwaad van wat ik deed. Ik erken Uw gunst aan mij en ik erken mijn zonde. Vergeef mij dus, want niemand vergeeft de zonden dan U.",
  textEN:
    "O Allaah, You are my Lord, there is no god but You. You created me and I am Your servant. I keep my covenant with You and my promise as well as I can. I seek refuge with You from the evil of what I have done. I acknowledge Your favour to me and I acknowledge my sin. So forgive me, for none forgives sins but You.",
  translit:
    "Allaahumma anta rabbie, laa ilaaha illaa ant, khalaqtanie wa'anaa 3abduk, wa'anaa 3alaa 3ahdika wawa3dika ma-stata3t, a3oedhu bika min sharri maa sana3t, aboe'u laka bini3matika 3alayya wa'aboe'u laka bidhanbie, fa-ghfir lie, fa'innahu laa yaghfiru-dh-dhunoeba illaa ant",
} satisfies AdhkarTexts;

/**
 * Two prayers in one item, each in its own « » and sharing a single source at the end. The first
 * asks for health three times, for body, hearing and sight; the second seeks refuge twice. Both
 * close with "laa ilaaha illaa ant", so the repeated sentence in the translations belongs there
 * and is no duplicate. A full stop in the transliteration marks where the second prayer begins.
 */
export const HEALTH = {
  text: "«اللَّهُمَّ عَافِنِي فِي بَدَنِي اللَّهُمَّ عَافِنِي فِي سَمْعِي اللَّهُمَّ عَافِنِي فِي بَصَرِي لاَ إِلَهَ إِلاَّ أَنْتَ» «اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنَ الْكُفْرِ وَالْفَقْرِ اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنْ عَذَابِ الْقَبْرِ لاَ إِلَهَ إِلاَّ أَنْتَ» [سنن أبي داود، كتاب الأدب]",
  textNL:
    "O Allaah, schenk mijn lichaam gezondheid. O Allaah, schenk mijn gehoor gezondheid. O Allaah, schenk mijn ogen gezondheid. Er is geen god dan U. O Allaah, ik zoek toevlucht bij U tegen ongeloof en armoede. O Allaah, ik zoek toevlucht bij U tegen de bestraffing van het graf. Er is geen god dan U.",
  textEN:
    "O Allaah, grant health to my body. O Allaah, grant health to my hearing. O Allaah, grant health to my sight. There is no god but You. O Allaah, I seek refuge with You from disbelief and poverty. O Allaah, I seek refuge with You from the punishment of the grave. There is no god but You.",
  translit:
    "Allaahumma 3aafinie fie badanie, Allaahumma 3aafinie fie sam3ie, Allaahumma 3aafinie fie basarie, laa ilaaha illaa ant. Allaahumma innie a3oedhu bika mina-l-kufri wa-l-faqr, Allaahumma innie a3oedhu bika min 3adhaabi-l-qabr, laa ilaaha illaa ant",
} satisfies AdhkarTexts;

/**
 * The digit 3 in a transliteration is a letter, the Arabic ع, and has nothing to do with
 * repeating. Here it occurs three times: عَلَيْهِ is "3alayhi", الْعَرْشِ is "l-3arshi" and
 * الْعَظِيمِ is "l-3adhiem". Code that strips or reformats digits in these strings would damage
 * the words. The text is quoted from a hadith collection, so its translations have no "Meaning:"
 * in front.
 */
export const ALLAAH_IS_ENOUGH = {
  text: "«حَسْبِيَ اللَّهُ لاَ إِلَهَ إِلاَّ هُوَ عَلَيْهِ تَوَكَّلْتُ وَهُوَ رَبُّ الْعَرْشِ الْعَظِيمِ» [سنن أبي داود، كتاب الأدب]",
  textNL: "Allaah is mij genoeg. Er is geen god dan Hij. Op Hem vertrouw ik, en Hij is de Heer van de geweldige Troon.",
  textEN: "Allaah is enough for me. There is no god but He. In Him I trust, and He is the Lord of the mighty Throne.",
  translit: "Hasbiya-llaahu laa ilaaha illaa huwa 3alayhi tawakkaltu wahuwa rabbu-l-3arshi-l-3adhiem",
} satisfies AdhkarTexts;

/**
 * The protection asked for covers six directions. Five are listed together, front, behind, right,
 * left and above, while the sixth, from beneath, has a clause of its own with a different verb;
 * the translations keep that split. The source is cited by a number, ٨٤, where the wordings taken
 * from the hadith collections name a chapter instead.
 */
export const PARDON_AND_WELL_BEING = {
  text: "«اللَّهُمَّ إِنِّي أَسْأَلُكَ الْعَفْوَ وَالْعَافِيَةَ فِي الدُّنْيَا وَالآخِرَةِ، اللَّهُمَّ إِنِّي أَسْأَلُكَ الْعَفْوَ وَالْعَافِيَةَ: فِي دِينِي وَدُنْيَايَ وَأَهْلِي، وَمَالِي، اللَّهُمَّ اسْتُرْ عَوْرَاتِي، وَآمِنْ رَوْعَاتِي، اللَّهُمَّ احْفَظْنِي مِنْ بَينِ يَدَيَّ، وَمِنْ خَلْفِي، وَعَنْ يَمِينِي، وَعَنْ شِمَالِي، وَمِنْ فَوْقِي، وَأَعُوذُ بِعَظَمَتِكَ أَنْ أُغْتَالَ مِنْ تَحْتِي» [حصن المسلم ٨٤]",
  textNL:
    "O Allaah, ik vraag U om vergeving en welzijn in dit leven en in het hiernamaals. O Allaah, ik vraag U om vergeving en welzijn in mijn godsdienst, mijn wereldse leven, mijn gezin en mijn bezit. O Allaah, bedek mijn gebreken en stel mij gerust in mijn angsten. O Allaah, bescherm mij van voren en van achteren, van rechts en van links en van boven, en ik zoek toevlucht bij Uw grootheid tegen een onverwachte ondergang van onderen.",
  textEN:
    "O Allaah, I ask You for pardon and well-being in this life and the next. O Allaah, I ask You for pardon and well-being in my religion, my worldly life, my family and my wealth. O Allaah, cover my faults and calm my fears. O Allaah, protect me from in front and from behind, from my right, from my left and from above, and I seek refuge in Your greatness from being struck down from beneath.",
  translit:
    "Allaahumma innie as'aluka-l-3afwa wa-l-3aafiyata fi-d-dunyaa wa-l-aakhirah, Allaahumma innie as'aluka-l-3afwa wa-l-3aafiyah: fie dienie wadunyaaya wa'ahlie, wamaalie, Allaahumma-stur 3awraatie, wa'aamin raw3aatie, Allaahumma-hfadhnie min bayni yadayy, wamin khalfie, wa3an yamienie, wa3an shimaalie, wamin fawqie, wa'a3oedhu bi3adhamatika an ughtaala min tahtie",
} satisfies AdhkarTexts;

/**
 * "Shirk" stays untranslated in both Dutch and English. The Arabic has no commas and the
 * transliteration follows it as one unbroken phrase, which is why it reads "illaa anta a3oedhu"
 * with the full vowel, where HEALTH, pausing at the same words, has "illaa ant". The colon after
 * the names of Allaah in the translations marks where the address ends and the testimony begins.
 */
export const AGAINST_ONES_OWN_EVIL = {
  text: "«اللَّهُمَّ عَالِمَ الْغَيْبِ وَالشَّهَادَةِ فَاطِرَ السَّمَوَاتِ وَالأَرْضِ رَبَّ كُلِّ شَيْءٍ وَمَلِيكَهُ أَشْهَدُ أَنْ لاَ إِلَهَ إِلاَّ أَنْتَ أَعُوذُ بِكَ مِنْ شَرِّ نَفْسِي وَمِنْ شَرِّ الشَّيْطَانِ وَشِرْكِهِ» [جامع الترمذي، كتاب الدعوات]",
  textNL:
    "O Allaah, Kenner van het verborgene en het zichtbare, Schepper van de hemelen en de aarde, Heer en Bezitter van alles: ik getuig dat er geen god is dan U. Ik zoek toevlucht bij U tegen het kwaad van mijzelf en tegen het kwaad van de satan en zijn shirk.",
  textEN:
    "O Allaah, Knower of the unseen and the seen, Creator of the heavens and the earth, Lord and Owner of all things: I bear witness that there is no god but You. I seek refuge with You from the evil of my own self and from the evil of Satan and his shirk.",
  translit:
    "Allaahumma 3aalima-l-ghaybi wa-sh-shahaadati faatira-s-samaawaati wa-l-ardi rabba kulli shay'in wamaliekahu ashhadu an laa ilaaha illaa anta a3oedhu bika min sharri nafsie wamin sharri-sh-shaytaani washirkih",
} satisfies AdhkarTexts;

/**
 * The transliteration is one phrase without commas, so the words inside it keep their linking
 * vowels and just the last one, "l-3aliem", drops its ending. Hyphens show where words run
 * together in speech: "Bismi-llaahi-lladhie" is three words, بِسْمِ اللَّهِ الَّذِي, in which the
 * opening vowel of the second and third is not sounded.
 */
export const NOTHING_HARMS = {
  text: "«بِسْمِ اللَّهِ الَّذِي لاَ يَضُرُّ مَعَ اسْمِهِ شَىْءٌ فِي الأَرْضِ وَلاَ فِي السَّمَاءِ وَهُوَ السَّمِيعُ الْعَلِيمُ» [سنن أبي داود، كتاب الأدب]",
  textNL:
    "In de naam van Allaah, met Wiens naam niets op de aarde en niets in de hemel schade doet, en Hij is de Alhorende, de Alwetende.",
  textEN:
    "In the name of Allaah, with Whose name nothing on earth or in heaven does harm, and He is the All-Hearing, the All-Knowing.",
  translit:
    "Bismi-llaahi-lladhie laa yadurru ma3a-smihi shay'un fi-l-ardi walaa fi-s-samaa'i wahuwa-s-samie3u-l-3aliem",
} satisfies AdhkarTexts;

/**
 * Three parallel phrases, for Lord, religion and prophet. The ending -an is written out in
 * "rabban" and "dienan", where the recitation goes on, but becomes "aa" in "nabiyyaa", where it
 * stops, although the Arabic spells all three with the same ending. The name follows each
 * language's spelling: Moehammad in Dutch, Muhammad in English.
 */
export const CONTENT_WITH_ALLAAH = {
  text: "«رَضِيتُ بِاللَّهِ رَبًّا وَبِالإِسْلاَمِ دِينًا وَبِمُحَمَّدٍ نَبِيًّا» [جامع الترمذي، كتاب الدعوات]",
  textNL: "Ik ben tevreden met Allaah als Heer, met de islam als godsdienst en met Moehammad als profeet.",
  textEN: "I am content with Allaah as Lord, with Islam as religion and with Muhammad as prophet.",
  translit: "Radietu bi-llaahi rabban wabi-l-islaami dienan wabimuhammadin nabiyyaa",
} satisfies AdhkarTexts;

/**
 * These words also open WOKEN_AT_NIGHT, with the same Dutch and English sentences, so a change to
 * the translation belongs in both. The transliterations differ on purpose of reading: here the
 * phrase runs on as "laa sharieka lahu lahu-l-mulku", while the other has commas and so pauses as
 * "laa sharieka lah, lahu-l-mulk". Copying one over the other would break its match with the
 * Arabic punctuation.
 */
export const TAHLIEL = {
  text: "«لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ وَهُوَ عَلَى كُلِّ شَىْءٍ قَدِيرٌ» [صحيح مسلم، كتاب المساجد ومواضع الصلاة]",
  textNL:
    "Niets heeft het recht aanbeden te worden behalve Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe, en Hij is tot alles in staat.",
  textEN:
    "None has the right to be worshipped but Allaah alone, without partner. His is the dominion and His is the praise, and He has power over all things.",
  translit:
    "Laa ilaaha illa-llaahu wahdahu laa sharieka lahu lahu-l-mulku walahu-l-hamdu wahuwa 3alaa kulli shay'in qadier",
} satisfies AdhkarTexts;

/**
 * The praise is rendered as in TAHLIEL, "Hem komt de lof toe" and "His is the praise", which keeps
 * one translation for the same idea across wordings. The text holds the phrase a single time; a
 * number of repetitions is no part of a wording and has its own field, count, in AdhkarItem.
 */
export const SUBHAANALLAAH_WA_BIHAMDIH = {
  text: "«سُبْحَانَ اللَّهِ وَبِحَمْدِهِ» [صحيح البخاري، كتاب الدعوات]",
  textNL: "Glorie aan Allaah, en Hem komt de lof toe.",
  textEN: "Glory be to Allaah, and His is the praise.",
  translit: "Subhaana-llaahi wabihamdih",
} satisfies AdhkarTexts;

/** The merit of the last three suras, read together. */
export const THREE_SURAS = {
  reward: "من قرأ سورة الإخلاص والمعوذتين ثلاث مرات حين يمسي وحين يصبح كفته من كل شيء [سنن أبي داود، كتاب الأدب]",
  rewardNL:
    "Wie al-Ikhlaas, al-Falaq en an-Naas 's avonds en 's ochtends drie keer leest, is daarmee tegen alles beschermd [Soenan Abi Dawoed]",
  rewardEN:
    "Whoever reads al-Ikhlaas, al-Falaq and an-Naas three times in the evening and in the morning is protected by them against everything [Sunan Abi Dawud]",
};

/**
 * Two verses in one item. The first ends at "to You is the return" ("tot U is de terugkeer"), and
 * the second starts with "Allaah does not burden a soul". That boundary is marked by (٢٨٥) in the
 * Arabic, while the translations show it as an ordinary full stop and the transliteration as a
 * comma. Anyone shortening the item to one verse must cut all four strings there and adjust the
 * reference in three of them.
 */
export const BAQARAH_END = {
  text: "﴿ءَامَنَ ٱلرَّسُولُ بِمَآ أُنزِلَ إِلَيۡهِ مِن رَّبِّهِۦ وَٱلۡمُؤۡمِنُونَۚ كُلٌّ ءَامَنَ بِٱللَّهِ وَمَلَـٰٓئِكَتِهِۦ وَكُتُبِهِۦ وَرُسُلِهِۦ لَا نُفَرِّقُ بَيۡنَ أَحَدࣲ مِّن رُّسُلِهِۦۚ وَقَالُواْ سَمِعۡنَا وَأَطَعۡنَاۖ غُفۡرَانَكَ رَبَّنَا وَإِلَيۡكَ ٱلۡمَصِيرُ (٢٨٥) لَا يُكَلِّفُ ٱللَّهُ نَفۡسًا إِلَّا وُسۡعَهَاۚ لَهَا مَا كَسَبَتۡ وَعَلَيۡهَا مَا ٱكۡتَسَبَتۡۗ رَبَّنَا لَا تُؤَاخِذۡنَآ إِن نَّسِينَآ أَوۡ أَخۡطَأۡنَاۚ رَبَّنَا وَلَا تَحۡمِلۡ عَلَيۡنَآ إِصۡرࣰا كَمَا حَمَلۡتَهُۥ عَلَى ٱلَّذِينَ مِن قَبۡلِنَاۚ رَبَّنَا وَلَا تُحَمِّلۡنَا مَا لَا طَاقَةَ لَنَا بِهِۦۖ وَٱعۡفُ عَنَّا وَٱغۡفِرۡ لَنَا وَٱرۡحَمۡنَآۚ أَنتَ مَوۡلَىٰنَا فَٱنصُرۡنَا عَلَى ٱلۡقَوۡمِ ٱلۡكَٰفِرِينَ (٢٨٦)﴾ [البقرة: ٢٨٥-٢٨٦]",
  textNL:
    "Vertaling van de betekenis: De Boodschapper gelooft in wat van zijn Heer tot hem is neergezonden, en de gelovigen ook. Allen geloven in Allaah, Zijn engelen, Zijn boeken en Zijn boodschappers. Wij maken geen onderscheid tussen Zijn boodschappers. Zij zeggen: wij horen en gehoorzamen. Vergeef ons, onze Heer, en tot U is de terugkeer. Allaah belast niemand boven zijn vermogen. Wat hij aan goeds verdient, is voor hem, en wat hij aan kwaads verdient, is tegen hem. Onze Heer, reken het ons niet aan als wij vergeten of ons vergissen. Onze Heer, leg ons geen last op zoals U die oplegde aan wie voor ons waren. Onze Heer, laat ons niet dragen waartoe wij de kracht niet hebben. Scheld ons kwijt, vergeef ons en wees ons barmhartig. U bent onze Beschermer; help ons dus tegen het ongelovige volk. [al-Baqarah: 285-286]",
  textEN:
    "Meaning: The Messenger believes in what was sent down to him from his Lord, and so do the believers. All believe in Allaah, His angels, His books and His messengers. We make no distinction between any of His messengers. They say: we hear and obey. Forgive us, our Lord, and to You is the return. Allaah does not burden a soul beyond its capacity. It has the good that it earned, and against it is the evil that it earned. Our Lord, do not take us to task if we forget or make a mistake. Our Lord, do not lay on us a burden like that which You laid on those before us. Our Lord, do not make us bear what we have no strength for. Pardon us, forgive us and have mercy on us. You are our Protector, so help us against the disbelieving people. [al-Baqarah: 285-286]",
  translit:
    "Aamana-r-rasoelu bimaa unzila ilayhi min rabbihie wa-l-mu'minoen, kullun aamana bi-llaahi wamalaa'ikatihie wakutubihie warusulihie laa nufarriqu bayna ahadin min rusulih, waqaaloe sami3naa wa'ata3naa, ghufraanaka rabbanaa wa'ilayka-l-masier, laa yukallifu-llaahu nafsan illaa wus3ahaa, lahaa maa kasabat wa3alayhaa ma-ktasabat, rabbanaa laa tu'aakhidhnaa in nasienaa aw akhta'naa, rabbanaa walaa tahmil 3alaynaa isran kamaa hamaltahoe 3ala-lladhiena min qablinaa, rabbanaa walaa tuhammilnaa maa laa taaqata lanaa bih, wa-3fu 3annaa wa-ghfir lanaa wa-rhamnaa, anta mawlaanaa fa-nsurnaa 3ala-l-qawmi-l-kaafirien",
} satisfies AdhkarTexts;

/**
 * Like PARDON_AND_WELL_BEING, this wording cites its source by number, here ٨٨. The blink of an
 * eye in the Arabic, "tarfata 3ayn", is kept as an image in English but becomes "geen ogenblik",
 * not a moment, in Dutch. The two translations each follow the Arabic, so neither should be
 * corrected by comparing it with the other alone.
 */
export const LEAVE_ME_NOT_TO_MYSELF = {
  text: "«يَا حَيُّ يَا قَيُّومُ بِرَحْمَتِكَ أَسْتَغيثُ أَصْلِحْ لِي شَأْنِيَ كُلَّهُ وَلاَ تَكِلْنِي إِلَى نَفْسِي طَرْفَةَ عَيْنٍ» [حصن المسلم ٨٨]",
  textNL:
    "O Levende, o Zelfbestaande, bij Uw barmhartigheid zoek ik hulp. Maak al mijn zaken in orde en laat mij geen ogenblik aan mijzelf over.",
  textEN:
    "O Ever-Living, O Sustainer, by Your mercy I seek help. Set right all my affairs and do not leave me to myself for the blink of an eye.",
  translit:
    "Yaa hayyu yaa qayyoemu birahmatika astaghiethu aslih lie sha'niya kullahu walaa takilnie ilaa nafsie tarfata 3ayn",
} satisfies AdhkarTexts;

/** The last three suras together. */
export const LAST_SURAS = {
  text: "﴿قُلۡ هُوَ ٱللَّهُ أَحَدٌ (١) ٱللَّهُ ٱلصَّمَدُ (٢) لَمۡ يَلِدۡ وَلَمۡ يُولَدۡ (٣) وَلَمۡ يَكُن لَّهُۥ كُفُوًا أَحَدُۢ (٤)﴾ [الإخلاص: ١-٤] ﴿قُلۡ أَعُوذُ بِرَبِّ ٱلۡفَلَقِ (١) مِن شَرِّ مَا خَلَقَ (٢) وَمِن شَرِّ غَاسِقٍ إِذَا وَقَبَ (٣) وَمِن شَرِّ ٱلنَّفَّـٰثَٰتِ فِي ٱلۡعُقَدِ (٤) وَمِن شَرِّ حَاسِدٍ إِذَا حَسَدَ (٥)﴾ [الفلق: ١-٥] ﴿قُلۡ أَعُوذُ بِرَبِّ ٱلنَّاسِ (١) مَلِكِ ٱلنَّاسِ (٢) إِلَٰهِ ٱلنَّاسِ (٣) مِن شَرِّ ٱلۡوَسۡوَاسِ ٱلۡخَنَّاسِ (٤) ٱلَّذِي يُوَسۡوِسُ فِي صُدُورِ ٱلنَّاسِ (٥) مِنَ ٱلۡجِنَّةِ وَٱلنَّاسِ (٦)﴾ [الناس: ١-٦]",
  textNL:
    "Vertaling van de betekenis: Zeg: Hij is Allaah, de Ene. Allaah, van Wie alles afhankelijk is. Hij verwekte niet en werd niet verwekt, en niets is aan Hem gelijk. [al-Ikhlaas: 1-4] Zeg: ik zoek toevlucht bij de Heer van de dageraad, tegen het kwaad van wat Hij schiep, tegen het kwaad van de duisternis wanneer die invalt, tegen het kwaad van wie op knopen blazen, en tegen het kwaad van een afgunstige wanneer hij afgunstig is. [al-Falaq: 1-5] Zeg: ik zoek toevlucht bij de Heer van de mensen, de Koning van de mensen, de God van de mensen, tegen het kwaad van de influisteraar die zich terugtrekt, die in de harten van de mensen fluistert, van de djinn en de mensen. [an-Naas: 1-6]",
  textEN:
    "Meaning: Say: He is Allaah, the One. Allaah, on Whom all depend. He did not beget and was not begotten, and nothing is equal to Him. [al-Ikhlaas: 1-4] Say: I seek refuge with the Lord of the daybreak, from the evil of what He created, from the evil of darkness when it settles, from the evil of those who blow on knots, and from the evil of an envier when he envies. [al-Falaq: 1-5] Say: I seek refuge with the Lord of mankind, the King of mankind, the God of mankind, from the evil of the retreating whisperer, who whispers in the hearts of mankind, from the jinn and mankind. [an-Naas: 1-6]",
  translit:
    "Qul huwa-llaahu ahad, Allaahu-s-samad, lam yalid walam yoelad, walam yakun lahoe kufuwan ahad. Qul a3oedhu birabbi-l-falaq, min sharri maa khalaq, wamin sharri ghaasiqin idhaa waqab, wamin sharri-n-naffaathaati fi-l-3uqad, wamin sharri haasidin idhaa hasad. Qul a3oedhu birabbi-n-naas, maliki-n-naas, ilaahi-n-naas, min sharri-l-waswaasi-l-khannaas, alladhie yuwaswisu fie sudoeri-n-naas, mina-l-djinnati wa-n-naas",
} satisfies AdhkarTexts;

/**
 * Two halves of the same build, the first asking with "salli" and the second with "baarik", each
 * closing with "innaka hamiedun madjied"; the repeated last sentence is therefore part of the
 * text. The translations keep the two verbs apart, but in opposite ways: Dutch has "zegen" first
 * and "schenk zegeningen" second, English "send blessings upon" first and "bless" second. Aligning
 * one language with the other would swap the halves.
 */
export const SALAAT_ON_THE_PROPHET = {
  text: "«اللَّهُمَّ صَلِّ عَلَى مُحَمَّدٍ، وَعَلَى آلِ مُحَمَّدٍ، كَمَا صَلَّيْتَ عَلَى إِبْرَاهِيمَ وَعَلَى آلِ إِبْرَاهِيمَ، إِنَّكَ حَمِيدٌ مَجِيدٌ، اللَّهُمَّ بَارِكْ عَلَى مُحَمَّدٍ، وَعَلَى آلِ مُحَمَّدٍ، كَمَا بَارَكْتَ عَلَى إِبْرَاهِيمَ، وَعَلَى آلِ إِبْرَاهِيمَ، إِنَّكَ حَمِيدٌ مَجِيدٌ» [صحيح البخاري، كتاب أحاديث الأنبياء]",
  textNL:
    "O Allaah, zegen Moehammad en de familie van Moehammad, zoals U Ibraahiem en de familie van Ibraahiem hebt gezegend. U bent de Lofwaardige, de Glorierijke. O Allaah, schenk zegeningen aan Moehammad en de familie van Moehammad, zoals U zegeningen hebt geschonken aan Ibraahiem en de familie van Ibraahiem. U bent de Lofwaardige, de Glorierijke.",
  textEN:
    "O Allaah, send blessings upon Muhammad and the family of Muhammad, as You sent blessings upon Ibraaheem and the family of Ibraaheem. You are Praiseworthy, Glorious. O Allaah, bless Muhammad and the family of Muhammad, as You blessed Ibraaheem and the family of Ibraaheem. You are Praiseworthy, Glorious.",
  translit:
    "Allaahumma salli 3alaa muhammad, wa3alaa aali muhammad, kamaa sallayta 3alaa ibraahiema wa3alaa aali ibraahiem, innaka hamiedun madjied, Allaahumma baarik 3alaa muhammad, wa3alaa aali muhammad, kamaa baarakta 3alaa ibraahiem, wa3alaa aali ibraahiem, innaka hamiedun madjied",
} satisfies AdhkarTexts;

/**
 * Begins with the words of TAHLIEL and goes on with praise, glorification, "Allaahu akbar" and the
 * sentence on might and power. The prayer for forgiveness that may follow is not included: the
 * waking list puts it in its howTo, because it is a choice and not a fixed part. This object has
 * no reward or howTo key, so whoever spreads it supplies both. The order of its keys has no effect
 * on the result.
 */
export const WOKEN_AT_NIGHT = {
  text: "«لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ، لَهُ الْمُلْكُ، وَلَهُ الْحَمْدُ، وَهُوَ عَلَى كُلِّ شَىْءٍ قَدِيرٌ. الْحَمْدُ لِلَّهِ، وَسُبْحَانَ اللَّهِ، وَلاَ إِلَهَ إِلاَّ اللَّهُ، وَاللَّهُ أَكْبَرُ، وَلاَ حَوْلَ وَلاَ قُوَّةَ إِلاَّ بِاللَّهِ» [صحيح البخاري، كتاب التهجد]",
  translit:
    "Laa ilaaha illa-llaahu wahdahu laa sharieka lah, lahu-l-mulk, walahu-l-hamd, wahuwa 3alaa kulli shay'in qadier. Al-hamdu lillaah, wasubhaana-llaah, walaa ilaaha illa-llaah, wa-llaahu akbar, walaa hawla walaa quwwata illaa bi-llaah",
  textNL:
    "Niets heeft het recht aanbeden te worden behalve Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe, en Hij is tot alles in staat. Lof aan Allaah, glorie aan Allaah, er is geen god dan Allaah, en Allaah is de Grootste. Er is geen macht en geen kracht dan door Allaah.",
  textEN:
    "None has the right to be worshipped but Allaah alone, without partner. His is the dominion and His is the praise, and He has power over all things. Praise be to Allaah, glory be to Allaah, there is no god but Allaah, and Allaah is the Greatest. There is no might and no power except through Allaah.",
} satisfies AdhkarTexts;

/**
 * The closing words, "min sharri maa khalaq", are also the second verse of AL_FALAQ, and both
 * translations render them identically in the two places. This text is nevertheless quoted as a
 * hadith, in « » and without "Meaning:". English says refuge "in" the words here, and "with" where
 * the refuge is Allaah Himself, as in "with the Lord of the daybreak".
 */
export const PERFECT_WORDS = {
  text: "«أَعُوذُ بِكَلِمَاتِ اللَّهِ التَّامَّاتِ مِنْ شَرِّ مَا خَلَقَ» [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
  textNL: "Ik zoek toevlucht bij de volmaakte woorden van Allaah tegen het kwaad van wat Hij schiep.",
  textEN: "I seek refuge in the perfect words of Allaah from the evil of what He created.",
  translit: "A3oedhu bikalimaati-llaahi-t-taammaati min sharri maa khalaq",
} satisfies AdhkarTexts;

/**
 * The quotation starts at the prayer itself and leaves out the opening of verse 23, which says who
 * is speaking. The reference thus names the verse the words come from, not a complete verse.
 * Replacing the text with the full verse would put a narrating phrase into something meant to be
 * said, and would no longer match the transliteration, which starts at "Rabbanaa".
 */
export const WE_WRONGED_OURSELVES = {
  text: "﴿رَبَّنَا ظَلَمۡنَآ أَنفُسَنَا وَإِن لَّمۡ تَغۡفِرۡ لَنَا وَتَرۡحَمۡنَا لَنَكُونَنَّ مِنَ ٱلۡخَٰسِرِينَ﴾ [الأعراف: ٢٣]",
  textNL:
    "Vertaling van de betekenis: Onze Heer, wij hebben onszelf onrecht aangedaan. Als U ons niet vergeeft en ons niet barmhartig bent, behoren wij zeker tot de verliezers. [al-A3raaf: 23]",
  textEN:
    "Meaning: Our Lord, we have wronged ourselves. If You do not forgive us and have mercy on us, we will surely be among the losers. [al-A3raaf: 23]",
  translit: "Rabbanaa dhalamnaa anfusanaa wa'in lam taghfir lanaa watarhamnaa lanakoenanna mina-l-khaasirien",
} satisfies AdhkarTexts;

/**
 * Four short verses, 25 to 28, joined into one sentence in the translations. Numbers follow the
 * first three in the Arabic; the fourth, "yafqahoe qawlie", has none and is covered by the range
 * in the reference. Code that splits the text at the numbers must therefore also take what remains
 * after the last one. The quotation begins after the words that introduce the speaker.
 */
export const OPEN_UP_MY_BREAST = {
  text: "﴿رَبِّ ٱشۡرَحۡ لِي صَدۡرِي (٢٥) وَيَسِّرۡ لِيٓ أَمۡرِي (٢٦) وَٱحۡلُلۡ عُقۡدَةࣰ مِّن لِّسَانِي (٢٧) يَفۡقَهُواْ قَوۡلِي﴾ [طه: ٢٥-٢٨]",
  textNL:
    "Vertaling van de betekenis: Mijn Heer, verruim mijn borst, maak mijn taak gemakkelijk en maak de knoop los van mijn tong, zodat zij mijn woorden begrijpen. [Taa-Haa: 25-28]",
  textEN:
    "Meaning: My Lord, open up my breast, make my task easy and untie the knot from my tongue, so that they understand my words. [Taa-Haa: 25-28]",
  translit: "Rabbi-shrah lie sadrie, wayassir lie amrie, wa-hlul 3uqdatan min lisaanie, yafqahoe qawlie",
} satisfies AdhkarTexts;

/**
 * Part of verse 87, beginning at the words of the prayer. The first letter carries a doubling
 * mark, لَّآ, which comes from the word before it in the full verse; the transliteration starts
 * with a plain "Laa", as it is said when one begins here. In "mina-dh-dhaalimien" the article's l
 * has merged into the next sound, hence "dh" twice.
 */
export const YOONUS_IN_THE_FISH = {
  text: "﴿لَّآ إِلَٰهَ إِلَّآ أَنتَ سُبۡحَٰنَكَ إِنِّي كُنتُ مِنَ ٱلظَّـٰلِمِينَ﴾ [الأنبياء: ٨٧]",
  textNL:
    "Vertaling van de betekenis: Er is geen god dan U, glorie aan U. Ik behoorde tot de onrechtplegers. [al-Anbiyaa': 87]",
  textEN: "Meaning: There is no god but You, glory be to You. I was one of the wrongdoers. [al-Anbiyaa': 87]",
  translit: "Laa ilaaha illaa anta subhaanaka innie kuntu mina-dh-dhaalimien",
} satisfies AdhkarTexts;

/**
 * The prayer from two verses, without the command to say it that precedes it in the Quran. As in
 * YOONUS_IN_THE_FISH, the doubling mark on the first letter is left over from the preceding word,
 * and the transliteration has a single "R". Just the first verse has its number in the text, (٩٧);
 * the range supplies the second. The sura's name is spelled per language: al-Moe'minoen and
 * al-Mu'minoon.
 */
export const PROMPTINGS_OF_THE_DEVILS = {
  text: "﴿رَّبِّ أَعُوذُ بِكَ مِنۡ هَمَزَٰتِ ٱلشَّيَٰطِينِ (٩٧) وَأَعُوذُ بِكَ رَبِّ أَن يَحۡضُرُونِ﴾ [المؤمنون: ٩٧-٩٨]",
  textNL:
    "Vertaling van de betekenis: Mijn Heer, ik zoek toevlucht bij U tegen de ingevingen van de satans, en ik zoek toevlucht bij U, mijn Heer, tegen hun aanwezigheid bij mij. [al-Moe'minoen: 97-98]",
  textEN:
    "Meaning: My Lord, I seek refuge with You from the promptings of the devils, and I seek refuge with You, my Lord, from their coming near me. [al-Mu'minoon: 97-98]",
  translit: "Rabbi a3oedhu bika min hamazaati-sh-shayaatien, wa'a3oedhu bika rabbi an yahduroen",
} satisfies AdhkarTexts;

/**
 * The last part of verse 201, from "Rabbanaa" on, so the reference again names more than is
 * quoted. The Arabic repeats one word, "hasanatan", for both lives, and the translations repeat
 * "het goede" and "good" to match. No verse number stands inside the text, since a single verse is
 * cited and the reference already gives it.
 */
export const GOOD_IN_BOTH_LIVES = {
  text: "﴿رَبَّنَآ ءَاتِنَا فِي ٱلدُّنۡيَا حَسَنَةࣰ وَفِي ٱلۡأٓخِرَةِ حَسَنَةࣰ وَقِنَا عَذَابَ ٱلنَّارِ﴾ [البقرة: ٢٠١]",
  textNL:
    "Vertaling van de betekenis: Onze Heer, geef ons in deze wereld het goede en in het hiernamaals het goede, en bescherm ons tegen de bestraffing van het Vuur. [al-Baqarah: 201]",
  textEN:
    "Meaning: Our Lord, give us good in this world and good in the hereafter, and protect us from the punishment of the Fire. [al-Baqarah: 201]",
  translit: "Rabbanaa aatinaa fi-d-dunyaa hasanatan wafi-l-aakhirati hasanatan waqinaa 3adhaaba-n-naar",
} satisfies AdhkarTexts;
