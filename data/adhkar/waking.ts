/*
 * Builds the list of words said on waking and hands it to itemsOf under the category name
 * "waking". Each entry is plain data: the Arabic, a Dutch and an English rendering, a
 * transliteration, and the moment for saying it. Two entries take part of their content by object
 * spread, one a shared wording from ./wordings and one a merit from ./items, while the rest is
 * written in place. The call runs once, when the module is first loaded, and its result is the
 * file's single export. No entry writes an id or a count, although AdhkarItem requires both.
 */
import { GENERAL_MERIT, itemsOf } from "./items";
import { WOKEN_AT_NIGHT } from "./wordings";

/**
 * In an object literal a later key replaces an earlier one, so the place of a spread matters.
 * WOKEN_AT_NIGHT holds just the four text keys, and the merit and moment written after it are
 * added without a clash. GENERAL_MERIT stands where the other entries write their reward; the
 * howTo keys after it would win over any it held. The words added after the night wording,
 * "Allaahumma-ghfir lie", are in howTo and not in text, since the worshipper may ask for something
 * else instead. The last entry is one item for eleven verses, 190 up to and including 200.
 */
export const WAKING_ADHKAR = itemsOf("waking", [
  {
    text: "«الْحَمْدُ لِلَّهِ الَّذِي أَحْيَانَا بَعْدَ مَا أَمَاتَنَا وَإِلَيْهِ النُّشُورُ» [صحيح البخاري، كتاب الدعوات]",
    textNL: "Alle lof is voor Allaah, Die ons leven gaf nadat Hij ons deed sterven, en tot Hem is de opstanding.",
    textEN: "All praise is for Allaah, Who gave us life after He had caused us to die, and to Him is the resurrection.",
    translit: "Al-hamdu lillaahi-lladhie ahyaanaa ba3da maa amaatanaa wa'ilayhi-n-nushoer",
    reward: "كان النبي ﷺ يقولها إذا قام من نومه [صحيح البخاري، كتاب الدعوات]",
    rewardNL: "De Profeet ﷺ zei dit wanneer hij opstond [Sahih al-Bukhari]",
    rewardEN: "The Prophet ﷺ said this when he got up [Sahih al-Bukhari]",
    howTo: "تُقال مرة واحدة عند الاستيقاظ من النوم",
    howToNL: "Eén keer, zodra u wakker wordt.",
    howToEN: "Once, as soon as you wake up.",
  },
  {
    ...WOKEN_AT_NIGHT,
    reward:
      "من قالها إذا استيقظ من الليل ثم استغفر أو دعا استُجيب له، فإن توضأ وصلى قُبلت صلاته [صحيح البخاري، كتاب التهجد]",
    rewardNL:
      "Wie 's nachts wakker wordt, dit zegt en dan om vergeving of iets anders vraagt, wordt verhoord; en als hij de wassing verricht en bidt, wordt zijn gebed aanvaard [Sahih al-Bukhari]",
    rewardEN:
      "Whoever wakes at night, says this and then asks for forgiveness or anything else, is answered; and if he makes wudoo and prays, his prayer is accepted [Sahih al-Bukhari]",
    howTo: "تُقال عند الاستيقاظ أثناء الليل، ثم يقول: اللهم اغفر لي، أو يدعو بما شاء",
    howToNL:
      "Als u 's nachts wakker wordt. Zeg daarna: Allaahumma-ghfir lie (O Allaah, vergeef mij), of vraag wat u wilt.",
    howToEN:
      "When you wake during the night. Then say: Allaahumma-ghfir lie (O Allaah, forgive me), or ask for what you wish.",
  },
  {
    text: "«الْحَمْدُ لِلَّهِ الَّذِي عَافَانِي فِي جَسَدِي وَرَدَّ عَلَىَّ رُوحِي وَأَذِنَ لِي بِذِكْرِهِ» [جامع الترمذي، كتاب الدعوات]",
    textNL:
      "Alle lof is voor Allaah, Die mijn lichaam gezond hield, mijn ziel aan mij teruggaf en mij toestond Hem te gedenken.",
    textEN: "All praise is for Allaah, Who kept my body well, returned my soul to me and allowed me to remember Him.",
    translit: "Al-hamdu lillaahi-lladhie 3aafaanie fie djasadie waradda 3alayya roehie wa'adhina lie bidhikrih",
    reward: "علّمها النبي ﷺ لمن استيقظ من نومه [جامع الترمذي، كتاب الدعوات]",
    rewardNL: "De Profeet ﷺ leerde dit aan wie uit de slaap ontwaakt [Djaami' at-Tirmidhi]",
    rewardEN: "The Prophet ﷺ taught this for whoever wakes from sleep [Jami' at-Tirmidhi]",
    howTo: "تُقال مرة واحدة عند الاستيقاظ من النوم",
    howToNL: "Eén keer, zodra u wakker wordt.",
    howToEN: "Once, as soon as you wake up.",
  },
  {
    text: "«لاَ إِلَهَ إِلاَّ اللَّهُ الْوَاحِدُ الْقَهّارُ، رَبُّ السَّمَوَاتِ وَالْأَرْضِ وَمَا بَيْنَهُمَا الْعَزيزُ الْغَفَّارُ» [حصن المسلم ١١٢]",
    translit:
      "Laa ilaaha illa-llaahu-l-waahidu-l-qahhaar, rabbu-s-samaawaati wa-l-ardi wamaa baynahuma-l-3aziezu-l-ghaffaar",
    textNL:
      "Niets heeft het recht aanbeden te worden behalve Allaah, de Ene, de Overweldiger, de Heer van de hemelen, de aarde en wat daartussen is, de Almachtige, de Vergever.",
    textEN:
      "None has the right to be worshipped but Allaah, the One, the Subduer, the Lord of the heavens, the earth and what is between them, the Mighty, the Forgiver.",
    ...GENERAL_MERIT,
    howTo: "تُقال إذا تقلّب المرء في فراشه ليلًا",
    howToNL: "Als u zich 's nachts in bed omdraait.",
    howToEN: "When you turn over in bed at night.",
  },
  {
    text: "﴿إِنَّ فِي خَلۡقِ ٱلسَّمَٰوَٰتِ وَٱلۡأَرۡضِ وَٱخۡتِلَٰفِ ٱلَّيۡلِ وَٱلنَّهَارِ لَأٓيَٰتࣲ لِّأُوْلِي ٱلۡأَلۡبَٰبِ (١٩٠) ٱلَّذِينَ يَذۡكُرُونَ ٱللَّهَ قِيَٰمࣰا وَقُعُودࣰا وَعَلَىٰ جُنُوبِهِمۡ وَيَتَفَكَّرُونَ فِي خَلۡقِ ٱلسَّمَٰوَٰتِ وَٱلۡأَرۡضِ رَبَّنَا مَا خَلَقۡتَ هَٰذَا بَٰطِلࣰا سُبۡحَٰنَكَ فَقِنَا عَذَابَ ٱلنَّارِ (١٩١) رَبَّنَآ إِنَّكَ مَن تُدۡخِلِ ٱلنَّارَ فَقَدۡ أَخۡزَيۡتَهُۥۖ وَمَا لِلظَّـٰلِمِينَ مِنۡ أَنصَارࣲ (١٩٢) رَّبَّنَآ إِنَّنَا سَمِعۡنَا مُنَادِيࣰا يُنَادِي لِلۡإِيمَٰنِ أَنۡ ءَامِنُواْ بِرَبِّكُمۡ فَـَٔامَنَّاۚ رَبَّنَا فَٱغۡفِرۡ لَنَا ذُنُوبَنَا وَكَفِّرۡ عَنَّا سَيِّـَٔاتِنَا وَتَوَفَّنَا مَعَ ٱلۡأَبۡرَارِ (١٩٣) رَبَّنَا وَءَاتِنَا مَا وَعَدتَّنَا عَلَىٰ رُسُلِكَ وَلَا تُخۡزِنَا يَوۡمَ ٱلۡقِيَٰمَةِۖ إِنَّكَ لَا تُخۡلِفُ ٱلۡمِيعَادَ (١٩٤) فَٱسۡتَجَابَ لَهُمۡ رَبُّهُمۡ أَنِّي لَآ أُضِيعُ عَمَلَ عَٰمِلࣲ مِّنكُم مِّن ذَكَرٍ أَوۡ أُنثَىٰۖ بَعۡضُكُم مِّنۢ بَعۡضࣲۖ فَٱلَّذِينَ هَاجَرُواْ وَأُخۡرِجُواْ مِن دِيَٰرِهِمۡ وَأُوذُواْ فِي سَبِيلِي وَقَٰتَلُواْ وَقُتِلُواْ لَأُكَفِّرَنَّ عَنۡهُمۡ سَيِّـَٔاتِهِمۡ وَلَأُدۡخِلَنَّهُمۡ جَنَّـٰتࣲ تَجۡرِي مِن تَحۡتِهَا ٱلۡأَنۡهَٰرُ ثَوَابࣰا مِّنۡ عِندِ ٱللَّهِۚ وَٱللَّهُ عِندَهُۥ حُسۡنُ ٱلثَّوَابِ (١٩٥) لَا يَغُرَّنَّكَ تَقَلُّبُ ٱلَّذِينَ كَفَرُواْ فِي ٱلۡبِلَٰدِ (١٩٦) مَتَٰعࣱ قَلِيلࣱ ثُمَّ مَأۡوَىٰهُمۡ جَهَنَّمُۖ وَبِئۡسَ ٱلۡمِهَادُ (١٩٧) لَٰكِنِ ٱلَّذِينَ ٱتَّقَوۡاْ رَبَّهُمۡ لَهُمۡ جَنَّـٰتࣱ تَجۡرِي مِن تَحۡتِهَا ٱلۡأَنۡهَٰرُ خَٰلِدِينَ فِيهَا نُزُلࣰا مِّنۡ عِندِ ٱللَّهِۗ وَمَا عِندَ ٱللَّهِ خَيۡرࣱ لِّلۡأَبۡرَارِ (١٩٨) وَإِنَّ مِنۡ أَهۡلِ ٱلۡكِتَٰبِ لَمَن يُؤۡمِنُ بِٱللَّهِ وَمَآ أُنزِلَ إِلَيۡكُمۡ وَمَآ أُنزِلَ إِلَيۡهِمۡ خَٰشِعِينَ لِلَّهِ لَا يَشۡتَرُونَ بِـَٔايَٰتِ ٱللَّهِ ثَمَنࣰا قَلِيلًاۚ أُوْلَـٰٓئِكَ لَهُمۡ أَجۡرُهُمۡ عِندَ رَبِّهِمۡۗ إِنَّ ٱللَّهَ سَرِيعُ ٱلۡحِسَابِ (١٩٩) يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱصۡبِرُواْ وَصَابِرُواْ وَرَابِطُواْ وَٱتَّقُواْ ٱللَّهَ لَعَلَّكُمۡ تُفۡلِحُونَ (٢٠٠)﴾ [آل عمران: ١٩٠-٢٠٠]",
    translit:
      "Inna fie khalqi-s-samaawaati wa-l-ardi wa-khtilaafi-l-layli wa-n-nahaari la'aayaatin li'uli-l-albaab, alladhiena yadhkuroena-llaaha qiyaaman waqu3oedan wa3alaa djunoebihim wayatafakkaroena fie khalqi-s-samaawaati wa-l-ardi rabbanaa maa khalaqta haadhaa baatilan subhaanaka faqinaa 3adhaaba-n-naar, rabbanaa innaka man tudkhili-n-naara faqad akhzaytah, wamaa li-dh-dhaalimiena min ansaar, rabbanaa innanaa sami3naa munaadiyan yunaadie li-l-iemaani an aaminoe birabbikum fa'aamannaa, rabbanaa fa-ghfir lanaa dhunoebanaa wakaffir 3annaa sayyi'aatinaa watawaffanaa ma3a-l-abraar, rabbanaa wa'aatinaa maa wa3attanaa 3alaa rusulika walaa tukhzinaa yawma-l-qiyaamah, innaka laa tukhlifu-l-mie3aad, fa-stadjaaba lahum rabbuhum annie laa udie3u 3amala 3aamilin minkum min dhakarin aw unthaa, ba3dukum min ba3d, fa-lladhiena haadjaroe wa'ukhridjoe min diyaarihim wa'oedhoe fie sabielie waqaataloe waqutiloe la'ukaffiranna 3anhum sayyi'aatihim wala'udkhilannahum djannaatin tadjrie min tahtiha-l-anhaaru thawaaban min 3indi-llaah, wa-llaahu 3indahoe husnu-th-thawaab, laa yaghurrannaka taqallubu-lladhiena kafaroe fi-l-bilaad, mataa3un qalielun thumma ma'waahum djahannam, wabi'sa-l-mihaad, laakini-lladhiena-ttaqaw rabbahum lahum djannaatun tadjrie min tahtiha-l-anhaaru khaalidiena fiehaa nuzulan min 3indi-llaah, wamaa 3inda-llaahi khayrun li-l-abraar, wa'inna min ahli-l-kitaabi laman yu'minu bi-llaahi wamaa unzila ilaykum wamaa unzila ilayhim khaashi3iena lillaahi laa yashtaroena bi'aayaati-llaahi thamanan qalielaa, ulaa'ika lahum adjruhum 3inda rabbihim, inna-llaaha sarie3u-l-hisaab, yaa'ayyuha-lladhiena aamanu-sbiroe wasaabiroe waraabitoe wa-ttaqu-llaaha la3allakum tuflihoen",
    textNL:
      "Vertaling van de betekenis: In de schepping van de hemelen en de aarde en in de afwisseling van nacht en dag zijn tekenen voor mensen met verstand, die Allaah gedenken, staand, zittend en liggend op hun zij, en die nadenken over de schepping van de hemelen en de aarde: onze Heer, U hebt dit niet voor niets geschapen. Glorie aan U! Bescherm ons tegen de bestraffing van het Vuur. Onze Heer, wie U in het Vuur doet binnengaan, die hebt U vernederd, en de onrechtplegers hebben geen helpers. Onze Heer, wij hoorden een oproeper die tot het geloof opriep: geloof in jullie Heer, en wij geloofden. Onze Heer, vergeef ons dan onze zonden, wis onze slechte daden uit en laat ons sterven met de oprechten. Onze Heer, geef ons wat U ons door Uw boodschappers hebt beloofd, en verneder ons niet op de Dag der Opstanding. U breekt Uw belofte niet. En hun Heer verhoorde hen: Ik laat het werk van niemand van jullie die werkt verloren gaan, man of vrouw; jullie komen uit elkaar voort. Wie emigreerden en uit hun huizen werden verdreven, aan wie op Mijn weg leed werd aangedaan, en wie streden en gedood werden: hun slechte daden zal Ik uitwissen, en Ik zal hen binnenlaten in tuinen waar rivieren onderdoor stromen, als een beloning van Allaah. Bij Allaah is de beste beloning. Laat je niet misleiden door het komen en gaan van de ongelovigen in het land: een kort genot, en dan is de Hel hun verblijf. Wat een slechte rustplaats! Maar wie hun Heer vrezen, voor hen zijn er tuinen waar rivieren onderdoor stromen; daarin blijven zij eeuwig, als een onthaal van Allaah. En wat bij Allaah is, is beter voor de oprechten. Onder de mensen van het Boek zijn er die geloven in Allaah, in wat tot jullie en in wat tot hen is neergezonden, nederig voor Allaah. Zij verkopen de tekenen van Allaah niet voor een lage prijs. Hun beloning is bij hun Heer. Allaah is snel in de afrekening. O jullie die geloven, wees geduldig, wees standvastig, houd de wacht en vrees Allaah, opdat jullie zullen slagen. [Aal 3Imraan: 190-200]",
    textEN:
      "Meaning: In the creation of the heavens and the earth and in the alternation of night and day are signs for people of understanding, who remember Allaah standing, sitting and lying on their sides, and who reflect on the creation of the heavens and the earth: our Lord, You have not created this in vain. Glory be to You! Protect us from the punishment of the Fire. Our Lord, whoever You make enter the Fire, You have disgraced him, and the wrongdoers have no helpers. Our Lord, we heard a caller calling to faith: believe in your Lord, and we believed. Our Lord, forgive us our sins, remove our bad deeds and let us die with the righteous. Our Lord, give us what You promised us through Your messengers, and do not disgrace us on the Day of Resurrection. You do not break Your promise. And their Lord answered them: I do not let the work of any of you who works be lost, man or woman; you come from one another. Those who emigrated, were driven from their homes, were harmed in My way, fought and were killed: I will remove their bad deeds and admit them to gardens beneath which rivers flow, as a reward from Allaah. With Allaah is the best reward. Do not be deceived by the coming and going of the disbelievers in the land: a brief enjoyment, then Hell is their dwelling. What an evil resting place! But those who fear their Lord will have gardens beneath which rivers flow, to stay in them forever, as a welcome from Allaah. And what is with Allaah is better for the righteous. Among the People of the Book are some who believe in Allaah, in what was sent down to you and in what was sent down to them, humble before Allaah. They do not sell the signs of Allaah for a small price. Their reward is with their Lord. Allaah is swift in reckoning. O you who believe, be patient, be steadfast, keep watch and fear Allaah, so that you may succeed. [Aal 3Imraan: 190-200]",
    reward: "قرأ النبي ﷺ هذه الآيات حين استيقظ من الليل، ثم توضأ وصلى [صحيح البخاري، كتاب الوضوء]",
    rewardNL:
      "De Profeet ﷺ las deze verzen toen hij 's nachts ontwaakte; daarna verrichtte hij de wassing en bad [Sahih al-Bukhari]",
    rewardEN: "The Prophet ﷺ read these verses when he woke at night; then he made wudoo and prayed [Sahih al-Bukhari]",
    howTo: "تُقرأ عند القيام لصلاة الليل",
    howToNL: "Bij het opstaan voor het nachtgebed.",
    howToEN: "On getting up for the night prayer.",
  },
]);
