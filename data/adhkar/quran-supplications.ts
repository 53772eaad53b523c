/*
 * Supplies a fixed list of supplications from the Quran, each paired with a Dutch and an English
 * rendering of the meaning, one transliteration and a short note in three languages on its origin
 * or merit. There is no logic here: the object is built once, when the module loads, and is then
 * plain data for importers. Most entries are written out in place, while five take their shared
 * fields from constants in the wordings module and add their own note. A change to one of those
 * constants therefore shows up here too, whereas the notes are edited in this list.
 */
import type { AdhkarGroup } from "./items";
import {
  GOOD_IN_BOTH_LIVES,
  OPEN_UP_MY_BREAST,
  PROMPTINGS_OF_THE_DEVILS,
  WE_WRONGED_OURSELVES,
  YOONUS_IN_THE_FISH,
} from "./wordings";

/**
 * Array order is meaningful: the entries written out here follow the order of the surahs, then of
 * the verses, so al-Baqarah 250 precedes 286 and a new one belongs at its verse's place. In
 * entries that spread a shared wording, the spread comes first because later keys win; moved
 * below, it would overwrite the local reward fields if the constant had its own. Keep the three
 * languages of a field in step when editing. The single translit follows Dutch spelling (oe, ie,
 * dj) and writes the letter ayn as 3, as in 3alayhim, whereas [3:39] in a reward means surah 3,
 * verse 39.
 */
export const QURAN_SUPPLICATIONS: AdhkarGroup = {
  quran_duas: [
    {
      text: "﴿ٱهۡدِنَا ٱلصِّرَٰطَ ٱلۡمُسۡتَقِيمَ (٦) صِرَٰطَ ٱلَّذِينَ أَنۡعَمۡتَ عَلَيۡهِمۡ غَيۡرِ ٱلۡمَغۡضُوبِ عَلَيۡهِمۡ وَلَا ٱلضَّآلِّينَ (٧)﴾ [الفاتحة: ٦-٧]",
      textNL:
        "Vertaling van de betekenis: Leid ons op het rechte pad, het pad van hen aan wie U gunsten hebt geschonken, niet van hen op wie toorn rust en niet van de dwalenden. [al-Faatihah: 6-7]",
      textEN:
        "Meaning: Guide us on the straight path, the path of those to whom You have shown favour, not of those upon whom is anger, nor of those who go astray. [al-Faatihah: 6-7]",
      translit:
        "Ihdina-s-siraata-l-mustaqiem, siraata-lladhiena an3amta 3alayhim ghayri-l-maghdoebi 3alayhim wala-d-daallien",
      reward: "يقول الله إذا قرأها العبد في صلاته: هذا لعبدي ولعبدي ما سأل [صحيح مسلم، كتاب الصلاة]",
      rewardNL:
        "Als een dienaar dit in het gebed leest, zegt Allaah: dit is voor Mijn dienaar, en Mijn dienaar krijgt wat hij vraagt [Sahih Muslim]",
      rewardEN:
        "When a servant reads this in the prayer, Allaah says: this is for My servant, and My servant shall have what he asks [Sahih Muslim]",
    },
    {
      text: "﴿رَبَّنَا تَقَبَّلۡ مِنَّآۖ إِنَّكَ أَنتَ ٱلسَّمِيعُ ٱلۡعَلِيمُ (١٢٧) رَبَّنَا وَٱجۡعَلۡنَا مُسۡلِمَيۡنِ لَكَ وَمِن ذُرِّيَّتِنَآ أُمَّةࣰ مُّسۡلِمَةࣰ لَّكَ وَأَرِنَا مَنَاسِكَنَا وَتُبۡ عَلَيۡنَآۖ إِنَّكَ أَنتَ ٱلتَّوَّابُ ٱلرَّحِيمُ﴾ [البقرة: ١٢٧-١٢٨]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, aanvaard dit van ons, want U bent de Alhorende, de Alwetende. Onze Heer, maak dat wij ons aan U overgeven en maak van ons nageslacht een gemeenschap die zich aan U overgeeft. Toon ons onze riten en aanvaard ons berouw, want U bent de Aanvaarder van berouw, de Barmhartige. [al-Baqarah: 127-128]",
      textEN:
        "Meaning: Our Lord, accept this from us, for You are the All-Hearing, the All-Knowing. Our Lord, make us submit to You and make of our offspring a community that submits to You. Show us our rites and accept our repentance, for You are the Accepter of repentance, the Merciful. [al-Baqarah: 127-128]",
      translit:
        "Rabbanaa taqabbal minnaa, innaka anta-s-samie3u-l-3aliem, rabbanaa wa-dj3alnaa muslimayni laka wamin dhurriyyatinaa ummatan muslimatan laka wa'arinaa manaasikanaa watub 3alaynaa, innaka anta-t-tawwaabu-r-rahiem",
      reward: "دعاء إبراهيم وإسماعيل عليهما السلام وهما يرفعان قواعد البيت",
      rewardNL: "De smeekbede van Ibraahiem en Ismaa3iel toen zij de Ka3bah bouwden",
      rewardEN: "The supplication of Ibraaheem and Ismaa3eel as they built the Ka3bah",
    },
    {
      ...GOOD_IN_BOTH_LIVES,
      reward: "كان أكثر دعاء النبي ﷺ [صحيح البخاري، كتاب الدعوات]",
      rewardNL: "Dit bad de Profeet ﷺ het meest [Sahih al-Bukhari]",
      rewardEN: "This is what the Prophet ﷺ prayed most [Sahih al-Bukhari]",
    },
    {
      text: "﴿رَبَّنَآ أَفۡرِغۡ عَلَيۡنَا صَبۡرࣰا وَثَبِّتۡ أَقۡدَامَنَا وَٱنصُرۡنَا عَلَى ٱلۡقَوۡمِ ٱلۡكَٰفِرِينَ﴾ [البقرة: ٢٥٠]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, stort geduld over ons uit, maak onze voeten standvastig en help ons tegen het ongelovige volk. [al-Baqarah: 250]",
      textEN:
        "Meaning: Our Lord, pour patience upon us, make our feet firm and help us against the disbelieving people. [al-Baqarah: 250]",
      translit: "Rabbanaa afrigh 3alaynaa sabran wathabbit aqdaamanaa wa-nsurnaa 3ala-l-qawmi-l-kaafirien",
      reward: "دعاء المؤمنين مع طالوت حين برزوا لجالوت",
      rewardNL: "De smeekbede van de gelovigen met Taaloet, toen zij tegenover Djaaloet stonden",
      rewardEN: "The supplication of the believers with Taaloot when they faced Jaaloot",
    },
    {
      text: "﴿رَبَّنَا لَا تُؤَاخِذۡنَآ إِن نَّسِينَآ أَوۡ أَخۡطَأۡنَاۚ رَبَّنَا وَلَا تَحۡمِلۡ عَلَيۡنَآ إِصۡرࣰا كَمَا حَمَلۡتَهُۥ عَلَى ٱلَّذِينَ مِن قَبۡلِنَاۚ رَبَّنَا وَلَا تُحَمِّلۡنَا مَا لَا طَاقَةَ لَنَا بِهِۦۖ وَٱعۡفُ عَنَّا وَٱغۡفِرۡ لَنَا وَٱرۡحَمۡنَآۚ أَنتَ مَوۡلَىٰنَا فَٱنصُرۡنَا عَلَى ٱلۡقَوۡمِ ٱلۡكَٰفِرِينَ﴾ [البقرة: ٢٨٦]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, reken het ons niet aan als wij vergeten of ons vergissen. Onze Heer, leg ons geen last op zoals U die oplegde aan wie voor ons waren. Onze Heer, laat ons niet dragen waartoe wij de kracht niet hebben. Scheld ons kwijt, vergeef ons en wees ons barmhartig. U bent onze Beschermer; help ons dus tegen het ongelovige volk. [al-Baqarah: 286]",
      textEN:
        "Meaning: Our Lord, do not take us to task if we forget or make a mistake. Our Lord, do not lay on us a burden like that which You laid on those before us. Our Lord, do not make us bear what we have no strength for. Pardon us, forgive us and have mercy on us. You are our Protector, so help us against the disbelieving people. [al-Baqarah: 286]",
      translit:
        "Rabbanaa laa tu'aakhidhnaa in nasienaa aw akhta'naa, rabbanaa walaa tahmil 3alaynaa isran kamaa hamaltahoe 3ala-lladhiena min qablinaa, rabbanaa walaa tuhammilnaa maa laa taaqata lanaa bih, wa-3fu 3annaa wa-ghfir lanaa wa-rhamnaa, anta mawlaanaa fa-nsurnaa 3ala-l-qawmi-l-kaafirien",
      reward: "قال الله تعالى عند كل دعوة منها: قد فعلت [صحيح مسلم، كتاب الإيمان]",
      rewardNL: "Op elk van deze smeekbeden zei Allaah: dat heb Ik gedaan [Sahih Muslim]",
      rewardEN: "To each of these supplications Allaah said: I have done so [Sahih Muslim]",
    },
    {
      text: "﴿رَبَّنَا لَا تُزِغۡ قُلُوبَنَا بَعۡدَ إِذۡ هَدَيۡتَنَا وَهَبۡ لَنَا مِن لَّدُنكَ رَحۡمَةًۚ إِنَّكَ أَنتَ ٱلۡوَهَّابُ﴾ [آل عمران: ٨]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, laat onze harten niet afdwalen nadat U ons hebt geleid, en schenk ons barmhartigheid van U uit. U bent de Schenker. [Aal 3Imraan: 8]",
      textEN:
        "Meaning: Our Lord, do not let our hearts stray after You have guided us, and grant us mercy from Yourself. You are the Bestower. [Aal 3Imraan: 8]",
      translit:
        "Rabbanaa laa tuzigh quloebanaa ba3da idh hadaytanaa wahab lanaa min ladunka rahmah, innaka anta-l-wahhaab",
      reward: "دعاء الراسخين في العلم",
      rewardNL: "De smeekbede van wie stevig in kennis staan",
      rewardEN: "The supplication of those firmly rooted in knowledge",
    },
    {
      text: "﴿رَبِّ هَبۡ لِي مِن لَّدُنكَ ذُرِّيَّةࣰ طَيِّبَةًۖ إِنَّكَ سَمِيعُ ٱلدُّعَآءِ﴾ [آل عمران: ٣٨]",
      textNL:
        "Vertaling van de betekenis: Mijn Heer, schenk mij van U uit een goed nageslacht. U hoort de smeekbede. [Aal 3Imraan: 38]",
      textEN: "Meaning: My Lord, grant me from Yourself good offspring. You hear the supplication. [Aal 3Imraan: 38]",
      translit: "Rabbi hab lie min ladunka dhurriyyatan tayyibah, innaka samie3u-d-du3aa'",
      reward: "دعاء زكريا عليه السلام، فبشره الله بيحيى [آل عمران: ٣٩]",
      rewardNL: "De smeekbede van Zakariyyaa; Allaah gaf hem het blijde nieuws van Yahyaa [3:39]",
      rewardEN: "The supplication of Zakariyyaa; Allaah gave him the good news of Yahyaa [3:39]",
    },
    {
      text: "﴿رَبَّنَا ٱغۡفِرۡ لَنَا ذُنُوبَنَا وَإِسۡرَافَنَا فِيٓ أَمۡرِنَا وَثَبِّتۡ أَقۡدَامَنَا وَٱنصُرۡنَا عَلَى ٱلۡقَوۡمِ ٱلۡكَٰفِرِينَ﴾ [آل عمران: ١٤٧]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, vergeef ons onze zonden en waarin wij te ver gingen, maak onze voeten standvastig en help ons tegen het ongelovige volk. [Aal 3Imraan: 147]",
      textEN:
        "Meaning: Our Lord, forgive us our sins and our excesses, make our feet firm and help us against the disbelieving people. [Aal 3Imraan: 147]",
      translit:
        "Rabbana-ghfir lanaa dhunoebanaa wa'israafanaa fie amrinaa wathabbit aqdaamanaa wa-nsurnaa 3ala-l-qawmi-l-kaafirien",
      reward: "دعاء الذين قاتلوا مع الأنبياء، فآتاهم الله ثواب الدنيا وحسن ثواب الآخرة [آل عمران: ١٤٨]",
      rewardNL:
        "De smeekbede van wie met de profeten streden; Allaah beloonde hen in dit leven en in het hiernamaals [3:148]",
      rewardEN:
        "The supplication of those who fought beside the prophets; Allaah rewarded them in this life and the next [3:148]",
    },
    {
      text: "﴿رَبَّنَا مَا خَلَقۡتَ هَٰذَا بَٰطِلࣰا سُبۡحَٰنَكَ فَقِنَا عَذَابَ ٱلنَّارِ (١٩١) رَبَّنَآ إِنَّكَ مَن تُدۡخِلِ ٱلنَّارَ فَقَدۡ أَخۡزَيۡتَهُۥۖ وَمَا لِلظَّـٰلِمِينَ مِنۡ أَنصَارࣲ (١٩٢) رَّبَّنَآ إِنَّنَا سَمِعۡنَا مُنَادِيࣰا يُنَادِي لِلۡإِيمَٰنِ أَنۡ ءَامِنُواْ بِرَبِّكُمۡ فَـَٔامَنَّاۚ رَبَّنَا فَٱغۡفِرۡ لَنَا ذُنُوبَنَا وَكَفِّرۡ عَنَّا سَيِّـَٔاتِنَا وَتَوَفَّنَا مَعَ ٱلۡأَبۡرَارِ (١٩٣) رَبَّنَا وَءَاتِنَا مَا وَعَدتَّنَا عَلَىٰ رُسُلِكَ وَلَا تُخۡزِنَا يَوۡمَ ٱلۡقِيَٰمَةِۖ إِنَّكَ لَا تُخۡلِفُ ٱلۡمِيعَادَ﴾ [آل عمران: ١٩١-١٩٤]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, U hebt dit niet voor niets geschapen. Glorie aan U! Bescherm ons tegen de bestraffing van het Vuur. Onze Heer, wie U in het Vuur doet binnengaan, die hebt U vernederd, en de onrechtplegers hebben geen helpers. Onze Heer, wij hoorden een oproeper die tot het geloof opriep: geloof in jullie Heer, en wij geloofden. Onze Heer, vergeef ons dan onze zonden, wis onze slechte daden uit en laat ons sterven met de oprechten. Onze Heer, geef ons wat U ons door Uw boodschappers hebt beloofd, en verneder ons niet op de Dag der Opstanding. U breekt Uw belofte niet. [Aal 3Imraan: 191-194]",
      textEN:
        "Meaning: Our Lord, You have not created this in vain. Glory be to You! Protect us from the punishment of the Fire. Our Lord, whoever You make enter the Fire, You have disgraced him, and the wrongdoers have no helpers. Our Lord, we heard a caller calling to faith: believe in your Lord, and we believed. Our Lord, forgive us our sins, remove our bad deeds and let us die with the righteous. Our Lord, give us what You promised us through Your messengers, and do not disgrace us on the Day of Resurrection. You do not break Your promise. [Aal 3Imraan: 191-194]",
      translit:
        "Rabbanaa maa khalaqta haadhaa baatilan subhaanaka faqinaa 3adhaaba-n-naar, rabbanaa innaka man tudkhili-n-naara faqad akhzaytah, wamaa li-dh-dhaalimiena min ansaar, rabbanaa innanaa sami3naa munaadiyan yunaadie li-l-iemaani an aaminoe birabbikum fa'aamannaa, rabbanaa fa-ghfir lanaa dhunoebanaa wakaffir 3annaa sayyi'aatinaa watawaffanaa ma3a-l-abraar, rabbanaa wa'aatinaa maa wa3attanaa 3alaa rusulika walaa tukhzinaa yawma-l-qiyaamah, innaka laa tukhlifu-l-mie3aad",
      reward: "دعاء أولي الألباب، فاستجاب لهم ربهم [آل عمران: ١٩٥]",
      rewardNL: "De smeekbede van mensen met verstand; hun Heer verhoorde hen [3:195]",
      rewardEN: "The supplication of people of understanding; their Lord answered them [3:195]",
    },
    {
      ...WE_WRONGED_OURSELVES,
      reward: "دعاء آدم وحواء عليهما السلام",
      rewardNL: "De smeekbede van Aadam en zijn vrouw",
      rewardEN: "The supplication of Aadam and his wife",
    },
    {
      text: "﴿رَبَّنَآ أَفۡرِغۡ عَلَيۡنَا صَبۡرࣰا وَتَوَفَّنَا مُسۡلِمِينَ﴾ [الأعراف: ١٢٦]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, stort geduld over ons uit en laat ons sterven in overgave aan U. [al-A3raaf: 126]",
      textEN: "Meaning: Our Lord, pour patience upon us and let us die in submission to You. [al-A3raaf: 126]",
      translit: "Rabbanaa afrigh 3alaynaa sabran watawaffanaa muslimien",
      reward: "دعاء سحرة فرعون حين آمنوا وتوعدهم",
      rewardNL: "De smeekbede van de tovenaars van Farao, toen zij geloofden en hij hen bedreigde",
      rewardEN: "The supplication of Pharaoh's sorcerers when they believed and he threatened them",
    },
    {
      text: "﴿رَبَّنَا لَا تَجۡعَلۡنَا فِتۡنَةࣰ لِّلۡقَوۡمِ ٱلظَّـٰلِمِينَ (٨٥) وَنَجِّنَا بِرَحۡمَتِكَ مِنَ ٱلۡقَوۡمِ ٱلۡكَٰفِرِينَ﴾ [يونس: ٨٥-٨٦]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, laat het onrechtvaardige volk ons niet tot een beproeving zijn, en red ons door Uw barmhartigheid van het ongelovige volk. [Yoenoes: 85-86]",
      textEN:
        "Meaning: Our Lord, do not let the wrongdoing people be a trial for us, and save us by Your mercy from the disbelieving people. [Yoonus: 85-86]",
      translit:
        "Rabbanaa laa tadj3alnaa fitnatan li-l-qawmi-dh-dhaalimien, wanaddjinaa birahmatika mina-l-qawmi-l-kaafirien",
      reward: "دعاء قوم موسى عليه السلام",
      rewardNL: "De smeekbede van het volk van Moesaa",
      rewardEN: "The supplication of the people of Moosaa",
    },
    {
      text: "﴿فَاطِرَ ٱلسَّمَٰوَٰتِ وَٱلۡأَرۡضِ أَنتَ وَلِيِّۦ فِي ٱلدُّنۡيَا وَٱلۡأٓخِرَةِۖ تَوَفَّنِي مُسۡلِمࣰا وَأَلۡحِقۡنِي بِٱلصَّـٰلِحِينَ﴾ [يوسف: ١٠١]",
      textNL:
        "Vertaling van de betekenis: Schepper van de hemelen en de aarde, U bent mijn Beschermer in dit leven en in het hiernamaals. Laat mij sterven in overgave aan U en voeg mij bij de oprechten. [Yoesoef: 101]",
      textEN:
        "Meaning: Creator of the heavens and the earth, You are my Protector in this life and the hereafter. Let me die in submission to You and join me with the righteous. [Yoosuf: 101]",
      translit:
        "Faatira-s-samaawaati wa-l-ardi anta waliyyie fi-d-dunyaa wa-l-aakhirah, tawaffanie musliman wa'alhiqnie bi-s-saalihien",
      reward: "دعاء يوسف عليه السلام",
      rewardNL: "De smeekbede van Yoesoef",
      rewardEN: "The supplication of Yoosuf",
    },
    {
      text: "﴿رَبِّ ٱجۡعَلۡنِي مُقِيمَ ٱلصَّلَوٰةِ وَمِن ذُرِّيَّتِيۚ رَبَّنَا وَتَقَبَّلۡ دُعَآءِ (٤٠) رَبَّنَا ٱغۡفِرۡ لِي وَلِوَٰلِدَيَّ وَلِلۡمُؤۡمِنِينَ يَوۡمَ يَقُومُ ٱلۡحِسَابُ (٤١)﴾ [إبراهيم: ٤٠-٤١]",
      textNL:
        "Vertaling van de betekenis: Mijn Heer, maak mij iemand die het gebed onderhoudt, en ook mijn nageslacht. Onze Heer, en verhoor mijn smeekbede. Onze Heer, vergeef mij, mijn ouders en de gelovigen op de Dag van de afrekening. [Ibraahiem: 40-41]",
      textEN:
        "Meaning: My Lord, make me one who keeps up the prayer, and my offspring too. Our Lord, and accept my supplication. Our Lord, forgive me, my parents and the believers on the Day of reckoning. [Ibraaheem: 40-41]",
      translit:
        "Rabbi-dj3alnie muqiema-s-salaati wamin dhurriyyatie, rabbanaa wataqabbal du3aa', rabbana-ghfir lie waliwaalidayya wali-l-mu'miniena yawma yaqoemu-l-hisaab",
      reward: "دعاء إبراهيم عليه السلام",
      rewardNL: "De smeekbede van Ibraahiem",
      rewardEN: "The supplication of Ibraaheem",
    },
    {
      text: "﴿رَّبِّ ٱرۡحَمۡهُمَا كَمَا رَبَّيَانِي صَغِيرࣰا﴾ [الإسراء: ٢٤]",
      textNL:
        "Vertaling van de betekenis: Mijn Heer, wees mijn ouders barmhartig, zoals zij mij grootbrachten toen ik klein was. [al-Israa': 24]",
      textEN: "Meaning: My Lord, have mercy on my parents, as they raised me when I was small. [al-Israa': 24]",
      translit: "Rabbi-rhamhumaa kamaa rabbayaanie saghieraa",
      reward: "أمر الله بالدعاء بها للوالدين",
      rewardNL: "Allaah droeg op dit voor onze ouders te vragen",
      rewardEN: "Allaah told us to ask this for our parents",
    },
    {
      text: "﴿رَّبِّ أَدۡخِلۡنِي مُدۡخَلَ صِدۡقࣲ وَأَخۡرِجۡنِي مُخۡرَجَ صِدۡقࣲ وَٱجۡعَل لِّي مِن لَّدُنكَ سُلۡطَٰنࣰا نَّصِيرࣰا﴾ [الإسراء: ٨٠]",
      textNL:
        "Vertaling van de betekenis: Mijn Heer, laat mij in waarachtigheid binnengaan en in waarachtigheid vertrekken, en schenk mij van U uit een kracht die mij bijstaat. [al-Israa': 80]",
      textEN:
        "Meaning: My Lord, let me enter in truth and leave in truth, and grant me from Yourself a power that supports me. [al-Israa': 80]",
      translit:
        "Rabbi adkhilnie mudkhala sidqin wa'akhridjnie mukhradja sidqin wa-dj3al lie min ladunka sultaanan nasieraa",
      reward: "نزلت حين أمر النبي ﷺ بالهجرة من مكة [جامع الترمذي، كتاب تفسير القرآن]",
      rewardNL: "Dit werd geopenbaard toen de Profeet ﷺ opdracht kreeg uit Mekka te vertrekken [Djaami' at-Tirmidhi]",
      rewardEN: "This was revealed when the Prophet ﷺ was told to leave Makkah [Jami' at-Tirmidhi]",
    },
    {
      text: "﴿رَبَّنَآ ءَاتِنَا مِن لَّدُنكَ رَحۡمَةࣰ وَهَيِّئۡ لَنَا مِنۡ أَمۡرِنَا رَشَدࣰا﴾ [الكهف: ١٠]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, geef ons barmhartigheid van U uit en leid ons in onze zaak naar wat juist is. [al-Kahf: 10]",
      textEN:
        "Meaning: Our Lord, give us mercy from Yourself and guide us in our affair to what is right. [al-Kahf: 10]",
      translit: "Rabbanaa aatinaa min ladunka rahmatan wahayyi' lanaa min amrinaa rashadaa",
      reward: "دعاء فتية الكهف",
      rewardNL: "De smeekbede van de jongeren in de grot",
      rewardEN: "The supplication of the youths in the cave",
    },
    {
      ...OPEN_UP_MY_BREAST,
      reward: "دعاء موسى عليه السلام",
      rewardNL: "De smeekbede van Moesaa",
      rewardEN: "The supplication of Moosaa",
    },
    {
      text: "﴿رَّبِّ زِدۡنِي عِلۡمࣰا﴾ [طه: ١١٤]",
      textNL: "Vertaling van de betekenis: Mijn Heer, geef mij meer kennis. [Taa-Haa: 114]",
      textEN: "Meaning: My Lord, increase me in knowledge. [Taa-Haa: 114]",
      translit: "Rabbi zidnie 3ilmaa",
      reward: "أمر الله نبيه ﷺ أن يقولها",
      rewardNL: "Allaah droeg Zijn Profeet ﷺ op dit te zeggen",
      rewardEN: "Allaah told His Prophet ﷺ to say this",
    },
    {
      text: "﴿أَنِّي مَسَّنِيَ ٱلضُّرُّ وَأَنتَ أَرۡحَمُ ٱلرَّـٰحِمِينَ﴾ [الأنبياء: ٨٣]",
      textNL:
        "Vertaling van de betekenis: Het leed heeft mij getroffen, en U bent de Barmhartigste van de barmhartigen. [al-Anbiyaa': 83]",
      textEN: "Meaning: Hardship has touched me, and You are the Most Merciful of the merciful. [al-Anbiyaa': 83]",
      translit: "Annie massaniya-d-durru wa'anta arhamu-r-raahimien",
      reward: "دعاء أيوب عليه السلام، فكشف الله ما به من ضر [الأنبياء: ٨٤]",
      rewardNL: "De smeekbede van Ayyoeb; Allaah nam zijn leed weg [21:84]",
      rewardEN: "The supplication of Ayyoob; Allaah took away his hardship [21:84]",
    },
    {
      ...YOONUS_IN_THE_FISH,
      reward: "دعاء يونس عليه السلام في بطن الحوت، فنجاه الله من الغم [الأنبياء: ٨٨]",
      rewardNL: "De smeekbede van Yoenoes in de vis; Allaah redde hem uit de nood [21:88]",
      rewardEN: "The supplication of Yoonus in the fish; Allaah saved him from distress [21:88]",
    },
    {
      ...PROMPTINGS_OF_THE_DEVILS,
      reward: "أمر الله نبيه ﷺ أن يقولها",
      rewardNL: "Allaah droeg Zijn Profeet ﷺ op dit te zeggen",
      rewardEN: "Allaah told His Prophet ﷺ to say this",
    },
    {
      text: "﴿رَّبِّ ٱغۡفِرۡ وَٱرۡحَمۡ وَأَنتَ خَيۡرُ ٱلرَّـٰحِمِينَ﴾ [المؤمنون: ١١٨]",
      textNL:
        "Vertaling van de betekenis: Mijn Heer, vergeef en wees barmhartig, want U bent de Beste van de barmhartigen. [al-Moe'minoen: 118]",
      textEN: "Meaning: My Lord, forgive and have mercy, for You are the best of the merciful. [al-Mu'minoon: 118]",
      translit: "Rabbi-ghfir wa-rham wa'anta khayru-r-raahimien",
      reward: "أمر الله نبيه ﷺ أن يقولها",
      rewardNL: "Allaah droeg Zijn Profeet ﷺ op dit te zeggen",
      rewardEN: "Allaah told His Prophet ﷺ to say this",
    },
    {
      text: "﴿رَبَّنَا ٱصۡرِفۡ عَنَّا عَذَابَ جَهَنَّمَۖ إِنَّ عَذَابَهَا كَانَ غَرَامًا﴾ [الفرقان: ٦٥]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, houd de bestraffing van de Hel van ons af, want haar bestraffing laat niet los. [al-Foerqaan: 65]",
      textEN:
        "Meaning: Our Lord, keep the punishment of Hell away from us, for its punishment does not let go. [al-Furqaan: 65]",
      translit: "Rabbana-srif 3annaa 3adhaaba djahannam, inna 3adhaabahaa kaana gharaamaa",
      reward: "من دعاء عباد الرحمن",
      rewardNL: "Een smeekbede van de dienaren van de Erbarmer",
      rewardEN: "A supplication of the servants of the Most Merciful",
    },
    {
      text: "﴿رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا﴾ [الفرقان: ٧٤]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, schenk ons echtgenoten en nageslacht die een vreugde voor onze ogen zijn, en maak ons een voorbeeld voor de godvrezenden. [al-Foerqaan: 74]",
      textEN:
        "Meaning: Our Lord, grant us spouses and offspring who are a joy to our eyes, and make us an example for those who fear You. [al-Furqaan: 74]",
      translit:
        "Rabbanaa hab lanaa min azwaadjinaa wadhurriyyaatinaa qurrata a3yunin wa-dj3alnaa li-l-muttaqiena imaamaa",
      reward: "من دعاء عباد الرحمن",
      rewardNL: "Een smeekbede van de dienaren van de Erbarmer",
      rewardEN: "A supplication of the servants of the Most Merciful",
    },
    {
      text: "﴿رَبِّ هَبۡ لِي حُكۡمࣰا وَأَلۡحِقۡنِي بِٱلصَّـٰلِحِينَ (٨٣) وَٱجۡعَل لِّي لِسَانَ صِدۡقࣲ فِي ٱلۡأٓخِرِينَ (٨٤) وَٱجۡعَلۡنِي مِن وَرَثَةِ جَنَّةِ ٱلنَّعِيمِ (٨٥)﴾ [الشعراء: ٨٣-٨٥]",
      textNL:
        "Vertaling van de betekenis: Mijn Heer, schenk mij wijsheid en voeg mij bij de oprechten. Geef mij een goede naam bij wie na mij komen, en maak mij een van de erfgenamen van de tuin van gelukzaligheid. [ash-Shoe3araa': 83-85]",
      textEN:
        "Meaning: My Lord, grant me wisdom and join me with the righteous. Give me a good name among those who come after me, and make me one of the heirs of the garden of bliss. [ash-Shu3araa': 83-85]",
      translit:
        "Rabbi hab lie hukman wa'alhiqnie bi-s-saalihien, wa-dj3al lie lisaana sidqin fi-l-aakhirien, wa-dj3alnie min warathati djannati-n-na3iem",
      reward: "دعاء إبراهيم عليه السلام",
      rewardNL: "De smeekbede van Ibraahiem",
      rewardEN: "The supplication of Ibraaheem",
    },
    {
      text: "﴿رَبِّ أَوۡزِعۡنِيٓ أَنۡ أَشۡكُرَ نِعۡمَتَكَ ٱلَّتِيٓ أَنۡعَمۡتَ عَلَيَّ وَعَلَىٰ وَٰلِدَيَّ وَأَنۡ أَعۡمَلَ صَٰلِحࣰا تَرۡضَىٰهُ وَأَدۡخِلۡنِي بِرَحۡمَتِكَ فِي عِبَادِكَ ٱلصَّـٰلِحِينَ﴾ [النمل: ١٩]",
      textNL:
        "Vertaling van de betekenis: Mijn Heer, laat mij dankbaar zijn voor de gunst die U mij en mijn ouders hebt geschonken, laat mij goede daden doen die U tevreden stellen, en laat mij door Uw barmhartigheid tot Uw oprechte dienaren behoren. [an-Naml: 19]",
      textEN:
        "Meaning: My Lord, let me be thankful for the favour that You have shown me and my parents, let me do good deeds that please You, and admit me by Your mercy among Your righteous servants. [an-Naml: 19]",
      translit:
        "Rabbi awzi3nie an ashkura ni3mataka-llatie an3amta 3alayya wa3alaa waalidayya wa'an a3mala saalihan tardaahu wa'adkhilnie birahmatika fie 3ibaadika-s-saalihien",
      reward: "دعاء سليمان عليه السلام",
      rewardNL: "De smeekbede van Soelaymaan",
      rewardEN: "The supplication of Sulaymaan",
    },
    {
      text: "﴿رَبِّ أَوۡزِعۡنِيٓ أَنۡ أَشۡكُرَ نِعۡمَتَكَ ٱلَّتِيٓ أَنۡعَمۡتَ عَلَيَّ وَعَلَىٰ وَٰلِدَيَّ وَأَنۡ أَعۡمَلَ صَٰلِحࣰا تَرۡضَىٰهُ وَأَصۡلِحۡ لِي فِي ذُرِّيَّتِيٓۖ إِنِّي تُبۡتُ إِلَيۡكَ وَإِنِّي مِنَ ٱلۡمُسۡلِمِينَ﴾ [الأحقاف: ١٥]",
      textNL:
        "Vertaling van de betekenis: Mijn Heer, laat mij dankbaar zijn voor de gunst die U mij en mijn ouders hebt geschonken, laat mij goede daden doen die U tevreden stellen, en maak mijn nageslacht oprecht. Ik keer mij in berouw tot U, en ik behoor tot wie zich aan U overgeven. [al-Ahqaaf: 15]",
      textEN:
        "Meaning: My Lord, let me be thankful for the favour that You have shown me and my parents, let me do good deeds that please You, and make my offspring righteous. I turn to You in repentance, and I am of those who submit to You. [al-Ahqaaf: 15]",
      translit:
        "Rabbi awzi3nie an ashkura ni3mataka-llatie an3amta 3alayya wa3alaa waalidayya wa'an a3mala saalihan tardaahu wa'aslih lie fie dhurriyyatie, innie tubtu ilayka wa'innie mina-l-muslimien",
      reward: "أولئك يتقبل الله عنهم أحسن ما عملوا [الأحقاف: ١٦]",
      rewardNL: "Van wie dit bidden, aanvaardt Allaah het beste van wat zij deden [46:16]",
      rewardEN: "From those who pray this Allaah accepts the best of what they did [46:16]",
    },
    {
      text: "﴿رَبَّنَا ٱغۡفِرۡ لَنَا وَلِإِخۡوَٰنِنَا ٱلَّذِينَ سَبَقُونَا بِٱلۡإِيمَٰنِ وَلَا تَجۡعَلۡ فِي قُلُوبِنَا غِلࣰّا لِّلَّذِينَ ءَامَنُواْ رَبَّنَآ إِنَّكَ رَءُوفࣱ رَّحِيمٌ﴾ [الحشر: ١٠]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, vergeef ons en onze broeders die ons in het geloof voorgingen, en laat in onze harten geen wrok tegen wie geloven. Onze Heer, U bent de Zachtmoedige, de Barmhartige. [al-Hashr: 10]",
      textEN:
        "Meaning: Our Lord, forgive us and our brothers who preceded us in faith, and leave no resentment in our hearts towards those who believe. Our Lord, You are the Kind, the Merciful. [al-Hashr: 10]",
      translit:
        "Rabbana-ghfir lanaa wali'ikhwaanina-lladhiena sabaqoenaa bi-l-iemaani walaa tadj3al fie quloebinaa ghillan lilladhiena aamanoe rabbanaa innaka ra'oefun rahiem",
      reward: "دعاء المؤمنين لمن سبقهم بالإيمان",
      rewardNL: "De smeekbede van gelovigen voor wie hun in het geloof voorgingen",
      rewardEN: "The supplication of believers for those who preceded them in faith",
    },
    {
      text: "﴿رَّبَّنَا عَلَيۡكَ تَوَكَّلۡنَا وَإِلَيۡكَ أَنَبۡنَا وَإِلَيۡكَ ٱلۡمَصِيرُ (٤) رَبَّنَا لَا تَجۡعَلۡنَا فِتۡنَةࣰ لِّلَّذِينَ كَفَرُواْ وَٱغۡفِرۡ لَنَا رَبَّنَآۖ إِنَّكَ أَنتَ ٱلۡعَزِيزُ ٱلۡحَكِيمُ﴾ [الممتحنة: ٤-٥]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, op U vertrouwen wij, tot U keren wij ons in berouw en tot U is de terugkeer. Onze Heer, laat ons geen beproeving zijn voor wie ongelovig zijn, en vergeef ons, onze Heer. U bent de Machtige, de Wijze. [al-Moemtahanah: 4-5]",
      textEN:
        "Meaning: Our Lord, in You we trust, to You we turn in repentance and to You is the return. Our Lord, do not make us a trial for those who disbelieve, and forgive us, our Lord. You are the Mighty, the Wise. [al-Mumtahanah: 4-5]",
      translit:
        "Rabbanaa 3alayka tawakkalnaa wa'ilayka anabnaa wa'ilayka-l-masier, rabbanaa laa tadj3alnaa fitnatan lilladhiena kafaroe wa-ghfir lanaa rabbanaa, innaka anta-l-3aziezu-l-hakiem",
      reward: "دعاء إبراهيم عليه السلام والذين معه",
      rewardNL: "De smeekbede van Ibraahiem en wie met hem waren",
      rewardEN: "The supplication of Ibraaheem and those with him",
    },
    {
      text: "﴿رَبَّنَآ أَتۡمِمۡ لَنَا نُورَنَا وَٱغۡفِرۡ لَنَآۖ إِنَّكَ عَلَىٰ كُلِّ شَيۡءࣲ قَدِيرࣱ﴾ [التحريم: ٨]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, maak ons licht volledig en vergeef ons. U bent tot alles in staat. [at-Tahriem: 8]",
      textEN:
        "Meaning: Our Lord, make our light complete and forgive us. You have power over all things. [at-Tahreem: 8]",
      translit: "Rabbanaa atmim lanaa noeranaa wa-ghfir lanaa, innaka 3alaa kulli shay'in qadier",
      reward: "دعاء المؤمنين يوم القيامة ونورهم يسعى بين أيديهم",
      rewardNL: "De smeekbede van de gelovigen op de Dag der Opstanding, wanneer hun licht voor hen uit gaat",
      rewardEN: "The supplication of the believers on the Day of Resurrection, when their light goes before them",
    },
  ],
};
