/*
 * Builds one constant that maps occasions around the prayer to ordered lists of remembrances, each
 * with Arabic, Dutch and English strings and, for recited words, a transliteration. Nothing is
 * computed beyond object spreads, which run once when the module loads and copy shared fields into
 * the entries. Spread order matters because a later key replaces an earlier one:
 * SALAAT_ON_THE_PROPHET comes first in its two entries, so the reward and howTo strings below it
 * win. Entries that describe an act, such as praying two rak3ahs, have no translit. Repeat counts
 * exist solely as prose, so changing "ten times" after maghrib means editing the text in each
 * language.
 */
import { type AdhkarGroup, GENERAL_MERIT } from "./items";
import { SALAAT_ON_THE_PROPHET } from "./wordings";

/**
 * Spread into two entries of inside_prayer, the doubled "Rabbi-ghfir lie" and the longer request
 * for mercy, well-being, guidance and provision. Each spread copies the three strings, so one edit
 * here changes the direction in both entries. The key names must match those the other entries
 * write by hand, because the spread puts them in the entry unchanged. TypeScript does not run its
 * excess-property check on spread keys, and entries without a howTo are already accepted in
 * PRAYER, so a misspelled key here could go unreported and leave one language without its
 * direction.
 */
const BETWEEN = {
  howTo: "في الجلوس بين السجدتين",
  howToNL: "Zittend tussen de twee neerknielingen.",
  howToEN: "Sitting between the two prostrations.",
};
/**
 * Shared by the three alternative opening supplications that start inside_prayer: "Allaahumma
 * baa3id", "Subhaanaka-llaahumma" and "Waddjahtu wadjhiya". The three strings are not
 * word-for-word equal: the Arabic places the moment after the opening takbeer, while the Dutch and
 * English say at the beginning of the prayer, and all three end the moment before al-Faatihah.
 * Keep that limit in step when rewording one of them. The night_prayer openings do not use this
 * constant; they write their own direction, at the beginning of the night prayer, so an edit here
 * leaves them as they are.
 */
const OPENING = {
  howTo: "بعد تكبيرة الإحرام وقبل الفاتحة",
  howToNL: "Aan het begin van het gebed, voor al-Faatihah.",
  howToEN: "At the beginning of the prayer, before al-Faatihah.",
};
/**
 * Used by three of the four bowing entries. The first, "Subhaana rabbiya-l-3adhiem", writes its
 * direction out because it adds a count, three times or more; spreading this constant at the end
 * of that entry would replace the longer direction and lose the count. Two of the entries that do
 * use it, "Subhaanaka-llaahumma rabbanaa" and "Subboehun quddoesun", have a reward text that
 * mentions prostration as well as bowing. They are listed once, under bowing, so the mention of
 * prostration reaches the reader through the reward strings and not through howTo.
 */
const BOWING = { howTo: "في الركوع", howToNL: "In de buiging.", howToEN: "While bowing." };
/**
 * Goes into the two entries that follow the bowing ones, "Rabbanaa walaka-l-hamd" and the longer
 * "Rabbanaa laka-l-hamdu mil'a-s-samaawaati". It is the last item in both object literals, so a
 * howTo, howToNL or howToEN written above the spread would be overwritten by these values. An
 * entry that needs its own direction must either drop the spread or place its own keys after it.
 * Today neither entry sets those keys itself, so the spread merely fills them in. The
 * inside_prayer array follows the course of the prayer, which is why these entries stand between
 * bowing and prostrating; the order of the constants has no such effect.
 */
const RISING = {
  howTo: "بعد الرفع من الركوع",
  howToNL: "Na het oprichten uit de buiging.",
  howToEN: "After rising from bowing.",
};
/**
 * Shared by three prostration entries: "laka sadjadtu", "dhanbie kullahu" and "a3oedhu biridaaka".
 * As with bowing, the short glorification, here "Subhaana rabbiya-l-a3laa", keeps a handwritten
 * direction because it adds three times or more. The "a3oedhu biridaaka" supplication also occurs
 * in the witr list as a separate literal, with "innie" added, another source and no howTo. The two
 * are not linked, so a correction to the translation of one has to be repeated in the other, and a
 * change to this constant affects the inside_prayer entry alone.
 */
const PROSTRATING = { howTo: "في السجود", howToNL: "In de neerknieling.", howToEN: "While prostrating." };
/**
 * Closes inside_prayer: the refuge from four things and the "dhalamtu nafsie" supplication both
 * take their direction from here. It sets two limits, after the last tashahhud and before the
 * salaam. The entry just before them, built from SALAAT_ON_THE_PROPHET, gives only the first limit
 * and therefore writes its own strings; it also spreads its shared wording first, so that its own
 * reward and howTo come later and win. The tashahhud entry has a different direction again,
 * sitting in the tashahhud. Replacing either of those with this constant would change what the
 * reader is told about the moment, not just remove repetition.
 */
const BEFORE_THE_END = {
  howTo: "بعد التشهد الأخير وقبل السلام",
  howToNL: "Na de laatste tashahhoed, voor de salaam.",
  howToEN: "After the last tashahhud, before the salaam.",
};

/** Around and inside the prayer. */
export const PRAYER: AdhkarGroup = {
  night_prayer: [
    {
      text: "«اللَّهُمَّ لَكَ الْحَمْدُ أَنْتَ قَيِّمُ السَّمَوَاتِ وَالأَرْضِ وَمَنْ فِيهِنَّ وَلَكَ الْحَمْدُ، لَكَ مُلْكُ السَّمَوَاتِ وَالأَرْضِ وَمَنْ فِيهِنَّ، وَلَكَ الْحَمْدُ أَنْتَ نُورُ السَّمَوَاتِ وَالأَرْضِ، وَلَكَ الْحَمْدُ أَنْتَ الْحَقُّ، وَوَعْدُكَ الْحَقُّ، وَلِقَاؤُكَ حَقٌّ، وَقَوْلُكَ حَقٌّ، وَالْجَنَّةُ حَقٌّ، وَالنَّارُ حَقٌّ، وَالنَّبِيُّونَ حَقٌّ، وَمُحَمَّدٌ صلى الله عليه وسلم حَقٌّ، وَالسَّاعَةُ حَقٌّ، اللَّهُمَّ لَكَ أَسْلَمْتُ، وَبِكَ آمَنْتُ وَعَلَيْكَ تَوَكَّلْتُ، وَإِلَيْكَ أَنَبْتُ، وَبِكَ خَاصَمْتُ، وَإِلَيْكَ حَاكَمْتُ، فَاغْفِرْ لِي مَا قَدَّمْتُ وَمَا أَخَّرْتُ، وَمَا أَسْرَرْتُ وَمَا أَعْلَنْتُ، أَنْتَ الْمُقَدِّمُ وَأَنْتَ الْمُؤَخِّرُ، لاَ إِلَهَ إِلاَّ أَنْتَ» [صحيح البخاري، كتاب التهجد]",
      textNL:
        "O Allaah, U komt de lof toe. U onderhoudt de hemelen, de aarde en wie daarin zijn. U komt de lof toe; aan U behoort de heerschappij over de hemelen, de aarde en wie daarin zijn. U komt de lof toe; U bent het licht van de hemelen en de aarde. U komt de lof toe; U bent de Waarheid, Uw belofte is waar, de ontmoeting met U is waar, Uw woord is waar, het Paradijs is waar, het Vuur is waar, de profeten zijn waar, Moehammad ﷺ is waar en het Uur is waar. O Allaah, aan U geef ik mij over, in U geloof ik, op U vertrouw ik, tot U keer ik terug, met U redetwist ik en U vraag ik om te oordelen. Vergeef mij dus wat ik eerder deed en wat ik later doe, wat ik verborg en wat ik toonde. U brengt naar voren en U stelt uit. Er is geen god dan U.",
      textEN:
        "O Allaah, Yours is the praise. You sustain the heavens, the earth and whoever is in them. Yours is the praise; Yours is the dominion of the heavens, the earth and whoever is in them. Yours is the praise; You are the light of the heavens and the earth. Yours is the praise; You are the Truth, Your promise is true, the meeting with You is true, Your word is true, Paradise is true, the Fire is true, the prophets are true, Muhammad ﷺ is true and the Hour is true. O Allaah, to You I submit, in You I believe, in You I trust, to You I turn, by You I argue and You I ask to judge. So forgive me what I did before and what I do later, what I hid and what I showed. You bring forward and You put back. There is no god but You.",
      translit:
        "Allaahumma laka-l-hamdu anta qayyimu-s-samaawaati wa-l-ardi waman fiehinna walaka-l-hamd, laka mulku-s-samaawaati wa-l-ardi waman fiehinn, walaka-l-hamdu anta noeru-s-samaawaati wa-l-ard, walaka-l-hamdu anta-l-haqq, wawa3duka-l-haqq, waliqaa'uka haqq, waqawluka haqq, wa-l-djannatu haqq, wa-n-naaru haqq, wa-n-nabiyyoena haqq, wamuhammadun salla-llaahu 3alayhi wasallama haqq, wa-s-saa3atu haqq, Allaahumma laka aslamt, wabika aamantu wa3alayka tawakkalt, wa'ilayka anabt, wabika khaasamt, wa'ilayka haakamt, fa-ghfir lie maa qaddamtu wamaa akkhart, wamaa asrartu wamaa a3lant, anta-l-muqaddimu wa'anta-l-mu'akkhir, laa ilaaha illaa ant",
      reward: "كان النبي ﷺ يقولها إذا قام من الليل يتهجد [صحيح البخاري، كتاب التهجد]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij 's nachts opstond om te bidden [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ said this when he got up at night to pray [Sahih al-Bukhari]",
      howTo: "في أول صلاة الليل",
      howToNL: "Aan het begin van het nachtgebed.",
      howToEN: "At the beginning of the night prayer.",
    },
    {
      text: "«اللَّهُمَّ رَبَّ جِبْرَائِيلَ وَمِيكَائِيلَ وَإِسْرَافِيلَ فَاطِرَ السَّمَوَاتِ وَالأَرْضِ عَالِمَ الْغَيْبِ وَالشَّهَادَةِ أَنْتَ تَحْكُمُ بَيْنَ عِبَادِكَ فِيمَا كَانُوا فِيهِ يَخْتَلِفُونَ اهْدِنِي لِمَا اخْتُلِفَ فِيهِ مِنَ الْحَقِّ بِإِذْنِكَ إِنَّكَ تَهْدِي مَنْ تَشَاءُ إِلَى صِرَاطٍ مُسْتَقِيمٍ» [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      textNL:
        "O Allaah, Heer van Djibriel, Miekaa'iel en Israafiel, Schepper van de hemelen en de aarde, Kenner van het verborgene en het zichtbare: U oordeelt tussen Uw dienaren over dat waarover zij verschillen. Leid mij met Uw toestemming naar de waarheid waarover men verschilt, want U leidt wie U wilt naar een recht pad.",
      textEN:
        "O Allaah, Lord of Jibreel, Meekaa'eel and Israafeel, Creator of the heavens and the earth, Knower of the unseen and the seen: You judge between Your servants in that about which they differ. Guide me by Your permission to the truth about which people differ, for You guide whom You will to a straight path.",
      translit:
        "Allaahumma rabba djibraa'iela wamiekaa'iela wa'israafiela faatira-s-samaawaati wa-l-ardi 3aalima-l-ghaybi wa-sh-shahaadati anta tahkumu bayna 3ibaadika fiemaa kaanoe fiehi yakhtalifoen, ihdinie lima-khtulifa fiehi mina-l-haqqi bi'idhnika innaka tahdie man tashaa'u ilaa siraatin mustaqiem",
      reward: "كان النبي ﷺ يفتتح بها صلاته إذا قام من الليل [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "De Profeet ﷺ begon hiermee zijn gebed wanneer hij 's nachts opstond [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ began his prayer with this when he got up at night [Sahih Muslim]",
      howTo: "في أول صلاة الليل",
      howToNL: "Aan het begin van het nachtgebed.",
      howToEN: "At the beginning of the night prayer.",
    },
    {
      text: "«اللَّهُمَّ اجْعَلْ فِي قَلْبِي نُورًا، وَفِي بَصَرِي نُورًا، وَفِي سَمْعِي نُورًا، وَعَنْ يَمِينِي نُورًا، وَعَنْ يَسَارِي نُورًا، وَفَوْقِي نُورًا، وَتَحْتِي نُورًا، وَأَمَامِي نُورًا، وَخَلْفِي نُورًا، وَاجْعَلْ لِي نُورًا» [صحيح البخاري، كتاب الدعوات]",
      textNL:
        "O Allaah, leg licht in mijn hart, in mijn ogen en in mijn gehoor, rechts van mij en links van mij, boven mij en onder mij, voor mij en achter mij, en geef mij licht.",
      textEN:
        "O Allaah, place light in my heart, in my sight and in my hearing, on my right and on my left, above me and below me, before me and behind me, and give me light.",
      translit:
        "Allaahumma-dj3al fie qalbie noeraa, wafie basarie noeraa, wafie sam3ie noeraa, wa3an yamienie noeraa, wa3an yasaarie noeraa, wafawqie noeraa, watahtie noeraa, wa'amaamie noeraa, wakhalfie noeraa, wa-dj3al lie noeraa",
      reward: "كان من دعاء النبي ﷺ في الليل [صحيح البخاري، كتاب الدعوات]",
      rewardNL: "Dit vroeg de Profeet ﷺ in de nacht [Sahih al-Bukhari]",
      rewardEN: "This the Prophet ﷺ asked at night [Sahih al-Bukhari]",
    },
  ],
  wudu: [
    {
      text: "«بِسْمِ اللَّهِ» [حصن المسلم ١٢]",
      textNL: "In de naam van Allaah.",
      textEN: "In the name of Allaah.",
      translit: "Bismi-llaah",
      reward: "قال النبي ﷺ: لا وضوء لمن لم يذكر اسم الله عليه [سنن أبي داود، كتاب الطهارة]",
      rewardNL: "De Profeet ﷺ zei: wie de naam van Allaah niet noemt, heeft geen wassing [Soenan Abi Dawoed]",
      rewardEN:
        "The Prophet ﷺ said: there is no wudoo for whoever does not mention the name of Allaah [Sunan Abi Dawud]",
      howTo: "في أول الوضوء",
      howToNL: "Aan het begin van de wassing.",
      howToEN: "At the beginning of wudoo.",
    },
    {
      text: "«أَشْهَدُ أَنْ لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ وَأَشْهَدُ أَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ» [صحيح مسلم، كتاب الطهارة]",
      textNL:
        "Ik getuig dat er geen god is dan Allaah alleen, zonder deelgenoot, en ik getuig dat Moehammad Zijn dienaar en boodschapper is.",
      textEN:
        "I bear witness that there is no god but Allaah alone, without partner, and I bear witness that Muhammad is His servant and messenger.",
      translit:
        "Ashhadu an laa ilaaha illa-llaahu wahdahu laa sharieka lahu wa'ashhadu anna muhammadan 3abduhu warasoeluh",
      reward: "«إِلاَّ فُتِحَتْ لَهُ أَبْوَابُ الْجَنَّةِ الثَّمَانِيَةُ يَدْخُلُ مِنْ أَيِّهَا شَاءَ» [صحيح مسلم، كتاب الطهارة]",
      rewardNL:
        "Voor wie dit na de wassing zegt, gaan de acht poorten van het Paradijs open; hij gaat binnen door welke hij wil [Sahih Muslim]",
      rewardEN:
        "For whoever says this after wudoo the eight gates of Paradise are opened; he enters by whichever he wishes [Sahih Muslim]",
      howTo: "بعد الفراغ من الوضوء",
      howToNL: "Na de wassing.",
      howToEN: "After wudoo.",
    },
    {
      text: "«اللَّهُمَّ اجْعَلْنِي مِنَ التَّوَّابِينَ وَاجْعَلْنِي مِنَ الْمُتَطَهِّرِينَ» [جامع الترمذي، كتاب الطهارة]",
      textNL: "O Allaah, laat mij behoren tot wie veel berouw tonen, en laat mij behoren tot wie zich reinigen.",
      textEN: "O Allaah, make me one of those who often repent, and make me one of those who purify themselves.",
      translit: "Allaahumma-dj3alnie mina-t-tawwaabiena wa-dj3alnie mina-l-mutatahhirien",
      ...GENERAL_MERIT,
      howTo: "بعد الفراغ من الوضوء",
      howToNL: "Na de wassing.",
      howToEN: "After wudoo.",
    },
  ],
  adhan: [
    {
      text: "ترديد ما يقوله المؤذن",
      textNL: "Zeg de woorden van de gebedsoproep na.",
      textEN: "Repeat the words of the call to prayer.",
      reward: "«إِذَا سَمِعْتُمُ الْمُؤَذِّنَ فَقُولُوا مِثْلَ مَا يَقُولُ» [صحيح مسلم، كتاب الصلاة]",
      rewardNL: "De Profeet ﷺ zei: als jullie de oproeper horen, zeg dan wat hij zegt [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said: when you hear the caller, say what he says [Sahih Muslim]",
    },
    {
      text: "«لاَ حَوْلَ وَلاَ قُوَّةَ إِلاَّ بِاللَّهِ» [صحيح مسلم، كتاب الصلاة]",
      textNL: "Er is geen macht en geen kracht dan door Allaah.",
      textEN: "There is no might and no power except through Allaah.",
      translit: "Laa hawla walaa quwwata illaa bi-llaah",
      reward: "من ردّد الأذان من قلبه وقالها عند الحيعلتين دخل الجنة [صحيح مسلم، كتاب الصلاة]",
      rewardNL:
        'Wie de oproep uit zijn hart nazegt en dit antwoordt op "kom tot het gebed" en "kom tot het welslagen", gaat het Paradijs binnen [Sahih Muslim]',
      rewardEN:
        'Whoever repeats the call from his heart and answers "come to prayer" and "come to success" with this, enters Paradise [Sahih Muslim]',
      howTo: "عند قول المؤذن: حي على الصلاة، وحي على الفلاح",
      howToNL: 'Bij "hayya 3ala-s-salaah" en "hayya 3ala-l-falaah".',
      howToEN: 'At "hayya 3ala-s-salaah" and "hayya 3ala-l-falaah".',
    },
    {
      text: "«أَشْهَدُ أَنْ لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ وَأَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ رَضِيتُ بِاللَّهِ رَبًّا وَبِمُحَمَّدٍ رَسُولاً وَبِالإِسْلاَمِ دِينًا» [صحيح مسلم، كتاب الصلاة]",
      textNL:
        "Ik getuig dat er geen god is dan Allaah alleen, zonder deelgenoot, en dat Moehammad Zijn dienaar en boodschapper is. Ik ben tevreden met Allaah als Heer, met Moehammad als boodschapper en met de islam als godsdienst.",
      textEN:
        "I bear witness that there is no god but Allaah alone, without partner, and that Muhammad is His servant and messenger. I am content with Allaah as Lord, with Muhammad as messenger and with Islam as religion.",
      translit:
        "Ashhadu an laa ilaaha illa-llaahu wahdahu laa sharieka lahu wa'anna muhammadan 3abduhu warasoeluhu radietu bi-llaahi rabban wabimuhammadin rasoelan wabi-l-islaami dienaa",
      reward: "من قالها حين يسمع المؤذن غُفر له ذنبه [صحيح مسلم، كتاب الصلاة]",
      rewardNL: "Wie dit zegt wanneer hij de oproeper hoort, hem wordt zijn zonde vergeven [Sahih Muslim]",
      rewardEN: "Whoever says this when he hears the caller is forgiven his sin [Sahih Muslim]",
    },
    {
      ...SALAAT_ON_THE_PROPHET,
      reward: "من صلى على النبي ﷺ صلاة صلى الله عليه بها عشرًا [صحيح مسلم، كتاب الصلاة]",
      rewardNL:
        "Wie één keer om zegeningen over de Profeet ﷺ vraagt, wordt door Allaah tien keer gezegend [Sahih Muslim]",
      rewardEN: "Whoever asks for blessings on the Prophet ﷺ once is blessed by Allaah ten times [Sahih Muslim]",
      howTo: "بعد الأذان",
      howToNL: "Na de oproep.",
      howToEN: "After the call.",
    },
    {
      text: "«اللَّهُمَّ رَبَّ هَذِهِ الدَّعْوَةِ التَّامَّةِ وَالصَّلاَةِ الْقَائِمَةِ آتِ مُحَمَّدًا الْوَسِيلَةَ وَالْفَضِيلَةَ وَابْعَثْهُ مَقَامًا مَحْمُودًا الَّذِي وَعَدْتَهُ» [صحيح البخاري، كتاب الأذان]",
      textNL:
        "O Allaah, Heer van deze volmaakte oproep en van het gebed dat nu wordt verricht, geef Moehammad de hoogste plaats en de voorrang, en doe hem opstaan in de geprezen positie die U hem hebt beloofd.",
      textEN:
        "O Allaah, Lord of this perfect call and of the prayer about to be established, give Muhammad the highest place and the precedence, and raise him to the praised position that You promised him.",
      translit:
        "Allaahumma rabba haadhihi-d-da3wati-t-taammati wa-s-salaati-l-qaa'imati aati muhammadani-l-wasielata wa-l-fadielata wa-b3athhu maqaaman mahmoedani-lladhie wa3adtah",
      reward: "«حَلَّتْ لَهُ شَفَاعَتِي يَوْمَ الْقِيَامَةِ» [صحيح البخاري، كتاب الأذان]",
      rewardNL:
        "Wie dit na de oproep zegt, heeft op de Dag der Opstanding recht op de voorspraak van de Profeet ﷺ [Sahih al-Bukhari]",
      rewardEN:
        "Whoever says this after the call has a right to the Prophet's ﷺ intercession on the Day of Resurrection [Sahih al-Bukhari]",
      howTo: "بعد الأذان",
      howToNL: "Na de oproep.",
      howToEN: "After the call.",
    },
    {
      text: "الدعاء بين الأذان والإقامة بما شئت",
      textNL: "Vraag Allaah tussen de oproep en de iqaamah wat u wilt.",
      textEN: "Ask Allaah for what you wish between the call and the iqaamah.",
      reward: "«لاَ يُرَدُّ الدُّعَاءُ بَيْنَ الأَذَانِ وَالإِقَامَةِ» [سنن أبي داود، كتاب الصلاة]",
      rewardNL: "De smeekbede tussen de oproep en de iqaamah wordt niet afgewezen [Soenan Abi Dawoed]",
      rewardEN: "The supplication between the call and the iqaamah is not turned away [Sunan Abi Dawud]",
    },
  ],
  inside_prayer: [
    {
      text: "«اللَّهُمَّ بَاعِدْ بَيْنِي وَبَيْنَ خَطَايَاىَ كَمَا بَاعَدْتَ بَيْنَ الْمَشْرِقِ وَالْمَغْرِبِ، اللَّهُمَّ نَقِّنِي مِنَ الْخَطَايَا كَمَا يُنَقَّى الثَّوْبُ الأَبْيَضُ مِنَ الدَّنَسِ، اللَّهُمَّ اغْسِلْ خَطَايَاىَ بِالْمَاءِ وَالثَّلْجِ وَالْبَرَدِ» [صحيح البخاري، كتاب الأذان]",
      textNL:
        "O Allaah, verwijder mij van mijn zonden zoals U het oosten van het westen hebt verwijderd. O Allaah, reinig mij van de zonden zoals een wit kleed van vuil wordt gereinigd. O Allaah, was mijn zonden weg met water, sneeuw en hagel.",
      textEN:
        "O Allaah, distance me from my sins as You have distanced the east from the west. O Allaah, purify me of sins as a white garment is purified of dirt. O Allaah, wash away my sins with water, snow and hail.",
      translit:
        "Allaahumma baa3id baynie wabayna khataayaaya kamaa baa3adta bayna-l-mashriqi wa-l-maghrib, Allaahumma naqqinie mina-l-khataayaa kamaa yunaqqa-th-thawbu-l-abyadu mina-d-danas, Allaahumma-ghsil khataayaaya bi-l-maa'i wa-th-thaldji wa-l-barad",
      reward: "كان النبي ﷺ يقولها بين التكبير والقراءة [صحيح البخاري، كتاب الأذان]",
      rewardNL: "De Profeet ﷺ zei dit tussen de takbier en het reciteren [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ said this between the takbeer and the recitation [Sahih al-Bukhari]",
      ...OPENING,
    },
    {
      text: "«سُبْحَانَكَ اللَّهُمَّ وَبِحَمْدِكَ وَتَبَارَكَ اسْمُكَ وَتَعَالَى جَدُّكَ وَلاَ إِلَهَ غَيْرُكَ» [سنن أبي داود، كتاب الصلاة]",
      textNL:
        "Glorie aan U, o Allaah, en U komt de lof toe. Gezegend is Uw naam en verheven is Uw majesteit, en er is geen god dan U.",
      textEN:
        "Glory be to You, O Allaah, and Yours is the praise. Blessed is Your name and exalted is Your majesty, and there is no god but You.",
      translit: "Subhaanaka-llaahumma wabihamdika watabaaraka-smuka wata3aalaa djadduka walaa ilaaha ghayruk",
      reward: "كان النبي ﷺ يقولها إذا استفتح الصلاة [سنن أبي داود، كتاب الصلاة]",
      rewardNL: "De Profeet ﷺ zei dit bij het begin van het gebed [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this at the beginning of the prayer [Sunan Abi Dawud]",
      ...OPENING,
    },
    {
      text: "«وَجَّهْتُ وَجْهِيَ لِلَّذِي فَطَرَ السَّمَوَاتِ وَالأَرْضَ حَنِيفًا وَمَا أَنَا مِنَ الْمُشْرِكِينَ إِنَّ صَلاَتِي وَنُسُكِي وَمَحْيَاىَ وَمَمَاتِي لِلَّهِ رَبِّ الْعَالَمِينَ لاَ شَرِيكَ لَهُ وَبِذَلِكَ أُمِرْتُ وَأَنَا مِنَ الْمُسْلِمِينَ اللَّهُمَّ أَنْتَ الْمَلِكُ لاَ إِلَهَ إِلاَّ أَنْتَ. أَنْتَ رَبِّي وَأَنَا عَبْدُكَ ظَلَمْتُ نَفْسِي وَاعْتَرَفْتُ بِذَنْبِي فَاغْفِرْ لِي ذُنُوبِي جَمِيعًا إِنَّهُ لاَ يَغْفِرُ الذُّنُوبَ إِلاَّ أَنْتَ وَاهْدِنِي لأَحْسَنِ الأَخْلاَقِ لاَ يَهْدِي لأَحْسَنِهَا إِلاَّ أَنْتَ وَاصْرِفْ عَنِّي سَيِّئَهَا لاَ يَصْرِفُ عَنِّي سَيِّئَهَا إِلاَّ أَنْتَ لَبَّيْكَ وَسَعْدَيْكَ وَالْخَيْرُ كُلُّهُ فِي يَدَيْكَ وَالشَّرُّ لَيْسَ إِلَيْكَ أَنَا بِكَ وَإِلَيْكَ تَبَارَكْتَ وَتَعَالَيْتَ أَسْتَغْفِرُكَ وَأَتُوبُ إِلَيْكَ» [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      textNL:
        "Ik wend mijn gezicht tot Hem Die de hemelen en de aarde schiep, zuiver in het geloof, en ik behoor niet tot wie Hem deelgenoten toekennen. Mijn gebed, mijn offer, mijn leven en mijn sterven zijn voor Allaah, de Heer van de werelden. Hij heeft geen deelgenoot; dat is mij bevolen en ik behoor tot de moslims. O Allaah, U bent de Koning, er is geen god dan U. U bent mijn Heer en ik ben Uw dienaar. Ik deed mijzelf onrecht en erken mijn zonde; vergeef mij dus al mijn zonden, want niemand vergeeft de zonden dan U. Leid mij naar het beste karakter, want niemand leidt daarheen dan U, en houd slecht karakter van mij weg, want niemand houdt het van mij weg dan U. Hier ben ik, tot Uw dienst. Al het goede is in Uw handen, en het kwaad wordt niet aan U toegeschreven. Ik besta door U en keer tot U terug. Gezegend en verheven bent U. Ik vraag U om vergeving en keer mij in berouw tot U.",
      textEN:
        "I turn my face to Him Who created the heavens and the earth, pure in faith, and I am not one of those who associate partners with Him. My prayer, my sacrifice, my life and my death are for Allaah, Lord of the worlds. He has no partner; so I was commanded, and I am one of the Muslims. O Allaah, You are the King, there is no god but You. You are my Lord and I am Your servant. I have wronged myself and acknowledge my sin, so forgive me all my sins, for none forgives sins but You. Guide me to the best character, for none guides to it but You, and turn bad character away from me, for none turns it away but You. Here I am, at Your service. All good is in Your hands, and evil is not ascribed to You. I exist by You and return to You. Blessed and exalted are You. I ask Your forgiveness and turn to You in repentance.",
      translit:
        "Waddjahtu wadjhiya lilladhie fatara-s-samaawaati wa-l-arda haniefan wamaa anaa mina-l-mushrikiena inna salaatie wanusukie wamahyaaya wamamaatie lillaahi rabbi-l-3aalamiena laa sharieka lahu wabidhaalika umirtu wa'anaa mina-l-muslimien, Allaahumma anta-l-maliku laa ilaaha illaa ant. Anta rabbie wa'anaa 3abduka dhalamtu nafsie wa-3taraftu bidhanbie fa-ghfir lie dhunoebie djamie3an innahu laa yaghfiru-dh-dhunoeba illaa anta wa-hdinie li'ahsani-l-akhlaaqi laa yahdie li'ahsanihaa illaa anta wa-srif 3annie sayyi'ahaa laa yasrifu 3annie sayyi'ahaa illaa anta labbayka wasa3dayka wa-l-khayru kulluhu fie yadayka wa-sh-sharru laysa ilayka anaa bika wa'ilayka tabaarakta wata3aalayta astaghfiruka wa'atoebu ilayk",
      reward: "كان النبي ﷺ يقولها إذا قام إلى الصلاة [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij ging staan voor het gebed [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this when he stood for prayer [Sahih Muslim]",
      ...OPENING,
    },
    {
      text: "«سُبْحَانَ رَبِّيَ الْعَظِيمِ» [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      textNL: "Glorie aan mijn Heer, de Geweldige.",
      textEN: "Glory be to my Lord, the Mighty.",
      translit: "Subhaana rabbiya-l-3adhiem",
      reward: "كان النبي ﷺ يقولها في ركوعه [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "De Profeet ﷺ zei dit in zijn buiging [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this in his bowing [Sahih Muslim]",
      howTo: "في الركوع، ثلاث مرات أو أكثر",
      howToNL: "In de buiging, drie keer of vaker.",
      howToEN: "While bowing, three times or more.",
    },
    {
      text: "«سُبْحَانَكَ اللَّهُمَّ رَبَّنَا وَبِحَمْدِكَ، اللَّهُمَّ اغْفِرْ لِي» [صحيح البخاري، كتاب الأذان]",
      textNL: "Glorie aan U, o Allaah, onze Heer, en U komt de lof toe. O Allaah, vergeef mij.",
      textEN: "Glory be to You, O Allaah, our Lord, and Yours is the praise. O Allaah, forgive me.",
      translit: "Subhaanaka-llaahumma rabbanaa wabihamdik, Allaahumma-ghfir lie",
      reward: "كان النبي ﷺ يكثر أن يقولها في ركوعه وسجوده [صحيح البخاري، كتاب الأذان]",
      rewardNL: "De Profeet ﷺ zei dit vaak in zijn buiging en neerknieling [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ often said this in his bowing and prostration [Sahih al-Bukhari]",
      ...BOWING,
    },
    {
      text: "«سُبُّوحٌ قُدُّوسٌ رَبُّ الْمَلاَئِكَةِ وَالرُّوحِ» [صحيح مسلم، كتاب الصلاة]",
      textNL: "Verheven, Heilig, Heer van de engelen en de Geest.",
      textEN: "Glorified, Holy, Lord of the angels and the Spirit.",
      translit: "Subboehun quddoesun rabbu-l-malaa'ikati wa-r-roeh",
      reward: "كان النبي ﷺ يقولها في ركوعه وسجوده [صحيح مسلم، كتاب الصلاة]",
      rewardNL: "De Profeet ﷺ zei dit in zijn buiging en neerknieling [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this in his bowing and prostration [Sahih Muslim]",
      ...BOWING,
    },
    {
      text: "«اللَّهُمَّ لَكَ رَكَعْتُ وَبِكَ آمَنْتُ وَلَكَ أَسْلَمْتُ خَشَعَ لَكَ سَمْعِي وَبَصَرِي وَمُخِّي وَعَظْمِي وَعَصَبِي» [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      textNL:
        "O Allaah, voor U buig ik, in U geloof ik en aan U geef ik mij over. Nederig voor U zijn mijn gehoor, mijn ogen, mijn merg, mijn botten en mijn zenuwen.",
      textEN:
        "O Allaah, to You I bow, in You I believe and to You I submit. Humbled before You are my hearing, my sight, my marrow, my bones and my sinews.",
      translit:
        "Allaahumma laka raka3tu wabika aamantu walaka aslamtu khasha3a laka sam3ie wabasarie wamukkhie wa3adhmie wa3asabie",
      reward: "كان النبي ﷺ يقولها إذا ركع [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij boog [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this when he bowed [Sahih Muslim]",
      ...BOWING,
    },
    {
      text: "«رَبَّنَا وَلَكَ الْحَمْدُ، حَمْدًا كَثِيرًا طَيِّبًا مُبَارَكًا فِيهِ» [صحيح البخاري، كتاب الأذان]",
      textNL: "Onze Heer, U komt de lof toe, een overvloedige, goede en gezegende lof.",
      textEN: "Our Lord, Yours is the praise, abundant, good and blessed praise.",
      translit: "Rabbanaa walaka-l-hamd, hamdan kathieran tayyiban mubaarakan fieh",
      reward: "قال النبي ﷺ لمن قالها: رأيت بضعة وثلاثين ملكًا يبتدرونها أيهم يكتبها أول [صحيح البخاري، كتاب الأذان]",
      rewardNL:
        "De Profeet ﷺ zei tegen wie dit zei: ik zag ruim dertig engelen zich haasten om het als eerste op te schrijven [Sahih al-Bukhari]",
      rewardEN:
        "The Prophet ﷺ said to the one who said this: I saw over thirty angels hurrying to be the first to write it down [Sahih al-Bukhari]",
      ...RISING,
    },
    {
      text: "«رَبَّنَا لَكَ الْحَمْدُ مِلْءَ السَّمَوَاتِ وَمِلْءَ الأَرْضِ وَمِلْءَ مَا شِئْتَ مِنْ شَىْءٍ بَعْدُ أَهْلَ الثَّنَاءِ وَالْمَجْدِ لاَ مَانِعَ لِمَا أَعْطَيْتَ وَلاَ مُعْطِيَ لِمَا مَنَعْتَ وَلاَ يَنْفَعُ ذَا الْجَدِّ مِنْكَ الْجَدُّ» [صحيح مسلم، كتاب الصلاة]",
      textNL:
        "Onze Heer, U komt de lof toe, zo veel als de hemelen, de aarde en al wat U verder wilt kunnen bevatten. U bent lof en eer waardig. Niemand houdt tegen wat U geeft en niemand geeft wat U tegenhoudt, en rijkdom baat de rijke niet bij U.",
      textEN:
        "Our Lord, Yours is the praise, filling the heavens, the earth and whatever else You will. You are worthy of praise and glory. None can withhold what You give and none can give what You withhold, and riches do not avail the rich with You.",
      translit:
        "Rabbanaa laka-l-hamdu mil'a-s-samaawaati wamil'a-l-ardi wamil'a maa shi'ta min shay'in ba3du ahla-th-thanaa'i wa-l-madjdi laa maani3a limaa a3tayta walaa mu3tiya limaa mana3ta walaa yanfa3u dha-l-djaddi minka-l-djadd",
      reward: "كان النبي ﷺ يقولها إذا رفع رأسه من الركوع [صحيح مسلم، كتاب الصلاة]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij zijn hoofd uit de buiging ophief [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this when he raised his head from bowing [Sahih Muslim]",
      ...RISING,
    },
    {
      text: "«سُبْحَانَ رَبِّيَ الأَعْلَى» [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      textNL: "Glorie aan mijn Heer, de Allerhoogste.",
      textEN: "Glory be to my Lord, the Most High.",
      translit: "Subhaana rabbiya-l-a3laa",
      reward: "كان النبي ﷺ يقولها في سجوده [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "De Profeet ﷺ zei dit in zijn neerknieling [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this in his prostration [Sahih Muslim]",
      howTo: "في السجود، ثلاث مرات أو أكثر",
      howToNL: "In de neerknieling, drie keer of vaker.",
      howToEN: "While prostrating, three times or more.",
    },
    {
      text: "«اللَّهُمَّ لَكَ سَجَدْتُ وَبِكَ آمَنْتُ وَلَكَ أَسْلَمْتُ سَجَدَ وَجْهِي لِلَّذِي خَلَقَهُ وَصَوَّرَهُ وَشَقَّ سَمْعَهُ وَبَصَرَهُ تَبَارَكَ اللَّهُ أَحْسَنُ الْخَالِقِينَ» [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      textNL:
        "O Allaah, voor U kniel ik neer, in U geloof ik en aan U geef ik mij over. Mijn gezicht knielt neer voor Hem Die het schiep, het vormde en het gehoor en gezicht gaf. Gezegend is Allaah, de beste Schepper.",
      textEN:
        "O Allaah, to You I prostrate, in You I believe and to You I submit. My face prostrates to Him Who created it, shaped it and gave it hearing and sight. Blessed is Allaah, the best of creators.",
      translit:
        "Allaahumma laka sadjadtu wabika aamantu walaka aslamtu sadjada wadjhie lilladhie khalaqahu wasawwarahu washaqqa sam3ahu wabasarahu tabaaraka-llaahu ahsanu-l-khaaliqien",
      reward: "كان النبي ﷺ يقولها إذا سجد [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij neerknielde [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this when he prostrated [Sahih Muslim]",
      ...PROSTRATING,
    },
    {
      text: "«اللَّهُمَّ اغْفِرْ لِي ذَنْبِي كُلَّهُ دِقَّهُ وَجِلَّهُ وَأَوَّلَهُ وَآخِرَهُ وَعَلاَنِيَتَهُ وَسِرَّهُ» [صحيح مسلم، كتاب الصلاة]",
      textNL: "O Allaah, vergeef mij al mijn zonden, klein en groot, de eerste en de laatste, openlijk en verborgen.",
      textEN: "O Allaah, forgive me all my sins, small and great, the first and the last, open and hidden.",
      translit:
        "Allaahumma-ghfir lie dhanbie kullahu diqqahu wadjillahu wa'awwalahu wa'aakhirahu wa3alaaniyatahu wasirrah",
      reward: "كان النبي ﷺ يقولها في سجوده [صحيح مسلم، كتاب الصلاة]",
      rewardNL: "De Profeet ﷺ zei dit in zijn neerknieling [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this in his prostration [Sahih Muslim]",
      ...PROSTRATING,
    },
    {
      text: "«اللَّهُمَّ أَعُوذُ بِرِضَاكَ مِنْ سَخَطِكَ وَبِمُعَافَاتِكَ مِنْ عُقُوبَتِكَ وَأَعُوذُ بِكَ مِنْكَ لاَ أُحْصِي ثَنَاءً عَلَيْكَ أَنْتَ كَمَا أَثْنَيْتَ عَلَى نَفْسِكَ» [صحيح مسلم، كتاب الصلاة]",
      textNL:
        "O Allaah, ik zoek toevlucht bij Uw welbehagen tegen Uw toorn en bij Uw vergeving tegen Uw bestraffing, en ik zoek toevlucht bij U tegen U. Ik kan U niet genoeg prijzen; U bent zoals U Uzelf hebt geprezen.",
      textEN:
        "O Allaah, I seek refuge in Your pleasure from Your anger and in Your pardon from Your punishment, and I seek refuge with You from You. I cannot praise You enough; You are as You have praised Yourself.",
      translit:
        "Allaahumma a3oedhu biridaaka min sakhatika wabimu3aafaatika min 3uqoebatika wa'a3oedhu bika minka laa uhsie thanaa'an 3alayka anta kamaa athnayta 3alaa nafsik",
      reward: "سمعت عائشة رضي الله عنها النبي ﷺ يقولها في سجوده ليلًا [صحيح مسلم، كتاب الصلاة]",
      rewardNL: "3Aa'ishah hoorde de Profeet ﷺ dit 's nachts in zijn neerknieling zeggen [Sahih Muslim]",
      rewardEN: "3Aa'ishah heard the Prophet ﷺ say this at night in his prostration [Sahih Muslim]",
      ...PROSTRATING,
    },
    {
      text: "«رَبِّ اغْفِرْ لِي، رَبِّ اغْفِرْ لِي» [سنن ابن ماجه، كتاب إقامة الصلاة والسنة فيها]",
      textNL: "Mijn Heer, vergeef mij. Mijn Heer, vergeef mij.",
      textEN: "My Lord, forgive me. My Lord, forgive me.",
      translit: "Rabbi-ghfir lie, rabbi-ghfir lie",
      reward: "كان النبي ﷺ يقولها بين السجدتين [سنن ابن ماجه، كتاب إقامة الصلاة والسنة فيها]",
      rewardNL: "De Profeet ﷺ zei dit tussen de twee neerknielingen [Soenan Ibn Maadjah]",
      rewardEN: "The Prophet ﷺ said this between the two prostrations [Sunan Ibn Majah]",
      ...BETWEEN,
    },
    {
      text: "«اللَّهُمَّ اغْفِرْ لِي وَارْحَمْنِي وَعَافِنِي وَاهْدِنِي وَارْزُقْنِي» [سنن أبي داود، كتاب الصلاة]",
      textNL: "O Allaah, vergeef mij, wees mij barmhartig, schenk mij welzijn, leid mij en voorzie mij.",
      textEN: "O Allaah, forgive me, have mercy on me, grant me well-being, guide me and provide for me.",
      translit: "Allaahumma-ghfir lie wa-rhamnie wa3aafinie wa-hdinie wa-rzuqnie",
      reward: "كان النبي ﷺ يقولها بين السجدتين [سنن أبي داود، كتاب الصلاة]",
      rewardNL: "De Profeet ﷺ zei dit tussen de twee neerknielingen [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this between the two prostrations [Sunan Abi Dawud]",
      ...BETWEEN,
    },
    {
      text: "«التَّحِيَّاتُ لِلَّهِ وَالصَّلَوَاتُ وَالطَّيِّبَاتُ، السَّلاَمُ عَلَيْكَ أَيُّهَا النَّبِيُّ وَرَحْمَةُ اللَّهِ وَبَرَكَاتُهُ، السَّلاَمُ عَلَيْنَا وَعَلَى عِبَادِ اللَّهِ الصَّالِحِينَ، أَشْهَدُ أَنْ لاَ إِلَهَ إِلاَّ اللَّهُ وَأَشْهَدُ أَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ» [صحيح البخاري، كتاب العمل فى الصلاة]",
      textNL:
        "Alle eerbetoon, gebeden en goede woorden zijn voor Allaah. Vrede zij met u, o Profeet, en de barmhartigheid van Allaah en Zijn zegeningen. Vrede zij met ons en met de oprechte dienaren van Allaah. Ik getuig dat er geen god is dan Allaah, en ik getuig dat Moehammad Zijn dienaar en boodschapper is.",
      textEN:
        "All greetings, prayers and good words are for Allaah. Peace be upon you, O Prophet, and the mercy of Allaah and His blessings. Peace be upon us and upon the righteous servants of Allaah. I bear witness that there is no god but Allaah, and I bear witness that Muhammad is His servant and messenger.",
      translit:
        "At-tahiyyaatu lillaahi wa-s-salawaatu wa-t-tayyibaat, as-salaamu 3alayka ayyuha-n-nabiyyu warahmatu-llaahi wabarakaatuh, as-salaamu 3alaynaa wa3alaa 3ibaadi-llaahi-s-saalihien, ashhadu an laa ilaaha illa-llaahu wa'ashhadu anna muhammadan 3abduhu warasoeluh",
      reward: "علّمها النبي ﷺ أصحابه ليقولوها في الصلاة [صحيح البخاري، كتاب العمل فى الصلاة]",
      rewardNL: "De Profeet ﷺ leerde zijn metgezellen dit in het gebed te zeggen [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ taught his companions to say this in the prayer [Sahih al-Bukhari]",
      howTo: "في الجلوس للتشهد",
      howToNL: "Zittend, in de tashahhoed.",
      howToEN: "Sitting, in the tashahhud.",
    },
    {
      ...SALAAT_ON_THE_PROPHET,
      reward: "علّمها النبي ﷺ أصحابه لما سألوه كيف يصلون عليه [صحيح البخاري، كتاب التفسير]",
      rewardNL:
        "De Profeet ﷺ leerde dit toen zijn metgezellen vroegen hoe zij om zegeningen over hem moesten vragen [Sahih al-Bukhari]",
      rewardEN:
        "The Prophet ﷺ taught this when his companions asked how to ask for blessings on him [Sahih al-Bukhari]",
      howTo: "بعد التشهد الأخير",
      howToNL: "Na de laatste tashahhoed.",
      howToEN: "After the last tashahhud.",
    },
    {
      text: "«اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنْ عَذَابِ جَهَنَّمَ وَمِنْ عَذَابِ الْقَبْرِ وَمِنْ فِتْنَةِ الْمَحْيَا وَالْمَمَاتِ وَمِنْ شَرِّ فِتْنَةِ الْمَسِيحِ الدَّجَّالِ» [صحيح مسلم، كتاب المساجد ومواضع الصلاة]",
      textNL:
        "O Allaah, ik zoek toevlucht bij U tegen de bestraffing van de Hel, tegen de bestraffing van het graf, tegen de beproeving van leven en dood en tegen het kwaad van de beproeving van de valse messias.",
      textEN:
        "O Allaah, I seek refuge with You from the punishment of Hell, from the punishment of the grave, from the trial of life and death and from the evil of the trial of the false messiah.",
      translit:
        "Allaahumma innie a3oedhu bika min 3adhaabi djahannama wamin 3adhaabi-l-qabri wamin fitnati-l-mahyaa wa-l-mamaati wamin sharri fitnati-l-masiehi-d-daddjaal",
      reward: "أمر النبي ﷺ بالاستعاذة من هذه الأربع بعد التشهد [صحيح مسلم، كتاب المساجد ومواضع الصلاة]",
      rewardNL: "De Profeet ﷺ droeg op na de tashahhoed tegen deze vier toevlucht te zoeken [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ told his companions to seek refuge from these four after the tashahhud [Sahih Muslim]",
      ...BEFORE_THE_END,
    },
    {
      text: "«اللَّهُمَّ إِنِّي ظَلَمْتُ نَفْسِي ظُلْمًا كَثِيرًا وَلاَ يَغْفِرُ الذُّنُوبَ إِلاَّ أَنْتَ، فَاغْفِرْ لِي مَغْفِرَةً مِنْ عِنْدِكَ، وَارْحَمْنِي إِنَّكَ أَنْتَ الْغَفُورُ الرَّحِيمُ» [صحيح البخاري، كتاب الأذان]",
      textNL:
        "O Allaah, ik heb mijzelf veel onrecht aangedaan, en niemand vergeeft de zonden dan U. Schenk mij dus vergeving van U uit en wees mij barmhartig. U bent de Vergevende, de Barmhartige.",
      textEN:
        "O Allaah, I have wronged myself greatly, and none forgives sins but You. So grant me forgiveness from Yourself and have mercy on me. You are the Forgiving, the Merciful.",
      translit:
        "Allaahumma innie dhalamtu nafsie dhulman kathieran walaa yaghfiru-dh-dhunoeba illaa ant, fa-ghfir lie maghfiratan min 3indik, wa-rhamnie innaka anta-l-ghafoeru-r-rahiem",
      reward: "علّمها النبي ﷺ أبا بكر رضي الله عنه ليدعو بها في صلاته [صحيح البخاري، كتاب الأذان]",
      rewardNL: "De Profeet ﷺ leerde dit aan Aboe Bakr, om in zijn gebed te zeggen [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ taught this to Abu Bakr, to say in his prayer [Sahih al-Bukhari]",
      ...BEFORE_THE_END,
    },
  ],
  istikharah: [
    {
      text: "«اللَّهُمَّ إِنِّي أَسْتَخِيرُكَ بِعِلْمِكَ وَأَسْتَقْدِرُكَ بِقُدْرَتِكَ، وَأَسْأَلُكَ مِنْ فَضْلِكَ الْعَظِيمِ، فَإِنَّكَ تَقْدِرُ وَلاَ أَقْدِرُ وَتَعْلَمُ وَلاَ أَعْلَمُ وَأَنْتَ عَلاَّمُ الْغُيُوبِ، اللَّهُمَّ إِنْ كُنْتَ تَعْلَمُ أَنَّ هَذَا الأَمْرَ خَيْرٌ لِي فِي دِينِي وَمَعَاشِي وَعَاقِبَةِ أَمْرِي» «فَاقْدُرْهُ لِي وَيَسِّرْهُ لِي ثُمَّ بَارِكْ لِي فِيهِ، وَإِنْ كُنْتَ تَعْلَمُ أَنَّ هَذَا الأَمْرَ شَرٌّ لِي فِي دِينِي وَمَعَاشِي وَعَاقِبَةِ أَمْرِي» «فَاصْرِفْهُ عَنِّي وَاصْرِفْنِي عَنْهُ، وَاقْدُرْ لِي الْخَيْرَ حَيْثُ كَانَ ثُمَّ أَرْضِنِي» [صحيح البخاري، كتاب التهجد]",
      textNL:
        "O Allaah, ik vraag U door Uw kennis om het beste, door Uw macht om kracht, en om Uw geweldige gunst. U kunt en ik kan niet, U weet en ik weet niet, en U bent de Kenner van het verborgene. O Allaah, als U weet dat deze zaak goed is voor mij in mijn godsdienst, mijn leven en de afloop ervan, beschik haar dan voor mij, maak haar mij gemakkelijk en zegen haar voor mij. En als U weet dat deze zaak slecht is voor mij in mijn godsdienst, mijn leven en de afloop ervan, houd haar dan van mij af en mij van haar, beschik voor mij het goede, waar het ook is, en maak mij er tevreden mee.",
      textEN:
        "O Allaah, I ask You by Your knowledge for what is best, by Your power for strength, and for Your great bounty. You are able and I am not, You know and I do not, and You are the Knower of the unseen. O Allaah, if You know that this matter is good for me in my religion, my life and its outcome, then decree it for me, make it easy for me and bless it for me. And if You know that this matter is bad for me in my religion, my life and its outcome, then turn it away from me and me from it, decree the good for me, wherever it is, and make me content with it.",
      translit:
        "Allaahumma innie astakhieruka bi3ilmika wa'astaqdiruka biqudratik, wa'as'aluka min fadlika-l-3adhiem, fa'innaka taqdiru walaa aqdiru wata3lamu walaa a3lamu wa'anta 3allaamu-l-ghuyoeb, Allaahumma in kunta ta3lamu anna haadha-l-amra khayrun lie fie dienie wama3aashie wa3aaqibati amrie, fa-qdurhu lie wayassirhu lie thumma baarik lie fieh, wa'in kunta ta3lamu anna haadha-l-amra sharrun lie fie dienie wama3aashie wa3aaqibati amrie, fa-srifhu 3annie wa-srifnie 3anh, wa-qdur li-l-khayra haythu kaana thumma ardinie",
      reward:
        "كان النبي ﷺ يعلّم أصحابه الاستخارة في الأمور كلها كما يعلّمهم السورة من القرآن [صحيح البخاري، كتاب الدعوات]",
      rewardNL:
        "De Profeet ﷺ leerde zijn metgezellen dit voor al hun zaken, zoals hij hun een soera van de Qur'aan leerde [Sahih al-Bukhari]",
      rewardEN:
        "The Prophet ﷺ taught his companions this for all their affairs, as he taught them a sura of the Qur'aan [Sahih al-Bukhari]",
      howTo: "صلِّ ركعتين من غير الفريضة ثم قلها، وسمِّ حاجتك",
      howToNL: "Bid twee vrijwillige rak3ahs, zeg daarna dit en noem waar het om gaat.",
      howToEN: "Pray two voluntary rak3ahs, then say this and name the matter.",
    },
  ],
  witr: [
    {
      text: "«اللَّهُمَّ اهْدِنِي فِيمَنْ هَدَيْتَ وَعَافِنِي فِيمَنْ عَافَيْتَ وَتَوَلَّنِي فِيمَنْ تَوَلَّيْتَ وَبَارِكْ لِي فِيمَا أَعْطَيْتَ وَقِنِي شَرَّ مَا قَضَيْتَ إِنَّكَ تَقْضِي وَلاَ يُقْضَى عَلَيْكَ وَإِنَّهُ لاَ يَذِلُّ مَنْ وَالَيْتَ وَلاَ يَعِزُّ مَنْ عَادَيْتَ تَبَارَكْتَ رَبَّنَا وَتَعَالَيْتَ» [سنن أبي داود، كتاب الوتر]",
      textNL:
        "O Allaah, leid mij met wie U hebt geleid, schenk mij welzijn met wie U welzijn hebt geschonken, neem mij in Uw hoede met wie U in Uw hoede hebt genomen, zegen wat U mij hebt gegeven en bescherm mij tegen het kwaad van wat U hebt beschikt. U beschikt en over U wordt niet beschikt. Wie U beschermt, wordt niet vernederd, en wie U tot vijand neemt, krijgt geen aanzien. Gezegend en verheven bent U, onze Heer.",
      textEN:
        "O Allaah, guide me with those whom You have guided, grant me well-being with those to whom You have granted it, take me into Your care with those whom You have taken into Your care, bless what You have given me and protect me from the evil of what You have decreed. You decree and none decrees over You. Whoever You protect is not humbled, and whoever You take as an enemy has no honour. Blessed and exalted are You, our Lord.",
      translit:
        "Allaahumma-hdinie fieman hadayta wa3aafinie fieman 3aafayta watawallanie fieman tawallayta wabaarik lie fiemaa a3tayta waqinie sharra maa qadayta innaka taqdie walaa yuqdaa 3alayka wa'innahu laa yadhillu man waalayta walaa ya3izzu man 3aadayta tabaarakta rabbanaa wata3aalayt",
      reward: "علّمها النبي ﷺ الحسن بن علي رضي الله عنهما ليقولها في الوتر [سنن أبي داود، كتاب الوتر]",
      rewardNL: "De Profeet ﷺ leerde zijn kleinzoon al-Hasan dit in de witr te zeggen [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ taught his grandson al-Hasan to say this in the witr [Sunan Abi Dawud]",
      howTo: "في قنوت الوتر",
      howToNL: "In de qoenoet van de witr.",
      howToEN: "In the qunoot of the witr.",
    },
    {
      text: "«اللَّهُمَّ إِنِّي أَعُوذُ بِرِضَاكَ مِنْ سَخَطِكَ وَبِمُعَافَاتِكَ مِنْ عُقُوبَتِكَ وَأَعُوذُ بِكَ مِنْكَ لاَ أُحْصِي ثَنَاءً عَلَيْكَ أَنْتَ كَمَا أَثْنَيْتَ عَلَى نَفْسِكَ» [سنن أبي داود، كتاب الوتر]",
      textNL:
        "O Allaah, ik zoek toevlucht bij Uw welbehagen tegen Uw toorn en bij Uw vergeving tegen Uw bestraffing, en ik zoek toevlucht bij U tegen U. Ik kan U niet genoeg prijzen; U bent zoals U Uzelf hebt geprezen.",
      textEN:
        "O Allaah, I seek refuge in Your pleasure from Your anger and in Your pardon from Your punishment, and I seek refuge with You from You. I cannot praise You enough; You are as You have praised Yourself.",
      translit:
        "Allaahumma innie a3oedhu biridaaka min sakhatika wabimu3aafaatika min 3uqoebatika wa'a3oedhu bika minka laa uhsie thanaa'an 3alayka anta kamaa athnayta 3alaa nafsik",
      reward: "كان النبي ﷺ يقولها في آخر وتره [سنن أبي داود، كتاب الوتر]",
      rewardNL: "De Profeet ﷺ zei dit aan het eind van zijn witr [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this at the end of his witr [Sunan Abi Dawud]",
    },
    {
      text: "«اللَّهُمَّ إِيَّاكَ نعْبُدُ، وَلَكَ نُصَلِّي وَنَسْجُدُ، وَإِلَيْكَ نَسْعَى وَنَحْفِدُ، نَرْجُو رَحْمَتَكَ، وَنَخْشَى عَذَابَكَ، إِنَّ عَذَابَكَ بِالكَافِرِينَ مُلْحَقٌ. اللَّهُمَّ إِنَّا نَسْتَعينُكَ، وَنَسْتَغْفِرُكَ، وَنُثْنِي عَلَيْكَ الْخَيْرَ، وَلاَ نَكْفُرُكَ، وَنُؤْمِنُ بِكَ، وَنَخْضَعُ لَكَ، وَنَخْلَعُ مَنْ يَكْفرُكَ» [حصن المسلم ١١٨]",
      textNL:
        "O Allaah, U aanbidden wij, voor U bidden wij en knielen wij neer, en naar U haasten wij ons. Wij hopen op Uw barmhartigheid en vrezen Uw bestraffing; Uw bestraffing treft de ongelovigen. O Allaah, wij vragen U om hulp en om vergeving, wij prijzen U om het goede en zijn U niet ondankbaar. Wij geloven in U, zijn nederig voor U en keren ons af van wie U verloochent.",
      textEN:
        "O Allaah, You we worship, to You we pray and prostrate, and towards You we hasten. We hope for Your mercy and fear Your punishment; Your punishment reaches the disbelievers. O Allaah, we ask Your help and Your forgiveness, we praise You for good and are not ungrateful to You. We believe in You, are humble before You and turn away from whoever denies You.",
      translit:
        "Allaahumma iyyaaka na3bud, walaka nusallie wanasdjud, wa'ilayka nas3aa wanahfid, nardjoe rahmatak, wanakhshaa 3adhaabak, inna 3adhaabaka bi-l-kaafiriena mulhaq. Allaahumma innaa nasta3ienuk, wanastaghfiruk, wanuthnie 3alayka-l-khayr, walaa nakfuruk, wanu'minu bik, wanakhda3u lak, wanakhla3u man yakfuruk",
      ...GENERAL_MERIT,
      howTo: "في قنوت الوتر",
      howToNL: "In de qoenoet van de witr.",
      howToEN: "In the qunoot of the witr.",
    },
    {
      text: "«سُبْحَانَ الْمَلِكِ الْقُدُّوسِ» [سنن أبي داود، كتاب الوتر]",
      textNL: "Glorie aan de Koning, de Heilige.",
      textEN: "Glory be to the King, the Holy.",
      translit: "Subhaana-l-maliki-l-quddoes",
      reward: "كان النبي ﷺ يقولها إذا سلّم في الوتر [سنن أبي داود، كتاب الوتر]",
      rewardNL: "De Profeet ﷺ zei dit na de salaam van de witr [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this after the salaam of the witr [Sunan Abi Dawud]",
      howTo: "ثلاث مرات بعد السلام من الوتر",
      howToNL: "Drie keer, na de witr.",
      howToEN: "Three times, after the witr.",
    },
  ],
  after_fajr: [
    {
      text: "«اللَّهُمَّ إِنِّي أَسْأَلُكَ عِلْمًا نَافِعًا، وَرِزْقًا طَيِّبًا، وَعَمَلاً مُتَقَبَّلاً» [سنن ابن ماجه، كتاب إقامة الصلاة والسنة فيها]",
      textNL: "O Allaah, ik vraag U om nuttige kennis, een goede voorziening en daden die aanvaard worden.",
      textEN: "O Allaah, I ask You for beneficial knowledge, good provision and deeds that are accepted.",
      translit: "Allaahumma innie as'aluka 3ilman naafi3aa, warizqan tayyibaa, wa3amalan mutaqabbalaa",
      reward: "كان النبي ﷺ يقولها إذا صلى الصبح حين يسلّم [سنن ابن ماجه، كتاب إقامة الصلاة والسنة فيها]",
      rewardNL: "De Profeet ﷺ zei dit na het ochtendgebed, zodra hij de groet had gezegd [Soenan Ibn Maadjah]",
      rewardEN: "The Prophet ﷺ said this after the morning prayer, as soon as he had said the salaam [Sunan Ibn Majah]",
    },
    {
      text: "الجلوس في مكان الصلاة لذكر الله حتى تطلع الشمس",
      textNL: "Blijf op uw gebedsplaats zitten en gedenk Allaah tot de zon op is.",
      textEN: "Stay seated where you prayed and remember Allaah until the sun is up.",
      reward: "كان النبي ﷺ إذا صلى الفجر جلس في مصلاه حتى تطلع الشمس [صحيح مسلم، كتاب المساجد ومواضع الصلاة]",
      rewardNL: "Na het fajr-gebed bleef de Profeet ﷺ op zijn gebedsplaats zitten tot de zon op was [Sahih Muslim]",
      rewardEN: "After the fajr prayer the Prophet ﷺ stayed where he had prayed until the sun was up [Sahih Muslim]",
    },
  ],
  after_maghrib: [
    {
      text: "«لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ يُحْيِي وَيُمِيتُ وَهُوَ عَلَى كُلِّ شَيْءٍ قَدِيرٌ» [جامع الترمذي، كتاب الصلاة]",
      textNL:
        "Niets heeft het recht aanbeden te worden behalve Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe. Hij geeft leven en doet sterven, en Hij is tot alles in staat.",
      textEN:
        "None has the right to be worshipped but Allaah alone, without partner. His is the dominion and His is the praise. He gives life and causes death, and He has power over all things.",
      translit:
        "Laa ilaaha illa-llaahu wahdahu laa sharieka lahu lahu-l-mulku walahu-l-hamdu yuhyie wayumietu wahuwa 3alaa kulli shay'in qadier",
      reward: "من قالها عشر مرات على إثر المغرب كُتبت له عشر حسنات [جامع الترمذي، كتاب الدعوات]",
      rewardNL: "Wie dit na maghrib tien keer zegt, krijgt tien goede daden opgeschreven [Djaami' at-Tirmidhi]",
      rewardEN: "For whoever says this ten times after maghrib, ten good deeds are written [Jami' at-Tirmidhi]",
      howTo: "عشر مرات بعد صلاة المغرب",
      howToNL: "Tien keer na het maghrib-gebed.",
      howToEN: "Ten times after the maghrib prayer.",
    },
  ],
  special_prayers: [
    {
      text: "صلاة الضحى ركعتين أو أكثر بعد ارتفاع الشمس",
      textNL: "Bid de duhaa: twee rak3ahs of meer, wanneer de zon hoger staat.",
      textEN: "Pray the duhaa: two rak3ahs or more, when the sun is higher.",
      reward: "تجزئ عن صدقة كل مفصل من الجسد [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "Twee rak3ahs volstaan als aalmoes voor elk gewricht van het lichaam [Sahih Muslim]",
      rewardEN: "Two rak3ahs suffice as charity for every joint of the body [Sahih Muslim]",
    },
    {
      text: "صلاة ركعتين بعد الذنب ثم الاستغفار",
      textNL: "Bid na een zonde twee rak3ahs en vraag daarna om vergeving.",
      textEN: "After a sin, pray two rak3ahs and then ask forgiveness.",
      reward: "من فعل ذلك غُفر له [سنن أبي داود، كتاب الوتر]",
      rewardNL: "Wie dit doet, wordt vergeven [Soenan Abi Dawoed]",
      rewardEN: "Whoever does this is forgiven [Sunan Abi Dawud]",
    },
    {
      text: "صلاة ركعتين بعد الوضوء",
      textNL: "Bid twee rak3ahs na de wassing.",
      textEN: "Pray two rak3ahs after wudoo.",
      reward: "من صلاهما لا يحدّث فيهما نفسه غُفر له ما تقدم من ذنبه [صحيح البخاري، كتاب الوضوء]",
      rewardNL:
        "Wie ze bidt zonder dat zijn gedachten afdwalen, hem worden zijn eerdere zonden vergeven [Sahih al-Bukhari]",
      rewardEN: "Whoever prays them without letting his thoughts wander is forgiven his past sins [Sahih al-Bukhari]",
    },
  ],
};
